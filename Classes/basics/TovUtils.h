#pragma once
// Reads the game's compact texts and reckons with calendar days. A time text is "2021:05:01:09:03:07"; split at ":" it
// is a date: year, month, day, hour, minute, second. What a date lacks counts as 0.
#include <rapidjson/fwd.h>

#include <string>
#include <vector>

#include "base/Geometry.h"

namespace eng {
class Skeleton;
}

namespace tov {

using Date = std::vector<int>;

class TovUtils {
  public:
    // --- lists ---
    /// The pieces of the text's first word, empty ones too; nothing for an empty text.
    static std::vector<std::string> SplitString(const std::string& text, const std::string& separator);
    static std::vector<int> SplitStringToInt(const std::string& text, const std::string& separator);
    static std::vector<float> SplitStringToFloat(const std::string& text, const std::string& separator);
    /// The other way round.
    static std::string join(const std::vector<int>& numbers, const std::string& separator);
    static std::vector<int> getIntArrByJsonStr(const std::string& text);  ///< "[1,2,3]"; empty for anything else
    static std::vector<int> getIntArr(const rapidjson::Value& list);
    /// No price, time or id comes near the limits that this keeps: whoever reckons with it must not run over.
    static int sane(long long number);
    static eng::Vec2 toPoint(const char* text);  ///< "{1.5,2}"
    static eng::Size toSize(const char* text);
    static eng::Rect toRect(const char* text);

    // --- time and days ---
    static Date now();                 ///< `GameTime::now`
    static std::string getcurrTime();  ///< as a text
    static std::string getTimeStr(const Date& date);
    static int getYearDay(const Date& date);  ///< 1 for the first of January
    static bool yearIsRunNian(int year);      ///< a leap year
    static bool yearIsRunNian(const Date& date);
    /// Days from `b` to `a`: 365 when more than a year lies between them, -1 when `a` is in an earlier year.
    static int getDisDay(const Date& a, const Date& b);
    /// Exact; negative when `to` is the earlier one. More than a year is as good as a year.
    static int secondsBetween(const Date& from, const Date& to);
    static constexpr int firstYear = 2020;  ///< there was no game before
    /// A day on which the game could be played, no damaged date.
    static bool isDay(const Date& date);
    static long long secondsOf(const Date& date);  ///< since 1970
    static Date dateOf(long long seconds);
    /// Seconds from b's time of day to a's.
    static int getSameDayTimeDis(const Date& a, const Date& b);
    /// So many seconds later. Every month that it passes is as long as the first one.
    static Date getAfterTimeArr(Date date, int seconds);
    /// Today against a time of whole days: -1 before it, 0 within, 1 after it.
    static int isCurTimeInAPeriodOfDays(const Date& first, const Date& last);

    // --- the parts of a countdown, two digits each ---
    static std::string toStringForHourTime(float seconds);
    static std::string toStringForMinuteTime(float seconds);
    static std::string toStringForSecondTime(float seconds);
    static std::string countdown(int seconds);  ///< all three: "01:02:03"

    /// 0 to `below` - 1, for decoration: clouds, idle delays. The game's own draws are not disturbed by it.
    static int idleChance(int below);

    // --- skeletons ---
    /// A picture in its own size, or stretched into the old one's place.
    static bool changeSpineSkin(eng::Skeleton* skeleton, const std::string& slot, const std::string& attachment,
                                const std::string& picture);
    static bool changeSpineSkin2(eng::Skeleton* skeleton, const std::string& slot, const std::string& attachment,
                                 const std::string& picture);
    static void setSpineSlotVisible(eng::Skeleton* skeleton, const std::string& slot, bool visible);

    static int getLuckyPlantId() { return 1017; }
};

}  // namespace tov
