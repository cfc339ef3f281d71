/*
 * Reads and writes one day as text under `key_`. Nothing is cached: isSet and daysAgo parse the
 * stored text at each call, so they see what another object with the same key has set.
 */
#include "data/SavedDay.h"

#include "basics/GameTime.h"
#include "store/Store.h"

using eng::Store;
using tov::Date;
using tov::TovUtils;

std::string SavedDay::text() const { return Store::getText(key_, "0"); }
Date SavedDay::date() const { return TovUtils::SplitStringToInt(text(), ":"); }

void SavedDay::set(const std::string& time) const {
    Store::setText(key_, time);
    Store::flush();
}

void SavedDay::setNow() const { set(TovUtils::getcurrTime()); }

bool SavedDay::isSet() const { return TovUtils::isDay(date()); }
int SavedDay::daysAgo() const { return GameTime::daysSince(date()); }
