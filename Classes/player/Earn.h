#pragma once
// Gives the player coins, gems, seeds or potions, saved at once. The twin of `Spend`:
//
//     Earn::coins(100);
//     Tell::money(REWARD_COINS, 100);  // "You got Coins x100", and they fly to their counter
//
// Whoever shows what came in a popup, or gives several things, calls `Rewards`, which does all of that. What is earned
// once (a day, an event) is marked as paid in the same commit: `eng::Store::Together` around both.
//
// `notify` false: the notice is the caller's. The counter then follows when the coins fly there, so that it does not
// run ahead of a popup that is about to tell of them.
#include <algorithm>

#include "data/RewardData.h"
#include "store/Store.h"

class Earn {
  public:
    static void coins(int count, bool notify = true) { money(REWARD_COINS, count, notify); }
    static void gems(int count, bool notify = true) { money(REWARD_GEMS, count, notify); }
    /// By a table's type: `REWARD_COINS`, or else gems.
    static void money(int type, int count, bool notify = true);
    static void seeds(int seedId, int count, bool notify = true);
    static void potions(int potionId, int count);

    /// What is held, and more of it. At the largest number it stays there.
    static int sum(int held, int more) {
        const long long all = static_cast<long long>(held) + more;
        return static_cast<int>(std::clamp<long long>(all, 0, eng::Store::kMost));
    }
};
