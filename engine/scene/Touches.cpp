/*
 * Keeps a record for each finger that is down and passes its phases to the nodes that took it. A
 * press collects candidates from the running scene, offers the finger to them in drawing order and
 * then asks their ancestors who wants to scroll; moves and the lift go to that stored list without
 * a new search. Handlers may come back in here at nearly every call, so records are shared
 * pointers, several loops walk a copy or count by index, and the `over` marks are set before a
 * final phase is sent.
 */
#include "scene/Touches.h"

#include <algorithm>

#include "scene/Director.h"
#include "scene/Scene.h"

namespace eng {

// Nodes are plain pointers here: whatever leaves the tree is struck off by `left`, and lives to the end of the frame.

struct Touches::Taker {
    Node* node;
    std::shared_ptr<TouchListener> listener;  // null for a widget
    Affine world;                             // where the node was when the finger went down
    bool spoiled = false;                     // the lift will not count
    bool over = false;                        // it hears no more
};

// A loop that holds the shared pointer can finish with the record even after it was struck off the
// list. A record without takers does not outlast `begin`.
struct Touches::Finger {
    Touch touch;
    std::vector<Taker> takers;     // topmost first
    std::vector<Node*> scrollers;  // that follow it, the innermost first
    Node* drag = nullptr;          // the one of them that scrolls
    bool locked = false;           // a widget took it from all below
    bool over = false;             // being lifted
};

std::vector<std::shared_ptr<Touches::Finger>>& Touches::fingers() {
    static std::vector<std::shared_ptr<Finger>> all;
    return all;
}

// A finger in the middle of its lift is not found, so a handler that runs then can start a new
// press with the same number and gets a record of its own.
std::shared_ptr<Touches::Finger> Touches::find(int number) {
    for (const auto& finger : fingers())
        if (finger->touch.finger == number && !finger->over) return finger;
    return nullptr;
}

bool Touches::any() { return !fingers().empty(); }

// Only the widget's own entry counts. A node with a listener may stand in the list twice, once for
// the listener and once as a widget.
bool Touches::follows(const Node* widget) {
    for (const auto& finger : fingers())
        for (const Taker& taker : finger->takers)
            if (taker.node == widget && !taker.listener && !taker.over) return true;
    return false;
}

// Entries that are over count too: `tell` marks them before it calls, and the widget may ask this
// from within that very call.
bool Touches::spoiled(const Node* widget) {
    for (const auto& finger : fingers())
        for (const Taker& taker : finger->takers)
            if (taker.node == widget && !taker.listener && taker.spoiled) return true;
    return false;
}

std::vector<Node*> Touches::under(Vec2 at) {
    std::vector<Node*> found;
    if (Director::running()) collect(Director::running(), at, found);
    keepMeant(found, at);
    return found;
}

std::vector<Node*> Touches::takers(int number) {
    std::vector<Node*> nodes;
    if (const auto finger = find(number))
        for (const Taker& taker : finger->takers)
            if (!taker.over) nodes.push_back(taker.node);
    return nodes;
}

void Touches::handle(int number, TouchPhase phase, Vec2 at) {
    if (phase == TouchPhase::began) return begin(number, at);
    const auto finger = find(number);
    if (!finger) return;
    if (phase == TouchPhase::moved) return move(*finger, at);
    // A lift at a new place moves the point without a `moved` call. At the same place `previous`
    // stays, so the last step can still be read from it.
    if (at != finger->touch.point) finger->touch.previous = std::exchange(finger->touch.point, at);
    end(finger, phase == TouchPhase::ended);
}

// --- a finger goes down ---

/// A button that rests or is switched off takes no finger; but who hits it means it.
static bool isMeant(const Node* node, Vec2 at) { return node->takesTouch(at) || (node->isButton() && node->hit(at)); }

static bool isOutOfSight(const Node* node, Vec2 at) {
    for (; node; node = node->parent())
        if (node->clipsTouch(at)) return true;
    return false;
}

/// Those who may take it or are meant, what is drawn last first.
void Touches::collect(Node* node, Vec2 at, std::vector<Node*>& found) {
    if (!node->visible_) return;
    node->sortChildren();
    const auto& children = node->children_;
    // Starting at 0 skips both loops, so a clipping node hides its children from the finger but
    // can still be found itself.
    size_t i = node->clipsTouch(at) ? 0 : children.size();
    // Works only on children sorted by z, since it stops at the first negative one. With z of -1,
    // 0 and 2 the order is 2, 0, the node itself, -1.
    for (; i > 0 && children[i - 1]->z_ >= 0; --i) collect(children[i - 1], at, found);
    // A node with a listener is listed wherever the finger is; its `began` decides whether it
    // cares.
    if (node->listener_ || isMeant(node, at) || node->missedBy(at) < Node::notMeant) found.push_back(node);
    for (; i > 0; --i) collect(children[i - 1], at, found);
}

// Each side may stick out by the slack: on something from x 100 to 200, a thing from 97 to 203
// still lies.
static bool liesOn(const Node* small, const Node* large) {
    constexpr float slack = 3;
    const Rect inner = small->worldBounds(), outer = large->worldBounds();
    return inner.x >= outer.x - slack && inner.y >= outer.y - slack &&
           inner.x + inner.width <= outer.x + outer.width + slack &&
           inner.y + inner.height <= outer.y + outer.height + slack;
}

/// Of those beside the finger leaves only the one that it means.
void Touches::keepMeant(std::vector<Node*>& found, Vec2 at) {
    const auto missed = [at](const Node* node) { return node->missedBy(at); };
    const auto isBeside = [at](const Node* node) { return !node->listener_ && !node->takesTouch(at); };
    std::vector<const Node*> hit, beside;
    for (const Node* node : found) {
        // A resting button counts as hit and so keeps its neighbours away, though the last step
        // below strikes it off as well.
        if (isMeant(node, at))
            hit.push_back(node);
        else if (isBeside(node) && !isOutOfSight(node, node->worldBounds().middle()))
            beside.push_back(node);
        if (node->takesTouch(at) && node->swallowsTouch()) break;  // nothing below it can be meant
    }
    // A neighbour stays only if it was missed by less than everything hit. With a button hit at
    // 0.8, one beside it at 1.2 goes.
    std::erase_if(beside, [&](const Node* node) {
        return std::ranges::any_of(hit, [&](const Node* other) {
            return missed(other) <= missed(node) || (other->isAimedAt() && !liesOn(node, other));
        });
    });
    const auto nearest = std::ranges::min_element(beside, {}, missed);
    // With the nearest at 1.1, another at 1.3 makes it unclear and nobody is meant; one at 1.4
    // does not. Parents and children of the nearest are no rivals.
    const auto isRival = [&](const Node* other) {
        constexpr float clearly = 0.25f;
        return missed(other) < missed(*nearest) + clearly && !other->within(*nearest) && !(*nearest)->within(other);
    };
    // The test for the end must come first, because `isRival` reads `*nearest`.
    const Node* meant = nearest == beside.end() || std::ranges::any_of(beside, isRival) ? nullptr : *nearest;
    std::erase_if(found, [&](const Node* node) { return isBeside(node) && node != meant; });
}

// So far in the past that the first press begins a row of its own.
static Touches::Down last{{}, -1e9};
const Touches::Down& Touches::lastDown() { return last; }

void Touches::begin(int number, Vec2 at) {
    const double now = Director::time();
    // Presses at 10.0, 10.3 and 10.6 share the row begun at 10.0; one at 11.2 begins a new row.
    last = {at, now, now - last.time < quick ? last.rowBegan : now};
    // A press for a number that is still down means that its lift never came. The old takers get
    // their `cancelled` before the new record is made.
    if (const auto unlifted = find(number)) end(unlifted, false);
    if (!Director::running()) return;
    const auto finger = std::make_shared<Finger>();
    finger->touch = {number, at, at, at};
    // Listed before any handler runs, so that `swallow`, `spoil` and `left` reach this finger from
    // within `began`.
    fingers().push_back(finger);

    const std::vector<Node*> candidates = under(at);
    const auto there = [](const Node* node) { return node->running_ && node->seen(); };
    // Handlers may close, hide or open anything; who is still there gets its turn.
    for (Node* node : candidates) {
        // Set when a widget called `swallow` during its own `began`.
        if (finger->locked) break;
        if (!there(node)) continue;
        if (const auto listener = node->listener_) {
            // Taken before the call, since the handler may move the node.
            const Affine world = node->worldPlacing();
            if (listener->began && listener->began(finger->touch)) {
                // The listener becomes a taker only now, so `left` could not mark it if its
                // handler took the node out of the scene; the last value makes up for that.
                finger->takers.push_back({node, listener, world, false, !node->running_});
                if (listener->swallow) break;
            }
            if (!there(node)) continue;
        }
        // Drops nodes that were listed for their listener alone. A neighbour that is meant passes
        // by its `missedBy`, though it does not take the touch itself.
        if (!node->takesTouch(at) && node->missedBy(at) == Node::notMeant) continue;
        const bool swallows = node->swallowsTouch();
        if (!follows(node)) {  // it follows one finger at a time
            // The entry goes in before the call, so that a `swallow` from the handler finds it.
            finger->takers.push_back({node, nullptr, node->worldPlacing()});
            node->onTouchEvent(TouchPhase::began, finger->touch);
        }
        // Asked before and after the event, as the handler may switch swallowing either way; one
        // yes is enough.
        if (swallows || node->swallowsTouch()) break;
    }
    if (!finger->locked) findScrollers(*finger);
    if (finger->takers.empty()) std::erase(fingers(), finger);
}

void Touches::findScrollers(Finger& finger) {
    // Takers share ancestors. A walk stops at the first node asked before, because everything
    // above that one was asked as well.
    std::vector<const Node*> asked;
    for (const Taker& taker : finger.takers) {
        if (taker.over) continue;
        for (Node* node = taker.node; node; node = node->parent_) {
            if (std::find(asked.begin(), asked.end(), node) != asked.end()) break;
            asked.push_back(node);
            if (node->onDrag(TouchPhase::began, finger.touch)) finger.scrollers.push_back(node);
        }
    }
}

// --- it moves ---

void Touches::move(Finger& finger, Vec2 at) {
    if (at == finger.touch.point) return;
    finger.touch.previous = std::exchange(finger.touch.point, at);
    // The takers first: a cell may take the finger out of its list before the list begins to scroll.
    for (size_t i = 0; i < finger.takers.size(); ++i) tell(finger, i, TouchPhase::moved);
    // A copy, since `keepScroller` and handlers change the list; whoever has been struck off
    // meanwhile is skipped.
    const std::vector<Node*> scrollers = finger.scrollers;
    for (Node* scroller : scrollers) {
        if (std::find(finger.scrollers.begin(), finger.scrollers.end(), scroller) == finger.scrollers.end()) continue;
        if (!scroller->onDrag(TouchPhase::moved, finger.touch) || finger.drag) continue;
        finger.drag = scroller;
        for (size_t i = 0; i < finger.takers.size(); ++i) {
            const Taker& taker = finger.takers[i];
            // The scroller may be a taker itself and keeps that entry.
            if (taker.over || taker.node == scroller || !taker.node->within(scroller)) continue;
            if (taker.listener ? taker.listener->swallow : taker.node->swallowsTouch())
                tell(finger, i, TouchPhase::cancelled);
        }
        // Null again if a cancelled taker called `swallow` or the scroller left the scene; then it
        // must not be put back.
        if (finger.drag) keepScroller(finger, scroller);
    }
}

/// All others, or all if null, let the finger go.
void Touches::keepScroller(Finger& finger, Node* scroller) {
    std::vector<Node*> all;
    // The list is emptied before anybody is told, so handlers already see the new state.
    all.swap(finger.scrollers);
    finger.drag = scroller;
    if (scroller) finger.scrollers.push_back(scroller);
    for (Node* other : all)
        if (other != scroller) other->onDrag(TouchPhase::cancelled, finger.touch);
}

// --- it is lifted, or taken away ---

void Touches::end(const std::shared_ptr<Finger>& finger, bool lifted) {
    // From here on `find` and `cancelAll` pass this finger by, so it cannot be ended twice.
    finger->over = true;
    finger->touch.lost = !lifted;
    for (size_t i = 0; i < finger->takers.size(); ++i) {
        const Taker& taker = finger->takers[i];
        if (taker.over) continue;
        const bool good = lifted && !taker.spoiled && taker.node->seen() && isOn(taker, finger->touch);
        tell(*finger, i, good ? TouchPhase::ended : TouchPhase::cancelled);
    }
    // Taken off one by one before the call: `left` may shorten the list meanwhile, and must not
    // cancel one that is just being told.
    while (!finger->scrollers.empty()) {
        Node* scroller = finger->scrollers.front();
        finger->scrollers.erase(finger->scrollers.begin());
        scroller->onDrag(lifted ? TouchPhase::ended : TouchPhase::cancelled, finger->touch);
    }
    std::erase(fingers(), finger);
}

/// Where the widget is, or where it was before it, or the frame around it, shrank under the finger. What a list has
/// clipped away does not count, but a tap may lie on the very edge of a list that shrinks.
bool Touches::isOn(const Taker& taker, const Touch& touch) {
    // Listeners get `ended` wherever the finger is lifted.
    if (taker.listener) return true;
    // Takes the point back into the node's own coordinates at the time of the press. A placing
    // that cannot be inverted counts as not hit.
    const auto wasOn = [&](Vec2 at) {
        return taker.world.invertible() && Rect{{}, taker.node->size()}.contains(taker.world.inverse().apply(at));
    };
    // `beside` is true for a widget that got the finger as the one meant, without being hit.
    const bool before = wasOn(touch.point), beside = !wasOn(touch.start);
    // A lift 6 points from the press passes here without a look at clipping; one 12 points away
    // has to pass the tests below.
    if ((before || beside) && touch.point.distance(touch.start) <= dragStart) return true;
    for (const Node* node = taker.node; node; node = node->parent_)
        if (node->clipsTouch(touch.point)) return false;
    return before || taker.node->hit(touch.point);
}

void Touches::tell(Finger& finger, size_t which, TouchPhase phase) {
    Taker& taker = finger.takers[which];
    if (taker.over) return;
    // Marked before the call, so a handler that comes back in here cannot cause a second final
    // phase.
    if (phase != TouchPhase::moved) taker.over = true;
    if (!taker.listener) return taker.node->onTouchEvent(phase, finger.touch);
    if (taker.listener != taker.node->listener_) return;  // the node listens no more, or anew
    // This copy keeps the listener alive while its function runs, even if the node gets another
    // one.
    const auto listener = taker.listener;
    const auto& call = phase == TouchPhase::moved   ? listener->moved
                       : phase == TouchPhase::ended ? listener->ended
                                                    : listener->cancelled;
    if (call) call(finger.touch);
}

void Touches::cancelAll() {
    const auto all = fingers();
    for (const auto& finger : all)
        if (!finger->over) end(finger, false);
}

// Takers get no final phase here: widgets hear `onTouchLost`, scrollers `cancelled`, listeners
// nothing.
void Touches::loseAll() {
    if (Director::running()) left(Director::running());
    fingers().clear();
}

// --- what happens to widgets in mid-touch ---

void Touches::swallow(Node* widget) {
    const auto all = fingers();
    for (const auto& finger : all) {
        auto& takers = finger->takers;
        const auto place = std::find_if(takers.begin(), takers.end(), [widget](const Taker& taker) {
            return taker.node == widget && !taker.listener && !taker.over;
        });
        if (place == takers.end()) continue;
        finger->locked = true;
        // Starts one behind the widget, so takers above it keep the finger.
        for (size_t i = place - takers.begin() + 1; i < takers.size(); ++i) tell(*finger, i, TouchPhase::cancelled);
        keepScroller(*finger, nullptr);
    }
}

// The entry stays live, so moves still arrive; `end` reads the flag and turns the lift into
// `cancelled`.
void Touches::spoil(Taker& taker) {
    taker.spoiled = true;
    if (!taker.listener) taker.node->onTouchLost();
}

void Touches::spoil(Node* widget) {
    for (const auto& finger : fingers())
        for (Taker& taker : finger->takers)
            if (!taker.over && taker.node == widget) spoil(taker);
}

void Touches::hidden(Node* branch) {
    for (const auto& finger : fingers())
        for (Taker& taker : finger->takers)
            if (!taker.over && taker.node->within(branch)) spoil(taker);
}

void Touches::left(Node* branch) {
    if (fingers().empty()) return;
    const auto all = fingers();
    for (const auto& finger : all) {
        for (size_t i = 0; i < finger->takers.size(); ++i) {
            Taker& taker = finger->takers[i];
            if (taker.over || !taker.node->within(branch)) continue;
            // Set without `tell`, so no handler of a taker runs for a node that is on its way out.
            taker.over = true;
            if (!taker.listener) taker.node->onTouchLost();
        }
        const std::vector<Node*> scrollers = finger->scrollers;
        for (Node* scroller : scrollers) {
            if (!scroller->within(branch)) continue;
            // Struck off before the call, so that `end` or `move` further up the stack does not
            // tell it again.
            std::erase(finger->scrollers, scroller);
            if (finger->drag == scroller) finger->drag = nullptr;
            scroller->onDrag(TouchPhase::cancelled, finger->touch);
        }
    }
}

}  // namespace eng
