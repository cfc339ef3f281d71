/*
 * Turns compact texts into lists, points and dates, and reckons with those dates. Most date
 * functions read the parts through `at`, so a short or damaged date counts as zeros or cut values;
 * getAfterTimeArr works on the six numbers directly. Differences in seconds go through secondsOf,
 * which dateOf reverses, while getDisDay and the period check look at whole days only. The
 * generator in idleChance is the one thing kept between calls.
 */
#include "basics/TovUtils.h"

#include <rapidjson/document.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <random>
#include <tuple>

#include "anim/Skeleton.h"
#include "basics/GameTime.h"
#include "basics/TovString.h"
#include "time/Clock.h"

namespace tov {

std::vector<std::string> TovUtils::SplitString(const std::string& text, const std::string& separator) {
    const char* const spaces = " \t\n\r\v\f";
    const auto first = text.find_first_not_of(spaces);
    if (first == std::string::npos) return {};
    // When no space follows, the count wraps to a huge number and substr takes the rest. From "a:b
    // c" only "a:b" is kept.
    const std::string word = text.substr(first, text.find_first_of(spaces, first) - first);
    // An empty separator would be found at once wherever the search starts, and the loop below
    // would never end.
    if (separator.empty()) return {word};
    std::vector<std::string> pieces;
    // The piece for which find gives npos is the last. "1::2" split at ":" gives "1", "" and "2";
    // a separator at the end adds one empty piece.
    for (std::string::size_type from = 0, to = 0; to != std::string::npos; from = to + separator.size()) {
        to = word.find(separator, from);
        pieces.push_back(word.substr(from, to - from));
    }
    return pieces;
}

std::vector<int> TovUtils::SplitStringToInt(const std::string& text, const std::string& separator) {
    std::vector<int> numbers;
    for (const std::string& piece : SplitString(text, separator))
        numbers.push_back(TovCString::string2Int(piece.c_str()));
    return numbers;
}

std::vector<float> TovUtils::SplitStringToFloat(const std::string& text, const std::string& separator) {
    std::vector<float> numbers;
    for (const std::string& piece : SplitString(text, separator))
        numbers.push_back(static_cast<float>(TovCString::string2Double(piece.c_str())));
    return numbers;
}

std::string TovUtils::join(const std::vector<int>& numbers, const std::string& separator) {
    std::string text;
    // A number's text is never empty, so an empty result marks the first number, which gets no
    // separator.
    for (int number : numbers) text += (text.empty() ? "" : separator) + std::to_string(number);
    return text;
}

std::vector<int> TovUtils::getIntArrByJsonStr(const std::string& text) {
    // Hundreds of these short lists are read at the start: the document lives on the stack.
    char memory[2048];
    // A list that outgrows the buffer goes on in chunks from the heap. The order of the three
    // declarations matters: each uses the one before it, and they are destroyed in reverse.
    rapidjson::MemoryPoolAllocator<> pool(memory, sizeof memory);
    rapidjson::Document list(&pool, 256);
    list.Parse(text.data(), text.size());
    return list.HasParseError() ? std::vector<int>() : getIntArr(list);
}

std::vector<int> TovUtils::getIntArr(const rapidjson::Value& list) {
    std::vector<int> numbers;
    if (!list.IsArray()) return numbers;
    numbers.reserve(list.Size());
    // Whatever is no int, such as 1.5 or a text, becomes 0 instead of being left out, so the other
    // numbers keep their positions.
    for (const rapidjson::Value& item : list.GetArray()) numbers.push_back(sane(item.IsInt() ? item.GetInt() : 0));
    return numbers;
}

// Takes a long long so that a sum can be reckoned wide before it is cut. The result can be
// multiplied by 214 and still fit an int.
int TovUtils::sane(long long number) {
    constexpr int most = 9999999;
    return static_cast<int>(std::clamp<long long>(number, -most, most));
}

eng::Vec2 TovUtils::toPoint(const char* text) {
    eng::Vec2 point;
    // sscanf stops at the first mismatch: "{1.5}" sets x alone, and y stays as constructed.
    if (text) std::sscanf(text, "{%g,%g}", &point.x, &point.y);
    return point;
}

eng::Size TovUtils::toSize(const char* text) {
    const eng::Vec2 size = toPoint(text);
    return {size.x, size.y};
}

eng::Rect TovUtils::toRect(const char* text) {
    eng::Rect rect;
    if (text) std::sscanf(text, "{%g,%g,%g,%g}", &rect.x, &rect.y, &rect.width, &rect.height);
    return rect;
}

/// In a damaged text anything may stand; whoever reckons with it must not run over.
static int at(const Date& date, std::size_t i) { return i < date.size() ? std::clamp(date[i], 0, 9999) : 0; }
// Tuples compare the year first, then the month, then the day, so the time of day plays no part.
static auto day(const Date& date) { return std::make_tuple(at(date, 0), at(date, 1), at(date, 2)); }

bool TovUtils::isDay(const Date& date) {
    // Missing parts read as 0 and so fail here.
    return at(date, 0) >= firstYear && at(date, 1) >= 1 && at(date, 1) <= 12 && at(date, 2) >= 1 && at(date, 2) <= 31;
}

Date TovUtils::now() { return GameTime::now(); }
std::string TovUtils::getcurrTime() { return getTimeStr(now()); }

std::string TovUtils::getTimeStr(const Date& date) {
    char text[80];
    // `at` keeps each part within four digits, so the longest text has 29 characters.
    std::snprintf(text, sizeof text, "%d:%02d:%02d:%02d:%02d:%02d", at(date, 0), at(date, 1), at(date, 2), at(date, 3),
                  at(date, 4), at(date, 5));
    return text;
}

bool TovUtils::yearIsRunNian(int year) { return (year % 4 == 0 && year % 100 != 0) || year % 400 == 0; }
bool TovUtils::yearIsRunNian(const Date& date) { return yearIsRunNian(at(date, 0)); }

int TovUtils::getYearDay(const Date& date) {
    const int lengths[] = {31, yearIsRunNian(date) ? 29 : 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};
    int days = at(date, 2);
    // Adds the full months before this one: 1 March 2020 gives 1 + 31 + 29 = 61. The bound of 12
    // keeps a damaged month inside the table.
    for (int month = 1; month < at(date, 1) && month <= 12; ++month) days += lengths[month - 1];
    return days;
}

int TovUtils::getDisDay(const Date& a, const Date& b) {
    const int years = at(a, 0) - at(b, 0);
    if (years < 0) return -1;
    if (years > 1) return 365;
    // Across a new year the length of b's year is added: 1 January 2021 against 31 December 2020
    // gives 1 - 366 + 366 = 1.
    return getYearDay(a) - getYearDay(b) + (years == 1 ? (yearIsRunNian(b) ? 366 : 365) : 0);
}

int TovUtils::getSameDayTimeDis(const Date& a, const Date& b) {
    return (at(a, 3) - at(b, 3)) * 3600 + (at(a, 4) - at(b, 4)) * 60 + at(a, 5) - at(b, 5);
}

long long TovUtils::secondsOf(const Date& date) {
    using namespace std::chrono;
    // The clamps turn a missing month or day into 1. A day past the end of its month runs on into
    // the next: 31 February 2021 counts as 3 March.
    const sys_days day = year(at(date, 0)) / std::clamp(at(date, 1), 1, 12) / std::clamp(at(date, 2), 1, 31);
    return (day + hours(at(date, 3)) + minutes(at(date, 4)) + seconds(at(date, 5))).time_since_epoch().count();
}

int TovUtils::secondsBetween(const Date& from, const Date& to) {
    // The cut keeps the difference within an int even when one date is empty and counts as the
    // year 0.
    constexpr long long year = 366 * 86400;
    return static_cast<int>(std::clamp(secondsOf(to) - secondsOf(from), -year, year));
}

Date TovUtils::dateOf(long long seconds) {
    using namespace std::chrono;
    const sys_seconds moment{std::chrono::seconds(seconds)};
    // floor rounds down where a cast would round towards zero, so moments before 1970 fall on the
    // right day: -1 is 23:59:59 on 31 December 1969.
    const auto day = floor<days>(moment);
    const year_month_day date = day;
    const hh_mm_ss time(moment - day);
    return {static_cast<int>(date.year()),
            static_cast<int>(static_cast<unsigned>(date.month())),
            static_cast<int>(static_cast<unsigned>(date.day())),
            static_cast<int>(time.hours().count()),
            static_cast<int>(time.minutes().count()),
            static_cast<int>(time.seconds().count())};
}

// Saved ripening times hold what this gives, so the months stay as they are.
static int monthLength(int year, int month) {
    if (month == 2) return year % 4 == 0 && year % 100 != 0 ? 29 : 28;
    return month == 4 || month == 6 || month == 9 || month == 11 ? 30 : 31;
}

Date TovUtils::getAfterTimeArr(Date date, int seconds) {
    // A short date is filled up with zeros, since the steps below use all six places.
    date.resize(6);
    // Taken once, from the starting month: 31 January 2021 and 30 days make day 61, which becomes
    // day 30 of month 2.
    const int length = monthLength(date[0], date[1]);
    const auto carry = [&date](int from, int to, int limit) {
        date[to] += date[from] / limit;
        date[from] %= limit;
    };
    date[5] += seconds;
    // From the smallest unit up, since each carry can fill the next one: 23:59:50 and 20 seconds
    // give 00:00:10 and one more day.
    carry(5, 4, 60);
    carry(4, 3, 60);
    carry(3, 2, 24);
    for (; date[2] > length; date[2] -= length) ++date[1];
    for (; date[1] > 12; date[1] -= 12) ++date[0];
    return date;
}

int TovUtils::isCurTimeInAPeriodOfDays(const Date& first, const Date& last) {
    const Date today = GameTime::calendar();
    // A period whose first month lies after its last month counts as not yet begun, whatever today
    // is.
    if (std::make_pair(at(first, 0), at(first, 1)) > std::make_pair(at(last, 0), at(last, 1))) return -1;
    if (day(today) < day(first)) return -1;
    return day(today) > day(last) ? 1 : 0;
}

static std::string twoDigits(int number) { return (number < 10 ? "0" : "") + TovString::int2String(number); }

std::string TovUtils::toStringForHourTime(float seconds) {
    // The cast drops fractions, and a negative time shows as "00". From 100 hours on there are
    // three digits.
    return twoDigits(std::max(0, static_cast<int>(seconds) / 3600));
}
std::string TovUtils::toStringForMinuteTime(float seconds) {
    return twoDigits(std::max(0, static_cast<int>(seconds) % 3600 / 60));
}
std::string TovUtils::toStringForSecondTime(float seconds) {
    return twoDigits(std::max(0, static_cast<int>(seconds) % 60));
}
std::string TovUtils::countdown(int seconds) {
    // A float holds whole seconds exactly up to 16777216.
    const auto left = static_cast<float>(seconds);
    return toStringForHourTime(left) + ":" + toStringForMinuteTime(left) + ":" + toStringForSecondTime(left);
}

int TovUtils::idleChance(int below) {
    // Seeded at the first call and then kept for the whole run. `below` must be at least 1, since
    // a remainder by 0 is undefined.
    static std::minstd_rand chance(static_cast<unsigned>(eng::Clock::seconds()));  // another day, other clouds
    return static_cast<int>(chance() % static_cast<unsigned>(below));
}

bool TovUtils::changeSpineSkin(eng::Skeleton* skeleton, const std::string& slot, const std::string& attachment,
                               const std::string& picture) {
    // The last argument is all that differs from changeSpineSkin2, which passes true.
    skeleton->setPicture(slot, attachment, picture, false);
    return true;
}

bool TovUtils::changeSpineSkin2(eng::Skeleton* skeleton, const std::string& slot, const std::string& attachment,
                                const std::string& picture) {
    skeleton->setPicture(slot, attachment, picture, true);
    return true;
}

void TovUtils::setSpineSlotVisible(eng::Skeleton* skeleton, const std::string& slot, bool visible) {
    // Works through the alpha, so a slot that was half transparent comes back fully opaque.
    skeleton->setSlotAlpha(slot, visible ? 1 : 0);
}

}  // namespace tov
