#pragma once
// National Day's Sweet Journey (tianmi), a dice board on which a step card (renyi) takes the player as far as she
// likes, 1 to 6 steps. The window sells five of them. The event centre opens it.
#include <vector>

#include "events/DiceBoardForm.h"

class ShiYi2021TianMiForm : public DiceBoardForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ShiYi2021TianMiForm;
    ShiYi2021TianMiForm();
    bool init() override;

  protected:
    void refreshButtons() override;

  private:
    void choose(int steps);
    void useCard();

    int chosen_ = 0;
};
