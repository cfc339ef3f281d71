#pragma once
// Asks how the player likes the game, with one to five stars (wuxing). Many stars lead on to the store's page. The
// dress room opens it now and then until it was answered, and the settings at any time.
#include "ui/PopupForm.h"

class WuXingForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::WuXingForm;
    static constexpr Place PLACE{Place::lower};
    WuXingForm() : PopupForm(ID) {}
    bool init() override;

  private:
    void setStars(int stars);
    void onBtnClicked();
    int stars_ = 0;
};
