#pragma once
// The first page of the event tasks: four that take time online. The player starts one, the game's clock counts it,
// and its coins and gems are taken here, so many times a day.
#include "ui/TabPages.h"

class EventRenWuRenWuNode : public TabPage {
  public:
    explicit EventRenWuRenWuNode(Form* window) : TabPage(window, "Node_RenWu") {}
    bool init() override;
    void refreshShowData() override;

  private:
    void getReward(int task);
};
