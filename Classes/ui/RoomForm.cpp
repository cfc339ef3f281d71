/*
 * Looks every 0.1 seconds whether the room is free and then brings up the next thing that waits.
 * showNext tries the call that go left, then the visit's steps in kVisit, then what the profile
 * still holds; a show method that returns true ends the round. The steps left are kept in Player,
 * so the other room goes on where this one stopped. countVisit has to run before the gift pack's
 * step, which reads the flags it sets.
 */
#include "ui/RoomForm.h"

#include <algorithm>
#include <cstdlib>
#include <iterator>
#include <utility>

#include "basics/TovUtils.h"
#include "data/ItemId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "platform/TovSDK.h"
#include "player/Arena.h"
#include "player/EventCenterMgr.h"
#include "player/GiftBoxes.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/frame/SceneManager.h"
#include "ui/rewards/Announcer.h"
#include "ui/rewards/ArenaReward.h"

using namespace eng;
using W = WINDOW_ID;

// --- the list ---

namespace {

struct Step {
    bool (RoomForm::*show)();
    bool ends = false;  // nothing else of the visit comes after it
};
// Found by the number of steps left: 6 is the first entry, 1 the last. greetWithOffer relies on
// the gift pack standing last.
constexpr Step kVisit[] = {
    {&RoomForm::showSD2021Info}, {&RoomForm::judgeShowJingJiChangReward},  {&RoomForm::showPinTu},
    {&RoomForm::showSign, true}, {&RoomForm::showWuXingHaoPingForm, true}, {&RoomForm::showNewAddLiBao, true}};
constexpr int kSteps = std::size(kVisit);

}  // namespace

// The call is taken out of SceneManager, so just one room gets it. It waits in arrived_ until the
// room is free.
RoomForm::RoomForm(W id) : MainForm(id), arrived_(std::exchange(SceneManager::get().onArrival, {})) {
    every(0.1f, "waiting", [this](float) {
        if (current() == this && !hasWindow()) Tell::nothingLiesOver();
        if (isFree()) showNext();
    });
}

/// What came before was told, too, and no video or purchase is on its way. The newcomer's guide comes before all.
bool RoomForm::isFree() const {
    const SceneManager& scenes = SceneManager::get();
    return scenes.inGameScene() && current() == this && layersEmpty() && !Tell::toasting() && !scenes.backKeyBlocked &&
           !Player::get().isYinDaoRunning();
}

bool RoomForm::showNext() {
    // Emptied before the call runs, so it can't run a second time.
    if (const auto call = std::exchange(arrived_, {})) {
        call();
        return true;
    }
    Player& player = Player::get();
    while (const int left = player.getVisitStepsLeft()) {
        const Step& step = kVisit[kSteps - left];
        // Counted down before the step runs: one that shows nothing is used up as well and isn't
        // tried again in this visit. If sign-in comes up with 3 left, the count goes to 0, and
        // rating and gift pack are dropped.
        player.setVisitStepsLeft(left - 1);
        if (!(this->*step.show)()) continue;
        if (step.ends) player.setVisitStepsLeft(0);
        return true;
    }
    return showGiftBoxes() || showNewDay() || showKeyBoxForm() || showLvUpCon() || showPlantBianYi() ||
           showSuitColectComplete() || showSeedShengWangUp() || showWholePinTu();
}

/// Whoever plants over midnight isn't called away from it: in the garden it waits for the dress room.
bool RoomForm::showNewDay() { return windowId() == W::DressForm && std::exchange(mayBeNewDay_, false) && showSign(); }

void RoomForm::greet() { Player::get().setVisitStepsLeft(kSteps); }
// Steps that are still left stay; only a count of 0 becomes 1, which is the gift pack.
void RoomForm::greetWithOffer() { Player::get().setVisitStepsLeft(std::max(Player::get().getVisitStepsLeft(), 1)); }

void RoomForm::go(EGameFormId room, std::function<void()> then) {
    SceneManager& scenes = SceneManager::get();
    // Here `then` is called directly, so it must not be empty.
    if (scenes.curGameFormId == room) return then();
    // Set before the switch, because the new room takes it in its constructor.
    scenes.onArrival = std::move(then);
    scenes.switchTo(room);
}

// --- the season ---

static bool chance(int percent) { return std::rand() % 100 < percent; }
static bool isSpringFestival() { return TovSDK::get().isHuoDongTime(1); }
static bool runs(int event) { return events().getEventIsInEventTime(event); }

/// They bring a button that leads to what they tell about.
Form* RoomForm::openInfo(bool season, W window) {
    Player& player = Player::get();
    // All news windows share this flag: after the first one the others return null. A window out
    // of season doesn't use it up.
    if (player.isHuoDongInfoShown() || !season) return nullptr;
    player.setHuoDongInfoShown(true);
    return UIFactory::open(window, {1});
}

bool RoomForm::showSD2021Info() {
    // When both are on, each comes up half the time. With the carols alone, half of the tries show
    // nothing.
    const bool carols = EventCenterMgr::isInSD2021Time() && chance(50);
    const bool pass = Player::get().getTongXingLastTime() >= 0;
    return openInfo(carols || pass, carols ? W::SD2021HuanLeSongInfoForm : W::GanEn2021PassInfoForm);
}

