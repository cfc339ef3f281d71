/*
 * Draws a prize, turns the wheel to it and then reveals it. A tap uses up the free spin or plays a
 * video, and spin draws the sector and prepares the popup before anything moves. startRun creates
 * the WheelSpin, a timer advances it through runUpdate, and stopRun ends the suspense so that the
 * popup appears. While spin_ is set the wheel is turning, and further taps are ignored.
 */
#include "daily/LuckyForm.h"

#include <cmath>
#include <cstdlib>

#include "action/Action.h"
#include "basics/GameTime.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/GuideDialogForm.h"
#include "ui/Hud.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIManager.h"
#include "ui/Video.h"
#include "ui/frame/SoundManage.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

static constexpr int kVideoSpins = 20;  // a day
static constexpr int kSectors = 6;

// --- the movement ---

static constexpr int kRound = 3600, kFullSpeed = 200, kFaster = 2, kSlower = 1;

// The remainder of a negative number is negative in C++, hence the second step: -100 becomes 3500,
// not -100.
static int within(int angle) { return ((angle % kRound) + kRound) % kRound; }

WheelSpin::WheelSpin(int sector, int offset, float rotation)
    : angle_(within(static_cast<int>(std::lround(rotation * 10)))) {
    // The rotation at which the wheel must stand, in tenths of a degree. A sector is 600 wide:
    // sector 3 with offset 20 gives 300 - (1200 + 200) = -1100, which is the same as 2500.
    const int end = 300 - ((sector - 1) * 600 + offset * 10);
    // Slowing down covers 200 + 199 + ... + 1 = 20100, or five rounds and 2100. To end at 200 it
    // must therefore begin at 1700. This sum holds only as long as tick slows by kSlower and makes
    // its first slowing move at full speed.
    const int way = kFullSpeed * (kFullSpeed / kSlower + 1) / 2;  // until it stands
    slowFrom_ = within(end - way);
}

bool WheelSpin::tick() {
    constexpr int fullTicks = 60;
    if (phase_ == faster && (speed_ += kFaster) >= kFullSpeed) phase_ = full;
    if (phase_ == slower && (speed_ -= kSlower) <= 0) return false;
    // True while the wheel is less than about half a tick's way from slowFrom_. The range is 200
    // wide, just as far as one tick moves, so each round meets it once and cannot jump over it.
    if (phase_ == full && ++fullTicks_ > fullTicks && within(slowFrom_ - angle_ + kFullSpeed / 2) < kFullSpeed) {
        angle_ = slowFrom_;  // half a tick's way at the most: at this speed nobody sees it
        phase_ = slower;
    }
    angle_ = within(angle_ + speed_);
    return true;
}

// --- the window ---

bool LuckyForm::init() {
    if (!Form::init() || !load("form/lucky/lucky.csb")) return false;
    for (int sector = 1; sector <= kSectors; ++sector) {
        const LuckyData* row = Player::get().getLuckyDataList().getLuckyDataByID(1000 + sector);
        Node* prize = node("rewardNode_" + std::to_string(sector));
        if (row) text("Text_rewardNum", prize)->setText("x" + std::to_string(row->getRewardData()->count));
    }
    node("tag_select")->setVisible(false);
    onClick("Image_cover", [this] { onCoverImgClicekd(); });
    onClick("Btn_close", [this] { dismiss(); });
    refreshData();
    open();
    GuideDialogForm::sayOnce(this, haveShowLuckyInfo, msg::aboutWheel);
    return true;
}

// The rolling sound loops, so it would play on if the window closed during a spin.
LuckyForm::~LuckyForm() { SoundManage::get().stopSound(RES_SOUND_ID::rolling_effect); }

void LuckyForm::refreshData() {
    refreshCost();
    playStartBtnAnim();
}

void LuckyForm::refreshCost() {
    const Player& player = Player::get();
    const bool free = player.getLuckyFreeState();
    node("tag_free")->setVisible(free);
    node("tag_video")->setVisible(!free);
    const int left = std::max(kVideoSpins - player.getLuckyVideoCount(), 0);
    text("Text_videoCount")->setText(std::to_string(left) + "/" + std::to_string(kVideoSpins));
    Tell::insteadOf(node("Lab_videoTip"), free || left > 0 ? 0 : msg::seeYouTomorrow);
    if (free) node("Lab_videoTip")->setVisible(false);
}

void LuckyForm::playStartBtnAnim() {
    constexpr int pulse = 10005;
    Node* button = node("Image_cover");
    // Refreshes come repeatedly. Without stopping the old pulse and resetting the scale, several
    // would run on the button at once.
    button->stopAction(pulse);
    button->setScale(1);
    const Player& player = Player::get();
    if (spin_ || (!player.getLuckyFreeState() && player.getLuckyVideoCount() >= kVideoSpins)) return;
    button->run(act::forever(act::sequence(act::scaleTo(0.5f, 1.05f), act::scaleTo(0.5f, 0.95f))), pulse);
}

