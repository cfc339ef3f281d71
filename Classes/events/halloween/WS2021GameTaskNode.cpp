/*
 * Shows one event day at a time with its tasks and reward, and pays that reward once it is ready.
 * refreshShowData has the current day judged and hands it to the pager, which calls back into
 * showDay to draw a page. Progress lives in EventCenterMgr, with one reward state per day; pages
 * count from 1 and the arrays from 0, hence the day - 1. take moves a state from ready to taken,
 * pays, and draws the page again.
 */
#include "events/halloween/WS2021GameTaskNode.h"

#include <algorithm>
#include <iterator>

#include "data/ItemId.h"
#include "data/Moment.h"
#include "data/WardrobeTables.h"
#include "events/halloween/WS2021GameShopNode.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "player/TaskMgr.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/SwipedPages.h"

using namespace eng;

/// Each day also brings ten pumpkin seeds.
struct DayReward {
    int candy;
    int garment;  ///< 0: five gems
};
// The length of this table sets the number of pages, so an eighth entry would also need an eighth
// saved reward state.
static constexpr DayReward kRewards[] = {{10, 0}, {10, 16507}, {10, 16503}, {10, 0}, {10, 16508}, {15, 0}, {15, 0}};
static constexpr int kDays = static_cast<int>(std::size(kRewards)), kGems = 5;

// Day 2 gives 10 candy, 10 seeds and garment 16507; day 1 has garment 0 and gives 5 gems in its
// place.
static RewardDataList rewardOf(int day) {
    const auto [candy, garment] = kRewards[day - 1];
    RewardDataList all{RewardData(REWARD_CANDY, {candy})};
    all.add({REWARD_SEED, {seed::pumpkin, 10}});
    all.add(garment ? RewardData(REWARD_DRESS, {garment, 1}) : RewardData(REWARD_GEMS, {kGems}));
    return all;
}

bool WS2021GameTaskNode::init() {
    days_ = SwipedPages::create({.content = node("Node_day"),
                                 .touch = node<Widget>("contentLayout"),
                                 .back = node<Widget>("Btn_front"),
                                 .on = node<Widget>("Btn_next"),
                                 .number = text("lab_page")},
                                [this](int day) { showDay(day); });
    addChild(days_);
    onClick("Btn_get", [this] { take(); });
    return true;
}

void WS2021GameTaskNode::refreshShowData() {
    WS2021GamePage::refreshShowData();
    // Comes before the pages are drawn, because showDay reads the day and the reward states.
    TaskMgr::get().judgeWS2021DayDone();
    days_->show(events().getWS2021RenWuShowDay(), kDays);
}

void WS2021GameTaskNode::showDay(int day) {
    showTasks(day);
    const auto [candy, garment] = kRewards[day - 1];
    const DressData* row = Player::get().getDressDataList().getDressDataByID(garment);
    // Without a row the third reward is drawn as gems with their number; a garment shows its own
    // icon and no number.
    image("Image_good", node("bg_reward_3"))->setPicture(row ? row->iconRes : Player::getRewardIconByType(REWARD_GEMS));
    text("Text_num", node("bg_reward_1"))->setText("x" + std::to_string(candy));
    text("Text_num", node("bg_reward_3"))->setText(row ? "" : "x" + std::to_string(kGems));
    const bool later = day > events().getWS2021RenWuShowDay();
    for (int good = 1; good <= 3; ++good)
        for (const char* cover : {"Image_gray", "tag_suo"})
            node(cover, node("bg_reward_" + std::to_string(good)))->setVisible(later);
    // A later day is notYet without a look at its state. A stored number above taken is cut to
    // taken before the cast.
    showTake(later ? notYet : static_cast<Take>(std::min<int>(events().getWS2021RenWuRewardState()[day - 1], taken)));
}

void WS2021GameTaskNode::showTasks(int day) {
    const int today = events().getWS2021RenWuShowDay();
    // Past days count as done without their counts: if today is 3, page 2 shows all tasks complete
    // and page 4 shows counts of 0.
    const bool allDone = day < today || (day == today && events().getWS2021RenWuRewardState()[day - 1] > 0);
    const std::vector<int> counts = events().getWS2021DayRenWuCompCount();
    for (int task = 0; const int target : TaskMgr::kWS2021Targets) {
        const int count = day == today ? counts[task] : 0;
        const bool done = allDone || count >= target;
        // The count was read with the index from 0; the increment here names the row from 1 and
        // moves on to the next task.
        Node* row = node("renwu_" + std::to_string(++task));
        text("lab_times", row)->setText(std::to_string(count) + "/" + std::to_string(target));
        node("lab_times", row)->setVisible(!done);
        node("tag_comp", row)->setVisible(done);
    }
}

void WS2021GameTaskNode::take() {
    const int day = days_->page();
    std::vector<int> states = events().getWS2021RenWuRewardState();
    // A second tap finds the state taken and pays nothing.
    if (states[day - 1] != ready) return;
    {
        const Store::Together takenOnce;
        states[day - 1] = taken;
        events().setWS2021RenWuRewardState(states);
        if (const int garment = kRewards[day - 1].garment)
            WS2021GameShopNode::reportGarment(garment, moment::halloweenGarmentEarned);
        Rewards::showBought(rewardOf(day));
    }
    showDay(day);
    report(moment::halloweenDay, day);
}
