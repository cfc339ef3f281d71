#pragma once
// The summer festival's games: goldfish, flying flowers and cards win points, and the shop takes them. The event centre
// opens it. Each tab is a class of its own.
#include "ui/PopupForm.h"
#include "ui/TabPages.h"

class XRJ2021_MiniGameForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::XRJ2021_MiniGameForm;
    static constexpr Place PLACE{Place::lower};
    explicit XRJ2021_MiniGameForm(int tab = 1) : PopupForm(ID), firstTab_(tab) {}
    bool init() override;
    /// The points. Whoever gave some asks for it.
    void refreshData() override;
    /// Tabs and cross, while a game runs.
    void setTypeAndCloseBtnTouchEnable(bool enabled);

  private:
    const int firstTab_;
    TabPages tabs_{this};
};
