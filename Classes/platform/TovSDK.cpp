/*
 * Turns the game's requests into host calls by name and supplies a fixed answer where the host
 * gives none. ask<> returns a value or its default, and tell<> says whether the call was made;
 * both pass the consent check first, so an unlisted method looks missing until the player agrees.
 * Calls that lead out of the game go through opens(), whose time sentAway() later uses up. Tables
 * turn item, placement and event ids into this edition's names. Results that arrive later enter
 * through functions such as onPlayRewardAdCall() and go out as notices.
 */
#include "platform/TovSDK.h"

#include <algorithm>
#include <ranges>
#include <sstream>
#include <utility>

#include "basics/TovUtils.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/ReportTables.h"
#include "data/SaveKeys.h"
#include "data/SavedDay.h"
#include "data/ShopTables.h"
#include "event/Notices.h"
#include "platform/Consent.h"
#include "platform/HostMethod.h"
#include "platform/RealName.h"
#include "player/Outside.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "store/Store.h"
#include "time/MainQueue.h"

using namespace eng;
using std::string;

/// What is counted before the player's consent waits for it.
static void hear(const moment::Count& count, const string& value) {
    using enum moment::Service;
    // Lives in memory only, and is sent with the first count that follows the consent.
    static std::vector<std::pair<moment::Count, string>> waiting;
    // Added before the check, so the current count goes out behind the older ones.
    waiting.emplace_back(count, value);
    if (!Consent::given()) return;
    TovSDK& sdk = TovSDK::get();
    // Emptied before the loop: a count made during it would start a new list instead of changing
    // the one being walked.
    for (const auto& [each, with] : std::exchange(waiting, {})) {
        if (each.service == adjust) sdk.StatisticsCustomEventADJust(each.id);
        if (each.service == um) sdk.ShowUmEvent(each.id);
        if (each.service == event) sdk.fireBaseEvent1(each.name, with);
    }
}

/// The profile lies below the gateway and reaches it through these.
[[maybe_unused]] static const bool connected = [] {
    Moment::hear = hear;
    // The bridge is fetched when one of these is called, not while this static is being set up.
    Outside::noAds = [] { return TovSDK::get().isNoAdGet(); };
    Outside::videos = [] { return TovSDK::get().isIncludeAd() && TovSDK::get().canPlayRewardAd(); };
    return true;
}();

Player* TovSDK::getThePlayer() const { return &Player::get(); }
string TovSDK::getcurrTime() const { return tov::TovUtils::getcurrTime(); }

// --- what the player leaves the game for ---

bool TovSDK::opens(bool asked) {
    // A request that the host did not take leaves the earlier time alone.
    if (asked) opened_ = Director::time();
    return asked;
}

bool TovSDK::sentAway() {
    constexpr double soon = 5;  // some ads are loaded first
    // Asking uses the time up. Opened at 100 and left at 103 gives 3, so true; asked again, 103 +
    // 5 is 108, so false.
    return Director::time() - std::exchange(opened_, -soon) < soon;
}

// --- purchases ---

bool TovSDK::canPayEstimate() { return ask<"canPayEstimate">(false); }

bool TovSDK::askStore(int id) {
    const PurchaseItemData* item = Player::get().getPurchaseItemDataList().getPurchaseItemDataByID(id);
    // An unknown item and one without a product here both become "null", so item can be used
    // freely after the next line.
    const string product = item ? item->getPurchaseItemIdStr(getTheVersionType()) : "null";
    if (product == "null") return false;
    const auto* price = Player::get().getPurchaseItemPriceDataList().getPurchaseItemPriceDataByPurchaseItemID(id);
    // The Java signature is built from these argument types, so changing one of them looks for a
    // different host method. An item without a price row is sent with 0.
    return opens(tell<"purchaseItem">(product, item->itemName_Drelk, item->itemDes_Drelk,
                                      price ? price->getPurchaseItemPrice(getTheVersionType()) : 0));
}

void TovSDK::checkPay() {
    // Once the check is done, the host is not even asked whether it can pay.
    if (!Player::get().isPayCheckDone() && canPayEstimate()) tell<"checkPay">();
}

bool TovSDK::sendCode(const string& code) { return tell<"exchange">(code); }

