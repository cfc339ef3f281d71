#pragma once
// The third page of the event tasks: five gifts of gems a day, each larger than the last and each for a video. What was
// taken moves to the end.
#include <vector>

#include "ui/TabPages.h"

class EventRenWuGemsNode : public TabPage {
  public:
    explicit EventRenWuGemsNode(Form* window) : TabPage(window, "Node_Gems") {}
    bool init() override;
    void refreshShowData() override;

  private:
    void watch();
    static void getReward(int step);
    std::vector<eng::Node*> steps_;
    std::vector<eng::Vec2> places_;  // as the layout has them
};
