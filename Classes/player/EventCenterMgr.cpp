#include "player/EventCenterMgr.h"

#include <algorithm>

#include "TovUtils.h"
#include "data/EventData.h"
#include "platform/TovSDK.h"
#include "ui/UIFactory.h"

EventCenterMgr::EventCenterMgr(Player& player)
    : WS2021State(player), events_(std::make_unique<const EventDataList>(ConfigDataCenter::get().EventConfig())) {}

EventCenterMgr::~EventCenterMgr() = default;

// --- the calendar ---

namespace {
enum State : int { runs = 1, reopened = 2, over = 3 };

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

int EventCenterMgr::getAllEventCount() const { return events_->getEventCount(); }

std::vector<int> EventCenterMgr::getInEventTimeEventArr() const {
    std::vector<int> ids = eventsOf(*events_, runs);
    std::ranges::stable_partition(ids, [this](int id) { return events_->getEventDataByID(id)->isNew == 1; });
    return ids;
}

std::vector<int> EventCenterMgr::getRestartEventArr() const { return eventsOf(*events_, reopened); }
std::vector<int> EventCenterMgr::getEndEventArr() const { return eventsOf(*events_, over); }

std::vector<int> EventCenterMgr::getActiveEventArr() const {
    std::vector<int> ids = getInEventTimeEventArr();
    std::ranges::copy(getRestartEventArr(), std::back_inserter(ids));
    return ids;
}

bool EventCenterMgr::getEventIsInEventTime(int event) const { return getEventState(event) == runs; }

int EventCenterMgr::getEventState(int event) const {
    const EventData* row = events_->getEventDataByID(event);
    return row && row->isPurchase != 1 ? stateOf(*row) : over;
}

bool EventCenterMgr::isInSD2021Time() {
    return tov::TovUtils::isCurTimeInAPeriodOfDays({2021, 12, 22}, {2022, 1, 22}) == 0;
}

// --- the way to the windows ---

namespace {

struct Way {
    int event;
    WINDOW_ID window, rules;
    int tab;     // the first one shown; 0: it has none
    int report;  // to Adjust, 0 for none
};
using enum WINDOW_ID;
constexpr Way kWays[] = {
    {1001, WuYi_XHXL_2021Form, WuYi_XHXLInfo_2021Form, 0, 1157},
    {1002, WuYi_WXMJ_2021Form, WuYi_WXMJInfo_2021Form, 0, 1158},
    {1003, WuYiPurchse2021Form, none, 0, 0},
    {1004, DW2021EventForm, DW2021EventInfoForm, 3, 0},
    {1005, DW2021XXLForm, DW2021XXLInfoForm, 0, 0},
    {1006, XRJ2021_XuYuanForm, XRJ2021_XuYuanInfoForm, 0, 0},
    {1007, XRJ2021_XiaoChiForm, XRJ2021_XiaoChiInfoForm, 0, 0},
    {1008, XRJ2021_MiniGameForm, XRJ2021_AllInfoForm, 1, 0},
    {1009, ShiYi2021ShouWeiForm, ShiYi2021ShouWeiInfoForm, 1, 0},
    {1010, ShiYi2021TianMiForm, ShiYi2021TianMiInfoForm, 0, 0},
};

const Way* wayTo(int event) {
    const auto* way = std::ranges::find(kWays, event, &Way::event);
    return way == std::end(kWays) ? nullptr : way;
}

}  // namespace

void EventCenterMgr::showEventForm(int event) {
    const Way* way = wayTo(event);
    if (!way) return;
    UIFactory::open(way->window, {way->tab});
    if (way->report) TovSDK::get().StatisticsCustomEventADJust(way->report);
}

void EventCenterMgr::showEventInfo(int event) {
    if (const Way* way = wayTo(event)) UIFactory::open(way->rules);
}
