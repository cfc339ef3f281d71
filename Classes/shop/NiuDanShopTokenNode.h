#pragma once
// The capsule machine's page of tokens: one for a video, five for three videos, and one a day for gems.
#include "ui/TabPages.h"

class NiuDanShopTokenNode : public TabPage {
  public:
    static constexpr int gemsForToken = 5;

    explicit NiuDanShopTokenNode(Form* window) : TabPage(window, "Node_daibi") {}
    bool init() override;
    void refreshShowData() override;

  private:
    struct VideoOffer;
    static const VideoOffer videoOffers[2];
    eng::Widget* button(const char* item) { return node<eng::Widget>("Btn_get", node(item)); }
    eng::Text* left(const char* item) { return text("Text_free", node(item)); }
    void watch(const VideoOffer& offer);
    void buy();
};
