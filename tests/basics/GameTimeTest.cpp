// The game's time beside a phone's clock that is moved about.
#include "basics/GameTime.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <ctime>
#include <utility>

#include "store/Store.h"
#include "time/Clock.h"

using eng::Clock;
using eng::DateTime;

namespace {

constexpr int hour = 3600, day = 24 * hour;

// Members are initialised in the order of their declaration and before the constructor's body, so
// zone_ and before_ hold the zone and the clock as they were before fly() and simulate() change
// them. The destructor puts both back, because the zone and the clock belong to the whole process
// and later tests would inherit them.
class GameTimeTest : public testing::Test {
  protected:
    GameTimeTest() : before_(Clock::now()) {
        fly("Home0");  // without summer time, wherever the test runs
        Clock::simulate(true);
    }
    ~GameTimeTest() override {
        eng::Store::close();
        // An empty zone_ stands for a TZ that was not set. It is removed then, since an empty TZ
        // is a setting of its own to the C library.
        zone_.empty() ? ::unsetenv("TZ") : ::setenv("TZ", zone_.c_str(), 1);
        ::tzset();
        Clock::set(before_);
        Clock::simulate(false);
    }
    // setenv() alone changes only the environment; tzset() makes the C library take the new zone
    // up for local time.
    static void fly(const char* zone) {
        ::setenv("TZ", zone, 1);
        ::tzset();
    }

