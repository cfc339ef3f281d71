/*
 * Ties the mini-games to the main game: `installHooks` fills the hooks of `MiniGTools`, and
 * `gotoMinigame` pushes the loading scene and registers for the result. The reward is given in
 * `win`, when the hook runs; `onMinigameResult` gives none, it only shows an ad or tells of the
 * coins and brings the music back. Both ask `inGameScene`, so what is told matches what was given.
 */
#include "minigames/MiniGameVisit.h"

#include <algorithm>

#include "data/Edition.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "minigames/MiniGTools.h"
#include "minigames/MiniGame.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/GiftBoxes.h"
#include "scene/Director.h"
#include "time/Schedule.h"
#include "ui/Tell.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

static constexpr int kCoinsAtHome = 50;

// Native ads and the pause between two ads belong to the first edition alone; it is asked each time.
void MiniGameVisit::installHooks() {
    MiniGTools& games = MiniGTools::getInstance();
    TovSDK* sdk = &TovSDK::get();
    const auto first = [] { return Edition::versionType == Edition::kGooglePlay; };
    games.isSoundEnabledHook = [] { return SoundManage::get().isSoundOn(); };
    games.showNativeAdHook = [sdk, first](Rect place, int) {
        if (first()) sdk->showNativeWithRect("main", place);
    };
    games.hideNativeAdHook = [sdk] { sdk->HideNativeAd(); };
    games.isNativeAdLoadedHook = [sdk, first] { return first() && sdk->HaveNativeAd("main"); };
    games.isRejectPopAndNativeHook = [sdk, first] { return first() && !sdk->IsNativeWithPop(); };
    games.showNormalPopAdHook = [sdk] { sdk->showInterstitialAd(ad::miniGameRests); };
    games.isShowRandomPopAvailableHook = [] { return false; };
    games.wonHook = win;
}

void MiniGameVisit::gotoMinigame() {
    TovSDK::get().HideNativeAd();
    TovSDK::get().hideBannerAD();
    TovSDK::get().hideOptAD();
    Scene* games = MiniGame::loadMiniGame(true);
    if (!games) return;
    Director::push(games);
    SoundManage::get().stopMusic();
    // This also reopens the way back. Without it the flag from the last visit would still be set,
    // and `returnGameMainScene` would do nothing.
    MiniGTools::getInstance().SetResultCallback(onMinigameResult);
}

// The box is opened in the room, which asks for it.
void MiniGameVisit::win() {
    if (!SceneManager::get().inGameScene()) return Earn::coins(kCoinsAtHome);
    GiftBoxes boxes;
    // With the number of boxes already at `most`, a further win leaves it there.
    boxes.won.set(std::min(GiftBoxes::most, boxes.won + 1));
}

// The mini-game still covers the scene that gets the reward.
void MiniGameVisit::onMinigameResult(int result) {
    TovSDK::get().HideNativeAd();
    TovSDK::get().hideBannerAD();
    SceneManager& scenes = SceneManager::get();
    if (result == 1 && scenes.inGameScene())
        TovSDK::get().showInterstitialAd(ad::miniGameOpens);
    else if (result == 1)
        Tell::money(REWARD_COINS, kCoinsAtHome);
    // Runs for each result, 0 and 2 as well, because `gotoMinigame` stopped the music whatever
    // came of the visit.
    Schedule::after(&scenes, "MUSIC_RETURN", 0.5f, [&scenes] { scenes.playSceneMusic(); });
}
