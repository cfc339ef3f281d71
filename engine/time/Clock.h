#pragma once
// The wall clock: local date and time to the second, the one source for the whole game. Apart from the frame time.
// A test sets it, and lets it run with the frames or stand still.
#include <ctime>

namespace eng {

struct DateTime {
    int year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0;
    bool operator==(const DateTime&) const = default;
};

class Clock {
  public:
    static DateTime now();
    /// Seconds since 1970 of the same clock.
    static std::time_t seconds();
    /// By so many seconds local time is ahead of UTC. A journey changes it, and summer time.
    static int zone();

    static void set(const DateTime& t);  ///< from now on the clock starts here…
    static void move(double seconds);    ///< …and moves by this much, also backwards
    /// True: the clock goes along with `advance` only (scripts and tests). False: it runs with the machine's.
    static void simulate(bool on);
    static void advance(double seconds);  ///< the main loop's, each frame
};

}  // namespace eng
