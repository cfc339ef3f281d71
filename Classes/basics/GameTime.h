#pragma once
// The game's own time: all that it saves and counts is told by it. It goes by the phone's clock, wherever the player
// travels. When that is wrong, a day begins once all the same, nothing is taken away and nothing paid twice:
//
// - Set back by some hours: a day that has begun stays begun, as after a journey west.
// - Set back by more, so it ran ahead before: today stays today, and the next midnight begins the next day. When it was
//   ahead for a visit only, what lasts some days loses none.
// - By more than a week: or it is wrong now, for a visit, as after an empty battery. When it is right again, the game's
//   time is, too.
#include <functional>
#include <string>

#include "basics/TovUtils.h"

class GameTime {
  public:
    // --- what is done or counted by the day ---
    static tov::Date now();  ///< the day, and the hour on the phone's clock
    static int today();      ///< as one number, 20211224. A day that is less is over
    /// Since this was saved: 0 today, 365 when it never was.
    static int daysSince(const tov::Date& saved);
    /// For what is promised today and kept when it may be tomorrow: does nothing then.
    static std::function<void()> whileToday(std::function<void()> call);
    /// So many a clock has skipped that ran ahead.
    static int daysAhead();

    // --- what takes its time, such as a plant: it goes on evenly, whatever is done to the clock ---
    static tov::Date steady();
    static std::string steadyText();

    // --- what has a date outside the game, such as an event or a birthday ---
    static tov::Date calendar();
};

// What the phone's clock said last, and what became of it.
inline constexpr char DataSave_TimeSeen[] = "DataSave_TimeSeen", DataSave_TimeAhead[] = "DataSave_TimeAhead",
                      DataSave_TimeSkipped[] = "DataSave_TimeSkipped";
