#pragma once
// The start screen of one mini-game: its name, a picture of it, and the button that starts it.
#include "minigames/MiniGameScene.h"

class MiniGamePreview : public MiniGameScene {
  public:
    static eng::Scene* createScene(int gameIndex) { return sceneWith(eng::makeWith<MiniGamePreview>(gameIndex)); }
    explicit MiniGamePreview(int index) : gameIndex(index) {}
    bool init() override;

  private:
    void onStartGameClick();
    void onBack() override;

    int gameIndex;              // a row of `miniGameDatas`
    eng::Hold<eng::Node> soon;  // the game's scenery, drawn while the player reads
};
