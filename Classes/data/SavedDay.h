#pragma once
// When something that counts by the day was done last: a time text under a key of its own.
#include <string>

class SavedDay {
  public:
    explicit SavedDay(std::string key) : key_(std::move(key)) {}

    bool isSet() const;   ///< it was done before, and the text is a time
    int daysAgo() const;  ///< 0 today; 365 for more than a year, or never
    int secondsAgo() const;
    bool isToday() const { return daysAgo() == 0; }

    std::string text() const;  ///< "0" for never
    void set(const std::string& time) const;
    void setNow() const;

    /// The one rule for a clock that once ran ahead: a saved day that is still to come is today. So nothing stays used
    /// up until that date, and nothing is given twice. Holds for all of them, at each start and each change of the
    /// date; `SavedRecord`, which keeps its day among its numbers, does the same.
    static void bringBack();

  private:
    std::string key_;
};
