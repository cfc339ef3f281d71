#pragma once
// The fight against nine snapping flowers (DataSave_WuYi2021WXMJDate), each stronger than the last: which one is up,
// what it has left, and three boosters that run for a minute each, also while nobody looks. `WuYi_WXMJ_2021Form` shows
// it and pays. Everything is saved at once.
#include <array>

#include "basics/TovUtils.h"

class TapFight {
  public:
    static constexpr int monsters = 9, withGarment = 4;  ///< this one leaves a garment, and so does the last
    /// As it was left. A damaged record begins anew.
    TapFight();

    // --- the flower ---
    bool running() const { return running_; }  ///< false when all nine are beaten
    int monster() const { return monster_; }   ///< from 1
    int hp() const { return hp_; }
    int maxHp() const { return 100 + (10 << (monster_ - 1)); }
    /// True when this beats it. Then its reward is due, and the fight rests until `advance`.
    bool hit(int damage);
    bool resting() const { return rewarded_; }
    /// The reward was seen: the next one comes up, or the wave is over.
    void advance();
    void startWave();

    // --- boosters ---
    enum Booster { autoTap, doubleDamage, starLight, boosters };
    static constexpr int boosterSeconds = 60;
    void start(Booster booster);
    int secondsLeft(Booster booster) const { return timers_[booster].left; }
    int tapDamage() const { return secondsLeft(doubleDamage) > 0 ? 2 : 1; }
    /// A second passes. What the auto tap does in it, 0 when it is off.
    int tick();
    /// The same for all the time since the last second that was seen. True when it beats the flower.
    bool catchUp();
    /// What passed since then does not count.
    void skipTime();

    /// True once: the rules are to be shown.
    bool firstVisit();

  private:
    void load();
    void save() const;
    int spend(Booster booster, const tov::Date& now);

    struct Timer {
        int left = 0;
        tov::Date seen;  ///< up to when it was counted down
    };
    bool rulesShown_ = false, running_ = true, rewarded_ = false;
    int monster_ = 1, hp_ = 110;
    std::array<Timer, boosters> timers_;
};
