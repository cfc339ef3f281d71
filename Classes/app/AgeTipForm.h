#pragma once
// The age rating, opened from the title screen.
#include "ui/Form.h"

class AgeTipForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::AgeTipForm;
    AgeTipForm() : Form(ID) {}
    bool init() override;
    bool onKeyBackPressedCall() override;
    void closeAgeTipForm() { close(); }
};
