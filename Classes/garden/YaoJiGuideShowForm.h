#pragma once
// A picture page about the three potions (yaoji). The potion bar's "i" opens it.
#include "ui/Form.h"

class YaoJiGuideShowForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::YaoJiGuideShowForm;
    YaoJiGuideShowForm() : Form(ID) {}
    bool init() override;
    bool onKeyBackPressedCall() override;
};
