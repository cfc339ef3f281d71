/*
 * Reads one row of the calendar into a record and tells from the clock whether its event runs. The
 * season is judged by whole days, a restart by seconds from a saved moment, which `restart()`
 * looks up under the event's id at each question.
 */
#include "data/EventData.h"

#include <algorithm>

#include "basics/GameTime.h"
#include "data/SaveKeys.h"

EventData::EventData(const Cells& row)
    : eventId(row.number("eventId")),
      eventName(row.text("eventName")),
      eventPicPath(row.lang("eventPicPath", "_cn", "_en", "res/pic/huodong/eventCenter/")),
      startTime(row.ints<3>("startTime")),
      endTime(row.ints<3>("endTime")),
      isStatic(row.number("isStatic")),
      isPurchase(row.number("isPurchase")),
      haveInfo(row.number("haveInfo")),
      isNew(row.number("isNew")) {}

bool EventData::isInEventTime() const {
    if (isStatic == 1) return true;
    const tov::Date now = GameTime::calendar();
    const std::array<int, 3> today{now[0], now[1], now[2]};
    // Arrays compare from the left, so year, month and day in this order make a date comparison:
    // {2021, 12, 30} is before {2022, 1, 3}.
    return startTime <= today && today <= endTime;
}

SavedDay EventData::restart() const { return SavedDay(savedKey(DataSave_EventRestartTime, eventId)); }

int EventData::getRestartEventLastTime() const {
    constexpr int seconds = daysAgain * 24 * 3600;
    if (!getIsHaveRestartEvent()) return -1;
    // A saved moment that lies ahead of the clock counts as just now, so the rest never exceeds
    // 259200 seconds.
    const int gone = std::max(0, tov::TovUtils::secondsBetween(restart().date(), GameTime::steady()));
    // After one hour 255600 are left; at exactly 259200 gone the answer is still 0, and -1 from
    // the next second on.
    return gone > seconds ? -1 : seconds - gone;
}

void EventData::setRestartEventTime(const std::vector<int>& time, bool has) {
    restart().set(has ? tov::TovUtils::getTimeStr(time) : "");
}
