#pragma once
// How to reach the makers: by phone, and the players' group where the channel allows one. Numbers and keys stand in the
// layout. The settings lead to the host's own page instead.
#include "ui/PopupForm.h"

class AboutForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::AboutForm;
    static constexpr Place PLACE{Place::lower};
    AboutForm() : PopupForm(ID) {}
    bool init() override;
};
