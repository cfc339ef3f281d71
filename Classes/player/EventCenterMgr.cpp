/*
 * Answers which seasonal events run, are reopened or are over, by judging each row of the event
 * table against the clock at the moment of the call. Nothing of that is stored, so the lists can
 * change between two calls. The lists and the single lookup share stateOf() and both leave out
 * purchase entries. What belongs to a day is renewed by passing the call on to each base class
 * that has such a part.
 */
#include "player/EventCenterMgr.h"

#include <algorithm>

#include "basics/GameTime.h"
#include "data/EventData.h"
#include "data/ItemId.h"

/// Like the other tables it stays for the whole run: windows hold its rows.
static const EventDataList& allEvents() {
    static const EventDataList events(ConfigDataCenter::get().EventConfig());
    return events;
}

// The bases load their saved states before the body runs, so the day calls find them ready.
EventCenterMgr::EventCenterMgr(Player& player) : WS2021State(player), events_(allEvents()) { onNewDayCall(); }

EventCenterMgr::~EventCenterMgr() = default;

void EventCenterMgr::onNewDayCall() {
    onDW2021XXLNewDayCall();
    onDW2021EventNewDayCall();
    onXRJ2021MiniGameNewDayCall();
    onShiYi2021ShouWeiNewDayCall();
    onWS2021NewDayCall();
}

// --- the calendar ---

namespace {
using enum EventCenterMgr::State;
using State = EventCenterMgr::State;

// The calendar goes first: an event that runs counts as runs even if reopened time is left.
State stateOf(const EventData& event) {
    return event.isInEventTime() ? runs : event.getRestartEventLastTime() > 0 ? reopened : over;
}

// Those in this state that are no purchase entries, by rising id.
std::vector<int> eventsOf(const EventDataList& events, State state) {
    std::vector<int> ids;
    for (const auto& [id, event] : events.rows()) {
        if (event.isPurchase != 1 && stateOf(event) == state) ids.push_back(id);
    }
    return ids;
}
}  // namespace

int EventCenterMgr::getAllEventCount() const { return events_.getEventCount(); }

std::vector<int> EventCenterMgr::getInEventTimeEventArr() const {
    std::vector<int> ids = eventsOf(events_, runs);
    // Stable, so ids keep rising within both groups: with 1002 and 1004 new, 1001 to 1004 become
    // 1002, 1004, 1001, 1003. The ids come from the same table, so each has a row.
    std::ranges::stable_partition(ids, [this](int id) { return events_.getEventDataByID(id)->isNew == 1; });
    return ids;
}

std::vector<int> EventCenterMgr::getRestartEventArr() const { return eventsOf(events_, reopened); }
std::vector<int> EventCenterMgr::getEndEventArr() const { return eventsOf(events_, over); }

std::vector<int> EventCenterMgr::getActiveEventArr() const {
    std::vector<int> ids = getInEventTimeEventArr();
    std::ranges::copy(getRestartEventArr(), std::back_inserter(ids));
    return ids;
}

bool EventCenterMgr::getEventIsInEventTime(int event) const { return getEventState(event) == runs; }

// An unknown id and a purchase entry both answer over, so callers need no check of their own.
EventCenterMgr::State EventCenterMgr::getEventState(int event) const {
    const EventData* row = events_.getEventDataByID(event);
    return row && row->isPurchase != 1 ? stateOf(*row) : over;
}

// Only events with a limited set of presents can be used up: three dice boards and the game of
// pairs.
bool EventCenterMgr::allFound(int event) {
    switch (event) {
        case season::mayDayBoard: return getWuYi2021Board().allFound();
        case season::snackStreet: return getXRJ2021Board().allFound();
        case season::sweets: return getShiYi2021Board().allFound();
        case season::dragonBoatPairs: return areAllPairsFound();
        default: return false;  // the others always have something to give
    }
}

static const tov::Date christmasEnds{2022, 1, 22};

bool EventCenterMgr::isInSD2021Time() {
    return tov::TovUtils::isCurTimeInAPeriodOfDays({2021, 12, 22}, christmasEnds) == 0;
}

tov::Date EventCenterMgr::getLastDay(int event) const {
    // Answered before the table is asked, so Christmas needs no row there.
    if (event == season::christmas) return isInSD2021Time() ? christmasEnds : tov::Date{};
    const EventData* row = events_.getEventDataByID(event);
    if (!row || row->isStatic == 1) return {};
    switch (stateOf(*row)) {
        case runs: return {row->endTime.begin(), row->endTime.end()};
        // A reopened event has no fixed end, so its last day is reckoned from now and the time it
        // has left.
        case reopened: return tov::TovUtils::getAfterTimeArr(GameTime::calendar(), row->getRestartEventLastTime());
        default: return {};
    }
}
