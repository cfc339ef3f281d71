#pragma once
// "You have a new pet!" The pet house shows it after a purchase, and Halloween when it gives its pet away. Its button
// leads to the pet house, where pets are called.
#include "ui/PopupForm.h"

class PetGetTipForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::PetGetTipForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit PetGetTipForm(int pet) : PopupForm(ID), pet_(pet) {}
    bool init() override;
    /// Before the button leads on.
    void setSummomCallFunc(std::function<void()> call) { summon_ = std::move(call); }

  private:
    int pet_;
    std::function<void()> summon_;
};
