/*
 * Plays the box-guessing game level by level, without a clock. After the countdown a wave of boxes
 * is set out, swaps run one after another, and then a tap is awaited. A right pick raises the
 * level and starts the next wave; a wrong one opens the end panel. The boxes live in `pauseNodes`,
 * which serves both as the list of the current level and as what stands still in a pause. A box is
 * found by its target place, so that number must stay unique among them.
 */
#include "minigames/MiniFindCatScene.h"

#include <algorithm>
#include <cstdlib>

#include "action/Action.h"

using namespace eng;

static constexpr char kArmature[] = "FindCatAni";

namespace {

struct CatLevelData {
    int boxes, swaps;
    float swapTime;
    int reward;
};
// Levels 1 to 5 have two boxes, 6 to 15 three and 16 to 30 four. The number of boxes must be one
// that `places` has a layout for.
constexpr CatLevelData catLevelDatas[] = {
    {2, 1, 0.75f, 1}, {2, 2, 0.75f, 1}, {2, 3, 0.75f, 1}, {2, 3, 0.75f, 2}, {2, 4, 0.75f, 2}, {3, 4, 0.5f, 2},
    {3, 4, 0.5f, 3},  {3, 5, 0.5f, 3},  {3, 5, 0.5f, 3},  {3, 5, 0.5f, 3},  {3, 5, 0.5f, 3},  {3, 5, 0.5f, 3},
    {3, 5, 0.5f, 3},  {3, 6, 0.5f, 3},  {3, 6, 0.5f, 3},  {4, 6, 0.3f, 4},  {4, 6, 0.3f, 4},  {4, 6, 0.3f, 4},
    {4, 7, 0.3f, 4},  {4, 7, 0.3f, 4},  {4, 7, 0.3f, 4},  {4, 7, 0.3f, 4},  {4, 7, 0.3f, 4},  {4, 7, 0.3f, 4},
    {4, 7, 0.3f, 4},  {4, 8, 0.3f, 4},  {4, 8, 0.3f, 4},  {4, 8, 0.3f, 4},  {4, 8, 0.3f, 4},  {4, 8, 0.3f, 5},
};

/// From 1 on; the last one is played again and again.
const CatLevelData& row(int level) {
    // Level 31 is cut to 30 and reads index 29. Level 0 would wrap around below the table, so
    // counting must start at 1.
    return catLevelDatas[std::min<size_t>(static_cast<size_t>(level), std::size(catLevelDatas)) - 1];
}

/// Where the boxes stand, from the middle of the rug; the first two in front.
struct Places {
    float scale;
    Vec2 at[4];
};
const Places& places(int boxes) {
    static constexpr Places two{1, {{-140, 0}, {140, 0}}};
    static constexpr Places three{0.9f, {{-140, -110}, {140, -110}, {0, 120}}};
    static constexpr Places four{0.8f, {{-155, -125}, {155, -125}, {-155, 125}, {155, 125}}};
    return boxes == 2 ? two : boxes == 3 ? three : four;
}
int depth(int place) { return place < 2 ? 2 : 1; }

}  // namespace

bool MiniFindCatScene::init() {
    if (!Layer::init()) return false;
    SpriteSheets::add(MiniGTools::path("FindCat/FindCatAni.plist"));
    Armature::load(MiniGTools::path("FindCat/FindCatAni.json"));
    createUI();
    startGame();
    return true;
}

void MiniFindCatScene::createUI() {
    loadGame("Mini_Game_FindCat.json");
    fill("Image_Bg");
    // The boxes get a layer of their own, centred on the rug, so that one scale fits each level's
    // layout and places can be given from the middle.
    boxLayer = Node::create();
    boxLayer->setPosition(node("Image_front")->worldBounds().middle());
    addChild(boxLayer, 10);
    listenTouches({.began = [this](const Touch& touch) { return onTouchBegan(touch.point); }});
}

void MiniFindCatScene::refresh() {
    MiniBaseLayer::refresh();
    node<DigitLabel>("Label_Round")->setText(level);
}

Vec2 MiniFindCatScene::point(int place) const { return places(row(level).boxes).at[place]; }

// Two empty boxes wait while it counts down.
void MiniFindCatScene::startGame() {
    refresh();
    Node* waiting = Node::create();
    waiting->setPosition(boxLayer->position());
    addChild(waiting, 9);
    for (int place : {0, 1}) {
        Box* box = Box::create(kArmature, BOXSTATE::empty);
        box->playInitAnimation();
        box->setPosition(point(place));
        waiting->addChild(box);
    }
    countDown(EFFECT_CATBG, [this, waiting] {
        waiting->removeFromParent();
        createBoxWave();
    });
}

