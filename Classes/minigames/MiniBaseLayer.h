#pragma once
// The base of the three mini-games: score, clock, countdown, top bar, pause, the panel at the end, and stars and time
// signs that fly to their counters. A game adds its rules, says `showGameOverPanel` when they end it, and keeps what
// moves in `pauseNodes`. Its score against the target of `miniGameDatas` decides whether it is won.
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
    /// Shows score and time. A game with more in its top bar adds that.
    virtual void refresh();

  protected:
    enum State { playing, paused, over };

    explicit MiniBaseLayer(int index) : gameIndex(index) {}
    ~MiniBaseLayer() override;

    // --- what a game builds on ---
    /// The layout with the top bar: pause button, "Label_Coin" for the score, "Label_Target".
    void loadGame(const std::string& layout);
    /// 3, 2, 1, go: with the game's music, and then it begins.
    void countDown(EFFECT_MUSIC music, std::function<void()> begin);
    /// Two minutes run, with a wave of whatever comes every so many seconds; then the game is over.
    void startClock(float wavePeriod, std::function<void()> wave);
    virtual void pauseMiniGame();
    virtual void resumeMiniGame();
    virtual eng::Scene* anotherGame() const = 0;

    /// So many stars jump out there and fly to the score, a point each. What arrives after the end counts no more.
    void flyStars(int count, eng::Vec2 from, float delay = 0);
    /// A clock with a picture of that number beside it flies to the time and changes it: more seconds, up to the two
    /// minutes, or fewer.
    void flyTime(int seconds, eng::SpriteFrame* picture, eng::Vec2 from, float delay = 0);
    /// Takes a moving thing out of the game.
    void forget(eng::Node* node);
    /// Ended: whatever still moves changes neither score nor time.
    bool isOver() const { return gameState == over; }

    int score = 0;
    State gameState = playing;
    const int gameIndex;                           // a row of `miniGameDatas`
    std::vector<eng::Hold<eng::Node>> pauseNodes;  // what moves, and stands still in a pause

  private:
    static constexpr int kGameTime = 120;  // seconds
    void onBack() override;
    void tick();
    void changeTime(int seconds);
    void restoreVolumes();
    bool win();  ///< rewarded once; false for a game that is lost
    eng::Node* openPanel(const std::string& layout, bool nativeAd);
    /// Half a second after the panel opened: the native ad in its middle, else that interstitial; 0 for none.
    static void showAd(eng::Node* panel, int kind, bool native, int interstitial);
    static void popUp(eng::Node* node, float delay);
    int target() const { return miniGameDatas[static_cast<size_t>(gameIndex)].target; }
    void fly(eng::Node* thing, float sideways, eng::Node* to, float delay, std::function<void()> arrived);

    bool rewarded_ = false;
    int timeLeft = kGameTime;
    float musicVolume = 1, effectVolume = 1;  // as they were before the pause
    eng::Weak<eng::Node> pausePanel;
};
