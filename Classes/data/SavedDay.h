#pragma once
// When something that counts by the day was done last: a time text under a key of its own. A clock that isn't right
// takes nothing away and gives nothing twice:
//
// - It was set back by some hours, by a journey west or the end of summer time, perhaps over midnight: a day that has
//   begun stays begun, and nothing changes until the clock has caught up.
// - It was set back by more, so it ran ahead before: a saved day that is still to come is today (`bringBack`). If that
//   is more than a week, it may be wrong now, for a visit: when it has reached that day again, the day is what it was.
// - It shows a day before there was a game: then it is no clock, see `TovUtils::now`.
#include <string>

#include "basics/TovUtils.h"

class SavedDay {
  public:
    explicit SavedDay(std::string key) : key_(std::move(key)) {}

    bool isSet() const;      ///< it was done before, and the text is a day
    int daysAgo() const;     ///< 0 today; 365 for more than a year, or never
    int secondsAgo() const;  ///< a year at the most
    bool isToday() const { return daysAgo() == 0; }

    std::string text() const;  ///< "0" for never
    tov::Date date() const;
    void set(const std::string& time) const;
    void setNow() const;

    /// For all saved days, at each start and each change of the date. `SavedRecord`, which keeps its day among its
    /// numbers, does the same.
    static void bringBack();
    /// The clock ran ahead when this was saved.
    static bool ranAhead(const tov::Date& saved);
    /// Or it is wrong now, for a visit. Nearer ones pass by themselves, and then it is a new day.
    static bool mayBeRight(const tov::Date& saved);

  private:
    std::string key_;
};
