// The compact texts of tables and saved values, and days.
#include "basics/TovUtils.h"

#include <gtest/gtest.h>

#include <climits>

#include "basics/TovString.h"
#include "time/Clock.h"

using tov::Date;
using tov::TovCString;
using tov::TovString;
using tov::TovUtils;
using Texts = std::vector<std::string>;

TEST(TovUtils, SplitsTheFirstWord) {
    // Only the first word is split: blanks before it are skipped and the next blank ends it. So "1
    // 2_3" gives "1", and "a, b" gives "a" and an empty piece. Empty pieces between or beside
    // separators are kept, but a text without any word gives no pieces at all.
    const struct {
        const char *text, *separator;
        Texts pieces;
    } cases[] = {
        {"a_b", "_", {"a", "b"}},
        {"a", "_", {"a"}},
        {"a__b", "_", {"a", "", "b"}},
        {"_a", "_", {"", "a"}},
        {"a_", "_", {"a", ""}},
        {"1 2_3", "_", {"1"}},
        {"", "_", {}},
        {" \t\n", "_", {}},
        {" x:y", ":", {"x", "y"}},
        {"a, b", ",", {"a", ""}},
    };
    for (const auto& one : cases) EXPECT_EQ(TovUtils::SplitString(one.text, one.separator), one.pieces) << one.text;

    // The joined text is 29999 characters long, so a buffer of fixed size would show here.
    const std::vector<int> many(5000, 12345);
    EXPECT_EQ(TovUtils::SplitStringToInt(TovUtils::join(many, "_"), "_"), many);
    // A piece that is no number becomes 0 and keeps its place, so the pieces after it do not move
    // up.
    EXPECT_EQ(TovUtils::SplitStringToInt("2021:05:01:09:03:x", ":"), (Date{2021, 5, 1, 9, 3, 0}));
    // All these values have an exact binary form, so they can be compared without a tolerance.
    EXPECT_EQ(TovUtils::SplitStringToFloat("3.25,-0.5,.5,12.,7,+1.5,x", ","),
              (std::vector<float>{3.25f, -0.5f, 0.5f, 12, 7, 1.5f, 0}));
    EXPECT_EQ(TovUtils::getIntArrByJsonStr("[1,2,3]"), (std::vector<int>{1, 2, 3}));
    for (const char* broken : {"", "[]", "{}", "[1,", "7"}) EXPECT_TRUE(TovUtils::getIntArrByJsonStr(broken).empty());
    EXPECT_EQ(TovUtils::toPoint("{1.5,2}"), eng::Vec2(1.5f, 2));
    // A number that is missing at the end counts as 0.
    EXPECT_EQ(TovUtils::toPoint("{3}"), eng::Vec2(3, 0));
    EXPECT_EQ(TovUtils::toRect("{1,2,3,4}"), eng::Rect(1, 2, 3, 4));
    EXPECT_EQ(TovUtils::toSize(nullptr), eng::Size());
}

