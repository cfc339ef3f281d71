#include "basics/GameTime.h"

#include <algorithm>
#include <sstream>
#include <utility>

#include "store/Store.h"
#include "time/Clock.h"

using tov::Date;
using tov::TovUtils;

static constexpr long long kDay = 86400, kLongest = 100000 * kDay;

namespace {

/// What the phone's clock said last, and what the game makes of it. Seconds and days since 1970.
struct Memory {
    long long seen;       ///< the clock, the same in all time zones
    long long steady;     ///< what goes on evenly, whatever is done to the clock
    long long day;        ///< the latest that has begun
    long long daysAhead;  ///< of the phone's date

    Memory() {
        const long long clock = eng::Clock::seconds(), local = clock + eng::Clock::zone(), date = local / kDay;
        const std::string saved = eng::Store::getText(DataSave_TimeSeen);
        if (!read(saved)) begin(clock);

        const bool isSetBack = clock < seen - kDay / 2;               // no mere correction of some hours
        const bool hasDateAgain = seen < first() && local >= steady;  // after a visit without one
        if (isSetBack) daysAhead = day - date;                        // today stays today
        if (hasDateAgain) daysAhead = 0;
        steady = hasDateAgain ? local : steady + std::max(0LL, clock - seen);
        // West of here it may be yesterday: a day that has begun stays begun.
        day = std::clamp(day, date + daysAhead, date + daysAhead + 1);
        seen = clock;
        if (const std::string now = text(); now != saved) eng::Store::setText(DataSave_TimeSeen, now);
    }

  private:
    /// There was no game before: a phone that says less knows no date, as after an empty battery.
    static long long first() { return TovUtils::secondsOf({TovUtils::firstYear}); }
    void begin(long long clock) {
        seen = std::max(clock, first());
        steady = seen + eng::Clock::zone();
        day = steady / kDay;
        daysAhead = 0;
    }
    /// False for a damaged text.
    bool read(const std::string& text) {
        std::istringstream numbers(text);
        numbers >> seen >> steady >> day >> daysAhead;
        const auto isSane = [](long long number) { return number > -kDay && number < kLongest; };
        return numbers && isSane(seen) && isSane(steady) && isSane(day) && isSane(daysAhead);
    }
    std::string text() const {
        std::ostringstream text;
        text << seen << ' ' << steady << ' ' << day << ' ' << daysAhead;
        return text.str();
    }
};

}  // namespace

Date GameTime::now() {
    const Memory all;
    return TovUtils::dateOf(all.day * kDay + (all.seen + eng::Clock::zone()) % kDay);
}
int GameTime::daysAhead() { return static_cast<int>(Memory().daysAhead); }
int GameTime::today() { return static_cast<int>(Memory().day); }

std::function<void()> GameTime::whileToday(std::function<void()> call) {
    return [call = std::move(call), day = today()] {
        if (today() <= day) call();
    };
}

int GameTime::daysSince(const Date& saved) {
    constexpr int never = 365;
    const long long days = Memory().day - TovUtils::secondsOf(saved) / kDay;
    return TovUtils::isDay(saved) && days >= 0 ? static_cast<int>(days) : never;
}

Date GameTime::steady() { return TovUtils::dateOf(Memory().steady); }
std::string GameTime::steadyText() { return TovUtils::getTimeStr(steady()); }

Date GameTime::calendar() {
    const eng::DateTime phone = eng::Clock::now();
    const Date date{phone.year, phone.month, phone.day, phone.hour, phone.minute, phone.second};
    return TovUtils::isDay(date) ? date : now();
}
