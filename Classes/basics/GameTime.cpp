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

// All here are seconds. Moments are as the phone's clock tells them, since 1970; one that was never set may show less.
static constexpr long long kDay = 86400, kHalfADay = kDay / 2, kWeek = 7 * kDay, kLongest = 100000 * kDay;
static bool isSane(long long number) { return number >= -2 * kDay && number <= kLongest; }
static long long dayOf(long long moment) { return (moment < 0 ? moment - kDay + 1 : moment) / kDay * kDay; }

static Date phone() {
    const eng::DateTime now = eng::Clock::now();
    return {now.year, now.month, now.day, now.hour, now.minute, now.second};
}

namespace {

using Numbers = std::vector<long long>;

/// A damaged list counts as none.
Numbers read(const char* key, const Numbers& none) {
    std::istringstream text(Store::getText(key));
    const Numbers all(std::istream_iterator<long long>(text), {});
    return all.size() >= none.size() && std::ranges::all_of(all, isSane) ? all : none;
}

void write(const char* key, const Numbers& all) {
    std::ostringstream text;
    for (const long long number : all) text << number << ' ';
    Store::setText(key, text.str());
}

/// What became of the phone's clock. Whoever asks for the time lets the game see it.
struct Memory {
    long long seen;    ///< what it said last
    long long before;  ///< what it said before it leapt on: over a night, or into the future
    long long steady;  ///< what goes on evenly is ahead of it by so much
    long long day;     ///< the latest that has begun
    Numbers ahead;     ///< days are, by the last of these; the others hold again after a visit to the past
    Numbers skipped;   ///< pairs, the latest first: after this day so many seconds never were

    Memory() {
        const long long clock = TovUtils::secondsOf(phone());
        const long long first = std::max(clock, TovUtils::secondsOf({TovUtils::firstYear}));
        const Numbers last = read(DataSave_TimeSeen, {first, first, 0, eng::Clock::zone(), 0});
        // After a journey, or with summer time, it is as if the player had always been here.
        const long long way = eng::Clock::zone() - last[3];
        seen = last[0] + way, before = last[1] + way, steady = last[2] - way, day = last[4];
        ahead = read(DataSave_TimeAhead, {0});
        skipped = read(DataSave_TimeSkipped, {});
        if (clock != seen || day == 0) see(clock);
    }
    void see(long long clock);
    long long now() const { return day + seen - dayOf(seen); }
};

void Memory::see(long long clock) {
    long long evenly = seen + steady;  // never goes back
    const long long back = clock < seen - kHalfADay ? dayOf(seen) - dayOf(clock) : 0;
    const auto isBackFromPast = [&, was = seen + ahead.back()] {
        return ahead.size() > 1 && clock + ahead.end()[-2] > was - 2 * kDay;
    };
    const bool isBackFromFuture = back > 0 && clock >= before && clock - before < seen - clock;
    if (isBackFromPast()) {
        while (isBackFromPast()) ahead.pop_back();
        steady = ahead.back();
    } else if (isBackFromFuture) {
        constexpr std::size_t enough = 16;  // nothing lasts for more than some days
        skipped.insert(skipped.begin(), {dayOf(before + ahead.back()), back});
        skipped.resize(std::min(skipped.size(), enough));
        evenly = clock + steady;
    } else if (clock < seen - kWeek) {  // a visit to the past begins
        ahead.push_back(ahead.back());
    } else if (clock > seen + kHalfADay) {  // over a night, or into the future
        before = seen;
    }
    ahead.back() += back;
    day = std::max(day, dayOf(clock + ahead.back()));
    steady = std::max(steady, evenly - clock);
    seen = clock;
    write(DataSave_TimeSeen, {seen, before, steady, eng::Clock::zone(), day});
    write(DataSave_TimeAhead, ahead);
    write(DataSave_TimeSkipped, skipped);
}

}  // namespace

Date GameTime::now() { return TovUtils::dateOf(Memory().now()); }
int GameTime::daysAhead() { return static_cast<int>(Memory().ahead.back() / kDay); }

int GameTime::today() {
    const Date date = now();
    return (date[0] * 100 + date[1]) * 100 + date[2];
}

std::function<void()> GameTime::whileToday(std::function<void()> call) {
    return [call = std::move(call), day = today()] {
        if (today() <= day) call();
    };
}

int GameTime::daysSince(const Date& saved) {
    constexpr int never = 365;
    const Memory all;
    long long day = dayOf(TovUtils::secondsOf(saved));
    for (std::size_t i = all.skipped.size(); i >= 2; i -= 2)
        if (day <= all.skipped[i - 2]) day += all.skipped[i - 1];
    return TovUtils::isDay(saved) && day <= all.day ? static_cast<int>((all.day - day) / kDay) : never;
}

Date GameTime::steady() {
    const Memory all;
    return TovUtils::dateOf(all.seen + all.steady);
}
std::string GameTime::steadyText() { return TovUtils::getTimeStr(steady()); }

Date GameTime::calendar() {
    const Date date = phone();
    return TovUtils::isDay(date) ? date : now();
}
