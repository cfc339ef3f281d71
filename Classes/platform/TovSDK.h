#pragma once
// The game's one gateway to the activity that hosts it, and the build's settings. Each request is a method of the host,
// called by name; a host that lacks it gets its fixed answer here, and no request ever fails. What the host answers
// later comes back through `HostReports`, always on the game's thread, and is announced by the notices below.
//
// A window that offers a video or sells something uses `Video` and `Purchase`, not the calls and notices of this class.
#include <string>
#include <vector>

#include "base/Geometry.h"
#include "basics/Singleton.h"
#include "data/Edition.h"
#include "data/Moment.h"

namespace eng {
class Node;
}
class Player;
struct PurchaseItemData;

// What the bridge announces. An id is carried as its digits.
#define NOTICE(name) inline constexpr char name[] = #name
NOTICE(Notice_PlayVideo_Suc);      // id of the placement
NOTICE(Notice_PlayVideo_Fail);     // id of the placement; also when the video never started
NOTICE(Notice_WuXing_Result_Suc);  // back from the store page
NOTICE(Notice_QQCALL_FAIL);        // the host's code
NOTICE(Notice_RequestPermissionsSuc);
NOTICE(Notice_ShiMingDrelkResult_Suc);
NOTICE(Notice_ShiMingDrelkResult_Fail);
#undef NOTICE

class TovSDK : public tov::Singleton<TovSDK> {
  public:
    // --- which game this is ---
    int getTheVersionType() const { return Edition::versionType; }
    bool isCNLanguage() const { return Edition::chinese; }
    std::string getGameLanguage() const { return "Minigames_ch/"; }  ///< the mini-games' resources
    Player* getThePlayer() const;
    /// Local time, "2021:11:22:06:10:10".
    std::string getcurrTime() const;
    /// A build switch: purchases and videos succeed at once, without the host.
    bool testMode = false;

    // --- purchases: windows sell through `Purchase` ---
    bool canPayEstimate();
    /// False for an item that this edition does not sell, and when the host can't sell at all.
    bool askStore(int purchaseItemId);
    /// Asks the store, until it has answered once in this run, what the player owns and may not have received.
    void checkPay();
    bool sendCode(const std::string& code);  ///< to the redeem service; false when the host knows none

    // --- what was paid, and the right to see no ads ---
    float getPayAmount();
    float getAdAmount();  ///< from this price on a gift pack shows the remove-ads tag
    bool canShowRemoveAd();
    bool shouldShowAdTip();
    bool isNoAdGet();
    bool offersNoAds();      ///< the game may say that purchases remove the ads, and has some
    void refreshNoAdData();  ///< hides the banner of who owns the right
    void judgePurchaseRemoveAd(int) { refreshNoAdData(); }

    // --- the store's price texts; the table's prices until they arrive and for whatever it leaves out ---
    void queryGoogleShop();
    std::vector<std::string> getTheGooglePriceArr();  ///< asks the host
    void refreshGooglePriceArr();
    std::vector<std::string> getGooglePriceArr() const;
    std::string getGooglePriceStrByPurchaseItemId(int purchaseItemId) const;
    bool isHaveGetGooglePrice() const { return pricesCame_; }

    // --- rewarded videos: windows offer them through `Video` ---
    bool canPlayRewardAd();
    bool canPlayVideo(int placement);
    bool canPlayVideo1(int placement) { return canPlayVideo(placement); }
    /// The host's name for the video of a place; "null" where this edition has none.
    std::string videoTag(int placement) const;
    bool isVideoTag(const std::string& tag) const;
    /// Ends in one of the two video notices, always later.
    void playVideo(int placement);
    void onPlayRewardAdCall(bool ok, int placement);
    void loadRewardAd();
    void addPlayRewardVideoTimes() { report(moment::videoWatched); }

    // --- other ads; who owns the right sees none of them ---
    void showInterstitialAd(int placement);
    void ExitAD();
    bool isIncludeAd();
    void stopAllNotRewardAd();
    void showBannerAD(const std::string& slot);
    void showLoadBanner();
    void hideBannerAD();
    int getBannerHeight() const { return 90; }
    bool HaveNativeAd(const std::string& slot);
    void HideNativeAd();
    /// In design units from the top-left corner of the screen.
    void showNativeWithRect(const std::string& slot, const eng::Rect& rect);
    void ShowNativeAdWithRect(const std::string& slot, int x, int y, int width, int height, int unused = 0);

    // --- what is reported about play; `report` calls them, see data/Moment.h ---
    void ShowUmEvent(int id);
    void StatisticsCustomEventADJust(int id);
    void fireBaseEvent(const std::string&) {}
    void fireBaseEvent1(const std::string&, const std::string&) {}

    /// Asked when the player leaves the game: whether it has just opened what she leaves it for, an ad, a page, the
    /// store. Her return from there is none that an ad welcomes.
    bool sentAway();

