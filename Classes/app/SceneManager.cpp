/*
 * Swaps scenes and, within the game scene, main forms, and keeps in `curSceneId`, `curGameFormId`
 * and `curScene` what is up now. Those three decide what nearly everything else here does: the
 * clock exists only in the game scene, music follows the current screen, and a mini-game's prize
 * depends on the scene below it. A change of main form runs in two steps: `switchTo` notes the
 * target and puts up the loading form, which later calls `onGameGoToGameForm` with it.
 */
#include "app/SceneManager.h"

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "app/Scenes.h"
#include "app/SoundManage.h"
#include "app/TimeController.h"
#include "app/TimeManager.h"
#include "data/Edition.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "draw/Texture.h"
#include "minigames/MiniGTools.h"
#include "minigames/MiniGame.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "store/Files.h"
#include "time/Schedule.h"
#include "ui/Hud.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"
#include "ui/RoomForm.h"
#include "ui/Tell.h"
#include "ui/TipMoveUpForm.h"
#include "ui/UIFactory.h"

using namespace eng;
using W = WINDOW_ID;

// Marks the one main form among the game scene's children. `onGameGoToGameForm` removes whatever
// carries it, so no other child of that scene may use this number.
constexpr int mainFormTag = 10000;

// --- start-up and scenes ---

void SceneManager::onGameInit() {
    // Comes before `onStartGame`, whose first scene already loads its files.
    Files::addSearchPath("res");
    TimeManager::rememberDay();
    onStartGame();
    installMinigameHooks();
}

void SceneManager::onStartGame() {
    if (Edition::isStore()) {
        onStatusChanged(ESceneID::home);
    } else if (Edition::isChannel()) {
        // Set directly, without `onStatusChanged`: `curSceneId` stays `none`, so the later request
        // for home is not taken for a repeat.
        Director::replace(ShapScene::create());
    }
}

void SceneManager::onStatusChanged(ESceneID id) {
    // Asking for the scene that is already up neither rebuilds nor restarts it.
    if (id == curSceneId) return;
    gamePaused = false;  // what paused was the old scene's clock
    switch (id) {
        case ESceneID::game: curScene = makeGameScene(); break;
        case ESceneID::home: curScene = HomeScene::create(); break;
        case ESceneID::load: curScene = LoadScene::create(); break;
        default: break;
    }
    // Written only after the new scene is built. While `makeGameScene` runs, `inGameScene` is
    // therefore still false, and a form asking for the clock in its `init` gets null.
    curSceneId = id;
    if (curScene && id != ESceneID::none) Director::replace(curScene);
}

// The game begins in the dress room, which is built while the old scene still runs.
Scene* SceneManager::makeGameScene() {
    GameScene* scene = GameScene::create();
    // Set before the form is built, so that its `init` already reads the dress room as current.
    curGameFormId = EGameFormId::dressRoom;
    Form* form = UIFactory::show(W::DressForm);
    if (!form) return nullptr;
    // With the tag, the first change of main form finds this one and takes it away.
    scene->addChild(form, form->z(), mainFormTag);
    return scene;
}

bool SceneManager::inGameScene() const {
    // The name, given in `GameScene::init`, backs the cast in `getTimeManager`; rename the scene
    // in both places or the clock disappears for everyone.
    return curSceneId == ESceneID::game && curScene && curScene->name() == "GameScene";
}

void SceneManager::sceneGone(Scene* scene) {
    // A replaced scene may die when `curScene` already points to its successor, which must stay.
    // Only the death of the current one clears the pointer, so that it doesn't dangle.
    if (scene == curScene) curScene = nullptr;
    removeUnusedTextures();
}

void SceneManager::onGameGoToGameForm(EGameFormId id) {
    if (!inGameScene() || id == curGameFormId) return;
    // The old form goes before the new one is built, so the scene never holds two main forms under
    // one tag.
    if (Node* old = curScene->childByTag(mainFormTag)) old->removeFromParent();
    curGameFormId = id;
    Form* form = nullptr;
    switch (id) {
        case EGameFormId::loading: form = UIFactory::show(W::LoadForm); break;
        case EGameFormId::garden: form = UIFactory::show(W::LandControlForm); break;
        case EGameFormId::dressRoom: form = UIFactory::show(W::DressForm); break;
        // Leaves the game scene altogether. `curGameFormId` stays at `home` until `makeGameScene`
        // sets the dress room again.
        case EGameFormId::home: return onStatusChanged(ESceneID::home);
        case EGameFormId::none: break;
    }
    if (form) curScene->addChild(form, form->z(), mainFormTag);
}

