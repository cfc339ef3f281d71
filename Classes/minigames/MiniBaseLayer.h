#pragma once
// The base of the three mini-games: score, countdown, top bar, pause, the panel at the end, and stars and time signs
// that fly to their counters. A game adds its rules, says `showGameOverPanel` when they end it, and keeps what moves in
// `pauseNodes`. Its score against the target of `miniGameDatas` decides whether it is won.
#include <vector>

#include "minigames/MiniGTools.h"
#include "minigames/MiniGameScene.h"

class MiniBaseLayer : public MiniGameScene {
  public:
    // --- pause and end ---
    virtual void showPausePanel();  ///< only while the game runs
    virtual void showGameOverPanel();
    virtual void resumeGame();
    virtual void restartGame();  ///< a fresh game of the same kind
    virtual void quitGame();     ///< won: back to the main game with its reward; else to the list of games
    /// Shows score, time and whatever else the top bar has.
    virtual void refresh() = 0;

  protected:
    enum State { playing, paused, over };

    explicit MiniBaseLayer(int index) : gameIndex(index) {}
    ~MiniBaseLayer() override;

    // --- what a game builds on ---
    /// The layout with the top bar: pause button, "Label_Coin" for the score, "Label_Target".
    void loadGame(const std::string& layout);
    /// 3, 2, 1, go: with the game's music, and then it begins.
    void countDown(EFFECT_MUSIC music, std::function<void()> begin);
    virtual void pauseMiniGame();
    virtual void resumeMiniGame();
    virtual eng::Scene* anotherGame() const = 0;

    /// So many stars jump out there and fly to the score, a point each. What arrives after the end counts no more.
    void flyStars(int count, eng::Vec2 from, float delay = 0);
    /// A clock with "-5 s" or the like beside it flies to "Label_Time"; `arrived` changes the time.
    void flyTime(eng::SpriteFrame* seconds, eng::Vec2 from, float delay, std::function<void()> arrived);
    /// Takes a moving thing out of the game.
    void forget(eng::Node* node);
    /// Ended: whatever still moves changes neither score nor time.
    bool isOver() const { return gameState == over; }

    int score = 0;
    State gameState = playing;
    const int gameIndex;                           // a row of `miniGameDatas`
    std::vector<eng::Hold<eng::Node>> pauseNodes;  // what moves, and stands still in a pause

  private:
    void onBack() override;
    void restoreVolumes();
    eng::Node* openPanel(const std::string& layout, bool nativeAd);
    /// Half a second after the panel opened: the native ad in its middle, else that interstitial; 0 for none.
    static void showAd(eng::Node* panel, int kind, bool native, int interstitial);
    static void popUp(eng::Node* node, float delay);
    int target() const { return miniGameDatas[static_cast<size_t>(gameIndex)].target; }
    void fly(eng::Node* thing, float sideways, eng::Node* to, float delay, std::function<void()> arrived);

    float musicVolume = 1, effectVolume = 1;  // as they were before the pause
    eng::Weak<eng::Node> pausePanel;
};
