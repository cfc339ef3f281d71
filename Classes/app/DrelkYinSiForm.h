#pragma once
// The channel's privacy notice (yinsi), which the title screen offers until the player has agreed. Closing it, however
// that is done, is the consent; whoever opened it records that with `setCloseCall`.
#include "ui/Form.h"

class DrelkYinSiForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DrelkYinSiForm;
    DrelkYinSiForm() : Form(ID) {}
    bool init() override;
    bool onKeyBackPressedCall() override;
    void closeDrelkYinSiForm() { close(); }
};
