#include "ui/Haste.h"

#include <cmath>
#include <utility>

#include "scene/Director.h"
#include "scene/Touches.h"
#include "time/Schedule.h"
#include "ui/frame/SceneManager.h"

using namespace eng;

static constexpr double kTwice = 0.5;
static bool within(double seconds, double since) { return std::abs(Director::time() - since) < seconds; }

// It ends by time, whatever becomes of the scene meanwhile.
bool Haste::keyCounts() {
    SceneManager& scenes = SceneManager::get();
    if (std::exchange(scenes.backKeyLocked, true)) return false;
    Schedule::after(&scenes, "BACK_KEY_LOCK", 0.2f, [&scenes] { scenes.backKeyLocked = false; });
    return true;
}

static double closedAt = -1;

void Haste::hasClosed() { closedAt = Director::time(); }
bool Haste::mayLeave() { return !within(kTwice, closedAt); }

static Touches::Down change{{}, -1e9};

bool Haste::hasChanged() {
    constexpr double byTheTap = 0.7;
    const Touches::Down& tap = Touches::lastDown();
    if (!within(byTheTap, tap.time)) return false;
    change = {tap.at, Director::time()};
    return true;
}

bool Haste::isSecondTap(Vec2 at) {
    constexpr float samePlace = 40;
    return within(kTwice, change.time) && (at - change.at).length() < samePlace;
}