bool RoomForm::showChunJie2021Info() {
    Form* info = openInfo(isSpringFestival(), W::ChunJie2021AllInfoForm);
    if (!info) return showHongBaoForm();
    info->setCloseCall(whileHere([this] { showHongBaoForm(); }));
    return true;
}

bool RoomForm::showHongBaoForm() {
    return Player::get().isHongBaoDue() && UIFactory::open(W::ChunJie2021HongBaoForm, {1});
}

/// Each visit while she has a piece to lay; once a run for whoever only looks for more of them. After the festival only
/// a whole jigsaw can still be laid.
bool RoomForm::showPinTu() {
    const Player& player = Player::get();
    const int pieces = player.getPinTuSuiPianNum();
    const bool whole = !player.needsPinTuPieces();
    if ((!isSpringFestival() && !whole) || pieces == 0 || player.getPinTuGetState() == 1) return false;
    // With 5 pieces and a part number of 5 it comes only while getPinTuShown is 0; a sixth piece
    // brings it up again.
    if (pieces <= player.getPinTuGetPartNum() && player.getPinTuShown() > 0) return false;
    return UIFactory::open(W::ChunJie2021PinTuForm);
}

bool RoomForm::showWholePinTu() {
    const Player& player = Player::get();
    // Without the test of getPinTuShown, a whole jigsaw with a smaller part number would come up
    // again after each closing.
    return !player.needsPinTuPieces() && player.getPinTuShown() < Player::allPinTuPieces && showPinTu();
}

bool RoomForm::showWuYiAllInfo2021() { return openInfo(runs(season::mayDayBoard), W::WuYi_AllInfo_2021Form); }
bool RoomForm::showDuanWuAllInfo2021() { return openInfo(runs(season::dragonBoat), W::DW2021AllInfoForm); }
bool RoomForm::showXRJAllInfo2021() { return openInfo(runs(season::summerWishes), W::XRJ2021_AllInfoForm); }
bool RoomForm::showWS2021Info() { return openInfo(EventCenterMgr::isInWS2021Days() <= 0, W::WS2021InfoForm); }

bool RoomForm::showShiYiAllInfo2021() {
    return openInfo(runs(season::guard), std::rand() % 2 ? W::ShiYi2021TianMiInfoForm : W::ShiYi2021ShouWeiInfoForm);
}

bool RoomForm::showGanEn2021Info() {
    const bool farewell = EventCenterMgr::isInGanEn2021Time() && !events().getEndEventArr().empty() && chance(50);
    const bool pass = Player::get().getTongXingLastTime() >= 0;
    return openInfo(farewell || pass, farewell ? W::GanEn2021EventStopInfoForm : W::GanEn2021PassInfoForm);
}

// --- every day ---

bool RoomForm::judgeShowJingJiChangReward() {
    const int place = Arena::isBegun() ? ArenaReward::payDue() : 0;
    if (place > 0) report(moment::arenaPlace(place));
    return place > 0;
}

bool RoomForm::showSign() {
    Player& player = Player::get();
    const bool checked = player.isSignChecked();
    // Marked whatever follows, so sign-in, from the visit or at midnight, isn't tried again until
    // the mark is cleared.
    player.setSignChecked(true);
    return !checked && !player.isSignedToday() && UIFactory::open(W::SignForm);
}

bool RoomForm::showWuXingHaoPingForm() {
    Player& player = Player::get();
    if (player.getPlayerLv() <= 1 || player.isWuXingDone()) return false;
    // The first time is certain, later ones have a chance of 30 percent.
    if (player.isWuXingShown() && !chance(30)) return false;
    player.setWuXingShown(true);
    return UIFactory::open(W::WuXingForm);
}

// --- gift packs ---

void RoomForm::countVisit() {
    Player& player = Player::get();
    player.setSceneVisitCount(player.getSceneVisitCount() + 1);
    if (!TovSDK::get().canPayEstimate()) return;
    // Openings count towards a pack only while at least one of these two is unbought.
    if (!Store::getBool(DataSave_YiYuanBuyState) || !Store::getBool(DataSave_SanYuanBuyState))
        player.setOfferVisitCount(player.getOfferVisitCount() + 1);
    if (player.isYinDaoRunning()) return;
    // The newcomer's offer is due from a count of 5 and goes before the other, which needs 4 of
    // its own count.
    newcomerOffer_ = player.getSceneVisitCount() > 4 && !Store::getBool(DataSave_XinRenTeHuiState);
    packOffer_ = !newcomerOffer_ && player.getOfferVisitCount() >= 4;
}

bool RoomForm::showNewAddLiBao() {
    if (!offerDue() || !TovSDK::get().canPayEstimate()) return false;
    if (newcomerOffer_) {
        Player::get().setSceneVisitCount(0);
        return UIFactory::open(W::NewAddOpenLiBaoForm, {1});
    }
    // From 0 again, so the next pack takes another four counted openings.
    Player::get().setOfferVisitCount(0);
    return showPackOffer();
}

