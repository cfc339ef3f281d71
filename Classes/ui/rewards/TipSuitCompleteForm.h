#pragma once
// Celebrates a suit of which the player now owns every garment, and tells of the gems that came with the last one.
// `Announcer` opens it.
#include "ui/rewards/CelebrationForm.h"

class TipSuitCompleteForm : public CelebrationForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipSuitCompleteForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit TipSuitCompleteForm(int suit) : CelebrationForm(ID), suit_(suit) {}
    bool init() override;
    /// Runs once it has gone.
    void setCloseCallBack(std::function<void()> call) { closed_ = std::move(call); }

  protected:
    void dismiss() override;

  private:
    int suit_, gems_ = 0;
    std::function<void()> closed_;
};
