#pragma once
// Sells the seed of the Christmas tree. The HUD's tree opens it, and its rules with their "go"; then the dress room's
// sign-in follows its end (`signAfterwards`).
#include "ui/PopupForm.h"

class SD2021SeedShopForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SD2021SeedShopForm;
    static constexpr Place PLACE{Place::lower};
    explicit SD2021SeedShopForm(bool signAfterwards = false) : PopupForm(ID), signAfterwards_(signAfterwards) {}
    bool init() override;

  private:
    bool signAfterwards_;
};
