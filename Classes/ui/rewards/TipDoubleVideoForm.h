#pragma once
// Offers to give the coins or gems that the player just got once more, for a video. Who gave them opens it.
#include "ui/Form.h"

class TipDoubleVideoForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipDoubleVideoForm;
    explicit TipDoubleVideoForm(int placement) : Form(ID), placement_(placement) {}
    bool init() override;
    void setRewardTypeAndCount(int currency, int count);  ///< 1 coins, 2 gems
    /// When it closes, whatever came of it.
    void setBtnClickLisner(std::function<void()> call) { setCloseCall(std::move(call)); }
    void showTipDoubleVideoForm();
    void closeTipDoubleVideoForm();
    bool onKeyBackPressedCall() override;

  private:
    void watch();
    void giveAgain();

    int placement_, currency_ = 0, count_ = 0;
};
