/*
 * Gives the prize of a spin while the window is being built, then shows it. One layout serves
 * every kind of prize: init hides the lines that differ, and the branch for the reward gives it
 * and brings back its own. Money is booked there too, but its flight to the HUD waits for onEnter.
 */
#include "events/dragonboat/DW2021EventRewardTipForm.h"

#include <utility>

#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "events/SuitReport.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "ui/Hud.h"
#include "ui/Video.h"

using namespace eng;

bool DW2021EventRewardTipForm::init() {
    if (!Form::init() || !PopupForm::load("huodong/duanwu2021/DW2021EventRewardTip.csb")) return false;
    hideTapPanel();
    text("Text_closeTip")->setVisible(false);
    for (const char* line : {"Text_cotent_1", "Text_cotent_2", "Text_cotent_3", "Text_cotent_5", "Text_cotent_8"})
        text(line)->setVisible(false);
    switch (reward_) {
        case coins: winMoney(REWARD_COINS, 200); break;
        case gems: winMoney(REWARD_GEMS, 5); break;
        case leaves: winLeaves(); break;
        default: winGarment();
    }
    onClick("Btn_video", [this] { watch(); })->setVisible(offerVideo_);
    closeByTap();
    open();
    return true;
}

void DW2021EventRewardTipForm::onEnter() {
    CelebrationForm::onEnter();
    // Emptied as it is read, so entering the scene again doesn't let the same money fly twice.
    // After a new garment or leaves it is zero from the start.
    const auto [currency, count] = std::exchange(money_, {});
    Hud::fly(currency, count);
}

void DW2021EventRewardTipForm::winGarment() {
    Player& player = Player::get();
    const DressData* garment = player.getDressDataList().getDressDataByID(reward_);
    if (!garment) return;
    image("Image_icon")->setPicture(garment->iconRes);
    SuitReport::garment(moment::leavesGarment, reward_);
    // Not zero if the garment was owned already: then its worth is paid instead, in coins if it
    // sells for coins and in gems for any other type.
    if (const int worth = player.giveDress(*garment)) {
        const int currency = garment->sellType == REWARD_COINS ? REWARD_COINS : REWARD_GEMS;
        text("Text_cotent_5")->setVisible(true);
        text("Text_cotent_7")->setText("x" + std::to_string(worth));
        image("Tag_jb")->setPicture(Player::getRewardIconByType(currency));
        money_ = {currency, worth};
        return Earn::money(currency, worth, false);
    }
    text("Text_cotent_1")->setVisible(true);
    text("Text_cotent_2")->setVisible(true);
    text("Text_cotent_2")->setText(garment->getDressName());
}

void DW2021EventRewardTipForm::winMoney(int currency, int count) {
    image("Image_icon")
        ->setPicture(currency == REWARD_COINS ? "res/pic/form/duanwu/tag_jb.png" : "res/pic/form/duanwu/tag_zsh.png");
    text("Text_cotent_3")->setVisible(true);
    text("Text_cotent_4")->setText("x" + std::to_string(count));
    image("Tag_reward")->setPicture(Player::getRewardIconByType(currency));
    money_ = {currency, count};
    Earn::money(currency, count, false);
}

void DW2021EventRewardTipForm::winLeaves() {
    image("Image_icon")->setPicture("res/pic/form/duanwu/icon_ruoye.png");
    text("Text_cotent_8")->setVisible(true);
    // Adds to the number that the spin has already lowered and saved: a player who spent her last
    // leaf goes from 0 to 2.
    events().setDW2021EventRuoYeNum(Earn::sum(events().getDW2021EventRuoYeNum(), 2));
}

void DW2021EventRewardTipForm::watch() {
    const bool started = Video::play({video::leaves, 1}, this, watched_, [this] { dismiss(); });
    // Reported only if the video really started.
    if (started) report(moment::leavesSpinVideo);
}
