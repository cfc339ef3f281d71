/*
 * Leads from an event's number to its windows through one constant table. Both ways in look the
 * row up by `event`, and a number without a row does nothing. Only the way to the event's own
 * window counts a moment, and only where the row names one.
 */
#include "events/EventWindows.h"

#include <algorithm>

#include "data/ItemId.h"
#include "data/Moment.h"
#include "ui/UIFactory.h"

namespace {

struct Way {
    int event;
    WINDOW_ID window, rules;
    int tab;                         // the first one shown; 0: it has none
    const Moment* opened = nullptr;  // counted
};
using enum WINDOW_ID;
// A row that stops after the tab leaves `opened` null, so its opening is not reported.
constexpr Way kWays[] = {
    {season::mayDayBoard, WuYi_XHXL_2021Form, WuYi_XHXLInfo_2021Form, 0, &moment::mayDayBoard},
    {season::mayDayFight, WuYi_WXMJ_2021Form, WuYi_WXMJInfo_2021Form, 0, &moment::mayDayGame},
    {season::mayDayPack, WuYiPurchse2021Form, none, 0},
    {season::dragonBoat, DW2021EventForm, DW2021EventInfoForm, 3},
    {season::dragonBoatPairs, DW2021XXLForm, DW2021XXLInfoForm, 0},
    {season::summerWishes, XRJ2021_XuYuanForm, XRJ2021_XuYuanInfoForm, 0},
    {season::snackStreet, XRJ2021_XiaoChiForm, XRJ2021_XiaoChiInfoForm, 0},
    {season::summerGames, XRJ2021_MiniGameForm, XRJ2021_AllInfoForm, 1},
    {season::guard, ShiYi2021ShouWeiForm, ShiYi2021ShouWeiInfoForm, 1},
    {season::sweets, ShiYi2021TianMiForm, ShiYi2021TianMiInfoForm, 0},
};

// The first match wins: a second row for the same event would never be reached.
const Way* wayTo(int event) {
    const auto* way = std::ranges::find(kWays, event, &Way::event);
    return way == std::end(kWays) ? nullptr : way;
}

}  // namespace

void EventWindows::showEventForm(int event) {
    const Way* way = wayTo(event);
    if (!way) return;
    UIFactory::open(way->window, {way->tab});
    if (way->opened) report(*way->opened);
}

void EventWindows::showEventInfo(int event) {
    if (const Way* way = wayTo(event)) UIFactory::open(way->rules);
}
