#include "data/SavedDay.h"

#include <algorithm>

#include "basics/TovUtils.h"
#include "store/Store.h"

using eng::Store;
using tov::Date;
using tov::TovUtils;

std::string SavedDay::text() const { return Store::getText(key_, "0"); }

void SavedDay::set(const std::string& time) const {
    Store::setText(key_, time);
    Store::flush();
}

void SavedDay::setNow() const { set(TovUtils::getcurrTime()); }

bool SavedDay::isSet() const {
    const Date date = TovUtils::SplitStringToInt(text(), ":");
    return !date.empty() && date[0] > 0;
}

int SavedDay::daysAgo() const { return std::max(0, TovUtils::daysSince(text())); }

int SavedDay::secondsAgo() const {
    constexpr int day = 86400;
    const Date date = TovUtils::SplitStringToInt(text(), ":");
    return daysAgo() * day + TovUtils::getSameDayTimeDis(TovUtils::now(), date);
}

void SavedDay::bringBack() {
    const Store::Together together;
    const auto isTime = [](const std::string& text) {
        return std::ranges::count(text, ':') == 5 && text.find_first_not_of("0123456789:") == text.npos;
    };
    Store::eachText([&](const std::string& key, const std::string& text) {
        // Plots and the breeding centre reckon in seconds, and with times that are to come.
        if (key.starts_with("DataSave_Land") || key.starts_with("DataSave_PeiYu")) return;
        if (isTime(text) && TovUtils::daysSince(text) < 0) SavedDay(key).setNow();
    });
}
