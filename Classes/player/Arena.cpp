/*
 * Keeps the arena's day: flowers add up in the store until the first call on a later day turns
 * them into a place and a prize. Such pairs wait in one flat saved list, oldest first, and
 * takeDue() hands them out one by one. Adding flowers and taking a prize both go through
 * beginDay() first, so flowers never count for the wrong day.
 */
#include "player/Arena.h"

#include <algorithm>
#include <iterator>
#include <vector>

#include "basics/GameTime.h"
#include "data/ProfileKeys.h"
#include "data/SavedDay.h"
#include "event/Notices.h"
#include "player/PlayerNotices.h"
#include "player/SavedValue.h"
#include "store/Store.h"

using eng::Store;
using tov::TovUtils;

/// Counted from the first one. Those that a clock skipped which ran ahead are still to come.
static int day() {
    const int day = saved::read(DataSave_JingJiRewardTag, 1), skipped = GameTime::daysAhead();
    return day > skipped ? day - skipped : day;
}

// Place and prize of each day that is over and not paid.
static std::vector<int> unpaid() { return TovUtils::SplitStringToInt(Store::getText(DataSave_JingJiDue), "_"); }
static void save(const std::vector<int>& due) {
    Store::setText(DataSave_JingJiDue, TovUtils::join(due, "_"));
    Store::flush();
}

bool Arena::isBegun() { return SavedDay(DataSave_LastSaveJingJiTime).isSet(); }

int Arena::flowers() { return saved::read(DataSave_JingJiGetHuaNum); }

void Arena::addFlowers(int more) {
    beginDay();
    Store::setInt(DataSave_JingJiGetHuaNum, flowers() + more);
    Store::flush();
    eng::Notices::post(Notice_JingJiHuaNumberChange);
}

// Works only because kRivals falls: the first rival reached is the best one. 120 flowers miss 300
// and 200 but reach 100 at index 2, so the place is 3; 49 reach none and give 0.
int Arena::getJingJiRewardLv(int flowers) {
    const auto beaten = std::ranges::find_if(kRivals, [flowers](int rival) { return flowers >= rival; });
    return beaten == std::end(kRivals) ? 0 : static_cast<int>(beaten - kRivals) + 1;
}

// The nine garments come round twice: day 1 gives 14101, day 9 gives 14109, day 10 gives 14101
// again, and day 19 gives 1000.
int Arena::getJingJiBigRewardTag() { return day() >= 1 && day() <= daysWithGarment ? 14101 + (day() - 1) % 9 : 1000; }

void Arena::beginDay() {
    const SavedDay last(DataSave_LastSaveJingJiTime);
    if (!last.isSet()) return last.setNow();
    const Store::Together together;
    const int days = last.daysAgo();
    if (days < 1) return;
    // Must run before the day number and the flowers change below, since place and prize are those
    // of the day that ended.
    if (const int place = getJingJiRewardLv(flowers())) {
        std::vector<int> due = unpaid();
        due.insert(due.end(), {place, getJingJiBigRewardTag()});
        save(due);
    }
    // Days of absence count too: from day 4, three days later is day 7, though only the one day
    // with flowers can add a pair.
    Store::setInt(DataSave_JingJiRewardTag, saved::read(DataSave_JingJiRewardTag, 1) + days);
    Store::setInt(DataSave_JingJiGetHuaNum, 0);
    last.setNow();
}

Arena::Due Arena::takeDue() {
    const Store::Together together;
    beginDay();
    std::vector<int> due = unpaid();
    // Numbers are used in pairs, so a single one left over counts as nothing due.
    if (due.size() < 2) return {};
    const Due first{std::clamp(due[0], 0, static_cast<int>(std::size(kRivals))), due[1]};
    due.erase(due.begin(), due.begin() + 2);
    save(due);
    return first;
}
