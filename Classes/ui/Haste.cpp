#include "ui/Haste.h"

#include <cmath>
#include <utility>

#include "scene/Director.h"
#include "scene/Scene.h"
#include "scene/Touches.h"
#include "time/Schedule.h"
#include "ui/frame/SceneManager.h"

using namespace eng;

static constexpr double kMoment = 0.5;
static bool within(double seconds, double since) { return std::abs(Director::time() - since) < seconds; }

// It ends by time, whatever becomes of the scene meanwhile.
bool Haste::keyCounts() {
    SceneManager& scenes = SceneManager::get();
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
    if (within(byTheTap, tap.time)) closer = {tap.at, closedAt};
}

bool Haste::mayLeave() { return !within(kMoment, closedAt); }

void Haste::hasChanged() {
    changedAt = Director::time();
    if (Scene* scene = Director::running()) Touches::hidden(scene);
}

/// As quickly as before the change, without a pause. Who goes on for longer has seen it.
static bool tapsOn() {
    constexpr double untilSeen = 1.5;
    const Touches::Down& tap = Touches::lastDown();
    return within(untilSeen, changedAt) && within(Touches::quick, tap.time) && tap.rowBegan < changedAt;
}

bool Haste::isTooSoon(Vec2 at) {
    constexpr float samePlace = 40;
    return within(kMoment, changedAt) || tapsOn() ||
           (within(kMoment, closer.time) && (at - closer.at).length() < samePlace);
}