// --- a spin ---

void LuckyForm::onCoverImgClicekd() {
    if (spin_) return;
    Player& player = Player::get();
    if (player.getLuckyFreeState()) {
        // Spans the use of the free spin and the prize drawn in spin, so that the two belong
        // together.
        const Store::Together prizeToo;
        player.setLuckyLastFreeTime(TovSDK::get().getcurrTime());
        player.setLuckyFreeState(false);
        return spin(RewardOffer::bonus);
    }
    report(moment::wheelVideo);
    if (player.getLuckyVideoCount() >= kVideoSpins) return Tell::inform(msg::wheelSpinsUsed);
    const auto count =
        GameTime::whileToday([] { Player::get().setLuckyVideoCount(Player::get().getLuckyVideoCount() + 1); });
    Video::play({video::wheel, kVideoSpins - player.getLuckyVideoCount(), {GameTime::today()}}, this, [count] {
        const Store::Together prizeToo;
        count();
        spin(RewardOffer::none);
        report(moment::wheelWatched);
    });
}

/// Draws a sector and gives its prize. The popup waits for the wheel, unless a slow video finds none that could turn.
void LuckyForm::spin(RewardOffer offer) {
    Player& player = Player::get();
    const LuckyDataList& table = player.getLuckyDataList();
    // Each rate is taken off the drawn number until it falls below 0. With rates 30 and 20, a draw
    // of 35 goes to 5 and then -15, so the second row wins. If the rates add up to less than the
    // draw needs, sector 1 remains.
    int drawn = std::rand() % 100, sector = 1;
    for (const auto& [id, row] : table.rows()) {
        if ((drawn -= row.rate) >= 0) continue;
        sector = id - 1000;
        break;
    }
    const Store::Together together;
    const Hold<TipRewardForm> popup = Rewards::popup(*table.row(1000 + sector).getRewardData(), offer);
    popup->setVideoClickLisner([] { spin(RewardOffer::none); });
    player.addRenWuCompletNum(RenWuData::spinWheel);
    player.finishXinShouRenWuItem(Player::spinWheel);

    // The function is static because the window may be gone when a video ends. The wheel is looked
    // up here, and without one that is free to turn the popup shows at once.
    auto* wheel = UIManager::find<LuckyForm>();
    if (!wheel || wheel->inSuspense()) return popup->showTip();
    popup->setBtnClickLisner(wheel->whileHere([wheel] { wheel->refreshCost(); }));
    wheel->beginSuspense([popup] { popup->showTip(); });
    wheel->startRun(sector);
}

void LuckyForm::startRun(int sector) {
    // Keeps the stop at least 10 degrees inside the sector, so the pointer never rests on a
    // border.
    spin_ = std::make_unique<WheelSpin>(sector, 10 + tov::TovUtils::idleChance(40), node("rotateNode")->rotation());
    every(WheelSpin::kTick, "spin", [this, sector](float) { runUpdate(sector); });

    // Has to come after spin_ is set: playStartBtnAnim then sees a running spin and leaves the
    // button still.
    refreshData();
    node("Node_cost")->setVisible(false);
    node("tag_select")->setVisible(false);
    node("tag_zhizhen")
        ->run(act::forever(act::sequence(act::rotateBy(0.05f, -3), act::rotateBy(0.05f, 3), act::rotateBy(0.05f, 3),
                                         act::rotateBy(0.05f, -3))));
    SoundManage::get().playSound(RES_SOUND_ID::rolling_effect, true);
    if (Hud* hud = Hud::current()) hud->refreshLuckyDot();
}

void LuckyForm::runUpdate(int sector) {
    const bool turns = spin_->tick();
    node("rotateNode")->setRotation(spin_->rotation());
    if (!turns) stopRun(sector);
}

void LuckyForm::stopRun(int sector) {
    // The timer goes first, because runUpdate uses spin_ without a check. spin_ must be empty
    // before playStartBtnAnim below, or the button would not pulse again.
    unschedule("spin");
    spin_.reset();
    SoundManage::get().stopSound(RES_SOUND_ID::rolling_effect);
    // The highlight is turned by whole sectors of 60 degrees: sector 4 gives 180.
    node("tag_select")->setRotation(static_cast<float>(sector - 1) * 60);
    node("tag_select")->setVisible(true);
    node("tag_zhizhen")->stopActions();
    node("tag_zhizhen")->setRotation(0);
    node("Node_cost")->setVisible(true);
    playStartBtnAnim();
    node("Lab_videoTip")->setVisible(false);  // it would shine through the popup's offer
    // Last, so that the wheel is back at rest when the waiting popup shows.
    endSuspense();
}
