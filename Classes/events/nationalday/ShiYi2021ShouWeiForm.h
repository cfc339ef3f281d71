#pragma once
// The guarded garden of National Day (shouwei): courage chases pests away, each one brings points, and points buy a
// suit piece by piece. Courage comes from flowers that were called while the event runs, and from videos. The event
// centre opens it.
#include "ui/PopupForm.h"
#include "ui/TabPages.h"

class ShiYi2021ShouWeiForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ShiYi2021ShouWeiForm;
    static constexpr Place PLACE{Place::lower};
    enum Page : int { guard = 1, shop };
    static constexpr int pointsOfAPest = 5, courageForVideo = 10;
    explicit ShiYi2021ShouWeiForm(Page first = guard) : PopupForm(ID), first_(first) {}
    bool init() override;
    void refreshData() override;  ///< the points

  private:
    TabPages tabs_{this};
    const Page first_;
};
