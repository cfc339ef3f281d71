/*
 * Swings a pointer over a dial by a timer until a video is started, then pays coins by the zone
 * the pointer stood in. The zone is read at the tap and travels by value into the static
 * `getReward`, so paying does not need the form to be alive. The first video's coins are announced
 * only once: by `dismiss`, or by the reward popup together with the second sum.
 */
#include "daily/SecondVideoGoldForm.h"

#include <algorithm>

#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "event/Notices.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "ui/Tell.h"
#include "ui/UIManager.h"
#include "ui/Video.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

static constexpr int kFirstVideo = 100;  // coins, given already
static constexpr float kFarthest = 40;   // degrees

/// 1 to 4
static int zoneOf(float angle) { return angle < -26 ? 1 : angle < 5 ? 2 : angle < 27 ? 3 : 4; }

bool SecondVideoGoldForm::init() {
    if (!Form::init() || !load("huodong/renwu/SecondVideoGold.csb")) return false;
    text("lab_jb")->setText("x " + std::to_string(kFirstVideo));
    pointer_ = node("Node_zhizhen");
    pointer_->setRotation(-kFarthest);
    every(0.03f, "swing", [this](float) { zhizhenRotate(); });
    onClick("Btn_video", [this] { onVideoBtnClicked(); });
    onClick("lab_close", [this] { dismiss(); });
    open();
    return true;
}

void SecondVideoGoldForm::zhizhenRotate() {
    const float next = pointer_->rotation() + step_;
    // From 38 the next step gives 41: the direction turns and the pointer is held at 40, so it
    // goes on with 37.
    if (std::abs(next) > kFarthest) step_ = -step_;
    pointer_->setRotation(std::clamp(next, -kFarthest, kFarthest));
}

void SecondVideoGoldForm::onVideoBtnClicked() {
    const int zone = zoneOf(pointer_->rotation());
    // The swing stops only when `play` returns true; otherwise the pointer goes on.
    if (Video::play(
            {video::yetMoreCoins, 1}, this,
            [zone] { getReward(zone, UIManager::find<SecondVideoGoldForm>() ? kFirstVideo : 0); },
            [this] { PopupForm::dismiss(); }))
        unschedule("swing");
}

/// The popup tells of both videos. Who has closed the dial was told of the first one then.
void SecondVideoGoldForm::getReward(int zone, int untold) {
    // Zone 3 earns 400, and with the untold 100 the popup shows 500. Only the 400 are added here.
    const int more = zone * 100 + 100, all = more + untold;
    Earn::coins(more, false);
    auto* popup = TipRewardForm::create(RewardOffer::none);
    popup->addRewardItem(Player::getRewardIconByType(REWARD_COINS), all);
    popup->setBtnMoveUpTipCallFunc([all] {
        Tell::money(REWARD_COINS, all);
        Notices::post(Notice_Gold_Change);
    });
    popup->showTip();
    report(moment::yetMoreCoinsWatched);
}

void SecondVideoGoldForm::dismiss() {
    // Without this a second call would announce the first coins again.
    if (closing()) return;
    Tell::money(REWARD_COINS, kFirstVideo);
    Notices::post(Notice_Gold_Change);
    PopupForm::dismiss();
}
