#pragma once
// Find the cat: a cat hides in a box, the boxes change places, and the player taps the one she is in. Each level is a
// little harder and worth more stars; the first wrong box ends the game.
#include "minigames/Box.h"
#include "minigames/MiniBaseLayer.h"

class MiniFindCatScene : public MiniBaseLayer {
  public:
    static eng::Scene* createScene() { return sceneWith(eng::make<MiniFindCatScene>()); }
    MiniFindCatScene() : MiniBaseLayer(1) {}
    bool init() override;
    void refresh() override;

  private:
    eng::Scene* anotherGame() const override { return createScene(); }
    void createUI();
    void startGame();
    void createBoxWave();
    void randomSwapeBox();  ///< two boxes change places, and then the next two
    void moveBox(Box* box, int place);
    void awaitPick();
    bool onTouchBegan(eng::Vec2 at);
    void pick(Box* box);
    eng::Vec2 point(int place) const;
    Box* getBoxByIndex(int place) const;

    eng::Node* boxLayer = nullptr;
    bool picking = false;  // the player may choose now
    int level = 1;
    int swapsDone = 0;
    int catPlace = 0;
};