float TovSDK::getPayAmount() { return ask<"getPayAmount">(0.0f); }
float TovSDK::getAdAmount() { return ask<"getAdAmount">(0.0f); }
bool TovSDK::canShowRemoveAd() { return ask<"canShowRemoveAd">(false); }
bool TovSDK::shouldShowAdTip() { return ask<"shouldShowAdTip">(true); }
// shouldShowAdTip() falls back to true but canShowRemoveAd() to false, so a host that knows
// neither offers nothing.
bool TovSDK::offersNoAds() { return canShowRemoveAd() && shouldShowAdTip() && !Player::get().getHaveBuyNoAD(); }
bool TovSDK::isNoAdGet() { return canPayEstimate() && ask<"isNoAdGet">(false); }

/// Whoever owns the right to see no ads loses the banner whenever one is asked for.
bool TovSDK::ownsNoAds() {
    const bool owns = Player::get().getHaveBuyNoAD();
    // refreshNoAdData() calls this function for this side effect alone.
    if (owns) hideBannerAD();
    return owns;
}
void TovSDK::refreshNoAdData() { ownsNoAds(); }

// --- price texts ---

void TovSDK::queryGoogleShop() { tell<"queryGoogleShop">(); }

std::vector<string> TovSDK::getTheGooglePriceArr() {
    std::vector<string> prices;
    std::istringstream all(ask<"getTheGooglePriceArrStr">(string()));
    // An empty entry keeps its place: "a;;b" gives three texts, so later prices do not slip to
    // another item.
    for (string price; std::getline(all, price, ';');) prices.push_back(price);
    return prices;
}

void TovSDK::refreshGooglePriceArr() {
    prices_ = getTheGooglePriceArr();
    // Set even if the list came back empty; single prices then still come from the table.
    pricesCame_ = true;
}

string TovSDK::getGooglePriceStrByPurchaseItemId(int id) const {
    // Item 1003 reads entry 2. An id below 1001 wraps to a huge number and fails the size check.
    const size_t place = static_cast<size_t>(id) - 1001;
    if (place < prices_.size() && !prices_[place].empty()) return prices_[place];
    const auto* price = Player::get().getPurchaseItemPriceDataList().getPurchaseItemPriceDataByPurchaseItemID(id);
    return price ? "$" + price->getPurchaseItemPriceStr(Edition::kGooglePlay) : "";
}

std::vector<string> TovSDK::getGooglePriceArr() const {
    std::vector<string> prices;
    for (const auto& [id, item] : Player::get().getPurchaseItemDataList().rows())
        prices.push_back(getGooglePriceStrByPurchaseItemId(id));
    return prices;
}

// --- rewarded videos ---

string TovSDK::videoTag(int placement) const {
    const auto* row = Player::get().getRewardVideoDataList().getRewardVideoDataByID(placement);
    return row ? row->adTag.of(getTheVersionType()) : "null";
}

bool TovSDK::isVideoTag(const string& tag) const {
    return std::ranges::any_of(Player::get().getRewardVideoDataList().rows(),
                               [&](const auto& row) { return videoTag(row.first) == tag; });
}

bool TovSDK::canPlayRewardAd() { return testMode || ask<"canPlayRewardAd">(true); }

bool TovSDK::canPlayVideo(int placement) {
    // In test mode, and for a place without a video, the host is not asked and the answer is true.
    const string tag = testMode ? "null" : videoTag(placement);
    return tag == "null" || ask<"hasRewardAd">(true, tag);
}

void TovSDK::playVideo(int placement) {
    if (testMode) {
        Notices::post(Notice_PlayVideo_Suc, placement);
        Player::get().addRenWuCompletNum(RenWuData::watchVideos);
        return;
    }
    const string tag = videoTag(placement);
    // True only says that the host took the request; the end comes through onPlayRewardAdCall().
    // Otherwise the failure is reported from here, so that a waiting window still gets its notice.
    if (tag != "null" && tell<"playRewardAd">(tag)) return;
    // As late as any other end, so that the window has finished starting it.
    MainQueue::post([placement] { get().onPlayRewardAdCall(false, placement); }, 0.05f);
}

void TovSDK::onPlayRewardAdCall(bool ok, int placement) {
    if (!ok) return Notices::post(Notice_PlayVideo_Fail, placement);
    // Lives until the function returns, so what listeners store during the post falls into the
    // same group as the counts.
    const Store::Together paidAndCounted;
    addPlayRewardVideoTimes();
    Notices::post(Notice_PlayVideo_Suc, placement);
    Player::get().countVideo();
}

