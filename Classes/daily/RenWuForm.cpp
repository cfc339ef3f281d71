/*
 * Shows the daily tasks, pays for finished ones and leads the player to where an open one is done.
 * addItems builds the rows once and keeps each with its task in items_; refreshData updates them
 * on every change notice. The task that counts the others is held in all_ and drawn in the head,
 * not in the list. Progress and states are kept in Player.
 */
#include "daily/RenWuForm.h"

#include <algorithm>

#include "action/Action.h"
#include "basics/TovUtils.h"
#include "daily/LuckyForm.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/VideoId.h"
#include "garden/LandControlForm.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/CellList.h"
#include "ui/Hud.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/ScrollView.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/frame/SceneManager.h"

using namespace eng;

// These numbers are compared with the state in Player, and rewarded is written there, so their
// order must not change.
enum TaskState { running, reached, rewarded };
using enum RenWuData::Type;

static int stateOf(const RenWuData* task) { return Player::get().getRenWuGetState(task->id); }

bool RenWuForm::init() {
    if (!Form::init() || !load("form/renwu/renwu.csb")) return false;
    showTitle(1);
    addItems();
    for (int star = 1; star <= 5; ++star) {
        // Every star gets its own pace, from half a second up to almost one, so they don't blink
        // in step.
        const float seconds = 0.5f + 0.01f * static_cast<float>(tov::TovUtils::idleChance(50));
        node("blink_" + std::to_string(star))
            ->run(act::forever(act::sequence(act::fadeIn(seconds), act::delay(0.2f), act::fadeOut(seconds))));
    }
    onClick("Btn_close", [this] { dismiss(); });
    observe(Notice_RenWuChange, [this](const std::string&) { refreshData(); });
    refreshData();
    open();
    return true;
}

void RenWuForm::addItems() {
    const RenWuDataList& table = Player::get().getRenWuDataList();
    all_ = &table.row(0);  // in a damaged table no task counts the others
    std::vector<Node*> rows;
    // Sets the order of the rows for as long as the window is open; refreshData changes their
    // contents but doesn't sort them again.
    for (int id : Player::get().getRenWusWaitingFirst()) {
        const RenWuData* task = table.getRenWuDataByID(id);
        if (task->type == countsOthers) {
            all_ = task;
            showReward(node("Node_all"), *task);
            continue;
        }
        Node* row = Layout::load("res/ui/form/renwu/RenWuItem.csb");
        text("Lab_name", row)->setText(task->getRenWuName());
        text("Lab_info", row)->setText(task->getRenWuInfo());
        image("Image_icon", row)->setPicture(task->iconRes);
        onClick(node<Widget>("Btn_do", row), [this, task] { onItemDoBtnClick(*task); });
        showReward(row, *task);
        items_.push_back({task, row});
        rows.push_back(row);
    }
    CellList{.height = 158}.fill(node<ScrollView>("Scrol_Items"), rows);
}

void RenWuForm::showReward(Node* item, const RenWuData& task) {
    const RewardData& reward = *task.getRewardData();
    image("Image_rewardTag", item)->setPicture(Player::getRewardIconByType(reward.type));
    text("Text_rewardNum", item)->setText("x" + std::to_string(reward.count));
    // The click keeps a reference into the task table. onPlayerGetRewardCall relies on this when
    // it compares addresses with all_.
    onClick(node<Widget>("Btn_get", item), [this, &task] { onPlayerGetRewardCall(task); });
}

void RenWuForm::refreshData() {
    Player::get().judgeRenWusDone();  // the phone may have lost its videos
    for (const auto& [task, row] : items_) {
        const int state = stateOf(task);
        // Once the goal is reached the goal itself is shown: a task of 5 reads 3/5 while running,
        // then 5/5 whatever the counter says.
        const int count = state == running ? Player::get().getRenWuCompleteNum(task->id) : task->num;
        text("Text_completeNum", row)->setText(std::to_string(count) + "/" + std::to_string(task->num));
        node("Btn_do", row)->setVisible(state == running);
        node("Btn_get", row)->setVisible(state == reached);
        node("Node_haveDone", row)->setVisible(state == rewarded);
    }
    std::vector<int> asked = Player::get().getRenWusWaitingFirst();
    // The task that counts the others must not count itself. Of five others, two reached and one
    // rewarded make 3/5, since a reward still to be taken counts as done.
    std::erase(asked, all_->id);
    const auto done =
        std::ranges::count_if(asked, [](int id) { return Player::get().getRenWuGetState(id) != running; });
    text("Text_comNum")->setText(std::to_string(done) + "/" + std::to_string(asked.size()));
    Node* head = node("Node_all");
    // Unlike in the rows, this button is visible from the start and merely disabled until the
    // reward is due.
    node("Btn_get", head)->setVisible(stateOf(all_) != rewarded);
    node<Button>("Btn_get", head)->setEnabled(stateOf(all_) == reached);
    node("Node_haveGet", head)->setVisible(stateOf(all_) == rewarded);
}

void RenWuForm::onPlayerGetRewardCall(const RenWuData& task) {
    // Guards against a tap that comes when the reward is not due or already taken.
    if (stateOf(&task) != reached) return;
    {
        // The new state and the reward belong to one step; redrawing, reports and the ad come
        // after it.
        const Store::Together paidOnce;
        Player::get().setRenWuGetState(task.id, rewarded);
        Rewards::toast(*task.getRewardData());
    }
    refreshData();
    if (Hud* hud = Hud::current()) hud->refreshDotVisible();
    if (&task == all_) report(moment::allTasksDone);
    report(moment::taskPaid(task.id), task.id - 1000);
    TovSDK::get().showInterstitialAd(ad::taskRewardTaken);
}

// Goes to the garden and calls a method of its form there. The form is looked up after the move,
// and nothing is called if it isn't found.
static void inGarden(void (LandControlForm::*call)()) {
    RoomForm::go(EGameFormId::garden, [call] {
        if (auto* garden = UIManager::find<LandControlForm>()) (garden->*call)();
    });
}

/// Leads to where it is done, or says why it can't be just now.
void RenWuForm::onItemDoBtnClick(const RenWuData& task) {
    // Both refusals come before the window closes, so the player is told why and can choose
    // another task.
    constexpr int wheelLevel = 8;
    if (task.type == spinWheel && Player::get().getPlayerLv() < wheelLevel) return Tell::inform(msg::wheelFromLevel8);
    if (task.type == watchVideos && !Video::ready(video::freeSeeds)) return Tell::inform(msg::noVideo);
    // Takes along just the type, neither the window nor the task, so it doesn't depend on a window
    // that is closing.
    close([type = task.type] {
        switch (type) {
            case callFlowers: return inGarden(&LandControlForm::call);
            case plant: return inGarden(&LandControlForm::sow);
            case spinWheel: return RoomForm::go(EGameFormId::garden, [] { UIFactory::open<LuckyForm>(); });
            case sharePhoto: return MainForm::current()->showCameraPicLayout();
            case watchVideos: UIFactory::open(WINDOW_ID::ShopFreeForm); return;
            // For other types, closing the window is all that happens.
            default: return;
        }
    });
}
