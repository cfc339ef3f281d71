/*
 * Celebrates the step from one level to another. `init` fills the window and pays the old level's
 * reward at once, so the money does not depend on how the window is closed; `dismiss` only sends
 * the amount to `Hud::fly`. In between, the player may watch a video for more gems. `showUnlock`
 * writes what the new level opens into the window and keeps the longer advice in `advice_`, for a
 * bubble after closing.
 */
#include "ui/rewards/TipLevelUpForm.h"

#include "basics/TovLayout.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/GuideDialogForm.h"
#include "ui/Hud.h"
#include "ui/Tell.h"
#include "ui/Video.h"
#include "ui/frame/SoundManage.h"
#include "ui/rewards/RewardGiver.h"

using namespace eng;

namespace {
// Used for paying and for telling, so that the two agree.
constexpr int kMoreGems = 15;
}  // namespace

TipLevelUpForm::TipLevelUpForm(int oldLevel, int newLevel)
    : CelebrationForm(ID),
      old_(Player::get().getLevelDataList().getLevelDataByID(oldLevel)),
      new_(Player::get().getLevelDataList().getLevelDataByID(newLevel)) {}

bool TipLevelUpForm::init() {
    // A null row for either level stops here, before `payReward`, so a window that cannot be shown
    // has paid nothing.
    if (!old_ || !new_ || !Form::init()) return false;
    if (!load("form/tip/TipLevelUpTip.csb", RES_SOUND_ID::levelup_effect)) return false;
    text("Text_tipword")->setText(Tell::message(msg::levelUp));
    showTitles();
    payReward();
    showUnlock();
    onClick("Btn_ok", [this] { moreGems(); });
    node("Btn_ok")->setVisible(Video::ready(video::levelUpGems));
    closeByTap(2, [this] {
        // Asked again at this point, since `noMore` may have hidden the button by then.
        if (node("Btn_ok")->visible() && Video::ready(video::levelUpGems)) report(moment::levelUpGemsOffered);
    });
    open();
    return true;
}

// Titles are shown only when they differ. With the same title on both sides the pictures are
// hidden and the numbers sit at 30 instead of 80.
void TipLevelUpForm::showTitles() {
    const bool sameTitle = old_->fame == new_->fame;
    const struct {
        const char *number, *title;
        const LevelData* level;
    } sides[] = {{"Text_oldLv", "Image_ch_old", old_}, {"Text_newLv", "Image_ch_new", new_}};
    for (const auto& side : sides) {
        text(side.number)->setText(side.level->level);
        text(side.number)->setY(sameTitle ? 30 : 80);
        image(side.title)->setVisible(!sameTitle);
        image(side.title)->setPicture(Player::getCHPicByCH(side.level->fame));
    }
}

void TipLevelUpForm::payReward() {
    const RewardData& reward = old_->reward;
    // Any other kind of reward is neither paid nor written here.
    if (reward.type != REWARD_COINS && reward.type != REWARD_GEMS) return;
    RewardGiver().give(reward);
    ImageView* icon = image("Image_rewardType");
    Text* number = text("Text_rewardNum");
    icon->setPicture(Player::getRewardIconByType(reward.type));
    number->setText("x" + std::to_string(reward.count));
    // Has to follow the picture and the text, since the widths depend on them.
    TovLayout::sideBySide({icon, number}, 0, 10);
}

std::string TipLevelUpForm::getUnlockInfo(int level) {
    if (level == 3) return Tell::message(msg::achievementsOpen);
    return level == 4 && !Store::getBool(HavePlayVideoUnlockScene) ? Tell::message(msg::scenesOpen) : "";
}

// Does not look at the saved flag. `showUnlock` asks for it only after `getUnlockInfo` gave a
// line, so at level 4 with the flag set neither text appears.
std::string TipLevelUpForm::getUnlockInfo2(int level) {
    return level == 3 ? Tell::message(msg::lookAtAchievements) : level == 4 ? Tell::message(msg::lookAtScenes) : "";
}

void TipLevelUpForm::showUnlock() {
    const std::string opens = getUnlockInfo(new_->level);
    text("Text_unlockInfo")->setText(opens);
    node("Node_unlock")->setVisible(!opens.empty());
    if (opens.empty()) return;
    report(moment::unlockTold);
    advice_ = getUnlockInfo2(new_->level);
}

void TipLevelUpForm::moreGems() {
    report(moment::levelUpGemsVideo);
    // Captures nothing of the window, so the gems can be paid even if it has gone.
    const auto pay = [] {
        Earn::gems(kMoreGems);
        Tell::money(REWARD_GEMS, kMoreGems);
        report(moment::doubled);
    };
    // Passed for both endings of the video: the window stays open and only the button goes.
    const auto noMore = [this] { node("Btn_ok")->setVisible(false); };
    if (Video::play({video::levelUpGems, 1}, this, pay, noMore, noMore, {Video::Say::stillLoading, Video::Say::toast}))
        report(moment::levelUpGemsStarted);
}

void TipLevelUpForm::dismiss() {
    // A second tap during the closing must not send the money flying again.
    if (closing()) return;
    hideTapPanel();
    const RewardData& reward = old_->reward;
    Hud::fly(reward.type, reward.count);
    // The advice is copied, so that what runs at the end needs no member of this window.
    close([advice = advice_] {
        // No ad between two levels climbed at once.
        if (Player::get().getLvUpCount() == 0) TovSDK::get().showInterstitialAd(ad::levelUpCloses);
        if (advice.empty()) return;
        GuideDialogForm* bubble = GuideDialogForm::create();
        bubble->setContentStr(advice);
        bubble->showGuideForm();
    });
}
