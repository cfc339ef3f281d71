#pragma once
// Sells a locked plot: its name, the title (chenghao) that it asks for, and its price. A tap on the plot opens it.
#include <functional>

#include "ui/Form.h"

struct LandData;

class UnLockLandInfoForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::UnLockLandInfoForm;
    explicit UnLockLandInfoForm(int plot) : Form(ID), plot_(plot) {}
    bool init() override;
    /// The plot is the player's now; its record is saved.
    void setUnlockLandCall(std::function<void()> call) { unlocked_ = std::move(call); }
    bool onKeyBackPressedCall() override;

  private:
    void onUse();
    int plot_;
    const LandData* land_ = nullptr;
    std::function<void()> unlocked_;
};
