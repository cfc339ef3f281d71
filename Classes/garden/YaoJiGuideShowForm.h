#pragma once
// A picture page about the three potions (yaoji). The potion bar's "i" opens it.
#include "ui/PopupForm.h"

class YaoJiGuideShowForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::YaoJiGuideShowForm;
    static constexpr Place PLACE{Place::upper, 100};
    YaoJiGuideShowForm() : PopupForm(ID) {}
    bool init() override;
};