TEST(TovUtils, CountsDays) {
    // The result is a minus b in calendar days, but not without limits: the 579 days from June
    // 2021 to January 2023 count as 365, and 366 days backwards as -1. A date that is empty or out
    // of range gives 365 as well.
    const struct {
        Date a, b;
        int days;
    } cases[] = {
        {{2021, 3, 1}, {2021, 2, 28}, 1},
        {{2020, 3, 1}, {2020, 2, 28}, 2},
        {{2021, 1, 1}, {2020, 12, 31}, 1},
        {{2021, 1, 1}, {2021, 1, 2}, -1},
        {{2023, 1, 1}, {2021, 6, 1}, 365},
        {{2020, 1, 1}, {2021, 1, 1}, -1},
        {{2021, 5, 1}, {2021, 5, 1}, 0},
        {{2021, 5, 1}, {}, 365},
        {{2021, 5, 1}, {INT_MIN, INT_MIN, INT_MAX}, 365},
    };
    for (const auto& one : cases) EXPECT_EQ(TovUtils::getDisDay(one.a, one.b), one.days) << TovUtils::getTimeStr(one.a);

    EXPECT_EQ(TovUtils::getAfterTimeArr({2021, 12, 31, 23, 59, 59}, 1), (Date{2022, 1, 1, 0, 0, 0}));
    EXPECT_EQ(TovUtils::getAfterTimeArr({2021, 1, 31, 12, 0, 0}, 40 * 86400), (Date{2021, 3, 9, 12, 0, 0}));
    EXPECT_EQ(TovUtils::getAfterTimeArr({2021, 4, 30, 0, 0, 0}, 86400), (Date{2021, 5, 1, 0, 0, 0}));
    // Only the times of day are compared: from 0:59:00 to 1:00:05 is 65 seconds, although a day
    // lies between the dates.
    EXPECT_EQ(TovUtils::getSameDayTimeDis({2021, 5, 2, 1, 0, 5}, {2021, 5, 1, 0, 59, 0}), 65);

    eng::Clock::simulate(true);
    eng::Clock::set({2021, 12, 25, 8, 5, 9});
    EXPECT_EQ(TovUtils::getcurrTime(), "2021:12:25:08:05:09");
    // 0 means within the period, whose first and last day both belong to it, 1 means that it is
    // over and -1 that it has not begun.
    EXPECT_EQ(TovUtils::isCurTimeInAPeriodOfDays({2021, 12, 24}, {2021, 12, 31}), 0);
    EXPECT_EQ(TovUtils::isCurTimeInAPeriodOfDays({2021, 12, 25}, {2021, 12, 25}), 0);
    EXPECT_EQ(TovUtils::isCurTimeInAPeriodOfDays({2021, 11, 1}, {2021, 11, 30}), 1);
    EXPECT_EQ(TovUtils::isCurTimeInAPeriodOfDays({2022, 1, 1}, {2022, 1, 3}), -1);
    EXPECT_EQ(TovUtils::isCurTimeInAPeriodOfDays({2021, 11, 1}, {2021, 10, 1}), -1) << "ends before it begins";
    eng::Clock::simulate(false);
}

TEST(TovUtils, WritesCountdowns) {
    // Parts of a second are dropped, not rounded, so 3599.9 does not become an hour. Hours may
    // take more than two digits, and a negative time shows zeros in all three parts.
    const struct {
        float seconds;
        const char* text;
    } cases[] = {{0, "00:00:00"},     {61, "00:01:01"},      {3599.9f, "00:59:59"}, {3600, "01:00:00"},
                 {36000, "10:00:00"}, {360000, "100:00:00"}, {-5, "00:00:00"},      {-4000, "00:00:00"}};
    for (const auto& one : cases)
        EXPECT_EQ(TovUtils::toStringForHourTime(one.seconds) + ":" + TovUtils::toStringForMinuteTime(one.seconds) +
                      ":" + TovUtils::toStringForSecondTime(one.seconds),
                  one.text);
}

TEST(TovString, Converts) {
    EXPECT_EQ(TovString::int2String(-42), "-42");
    // What has been put in is not searched again; otherwise replacing "a" by "aa" would never end.
    EXPECT_EQ(TovString::replace(std::string("aXa"), "a", "aa"), "aaXaa");
    EXPECT_EQ(TovString::replace(std::string("abc"), "", "x"), "abc");
    EXPECT_EQ(TovString::trim(std::string("  a b  ")), "a b");
    EXPECT_EQ(TovString::ltrim(std::string("   ")), "");
    EXPECT_EQ(TovString::rtrim(std::string("   ")), "");
    EXPECT_EQ(TovCString::string2Int("12abc"), 12);
    EXPECT_EQ(TovCString::string2Int(" 7"), 7);
    EXPECT_EQ(TovCString::string2Int(nullptr), 0);
    // A number too large for an int stops at the largest one.
    EXPECT_EQ(TovCString::string2Int("99999999999999999999"), 2147483647);
    EXPECT_TRUE(TovCString::isEndsWidth("abc", "bc"));
    EXPECT_FALSE(TovCString::isEndsWidth("c", "bc"));
    // Filled with ones, the buffer has no closing zero of its own, so a missing one would be
    // noticed.
    char small[4] = {1, 1, 1, 1};
    TovCString::toUpper(small, sizeof small, "abcdef");
    EXPECT_STREQ(small, "ABC");
    // The full result "a+++b" is cut to three characters and the closing zero.
    TovCString::replace(small, sizeof small, "a-b", "-", "+++");
    EXPECT_STREQ(small, "a++");
}
