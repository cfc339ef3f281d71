#pragma once
// Halloween's shop: six garments of the rose suit and gems for candy, and gems for pumpkins.
#include "data/Moment.h"
#include "ui/TabPages.h"

class PointsShop;

class WS2021GameShopNode : public TabPage {
  public:
    explicit WS2021GameShopNode(Form* window) : TabPage(window, "Node_shop") {}
    bool init() override;
    void refreshShowData() override;
    /// Before a garment of the rose suit is given; `event` says from where.
    static void reportGarment(int garment, const Moment& from);

  private:
    PointsShop* shop_ = nullptr;
};
