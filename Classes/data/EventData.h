#pragma once
// The calendar of seasonal events: when each runs, and whether the player has opened an ended one again, for three days
// from that moment. `EventCenterMgr` owns the table and answers everybody else.
#include "data/DataTable.h"
#include "data/SavedDay.h"

class EventData {
  public:
    explicit EventData(const Cells& row);
    const std::string& getEventPicPath() const { return eventPicPath.text(); }
    /// Today is between its first and last day, both included; always so for a static one.
    bool isInEventTime() const;

    // Opened again
    static constexpr int daysAgain = 3;
    bool getIsHaveRestartEvent() const { return isStatic != 1 && restart().isSet(); }
    /// Seconds left; -1 when they are over or it was not opened again.
    int getRestartEventLastTime() const;
    /// Saved at once. `time` is year, month, day, hour, minute, second; `has` false takes the restart back.
    void setRestartEventTime(const std::vector<int>& time, bool has = true);

    int eventId;
    std::string eventName;
    LangText eventPicPath;
    std::array<int, 3> startTime, endTime;  ///< year, month, day
    int isStatic, isPurchase, haveInfo, isNew;

  private:
    SavedDay restart() const;
};

class EventDataList : public DataTable<EventData> {
  public:
    using DataTable::DataTable;
    EventData* getEventDataByID(int id) const { return const_cast<EventData*>(find(id)); }
    int getEventCount() const { return count(); }
};
