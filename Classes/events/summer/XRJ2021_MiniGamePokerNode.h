#pragma once
// Tarot cards (poker): a card shows its prize for a second and hands it out.
#include "events/summer/XRJ2021_MiniGamePage.h"

class XRJ2021_MiniGamePokerNode : public XRJ2021_MiniGamePage {
  public:
    explicit XRJ2021_MiniGamePokerNode(Form* window);
    bool init() override;
    void refreshShowData() override;

  private:
    void turn(eng::Node* card);
    static std::function<void()> give(int prize);
    void showReward(eng::Node* card, int prize);
};
