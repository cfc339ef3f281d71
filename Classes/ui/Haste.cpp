/*
 * Judges keys and touches by a few moments kept in static variables: `hasClosed` and `hasChanged`
 * write them, `mayLeave` and `isTooSoon` compare them with the director's time. `hasTurnedTo` and
 * `uncovers` store nothing here; they lock the buttons concerned.
 */
#include "ui/Haste.h"

#include <algorithm>
#include <cmath>
#include <utility>
#include <vector>

#include "scene/Director.h"
#include "scene/Scene.h"
#include "scene/Touches.h"
#include "time/Schedule.h"
#include "ui/Widget.h"
#include "ui/frame/SceneManager.h"

using namespace eng;

static constexpr float kMoment = 0.5f;
static bool within(double seconds, double since) { return std::abs(Director::time() - since) < seconds; }

// It ends by time, whatever becomes of the scene meanwhile.
bool Haste::keyCounts() {
    SceneManager& scenes = SceneManager::get();
    // Only the key that finds the lock open starts the timer, so ignored keys don't prolong it:
    // after one at 0 s, one at 0.15 s is dropped and one at 0.25 s counts.
    if (std::exchange(scenes.backKeyLocked, true)) return false;
    Schedule::after(&scenes, "BACK_KEY_LOCK", 0.2f, [&scenes] { scenes.backKeyLocked = false; });
    return true;
}

static double closedAt = -1, changedAt = -1;
static Touches::Down closer{{}, -1e9};  // the tap that closed something, and when it had

void Haste::hasClosed() {
    constexpr double byTheTap = 0.7;
    closedAt = Director::time();
    const Touches::Down& tap = Touches::lastDown();
    // The tap may be older than the closing, as when a speech bubble first slides out for 0.5 s;
    // hence 0.7 s. The closing time is stored with its place, so that the guarded half second
    // begins when the thing has gone.
    if (within(byTheTap, tap.time)) closer = {tap.at, closedAt};
}

bool Haste::mayLeave() { return !within(kMoment, closedAt); }

void Haste::hasChanged() {
    changedAt = Director::time();
    if (Scene* scene = Director::running()) Touches::hidden(scene);
}

void Haste::hasTurnedTo(Node* page, float after) {
    page->eachFromTop([rest = std::max(kMoment, after)](Node* node) {
        if (node->isButton()) static_cast<Widget*>(node)->lock(rest);
    });
}

void Haste::uncovers(Node* part) {
    if (!part->isRunning()) return;
    std::vector<Rect> places;
    part->eachFromTop([&](const Node* node) {
        const Rect box = node->worldBounds();
        if (node->seen() && node->takesTouch(box.middle())) places.push_back(box);
    });
    const auto isCovered = [&](const Node* node) {
        const Vec2 middle = node->worldBounds().middle();
        return std::ranges::any_of(places, [&](const Rect& place) { return place.contains(middle); });
    };
    // `below` turns true only once the walk from the top has passed `part`, so buttons met earlier
    // stay free. Of the rest, those are locked whose middle lies in a box that took touches.
    Director::running()->eachFromTop([&, below = false](Node* node) mutable {
        if (below && node->isButton() && isCovered(node)) static_cast<Widget*>(node)->lock(kMoment);
        below |= node == part;
    });
}

/// As quickly as before the change, without a pause. Who goes on for longer has seen it.
static bool tapsOn() {
    constexpr double untilSeen = 1.5;
    const Touches::Down& tap = Touches::lastDown();
    // The row of taps must have begun before the change: with a change at 10.0 s, quick taps going
    // on since 9.8 s are ignored until 11.5 s, while a row begun at 10.6 s counts at once.
    return within(untilSeen, changedAt) && within(Touches::quick, tap.time) && tap.rowBegan <= changedAt;
}

bool Haste::isTooSoon(Vec2 at) {
    constexpr float samePlace = 40;
    return within(kMoment, changedAt) || tapsOn() ||
           (within(kMoment, closer.time) && (at - closer.at).length() < samePlace);
}
