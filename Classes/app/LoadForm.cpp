/*
 * Fills the pause between two screens: counts towards an ad, shows a picture with a moving
 * caption, frees old textures and draws the coming screen's pictures ahead. `init` sets this going
 * on timers, and after three seconds `completeLoadCall` hands control back to `SceneManager`.
 * Where to go is read from its `nextSceneId` or `nextGameFormId`, so the caller must have written
 * them by then.
 */
#include "app/LoadForm.h"

#include "action/Action.h"
#include "app/HomeForm.h"
#include "basics/TovLayout.h"
#include "basics/TovUtils.h"
#include "data/Edition.h"
#include "data/TextTables.h"
#include "data/VideoId.h"
#include "garden/LandForm.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "ui/Layout.h"
#include "ui/frame/SceneManager.h"
#include "wardrobe/DressForm.h"

using namespace eng;

bool LoadForm::init() {
    if (!Form::init()) return false;
    countForAd();
    if (!load("load/Load.csb")) return false;
    TovLayout::setRelativePos(node("Panel_paper"), TovAlignment::bottomLeft, ETovScale::both);
    showPicture();
    TovLayout::setRelativePos(node("loadWordNode"), TovAlignment::bottomCentre);
    playCaption();
    SceneManager::get().removeUnusedTextures();  // what was before makes room for what comes
    // The clean-up above drops textures 0.02 s from now. Drawing ahead at 0.1 s comes after it;
    // earlier, the new pictures could be thrown out as unused.
    after(0.1f, drawAhead);
    after(3, [this] { completeLoadCall(); });
    if (Edition::isAndroidChannel()) run(act::sequence(act::delay(0.5f), act::call([this] { showAds(); })));
    return true;
}

// This form's large picture goes out of use with it, so a second clean-up is asked for on the way
// out.
LoadForm::~LoadForm() { SceneManager::get().removeUnusedTextures(); }

// An interstitial at each fifth loading screen, not while the newcomer is guided.
void LoadForm::countForAd() {
    Player& player = Player::get();
    // Returns before the count, so loading screens seen during the guide don't bring the ad
    // nearer.
    if (player.isYinDaoRunning()) return;
    const int count = player.getLoadCount() + 1;
    // With an interval of 5, a stored 3 becomes 4 and is kept; a stored 4 becomes 5, shows the ad
    // and stores 0. With `>=`, an interval lowered below the stored count still triggers.
    const bool due = count >= player.getLoadAdInterval();
    player.setLoadCount(due ? 0 : count);
    if (due) TovSDK::get().showInterstitialAd(ad::loading);
}

void LoadForm::showPicture() {
    ImageView* picture = image("Image_bg");
    TovLayout::setRelativePos(picture, TovAlignment::centre);
    const auto rows = Player::get().getLoadDataList().getLoadTypeIdsByType(LOAD_BACKGROUND);
    // Without rows the layout's own picture stays, and no chance is drawn from an empty list.
    if (rows.empty()) return;
    const LoadData* row = rows[static_cast<std::size_t>(tov::TovUtils::idleChance(static_cast<int>(rows.size())))];
    // For row 2 the path in the table is ignored; changing it there has no effect.
    const std::string path = row->id == 2 ? "res/pic/load/bg_load_06.jpg" : row->resPath.text();
    TovLayout::fillScreen(picture, path);
}

/// Whatever comes next finds its large pictures drawn.
void LoadForm::drawAhead() {
    const SceneManager& scenes = SceneManager::get();
    // Outside the game scene the dress room is drawn, since `makeGameScene` begins there.
    if (scenes.curSceneId != ESceneID::game) return DressForm::drawAhead();
    switch (scenes.nextGameFormId) {
        case EGameFormId::garden: return LandForm::drawAhead();
        case EGameFormId::home: return HomeForm::drawAhead();
        default: return DressForm::drawAhead();
    }
}

void LoadForm::playCaption() {
    Timeline* caption = Layout::timeline("res/ui/load/Load.csb");
    root()->run(caption);
    if (Edition::isStore()) caption->play(Edition::chinese ? "loadAnim_cn" : "loadAnim_en", true);
    if (Edition::isChannel()) caption->play("loadAnim_en", true);
}

void LoadForm::showAds() {
    TovSDK& sdk = TovSDK::get();
    // Centres the 560 wide ad: 280 is its half, and the cast drops a fraction. A window 1335 wide
    // gives 667.5 - 280 = 387.5, so 387.
    const float left = static_cast<float>(static_cast<int>(Director::windowSize().width / 2 - 280));
    if (sdk.HaveNativeAd("loading")) sdk.showNativeWithRect("loading", {left, 20, 560, 400});
    sdk.showLoadBanner();
}

void LoadForm::completeLoadCall() {
    TovSDK::get().HideNativeAd();
    TovSDK::get().hideBannerAD();
    SceneManager& scenes = SceneManager::get();
    // The call below may take this very form off the scene, so nothing here may use its members
    // afterwards.
    if (scenes.curSceneId == ESceneID::load)
        scenes.onStatusChanged(scenes.nextSceneId);
    else if (scenes.curSceneId == ESceneID::game)
        scenes.onGameGoToGameForm(scenes.nextGameFormId);
}
