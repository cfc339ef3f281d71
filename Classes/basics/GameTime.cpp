#include "basics/GameTime.h"

#include <algorithm>
#include <iterator>
#include <sstream>
#include <utility>

#include "store/Store.h"
#include "time/Clock.h"

using eng::Store;
using tov::Date;
using tov::TovUtils;

// Moments are seconds since 1970; a clock that was never set may show one before.
static constexpr long long kDay = 86400, kHalfADay = kDay / 2, kWeek = 7 * kDay, kLongest = 100000 * kDay;
static bool isSane(long long number) { return number >= -kDay && number <= kLongest; }
static long long dayOf(long long moment) { return (moment < 0 ? moment - kDay + 1 : moment) / kDay * kDay; }

namespace {

/// What became of the phone's clock.
struct Memory {
    long long seen = 0;                 ///< it said so last,
    long long before = 0;               ///< and this before it went on by a night, or by a visit to the future
    long long leftOut = 0, goesOn = 0;  ///< that is over: the days between these two never were
    long long steady = 0;               ///< what goes on evenly is ahead of the clock
    /// So is the day, by the last of these. Those before it hold again after a visit to the past.
    std::vector<long long> ahead;

    explicit Memory(long long clock) {
        seen = TovUtils::secondsOf(TovUtils::SplitStringToInt(Store::getText(DataSave_LandTimeSeen), ":"));
        if (!isSane(seen)) seen = std::max(clock, TovUtils::secondsOf({TovUtils::firstYear}));
        std::istringstream text(Store::getText(DataSave_TimeAhead));
        std::vector<long long> all(std::istream_iterator<long long>(text), {});
        if (all.size() < 5 || !std::ranges::all_of(all, isSane)) all = {seen, 0, 0, 0, 0};
        before = all[0], leftOut = all[1], goesOn = all[2], steady = all[3];
        ahead.assign(all.begin() + 4, all.end());
    }
    void save() const {
        std::ostringstream text;
        text << before << ' ' << leftOut << ' ' << goesOn << ' ' << steady;
        for (const long long days : ahead) text << ' ' << days;
        Store::setText(DataSave_TimeAhead, text.str());
        Store::setText(DataSave_LandTimeSeen, TovUtils::getTimeStr(TovUtils::dateOf(seen)));
    }
    long long now() const { return seen + ahead.back(); }
};

}  // namespace

static Date phone() {
    const eng::DateTime now = eng::Clock::now();
    return {now.year, now.month, now.day, now.hour, now.minute, now.second};
}

/// Whoever asks for the time lets the game see the clock.
static Memory look() {
    const long long clock = TovUtils::secondsOf(phone());
    Memory all(clock);
    std::vector<long long>& ahead = all.ahead;
    const long long seen = all.seen, now = all.now(), steady = seen + all.steady;
    const bool isSetBack = clock < seen - kHalfADay;
    const bool futureIsOver = isSetBack && clock >= all.before && clock - all.before < seen - clock;
    const auto pastIsOver = [&] { return ahead.size() > 1 && clock + ahead.end()[-2] > now - 2 * kDay; };
    if (pastIsOver()) {
        while (pastIsOver()) ahead.pop_back();
        all.steady = ahead.back();
    } else if (futureIsOver) {
        const long long left = dayOf(all.before + ahead.back());
        if (left != all.goesOn) all.leftOut = left;  // or it was the second visit on this day
        all.goesOn = dayOf(now);
    } else if (clock < seen - kWeek) {
        ahead.push_back(ahead.back());
    } else if (clock > seen + kHalfADay) {
        all.before = seen;
    }
    if (isSetBack) ahead.back() += dayOf(seen) - dayOf(clock);
    if (!futureIsOver) all.steady = std::max(all.steady, steady - clock);
    all.seen = clock;
    all.save();
    return all;
}

Date GameTime::now() { return TovUtils::dateOf(look().now()); }
int GameTime::daysAhead() { return static_cast<int>(look().ahead.back() / kDay); }

int GameTime::today() {
    const Date date = now();
    return (date[0] * 100 + date[1]) * 100 + date[2];
}

std::function<void()> GameTime::whileToday(std::function<void()> call) {
    return [call = std::move(call), day = today()] {
        if (today() <= day) call();
    };
}

/// When this was saved, as if no days had been left out since.
static long long momentOf(const Date& saved, const Memory& all) {
    const long long moment = TovUtils::secondsOf(saved);
    return moment < all.leftOut + kDay ? moment + all.goesOn - all.leftOut : std::max(moment, all.goesOn);
}

int GameTime::daysSince(const Date& saved) {
    constexpr int never = 365;
    const Memory all = look();
    const long long days = (dayOf(all.now()) - dayOf(momentOf(saved, all))) / kDay;
    return TovUtils::isDay(saved) && days >= -2 ? static_cast<int>(std::max(0LL, days)) : never;
}

int GameTime::secondsSince(const Date& saved) {
    const Memory all = look();
    return static_cast<int>(std::clamp(all.now() - momentOf(saved, all), 0LL, 365 * kDay));
}

Date GameTime::steady() {
    const Memory all = look();
    return TovUtils::dateOf(all.seen + all.steady);
}
std::string GameTime::steadyText() { return TovUtils::getTimeStr(steady()); }

Date GameTime::calendar() {
    const Date date = phone();
    return TovUtils::isDay(date) ? date : now();
}
