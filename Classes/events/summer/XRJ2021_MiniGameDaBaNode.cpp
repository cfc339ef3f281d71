/*
 * Runs a game on two timers, a clock that ticks each second and a faster one that releases
 * flowers, whose hits come back through onHit. startShoot sets the counters and starts both.
 * stopShoot ends them without paying, which is all that leaving the tab does; endShoot stops, pays
 * and then uses up the play. Since the play is spent only at the end, the display takes it off
 * while the game runs.
 */
#include "events/summer/XRJ2021_MiniGameDaBaNode.h"

#include <algorithm>
#include <cstdlib>

#include "action/Action.h"
#include "basics/GameTime.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "events/summer/XRJ2021_MiniGameForm.h"
#include "events/summer/XRJ2021_MiniGame_FlowerItem.h"
#include "store/Store.h"

using namespace eng;

static constexpr const char *kClock = "clock", *kFlowers = "flowers";

static const SummerPlays rounds{&XRJ2021State::getXRJ2021MiniGameShootNum,
                                &XRJ2021State::setXRJ2021MiniGameShootNum,
                                video::shootingGames,
                                msg::shootingGames,
                                msg::shootingGamesShort,
                                "3"};

XRJ2021_MiniGameDaBaNode::XRJ2021_MiniGameDaBaNode(Form* window) : XRJ2021_MiniGamePage(window, "Node_daba", rounds) {}

bool XRJ2021_MiniGameDaBaNode::init() {
    onClick("start", [this] {
        if (hasPlay()) startShoot();
    });
    node("lab_time")->setVisible(false);
    return XRJ2021_MiniGamePage::init();
}

void XRJ2021_MiniGameDaBaNode::refreshShowData() {
    XRJ2021_MiniGamePage::refreshShowData();
    // The bool counts as 1: with 3 plays saved and a game running, 2 show. A game begun the day
    // before takes nothing off the new day's plays.
    showPlays(plays() - (running_ && isOfToday()), "tag_shoot_", "xiannvbang", "xiannvbang-2");
}

void XRJ2021_MiniGameDaBaNode::hideNode() {
    if (running_) stopShoot();
    XRJ2021_MiniGamePage::hideNode();
}

// --- a game ---

bool XRJ2021_MiniGameDaBaNode::isOfToday() const { return day_ >= GameTime::today(); }

void XRJ2021_MiniGameDaBaNode::startShoot() {
    // day_ and secondsLeft_ must be set before setRunning, which draws the plays and the time from
    // them.
    day_ = GameTime::today();
    node("base_hua")->removeAllChildren();
    flowers_.clear();
    secondsLeft_ = secondsOfAGame;
    points_ = ticks_ = 0;
    interval_ = 6;
    setRunning(true);
    every(1, kClock, [this](float) { onTimeUpdate(); });
    every(0.05f, kFlowers, [this](float) { addFlowerUpdate(); });
    report(moment::shootingStarted);
}

void XRJ2021_MiniGameDaBaNode::stopShoot() {
    unschedule(kClock);
    unschedule(kFlowers);
    // Finished flowers leave the scene in this call. Those in flight remove themselves later, so
    // the list of plain pointers must not outlive it.
    for (XRJ2021_MiniGame_FlowerItem* flower : flowers_) flower->onGameEndCall();
    flowers_.clear();
    setRunning(false);
}

void XRJ2021_MiniGameDaBaNode::endShoot() {
    stopShoot();
    const Store::Together paidOnce;
    // Red hits can bring the sum below zero, such as 2 blue and 2 red for -2, which pays 0. If the
    // dialog doesn't open, the play is kept.
    if (!pay(std::max(0, points_), DoubleJiFenForm::coin, video::shootingAgain)) return;
    if (isOfToday()) usePlay();
    report(moment::shootingEnded);
}

/// While a game runs, nothing but the flowers can be pressed.
void XRJ2021_MiniGameDaBaNode::setRunning(bool running) {
    running_ = running;
    node("lab_start")->setVisible(!running);
    node("lab_time")->setVisible(running);
    // The flowers come from behind it, and need room.
    node("start")->run(act::sequence(act::delay(0.2f), act::scaleTo(0.2f, running ? 0.6f : 1)));
    for (const char* button : {"start", "Btn_video"}) node<Widget>(button)->setTouchEnabled(!running);
    games()->setTypeAndCloseBtnTouchEnable(!running);
    showTime(running ? secondsLeft_ : secondsOfAGame);
    refreshShowData();
}

void XRJ2021_MiniGameDaBaNode::showTime(int seconds) {
    text("lab_time")->setText(seconds);
    node<LoadingBar>("pro_time")->setPercent(static_cast<float>(seconds) * 100 / secondsOfAGame);
}

void XRJ2021_MiniGameDaBaNode::onTimeUpdate() {
    // The longer it lasts, the faster they come: each 0.65 s at first, each 0.4 s in the end.
    interval_ = 8 + std::max(0, secondsLeft_ - 1) / 10;
    // The clock shows 0 for a last second, as this check comes ahead of the count.
    if (secondsLeft_ == 0) return endShoot();
    showTime(--secondsLeft_);
}

void XRJ2021_MiniGameDaBaNode::addFlowerUpdate() {
    if (++ticks_ < interval_) return;
    ticks_ = 0;
    addOneFlower();
}

void XRJ2021_MiniGameDaBaNode::addOneFlower() {
    const bool red = std::rand() % 100 < 20;
    int angle = std::rand() % 70;
    // The direction falls into 145 to 248 or 325 to 428 degrees, two opposite sectors, and the
    // turn by 180 below only swaps them. After 200, a 170 is too near and becomes 350.
    angle += std::rand() % 2 ? 145 : 325;
    angle += std::rand() % 35;
    if (std::abs(lastAngle_ - angle) < 70) angle += 180;  // to another side than the last one
    lastAngle_ = angle;
    auto* flower =
        XRJ2021_MiniGame_FlowerItem::create(red, angle, [this](Node* label, int points) { onHit(label, points); });
    node("base_hua")->addChild(flower);
    flower->startRun();
    flowers_.push_back(flower);
}

void XRJ2021_MiniGameDaBaNode::onHit(Node* label, int points) {
    points_ += points;
    // The flower has hidden itself by now, so its label needs another parent to be seen.
    label->moveTo(node("bg_shoot"));
    label->setZ(100);
    label->setVisible(true);
    label->run(act::sequence(act::delay(0.5f), act::moveBy(0.5f, {0, 20}), act::removeSelf()));
}
