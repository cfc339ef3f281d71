#pragma once
// The seasonal events: which run today, and which the player opened again after their end. What the player reached in
// each is kept by the classes of `EventStates.h`; their calls are called here.
#include <memory>
#include <vector>

#include "basics/TovUtils.h"
#include "data/Edition.h"
#include "player/EventStates.h"

class EventDataList;

class EventCenterMgr : public WuYi2021State,
                       public DW2021State,
                       public XRJ2021State,
                       public ShiYi2021State,
                       public WS2021State {
  public:
    /// The one calendar, which `EntityMgr` owns.
    static EventCenterMgr& get();

    /// Reads the calendar and every event's state; an event whose day is over begins the new one.
    explicit EventCenterMgr(Player& player);
    ~EventCenterMgr();
    /// Midnight passes while the game runs: what belongs to a day begins anew, as it does at a start.
    void onNewDayCall();
    EventCenterMgr(const EventCenterMgr&) = delete;
    EventCenterMgr& operator=(const EventCenterMgr&) = delete;

    // --- the calendar. Event ids from 1001; purchase entries are in no list ---
    const EventDataList& getEventDataList() const { return events_; }
    int getAllEventCount() const;
    std::vector<int> getInEventTimeEventArr() const;  ///< new ones first
    std::vector<int> getRestartEventArr() const;      ///< over, and opened again
    std::vector<int> getEndEventArr() const;          ///< over
    std::vector<int> getActiveEventArr() const;       ///< the first two lists
    bool getEventIsInEventTime(int event) const;
    enum State : int { runs = 1, reopened, over };
    State getEventState(int event) const;
    /// Its last present was found. What would lead there brings nothing any more.
    bool allFound(int event);
    /// Of one that runs, Christmas included; empty when it has no end, or isn't running.
    tov::Date getLastDay(int event) const;

    // --- events that stand outside the calendar ---
    static int isInWS2021Days() { return Edition::halloween; }  ///< Halloween: -1 to come, 0 runs, 1 over
    static bool isInGanEn2021Time() { return false; }           ///< Thanksgiving
    static bool isInSD2021Time();                               ///< Christmas

  private:
    const EventDataList& events_;
};

inline EventCenterMgr& events() { return EventCenterMgr::get(); }
