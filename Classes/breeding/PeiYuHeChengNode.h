#pragma once
// Blends two seeds of the player's stock into one (hecheng): by one of three recipes, else by luck, with a grade that
// lies between those of the two.
#include <array>
#include <vector>

#include "ui/TabPages.h"

class PeiYuHeChengNode : public TabPage {
  public:
    explicit PeiYuHeChengNode(Form* window) : TabPage(window, "Node_hecheng") {}
    bool init() override;
    void refreshShowData() override;

  private:
    struct Cell {
        int seed;
        eng::Node* node;
    };
    void refreshSlots();
    void refreshStock();
    void put(std::size_t slot, int seed);
    void choose(int seed);
    void doHeCheng();

    std::vector<Cell> stock_;
    std::array<int, 2> chosen_{};  // seeds, 0 for an empty place
};
