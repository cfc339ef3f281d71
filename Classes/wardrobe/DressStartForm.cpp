/*
 * Decides which windows come up unasked: season news, arena reward, sign-in, rating, then a gift
 * pack or waiting notices. A step calls the next one directly, or leaves it as a member pointer to
 * a window's close callback or to `later_`. Flags in `Player` remember what was already shown, and
 * some repeats are left to chance.
 */
#include "wardrobe/DressStartForm.h"

#include <algorithm>
#include <cstdlib>
#include <utility>

#include "data/Moment.h"
#include "platform/TovSDK.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "ui/ArenaReward.h"
#include "ui/UIFactory.h"

using namespace eng;
using W = WINDOW_ID;

// The remainder is 0 to 99, so 30 percent is true for 0 to 29, 0 is never true and 100 always.
static bool chance(int percent) { return std::rand() % 100 < percent; }

// --- the season ---

/// They bring a button that leads to what they tell about.
void DressStartForm::openAndGoOn(W window, Step next) {
    Form* info = UIFactory::open(window, {1});
    if (!info) return (this->*next)();
    info->setCloseCall([this, next] { (this->*next)(); });
}

void DressStartForm::openInfo(bool season, W window, Step next) {
    Player& player = Player::get();
    if (player.isHuoDongInfoShown() || !season) return (this->*next)();
    // One flag serves all the season windows that pass through here. It is set before the window
    // opens, so one that fails to open uses it up as well.
    player.setHuoDongInfoShown(true);
    openAndGoOn(window, next);
}

void DressStartForm::showSD2021Info() {
    // Rolled once and kept, because it decides both whether a window opens and which one.
    const bool carols = EventCenterMgr::isInSD2021Time() && chance(50);
    const bool pass = TovSDK::get().getTongXingLastTime() >= 0;
    openInfo(carols || pass, carols ? W::SD2021HuanLeSongInfoForm : W::GanEn2021PassInfoForm);
}

void DressStartForm::showChunJie2021Info() {
    openInfo(TovSDK::get().isHuoDongTime(1), W::ChunJie2021AllInfoForm, &DressStartForm::showHongBaoForm);
}

void DressStartForm::showHongBaoForm() {
    if (Player::get().isHongBaoDue())
        openAndGoOn(W::ChunJie2021HongBaoForm, &DressStartForm::judgeShowJingJiChangReward);
    else
        judgeShowJingJiChangReward();
}

static bool runs(int event) { return EventCenterMgr::get().getEventIsInEventTime(event); }

void DressStartForm::showWuYiAllInfo2021() { openInfo(runs(1001), W::WuYi_AllInfo_2021Form); }
void DressStartForm::showDuanWuAllInfo2021() { openInfo(runs(1004), W::DW2021AllInfoForm); }
void DressStartForm::showXRJAllInfo2021() { openInfo(runs(1006), W::XRJ2021_AllInfoForm); }
void DressStartForm::showWS2021Info() { openInfo(EventCenterMgr::isInWS2021Days() <= 0, W::WS2021InfoForm); }

void DressStartForm::showShiYiAllInfo2021() {
    openInfo(runs(1009), std::rand() % 2 ? W::ShiYi2021TianMiInfoForm : W::ShiYi2021ShouWeiInfoForm);
}

void DressStartForm::showGanEn2021Info() {
    const bool farewell =
        EventCenterMgr::isInGanEn2021Time() && !EventCenterMgr::get().getEndEventArr().empty() && chance(50);
    const bool pass = TovSDK::get().getTongXingLastTime() >= 0;
    openInfo(farewell || pass, farewell ? W::GanEn2021EventStopInfoForm : W::GanEn2021PassInfoForm);
}

void DressStartForm::showLvUpCon() {
    // A stored step waits while other layers are up. It is cleared before it runs, so a chain that
    // ends here again does not repeat it, and a step stored meanwhile survives.
    if (!later_ || !layersEmpty()) return MainForm::showLvUpCon();
    (this->*std::exchange(later_, nullptr))();
}

// --- every day ---

void DressStartForm::judgeShowJingJiChangReward() {
    // Place 0 goes on to sign-in at once; otherwise the callback stores sign-in, and `showLvUpCon`
    // starts it.
    const int place = ArenaReward::payDue([this] { goOnLater(&DressStartForm::showSign); });
    if (place == 0) return showSign();
    report(moment::arenaPlace(place));
}

void DressStartForm::showSign() {
    Player& player = Player::get();
    // The old value is read before the flag is set, so sign-in is offered on the first pass only.
    // If its window does not open, the rating is next.
    const bool checked = player.isSignChecked();
    player.setSignChecked(true);
    if (checked || player.isSignedToday() || !UIFactory::open(W::SignForm)) showWuXingHaoPingForm();
}

void DressStartForm::showWuXingHaoPingForm() {
    Player& player = Player::get();
    bool ask = player.getPlayerLv() > 1 && !player.isWuXingDone();
    // The first question is certain above level 1; after that it comes about three times in ten.
    if (ask && player.isWuXingShown()) ask = chance(30);
    if (ask) player.setWuXingShown(true);
    if (ask && UIFactory::open(W::WuXingForm)) return;
    if (!showNewAddLiBao()) showLvUpCon();
}

// --- more ---

void DressStartForm::showWanShengJieInfo() {
    if (Player::get().isWanShengJieInfoShown()) return;
    Player::get().setWanShengJieInfoShown(true);
    UIFactory::open(W::NiuDanInfoForm);
}

void DressStartForm::showShopLiBaoForm() {
    Player& player = Player::get();
    // The first time needs only that paying is possible; later calls get through about one time in
    // five.
    if (!TovSDK::get().canPayEstimate() || (player.isShopLiBaoShown() && !chance(20))) return;
    player.setShopLiBaoShown(true);
    UIFactory::open(W::GameOpenLiBaoForm);
}
