/*
 * Describes each rules window as a row of data, so that none needs a class of its own here: an ID,
 * a layout and, where wanted, figures, chances, an action, a report, a condition or an event. The
 * figures come from the constants of the features themselves, such as SeedShop::videosADay, which
 * keeps a window in step when such a constant changes; that is why so many feature headers are
 * needed. The alias W reaches whoever includes this header and may be declared again there only
 * for the same type.
 */
#pragma once
// All windows with rules or news; those of the events by season. `Windows` opens them.
#include "breeding/Greenhouse.h"
#include "data/EventData.h"
#include "data/ItemId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "events/DiceBoardForm.h"
#include "events/SeedShop.h"
#include "events/christmas/SD2021HuanLeSongForm.h"
#include "events/dragonboat/DW2021EventLuckyNode.h"
#include "events/dragonboat/DW2021XXLForm.h"
#include "events/halloween/WS2021GamePetNode.h"
#include "events/halloween/WS2021GameSuitNode.h"
#include "events/mayday/TapFight.h"
#include "events/nationalday/ShiYi2021ShouWeiForm.h"
#include "events/spring/ChunJie2021EventForm.h"
#include "events/summer/XRJ2021_MiniGameDaBaNode.h"
#include "events/summer/XRJ2021_XuYuanForm.h"
#include "garden/HarvestDrops.h"
#include "garden/PlantCallDressForm.h"
#include "player/Arena.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "shop/BlindBox.h"
#include "shop/NiuDanRewardTipForm.h"
#include "shop/NiuDanShopForm.h"
#include "shop/NiuDanShopTokenNode.h"
#include "ui/RulesForm.h"
#include "ui/UIFactory.h"

using W = WINDOW_ID;

// One window and what it shows. The table is built at compile time, so what goes into `rules` has
// to be constant. State that changes while the game runs, such as whether the pass is open, is
// therefore put behind a function that is called later.
struct RulesRow {
    W window;
    Rules rules;
};

