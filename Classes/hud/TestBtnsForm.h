#pragma once
// For testers: money, tokens and the whole wardrobe at a tap. Its button in the HUD is only there in a test build
// (`TovSDK::testMode`).
#include "ui/PopupForm.h"

class TestBtnsForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TestBtnsForm;
    static constexpr Place PLACE{Place::lower, 100};
    TestBtnsForm() : PopupForm(ID) {}
    bool init() override;
};
