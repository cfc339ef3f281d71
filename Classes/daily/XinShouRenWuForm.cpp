/*
 * Shows the newcomer's board and pays its items. Tasks and bonuses share one numbering, 1 to 9 and
 * 10 to 15, which node names, states and rewards all follow. `Player` holds the states; the form
 * reads them anew on each redraw, and a notice of a change triggers one. A tap pays only an item
 * that is done and answers any other with a toast.
 */
#include "daily/XinShouRenWuForm.h"

#include <algorithm>
#include <cstdlib>
#include <utility>

#include "action/Action.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"

using namespace eng;

static constexpr int kTasks = 9, kBonuses = 6;  // three rows, then three columns
static constexpr Vec2 kAway{-1500, 0};
enum State { toDo, done, rewarded };

// Item 11 is the second row, "Node_reward_line_2", and item 14 the second column,
// "Node_reward_row_2".
static std::string nodeOf(int item) {
    if (item <= kTasks) return "RewardItem_" + std::to_string(item);
    const int bonus = item - kTasks;
    return bonus <= 3 ? "Node_reward_line_" + std::to_string(bonus) : "Node_reward_row_" + std::to_string(bonus - 3);
}

bool XinShouRenWuForm::init() {
    if (!Form::init() || !load("form/XinShouRenWu/XinShouRenWu.csb")) return false;
    for (int task = 1; task <= kTasks; ++task) onClick(nodeOf(task), [this, task] { onTouched(task); });
    for (int bonus = kTasks + 1; bonus <= kTasks + kBonuses; ++bonus)
        onClick(node<Widget>("reardLayer", node(nodeOf(bonus))), [this, bonus] { onTouched(bonus); });
    onClick("Btn_close", [this] { dismiss(); });
    observe(Notice_XinShouRenWuChange, [this](const std::string&) { refreshShowData(); });
    refreshShowData();
    node("Node_content")->setPosition(kAway);
    node("Node_content")->run(act::moveTo(0.5f, {}));
    return true;
}

/// All three tasks are done, and a garment still waits to be taken.
static bool waitsForGarments(int bonus) {
    // A task whose garment was taken counts as done here too. The callers ask this for bonuses
    // that are not done themselves, so at least one garment is what is lacking.
    const auto isDone = [](int task) { return Player::get().getXinShouRenWuItemState(task) != toDo; };
    return bonus > kTasks && std::ranges::all_of(PlayerTasks::newcomerTasksOf(bonus), isDone);
}

void XinShouRenWuForm::refreshShowData() {
    for (int item = 1; item <= kTasks + kBonuses; ++item) {
        const int state = Player::get().getXinShouRenWuItemState(item);
        Node* place = node(nodeOf(item));
        const auto show = [&](const char* name, State when) { node(name, place)->setVisible(state == when); };
        if (item <= kTasks) {
            show("Node_ready", done);
            show("Tag_Complete", rewarded);
        } else {
            const bool waits = waitsForGarments(item);
            // An open bonus shows exactly one of these two texts: tasks are unfinished, or
            // garments must be taken first.
            node("Text_weiwancheng", place)->setVisible(state == toDo && !waits);
            node("Text_takeFirst", place)->setVisible(state == toDo && waits);
            show("Btn_get", done);
            show("Text_haveget", rewarded);
        }
    }
}

/// The nine garments of the suit 1042.
static void getReward1(int task) {
    // In the order of the tasks, not of the ids: task 1 gives 14206 and task 9 gives 14203.
    constexpr int garments[kTasks] = {14206, 14205, 14208, 14207, 14204, 14201, 14202, 14209, 14203};
    Rewards::showGarment(garments[task - 1]);
}

static void getReward2(int bonus) {
    const auto closed = [] { TovSDK::get().showInterstitialAd(ad::newcomerRewardTaken); };
    const auto potions = [&](int id) {
        constexpr int count = 3;
        const YaoShuiData* potion = Player::get().getYaoShuiDataList().getYaoShuiDataByID(id);
        // Potions are added here and the popup is told of them afterwards; the other bonuses hand
        // the whole reward to `Rewards`.
        Earn::potions(id, count);
        Rewards::showItem(potion->iconRes, potion->name.text(), count, closed);
    };
    constexpr int seeds[] = {1027, 1028, 1029, 1030, 1031, 1032, 1033, 1034, 1035, 1036, 1039, 1041};
    switch (bonus) {
        case 10: return potions(potion::insecticide);
        // The 12 must match the length of `seeds`: a greater number would read past its end.
        case 11: return Rewards::show(RewardData(REWARD_SEED, {seeds[std::rand() % 12], 1}), closed);
        case 12: return Rewards::showMoney(REWARD_COINS, 1000, closed);
        case 13: return potions(potion::weedKiller);
        case 14: return Rewards::showMoney(REWARD_GEMS, 75, closed);
        // Item 15, the last column.
        default: return Rewards::showMoney(REWARD_GEMS, 50, closed);
    }
}

void XinShouRenWuForm::onTouched(int item) {
    Player& player = Player::get();
    const int state = player.getXinShouRenWuItemState(item);
    if (state != done)
        return Tell::toast(state == rewarded        ? msg::rewardTaken
                           : waitsForGarments(item) ? msg::garmentsFirst
                                                    : msg::taskOpen);
    {
        const Store::Together paidOnce;
        // The state changes before the reward is shown, so a further tap finds the item rewarded
        // and pays nothing.
        player.setXinShouRenWuItemState(item, rewarded);
        item <= kTasks ? getReward1(item) : getReward2(item);
    }
    report(moment::newcomerTaskPaid, item);
    if (item == 5) report(moment::newcomerBoard);
}

void XinShouRenWuForm::moveOut(std::function<void()> gone) {
    // `gone` runs as the last step, so the board has left the screen before the closing goes on.
    node("Node_content")->run(act::sequence(act::moveTo(0.5f, kAway), act::call(std::move(gone))));
}
