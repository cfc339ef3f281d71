#pragma once
// Offers to give the coins or gems that the player just got once more, for a video. Who gave them opens it.
#include "ui/PopupForm.h"

class TipDoubleVideoForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipDoubleVideoForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit TipDoubleVideoForm(int placement) : PopupForm(ID), placement_(placement) {}
    bool init() override;
    void setRewardTypeAndCount(int currency, int count);  ///< 1 coins, 2 gems
    /// When it closes, whatever came of it.
    void setBtnClickLisner(std::function<void()> call) { setCloseCall(std::move(call)); }
    void showTipDoubleVideoForm();

  private:
    void watch();
    void giveAgain();

    int placement_, currency_ = 0, count_ = 0;
};
