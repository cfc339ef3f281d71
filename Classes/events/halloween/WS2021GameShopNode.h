#pragma once
// Halloween's shop: six garments of the rose suit and gems for candy, and gems for pumpkins.
#include "data/Moment.h"
#include "events/PointsShop.h"

class WS2021GameShopNode : public PointsShopPage {
  public:
    explicit WS2021GameShopNode(Form* window);
    void refreshShowData() override;
    /// Before a garment of the rose suit is given; `from` says where it came from.
    static void reportGarment(int garment, const Moment& from);
};
