#include "player/Arena.h"

#include <algorithm>
#include <iterator>

#include "data/SaveKeys.h"
#include "data/SavedDay.h"
#include "event/Notices.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"

using eng::Store;

static int day() { return Store::getInt(DataSave_JingJiRewardTag, 1); }

int Arena::flowers() { return Store::getInt(DataSave_JingJiGetHuaNum); }

void Arena::addFlowers(int more) {
    Store::setInt(DataSave_JingJiGetHuaNum, flowers() + more);
    Store::flush();
    eng::Notices::post(Notice_JingJiHuaNumberChange);
}

int Arena::getJingJiRewardLv(int flowers) {
    const auto beaten = std::ranges::find_if(kRivals, [flowers](int rival) { return flowers >= rival; });
    return beaten == std::end(kRivals) ? 0 : static_cast<int>(beaten - kRivals) + 1;
}

int Arena::getJingJiBigRewardTag() { return day() >= 1 && day() <= 18 ? 14101 + (day() - 1) % 9 : 1000; }

Arena::Due Arena::renewDay() {
    const SavedDay last(DataSave_LastSaveJingJiTime);
    if (!last.isSet()) last.setNow();  // the first day begins
    const int days = last.daysAgo();
    if (days < 1) return {};
    const Due due{getJingJiRewardLv(flowers()), getJingJiBigRewardTag()};
    const Store::Together together;
    Store::setInt(DataSave_JingJiRewardTag, day() + days);
    Store::setInt(DataSave_JingJiGetHuaNum, 0);
    last.setNow();
    return due;
}
