#pragma once
// The game's one gateway to the activity that hosts it.
#include "Singleton.h"

class TovSDK : public tov::Singleton<TovSDK> {
  public:
    bool isCNLanguage() const { return true; }
    int getTheVersionType() const { return 2; }
    void showInterstitialAd(int placement);
    void ExitAD();
};
