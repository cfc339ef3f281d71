/*
 * Runs the fishing game: a rope swings under the boat until a tap casts it, and fish cross the sea
 * in waves. The hook is a child of the rope and moves along it, and each frame the rope is
 * stretched to the hook's position. A cast goes out and back by itself unless a fish or the
 * screen's edge makes it reel in early. The catch hangs on the hook until the line is short again,
 * then is landed, which sends stars or a time sign to the top bar. `line` allows one cast at a
 * time.
 */
#include "minigames/MiniFishingScene.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <utility>

#include "action/Action.h"
#include "draw/Particles.h"

using namespace eng;

constexpr float kShortLine = 100, kLongLine = 800;

bool MiniFishingScene::init() {
    if (!Layer::init()) return false;
    preLoadResource();
    createUI();
    startGame();
    return true;
}

void MiniFishingScene::preLoadResource() {
    SpriteSheets::add(MiniGTools::path("Fishing/Fishing.plist"));
    MiniGTools::getInstance().addAnimation("fish_ani_zengyi_", "ANI_ZENGYI", 99);
    MiniGTools::getInstance().addAnimation("fish_ani_jianyi_", "ANI_JIANYI", 99);
}

void MiniFishingScene::createUI() {
    loadGame("Mini_Game_Fishing.json");
    for (const char* name : {"Image_Sea", "Image_Sky"}) goAcross(node<ImageView>(name));

    Sprite* boat = Sprite::create(SpriteFrame::get("fishing_ani_chuang.png"));
    boat->setAnchor({0, 0});
    boat->setPosition(width() / 2, 670);
    root()->addChild(boat, 2);
    boatCatchPoint = boat->position() + Vec2(188, 88);
    createLine();
    // `createLine` has to come first, as it makes the rope; the frame callback below uses rope and
    // hook as well.
    rope->setPosition(boat->position() + Vec2(5, 165));

    Particles* bubbles = Particles::create(MiniGTools::path("Fishing/effect_diaoyu_paopao.plist"));
    bubbles->setPosition(width() / 2, 0);
    root()->addChild(bubbles, 10);
    listenTouches({.began = [this](const Touch&) { return onTouchBegan(); }});
    eachFrame([this](float) { tick(); });
}

// The rope lies to the right of its beginning and is turned: 90 hangs straight down.
void MiniFishingScene::createLine() {
    Sprite* line = NineSprite::create(MiniGTools::path("Fishing/fishrope.png"), 1, 0, 1, 0);
    line->frame()->texture()->setSmooth(false);
    line->setAnchor({0, 0.5f});
    line->setSize({kShortLine, line->size().height});
    line->setRotation(90);
    // Swings 45 degrees to either side of straight down, 2.5 seconds each way.
    line->run(act::forever(act::sequence(act::rotateTo(2.5f, 135), act::rotateTo(2.5f, 45))));
    addChild(line, 10);
    rope = line;

    hook = Sprite::create(SpriteFrame::get("fishing_ani_hook.png"));
    hook->setAnchor({0.5f, 1});
    // Cancels the rope's 90 degrees, so the hook is upright when the rope hangs straight.
    hook->setRotation(-90);
    hook->setPosition(kShortLine, rope->size().height / 2);
    rope->addChild(hook);
}

void MiniFishingScene::startGame() {
    refresh();
    // Casting opens only when the countdown ends, while clock and waves are scheduled right away.
    countDown(EFFECT_FISHBG, [this] { line = ready; });
    startClock(2, [this] { createWaveFish(); });
}

void MiniFishingScene::pauseMiniGame() {
    MiniBaseLayer::pauseMiniGame();
    rope->pause();
    hook->pause();
}

void MiniFishingScene::resumeMiniGame() {
    MiniBaseLayer::resumeMiniGame();
    hook->resume();
    if (line != out) rope->resume();  // else it points where it was cast
}

// --- fish ---

