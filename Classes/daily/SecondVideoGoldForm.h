#pragma once
// After a first video for coins: a pointer swings over a dial, and where it is stopped says how many coins a second
// video brings. Reward popups open it.
#include "ui/PopupForm.h"

class SecondVideoGoldForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SecondVideoGoldForm;
    static constexpr Place PLACE{Place::upper, 500};
    SecondVideoGoldForm() : PopupForm(ID) {}
    bool init() override;

  protected:
    void dismiss() override;

  private:
    void zhizhenRotate();
    void onVideoBtnClicked();
    static void getReward(int zone, int untold);
    eng::Node* pointer_ = nullptr;
    float step_ = 3;  // degrees, to and fro
};
