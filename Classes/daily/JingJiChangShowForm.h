#pragma once
// The flower arena (jingjichang): the player's flowers of today against four rivals, the first prize, and the time
// left. Planting and videos bring flowers; `ArenaReward` pays for them on the next day. The HUD opens it.
#include "ui/PopupForm.h"

class JingJiChangShowForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::JingJiChangShowForm;
    static constexpr Place PLACE{Place::lower};
    JingJiChangShowForm() : PopupForm(ID) {}
    bool init() override;
    /// Pays what is due, then shows everything anew.
    void refreshData() override;

  private:
    void showPrize();
    void showRanks();
    void showReduceTime();
};