void SceneManager::switchTo(EGameFormId next) {
    // From the dress room, `switchTo(garden)` puts up the loading form, which asks for the garden
    // three seconds later. A second call during that time only changes the target, because the
    // loading form is already current.
    nextGameFormId = next;
    onGameGoToGameForm(EGameFormId::loading);
}

void SceneManager::removeUnusedTextures() {
    // Sprite frames go first, as they hold on to their textures. The textures follow a moment
    // later, when nodes being removed right now have let go of theirs.
    SpriteSheets::removeUnusedFrames();
    Schedule::after(this, "SCHEDULE_CLEAR", 0.02f, [] { Texture::removeUnused(); });
}

// --- the background ---

void SceneManager::onGamePauseCall() {
    // The flag makes repeated pauses count once, and the scene test ensures that the clock asked
    // for below isn't null.
    if (gamePaused || !inGameScene()) return;
    getTimeManager()->pauseTime();
    UIManager::tell({W::DressForm, W::LandControlForm}, &Form::onGamePauseCall);
    gamePaused = true;
}

void SceneManager::onGameResumeCall() {
    // Resumes only what was paused in this same scene: `onStatusChanged` clears the flag, so a
    // resume after a change of scene leaves the new clock alone.
    if (!gamePaused || !inGameScene()) return;
    getTimeManager()->resumeTime();
    UIManager::tell({W::DressForm, W::LandControlForm, W::ShopForm}, &Form::onGameResumeCall);
    gamePaused = false;
}

// --- the clock ---

TimeManager* SceneManager::getTimeManager() const {
    return inGameScene() ? static_cast<GameScene*>(curScene)->getTimeManager() : nullptr;
}

void SceneManager::addTimeControl(TimeController* controller) {
    if (TimeManager* time = getTimeManager()) time->insertController(controller);
}

void SceneManager::removeTimeControl(TimeController* controller) {
    if (TimeManager* time = getTimeManager()) time->removeController(controller);
}

int SceneManager::getTimeOnLineTime() const {
    TimeManager* time = getTimeManager();
    return time ? time->getOnLineTime() : 0;
}

void SceneManager::setBoxTimeUpdateNum(int value) {
    if (TimeManager* time = getTimeManager()) time->boxTimeUpdateNum = value;
}

int SceneManager::getBoxTimeUpdateNum() const {
    TimeManager* time = getTimeManager();
    return time ? time->boxTimeUpdateNum : 0;
}

// --- effects ---

void SceneManager::showTipMoveUp(const std::string& text) {
    if (auto* toasts = UIManager::find<TipMoveUpForm>()) toasts->showMessage(text);
}

void SceneManager::showShiYi2021Tip() {
    if (auto* toasts = UIManager::find<TipMoveUpForm>()) toasts->showShiYi2021Tip();
}

void SceneManager::showSD2021MoveUpTip() {
    if (auto* toasts = UIManager::find<TipMoveUpForm>()) toasts->showSD2021MoveUpTip();
}

void SceneManager::showAddJbAnim(int amount, Vec2 from) {
    if (Hud* hud = Hud::current()) hud->showAddJbForm(amount, from);
}

void SceneManager::showAddZuanShiAnim(int amount, Vec2 from) {
    if (Hud* hud = Hud::current()) hud->showAddZuanShiForm(amount, from);
}

void SceneManager::judgeShouldShowBianYi() {
    // Without the garden's window `findForm` has nothing to give, the cast yields null, and
    // nothing is shown.
    if (auto* garden = dynamic_cast<RoomForm*>(UIManager::findForm(W::LandControlForm))) garden->showPlantBianYi();
}

void SceneManager::showColItemInfoPage(int kind, int id) { UIFactory::open(W::CollectItemInfoForm, {kind, id}); }

void SceneManager::addRewardBgAnim(Node* parent) {
    parent->addChild(Layout::loadPlaying("res/ui/item/RewardBgAnim.csb", "bgAnim", true));
}

