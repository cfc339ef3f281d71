#include "data/EventData.h"

#include <cstdio>
#include <ctime>

#include "data/SaveKeys.h"
#include "store/Store.h"
#include "time/Clock.h"

namespace {
constexpr int kRestartSeconds = 3 * 24 * 3600;

// Seconds between two moments of the calendar; summer time does not count.
std::time_t secondsOf(const std::vector<int>& t) {
    std::tm parts{};
    parts.tm_year = t[0] - 1900, parts.tm_mon = t[1] - 1, parts.tm_mday = t[2];
    parts.tm_hour = t[3], parts.tm_min = t[4], parts.tm_sec = t[5];
    return timegm(&parts);
}
}  // namespace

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
    const eng::DateTime now = eng::Clock::now();
    const std::array<int, 3> today{now.year, now.month, now.day};
    return startTime <= today && today <= endTime;
}

const std::vector<int>& EventData::restart() const {
    if (!loaded_) {
        loaded_ = true;
        restart_.clear();
        std::vector<int> time(6);
        const std::string saved = eng::Store::getText(savedKey(DataSave_EventRestartTime, eventId));
        const int read =
            std::sscanf(saved.c_str(), "%d:%d:%d:%d:%d:%d", &time[0], &time[1], &time[2], &time[3], &time[4], &time[5]);
        if (read == 6) restart_ = time;
    }
    return restart_;
}

int EventData::getRestartEventLastTime() const {
    if (!getIsHaveRestartEvent()) return -1;
    const eng::DateTime now = eng::Clock::now();
    const std::time_t gone =
        secondsOf({now.year, now.month, now.day, now.hour, now.minute, now.second}) - secondsOf(restart());
    return gone < 0 || gone > kRestartSeconds ? -1 : static_cast<int>(kRestartSeconds - gone);
}

void EventData::setRestartEventTime(const std::vector<int>& time, bool has) {
    char text[96] = "";
    if (has && time.size() == 6) {
        std::snprintf(text, sizeof text, "%d:%02d:%02d:%02d:%02d:%02d", time[0], time[1], time[2], time[3], time[4],
                      time[5]);
    }
    eng::Store::setText(savedKey(DataSave_EventRestartTime, eventId), text);
    eng::Store::flush();
    loaded_ = false;
}
