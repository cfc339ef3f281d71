#pragma once
// All windows with rules or news; those of the events by season. `Windows` opens them.
#include "data/Moment.h"
#include "data/VideoId.h"
#include "events/SeedShop.h"
#include "events/dragonboat/DW2021EventLuckyNode.h"
#include "garden/HarvestDrops.h"
#include "player/Arena.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "shop/BlindBox.h"
#include "shop/NiuDanRewardTipForm.h"
#include "ui/RulesForm.h"
#include "ui/UIFactory.h"

using W = WINDOW_ID;

struct RulesRow {
    W window;
    Rules rules;
};

inline constexpr RulesRow allRules[] = {
    // the garden's tools, the flower arena, the capsule machine, the breeding centre
    {W::YaoJiGuideShowForm, {"form/YaoJiInfoShow.csb"}},
    {W::JingJiChangInfoForm,
     {.layout = "form/jingjichang/JingJiChangInfo.csb",
      .opened = moment::arenaRules,
      .figures = [] { return Figures{{"plant", Arena::forPlanting}, {"video", Arena::forVideo}}; }}},
    {W::NiuDanInfoForm, {.layout = "form/niudan/NiuDanInfo.csb", .figures = NiuDanRewardTipForm::chances}},
    {W::PeiYuInfoForm, {"huodong/peiyu/PeiYuInfo.csb"}},
    // Spring Festival
    {W::ChunJie2021AllInfoForm, {"huodong/chunjie2021/chunjieAllInfo.csb"}},
    {W::ChunJie2021EventInfoForm, {"huodong/chunjie2021/chunjieEventInfo.csb"}},
    {W::ChunJie2021PinTuInfoForm, {"huodong/chunjie2021/chunjiePinTuInfo.csb"}},
    // May Day
    {W::WuYi_AllInfo_2021Form, {"huodong/wuyi2021/wuyiAllInfo.csb"}},
    {W::WuYi_XHXLInfo_2021Form, {"huodong/wuyi2021/wuyiXHXLInfo.csb", ad::eventCloses}},
    {W::WuYi_WXMJInfo_2021Form, {"huodong/wuyi2021/wuyiWXMJInfo.csb", ad::eventCloses}},
    // Dragon Boat Festival
    {W::DW2021AllInfoForm, {"huodong/duanwu2021/DW2021AllInfo.csb"}},
    {W::DW2021EventInfoForm,
     {.layout = "huodong/duanwu2021/DW2021EventInfo.csb",
      .figures =
          [] { return Figures{{"spins", DW2021EventLuckyNode::spinsForTicket}, {"seeds", SeedShop::videosADay}}; }}},
    {W::DW2021XXLInfoForm,
     {.layout = "huodong/duanwu2021/DW2021XXLInfo.csb",
      .figures = [] { return Figures{{"calls", HarvestDrops::callsForFlip}, {"day", HarvestDrops::flipsADay}}; }}},
    // summer
    {W::XRJ2021_AllInfoForm, {"huodong/XRJ2021/XRJ2021_minigame_info.csb"}},
    {W::XRJ2021_XiaoChiInfoForm, {"huodong/XRJ2021/XRJ2021_xiaochi_info.csb", ad::eventCloses}},
    {W::XRJ2021_XuYuanInfoForm, {"huodong/XRJ2021/XRJ2021_xuyuan_info.csb"}},
    // National Day
    {W::ShiYi2021ShouWeiInfoForm,
     {.layout = "huodong/shiyi2021/ShiYi2021_ShouWei_Info.csb",
      .figures =
          [] {
              return Figures{{"calls", HarvestDrops::callsForCourage},
                             {"courage", HarvestDrops::courage},
                             {"day", HarvestDrops::couragesADay}};
          }}},
    {W::ShiYi2021TianMiInfoForm, {"huodong/shiyi2021/ShiYi2021_TianMi_Info.csb"}},
    // Halloween, Thanksgiving
    {W::WS2021InfoForm,
     {.layout = "huodong/ws2021/ws2021info.csb",
      .go =
          [] {
              if (UIFactory::open(W::WS2021GameForm, {0, 1})) report(moment::halloweenFromNews);
          },
      .opened = moment::halloweenNews}},
    {W::GanEn2021PassInfoForm,
     {.layout = "huodong/ganen2021/ganen2021passinfo.csb",
      .go = [] { UIFactory::open(W::FlowPass_21_3Form); },
      .runs = [] { return Player::get().isPassOpen(); }}},
    {W::GanEn2021EventStopInfoForm,
     {"huodong/ganen2021/ganen2021eventstopinfo.csb", 0, [] { UIFactory::open(W::EventCenterForm, {2}); }}},
    // Christmas
    {W::SD2021ClothShopInfoForm, {"huodong/shengdan2021/closthShopInfo.csb"}},
    {W::SD2021HuanLeSongInfoForm,
     {.layout = "huodong/shengdan2021/SD2021_HuanLe_Info.csb",
      .go = [] { UIFactory::open(W::SD2021HuanLeSongForm, {1}); },
      .runs = EventCenterMgr::isInSD2021Time}},
    {W::SD2021MangHeInfoForm, {.layout = "huodong/shengdan2021/mangheInfo.csb", .figures = BlindBox::chances}},
    {W::SD2021SeedShopInfoForm,
     {.layout = "huodong/shengdan2021/SD2021_Ye_Info.csb",
      .go = [] { UIFactory::open(W::SD2021SeedShopForm, {1}); },
      .runs = EventCenterMgr::isInSD2021Time}},
};
