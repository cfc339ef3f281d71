#pragma once
// The first mini-game screen: three seconds with a place for an ad, then the list of games.
#include <vector>

#include "minigames/MiniGameScene.h"

class MiniLoadingLayer : public MiniGameScene {
  public:
    static eng::Scene* createScene() { return sceneWith(eng::make<MiniLoadingLayer>()); }
    bool init() override;
    void onEnter() override;
    void onExit() override;

  private:
    void onBack() override {}
    void makeRoomForAd();
    void tick();
    void onFinishLoadingCallbakc();

    int ticks_ = 0;
    std::vector<eng::Node*> dots_;
};
