#pragma once
// Tells that a flower's fame (shengwang) rose, and what that brings. The main form opens it.
#include "ui/rewards/CelebrationForm.h"

class TipSeedFameLvUpForm : public CelebrationForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipSeedFameLvUpForm;
    explicit TipSeedFameLvUpForm(int seed) : CelebrationForm(ID), seed_(seed) {}
    bool init() override;

  private:
    int seed_;
};
