#pragma once
// What the last blind boxes (manghe) brought, and the red gems for garments that were owned already. `BlindBox::show`
// opens it.
#include "ui/rewards/CelebrationForm.h"

class SD2021MangHeRewardForm : public CelebrationForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SD2021MangHeRewardForm;
    SD2021MangHeRewardForm() : CelebrationForm(ID) {}
    bool init() override;

  private:
    void showPrizes();
};
