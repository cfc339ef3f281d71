#pragma once
// Flying flowers (daba, target shooting): for a minute flowers fly off the middle. A blue one is worth a point, a red
// one costs two. Whoever leaves before the end has played none.
#include "events/summer/XRJ2021_MiniGamePage.h"

class XRJ2021_MiniGame_FlowerItem;

class XRJ2021_MiniGameDaBaNode : public XRJ2021_MiniGamePage {
  public:
    static constexpr int secondsOfAGame = 60;
    explicit XRJ2021_MiniGameDaBaNode(Form* window);
    bool init() override;
    void refreshShowData() override;
    void hideNode() override;

  private:
    bool isOfToday() const;
    void startShoot();
    void stopShoot();
    void endShoot();
    void onTimeUpdate();
    void addFlowerUpdate();
    void addOneFlower();
    void setRunning(bool running);
    void showTime(int seconds);
    /// A flower was hit: its points rise from where it was.
    void onHit(eng::Node* label, int points);

    std::vector<XRJ2021_MiniGame_FlowerItem*> flowers_;  // of this game
    bool running_ = false;
    int day_ = 0, secondsLeft_ = 0, points_ = 0;
    int ticks_ = 0, interval_ = 0;  // since the last flower, and until the next
    int lastAngle_ = 0;
};
