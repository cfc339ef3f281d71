#pragma once
// The game's one gateway to the activity that hosts it.
#include <string>
#include <vector>

#include "Singleton.h"
#include "base/Geometry.h"

namespace eng {
class Node;
}

class TovSDK : public tov::Singleton<TovSDK> {
  public:
    bool isCNLanguage() const;
    int getTheVersionType() const;

    // --- ads ---
    void showInterstitialAd(int placement);
    void ExitAD();
    void hideBannerAD();
    void showLoadBanner();
    void HideNativeAd();
    bool HaveNativeAd(const std::string& slot);
    void showNativeWithRect(const std::string& slot, eng::Rect rect);
    bool IsNativeWithPop() const { return false; }
    int getBannerHeight() const { return 90; }
    void showOnLoadAd() {}
    void loadRewardAd();
    void loadIOSADS() {}
    bool HaveDevAd() const { return false; }
    void ClickDevAd() {}
    bool CanShowOptAD() const { return false; }
    void showOptAD(int /*x*/, int /*y*/, int /*width*/, int /*height*/) {}
    void hideOptAD() {}

    // --- channels ---
    bool isNetworkAvailable() const { return false; }
    bool isConnectionNetwork() const { return true; }
    bool isHuaWeiChannel() { return false; }
    bool canShowKeFu() { return false; }
    bool shouldShowGengDuoJingCai() { return true; }
    void showGengDuoJingCai();
    bool shouldShowAgeTip() { return true; }
    void showUmInit_drelk() {}
    void getShouldShowShiMing_DrelkSwitch() {}
    int getPlayerShiMingPlayerAge(const std::vector<int>& born);
    void showShiMingRenZheng_drelk2(eng::Node* /*scene*/) {}

    // --- privacy ---
    bool getAgreePrivacyPolicy() { return false; }
    void setAgreePrivacyPolicy() {}
    void showPrivacyPolicyDetail();
    void showUserProtocolDetail();
    void showChildPrivacyPolicyDetail();
    void showChildUserProtocolDetail();

    // --- reports ---
    void fireBaseEvent(const std::string& /*name*/) {}
    void StatisticsCustomEventADJust(int event);
};
