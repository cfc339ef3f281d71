#include "events/EventWindows.h"

#include <algorithm>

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
constexpr Way kWays[] = {
    {1001, WuYi_XHXL_2021Form, WuYi_XHXLInfo_2021Form, 0, &moment::mayDayBoard},
    {1002, WuYi_WXMJ_2021Form, WuYi_WXMJInfo_2021Form, 0, &moment::mayDayGame},
    {1003, WuYiPurchse2021Form, none, 0},
    {1004, DW2021EventForm, DW2021EventInfoForm, 3},
    {1005, DW2021XXLForm, DW2021XXLInfoForm, 0},
    {1006, XRJ2021_XuYuanForm, XRJ2021_XuYuanInfoForm, 0},
    {1007, XRJ2021_XiaoChiForm, XRJ2021_XiaoChiInfoForm, 0},
    {1008, XRJ2021_MiniGameForm, XRJ2021_AllInfoForm, 1},
    {1009, ShiYi2021ShouWeiForm, ShiYi2021ShouWeiInfoForm, 1},
    {1010, ShiYi2021TianMiForm, ShiYi2021TianMiInfoForm, 0},
};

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
