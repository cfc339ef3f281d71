#pragma once
// The one door between the mini-games and the rest of the game. The mini-games know nobody outside: `SceneManager`
// fills these hooks at start-up, and hears of the result through the callback. An empty hook does nothing and answers
// false.
#include <functional>

#include "base/Geometry.h"

class MiniGTools {
  public:
    static MiniGTools& getInstance();

    /// 1: a game was left with its target reached; 0: without; 2: none was played. Called once for each visit.
    void SetResultCallback(std::function<void(int result)> call) { resultCallback = std::move(call); }
    /// The only way back: tells the result and uncovers the scene below.
    void returnGameMainScene(int result);

    using Hook = std::function<void()>;
    using Question = std::function<bool()>;
    Question isSoundEnabledHook;
    // Ads: native ones in a place on the screen, interstitials ("pop").
    Question isNativeAdLoadedHook, isRejectPopAndNativeHook, isShowRandomPopAvailableHook;
    std::function<void(eng::Rect place, int)> showNativeAdHook;
    Hook hideNativeAdHook, showLoadingNativeAdHook;
    Hook showPop1Hook, showPop2Hook, showPop2ConfirmHook, showNormalPopAdHook, hidePopAdHook;

  private:
    std::function<void(int result)> resultCallback;
};
