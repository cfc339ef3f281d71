#pragma once
// The scenes that `SceneManager` runs. Each is named after its class and gives its pictures back when it goes.
#include "scene/Scene.h"
#include "ui/WindowId.h"

class TimeManager;

/// A scene with at most one window of its own.
class FrameScene : public eng::Scene {
  public:
    /// Takes the shape that the screen has by now, and makes its window anew for it.
    void fitWindow();

  protected:
    using Scene::init;
    bool init(const char* name, WINDOW_ID window = WINDOW_ID::none);
    ~FrameScene() override;

  private:
    WINDOW_ID window_ = WINDOW_ID::none;
};

/// The channel's picture, when the game starts.
class ShapScene : public FrameScene {
  public:
    static ShapScene* create() { return eng::make<ShapScene>(); }
    bool init() override { return FrameScene::init("ShapScene", WINDOW_ID::ShapForm); }
};

class HomeScene : public FrameScene {
  public:
    static HomeScene* create() { return eng::make<HomeScene>(); }
    bool init() override { return FrameScene::init("HomeScene", WINDOW_ID::HomeForm); }
};

class LoadScene : public FrameScene {
  public:
    static LoadScene* create() { return eng::make<LoadScene>(); }
    bool init() override { return FrameScene::init("LoadScene", WINDOW_ID::LoadForm); }
};

/// Garden, dress room and the loading form between them, with the clock that ticks while the scene lives.
class GameScene : public FrameScene {
  public:
    static GameScene* create() { return eng::make<GameScene>(); }
    bool init() override;
    TimeManager* getTimeManager() const { return timeManager; }

  private:
    TimeManager* timeManager = nullptr;
};
