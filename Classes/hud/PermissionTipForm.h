#pragma once
// Says why photos need the player's permission, and leads to the system's question. Three situations: it was never
// asked (the photo window opens it then), it was refused, and only the system's settings can give it.
#include "ui/PopupForm.h"

class PermissionTipForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::PermissionTipForm;
    enum Kind : int { neverAsked = 1, refused = 2, onlyInSettings = 3 };
    explicit PermissionTipForm(Kind kind) : PopupForm(ID), kind_(kind) {}
    bool init() override;

  private:
    Kind kind_;
};
