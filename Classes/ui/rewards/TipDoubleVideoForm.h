#pragma once
// Offers to give the coins or gems that the player just got once more, for a video. Who gave them opens it.
#include "data/Moment.h"
#include "ui/VideoOfferForm.h"

class TipDoubleVideoForm : public VideoOfferForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipDoubleVideoForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit TipDoubleVideoForm(int placement)
        : VideoOfferForm(ID, {.layout = "form/tip/tip_videoDouble.csb",
                              .video = placement,
                              .oneTry = true,
                              .nowOrNever = true,
                              .watched = moment::moneyDoubled}) {}
    void setRewardTypeAndCount(int currency, int count);  ///< `REWARD_COINS` or `REWARD_GEMS`

  protected:
    Gift gift() const override;

  private:
    int currency_ = 0, count_ = 0;
};
