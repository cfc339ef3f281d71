#pragma once
// The game's own time: all that it saves and counts is told by it. It goes by the phone's clock, wherever the player
// travels. A day begins once, and a clock that is wrong takes nothing away:
//
// - Set back, because it ran ahead: today stays today, and the next midnight begins the next day. What grows goes on.
// - Set back by some hours only: as after a journey west, a day that has begun stays begun.
// - Without a date for a visit, as after an empty battery: today stays today, until the phone knows better.
//
// Any other leap ahead counts as time that has passed. So a visit with a wrong clock may bring a day's gifts once more,
// and end early what lasts some days.
#include <functional>
#include <string>

#include "basics/TovUtils.h"

class GameTime {
  public:
    // --- what is done or counted by the day ---
    static tov::Date now();  ///< the day, and the hour on the phone's clock
    static int today();      ///< counted since 1970. A day that is less is over
    /// Since this was saved: 0 today, 365 when it never was.
    static int daysSince(const tov::Date& saved);
    /// For what is promised today and kept when it may be tomorrow: does nothing then.
    static std::function<void()> whileToday(std::function<void()> call);
    /// Of the phone's date: so many were skipped by a clock that ran ahead.
    static int daysAhead();

    // --- what takes its time, such as a plant: it goes on evenly, whatever is done to the clock ---
    static tov::Date steady();
    static std::string steadyText();

    // --- what has a date outside the game, such as an event or a birthday ---
    static tov::Date calendar();
};

// What the phone's clock said last, and what became of it.
inline constexpr char DataSave_TimeSeen[] = "DataSave_TimeSeen";
