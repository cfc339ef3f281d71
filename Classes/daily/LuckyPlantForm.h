/*
 * Declares a popup with a single button, whose use is remembered beyond the life of the window.
 */
#pragma once
// A present of 100 gems, once.
#include "ui/PopupForm.h"

class LuckyPlantForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::LuckyPlantForm;
    static constexpr Place PLACE{Place::upper, 100};
    LuckyPlantForm() : PopupForm(ID) {}
    bool init() override;

  private:
    void onBtnGetTouch();
};
