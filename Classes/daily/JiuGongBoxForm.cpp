/*
 * Lets the player open boxes with keys and get more keys for a video. Which gift lies in a box,
 * which boxes are open and how many keys are left all come from Player. The tap handlers change
 * Player and don't redraw the window themselves; it is redrawn when Notice_KeyBoxChange arrives.
 */
#include "daily/JiuGongBoxForm.h"

#include "basics/Figures.h"
#include "basics/TovActions.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "garden/HarvestDrops.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/Video.h"

using namespace eng;

static constexpr int kBoxes = 9;
static constexpr struct {
    int currency, amount;
} kGifts[kBoxes] = {{REWARD_COINS, 200}, {REWARD_COINS, 200}, {REWARD_GEMS, 2}, {REWARD_GEMS, 5}, {REWARD_GEMS, 2},
                    {REWARD_GEMS, 10},   {REWARD_COINS, 200}, {REWARD_GEMS, 2}, {REWARD_GEMS, 2}};

// Boxes count from 0, but the saved gift numbers count from 1. A box holding number 4 gets
// kGifts[3], which is 5 gems.
static const auto& giftOf(int box) { return kGifts[Player::get().getKeyBoxRewardTypeArr()[box] - 1]; }
static std::string boxName(int box) { return "bg_reward_" + std::to_string(box + 1); }

bool JiuGongBoxForm::init() {
    if (!Form::init() || !load("huodong/renwu/JiuGongBox.csb")) return false;
    for (int box = 0; box < kBoxes; ++box) onClick(boxName(box), [this, box] { onRewardBgClicked(box); });
    fillIn(text("Text_info"), {{"keys", HarvestDrops::keysADay}});
    onClick("Btn_video", [this] { onAddKeyBtnClicked(); });
    onClick("Img_Close", [this] { dismiss(); });
    observe(Notice_KeyBoxChange, [this](const std::string&) { refreshData(); });
    refreshData();
    open();
    return true;
}

void JiuGongBoxForm::refreshData() {
    const Player& player = Player::get();
    const int keys = player.getKeyBoxKeyCount();
    // There are three key pictures, so a player with more than three keys sees the same as with
    // three.
    for (int key = 1; key <= 3; ++key)
        image("Tag_key_" + std::to_string(key))
            ->setPicture(std::string("res/pic/huodong/renwu/jiugong/yaoshi_") + (key <= keys ? "2" : "1") + ".png");
    Tell::insteadOf(node("Btn_video"), player.hasClosedKeyBox() ? 0 : msg::seeYouTomorrow);
    // Must follow the call above: while a key is left the video button stays hidden, whatever was
    // chosen there.
    if (keys > 0) node("Btn_video")->setVisible(false);
    for (int box = 0; box < kBoxes; ++box) {
        auto* place = node<Widget>(boxName(box));
        const bool opened = player.getKeyBoxBoxState(box) != 0;
        // This is what keeps an open box from being paid for again, since onRewardBgClicked checks
        // the keys but not the box.
        place->setEnabled(!opened);
        node("bg_open", place)->setVisible(opened);
        node("Node_gems", place)->setVisible(opened);
        node("Tag_box", place)->setVisible(!opened);
        text("lab_zsh", place)->setText(giftOf(box).amount);
        image("tag_zsh", place)->setPicture(Player::getRewardIconByType(giftOf(box).currency));
    }
}

void JiuGongBoxForm::onRewardBgClicked(int box) {
    Player& player = Player::get();
    const int keys = player.getKeyBoxKeyCount();
    if (keys < 1) return Tell::toast(msg::noKey);
    // Covers the box, the key and the gift together, so the three changes belong to one step.
    const Store::Together paidOnce;
    player.setKeyBoxBoxState(box, 1);
    player.setKeyBoxKeyCount(keys - 1);
    Rewards::showMoney(giftOf(box).currency, giftOf(box).amount);

    Node* place = node(boxName(box));
    tov::TovActions::Sparkle(place, {place->size().width / 2, place->size().height / 2});
}

void JiuGongBoxForm::onAddKeyBtnClicked() {
    constexpr int keys = 3;
    Video::play(video::boxKey, this, [] {
        // Reads the count when the video has been watched, not when it was asked for, so keys that
        // came in between are kept. The callback uses nothing of the window.
        Player::get().setKeyBoxKeyCount(Player::get().getKeyBoxKeyCount() + keys);
        report(moment::boxKeysWatched);
    });
}