// Every third wave is a small shoal.
void MiniFishingScene::createWaveFish() {
    // `waveCount` is still the number of earlier waves here: 0, 1 and 2 give one fish, 3 gives two
    // or three. The followers start 0.1 to 0.39 seconds after the first.
    const int fish = waveCount > 0 && waveCount % 3 == 0 ? std::rand() % 2 + 2 : 1;
    for (int i = 0; i < fish; ++i) sendFish(i == 0 ? 0 : static_cast<float>(std::rand() % 30) / 100 + 0.1f);
    ++waveCount;
}

void MiniFishingScene::sendFish(float delay) {
    Fish* fish = Fish::createRandom();
    const auto shine = [fish](const char* animation, const char* first, Vec2 part) {
        Action* frames = MiniGTools::getInstance().animation(animation);
        if (!frames) return;
        Sprite* glow = Sprite::create(SpriteFrame::get(first));
        glow->setPosition(fish->size().width * part.x, fish->size().height * part.y);
        glow->run(act::forever(frames));
        fish->addChild(glow);
    };
    if (fish->data().fishKind == FishKind::timePenalty) shine("ANI_JIANYI", "fish_ani_jianyi_01.png", {0.7f, 0.44f});
    if (fish->data().fishKind == FishKind::timeBonus) shine("ANI_ZENGYI", "fish_ani_zengyi_01.png", {0.5f, 0.5f});

    const bool right = std::rand() % 10 > 4;
    // From just outside one edge to just outside the other. On a screen 700 wide, a fish of 100
    // swims 800, from -50 to 750 or back.
    const float wide = fish->size().width, way = width() + wide;
    fish->setDirection(right ? FISH_DIRECTION::right : FISH_DIRECTION::left);
    fish->setPosition(right ? -wide / 2 : width() + wide / 2, freeHeight(fish->size().height));
    addChild(fish, 5);
    pauseNodes.emplace_back(fish);
    fish->run(act::sequence(act::delay(delay), act::moveBy(fish->data().swimTime, {right ? way : -way, 0}),
                            act::call([this, fish] { removeFish(fish); })));
}

// Looks for a height that does not overlap the fish sent last; earlier ones are not considered. A
// fish 60 high gets a middle from 130 to 599. After 20 tries the last height is taken even if it
// overlaps. The fish must be clearly lower than 530, or the range for the random number is empty.
float MiniFishingScene::freeHeight(float fish) {
    constexpr int tries = 20;
    float y = 0;
    for (int i = 0; i < tries; ++i) {
        y = 100 + fish / 2 + static_cast<float>(std::rand() % static_cast<int>(530 - fish));
        if (std::abs(y - lastFishY) >= lastFishHalfHeight + fish / 2) break;
    }
    lastFishY = y;
    lastFishHalfHeight = fish / 2;
    return y;
}

void MiniFishingScene::removeFish(Fish* fish) {
    forget(fish);
    fish->removeFromParent();
}

// --- the line ---

bool MiniFishingScene::onTouchBegan() {
    if (line != ready || gameState != playing) return false;
    line = out;
    rope->pause();
    const float middle = rope->size().height / 2;
    // Three seconds for the 700 units out and three back. The tag `casting` lets `tick` tell this
    // free run from reeling in.
    hook->run(act::sequence(act::moveTo(3, {kLongLine, middle}), act::moveTo(3, {kShortLine, middle}),
                            act::call([this] { lineIsBack(); })),
              casting);
    return true;
}

void MiniFishingScene::tick() {
    rope->setSize({hook->x(), rope->size().height});
    if (line != out || isOver()) return;
    const float side = hook->size().height;
    const Vec2 at = hook->toWorld(Vec2(hook->size().width, side) * 0.5f);
    // Asked only during the free run, because `reelIn` replaces that action; otherwise it would
    // start again in each frame beyond the edge.
    if (hook->runsAction(casting) && (at.x <= 0 || at.x >= width())) reelIn(1);
    // One fish at a time. A line turned back by the edge is still empty and can catch something on
    // its way.
    if (caught) return;
    const Rect reach(at - Vec2(side, side) * 0.5f, {side, side});
    // From the back of the list, so of several fish in reach the one sent last is taken.
    const auto met = std::find_if(pauseNodes.rbegin(), pauseNodes.rend(), [&](const Hold<Node>& each) {
        return static_cast<Fish*>(each.get())->collisionRect().meets(reach);
    });
    if (met != pauseNodes.rend()) catchFish(static_cast<Fish*>(met->get()));
}

