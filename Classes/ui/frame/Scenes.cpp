#include "ui/frame/Scenes.h"

#include "ui/UIFactory.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/TimeManager.h"

bool FrameScene::init(const char* name, WINDOW_ID window) {
    if (!Scene::init()) return false;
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
