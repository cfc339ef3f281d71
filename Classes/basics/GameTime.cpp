#include "basics/GameTime.h"

#include <algorithm>
#include <sstream>
#include <utility>

#include "store/Store.h"
#include "time/Clock.h"

using tov::Date;
using tov::TovUtils;

static constexpr long long kDay = 86400;

namespace {

/// What the phone's clock said last, and what the game makes of it. Seconds and days since 1970.
struct Memory {
    long long seen = 0;       ///< the clock, the same in all time zones
    long long steady = 0;     ///< what goes on evenly, whatever is done to the clock
    long long day = 0;        ///< the latest that has begun
    long long daysAhead = 0;  ///< of the phone's date

    Memory() {
        const long long clock = eng::Clock::seconds(), local = clock + eng::Clock::zone(), date = local / kDay;
        // There was no game before: a phone that says less knows no date, as after an empty battery.
        const long long first = TovUtils::secondsOf({TovUtils::firstYear});

        const std::string saved = eng::Store::getText(DataSave_TimeSeen);
        std::istringstream numbers(saved);
        numbers >> seen >> steady >> day >> daysAhead;
        const auto [least, most] = std::minmax({seen, steady, day, daysAhead});
        if (!numbers || least < -kDay || most > 100000 * kDay) {  // a first start, or damaged
            seen = std::max(clock, first);
            steady = seen + eng::Clock::zone();
            day = steady / kDay;
            daysAhead = 0;
        }

        const bool knowsDateAgain = seen < first && local >= steady, isSetBack = clock < seen - kDay / 2;
        if (knowsDateAgain) {
            steady = local;
            daysAhead = 0;
        } else if (isSetBack) {
            daysAhead = day - date;  // today stays today
        } else {
            steady += std::max(0LL, clock - seen);
        }
        seen = clock;
        day = std::clamp(day, date + daysAhead, date + daysAhead + 1);  // west of here it may be yesterday

        std::ostringstream now;
        now << seen << ' ' << steady << ' ' << day << ' ' << daysAhead;
        if (now.str() != saved) eng::Store::setText(DataSave_TimeSeen, now.str());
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
