/*
 * Puts short movements together from the engine's actions and starts them on a node. Most
 * functions build a sequence of timed steps with easing curves and hand it to the node; swingIn
 * and the two gen functions only return the action, and the caller has to run it. Nothing is
 * remembered here between calls. Some movements first stop what the node is doing, while others
 * are added to it, so two that change the same property can run at once.
 */
#include "basics/TovActions.h"

#include <vector>

#include "action/Action.h"
#include "action/Easing.h"
#include "draw/Particles.h"
#include "scene/Node.h"

using namespace eng;

namespace tov {

static void runOrRepeat(Node* node, Action* action, bool forever) {
    node->run(forever ? act::forever(action) : action);
}

// The sequence is made only when something follows, so a null action never gets into it.
static void runThen(Node* node, Action* action, Action* then) {
    node->run(then ? act::sequence(action, then) : action);
}

// --- sliding ---

void TovActions::MoveTo(Node* node, Vec2 to, float seconds) {
    // This curve draws back a little from the target before the node sets off.
    if (node) node->run(act::ease(act::moveTo(seconds, to), curve::backIn));
}

void TovActions::MoveTo2(Node* node, Vec2 to, float delay) {
    // The half second begins after the delay: with a delay of 0.2 the node arrives after 0.7 s,
    // having gone a little past its place and back.
    if (node) node->run(act::sequence(act::delay(delay), act::ease(act::moveTo(0.5f, to), curve::backOut)));
}

// The node jumps to `from` only when the delay is over. Until then it stays where it was, so place
// it out of sight beforehand if it must not be seen.
void TovActions::NodeIn(Node* node, Vec2 from, Vec2 to, float delay) {
    if (node)
        node->run(act::sequence(act::delay(delay), act::place(from),
                                act::ease(act::moveTo(0.5f, to), curve::exponentialOut)));
}

// Starts slowly and leaves fast. The node is neither hidden nor removed at the end.
void TovActions::NodeOut(Node* node, Vec2 to) {
    if (node) node->run(act::ease(act::moveTo(0.5f, to), curve::exponentialIn));
}

// `ahead` has the length 1, so `from` and `place` must be different points. From (0, 0) to (0,
// 100) the heights reached are 120, 85, 110, 95 and 100: each swing is smaller, and the last one
// ends exactly on the place. It takes `seconds` and four times `eachSwing`.
Action* TovActions::swingIn(Vec2 from, Vec2 place, float seconds, float eachSwing) {
    const Vec2 way = place - from, ahead = way * (1 / way.length());
    return act::sequence(act::ease(act::moveTo(seconds, place + ahead * 20), curve::powerOut(2)),
                         act::moveTo(eachSwing, place - ahead * 15), act::moveTo(eachSwing, place + ahead * 10),
                         act::moveTo(eachSwing, place - ahead * 5), act::moveTo(eachSwing, place));
}

// --- popping up and away ---

Action* TovActions::genBounceShowAction() {
    // The first step takes no time and sets the scale to 0, whatever it was. Then the node is
    // narrow, tall, flat, and springs to 1, after 0.7 s in all. It ends at 1 even if the node had
    // another scale before.
    return act::sequence(act::scaleTo(0, 0), act::ease(act::scaleTo(0.08f, 0.3f, 1.1f), curve::powerInOut(1.2f)),
                         act::ease(act::scaleTo(0.08f, 0.8f, 1.1f), curve::powerIn(1.3f)),
                         act::ease(act::scaleTo(0.14f, 1.1f, 0.6f), curve::powerInOut(1.3f)),
                         act::ease(act::scaleTo(0.4f, 1), curve::elasticOut(0.3f)));
}

Action* TovActions::genBounceDisappearAction() {
    return act::sequence(act::scaleTo(0, 1), act::scaleTo(0.1f, 1.1f, 0.65f), act::scaleTo(0.1f, 0.75f, 1.1f),
                         act::scaleTo(0.1f, 0.3f, 1.1f), act::scaleTo(0.08f, 0));
}

// Earlier actions are stopped first, or they could go on changing the scale. The starting scale is
// set before the delay, so a node that is to appear stays at 0 while it waits. `then` is the last
// step of the same sequence: if the node's actions are stopped earlier, it is not called.
static void elastic(Node* node, float scale, Action* movement, std::function<void()> then, float delay) {
    if (!node) return;
    node->stopActions();
    node->setVisible(true);
    node->setScale(scale);
    std::vector<Action*> steps;
    if (delay > 0) steps.push_back(act::delay(delay));
    steps.push_back(movement);
    if (then) steps.push_back(act::call(std::move(then)));
    node->run(act::sequence(steps));
}

void TovActions::NodeElasticAppear(Node* node, std::function<void()> then, float delay) {
    elastic(node, 0, genBounceShowAction(), std::move(then), delay);
}

void TovActions::NodeElasticDisAppear(Node* node, std::function<void()> then, float delay) {
    elastic(node, 1, genBounceDisappearAction(), std::move(then), delay);
}

// --- calling for attention ---

void TovActions::PulseNode(Node* node, float a, float b, float seconds, bool forever, bool stopOthers) {
    if (!node) return;
    if (stopOthers) node->stopActions();
    // Ends at `b`, not at the scale that the node had before.
    runOrRepeat(node,
                act::sequence(act::ease(act::scaleTo(seconds, a), curve::exponentialIn),
                              act::ease(act::scaleTo(seconds, b), curve::exponentialOut)),
                forever);
}

void TovActions::Sparkle(Node* parent, Vec2 at) {
    Particles* stars = Particles::create("res/pic/huodong/renwu/jiugong/effect_pintu.plist");
    stars->setPosition(at);
    stars->setRemoveWhenDone(true);
    parent->addChild(stars, 100);
}

void TovActions::RoteNode(Node* node, float a, float b, float seconds, bool forever, bool stopOthers) {
    if (!node) return;
    if (stopOthers) node->stopActions();
    // The angles are absolute and each swing ends at 0, so the next round joins without a jump.
    // With 0.1 s a swing takes 0.4 s, and a round 3 * 0.4 + 2 = 3.2 s.
    Action* swing = act::sequence(act::rotateTo(seconds, a), act::rotateTo(seconds, 0), act::rotateTo(seconds, b),
                                  act::rotateTo(seconds, 0));
    runOrRepeat(node, act::sequence(act::repeat(3, swing), act::delay(2)), forever);
}

void TovActions::JeteNode3(Node* node, float height, float seconds, bool forever, float delay) {
    if (!node) return;
    // Both moves are relative and cancel out, so repeated jumps do not drift. Stopped in mid-air,
    // the node stays at that height. The delay is part of the round and comes before each jump.
    runOrRepeat(node,
                act::sequence(act::delay(delay), act::ease(act::moveBy(seconds, {0, height}), curve::exponentialIn),
                              act::ease(act::moveBy(seconds, {0, -height}), curve::bounceOut)),
                forever);
}

void TovActions::JeteNode3Scale(Node* node, float a, float b, float seconds, bool forever, float delay) {
    if (!node) return;
    // Set at once, before the delay, so that the first round starts from `a` as the later ones do.
    node->setScale(a);
    runOrRepeat(node,
                act::sequence(act::delay(delay), act::ease(act::scaleTo(seconds, b), curve::exponentialIn),
                              act::ease(act::scaleTo(seconds, a), curve::bounceOut)),
                forever);
}

// --- being pressed ---

void TovActions::ButtonAction(Node* node) {
    if (!node) return;
    node->stopActions();
    node->run(act::sequence(act::scaleTo(0.1f, 1.2f, 0.8f), act::scaleTo(0.1f, 0.8f, 1.2f), act::scaleTo(0.1f, 1)));
}

void TovActions::ButtonActionyuan(Node* node) {
    if (!node) return;
    node->stopActions();
    // The steps are multiples of the present scale: a node at 0.5 goes to 0.4, 0.6 and back to
    // 0.5. ButtonAction would leave it at 1.
    const float s = node->scale();
    node->run(act::sequence(act::scaleTo(0.1f, 0.8f * s), act::scaleTo(0.1f, 1.2f * s), act::scaleTo(0.1f, s)));
}

// --- fading and growing ---

void TovActions::FadeInNode(Node* node, float seconds, bool fromZero, Action* then) {
    if (!node) return;
    node->setVisible(true);
    // Without this the fade goes on from the present opacity, as for a node that was only half
    // faded out.
    if (fromZero) node->setOpacity(0);
    runThen(node, act::fadeIn(seconds), then);
}

void TovActions::FadeOutNode(Node* node, float seconds, Action* then) {
    if (node) runThen(node, act::fadeOut(seconds), then);
}

void TovActions::BulgeNode(Node* node, float from, float to, Action* then) {
    BulgeNode(node, Vec2{from, from}, Vec2{to, to}, then);
}

void TovActions::BulgeNode(Node* node, Vec2 from, Vec2 to, Action* then) {
    if (!node) return;
    node->setScale(from.x, from.y);
    runThen(node, act::ease(act::scaleTo(0.3f, to.x, to.y), curve::backOut), then);
}

// Mind the order: here `to` comes before `from`, the other way round than in BulgeNode.
void TovActions::BulgeNodeReverse(Node* node, float to, float from, Action* then) {
    if (!node) return;
    node->setScale(from);
    runThen(node, act::ease(act::scaleTo(0.4f, to), curve::backIn), then);
}

}  // namespace tov
