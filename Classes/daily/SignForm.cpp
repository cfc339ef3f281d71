/*
 * Shows the seven gifts of the sign-in and gives today's on closing. The saved number of taken
 * days runs from 0 to 6 and decides how each item looks and which gift is next. The button only
 * adds newcomer tasks and reports around `dismiss`, which alone moves the day on and pays, so
 * every way of closing that goes through it gives the gift.
 */
#include "daily/SignForm.h"

#include "basics/TovActions.h"
#include "data/Edition.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"

using namespace eng;

static constexpr int kDays = 7;

/// A day with its gift: taken, today's, or still to come.
static Node* signItem(const SignData& row) {
    // With 3 taken, items 1 to 3 are grey and marked as taken, 4 is animated as today's, and 5 to
    // 7 are still to come.
    const int taken = Player::get().getSignDays();
    const bool today = row.id == taken + 1;
    const std::string layout = "res/ui/form/sign/signItem.csb";
    Node* item = today ? Layout::loadPlaying(layout, "signAnim", true) : Layout::load(layout);
    item->find<ImageView>("Image_icon")->setPicture(row.rewardRes);
    auto* number = item->find<Text>("Text_num");
    auto* day = item->find<ImageView>("Image_day");
    number->setText("x" + std::to_string(row.getRewardData()->count));
    number->setVisible(row.getRewardData()->type <= REWARD_SEED_RANGE);
    day->setPicture(std::string("res/pic/form/sign/") + (Edition::chinese ? "cn/" : "") + "dayWorld_" +
                    std::to_string(row.day) + ".png");
    item->descendant("Node_effect")->setVisible(today);
    item->descendant("Node_haveGet")->setVisible(row.id <= taken);
    if (row.id <= taken)
        for (Node* grey : {static_cast<Node*>(number), static_cast<Node*>(day)}) grey->setColor({120, 120, 120});
    if (today) tov::TovActions::PulseNode(item->descendant("Node_iconNode"), 1.05f, 0.95f, 0.5f, true, false);
    return item;
}

bool SignForm::init() {
    if (Player::get().isSignedToday()) return false;  // however it is left, it gives the day's gift
    if (!Form::init() || !load("form/sign/sign.csb")) return false;
    for (int day = 1; day <= kDays; ++day)
        if (const SignData* row = Player::get().getSignDataList().getSignDataByID(day))
            node("Node_reward_" + std::to_string(day))->addChild(signItem(*row));
    onClick("Btn_get", [this] { onBtnGetClicked(); });
    return true;
}

void SignForm::onBtnGetClicked() {
    Player& player = Player::get();
    // Read before `dismiss`, which changes the count; the reports below need the old one.
    const int taken = player.getSignDays();
    const Store::Together paidOnce;
    player.finishXinShouRenWuItem(Player::signIn);
    player.countXinShouRenWuItem(Player::signInTwice, haveOpenGameDays, 2);
    dismiss();
    if (taken == 0) report(moment::firstSign);
    if (taken == 2) report(moment::thirdSign);
    if (taken == 6) report(moment::seventhSign);
    report(moment::signedIn, player.getSignDays());
}

void SignForm::dismiss() {
    // A second call while closing would move on another day and give another gift.
    if (closing()) return;
    Player& player = Player::get();
    const int day = player.getSignDays() + 1;
    {
        const Store::Together paidOnce;
        // The seventh day stores 0, so the next round starts with the first gift.
        player.setSignDays(day % kDays);
        player.setSignLastTime(day_);
        // When the table lacks this day there is no gift, but the day still counts as signed.
        if (const SignData* row = player.getSignDataList().getSignDataByID(day)) Rewards::show(*row->getRewardData());
    }
    PopupForm::dismiss();
}