bool RoomForm::showPackOffer() {
    struct Offer {
        W window;
        int pack;
    };
    // Each entry is one ticket in the draw, and a festival pack gets three. The three PeiYu
    // entries are always there, so the list isn't empty when its size divides. Outside the
    // festival, with nothing bought, there are 6 tickets; the Christmas one then wins in about 42
    // of 100 draws: 30 by the extra chance, which needs it to stand last, and a sixth of the other
    // 70.
    std::vector<Offer> offers;
    if (!Store::getBool(DataSave_YiYuanBuyState)) offers.push_back({W::NewAddOpenLiBaoForm, 2});
    if (!Store::getBool(DataSave_SanYuanBuyState)) offers.push_back({W::NewAddOpenLiBaoForm, 3});
    for (int pack = 1; pack <= 2 && isSpringFestival(); ++pack)
        if (Player::get().getChunJie2021TeHuiState(pack) == 0)
            offers.insert(offers.end(), 3, {W::ChunJie2021TeHuiForm, pack});
    for (int pack = 1; pack <= 3; ++pack) offers.push_back({W::PeiYuOpenLiBaoForm, pack});
    const bool christmas = !Store::getBool(DataSave_SD2021NewDressHaveBuy);
    if (christmas) offers.push_back({W::SD2021PurchaseForm, 0});

    Offer drawn = offers[static_cast<std::size_t>(std::rand()) % offers.size()];
    if (christmas && std::rand() % 100 < 30) drawn = offers.back();
    return UIFactory::open(drawn.window, {drawn.pack});
}

bool RoomForm::showShopLiBaoForm() {
    Player& player = Player::get();
    if (!TovSDK::get().canPayEstimate() || (player.isShopLiBaoShown() && !chance(20))) return false;
    player.setShopLiBaoShown(true);
    return UIFactory::open(W::GameOpenLiBaoForm);
}

bool RoomForm::showWanShengJieInfo() {
    if (Player::get().isWanShengJieInfoShown()) return false;
    Player::get().setWanShengJieInfoShown(true);
    return UIFactory::open(W::NiuDanInfoForm);
}

// --- what the profile keeps ---

bool RoomForm::showGiftBoxes() { return GiftBoxes().won > 0 && UIFactory::open(W::BoxSelectForm); }

/// Only in the garden, where keys are found: whoever leaves with the third one has gone to see her new garment.
bool RoomForm::showKeyBoxForm() {
    if (windowId() != W::LandControlForm || !Player::get().isKeyBoxReady() || !UIFactory::open(W::JiuGongBoxForm))
        return false;
    // Cleared only once the window is open; if it fails to open, the box stays ready.
    Player::get().setKeyBoxReady(false);
    return true;
}

/// Each level has its reward and may open something, so each has its popup.
bool RoomForm::showLvUpCon() {
    Player& player = Player::get();
    const int climbed = player.getLvUpCount();
    if (climbed <= 0) return false;
    if (Hud* hud = Hud::current()) hud->refreshBtnShowOnLvUp();
    // The lowest level not yet told: at level 7 with 3 climbed it is 5, then 6, then 7 as the
    // count falls.
    const int level = std::max(1, player.getPlayerLv() - climbed + 1);
    // Covers the opening and the lowered count, so both are stored together. If the popup doesn't
    // open, the count stays for a later try.
    const Store::Together paidOnce;
    if (!UIFactory::open(W::TipLevelUpForm, {std::max(1, level - 1), level})) return false;
    player.setLvUpCount(climbed - 1);
    return true;
}

bool RoomForm::showPlantBianYi() {
    for (int plot = plot::first; plot <= plot::last; ++plot) {
        const std::string key = savedKey(DataSave_ShowPlantBianYi_, plot);
        const std::vector<int> change = tov::TovUtils::SplitStringToInt(Store::getText(key), ":");
        if (change.empty()) continue;
        // Cleared and flushed before the window opens, so a change is told once at most. "3:17"
        // opens it with 3 and 17; an entry without exactly two numbers is dropped.
        Store::setText(key, "");
        Store::flush();
        if (change.size() == 2 && UIFactory::open(W::BianYiCongradulateForm, {change[0], change[1]})) return true;
    }
    return false;
}

bool RoomForm::showSuitColectComplete() {
    for (int suit : Player::get().getSuitCompleteArr()) {
        // The list isn't shortened here; a suit that showSuit refuses is passed over for the next.
        if (!Announcer::showSuit(suit)) continue;
        if (suit >= 1038 && suit <= 1040) report(moment::suit(suit));
        return true;
    }
    return false;
}

bool RoomForm::showSeedShengWangUp() {
    std::vector<int> risen = Player::get().getSeedFameLvUpArr();
    if (risen.empty() || !UIFactory::open(W::TipSeedFameLvUpForm, {risen.front()})) return false;
    // One seed for each popup: of {4, 9}, 4 is shown and {9} written back.
    risen.erase(risen.begin());
    Player::get().setSeedFameLvUpArr(risen);
    return true;
}
