#pragma once
// Takes a redeem code (duihuan). What it stands for is given and shown as soon as the service knows it, also when this
// window has gone. The settings open it.
#include "ui/PopupForm.h"

class DuiHuanForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DuiHuanForm;
    static constexpr Place PLACE{Place::lower};
    DuiHuanForm() : PopupForm(ID) {}
    bool init() override;
};
