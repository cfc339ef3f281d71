/*
 * Holds one table that pairs each window with its rules record, and a lookup that goes through it
 * from the top. Most of a record is optional: beside the layout a row may name an ending and a
 * function that opens a further window.
 */
#include "events/RulesForm.h"
#include "ui/UIFactory.h"

using W = WINDOW_ID;

// All windows with rules or news, by season.

namespace {

struct Row {
    W window;
    Rules rules;
};

constexpr auto ad = EventForm::Ending::ad;
constexpr auto quiet = EventForm::Ending::quiet;

// A row with a layout alone takes the rest from the defaults of `Rules`. A new window needs its
// row here, or `rulesOf` does not find it.
constexpr Row kRows[] = {
    // Spring Festival
    {W::ChunJie2021AllInfoForm, {"huodong/chunjie2021/chunjieAllInfo.csb"}},
    {W::ChunJie2021EventInfoForm, {"huodong/chunjie2021/chunjieEventInfo.csb"}},
    {W::ChunJie2021PinTuInfoForm, {"huodong/chunjie2021/chunjiePinTuInfo.csb"}},
    // May Day
    {W::WuYi_AllInfo_2021Form, {"huodong/wuyi2021/wuyiAllInfo.csb"}},
    {W::WuYi_XHXLInfo_2021Form, {"huodong/wuyi2021/wuyiXHXLInfo.csb", ad}},
    {W::WuYi_WXMJInfo_2021Form, {"huodong/wuyi2021/wuyiWXMJInfo.csb", ad}},
    // Dragon Boat Festival
    {W::DW2021AllInfoForm, {"huodong/duanwu2021/DW2021AllInfo.csb"}},
    {W::DW2021EventInfoForm, {"huodong/duanwu2021/DW2021EventInfo.csb"}},
    {W::DW2021XXLInfoForm, {"huodong/duanwu2021/DW2021XXLInfo.csb"}},
    // summer
    {W::XRJ2021_AllInfoForm, {"huodong/XRJ2021/XRJ2021_minigame_info.csb"}},
    {W::XRJ2021_XiaoChiInfoForm, {"huodong/XRJ2021/XRJ2021_xiaochi_info.csb", ad}},
    {W::XRJ2021_XuYuanInfoForm, {"huodong/XRJ2021/XRJ2021_xuyuan_info.csb"}},
    // National Day
    {W::ShiYi2021ShouWeiInfoForm, {"huodong/shiyi2021/ShiYi2021_ShouWei_Info.csb"}},
    {W::ShiYi2021TianMiInfoForm, {"huodong/shiyi2021/ShiYi2021_TianMi_Info.csb"}},
    // Christmas
    {W::SD2021SeedShopInfoForm,
     {"huodong/shengdan2021/SD2021_Ye_Info.csb", quiet, [] { UIFactory::open(W::SD2021SeedShopForm, {1}); }}},
};

}  // namespace

const Rules& rulesOf(WINDOW_ID id) {
    // Static, because a reference to it is returned and a plain local would be gone by then.
    static constexpr Rules none{""};
    // The row is taken by reference: a copy would leave the caller with a dangling one.
    for (const Row& row : kRows)
        if (row.window == id) return row.rules;
    return none;
}
