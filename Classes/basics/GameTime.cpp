#include "basics/GameTime.h"

#include <algorithm>
#include <utility>

#include "store/Store.h"
#include "time/Clock.h"

using eng::Store;
using tov::Date;
using tov::TovUtils;
using namespace std::chrono;

static constexpr hours kHalfADay{12};
static constexpr days kNearly{2}, kWeek{7};

namespace {
/// How far the game's time is ahead of the phone's clock: whole days, and what goes on evenly these seconds more.
struct Ahead {
    int days = 0, seconds = 0;
};
struct Moments {
    sys_seconds now, steady;
    int daysAhead;
};
}  // namespace

/// The last one holds. Those before it did until the clock was set back far, and will when it is right again.
static std::vector<Ahead> read() {
    const std::vector<int> numbers = TovUtils::SplitStringToInt(Store::getText(DataSave_TimeAhead), "_");
    std::vector<Ahead> all;
    for (std::size_t i = 0; i + 1 < numbers.size(); i += 2) all.push_back({numbers[i], numbers[i + 1]});
    return all.empty() ? std::vector<Ahead>(1) : all;
}

static void write(const std::vector<Ahead>& all) {
    std::vector<int> numbers;
    for (const Ahead& one : all) numbers.insert(numbers.end(), {one.days, one.seconds});
    Store::setText(DataSave_TimeAhead, TovUtils::join(numbers, "_"));
}

static Date phone() {
    const eng::DateTime now = eng::Clock::now();
    return {now.year, now.month, now.day, now.hour, now.minute, now.second};
}

/// Whoever asks for the time lets the game see the clock.
static Moments look() {
    const Date clock = phone();
    const std::string last = Store::getText(DataSave_LandTimeSeen);
    const sys_seconds now = TovUtils::momentOf(clock);
    const sys_seconds seen =
        TovUtils::momentOf(last.empty() ? Date{TovUtils::firstYear} : TovUtils::SplitStringToInt(last, ":"));
    std::vector<Ahead> all = read();
    const sys_seconds then = seen + days(all.back().days), steadyThen = then + seconds(all.back().seconds);
    while (all.size() > 1 && now + days(all.end()[-2].days) > then - kNearly) all.pop_back();
    if (now < seen - kWeek) all.push_back(all.back());
    Ahead& ahead = all.back();
    if (now < seen - kHalfADay) ahead.days += static_cast<int>((floor<days>(seen) - floor<days>(now)).count());
    const sys_seconds today = now + days(ahead.days);
    if (now < seen || today + seconds(ahead.seconds) < steadyThen)
        ahead.seconds = static_cast<int>((steadyThen - today).count());
    Store::setText(DataSave_LandTimeSeen, TovUtils::getTimeStr(clock));
    write(all);
    return {today, today + seconds(ahead.seconds), ahead.days};
}

Date GameTime::now() { return TovUtils::dateOf(look().now); }
Date GameTime::steady() { return TovUtils::dateOf(look().steady); }
std::string GameTime::steadyText() { return TovUtils::getTimeStr(steady()); }
int GameTime::daysAhead() { return look().daysAhead; }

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
    const days passed = floor<days>(look().now) - floor<days>(TovUtils::momentOf(saved));
    return TovUtils::isDay(saved) && passed >= -kNearly ? std::max(0, static_cast<int>(passed.count())) : never;
}

Date GameTime::calendar() {
    const Date date = phone();
    return TovUtils::isDay(date) ? date : now();
}
