#pragma once
// The pages of the shop where gems change hands: gems for money, gift packs, coins for gems. The shop opens before they
// are filled; `fill` is called when they are first turned to, or soon after the opening.
#include "ui/TabPages.h"

class ShopGemsPage : public TabPage {
  public:
    explicit ShopGemsPage(Form* shop) : TabPage(shop, "Node_chongzhi") {}
    void showNode() override;
    void refreshShowData() override;  ///< how much more removes the ads
    void fill();

  private:
    bool filled_ = false;
};

class ShopPacksPage : public TabPage {
  public:
    explicit ShopPacksPage(Form* shop) : TabPage(shop, "Node_libao") {}
    void showNode() override;
    void fill();

  private:
    bool filled_ = false;
};

class ShopCoinsPage : public TabPage {
  public:
    explicit ShopCoinsPage(Form* shop) : TabPage(shop, "Node_duihuan") {}
    bool init() override;
};
