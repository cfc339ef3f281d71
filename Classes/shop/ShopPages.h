#pragma once
// The pages of the shop where gems change hands: gems for money, gift packs, coins for gems. They are filled when they
// are first turned to, so that the shop opens at once.
#include "ui/TabPages.h"

class ShopGemsPage : public TabPage {
  public:
    explicit ShopGemsPage(Form* shop) : TabPage(shop, "Node_chongzhi") {}
    void refreshShowData() override;

  private:
    void fill();
    /// How much more removes the ads.
    void refreshNoAdTip(bool justBought);
    bool filled_ = false;
};

class ShopPacksPage : public TabPage {
  public:
    explicit ShopPacksPage(Form* shop) : TabPage(shop, "Node_libao") {}
    void refreshShowData() override;

  private:
    void fill();
    bool filled_ = false;
};

class ShopCoinsPage : public TabPage {
  public:
    explicit ShopCoinsPage(Form* shop) : TabPage(shop, "Node_duihuan") {}
    bool init() override;
};
