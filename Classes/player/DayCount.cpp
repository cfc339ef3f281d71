#include "player/DayCount.h"

#include <algorithm>

#include "basics/TovUtils.h"
#include "store/Store.h"

using eng::Store;
using tov::TovUtils;

int DayCount::get() const {
    if (TovUtils::daysSince(Store::getText(dayKey_)) >= 1) {
        const Store::Together together;
        Store::setText(dayKey_, TovUtils::getcurrTime());
        set(0);
    }
    return std::max(0, Store::getInt(countKey_));
}

void DayCount::set(int count) const {
    Store::setInt(countKey_, count);
    Store::flush();
}
