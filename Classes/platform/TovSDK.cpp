#include "platform/TovSDK.h"

#include "data/Edition.h"
#include "ui/Pending.h"

bool TovSDK::isCNLanguage() const { return Edition::chinese; }
int TovSDK::getTheVersionType() const { return Edition::versionType; }

void TovSDK::showInterstitialAd(int) { Pending::service("TovSDK::showInterstitialAd"); }
void TovSDK::ExitAD() { Pending::service("TovSDK::ExitAD"); }
void TovSDK::hideBannerAD() { Pending::service("TovSDK::hideBannerAD"); }
void TovSDK::showLoadBanner() { Pending::service("TovSDK::showLoadBanner"); }
void TovSDK::HideNativeAd() { Pending::service("TovSDK::HideNativeAd"); }
bool TovSDK::HaveNativeAd(const std::string&) { return false; }
void TovSDK::showNativeWithRect(const std::string&, eng::Rect) { Pending::service("TovSDK::showNativeWithRect"); }
void TovSDK::loadRewardAd() { Pending::service("TovSDK::loadRewardAd"); }
void TovSDK::showGengDuoJingCai() { Pending::service("TovSDK::showGengDuoJingCai"); }
int TovSDK::getPlayerShiMingPlayerAge(const std::vector<int>&) { return -1; }
void TovSDK::showPrivacyPolicyDetail() { Pending::service("TovSDK::showPrivacyPolicyDetail"); }
void TovSDK::showUserProtocolDetail() { Pending::service("TovSDK::showUserProtocolDetail"); }
void TovSDK::showChildPrivacyPolicyDetail() { Pending::service("TovSDK::showChildPrivacyPolicyDetail"); }
void TovSDK::showChildUserProtocolDetail() { Pending::service("TovSDK::showChildUserProtocolDetail"); }
void TovSDK::StatisticsCustomEventADJust(int) { Pending::service("TovSDK::StatisticsCustomEventADJust"); }
