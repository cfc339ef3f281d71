#pragma once
// The capsule machine (niudan) and the shop of its tokens (daibi), a page each. A token buys a capsule, with a garment,
// coins or gems in it. The HUD opens it.
#include "ui/PopupForm.h"
#include "ui/TabPages.h"

namespace eng {
class Skeleton;
}

/// Tokens held.
struct NiuDanTokens {
    static int held();
    static void set(int count);
};

class NiuDanShopForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::NiuDanShopForm;
    static constexpr Place PLACE{Place::upper, 100};
    enum Page { tokens = 1, machine = 2 };
    static constexpr int atOnce = 5;  ///< capsules, each with something different
    explicit NiuDanShopForm(int page) : PopupForm(ID), firstPage_(page) {}
    bool init() override;
    void turnTo(int page) override { tabs_.turnTo(page); }

  private:
    int firstPage_;
    TabPages tabs_{this};
};

/// The machine.
class NiuDanShopNiuDanNode : public TabPage {
  public:
    explicit NiuDanShopNiuDanNode(Form* window) : TabPage(window, "Node_niudan") {}
    bool init() override;
    void refreshShowData() override;

  private:
    struct Draw {
        int capsules, price;
    };
    void start(const Draw& draw);
    void pay(const Draw& draw);

    eng::Skeleton* machine_ = nullptr;
};
