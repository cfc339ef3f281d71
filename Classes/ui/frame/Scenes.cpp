/*
 * Sets up the game's scenes: init() stores the window id before fitWindow() builds that window,
 * and the destructor reports to SceneManager.
 */
#include "ui/frame/Scenes.h"

#include "basics/TovLayout.h"
#include "ui/UIFactory.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/TimeManager.h"

bool FrameScene::init(const char* name, WINDOW_ID window) {
    if (!Scene::init()) return false;
    setName(name);
    window_ = window;
    fitWindow();
    return true;
}

void FrameScene::fitWindow() {
    TovLayout::fitWindow();
    // GameScene passes no window, so its clock survives a refit instead of going with
    // removeAllChildren().
    if (window_ == WINDOW_ID::none) return;
    removeAllChildren();
    if (Form* form = UIFactory::show(window_)) addChild(form);
}

FrameScene::~FrameScene() { SceneManager::get().sceneGone(this); }

bool GameScene::init() {
    if (!FrameScene::init("GameScene")) return false;
    timeManager = TimeManager::create();
    addChild(timeManager);
    return true;
}