// --- a level ---

void MiniFindCatScene::createBoxWave() {
    // The list is read to remove the old boxes and emptied only afterwards; left in it, they would
    // be found by `getBoxByIndex` in the new level.
    for (Node* old : pauseNodes) old->removeFromParent();
    pauseNodes.clear();
    swapsDone = 0;
    refresh();
    const int boxes = row(level).boxes;
    boxLayer->run(act::scaleTo(0.2f, places(boxes).scale));
    catPlace = std::rand() % boxes;
    for (int place = 0; place < boxes; ++place) {
        Box* box = Box::create(kArmature, place == catPlace ? BOXSTATE::cat : BOXSTATE::empty);
        box->setName(place == catPlace ? "BoxWithCat" : "EmptyBox");
        box->setTarget(place);
        box->setPosition(point(place));
        box->playInitAnimation();
        boxLayer->addChild(box, depth(place));
        pauseNodes.emplace_back(box);
    }
    run(act::sequence(act::delay(2), act::call([this] { randomSwapeBox(); })));
}

// Goes by the place a box is heading for, so the answer is right even while it is still moving.
Box* MiniFindCatScene::getBoxByIndex(int place) const {
    for (Node* each : pauseNodes)
        if (auto* box = static_cast<Box*>(each); box->getTarget() == place) return box;
    return nullptr;
}

// The cat's box always moves first.
void MiniFindCatScene::randomSwapeBox() {
    const CatLevelData& now = row(level);
    const int a = swapsDone == 0 ? catPlace : std::rand() % now.boxes;
    // Drawn again until it differs from `a`, which needs at least two boxes.
    int b = a;
    while (b == a) b = std::rand() % now.boxes;
    // Both are looked up before either moves. After the first move two boxes have the target `b`,
    // and a lookup then could return the wrong one.
    Box *boxA = getBoxByIndex(a), *boxB = getBoxByIndex(b);
    moveBox(boxA, b);
    moveBox(boxB, a);
    ++swapsDone;
    // The next swap starts when this one's time is up. `now` may be captured by reference because
    // it lies in the constant table.
    run(act::sequence(act::delay(now.swapTime),
                      act::call([this, &now] { swapsDone < now.swaps ? randomSwapeBox() : awaitPick(); })));
}

void MiniFindCatScene::moveBox(Box* box, int place) {
    box->stopActions();
    // Puts the box exactly where its last move was to end, in case that move was cut short by a
    // frame. This must use the old target, before the new one is set.
    box->setPosition(point(box->getTarget()));
    box->setTarget(place);
    box->setZ(depth(place));
    box->run(act::moveTo(row(level).swapTime, point(place)));
}

void MiniFindCatScene::awaitPick() {
    picking = true;
    for (Node* box : pauseNodes) box->run(act::sequence(act::scaleTo(0.2f, 1.1f), act::scaleTo(0.2f, 1)));
}

// --- the pick ---

bool MiniFindCatScene::onTouchBegan(Vec2 at) {
    if (!picking) return false;
    // In front first, where boxes overlap.
    for (int place = 0; place < row(level).boxes; ++place)
        if (Box* box = getBoxByIndex(place); box->hit(at)) {
            pick(box);
            break;
        }
    // A tap beside the boxes is taken but costs nothing; the player may tap again.
    return true;
}

void MiniFindCatScene::pick(Box* box) {
    // Closed at once, so a second tap during the two seconds that follow cannot pick another box.
    picking = false;
    const bool found = box->getState() == BOXSTATE::cat;
    if (found) {
        box->playOpenAnimation();
        MiniGTools::getInstance().playEffect(EFFECT_CATMIAOMIAO);
        run(act::sequence(act::delay(0.5f), act::call([] { MiniGTools::getInstance().playEffect(EFFECT_COIN2); })));
        flyStars(row(level).reward, box->parent()->toWorld(box->position()), 0.5f);
    } else {
        box->playOpenWrongAnimation();
        MiniGTools::getInstance().playEffect(EFFECT_JUNK);
        // Half a second after the wrong box, the others open and show where the cat was.
        for (Node* each : pauseNodes)
            if (each != box) static_cast<Box*>(each)->playOpenAnimation(0.5f);
    }
    // The stars wait 0.5 seconds and fly for about 1.1, so they have arrived before the level
    // changes after 2.
    run(act::sequence(act::delay(2), act::call([this, found] {
                          if (!found) return showGameOverPanel();
                          ++level;
                          createBoxWave();
                      })));
}
