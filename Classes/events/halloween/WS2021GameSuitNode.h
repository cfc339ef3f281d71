/*
 * Declares the page that shows the progress and hands the reward out once.
 */
#pragma once
// Halloween's witch suit: for twenty plantings.
#include "events/halloween/WS2021GameForm.h"

class WS2021GameSuitNode : public WS2021GamePage {
  public:
    // Also decides which page the window opens at.
    static constexpr int kPlants = 20;
    explicit WS2021GameSuitNode(Form* window) : WS2021GamePage(window, "Node_suit", "Node_Reward_suit") {}
    bool init() override;
    void refreshShowData() override;

  private:
    void take();
};
