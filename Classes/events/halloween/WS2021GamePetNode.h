#pragma once
// Halloween's demon (emo), a pet: for fifty pumpkins (nangua).
#include "events/halloween/WS2021GameForm.h"

class WS2021GamePetNode : public WS2021GamePage {
  public:
    static constexpr int kPumpkins = 50;
    explicit WS2021GamePetNode(Form* window) : WS2021GamePage(window, "Node_pet", "Node_Reward_pet") {}
    bool init() override;
    void refreshShowData() override;

  private:
    void take();
};
