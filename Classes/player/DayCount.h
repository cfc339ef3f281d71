#pragma once
// Counts something by the day, such as the videos of today. The count and the time of its last beginning are saved
// under keys of their own; a new day, or a damaged text, begins at 0.
#include <string>

#include "data/SavedDay.h"

class DayCount {
  public:
    DayCount(std::string countKey, const char* dayKey) : countKey_(std::move(countKey)), day_(dayKey) {}
    int get() const;
    void set(int count) const;

  private:
    std::string countKey_;
    SavedDay day_;
};
