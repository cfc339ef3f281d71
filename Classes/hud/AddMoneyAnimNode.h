#pragma once
// A coin or a gem on its way to the HUD's counter. `ControlMenuForm` sends them.
#include "hud/BtnNode_CTNode.h"

class AddMoneyAnimNode : public eng::Node {
  public:
    explicit AddMoneyAnimNode(Money money) : money_(money) {}
    bool init() override;
    /// Shows itself and goes there, makes the counter's icon shake, and is gone.
    void playAnim(eng::Vec2 target);

  private:
    Money money_;
};
