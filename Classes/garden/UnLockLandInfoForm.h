#pragma once
// Sells a locked plot: its name, the title (chenghao) that it asks for, and its price. A tap on the plot opens it.
#include <functional>

#include "ui/PopupForm.h"

struct LandData;

class UnLockLandInfoForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::UnLockLandInfoForm;
    explicit UnLockLandInfoForm(int plot) : PopupForm(ID), plot_(plot) {}
    bool init() override;
    /// The plot is the player's now; its record is saved.
    void setUnlockLandCall(std::function<void()> call) { unlocked_ = std::move(call); }

  private:
    void onUse();
    int plot_;
    const LandData* land_ = nullptr;
    std::function<void()> unlocked_;
};
