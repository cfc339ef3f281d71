/*
 * Hangs an animated hand on the upper layer of the current main form. Every gesture gets its hand
 * from `make`, which removes the one before and gives null where no main form is up; then nothing
 * is shown. `shown` is a weak reference, because the hand can go with its form without `hide`
 * being called.
 */
#include "ui/GuideHand.h"

#include "action/Action.h"
#include "scene/Director.h"
#include "ui/MainForm.h"

using namespace eng;

static constexpr Vec2 kTip{0.2f, 0.92f};  // of its finger
static Weak<Node> shown;

static ImageView* make() {
    GuideHand::hide();
    MainForm* host = MainForm::current();
    if (!host || !host->getThirdBaseNode()) return nullptr;
    ImageView* hand = ImageView::create("res/pic/common/hand.png");
    hand->setName("Image_hand");
    hand->setAnchor(kTip);
    host->getThirdBaseNode()->addChild(hand, 100);
    shown = hand;
    return hand;
}

void GuideHand::hide() {
    if (Node* hand = shown.get()) hand->removeFromParent();
    shown = {};
}

void GuideHand::tap(Vec2 at) {
    ImageView* hand = make();
    if (!hand) return;
    hand->setPosition(hand->parent()->toNode(at));
    // With a hand 100 wide, 80 lie to the right of the fingertip: on a screen 720 wide a tap at
    // 650 would reach 730, so the hand is mirrored. The anchor moves from 0.2 to 0.8 with it,
    // which keeps the fingertip on the point.
    if (at.x + hand->size().width * (1 - kTip.x) > Director::windowSize().width) {  // the left hand, at the right edge
        hand->setFlip(true, false);
        hand->setAnchor({1 - kTip.x, kTip.y});
    }
    hand->run(act::forever(act::sequence(act::scaleTo(0.1f, 0.8f), act::scaleTo(0.1f, 1), act::delay(0.5f))));
}

void GuideHand::tap(const Node* button) { tap(button->parent()->toWorld(button->position())); }

/// Its way there, to be run by it.
static Action* way(Node* hand, const Node* from, const Node* to) {
    // Both ends are worked out once, in the space of the hand's parent, so the hand must have been
    // added before. A loop doesn't follow nodes that move later.
    const Vec2 start = hand->parent()->toNode(from->toWorld({})), end = hand->parent()->toNode(to->toWorld({}));
    hand->setPosition(start);
    return act::sequence(act::place(start), act::scaleTo(0.01f, 1), act::show(), act::scaleTo(0.1f, 0.8f),
                         act::moveTo(1, end), act::scaleTo(0.1f, 1), act::hide());
}

void GuideHand::drag(const Node* from, const Node* to) {
    if (Node* hand = make()) hand->run(act::forever(act::sequence(way(hand, from, to), act::delay(1))));
}

void GuideHand::dragOnce(const Node* from, const Node* to) {
    if (Node* hand = make()) hand->run(act::sequence(way(hand, from, to), act::removeSelf()));
}
