#pragma once
// What came out of the capsule machine (niudan): it draws one prize or five different ones, gives them and shows them.
#include "ui/rewards/TipRewardForm.h"

class NiuDanRewardTipForm : public TipRewardForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::NiuDanRewardTipForm;
    NiuDanRewardTipForm() : TipRewardForm(RewardOffer::none, ID) {}
    /// They are the player's at once; `showTip` shows them.
    void setRewardCount(int count);
};
