#pragma once
// What the wheel of the Dragon Boat Festival brought; it is the player's when this is made. After a spin for a leaf a
// video is offered for a free one.
#include "ui/rewards/CelebrationForm.h"

class DW2021EventRewardTipForm : public CelebrationForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DW2021EventRewardTipForm;
    static constexpr Place PLACE{Place::upper, 100};
    enum Reward : int { coins = 1, gems, leaves };
    /// One of these, or a garment's id.
    DW2021EventRewardTipForm(int reward, bool offerVideo)
        : CelebrationForm(ID), reward_(reward), offerVideo_(offerVideo) {}
    bool init() override;
    void onEnter() override;
    void setVideoSucCall(std::function<void()> call) { watched_ = std::move(call); }

  private:
    void winGarment();
    void winMoney(int currency, int count);
    void winLeaves();
    void watch();

    const int reward_;
    const bool offerVideo_;
    struct {
        int currency, count;
    } money_{};  // flies when the window is seen
    std::function<void()> watched_;
};
