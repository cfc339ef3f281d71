#pragma once
// The greenhouse's page: one magic seed and one of each of three materials are put in, then a rare seed grows from
// them. Nothing is used up before it does.
#include <array>

#include "ui/TabPages.h"

class Greenhouse;

class PeiYuGrowNode : public TabPage {
  public:
    explicit PeiYuGrowNode(Form* window) : TabPage(window, "Node_peiyu") {}
    bool init() override;
    void refreshShowData() override;
    void setGrowTimeLab(int seconds);

  private:
    Greenhouse& greenhouse();
    void putIn(std::size_t slot);
    void grow();
    void growForGems();
    void growForVideo();

    std::array<bool, 4> isIn_{};
};
