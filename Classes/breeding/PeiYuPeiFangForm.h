#pragma once
// The recipes of the breeding centre (peifang). They show what comes of them; which seeds go in, a video tells, one
// name each. The player has to remember them: the next visit begins anew.
#include <array>

#include "ui/PopupForm.h"

class PeiYuPeiFangForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::PeiYuPeiFangForm;
    static constexpr Place PLACE{Place::upper, 100};
    PeiYuPeiFangForm() : PopupForm(ID) {}
    bool init() override;

  private:
    void refreshShow();
    void askForHint();
    void tellName();

    std::array<bool, 6> known_{};  // recipe by recipe, both seeds
};
