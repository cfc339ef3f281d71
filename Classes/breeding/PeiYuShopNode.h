#pragma once
// What the breeding centre sells: tickets, magic seeds and materials, for coins, gems or videos. What was watched
// towards an offer of several videos is kept.
#include "ui/TabPages.h"

class PeiYuShopNode : public TabPage {
  public:
    explicit PeiYuShopNode(Form* window) : TabPage(window, "Node_shop") {}
    bool init() override;
    void refreshShowData() override;

  private:
    void buy(int offer);
    void watch(int offer);
    static void give(int offer);
};
