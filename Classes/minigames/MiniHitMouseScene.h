#pragma once
// Hit the mouse: mice run up four lanes of a lawn towards the house, and a tap on a lane swings the hammer into it.
// Each kind of mouse is worth its stars when it is hit and costs its seconds when it gets through. Two minutes.
#include <array>

#include "minigames/MiniBaseLayer.h"
#include "minigames/Mouse.h"

class MiniHitMouseScene : public MiniBaseLayer {
  public:
    static eng::Scene* createScene() { return sceneWith(eng::make<MiniHitMouseScene>()); }
    MiniHitMouseScene() : MiniBaseLayer(0) {}
    bool init() override;

  private:
    static constexpr int lanes = 4;

    eng::Scene* anotherGame() const override { return createScene(); }
    void createUI();
    void measureLanes();
    void startGame();
    void createMouseWave();
    void sendMouse(MOUSE kind, int lane, float delay);
    eng::Action* way(MOUSE kind, int lane) const;  ///< up the lawn, and for one kind to another lane halfway

    bool onTouchBegan(eng::Vec2 at);
    void hitCheck(int lane);
    void hit(Mouse* mouse);
    void sparkle(const char* particles, eng::Vec2 at);
    void onMouseFinishAction(Mouse* mouse);  ///< it got through
    void removeMouse(Mouse* mouse);

    float laneCenter(int lane) const { return laneLeft + holeWidth * (static_cast<float>(lane) + 0.5f); }
    eng::Rect strikeRect(int lane) const;

    eng::Node* gameRoot = nullptr;  // the lawn, that the mice run on
    eng::Armature* hammer = nullptr;
    float bgHeight = 0;                 // of the lawn
    float laneLeft = 0, holeWidth = 0;  // of the first lane, and how wide each is
    int waveCount = 0;
};
