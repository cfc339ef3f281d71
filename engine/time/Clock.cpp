/*
 * Every time here is one offset added to the machine's clock or, while simulated, the offset
 * alone. What changes the time changes `shift`; what reads it goes through `current`.
 */
#include "time/Clock.h"

#include <chrono>
#include <cmath>

namespace eng {

namespace {

bool simulated = false;
double shift = 0;  // from the machine's clock; the whole time when simulated

double machine() {
    using namespace std::chrono;
    return duration<double>(system_clock::now().time_since_epoch()).count();
}

double current() { return simulated ? shift : machine() + shift; }

}  // namespace

std::time_t Clock::seconds() { return static_cast<std::time_t>(std::floor(current())); }

static std::tm local() {
    const std::time_t time = Clock::seconds();
    std::tm t{};
    localtime_r(&time, &t);
    return t;
}

int Clock::zone() { return static_cast<int>(local().tm_gmtoff); }

DateTime Clock::now() {
    const std::tm t = local();
    return {t.tm_year + 1900, t.tm_mon + 1, t.tm_mday, t.tm_hour, t.tm_min, t.tm_sec};
}

void Clock::set(const DateTime& when) {
    std::tm t{};
    t.tm_year = when.year - 1900;
    t.tm_mon = when.month - 1;
    t.tm_mday = when.day;
    t.tm_hour = when.hour;
    t.tm_min = when.minute;
    t.tm_sec = when.second;
    // Lets `mktime` find out whether summer time holds at that date.
    t.tm_isdst = -1;
    move(static_cast<double>(std::mktime(&t)) - current());
}

void Clock::move(double seconds) { shift += seconds; }

void Clock::simulate(bool on) {
    // Read before the switch, so that the time does not jump: with the machine at 1000 and a shift
    // of 50, simulating stores 1050, and going back at once gives 50 again.
    const double time = current();
    simulated = on;
    shift = on ? time : time - machine();
}

void Clock::advance(double seconds) {
    if (simulated) shift += seconds;
}

}  // namespace eng
