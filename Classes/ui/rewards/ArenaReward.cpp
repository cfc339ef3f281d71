#include "ui/rewards/ArenaReward.h"

#include <string>

#include "data/MessageId.h"
#include "player/Arena.h"
#include "store/Store.h"
#include "ui/Rewards.h"

static RewardDataList rewardOf(int place, int prize) {
    switch (place) {
        case 1:
            if (prize < 1001) return {"[2,1]", "[[60],[3000]]"};
            return {"[6,2,1]", "[[" + std::to_string(prize) + ",1],[60],[3000]]"};
        case 2: return {"[2,1]", "[[20],[2000]]"};
        case 3: return {"[2,1]", "[[10],[1000]]"};
        default: return {"[1]", "[[1000]]"};
    }
}

int ArenaReward::payDue() {
    const eng::Store::Together paidOnce;
    const auto [place, prize] = Arena::takeDue();
    if (place > 0)
        Rewards::show(
            rewardOf(place, prize), [] { payDue(); }, msg::arenaPlace(place));
    return place;
}
