#pragma once
// The calendar of the seasonal events.

class EventCenterMgr {
  public:
    void onDW2021XXLNewDayCall() {}
    void onXRJ2021MiniGameNewDayCall() {}
    void onShiYi2021ShouWeiNewDayCall() {}
};