    // --- photos, sharing, permissions ---
    bool checkCanSaveImg();
    std::string getCaptureImgPath();
    void FlushCapturePicture(const std::string& path);
    bool canShowShareTip();
    void share(const std::string& text);
    void shareToEmail(const std::string& picture);
    void callCameraPermission(int kind);
    void callCameraPermissionSet();

    // --- pages and people ---
    void gotoShopMarket();
    void onGoToShopMarketReslut();
    bool canShowshowMarket() const { return true; }
    bool shouldShowGengDuoJingCai();
    void showGengDuoJingCai();  ///< more games
    void onAboutCall();
    bool canShowKeFu();
    bool canShowqqgroup();
    void skipQQChat(const std::string& id);
    void joinQQGroup(const std::string& key);
    void callPhone(const std::string& number);
    void onQQCallResult(int code);
    bool isHuaWeiChannel();
    bool isVivoChannel();

    // --- privacy, agreements, age rating ---
    void showUserProtocolDetail();
    void showPrivacyPolicyDetail();
    void showChildUserProtocolDetail();
    void showChildPrivacyPolicyDetail();
    void showPrivacyPolicy();
    bool shouldShowPrivacyPolicy();
    void setAgreePrivacyPolicy();
    bool getAgreePrivacyPolicy();
    bool shouldShowAgeTip();
    void showUmInit_drelk() {}
    void showYinSi_drelk() {}

    // --- the channel's real-name check (shiming); its rules for numbers and dates are in `RealName` ---
    bool shouldShowShiMing_Drelk() const { return realName_; }
    void setShouldShowShiMing_DrelkSwitch(bool on) { realName_ = on; }
    void getShouldShowShiMing_DrelkSwitch() { realName_ = false; }
    bool readShiMingAge();  ///< of a player who has passed the check; false for others
    void showShiMingRenZheng_drelk2(eng::Node*) {}
    bool isZhenCorrect_drelkshiming(const std::string& number) const;
    bool BirthdayIsRight(const std::string& number) const;
    int GetDay(int year, int month) const;
    std::vector<int> getBirthday_drelkshiming(const std::string& number) const;
    int getPlayerShiMingPlayerAge(const std::vector<int>& born) const;
    bool IsCanPlayGame_drelkshiming() const { return true; }
    bool showShiMingCanNotPay_drelk(int) const { return false; }
    /// Exactly one answer follows, through `onShiMingResult_drelk`. No service is connected in this build.
    void sentToShiMing_drelk(const std::string&, const std::string&, const std::string&) {}
    std::string getShiMingAI_drelk() const { return ""; }
    void onShiMingResult_drelk(bool passed);
    void sendShiMingUm(const std::string&) {}
    void exitGame() {}

    // --- rules that the bridge answers by itself ---
    bool isNewUserFirstDay();

    // --- fixed in this build ---
    int getSwitchValue(const std::string&) const { return 1; }
    std::string getFireBaseRmoteConfigValue(const std::string&, const std::string& absent) const { return absent; }
    void onRemoteConfigNetSucCall() {}
    bool isConnectionNetwork() const { return true; }
    bool isNetworkAvailable() const { return false; }
    bool isHuoDongTime(int season) const { return season == 1 && Edition::springFestival; }
    bool isWanShengJieTime() const { return false; }
    bool isPhone() const { return false; }
    bool isPhoneX() const { return false; }
    bool isBillingSetupOK() const { return true; }
    bool CanShowOptAD() const { return false; }
    bool HaveDevAd() const { return false; }
    bool IsNativeWithPop() const { return false; }
    bool isFirstOpenGameDay() const { return false; }
    bool isGuoNeiDuiHuanFulimaTrue() const { return false; }

    // --- steps that only the services of other builds fill in ---
    void restoreIap() {}
    void onRestoreCall(int) {}
    void addBuyItemSucTimes() {}
    void onPlaySucCall_drelkshiming(const PurchaseItemData*) {}
    void rewardVideoSucCall(const std::string&) {}
    void rewardVideoFinishCall(int) {}
    void rewardVideoNewAddUserShowSave() {}
    void showOptAD(int, int, int, int) {}
    void hideOptAD() {}
    void ClickDevAd() {}
    void showOnLoadAd() {}
    void loadIOSADS() {}
    void splashHaveOver() {}
    void showAtt() {}
    void cannotshare() {}
    void setReYunEvent(const std::string&) {}
    void initUM_Drelk_Ios() {}
    void judgeFBgenzong() {}
    void createFireBaseTestCrash() {}

  private:
    friend class tov::Singleton<TovSDK>;
    TovSDK() = default;

    bool opens(bool asked);  ///< notes it for `sentAway`
    bool ownsNoAds();

    std::vector<std::string> prices_;
    bool pricesCame_ = false;
    double opened_ = -1e9;
    bool realName_ = true;
};
