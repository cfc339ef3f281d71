#pragma once
// The way from the seasonal events of the calendar (`EventCenterMgr`) to their windows. The event centre and the event
// banners take it.

class EventWindows {
  public:
    /// Opens an event's window, or its rules, on the main form. Nothing for one that has none or is open already.
    static void showEventForm(int event);
    static void showEventInfo(int event);
};