  private:
    // A std::string must not be built from null, which getenv() returns for an unset variable. The
    // text is copied because a later setenv() may overwrite what the pointer shows.
    const std::string zone_ = std::getenv("TZ") ? std::getenv("TZ") : "";
    const DateTime before_;
};

TEST_F(GameTimeTest, ADayBeginsOnceAndWhatGrowsGoesOnEvenly) {
    struct Look {
        DateTime clock;
        // Both are totals, not steps from the look before. A negative number of seconds leaves the
        // steady time of that look unchecked.
        int days, seconds;  ///< of the game's time, since the first look
    };
    // In the first case the clock goes from 0:20 back to 23:30, which adds nothing. At 0:30 an
    // hour has passed since 23:30, but 2 May has been counted already, so the day stays 0.
    // Midnight comes 84600 seconds later and brings day 1.
    const struct {
        const char* what;
        std::vector<Look> looks;
    } cases[] = {
        {"a journey west, over midnight and back",
         {{{2021, 5, 2, 0, 20, 0}, 0, 0},
          {{2021, 5, 1, 23, 30, 0}, 0, 0},
          {{2021, 5, 2, 0, 30, 0}, 0, hour},
          {{2021, 5, 3, 0, 0, 0}, 1, hour + 84600}}},
        {"it ran a day ahead",
         {{{2021, 5, 4, 12, 0, 0}, 0, 0},
          {{2021, 5, 3, 12, 5, 0}, 0, 0},
          {{2021, 5, 3, 23, 59, 59}, 0, 42899},
          {{2021, 5, 4, 0, 0, 0}, 1, 42900},
          {{2021, 5, 5, 12, 0, 0}, 2, 42900 + day + 12 * hour}}},
        {"a visit to tomorrow, whose gifts may be had today",
         {{{2021, 5, 1, 12, 0, 0}, 0, 0},
          {{2021, 5, 2, 12, 5, 0}, 1, day + 300},
          {{2021, 5, 1, 12, 10, 0}, 1, day + 300},
          {{2021, 5, 2, 0, 0, 0}, 2, day + 300 + 42600}}},
        {"it ran years ahead, late in the evening",
         {{{2030, 1, 5, 23, 0, 0}, 0, 0},
          {{2026, 3, 20, 1, 0, 0}, 0, 0},
          {{2026, 3, 21, 1, 0, 0}, 1, day},
          {{2026, 4, 21, 1, 0, 0}, 32, 32 * day}}},
        {"a visit with an empty battery, over its own midnight",
         {{{2021, 5, 1, 0, 10, 0}, 0, 0},
          {{1970, 1, 1, 23, 58, 0}, 0, 0},
          {{1970, 1, 2, 0, 3, 0}, 1, 300},
          {{2021, 5, 1, 0, 20, 0}, 1, 600},
          {{2021, 5, 2, 0, 0, 0}, 1, 600 + 85200}}},
        {"the first start shows 1970",
         {{{1970, 1, 1, 0, 0, 10}, 0, 0}, {{1970, 1, 1, 0, 0, 20}, 0, 10}, {{2021, 5, 1, 12, 0, 0}, 486, -1}}},
    };
    for (const auto& one : cases) {
        eng::Store::open(":memory:");
        tov::Date first, steady;
        for (const Look& look : one.looks) {
            Clock::set(look.clock);
            // The first look is its own origin and so has to give 0 and 0. The comma puts both
            // assignments under the one condition.
            if (first.empty()) first = GameTime::now(), steady = GameTime::steady();
            // The index comes from the element's address, so the loop variable has to stay a
            // reference into the vector.
            const std::string at = one.what + (": " + std::to_string(&look - one.looks.data()));
            EXPECT_EQ(GameTime::daysSince(first), look.days) << at;
            if (look.seconds < 0) continue;
            EXPECT_EQ(tov::TovUtils::secondsOf(GameTime::steady()) - tov::TovUtils::secondsOf(steady), look.seconds)
                << at;
        }
    }
}

// The clock is put wrong and right again by chance. Whenever it is right, she has had each day, and all has grown.
TEST_F(GameTimeTest, AWrongClockTakesNothingAway) {
    // The first list leaves the clock right or throws it back 18615 days, from May 2021 to May
    // 1970. In the second one 0 stands twice, so the clock is right about once in six steps.
    const std::vector<int> noDate{0, -51 * 365 * day},
        set{0, 0, 600, -600, 5 * hour, -5 * hour, day, -3 * day, 30 * day, -30 * day, 400 * day, -400 * day};
    for (int seed = 0; seed < 400; ++seed) {
        std::srand(seed);
        // Every fourth seed, beginning with 0, takes the clock that falls back to 1970.
        const std::vector<int>& ways = seed % 4 ? set : noDate;
        eng::Store::open(":memory:");
        struct Look {
            long long real, steady;
            int day;
        };
        std::vector<Look> looks;
        long long real = tov::TovUtils::secondsOf({2021, 5, 1, 12});
        for (int step = 0; step < 40; ++step) {
            // The first step is always right, so looks[0] exists before anything is compared with
            // it.
            const int wrong = step == 0 ? 0 : ways[std::rand() % ways.size()];
            const tov::Date at = tov::TovUtils::dateOf(real + wrong);
            Clock::set({at[0], at[1], at[2], at[3], at[4], at[5]});
            // The game is asked at wrong times too, since only then can a wrong clock leave a
            // trace in what it remembers.
            const Look now{real, tov::TovUtils::secondsOf(GameTime::steady()), GameTime::today()};
            // Real time goes on by one second up to ten minutes, or up to two days, and it does so
            // before wrong looks are left out.
            real += 1 + std::rand() % (std::rand() % 2 ? 600 : 2 * day);
            if (wrong != 0) continue;
            for (const Look& before : looks)
                ASSERT_GE(now.steady - before.steady, now.real - before.real) << "seed " << seed << ", step " << step;
            looks.push_back(now);
            // Each time is divided on its own, which counts midnights and not spans of 24 hours:
            // from 23:59 to 0:01 is one day.
            const auto dates = static_cast<int>(now.real / day - looks[0].real / day);
            ASSERT_GE(now.day - looks[0].day, dates) << "seed " << seed << ", step " << step;
            // Only here is there an upper limit. A clock that ran ahead may have given days early,
            // and those are kept.
            if (&ways == &noDate) {
                ASSERT_LE(now.day - looks[0].day, dates + 1) << "seed " << seed << ", step " << step;
            }
        }
    }
}

TEST_F(GameTimeTest, AJourneyChangesNeitherTheDayNorWhatGrows) {
    // In such zone texts the sign is turned round: "West+9" lies nine hours behind UTC and
    // "East-9" nine hours ahead.
    for (const char* there : {"West+9", "East-9", "FarW+10", "FarE-14"}) {
        eng::Store::open(":memory:");
        fly("Home-12");
        Clock::set({2021, 5, 2, 0, 20, 0});
        const tov::Date first = GameTime::now(), steady = GameTime::steady();
        int gone = 0;
        for (const auto& [zone, after] : {std::pair{there, hour}, {"Home-12", 2 * hour}, {there, 23 * hour}}) {
            // The list holds totals since the start, but move() wants a step. The exchange yields
            // the total before, so the steps are 1, 1 and 21 hours.
            Clock::move(after - std::exchange(gone, after));
            fly(zone);
            EXPECT_EQ(tov::TovUtils::secondsOf(GameTime::steady()) - tov::TovUtils::secondsOf(steady), after) << zone;
            EXPECT_EQ(GameTime::daysAhead(), 0) << zone;
            // After 23 hours it is 23:20 at home but already 1:20 of the next day in "FarE-14", so
            // the day is not compared there.
            if (after < 23 * hour) {
                EXPECT_EQ(GameTime::daysSince(first), 0) << zone;
            }
        }
    }
}

TEST_F(GameTimeTest, GoesOnWithADamagedMemory) {
    for (const char* text :
         {"", "x", "1", "0 0 0 0", "0_0", "1619870400 1619870400 0 -900000", "9000000000000 1 1 1",
          "1 -9223372036854775808 2 3", "0 0 0 99999", "0 0 0 9000000000000000000", "99999999999999999999 0 0 0"}) {
        eng::Store::open(":memory:");
        // The text has to be in the store before GameTime is first asked, or it would not be what
        // the game starts from. Among the texts are numbers beyond 64 bits and the smallest one,
        // which has no positive counterpart.
        eng::Store::setText(DataSave_TimeSeen, text);
        Clock::set({2021, 5, 1, 12, 0, 0});
        const tov::Date first = GameTime::now(), steady = GameTime::steady();
        EXPECT_EQ(GameTime::daysSince(first), 0) << text;
        Clock::set({2021, 5, 2, 12, 0, 0});
        EXPECT_EQ(GameTime::daysSince(first), 1) << text;
        EXPECT_EQ(tov::TovUtils::secondsBetween(steady, GameTime::steady()), day) << text;
    }
}

}  // namespace