void MiniFishingScene::catchFish(Fish* fish) {
    caught = fish;
    // Out of `pauseNodes`, it can no longer be met by the hook, and it leaves the layer before the
    // hook becomes its parent.
    removeFish(fish);
    fish->removeAllChildren();
    // Undoes the mirroring of a fish that swam right, so that the table's anchor and rotation fit
    // both directions.
    fish->setScale(1);
    fish->setAnchor(fish->data().hookAnchor);
    fish->setRotation(fish->data().hookRotation);
    fish->setPosition(0, hook->size().height / 2);
    hook->addChild(fish);
    reelIn(fish->data().reelFactor);
}

void MiniFishingScene::reelIn(float slowness) {
    // The time follows the rope still out: at 450 with factor 1 it is 5 * 350 / 700 = 2.5 seconds,
    // and a factor of 2 makes it 5.
    const float seconds = slowness * 5 * (hook->x() - kShortLine) / (kLongLine - kShortLine);
    // Ends the cast or an earlier reeling, which would otherwise keep pulling the hook and report
    // the line back too soon.
    hook->stopActions();
    hook->run(act::sequence(act::moveTo(seconds, {kShortLine, rope->size().height / 2}), act::call([this] {
                                // `caught` is emptied as the fish is landed, so the next cast can
                                // catch again.
                                if (caught) land(std::exchange(caught, nullptr));
                                lineIsBack();
                            })));
    // Reeling can start twice in one cast, first at the edge and then with a fish; the earlier
    // looping sound must stop before its id is overwritten.
    MiniGTools::getInstance().stopEffect(ropeSoundId);
    ropeSoundId = MiniGTools::getInstance().playEffect(EFFECT_ROPE, true);
}

void MiniFishingScene::lineIsBack() {
    line = ready;
    rope->resume();
    MiniGTools::getInstance().stopEffect(ropeSoundId);
}

// --- the catch ---

void MiniFishingScene::land(Fish* fish) {
    // From the hook to this layer, so the swinging rope no longer carries it and its position can
    // serve as the start for stars and signs.
    fish->moveTo(this);
    fish->setZ(5);
    const int value = fish->data().fishValue;
    const auto time = [&](int seconds, const char* five, const char* ten) {
        // The pictures exist for 5 and 10 only; any value other than 5 shows the ten.
        flyTime(seconds, SpriteFrame::get(value == 5 ? five : ten), fish->position(), 0.2f);
    };
    switch (fish->data().fishKind) {
        case FishKind::points:
            MiniGTools::getInstance().playEffect(EFFECT_COIN2);
            flyStars(value, fish->position(), 0.2f);
            break;
        case FishKind::timePenalty:
            flash();
            time(-value, "fish_sub_5s.png", "fish_sub_10s.png");
            break;
        case FishKind::timeBonus: time(value, "fish_add_5s.png", "fish_add_10s.png"); break;
    }
    fish->run(
        act::sequence(act::together(act::jumpTo(1, boatCatchPoint, 200, 1), act::scaleTo(1, 0), act::rotateBy(1, 360)),
                      act::removeSelf()));
}

void MiniFishingScene::flash() {
    MiniGTools::getInstance().playEffect(EFFECT_DAMAGE);
    Sprite* flash = Sprite::create(SpriteFrame::get("fish_attack_effect.png"));
    flash->setPosition(middle());
    // Stretched separately in width and height to cover the whole layer, then blinks three times
    // in 0.6 seconds.
    flash->setScale(width() / flash->size().width, height() / flash->size().height);
    addChild(flash, 10);
    flash->run(act::sequence(act::repeat(3, act::sequence(act::fadeOut(0.1f), act::fadeIn(0.1f))), act::removeSelf()));
}
