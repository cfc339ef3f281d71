#pragma once
// Pays the points (jifen) that a summer game brought, and offers a video for the same once more. They are the player's
// as soon as the dialog is made: the game that opens it spends the play in the same commit.
#include "ui/VideoOfferForm.h"

class DoubleJiFenForm : public VideoOfferForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DoubleJiFenForm;
    enum Picture : int { coin, smallFish, bigFish };
    DoubleJiFenForm(int points, Picture picture, int video);
    bool init() override;

  protected:
    Gift gift() const override;
    void dismiss() override;

  private:
    const int points_;
    const Picture picture_;
};
