#pragma once
// When something that counts by the day was done last: a text of the game's time (`GameTime`) under a key of its own.
#include <string>

#include "basics/TovUtils.h"

class SavedDay {
  public:
    explicit SavedDay(std::string key) : key_(std::move(key)) {}

    bool isSet() const;   ///< it was done before, and the text is a day
    int daysAgo() const;  ///< 0 today; 365 for never
    bool isToday() const { return daysAgo() == 0; }

    std::string text() const;  ///< "0" for never
    tov::Date date() const;
    void set(const std::string& time) const;
    void setNow() const;

  private:
    std::string key_;
};
