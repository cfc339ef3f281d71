/*
 * Runs the mouse game, from the waves of mice to the blows of the hammer. After the countdown
 * `createMouseWave` picks kinds and lanes, and `sendMouse` gives each mouse one action sequence
 * that ends in `onMouseFinishAction`, which costs time. A tap goes through `hitCheck` to `hit`,
 * which stops that sequence and pays stars instead. `sendMouse` lists the mice in `pauseNodes`,
 * where `hitCheck` looks for those in the struck zone.
 */
#include "minigames/MiniHitMouseScene.h"

#include <algorithm>
#include <cstdlib>

#include "action/Action.h"
#include "draw/Particles.h"

using namespace eng;

static constexpr char kArmature[] = "HitMouseAni";

bool MiniHitMouseScene::init() {
    if (!Layer::init()) return false;
    // Sheet and armature come before `createUI`, which already builds the hammer from them.
    SpriteSheets::add(MiniGTools::path("HitMouse/hitmouse.plist"));
    Armature::load(MiniGTools::path("HitMouse/HitMouseAni.json"));
    createUI();
    startGame();
    return true;
}

void MiniHitMouseScene::createUI() {
    loadGame("Mini_Game_HitMouse.json");
    gameRoot = node("Panel_Game");
    bgHeight = node("Image_Bg")->size().height;
    for (const char* name : {"Image_Bg", "Image_House", "Image_Holes", "Image_Line"}) goAcross(node<ImageView>(name));
    measureLanes();

    hammer = Armature::create(kArmature);
    hammer->setPosition(width() / 2, bgHeight + 10);
    hammer->playIndex(1);
    addChild(hammer, 8);
    listenTouches({.began = [this](const Touch& touch) { return onTouchBegan(touch.point); }});
}

void MiniHitMouseScene::measureLanes() {
    Node* board = node("Image_Board");
    board->setX(width() / 2);
    holeWidth = board->size().width / lanes;
    // Two holes are half of the four lanes, so this factor has to change with `lanes`. A board 640
    // wide at x 360 gives holes of 160 and lanes from 40 to 680.
    laneLeft = board->x() - 2 * holeWidth;
}

Rect MiniHitMouseScene::strikeRect(int lane) const {
    return {laneLeft + holeWidth * static_cast<float>(lane), 540, holeWidth, 100};
}

void MiniHitMouseScene::startGame() {
    refresh();
    countDown(EFFECT_MOUSEBG, [this] {
        startClock(4, [this] { createMouseWave(); });
        createMouseWave();
    });
}

// --- mice ---

// The first ones are slow; later every fourth wave may bring two.
void MiniHitMouseScene::createMouseWave() {
    // Waves count from 0, so waves 4, 8 and 12 roll for one or two mice, and the others bring one.
    const int mice = waveCount > 0 && waveCount % 4 == 0 ? std::rand() % 2 + 1 : 1;
    std::vector<int> usedLanes;
    for (int i = 0; i < mice; ++i) {
        const int chance = std::rand() % 100;
        // Rolls 0 to 49 are slow, 50 to 79 zigzag and 80 to 99 fast; in waves 0 to 3 the roll is
        // ignored.
        const MOUSE kind = chance < 50 || waveCount < 4 ? MOUSE::slow : chance < 80 ? MOUSE::zigzag : MOUSE::fast;
        int lane = 0;
        // Rolls again until the lane is free. This ends because a wave has fewer mice than there
        // are lanes.
        do lane = std::rand() % lanes;
        while (std::ranges::count(usedLanes, lane));
        usedLanes.push_back(lane);
        // The second mouse follows after 0.2 to 1.19 seconds; a roll of 37 gives 0.57.
        sendMouse(kind, lane, i == 0 ? 0 : static_cast<float>(std::rand() % 100) / 100 + 0.2f);
    }
    ++waveCount;
}

void MiniHitMouseScene::sendMouse(MOUSE kind, int lane, float delay) {
    Mouse* mouse = Mouse::create(kArmature, kind);
    mouse->playRunAnimation();
    mouse->setPosition(laneCenter(lane), -100);
    gameRoot->addChild(mouse, 3);
    pauseNodes.emplace_back(mouse);
    mouse->run(
        act::sequence(act::delay(delay), way(kind, lane), act::call([this, mouse] { onMouseFinishAction(mouse); })));
}

