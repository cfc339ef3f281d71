#pragma once
// What came out of the capsule machine (niudan): it draws one prize or five different ones, gives them and shows them.
#include "basics/Figures.h"
#include "ui/rewards/TipRewardForm.h"

class NiuDanRewardTipForm : public TipRewardForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::NiuDanRewardTipForm;
    NiuDanRewardTipForm() : TipRewardForm(RewardOffer::none, ID) {}
    /// What a capsule holds, in percent: "good" a garment of grade B, "rare" one of another suit, "coins", "gems".
    static Figures chances();
    /// They are the player's at once; `showTip` shows them.
    void setRewardCount(int count);
};
