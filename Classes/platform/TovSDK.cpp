#include "platform/TovSDK.h"

#include "ui/Pending.h"

void TovSDK::showInterstitialAd(int) { Pending::service("TovSDK::showInterstitialAd"); }
void TovSDK::ExitAD() { Pending::service("TovSDK::ExitAD"); }
