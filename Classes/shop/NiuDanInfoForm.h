#pragma once
// The rules of the capsule machine (niudan), opened by its "i".
#include "ui/PopupForm.h"

class NiuDanInfoForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::NiuDanInfoForm;
    static constexpr Place PLACE{Place::upper, 100};
    NiuDanInfoForm() : PopupForm(ID) {}
    bool init() override {
        if (!Form::init() || !load("form/niudan/NiuDanInfo.csb")) return false;
        onClick("Btn_close", [this] { dismiss(); });
        open();
        return true;
    }
};
