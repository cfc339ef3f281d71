#pragma once
// The game's own time: all that it saves and counts is told by it. It goes by the phone's clock, and when that is
// wrong, a day begins once all the same, nothing is taken away and nothing paid twice:
//
// - Set back by some hours, by a journey west or the end of summer time: a day that has begun stays begun.
// - Set back by more, so it ran ahead before: today stays today, and the next midnight begins the next day.
// - By more than a week: or it is wrong now, for a visit, as after an empty battery. When it is right again, the game's
//   time is, too.
#include <functional>
#include <string>

#include "basics/TovUtils.h"

class GameTime {
  public:
    /// For all that is done or counted by the day: the day, and the hour on the phone's clock.
    static tov::Date now();
    static int today();  ///< as one number, 20211224. A day that is less is over
    /// For what is promised today and kept when it may be tomorrow: does nothing then.
    static std::function<void()> whileToday(std::function<void()> call);
    /// Since this was saved: 0 today, 365 when it never was.
    static int daysSince(const tov::Date& saved);
    /// So many a clock has skipped that ran ahead.
    static int daysAhead();

    /// For all that takes its time, such as a plant: it goes on evenly, whatever is done to the clock.
    static tov::Date steady();
    static std::string steadyText();

    /// The phone's own, for what has a date outside the game: events, birthdays.
    static tov::Date calendar();
};

inline constexpr char DataSave_LandTimeSeen[] = "DataSave_LandTimeSeen";  // what the phone's clock said last
inline constexpr char DataSave_TimeAhead[] = "DataSave_TimeAhead";        // see GameTime.cpp
