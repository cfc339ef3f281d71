/*
 * Decides which host methods may be called before the player agrees. HostMethod.h asks allows()
 * ahead of each call: listed names pass at once, others wait for given(). That reads the saved
 * flag first and then the host's own answer.
 */
#include "platform/Consent.h"

#include <algorithm>

#include "data/SaveKeys.h"
#include "platform/TovSDK.h"
#include "player/SavedValue.h"
#include "store/Store.h"

/// The notice and what it names, the pages that the player opens herself, which entries this channel has, and the way
/// out.
static constexpr std::string_view always[] = {"getAgreePrivacyPolicy",
                                              "setAgreePrivacyPolicy",
                                              "shouldShowPrivacyPolicy",
                                              "showPrivacyPolicy",
                                              "showPrivacyPolicyDetail",
                                              "showUserProtocolDetail",
                                              "showChildPrivacyPolicyDetail",
                                              "showChildUserProtocolDetail",
                                              "shouldShowGengDuoJingCai",
                                              "showGengDuoJingCai",
                                              "shouldShowAgeTip",
                                              "canShowKeFu",
                                              "isHuaWeiChannel",
                                              "isVivoChannel",
                                              "ExitAD"};

// Asking the host comes back through allows(). It ends there because getAgreePrivacyPolicy is in
// the list; without that entry the two would call each other endlessly.
bool Consent::given() { return eng::Store::getBool(DrelkYinSiHaveShow) || TovSDK::get().getAgreePrivacyPolicy(); }

void Consent::give() {
    firstTime(DrelkYinSiHaveShow);
    // The host is told only if it does not report agreement already.
    if (!TovSDK::get().getAgreePrivacyPolicy()) TovSDK::get().setAgreePrivacyPolicy();
}

bool Consent::allows(std::string_view method) { return std::ranges::count(always, method) > 0 || given(); }
