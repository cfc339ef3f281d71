/*
 * Holds the current scene and main form and carries out the changes between them.
 * `onStatusChanged` replaces the whole scene, while `onGameGoToGameForm` swaps the one form that
 * hangs in the game scene under a fixed tag. `switchTo` stores the goal and brings up the loading
 * form, which later asks for that goal. Pause, resume and the clock work only in the game scene,
 * which `inGameScene` checks for them.
 */
#include "ui/frame/SceneManager.h"

#include "data/Edition.h"
#include "draw/Texture.h"
#include "scene/Director.h"
#include "time/Schedule.h"
#include "ui/UIFactory.h"
#include "ui/frame/Scenes.h"
#include "ui/frame/SoundManage.h"
#include "ui/frame/TimeManager.h"

using namespace eng;
using W = WINDOW_ID;

constexpr int kMainFormTag = 10000;

// --- scenes ---

void SceneManager::onStartGame() {
    if (Edition::isStore()) {
        onStatusChanged(ESceneID::home);
    } else if (Edition::isChannel()) {
        // This start leaves `curSceneId` and `curScene` as they are, so a later change to home
        // isn't taken for a repeat.
        Director::replace(ShapScene::create());
    }
}

void SceneManager::onStatusChanged(ESceneID id) {
    if (id == curSceneId) return;
    gamePaused = false;  // what paused was the old scene's clock
    switch (id) {
        case ESceneID::game: curScene = makeGameScene(); break;
        case ESceneID::home: curScene = HomeScene::create(); break;
        case ESceneID::load: curScene = LoadScene::create(); break;
        default: break;
    }
    // Written only after the building, so `curSceneId` still names the old scene while the new one
    // is made.
    curSceneId = id;
    if (curScene && id != ESceneID::none) Director::replace(curScene);
}

// The game begins in the dress room, which is built while the old scene still runs.
Scene* SceneManager::makeGameScene() {
    GameScene* scene = GameScene::create();
    curGameFormId = EGameFormId::dressRoom;
    // `show` and not `open`, since this is itself the main form on which `open` would put a
    // window.
    Form* form = UIFactory::show(W::DressForm);
    if (!form) return nullptr;
    scene->addChild(form, form->z(), kMainFormTag);
    return scene;
}

bool SceneManager::inGameScene() const {
    return curSceneId == ESceneID::game && curScene && curScene->name() == "GameScene";
}

void SceneManager::sceneGone(Scene* scene) {
    // When a scene is replaced, `curScene` already points to its successor by the time the old one
    // dies, and that pointer must survive.
    if (scene == curScene) curScene = nullptr;
    removeUnusedTextures();
}

void SceneManager::onGameGoToGameForm(EGameFormId id) {
    if (!inGameScene() || id == curGameFormId) return;
    // The old form goes first, as the new one takes over its tag and the next change finds its
    // form by that.
    if (Node* old = curScene->childByTag(kMainFormTag)) old->removeFromParent();
    curGameFormId = id;
    Form* form = nullptr;
    switch (id) {
        case EGameFormId::loading: form = UIFactory::show(W::LoadForm); break;
        case EGameFormId::garden: form = UIFactory::show(W::LandControlForm); break;
        case EGameFormId::dressRoom: form = UIFactory::show(W::DressForm); break;
        // `curGameFormId` stays at home until `makeGameScene` sets it to the dress room again.
        case EGameFormId::home: return onStatusChanged(ESceneID::home);
        case EGameFormId::none: break;
    }
    if (form) curScene->addChild(form, form->z(), kMainFormTag);
}

void SceneManager::switchTo(EGameFormId next) {
    // Must be set before the loading form is made in the next line, as that form reads its goal
    // from here.
    nextGameFormId = next;
    onGameGoToGameForm(EGameFormId::loading);
}

void SceneManager::removeUnusedTextures() {
    // Frames go before textures, since a texture that a frame still holds counts as used.
    SpriteSheets::removeUnusedFrames();
    Schedule::after(this, "SCHEDULE_CLEAR", 0.02f, [] { Texture::removeUnused(); });
}

// --- the background ---

void SceneManager::onGamePauseCall() {
    // A repeated pause ends here, so the clock stops once for each resume; the check also ensures
    // that `getTimeManager` isn't null below.
    if (gamePaused || !inGameScene()) return;
    getTimeManager()->pauseTime();
    UIManager::tell({W::DressForm, W::LandControlForm}, &Form::onGamePauseCall);
    gamePaused = true;
}

void SceneManager::onGameResumeCall() {
    if (!gamePaused || !inGameScene()) return;
    getTimeManager()->resumeTime();
    // The shop hears only of the return, not of the pause.
    UIManager::tell({W::DressForm, W::LandControlForm, W::ShopForm}, &Form::onGameResumeCall);
    gamePaused = false;
}

TimeManager* SceneManager::getTimeManager() const {
    // The cast relies on `inGameScene`, which checks the id, the pointer and the scene's name.
    return inGameScene() ? static_cast<GameScene*>(curScene)->getTimeManager() : nullptr;
}

void SceneManager::playSceneMusic() {
    SoundManage& sound = SoundManage::get();
    // Stopped in any case, so the load scene and the loading form stay without music.
    sound.stopMusic();
    if (curSceneId == ESceneID::home) sound.playMusic(RES_SOUND_ID::start_bgm);
    if (curSceneId != ESceneID::game) return;
    if (curGameFormId == EGameFormId::garden) sound.playMusic(RES_SOUND_ID::garden_bgm);
    if (curGameFormId == EGameFormId::dressRoom) sound.playMusic(RES_SOUND_ID::fitting_bgm);
}
