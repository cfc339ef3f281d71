#pragma once
// The channel's privacy notice (yinsi), which the title screen offers once. Closing it, however that is done, is the
// player's consent: then the function of whoever opened it runs.
#include "ui/Form.h"

class DrelkYinSiForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DrelkYinSiForm;
    DrelkYinSiForm() : Form(ID) {}
    bool init() override;
    bool onKeyBackPressedCall() override;
    void setCloseCall(std::function<void()> call) { agreed_ = std::move(call); }
    void closeDrelkYinSiForm();

  private:
    std::function<void()> agreed_;
};
