#pragma once
// The settings: music, sounds, and what this edition offers besides: rating, contact, redeem code, sharing, agreements.
// The HUD opens it.
#include "ui/PopupForm.h"

class TheSetForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TheSetForm;
    static constexpr Place PLACE{Place::lower};
    TheSetForm() : PopupForm(ID) {}
    bool init() override;

  private:
    void refreshMusicAndEffect();
    void showButtons();
    void leadTo(WINDOW_ID window);
    void share();
};
