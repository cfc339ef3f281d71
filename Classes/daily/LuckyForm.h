#pragma once
// The lucky wheel: one spin a day is free, twenty more are paid for with a video each. The prize is the player's when
// the wheel starts, and is seen when it stands. The HUD and the daily tasks open it.
#include <memory>

#include "ui/PopupForm.h"

/// How the wheel turns until the pointer stands in a sector, 1 to 6: faster and faster, a while at full speed, slower
/// and slower. Reckons in tenths of a degree, so that it ends exactly where it should.
class WheelSpin {
  public:
    /// `offset`: where in the sector, 10 to 49 degrees from its beginning.
    WheelSpin(int sector, int offset, float rotation);
    static constexpr float kTick = 0.02f;
    /// False when it stands.
    bool tick();
    float rotation() const { return static_cast<float>(angle_) / 10; }

  private:
    enum { faster, full, slower } phase_ = faster;
    int angle_, speed_ = 0, fullTicks_ = 0;
    int slowFrom_;  // from here it runs out in the right place
};

enum class RewardOffer : int;

class LuckyForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::LuckyForm;
    static constexpr Place PLACE{Place::lower};
    LuckyForm() : PopupForm(ID) {}
    bool init() override;
    void refreshData() override;

  protected:
    ~LuckyForm() override;

  private:
    void onCoverImgClicekd();
    static void spin(RewardOffer offer);
    void startRun(int sector);
    void runUpdate(int sector);
    void stopRun(int sector);
    void refreshCost();
    void playStartBtnAnim();

    std::unique_ptr<WheelSpin> spin_;
};
