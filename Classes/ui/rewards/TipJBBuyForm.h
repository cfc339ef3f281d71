#pragma once
// "Spend so many coins or gems?" Takes them when the player agrees, and tells whoever asked. Nobody asks at present:
// scenes are opened by videos.
#include "ui/PopupForm.h"

class TipJBBuyForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipJBBuyForm;
    static constexpr Place PLACE{Place::upper, 100};
    TipJBBuyForm() : PopupForm(ID) {}
    bool init() override;
    void setCostTypeAndNum(int buyType, int price);  ///< `REWARD_COINS`, or else gems
    /// True: it is being paid, and what the call gives is saved with the price. False: there was too little, and the
    /// player has not been told. A no is no answer.
    void setBtnClickLisner(std::function<void(bool paid)> call) { answered_ = std::move(call); }
    void showTip();

  private:
    int buyType_ = 0, price_ = 0;
    std::function<void(bool)> answered_ = [](bool) {};
};