Action* MiniHitMouseScene::way(MOUSE kind, int lane) const {
    // From its start at -100 a mouse ends 50 above the lawn. With a lawn of 1050 this is 1200, so
    // slow runs 200 a second and fast 800.
    const float all = bgHeight + 150;
    if (kind == MOUSE::slow) return act::moveBy(6, {0, all});
    if (kind == MOUSE::fast) return act::moveBy(1.5f, {0, all});
    // The turn comes after half to nearly three quarters of the lawn's height: 525 to 786 for
    // 1050.
    const float first = bgHeight / 2 + static_cast<float>(std::rand() % static_cast<int>(bgHeight / 4));
    // The outer lanes have one neighbour, so the side is fixed there; between them it is an even
    // chance.
    const bool right = lane == 0 || (lane < lanes - 1 && std::rand() % 2);
    // Zigzag keeps one speed on all three legs, a third of the way up per second. The sidestep
    // adds time: 160 of 1200 makes 0.4 seconds, 3.4 in all.
    const auto seconds = [all](float distance) { return distance / all * 3; };
    return act::sequence(act::moveBy(seconds(first), {0, first}),
                         act::moveBy(seconds(holeWidth), {right ? holeWidth : -holeWidth, 0}),
                         act::moveBy(seconds(all - first), {0, all - first}));
}

void MiniHitMouseScene::removeMouse(Mouse* mouse) {
    forget(mouse);
    mouse->removeFromParent();
}

void MiniHitMouseScene::onMouseFinishAction(Mouse* mouse) {
    MiniGTools::getInstance().playEffect(EFFECT_ESCAPE);
    struct Cost {
        const char* picture;
        int seconds;
    };
    constexpr Cost costs[] = {{"res/Minigames/Common/mouse_time_1.png", 2},
                              {"res/Minigames/Common/mouse_time_2.png", 5},
                              {"res/Minigames/Common/mouse_time_3.png", 10}};
    // The kind's number is the row, so the two must keep the same order: kind 0 costs 2 seconds
    // here and pays one star in `hit`.
    const Cost& cost = costs[static_cast<int>(mouse->getMouse())];
    flyTime(-cost.seconds, SpriteFrame::get(cost.picture), mouse->position());
    removeMouse(mouse);
}

// --- the hammer ---

bool MiniHitMouseScene::onTouchBegan(Vec2 at) {
    const float right = laneLeft + holeWidth * lanes;
    // A tap beside the lanes is still taken, but the hammer stays where it is.
    if (at.x < laneLeft || at.x > right) return true;
    // The right edge itself would give lane 4, so it is brought back to 3. With lanes from 40 and
    // 160 wide, x 250 gives 210 / 160, lane 1.
    const int lane = std::min(static_cast<int>((at.x - laneLeft) / holeWidth), lanes - 1);
    hammer->setX(laneCenter(lane));
    hitCheck(lane);
    return true;
}

void MiniHitMouseScene::hitCheck(int lane) {
    hammer->playIndex(0);
    const Rect zone = strikeRect(lane);
    float seconds = 0;
    const std::vector<Hold<Node>> mice = pauseNodes;  // a hit one may leave at once
    for (Node* each : mice) {
        auto* mouse = static_cast<Mouse*>(each);
        // A struck mouse remains until its die animation is over; this keeps it from being paid
        // twice or counted as missed.
        if (mouse->getState() != MOUSESTATE::running) continue;
        if (zone.meets(mouse->collisionRect())) {
            hit(mouse);
            continue;
        }
        // A blow for each that is missed, as the hammer bounces.
        after(seconds, [lane] { MiniGTools::getInstance().playEffect(static_cast<EFFECT_MUSIC>(EFFECT_HIT1 + lane)); });
        // Three missed mice sound at 0, 0.1 and 0.2 seconds. Those in other lanes count too, and
        // with no running mouse the blow is silent.
        seconds += 0.1f;
    }
}

void MiniHitMouseScene::hit(Mouse* mouse) {
    // Stops the run first, or its last step would still charge the player for a mouse that was
    // hit.
    mouse->stopActions();
    mouse->setState(MOUSESTATE::hit);
    mouse->playDieAnimation();
    mouse->onComplete([this, mouse] { removeMouse(mouse); });
    MiniGTools::getInstance().playEffect(EFFECT_HITMOUSE);
    sparkle("HitMouse/effect_dalaoshu_bao_add.plist", mouse->position());
    sparkle("HitMouse/effect_dalaoshu_star.plist", mouse->position());
    MiniGTools::getInstance().playEffect(EFFECT_COIN2);
    flyStars(static_cast<int>(mouse->getMouse()) + 1, mouse->position());
}

void MiniHitMouseScene::sparkle(const char* particles, Vec2 at) {
    Particles* cloud = Particles::create(MiniGTools::path(particles));
    cloud->setRemoveWhenDone(true);
    cloud->setPosition(at);
    addChild(cloud, 9);
}
