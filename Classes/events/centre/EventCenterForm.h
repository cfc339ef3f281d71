#pragma once
// The event centre: the seasonal events that run today, and those that are over, which a video opens again for three
// days. The HUD opens it; the argument is the tab that is seen first.
#include "ui/PopupForm.h"
#include "ui/TabPages.h"

class EventCenterForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::EventCenterForm;
    static constexpr Place PLACE{Place::lower};
    enum Tab : int { active = 1, ended = 2 };
    explicit EventCenterForm(Tab first = active);
    bool init() override;
    void turnTo(int tab) override { tabs_.turnTo(tab); }

    // --- what a card of the lists leads to ---
    /// The event's own window takes this one's place.
    void enter(int event);
    void openAgain(int event);
    void openAgainForGem(int event);
    void refreshItemsShow();

  private:
    const Tab first_;
    TabPages tabs_{this};
};
