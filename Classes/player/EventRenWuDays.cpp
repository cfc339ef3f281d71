#include "player/EventRenWuDays.h"

#include <algorithm>

#include "TovUtils.h"
#include "data/SaveKeys.h"
#include "store/Store.h"

using tov::TovUtils;

static std::vector<int> savedNumbers(const char* key) {
    return TovUtils::SplitStringToInt(eng::Store::getText(key), "_");
}

/// A text that has lost its end, and with it the day, counts as none.
static const char* whole(const char* key, std::size_t numbers) {
    if (savedNumbers(key).size() < numbers) eng::Store::setText(key, "");
    return key;
}

bool EventTimedTasks::anyOpen() {
    constexpr std::ptrdiff_t tasks = 4, dateAt = 12;
    constexpr int taken = 3;
    const std::vector<int> saved = savedNumbers(DataSave_EventRenWuRenWuDate);
    if (saved.size() < dateAt + 6 || saved[dateAt] == 0) return true;
    if (TovUtils::getDisDay(TovUtils::now(), {saved.begin() + dateAt, saved.end()}) >= 1) return true;
    return std::count(saved.begin(), saved.begin() + tasks, taken) < tasks;
}

EventSignDays::EventSignDays() : SavedRecord(whole(DataSave_EventRenWuSignDate, 8)) {
    if (!load()) return;
    if (signedToday == 1) day.set(day + 1);
    beginDay();
}

EventGemVideos::EventGemVideos() : SavedRecord(whole(DataSave_EventRenWuGemsDate, 11)) {
    if (load()) beginDay();
}

bool EventGemVideos::anyOpen() const { return std::ranges::count(taken.all(), 0) > 0; }
