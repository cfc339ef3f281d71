#pragma once
// May Day's Snapping Flower: taps beat nine flowers, one after the other, and each pays. Videos bring a new wave and
// two boosters; who bought the May Day pack has a third. `TapFight` keeps it. The event centre opens it.
#include "data/Moment.h"
#include "events/mayday/TapFight.h"
#include "ui/PopupForm.h"
#include "ui/frame/TimeController.h"

namespace eng {
class Skeleton;
}

class WuYi_WXMJ_2021Form : public PopupForm, public TimeController {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::WuYi_WXMJ_2021Form;
    static constexpr Place PLACE{Place::lower};
    WuYi_WXMJ_2021Form();
    bool init() override;
    void refreshData() override;  ///< the star light comes with the May Day pack
    /// The clock tells it that the game is back on the screen.
    void onTimeResumeEnterForeground(float seconds, bool newDay) override;

  private:
    void onUpdate();
    void reduceHp(int damage);
    void showReduceHp(int damage);
    void catchUp();
    void showReward();

    // --- boosters ---
    void watch(int placement, const Moment& asked, void (*watched)(TapFight&));
    void waitForVideo(bool runs, float seconds);
    void useStarLight();

    // --- what is seen ---
    void refreshAll();
    void refreshMonster();
    void refreshLure();
    void refreshBooster(TapFight::Booster booster);
    void hideHand();
    void showHand();

    TapFight fight_;
    eng::Skeleton* monster_ = nullptr;
    eng::Node* hand_ = nullptr;
    eng::Vec2 handPlace_;
    int idleSeconds_ = 0;
    bool videoRuns_ = false, skipReturn_ = false;
};
