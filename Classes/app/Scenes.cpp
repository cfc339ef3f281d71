/*
 * Builds a scene around at most one window and tells `SceneManager` when it dies, so that no
 * pointer to it remains; the game scene adds the clock.
 */
#include "app/Scenes.h"

#include "app/SceneManager.h"
#include "app/TimeManager.h"
#include "ui/UIFactory.h"

bool FrameScene::init(const char* name, WINDOW_ID window) {
    if (!Scene::init()) return false;
    // `SceneManager::inGameScene` compares this name.
    setName(name);
    if (window == WINDOW_ID::none) return true;
    if (Form* form = UIFactory::show(window)) addChild(form);
    return true;
}

FrameScene::~FrameScene() { SceneManager::get().sceneGone(this); }

bool GameScene::init() {
    if (!FrameScene::init("GameScene")) return false;
    timeManager = TimeManager::create();
    addChild(timeManager);
    return true;
}
