#include "data/SavedDay.h"

#include <algorithm>
#include <vector>

#include "data/SaveKeys.h"
#include "store/Store.h"

using eng::Store;
using tov::Date;
using tov::TovUtils;

/// What the game's clock saves is the last that was seen of time.
[[maybe_unused]] static const bool connected = [] {
    TovUtils::lastSeen = [] { return SavedDay(DataSave_OnLineLastTime).date(); };
    return true;
}();

std::string SavedDay::text() const { return Store::getText(key_, "0"); }
Date SavedDay::date() const { return TovUtils::SplitStringToInt(text(), ":"); }

void SavedDay::set(const std::string& time) const {
    Store::setText(key_, time);
    Store::flush();
}

void SavedDay::setNow() const {
    if (const Date saved = date(); TovUtils::secondsBetween(TovUtils::now(), saved) > 0 && !ranAhead(saved)) return;
    set(TovUtils::getcurrTime());
}

bool SavedDay::isSet() const { return TovUtils::isDay(date()); }

int SavedDay::daysAgo() const {
    constexpr int never = 365;
    return isSet() ? std::max(0, TovUtils::getDisDay(TovUtils::now(), date())) : never;
}

int SavedDay::secondsAgo() const { return std::max(0, TovUtils::secondsBetween(date(), TovUtils::now())); }

bool SavedDay::ranAhead(const Date& saved) {
    constexpr int halfADay = 43200;
    return TovUtils::isClockRight() && TovUtils::secondsBetween(TovUtils::now(), saved) > halfADay;
}

bool SavedDay::mayBeRight(const Date& saved) {
    constexpr int week = 604800;
    return TovUtils::secondsBetween(TovUtils::now(), saved) > week;
}

namespace {
/// A saved day that was brought back.
struct Moved {
    std::string key, from, to;
};
}  // namespace

/// Those that the clock has reached after all, though nothing was done meanwhile, are what they were. Answers the rest.
static std::vector<Moved> putRight() {
    std::vector<Moved> rest;
    for (const std::string& text : TovUtils::SplitString(Store::getText(DataSave_DaysBroughtBack), ";")) {
        std::vector<std::string> parts = TovUtils::SplitString(text, ",");
        parts.resize(3);
        const Moved moved{parts[0], parts[1], parts[2]};
        const SavedDay day(moved.key);
        if (!day.isSet() || day.text() != moved.to) continue;
        if (TovUtils::secondsBetween(TovUtils::SplitStringToInt(moved.from, ":"), TovUtils::now()) < 0)
            rest.push_back(moved);
        else
            day.set(moved.from);
    }
    return rest;
}

void SavedDay::bringBack() {
    const Store::Together together;
    const auto isTime = [](const std::string& text) {
        return std::ranges::count(text, ':') == 5 && text.find_first_not_of("0123456789:") == text.npos;
    };
    std::vector<Moved> all = putRight();
    Store::eachText([&](const std::string& key, const std::string& text) {
        // Plots and the breeding centre reckon in seconds, and with times that are to come; the arena counts its days.
        if (key.starts_with("DataSave_Land") || key.starts_with("DataSave_PeiYu") || key == DataSave_LastSaveJingJiTime)
            return;
        if (!isTime(text) || !ranAhead(TovUtils::SplitStringToInt(text, ":"))) return;
        const std::string before = text;
        const bool far = mayBeRight(TovUtils::SplitStringToInt(before, ":"));
        SavedDay(key).setNow();
        const auto earlier = std::ranges::find(all, key, &Moved::key);
        if (earlier != all.end())
            earlier->to = TovUtils::getcurrTime();
        else if (far)
            all.push_back({key, before, TovUtils::getcurrTime()});
    });
    std::string list;
    for (const Moved& day : all) list += (list.empty() ? "" : ";") + day.key + "," + day.from + "," + day.to;
    if (list != Store::getText(DataSave_DaysBroughtBack)) Store::setText(DataSave_DaysBroughtBack, list);
}
