#pragma once
// A plant changed (bianyi): what it was and what it is now, side by side. The garden opens it when the screen is free.
#include "ui/PopupForm.h"

class BianYiCongradulateForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::BianYiCongradulateForm;
    BianYiCongradulateForm(int planted, int mutated) : PopupForm(ID), planted_(planted), mutated_(mutated) {}
    bool init() override;

  private:
    void showSeed(int seed, const char* holder, const char* picture, const char* name);
    int planted_, mutated_;
};