void SceneManager::addTitleBgAnim(Node* parent, int type) {
    const char* const banners[] = {"shezhi", "gongxibiaoti", "shangdianbiaoti"};
    // Types count from 1, the array from 0: type 2 takes `banners[1]` and loads
    // `gongxibiaoti.json` with its `.atlas`. The test must stay ahead of that read.
    if (type < 1 || type > 3) return;
    const std::string file = std::string("res/spine/biaoti/") + banners[type - 1];
    Skeleton* banner = Skeleton::create(file + ".json", file + ".atlas");
    banner->play("idle", true);
    parent->addChild(banner);
}

void SceneManager::showBoxSelectForm(int kind) {
    MainForm* host = MainForm::current();
    if (!host) return;
    // The wait runs as an action on the main form. Kind 2 is what `onMinigameResult` asks for;
    // only then does the scene's music start, half a second after the box opens.
    host->run(act::sequence(act::delay(0.05f), act::call([this, kind] {
                                Form* box = UIFactory::open(W::BoxSelectForm, {kind});
                                if (!box || kind != 2) return;
                                box->run(act::sequence(act::delay(0.5f), act::call([this] { playSceneMusic(); })));
                            })));
}

void SceneManager::playSceneMusic() {
    SoundManage& sound = SoundManage::get();
    // Stops first, so the load scene and the loading form, which have no track here, stay silent.
    sound.stopMusic();
    if (curSceneId == ESceneID::home) sound.playMusic(RES_SOUND_ID::start_bgm);
    if (curSceneId != ESceneID::game) return;
    if (curGameFormId == EGameFormId::garden) sound.playMusic(RES_SOUND_ID::garden_bgm);
    if (curGameFormId == EGameFormId::dressRoom) sound.playMusic(RES_SOUND_ID::fitting_bgm);
}

// --- mini-games ---

// Native ads and the pause between two ads belong to the first edition alone; it is asked each time.
void SceneManager::installMinigameHooks() {
    MiniGTools& games = MiniGTools::getInstance();
    TovSDK* sdk = &TovSDK::get();
    const auto first = [] { return Edition::versionType == Edition::kGooglePlay; };
    games.isSoundEnabledHook = [] { return SoundManage::get().isSoundOn(); };
    games.showNativeAdHook = [sdk, first](Rect place, int) {
        if (first()) sdk->showNativeWithRect("main", place);
    };
    games.hideNativeAdHook = [sdk] { sdk->HideNativeAd(); };
    games.isNativeAdLoadedHook = [sdk, first] { return first() && sdk->HaveNativeAd("main"); };
    // True only in the first edition while `IsNativeWithPop` says no; in other editions the answer
    // is false whatever the SDK says.
    games.isRejectPopAndNativeHook = [sdk, first] { return first() && !sdk->IsNativeWithPop(); };
    games.showNormalPopAdHook = [sdk] { sdk->showInterstitialAd(ad::miniGameRests); };
    games.isShowRandomPopAvailableHook = [] { return false; };
}

void SceneManager::gotoMinigame() {
    TovSDK::get().HideNativeAd();
    TovSDK::get().hideBannerAD();
    TovSDK::get().hideOptAD();
    Scene* games = MiniGame::loadMiniGame(true);
    if (!games) return;
    // Pushed, not replaced: the scene below stays alive, and `curScene` and `curSceneId` still
    // describe it when the result arrives.
    Director::push(games);
    SoundManage::get().stopMusic();
    MiniGTools::getInstance().SetResultCallback([this](int result) { onMinigameResult(result); });
}

// The mini-game still covers the scene that gets the reward.
void SceneManager::onMinigameResult(int result) {
    TovSDK::get().HideNativeAd();
    TovSDK::get().hideBannerAD();
    // A result of 1 brings the box in the game scene and 50 coins at home; any other result only
    // restores the music.
    if (result == 1 && inGameScene()) {
        showBoxSelectForm(2);
        TovSDK::get().showInterstitialAd(ad::miniGameOpens);
    } else if (result == 1 && curSceneId == ESceneID::home) {
        Earn::coins(50);
        Tell::money(REWARD_COINS, 50);
    }
    // Runs for every result, since `gotoMinigame` stopped the music.
    Schedule::after(this, "MUSIC_RETURN", 0.5f, [this] { playSceneMusic(); });
}
