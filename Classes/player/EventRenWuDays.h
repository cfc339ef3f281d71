#pragma once
// What the event tasks (event renwu) save by the day: four tasks that take time online, a sign-in over fifteen days,
// and five videos for gems. Their window and the HUD's red dot read the same records; who reads one first on a new day
// begins that day.
#include "player/SavedRecord.h"

/// The clock counts and saves these (`TimeManager`).
class EventTimedTasks {
  public:
    static bool anyOpen();  ///< not all four are taken today
};

struct EventSignDays : SavedRecord {
    EventSignDays();
    static constexpr int kDays = 15;
    bool canSign() const { return signedToday == 0 && day <= kDays; }

    Number signedToday{this, 0, today};
    Number day{this, 1, always, 1};  ///< whose reward is due; it waits for a day on which the player signs
    Day date{this};
};

struct EventGemVideos : SavedRecord {
    EventGemVideos();
    bool anyOpen() const;

    Numbers taken{this, 5, today};
    Day date{this};
};
