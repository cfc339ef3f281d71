/*
 * Keeps the daily records of the event tasks. Each constructor first drops a saved text that is
 * too short, then loads the record and renews it if its day is over, so the methods work on
 * today's numbers. A timed task goes from ready to counting by start(), to reached by pass(), and
 * by take() back to ready or to doneForToday.
 */
#include "player/EventRenWuDays.h"

#include <algorithm>

#include "basics/TovUtils.h"
#include "data/ProfileKeys.h"
#include "store/Store.h"

using tov::TovUtils;

/// A text that has lost its end, and with it the day, counts as none.
static const char* whole(const char* key, std::size_t numbers) {
    if (TovUtils::SplitStringToInt(eng::Store::getText(key), "_").size() < numbers) eng::Store::setText(key, "");
    return key;
}

// Three numbers for each of the four tasks and six for the date make 18. A new field must raise
// this count.
EventTimedTasks::EventTimedTasks() : SavedRecord(whole(DataSave_EventRenWuRenWuDate, 3 * kTasks + 6)) { renewDay(); }

void EventTimedTasks::start(int task) {
    passed.setLater(task, 0);
    starts.setLater(task, starts[task] + 1);
    state.set(task, counting);
}

// start() has already counted this run: the first task's fifth run finds 5 < 5 false and is done
// for today.
void EventTimedTasks::take(int task) { state.set(task, starts[task] < kStarts[task] ? ready : doneForToday); }

bool EventTimedTasks::pass(int seconds) {
    bool any = false;
    for (int task = 0; task < kTasks; ++task) {
        if (state[task] != counting) continue;
        any = true;
        const int sum = std::max(0, passed[task] + seconds);
        // The limit itself isn't enough: with 300 seconds, a sum of 300 still counts on and 301 is
        // reached.
        const bool over = sum > kSeconds[task];
        passed.setLater(task, over ? 0 : sum);
        if (over) state.setLater(task, reached);
    }
    return any;
}

bool EventTimedTasks::anyOpen() const { return std::ranges::count(state.all(), doneForToday) < kTasks; }

EventSignDays::EventSignDays() : SavedRecord(whole(DataSave_EventRenWuSignDate, 8)) {
    renewDay([this] {
        // The day moves on only if the last one was signed, so missed days cost nothing. After day
        // 15 it becomes 16, and canSign() then stays false.
        if (signedToday == 1) day.set(day + 1);
    });
}

EventGemVideos::EventGemVideos() : SavedRecord(whole(DataSave_EventRenWuGemsDate, 11)) { renewDay(); }

bool EventGemVideos::anyOpen() const { return std::ranges::count(taken.all(), 0) > 0; }
