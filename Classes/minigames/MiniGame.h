#pragma once
// The list of mini-games, and the way in: `loadMiniGame` gives the scene that covers the main game. A touched game
// opens its start screen; the close button and the back key lead back to the main game.
#include "minigames/MiniGameScene.h"

class MiniGame : public MiniGameScene {
  public:
    /// The loading scene, to be pushed over the running one. `fromOutside`: a new visit begins.
    static eng::Scene* loadMiniGame(bool fromOutside);
    static eng::Scene* createScene() { return sceneWith(eng::make<MiniGame>()); }
    bool init() override;

  private:
    void fillRow(eng::Widget* row, int number);
    void onListItemClick(eng::Widget* item, eng::TouchPhase phase);
    void onBack() override;
};
