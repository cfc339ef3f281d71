#pragma once
// The newcomer's board (xinshou renwu): nine tasks in three rows, each for a garment of one suit, and a bonus for every
// row and column whose garments were taken. Its states are kept by `PlayerTasks`. The HUD opens it until all is taken.
#include "ui/PopupForm.h"

class XinShouRenWuForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::XinShouRenWuForm;
    static constexpr Place PLACE{Place::upper, 100};
    XinShouRenWuForm() : PopupForm(ID) {}
    bool init() override;

  protected:
    void moveOut(std::function<void()> gone) override;

  private:
    void refreshShowData();
    void onTouched(int item);
};
