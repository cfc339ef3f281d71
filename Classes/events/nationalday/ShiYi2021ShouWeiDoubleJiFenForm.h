#pragma once
// After ten pests that were chased away (shouwei): a video brings more points (jifen).
#include "ui/VideoOfferForm.h"

class ShiYi2021ShouWeiDoubleJiFenForm : public VideoOfferForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ShiYi2021ShouWeiDoubleJiFenForm;
    ShiYi2021ShouWeiDoubleJiFenForm();

  protected:
    Gift gift() const override;
};
