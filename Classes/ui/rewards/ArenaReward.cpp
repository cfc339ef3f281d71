/*
 * Takes a due arena result, turns the place into rewards and shows them.
 */
#include "ui/rewards/ArenaReward.h"

#include "data/MessageId.h"
#include "player/Arena.h"
#include "store/Store.h"
#include "ui/Rewards.h"

static RewardDataList rewardOf(int place, int prize) {
    switch (place) {
        case 1:
            // A prize below 1001 adds no garment: first place then gets gems and coins alone.
            if (prize < 1001) return {{REWARD_GEMS, {60}}, {REWARD_COINS, {3000}}};
            return {{REWARD_DRESS, {prize, 1}}, {REWARD_GEMS, {60}}, {REWARD_COINS, {3000}}};
        case 2: return {{REWARD_GEMS, {20}}, {REWARD_COINS, {2000}}};
        case 3: return {{REWARD_GEMS, {10}}, {REWARD_COINS, {1000}}};
        default: return RewardData(REWARD_COINS, {1000});
    }
}

int ArenaReward::payDue() {
    const eng::Store::Together paidOnce;
    const auto [place, prize] = Arena::takeDue();
    // The callback pays the next due result, until takeDue() gives place 0. The caller gets the
    // first place only.
    if (place > 0) Rewards::show(rewardOf(place, prize), [] { payDue(); }, msg::arenaPlace(place));
    return place;
}
