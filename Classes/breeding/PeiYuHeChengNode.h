#pragma once
// Blends two seeds of the player's stock into one (hecheng): by one of three recipes, else by luck, with a grade that
// lies between those of the two.
#include <vector>

#include "breeding/SeedPair.h"
#include "ui/TabPages.h"

class PeiYuHeChengNode : public TabPage {
  public:
    explicit PeiYuHeChengNode(Form* window) : TabPage(window, "Node_hecheng") {}
    bool init() override;
    void refreshShowData() override;
    static int blend(int a, int b);  ///< what comes of two seeds; draws once

  private:
    struct Cell {
        int seed;
        eng::Node* node;
    };
    void refreshSlots();
    void refreshStock();
    void doHeCheng();

    std::vector<Cell> stock_;
    SeedPair chosen_;
};
