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

// All here are seconds, and moments are those since 1970; a clock that was never set may show one before.
static constexpr long long kDay = 86400, kHalfADay = kDay / 2, kWeek = 7 * kDay, kLongest = 100000 * kDay;
static bool isSane(long long number) { return number >= -kDay && number <= kLongest; }
static long long dayOf(long long moment) { return (moment < 0 ? moment - kDay + 1 : moment) / kDay * kDay; }

using Numbers = std::vector<long long>;

/// A damaged list counts as none.
static Numbers read(const char* key, const Numbers& none) {
    std::istringstream text(Store::getText(key));
    const Numbers all(std::istream_iterator<long long>(text), {});
    return all.size() >= none.size() && std::ranges::all_of(all, isSane) ? all : none;
}

static void write(const char* key, const Numbers& all) {
    std::ostringstream text;
    for (const long long number : all) text << number << ' ';
    Store::setText(key, text.str());
}

namespace {

/// What became of the phone's clock.
struct Memory {
    long long seen;    ///< it said so last,
    long long before;  ///< and this before it went on by a night, or by a visit to the future
    Numbers skipped;   ///< that is over: after this day, so much never was. The latest first
    long long steady;  ///< what goes on evenly is ahead of the clock
    Numbers ahead;     ///< so is the day, by the last of these; those before it hold again after a visit to the past

    explicit Memory(long long clock) {
        seen = TovUtils::secondsOf(TovUtils::SplitStringToInt(Store::getText(DataSave_LandTimeSeen), ":"));
        if (!isSane(seen)) seen = std::max(clock, TovUtils::secondsOf({TovUtils::firstYear}));
        const Numbers others = read(DataSave_TimeBefore, {seen, 0});
        before = others[0], steady = others[1];
        skipped = read(DataSave_TimeSkipped, {});
        ahead = read(DataSave_TimeAhead, {0});
    }
    void save() const {
        Store::setText(DataSave_LandTimeSeen, TovUtils::getTimeStr(TovUtils::dateOf(seen)));
        write(DataSave_TimeBefore, {before, steady});
        write(DataSave_TimeSkipped, skipped);
        write(DataSave_TimeAhead, ahead);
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
    if (clock == all.seen && Store::has(DataSave_LandTimeSeen)) return all;
    Numbers& ahead = all.ahead;
    const long long seen = all.seen, now = all.now(), steady = seen + all.steady;
    const long long back = clock < seen - kHalfADay ? dayOf(seen) - dayOf(clock) : 0;
    const bool futureIsOver = back > 0 && clock >= all.before && clock - all.before < seen - clock;
    const auto pastIsOver = [&] { return ahead.size() > 1 && clock + ahead.end()[-2] > now - 2 * kDay; };
    if (pastIsOver()) {
        while (pastIsOver()) ahead.pop_back();
        all.steady = ahead.back();
    } else if (futureIsOver) {
        constexpr std::size_t enough = 16;  // nothing lasts for more than some days
        all.skipped.insert(all.skipped.begin(), {dayOf(all.before + ahead.back()), back});
        all.skipped.resize(std::min(all.skipped.size(), enough));
    } else if (clock < seen - kWeek) {
        ahead.push_back(ahead.back());
    } else if (clock > seen + kHalfADay) {
        all.before = seen;
    }
    ahead.back() += back;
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

int GameTime::daysSince(const Date& saved) {
    constexpr int never = 365;
    const Memory all = look();
    long long day = dayOf(TovUtils::secondsOf(saved));
    for (std::size_t i = all.skipped.size(); i >= 2; i -= 2)
        if (day <= all.skipped[i - 2]) day += all.skipped[i - 1];
    const long long days = (dayOf(all.now()) - day) / kDay;
    return TovUtils::isDay(saved) && days >= -2 ? static_cast<int>(std::max(0LL, days)) : never;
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