void TovSDK::loadRewardAd() { tell<"loadRewardAd">(); }

// --- other ads ---

void TovSDK::showInterstitialAd(int placement) {
    if (ownsNoAds()) return;
    const auto* row = Player::get().getPopAdDataList().getPopAdDataByID(placement);
    if (!row) return;
    const string tag = row->adTag.of(getTheVersionType());
    const int type = row->getPlayTypeByVersionType(getTheVersionType());
    if (tag == "null") return;
    // Types other than 1 and 2 show nothing.
    if (type == 1) opens(tell<"showInterstitialAd">(tag));
    if (type == 2) opens(tell<"showInterstitialVideoAd">(tag));
}

void TovSDK::ExitAD() { opens(tell<"ExitAD">()); }
bool TovSDK::isIncludeAd() { return ask<"isIncludeAd">(true); }
void TovSDK::stopAllNotRewardAd() { tell<"stopAllNotRewardAd">(); }

void TovSDK::showBannerAD(const string& slot) {
    // For an owner, a request to show the banner hides it instead.
    if (!ownsNoAds()) tell<"showBannerAD">(slot);
}
void TovSDK::showLoadBanner() {
    if (!ownsNoAds()) tell<"showLoadBanner">();
}
void TovSDK::hideBannerAD() { tell<"hideBannerAD">(); }

bool TovSDK::HaveNativeAd(const string& slot) {
    if (!Player::get().getHaveBuyNoAD()) return ask<"hasNativeAd">(false, slot);
    // An owner is told that there is no ad, and the host is asked to hide one that may still be
    // showing.
    HideNativeAd();
    return false;
}
void TovSDK::HideNativeAd() { tell<"hideNativeAd">(); }

void TovSDK::showNativeWithRect(const string& slot, const Rect& rect) {
    if (ownsNoAds()) return;
    ShowNativeAdWithRect(slot, static_cast<int>(rect.x), static_cast<int>(rect.y), static_cast<int>(rect.width),
                         static_cast<int>(rect.height));
}

void TovSDK::ShowNativeAdWithRect(const string& slot, int x, int y, int width, int height, int) {
    const Size device = Director::deviceSize(), design = Director::windowSize();
    // Each axis has its own scale. On a device twice the design size, x 40, y 20 and 560 by 400
    // become 80, 40 and 1120 by 800.
    const float wide = device.width / design.width, high = device.height / design.height;
    const auto scaled = [](int length, float scale) { return static_cast<int>(static_cast<float>(length) * scale); };
    tell<"showNativeAd">(slot, scaled(x, wide), scaled(y, high), scaled(width, wide), scaled(height, high));
}

// --- reports ---

void TovSDK::ShowUmEvent(int id) {
    const auto* row = Player::get().getUmTokenDataList().getUmTokenDataByID(id);
    const std::vector<string> words = row ? row->getMap(getTheVersionType()) : std::vector<string>();
    // Three or more words send the first three, one or two send only the first, and a missing row
    // sends nothing.
    if (words.size() >= 3)
        tell<"UMOneventMap">(words[0], words[1], words[2]);
    else if (!words.empty())
        tell<"UMOneventId">(words[0]);
}

void TovSDK::StatisticsCustomEventADJust(int id) {
    const auto* row = Player::get().getAdjustTokenDataList().getAdjustTokenDataByID(id);
    const string token = row ? row->getAdjustToken(getTheVersionType()) : "null";
    if (token != "null") tell<"gameUiShowEvent">(token);
}

// --- photos, sharing, permissions ---

bool TovSDK::checkCanSaveImg() { return ask<"checkCanSaveImg">(false); }
string TovSDK::getCaptureImgPath() { return ask<"getCaptureImgPath">(string()); }
void TovSDK::FlushCapturePicture(const string& path) { tell<"flushCameraEnviroment">(path); }
bool TovSDK::canShowShareTip() { return ask<"canShowShareTip">(true); }
void TovSDK::share(const string& text) { opens(tell<"share">(text)); }
void TovSDK::shareToEmail(const string& picture) { opens(tell<"sendEmail">(picture)); }
void TovSDK::callCameraPermission(int kind) { opens(tell<"callCameraPermission">(kind)); }
void TovSDK::callCameraPermissionSet() { opens(tell<"callCameraPermissionSet">()); }

