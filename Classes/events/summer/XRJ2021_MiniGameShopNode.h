#pragma once
// The summer games' shop: a suit's nine garments and gems for points, and points for a video.
#include "events/PointsShop.h"

class XRJ2021_MiniGameShopNode : public PointsShopPage {
  public:
    explicit XRJ2021_MiniGameShopNode(Form* window);

  private:
    void watch();
};
