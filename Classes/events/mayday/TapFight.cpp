/*
 * Keeps the state of the fight and its three booster timers, and writes it to one comma-separated
 * record after a change. hit lowers the health and, at zero, sets rewarded_, which blocks further
 * hits until advance brings the next flower or ends the wave. tick counts the timers down second
 * by second while the game is watched, and catchUp does the same in one go for time that passed
 * unseen. skipTime moves the timers' last seen time to now, so that a pause costs nothing.
 */
#include "events/mayday/TapFight.h"

#include <algorithm>
#include <utility>

#include "basics/GameTime.h"
#include "data/SaveKeys.h"
#include "store/Store.h"

using tov::Date;
using tov::TovUtils;

static constexpr int kTapsASecond = 5;

TapFight::TapFight() {
    load();
    if (rewarded_) advance();  // its reward was given when it fell
}

// Flags and numbers, then three times, "0" for none.
void TapFight::load() {
    const std::vector<std::string> fields = TovUtils::SplitString(eng::Store::getText(DataSave_WuYi2021WXMJDate), ",");
    // Five numbers, three on/off flags at 5 to 7, three seconds left from 8, and three times from
    // 11. On or off follows from the seconds left.
    constexpr std::size_t count = 14, firstLeft = 8, firstTime = 11;
    if (fields.size() != count) return;
    const auto number = [&fields](std::size_t i) {
        const std::vector<int> numbers = TovUtils::SplitStringToInt(fields[i], ",");
        return numbers.empty() ? 0 : numbers[0];
    };
    rulesShown_ = number(0) == 1;
    running_ = number(1) != 0;
    // The flower must be known before its health, because maxHp() depends on it: flower 1 has 110,
    // flower 9 has 100 + 2560 = 2660.
    monster_ = std::clamp(number(2), 1, monsters);
    hp_ = std::clamp(number(3), 0, maxHp());
    rewarded_ = number(4) == 1;
    for (std::size_t i = 0; i < boosters; ++i) {
        const Date seen = TovUtils::SplitStringToInt(fields[firstTime + i], "-");
        // A stopped timer was saved with the time "0", which has one part and not six, so it stays
        // at 0 seconds.
        if (seen.size() == 6) timers_[i] = {std::clamp(number(firstLeft + i), 0, boosterSeconds), seen};
    }
}

void TapFight::save() const {
    std::vector<int> numbers{rulesShown_, running_, monster_, hp_, rewarded_};
    for (const Timer& timer : timers_) numbers.push_back(timer.left > 0);
    for (const Timer& timer : timers_) numbers.push_back(timer.left);
    std::string text = TovUtils::join(numbers, ",");
    for (const Timer& timer : timers_) text += "," + (timer.left > 0 ? TovUtils::join(timer.seen, "-") : "0");
    eng::Store::setText(DataSave_WuYi2021WXMJDate, text);
    eng::Store::flush();
}

bool TapFight::firstVisit() {
    if (std::exchange(rulesShown_, true)) return false;
    save();
    return true;
}

// --- the flower ---

bool TapFight::hit(int damage) {
    // A beaten flower takes no more hits until advance, so it falls and pays once.
    if (!running_ || rewarded_) return false;
    hp_ = std::max(0, hp_ - damage);
    rewarded_ = hp_ == 0;
    save();
    return rewarded_;
}

void TapFight::advance() {
    if (!std::exchange(rewarded_, false)) return;
    // After flower 9 the wave ends and the number returns to 1; after flower 3 comes flower 4 with
    // 180 health.
    running_ = monster_ < monsters;
    monster_ = running_ ? monster_ + 1 : 1;
    hp_ = maxHp();
    // Saves the new flower too, and leaves the time spent resting out of the boosters.
    skipTime();
}

void TapFight::startWave() {
    if (running_) return;
    running_ = true;
    monster_ = 1;
    hp_ = maxHp();
    save();
}

// --- boosters ---

void TapFight::start(Booster booster) {
    timers_[booster] = {boosterSeconds, GameTime::steady()};
    save();
}

int TapFight::tick() {
    // Read before the timers go down, so a booster's last second still counts: 5 taps, or 10
    // damage when doubled.
    const int damage = secondsLeft(autoTap) > 0 ? kTapsASecond * tapDamage() : 0;
    const Date now = GameTime::steady();
    bool any = false;
    for (Timer& timer : timers_) {
        if (timer.left == 0) continue;
        timer = {timer.left - 1, now};
        any = true;
    }
    if (any) save();
    return damage;
}

/// The seconds that it ran since it was last seen.
int TapFight::spend(Booster booster, const Date& now) {
    Timer& timer = timers_[booster];
    if (timer.left == 0) return 0;
    // A clock that went back spends nothing, and a long absence spends no more than was left.
    const int spent = std::clamp(TovUtils::secondsBetween(timer.seen, now), 0, timer.left);
    if (spent > 0) timer = {timer.left - spent, now};
    return spent;
}

bool TapFight::catchUp() {
    if (rewarded_) {
        skipTime();
        return false;
    }
    const Date now = GameTime::steady();
    const int doubled = spend(doubleDamage, now), tapped = spend(autoTap, now);
    const int cooled = spend(starLight, now);
    if (doubled + tapped + cooled > 0) save();
    // Doubling helps only while the auto tap ran as well: 40 seconds of taps with 25 doubled give
    // 5 * (40 + 25) = 325. The timers were saved above, since hit does nothing between waves.
    return tapped > 0 && hit(kTapsASecond * (tapped + std::min(doubled, tapped)));
}

void TapFight::skipTime() {
    const Date now = GameTime::steady();
    for (Timer& timer : timers_)
        if (timer.left > 0) timer.seen = now;
    save();
}
