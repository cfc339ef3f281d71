#pragma once
// Nine boxes (jiugong) with coins or gems, each opened once a day with a key. Harvests bring keys, and a video brings
// three when none is left. The HUD opens it, and the garden when three keys are together.
#include "ui/PopupForm.h"

class JiuGongBoxForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::JiuGongBoxForm;
    static constexpr Place PLACE{Place::lower};
    JiuGongBoxForm() : PopupForm(ID) {}
    bool init() override;
    void refreshData() override;

  private:
    void onRewardBgClicked(int box);
    void onAddKeyBtnClicked();
};