// Being inline, the table is one object shared by all sources that include it. Members named with
// a dot must appear in the order in which Rules declares them, and those left out keep their
// defaults; a row that needs just a layout gives it without a name. Names of figures hold within
// their own row: "price" is NiuDanShopTokenNode::gemsForToken in one window and
// ChunJie2021EventForm::partsForPart in another. "places" is the length of Arena::kRivals, so it
// follows when that list grows; the cast is needed because std::size() yields an unsigned type.
inline constexpr RulesRow allRules[] = {
    // the garden's tools, the flower arena, the capsule machine, the breeding centre
    {W::YaoJiGuideShowForm, {"form/YaoJiInfoShow.csb"}},
    {W::JingJiChangInfoForm,
     {.layout = "form/jingjichang/JingJiChangInfo.csb",
      .opened = moment::arenaRules,
      .figures = {{"places", static_cast<int>(std::size(Arena::kRivals))},
                  {"plant", Arena::forPlanting},
                  {"video", Arena::forVideo},
                  {"days", Arena::daysWithGarment}}}},
    {W::NiuDanInfoForm,
     {.layout = "form/niudan/NiuDanInfo.csb",
      .figures = {{"price", NiuDanShopTokenNode::gemsForToken}, {"together", NiuDanShopForm::atOnce}},
      .chances = NiuDanRewardTipForm::chances}},
    {W::PeiYuInfoForm,
     {.layout = "huodong/peiyu/PeiYuInfo.csb",
      .figures = {{"quick", Greenhouse::quickHours}, {"slow", Greenhouse::slowHours}}}},
    // Spring Festival
    {W::ChunJie2021AllInfoForm, {"huodong/chunjie2021/chunjieAllInfo.csb"}},
    {W::ChunJie2021EventInfoForm,
     {.layout = "huodong/chunjie2021/chunjieEventInfo.csb",
      .figures = {{"price", ChunJie2021EventForm::partsForPart}}}},
    {W::ChunJie2021PinTuInfoForm,
     {.layout = "huodong/chunjie2021/chunjiePinTuInfo.csb", .figures = {{"cards", Player::allPinTuPieces}}}},
    // May Day
    {W::WuYi_AllInfo_2021Form, {.layout = "huodong/wuyi2021/wuyiAllInfo.csb", .event = season::mayDayFight}},
    {W::WuYi_XHXLInfo_2021Form,
     {.layout = "huodong/wuyi2021/wuyiXHXLInfo.csb",
      .ad = ad::eventCloses,
      .figures = {{"steps", DiceBoardForm::freeSteps}, {"pieces", SuitData::pieces}},
      .event = season::mayDayBoard}},
    {W::WuYi_WXMJInfo_2021Form,
     {.layout = "huodong/wuyi2021/wuyiWXMJInfo.csb",
      .ad = ad::eventCloses,
      .figures = {{"flowers", TapFight::monsters},
                  {"piece", TapFight::withGarment},
                  {"seconds", TapFight::boosterSeconds}},
      .event = season::mayDayFight}},
    // Dragon Boat Festival
    {W::DW2021AllInfoForm, {.layout = "huodong/duanwu2021/DW2021AllInfo.csb", .event = season::dragonBoat}},
    {W::DW2021EventInfoForm,
     {.layout = "huodong/duanwu2021/DW2021EventInfo.csb",
      .figures = {{"leaves", PlantCallDressForm::leavesOfAPlant},
                  {"spins", DW2021EventLuckyNode::spinsForTicket},
                  {"seeds", SeedShop::videosADay},
                  {"pieces", SuitData::pieces}},
      .event = season::dragonBoat}},
    {W::DW2021XXLInfoForm,
     {.layout = "huodong/duanwu2021/DW2021XXLInfo.csb",
      .figures = {{"pairs", DW2021XXLForm::pairs},
                  {"calls", HarvestDrops::callsForFlip},
                  {"day", HarvestDrops::flipsADay},
                  {"pieces", SuitData::pieces}},
      .event = season::dragonBoatPairs}},
    // summer
    {W::XRJ2021_AllInfoForm,
     {.layout = "huodong/XRJ2021/XRJ2021_minigame_info.csb",
      .figures = {{"seconds", XRJ2021_MiniGameDaBaNode::secondsOfAGame}, {"plays", XRJ2021State::playsADay}},
      .event = season::summerGames}},
    {W::XRJ2021_XiaoChiInfoForm,
     {.layout = "huodong/XRJ2021/XRJ2021_xiaochi_info.csb",
      .ad = ad::eventCloses,
      .figures = {{"steps", DiceBoardForm::freeSteps}, {"pieces", SuitData::pieces}},
      .event = season::snackStreet}},
    {W::XRJ2021_XuYuanInfoForm,
     {.layout = "huodong/XRJ2021/XRJ2021_xuyuan_info.csb",
      .figures = {{"wishes", XRJ2021_XuYuanForm::papersForGarment}},
      .event = season::summerWishes}},
    // National Day
    {W::ShiYi2021ShouWeiInfoForm,
     {.layout = "huodong/shiyi2021/ShiYi2021_ShouWei_Info.csb",
      .figures = {{"points", ShiYi2021ShouWeiForm::pointsOfAPest},
                  {"calls", HarvestDrops::callsForCourage},
                  {"courage", HarvestDrops::courage},
                  {"day", HarvestDrops::couragesADay},
                  {"video", ShiYi2021ShouWeiForm::courageForVideo}},
      .event = season::guard}},
    {W::ShiYi2021TianMiInfoForm,
     {.layout = "huodong/shiyi2021/ShiYi2021_TianMi_Info.csb",
      .figures = {{"steps", DiceBoardForm::freeSteps}, {"pieces", SuitData::pieces}},
      .event = season::sweets}},
    // Halloween, Thanksgiving
    {W::WS2021InfoForm,
     {.layout = "huodong/ws2021/ws2021info.csb",
      .go =
          [] {
              // Reported only when the window did open, so a refused opening does not count. This
              // is a second report beside moment::halloweenNews, which belongs to the news window
              // itself, and so the two can be told apart.
              if (UIFactory::open(W::WS2021GameForm, {0, 1})) report(moment::halloweenFromNews);
          },
      .opened = moment::halloweenNews,
      .figures = {{"plants", WS2021GameSuitNode::kPlants}, {"pumpkins", WS2021GamePetNode::kPumpkins}}}},
    {W::GanEn2021PassInfoForm,
     {.layout = "huodong/ganen2021/ganen2021passinfo.csb",
      .go = [] { UIFactory::open(W::FlowPass_21_3Form); },
      .runs = [] { return Player::get().isPassOpen(); }}},
    {W::GanEn2021EventStopInfoForm,
     {.layout = "huodong/ganen2021/ganen2021eventstopinfo.csb",
      .go = [] { UIFactory::open(W::EventCenterForm, {2}); },
      .figures = {{"days", EventData::daysAgain}}}},
    // Christmas
    {W::SD2021ClothShopInfoForm,
     {.layout = "huodong/shengdan2021/closthShopInfo.csb", .figures = {{"pieces", SuitData::pieces}}}},
    {W::SD2021HuanLeSongInfoForm,
     {.layout = "huodong/shengdan2021/SD2021_HuanLe_Info.csb",
      .go = [] { UIFactory::open(W::SD2021HuanLeSongForm, {1}); },
      .figures = {{"choose", Carols::toChoose}, {"gifts", Carols::gifts}},
      .runs = EventCenterMgr::isInSD2021Time,
      .event = season::christmas}},
    {W::SD2021MangHeInfoForm,
     {.layout = "huodong/shengdan2021/mangheInfo.csb",
      .figures = {{"together", BlindBox::atOnce}},
      .chances = BlindBox::chances}},
    {W::SD2021SeedShopInfoForm,
     {.layout = "huodong/shengdan2021/SD2021_Ye_Info.csb",
      .go = [] { UIFactory::open(W::SD2021SeedShopForm, {1}); },
      .figures = {{"seeds", SeedShop::videosADay}},
      .runs = EventCenterMgr::isInSD2021Time,
      .event = season::christmas}},
};
