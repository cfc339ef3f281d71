#pragma once
// The summer games' shop: a suit's nine garments and gems for points, and points for a video.
#include "ui/TabPages.h"

class PointsShop;

class XRJ2021_MiniGameShopNode : public TabPage {
  public:
    explicit XRJ2021_MiniGameShopNode(Form* window) : TabPage(window, "Node_shop") {}
    bool init() override;
    void refreshShowData() override;

  private:
    void watch();
    PointsShop* shop_ = nullptr;
};
