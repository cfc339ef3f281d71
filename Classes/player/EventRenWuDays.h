#pragma once
// What the event tasks (event renwu) save by the day: four tasks that take time online, a sign-in over fifteen days,
// and five videos for gems. Their window and the HUD's red dot read the same records; who reads one first on a new day
// begins that day.
#include "player/SavedRecord.h"

/// The game's clock has them and lets them go on (`TimeManager::onLineTasks`). Tasks count from 0.
struct EventTimedTasks : SavedRecord {
    EventTimedTasks();
    static constexpr int kTasks = 4;
    static constexpr int kSeconds[kTasks] = {300, 900, 1800, 7200};
    static constexpr int kStarts[kTasks] = {5, 5, 3, 1};  ///< allowed a day
    enum State { ready, counting, reached, doneForToday };

    void start(int task);
    /// Its reward is the caller's, in the same commit.
    void take(int task);
    /// Those that count go on by so many seconds; false when there is none. Saved by whoever lets them.
    bool pass(int seconds);
    bool anyOpen() const;  ///< not all are done for today

    Numbers state{this, kTasks, today};
    Numbers passed{this, kTasks, today};  ///< seconds of the present run
    Numbers starts{this, kTasks, today};
    Day date{this};
};

struct EventSignDays : SavedRecord {
    EventSignDays();
    static constexpr int kDays = 15;
    bool canSign() const { return signedToday == 0 && day <= kDays; }

    Number signedToday{this, 0, today};
    Number day{this, 1, always, 1, kDays + 1};  ///< whose reward is due; it waits for a day on which the player signs
    Day date{this};
};

struct EventGemVideos : SavedRecord {
    EventGemVideos();
    bool anyOpen() const;

    Numbers taken{this, 5, today};
    Day date{this};
};
