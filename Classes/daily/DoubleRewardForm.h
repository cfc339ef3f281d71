#pragma once
// Pays coins and gems, and offers a video for the same once more. They are the player's as soon as the dialog is made:
// who opens it marks his reward as taken in the same commit.
#include "ui/VideoOfferForm.h"

class DoubleRewardForm : public VideoOfferForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DoubleRewardForm;
    DoubleRewardForm(int gems, int coins, int video);
    bool init() override;

  protected:
    Gift gift() const override;
    void dismiss() override;

  private:
    const int gems_, coins_;
};
