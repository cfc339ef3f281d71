/*
 * Pays the arena's reward when at least a day has passed since the last settlement, and starts the
 * count of flowers anew.
 */
#include "ui/ArenaReward.h"

#include <string>

#include "data/MessageId.h"
#include "data/SaveKeys.h"
#include "data/SavedDay.h"
#include "platform/TovSDK.h"
#include "store/Store.h"
#include "ui/Rewards.h"

using eng::Store;

static RewardDataList rewardOf(int place, int prize) {
    switch (place) {
        case 1:
            // A prize number from 1001 on is added as a third entry, at the front of both lists,
            // whose entries belong together by position.
            if (prize < 1001) return {"[2,1]", "[[60],[3000]]"};
            return {"[6,2,1]", "[[" + std::to_string(prize) + ",1],[60],[3000]]"};
        case 2: return {"[2,1]", "[[20],[2000]]"};
        case 3: return {"[2,1]", "[[10],[1000]]"};
        default: return {"[1]", "[[1000]]"};
    }
}

int ArenaReward::payDue(std::function<void()> closed) {
    const SavedDay last(DataSave_LastSaveJingJiTime);
    if (!last.isSet()) last.setNow();  // the first day begins
    const int days = last.daysAgo();
    // This also ends the very first call, whose day was set just now.
    if (days < 1) return 0;

    const int tag = Store::getInt(DataSave_JingJiRewardTag, 1);
    const int place = TovSDK::get().getJingJiRewardLv(Store::getInt(DataSave_JingJiGetHuaNum));
    const Store::Together paidOnce;
    // Three missed days move the tag from 1 to 4, but one reward is paid, by the old tag. The
    // place was read before the count is cleared.
    Store::setInt(DataSave_JingJiRewardTag, tag + days);
    Store::setInt(DataSave_JingJiGetHuaNum, 0);
    last.setNow();
    if (place > 0)
        Rewards::show(rewardOf(place, TovSDK::get().getJingJiBigRewardTag(tag)), std::move(closed),
                      msg::arenaPlace(place));
    return place;
}
