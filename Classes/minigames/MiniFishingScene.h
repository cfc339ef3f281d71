#pragma once
// Fishing: a line swings below a boat, and a tap casts it where it points. It brings up the first fish it touches: most
// are worth stars, some bring seconds and some cost them. Two minutes.
#include "minigames/Fish.h"
#include "minigames/MiniBaseLayer.h"

class MiniFishingScene : public MiniBaseLayer {
  public:
    static eng::Scene* createScene() { return sceneWith(eng::make<MiniFishingScene>()); }
    MiniFishingScene() : MiniBaseLayer(2) {}
    bool init() override;

  private:
    enum Line { waiting, ready, out };
    static constexpr int casting = 1000;  // the tag of the hook's way out

    eng::Scene* anotherGame() const override { return createScene(); }
    void pauseMiniGame() override;
    void resumeMiniGame() override;
    void preLoadResource();
    void createUI();
    void createLine();
    void startGame();

    void createWaveFish();
    void sendFish(float delay);
    float freeHeight(float fish);  ///< not where the last one swims
    void removeFish(Fish* fish);

    bool onTouchBegan();
    void tick();  ///< stretches the line to its hook, and looks what that meets
    void catchFish(Fish* fish);
    void reelIn(float slowness);
    void lineIsBack();
    void land(Fish* fish);
    void flash();

    Line line = waiting;
    eng::Node *rope = nullptr, *hook = nullptr;  // the hook hangs on the rope's far end
    eng::Hold<Fish> caught;
    eng::Vec2 boatCatchPoint;  // where landed fish go
    int ropeSoundId = 0;
    int waveCount = 0;
    float lastFishY = 0, lastFishHalfHeight = 0;
};
