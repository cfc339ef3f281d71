/*
 * Lists the day's online gifts and hands them out. init builds one item per table row, and
 * refreshData then compares the seconds played today with each row's time, on entering, after a
 * gift and on each tick of the clock. Whether a gift was taken is kept in Player.
 */
#include "daily/OnLineForm.h"

#include "basics/TovUtils.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/VideoId.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Layout.h"
#include "ui/NativeAd.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/frame/TimeManager.h"

using namespace eng;

static const auto& gifts() { return Player::get().getOnLineDataList().rows(); }
// Table ids start at 1001, the layout's places at 1: id 1003 goes to rewardNode_3.
static std::string placeOf(int id) { return "rewardNode_" + std::to_string(id - 1000); }

bool OnLineForm::init() {
    if (!Form::init() || !load("form/online/onLine.csb")) return false;
    showTitle(1);
    adShown_ = NativeAd::show(this, content(), "online");
    for (const auto& [id, row] : gifts()) addItem(row);
    text("lab_comp")->setText(Tell::message(msg::onlineGiftsTaken));
    onClick("Btn_close", [this] { dismiss(); });
    open();
    report(moment::onlineGifts);
    return true;
}

void OnLineForm::addItem(const OnLineData& row) {
    Node* item = Layout::load("res/ui/form/online/OnLineItem.csb");
    node(placeOf(row.id))->addChild(item);
    image("Image_reward", item)->setPicture(row.rewardPicPath);
    text("Lab_title", item)->setText(row.getOnLineName());
    const RewardData& gift = *row.getRewardData();
    const bool counted = gift.type <= REWARD_DRESS_RANGE || gift.type == REWARD_DRESS_OF_GRADES;  // not a whole suit
    text("Text_rewardNum", item)->setText(counted ? "x" + std::to_string(gift.count) : "");
    // The row is held by reference, so the table must stay as it is while the window lives.
    onClick(node<Widget>("Btn_get", item), [this, &row] { onTimeLineItemGetTouchCall(row); });
}

void OnLineForm::onEnter() {
    PopupForm::onEnter();
    joinClock();
    active = true;
    // Fills the items at once instead of leaving them as the layout has them until the first tick.
    refreshData();
}

void OnLineForm::refreshData() {
    const int seconds = TimeManager::playedToday();
    const OnLineData* next = nullptr;
    for (const auto& [id, row] : gifts()) {
        Node* place = node(placeOf(id));
        const bool taken = Player::get().isOnLineRewardTaken(id);
        node("Node_haveGet", place)->setVisible(taken);
        node("Btn_get", place)->setVisible(!taken);
        node<Button>("Btn_get", place)->setEnabled(seconds >= row.time);
        // The first untaken gift in table order feeds the countdown alone. Each button goes by its
        // own time, so a later gift that is due can be taken before an earlier one.
        if (!taken && !next) next = &row;
    }
    // With 400 seconds played and the next gift at 600, it counts down from 200. At 0 or below the
    // ready text shows instead, and with no gift left neither does.
    const int left = next ? next->time - seconds : 0;
    node("lab_comp")->setVisible(!next);
    node("Text_ready")->setVisible(next && left <= 0);
    node("Node_next")->setVisible(left > 0);
    text("Text_lastTime")->setText(tov::TovUtils::countdown(left));
}

void OnLineForm::onTimeLineItemGetTouchCall(const OnLineData& row) {
    // A second tap on the same gift ends here and pays nothing.
    if (Player::get().isOnLineRewardTaken(row.id)) return;
    {
        const Store::Together paidOnce;
        Player::get().setOnLineRewardTaken(row.id, true);
        Rewards::show(*row.getRewardData(), [] { TovSDK::get().showInterstitialAd(ad::onlineGiftTaken); });
    }
    refreshData();
    if (Hud* hud = Hud::current()) hud->refreshOnLineDot();
    if (adShown_) dismiss();  // it would lie over the popup
    report(moment::onlineGift(row.id), row.id - 1000);
}
