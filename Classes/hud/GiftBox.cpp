/*
 * Runs the visits of the gift box as a chain of delayed actions on the panel: a `pass()` in the
 * garden schedules the next, and the chain ends when one finds no `LandForm`. Whether the box is
 * shown depends on the counter `boxTimeUpdateNum` of the `TimeManager`. `appear()` settles in
 * `game_` what a tap will ask and `offer()` asks it. Both `play()` and `watch()` then go through
 * `taken()`, which empties the panel and sets the counter back to zero.
 */
#include "hud/GiftBox.h"

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "data/Edition.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "hud/ControlMenuForm.h"
#include "minigames/MiniGameVisit.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/TimeManager.h"
#include "ui/rewards/TipDoubleVideoForm.h"

using namespace eng;

static constexpr int kGems = 5;

GiftBox::GiftBox(ControlMenuForm* hud, Panel* panel) : hud_(hud), panel_(panel) {
    hud->onButton(panel, [this] { offer(); });
    hide();
}

void GiftBox::pass() {
    if (!UIManager::findForm(WINDOW_ID::LandForm)) return;
    hide();
    // Drops a chain that is still waiting, so that a second call of `pass()` doesn't leave two
    // running side by side.
    panel_->stopActions();
    const auto comeAgain = [this](float seconds) {
        return act::sequence(act::delay(seconds), act::call([this] { pass(); }));
    };
    if (TimeManager* clock = SceneManager::get().getTimeManager(); !clock || clock->boxTimeUpdateNum < 50) {
        panel_->run(comeAgain(20));
        return;
    }
    appear();
    // In view for 20 seconds, away for 10, then the next pass. A tap doesn't stop this chain:
    // after `taken()` it still comes to `pass()`, which finds the counter low and looks again
    // every 20 seconds.
    panel_->run(act::sequence(act::delay(20), act::call([this] { hide(); }), comeAgain(10)));
}

void GiftBox::appear() {
    const std::string folder = Edition::chinese ? "res/spine/box/cn/" : "res/spine/box/";
    Skeleton* box = Skeleton::create(folder + "ui.json", folder + "ui.atlas");
    box->play("liwuhe_chuxian", false);
    box->queue("liwuhe_stand", true);
    box->onEvent([this](const std::string& event) {
        // `hide()` left the panel deaf to taps, so the box can't be taken before its animation
        // sends this event.
        if (event == "event") panel_->setTouchEnabled(true);
    });
    box->setPosition(panel_->size().width / 2, panel_->size().height / 2);
    panel_->addChild(box);
    panel_->setVisible(true);
    const bool video = Video::ready(video::giftBox);
    Player& player = Player::get();
    player.setGiftBoxCount(player.getGiftBoxCount() + 1);
    // The count is of appearances, not of boxes taken. While videos are ready, counts 1 and 2
    // offer a video and count 3 a mini-game.
    game_ = !video || player.getGiftBoxCount() % 3 == 0;
    if (video) report(moment::giftBoxOffered);
}

void GiftBox::hide() {
    panel_->setVisible(false);
    panel_->removeAllChildren();
    panel_->setTouchEnabled(false);
}

void GiftBox::offer() {
    if (game_)
        Tell::askMini(Tell::message(msg::giftBoxForGame), [this] { play(); });
    else
        Tell::askVideo(Tell::message(msg::giftBoxForVideo), [this] { watch(); });
}

void GiftBox::taken() {
    hide();
    if (TimeManager* clock = SceneManager::get().getTimeManager()) clock->boxTimeUpdateNum = 0;
}

void GiftBox::play() {
    taken();
    hud_->after(0.2f, [] { MiniGameVisit::gotoMinigame(); });  // the question has gone by then
}

void GiftBox::watch() {
    taken();
    Player::get().setBoxVideoWaiting(true);
    report(moment::giftBoxVideo);
    // The spot is copied now and `pay()` is static, so the reward needs nothing of this object
    // when the video ends.
    Video::play(video::giftBox, hud_, [from = panel_->worldBounds().middle()] { pay(from); }, {}, {},
                {Video::Say::toast});
}

void GiftBox::pay(Vec2 from) {
    report(moment::giftBoxWatched);
    Earn::gems(kGems);
    Tell::inARoom([from] {
        Hud::fly(REWARD_GEMS, kGems, from);
        if (auto* more = UIFactory::open<TipDoubleVideoForm>(video::giftBoxAgain))
            more->setRewardTypeAndCount(REWARD_GEMS, kGems);
    });
}