// --- pages and people ---

void TovSDK::gotoShopMarket() { opens(tell<"gotoShopMarket">()); }
void TovSDK::onGoToShopMarketReslut() {
    // Coming back is announced only until isWuXingDone() is true.
    if (!Player::get().isWuXingDone()) Notices::post(Notice_WuXing_Result_Suc);
}
bool TovSDK::shouldShowGengDuoJingCai() { return ask<"shouldShowGengDuoJingCai">(true); }
void TovSDK::showGengDuoJingCai() { opens(tell<"showGengDuoJingCai">()); }
void TovSDK::onAboutCall() { opens(tell<"onAboutCall">()); }
bool TovSDK::canShowKeFu() { return ask<"canShowKeFu">(false); }
// Not in the consent list, unlike canShowKeFu, so this stays false until the player agrees.
bool TovSDK::canShowqqgroup() { return ask<"canShowqqgroup">(false); }
void TovSDK::skipQQChat(const string& id) { opens(tell<"skipQQChat">(id)); }
void TovSDK::joinQQGroup(const string& key) { opens(tell<"joinQQGroup">(key)); }
void TovSDK::callPhone(const string& number) { opens(tell<"callPhone">(number)); }
void TovSDK::onQQCallResult(int code) { Notices::post(Notice_QQCALL_FAIL, code); }
bool TovSDK::isHuaWeiChannel() { return ask<"isHuaWeiChannel">(false); }
bool TovSDK::isVivoChannel() { return ask<"isVivoChannel">(false); }

// --- privacy, agreements, age rating ---

void TovSDK::showUserProtocolDetail() { opens(tell<"showUserProtocolDetail">()); }
// The host methods of this section are all in the consent list, so they work before she agrees. A
// new one has to be added there too, or it does nothing until then.
void TovSDK::showPrivacyPolicyDetail() { opens(tell<"showPrivacyPolicyDetail">()); }
void TovSDK::showChildUserProtocolDetail() { opens(tell<"showChildUserProtocolDetail">()); }
void TovSDK::showChildPrivacyPolicyDetail() { opens(tell<"showChildPrivacyPolicyDetail">()); }
void TovSDK::showPrivacyPolicy() { opens(tell<"showPrivacyPolicy">()); }
bool TovSDK::shouldShowPrivacyPolicy() { return ask<"shouldShowPrivacyPolicy">(true); }
void TovSDK::setAgreePrivacyPolicy() { tell<"setAgreePrivacyPolicy">(); }
bool TovSDK::getAgreePrivacyPolicy() { return ask<"getAgreePrivacyPolicy">(false); }
bool TovSDK::shouldShowAgeTip() { return ask<"shouldShowAgeTip">(true); }

// --- the real-name check ---

bool TovSDK::readShiMingAge() {
    const string born = Store::getText(DataSave_DrelkShiMing_Born);
    if (born.empty()) return false;
    // The birth date is saved, not the age, so the age is worked out anew at each reading:
    // "2010_6_15" becomes 2010, 6, 15 and goes to RealName::age().
    Player::get().setShiMingAge(getPlayerShiMingPlayerAge(tov::TovUtils::SplitStringToInt(born, "_")));
    return true;
}

bool TovSDK::isZhenCorrect_drelkshiming(const string& number) const { return RealName::isNumber(number); }
bool TovSDK::BirthdayIsRight(const string& number) const { return RealName::hasBirthday(number); }
int TovSDK::GetDay(int year, int month) const { return RealName::daysOf(year, month); }
std::vector<int> TovSDK::getBirthday_drelkshiming(const string& number) const { return RealName::birthday(number); }
int TovSDK::getPlayerShiMingPlayerAge(const std::vector<int>& born) const { return RealName::age(born); }
void TovSDK::onShiMingResult_drelk(bool passed) {
    Notices::post(passed ? Notice_ShiMingDrelkResult_Suc : Notice_ShiMingDrelkResult_Fail);
}

// --- rules ---

bool TovSDK::isNewUserFirstDay() {
    const SavedDay first(newUserFirstDayDate);
    // The first call saves the day, so this must come before isToday(): that day answers true and
    // later days false.
    if (!first.isSet()) first.setNow();
    return first.isToday();
}
