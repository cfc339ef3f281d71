/*
 * Shows the plantings counted so far and gives the suit for them. The saved reward state decides
 * whether it was taken.
 */
#include "events/halloween/WS2021GameSuitNode.h"

#include <algorithm>

#include "data/Moment.h"
#include "player/EventCenterMgr.h"
#include "store/Store.h"
#include "ui/Rewards.h"

bool WS2021GameSuitNode::init() {
    onClick("Btn_get", [this] { take(); });
    return true;
}

void WS2021GameSuitNode::refreshShowData() {
    WS2021GamePage::refreshShowData();
    // Capped, so 23 plantings show as (20/20) and still equal the goal below.
    const int planted = std::clamp(events().getWS2021SignPlantCount(), 0, kPlants);
    text("lab_count")->setText("(" + std::to_string(planted) + "/" + std::to_string(kPlants) + ")");
    showTake(events().getWS2021SignRewardState() ? taken : planted == kPlants ? ready : notYet);
}

void WS2021GameSuitNode::take() {
    // A second tap ends here and gives nothing.
    if (events().getWS2021SignRewardState()) return;
    const eng::Store::Together takenOnce;
    events().setWS2021SignRewardState(1);
    Rewards::showBought(RewardData(REWARD_SUIT, {1047, 1}));
    refreshShowData();
    report(moment::halloweenSuit);
}
