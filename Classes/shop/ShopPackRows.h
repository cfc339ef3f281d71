#pragma once
// The rows of the shop's page of gift packs. Each button buys its pack at once (`Purchase`).
#include "ui/Widgets.h"

/// One of the first packs of the table, large: "pack_1" and on.
class ShopLiBaoItem : public eng::Panel {
  public:
    static ShopLiBaoItem* create(int pack) { return eng::make<ShopLiBaoItem>(pack); }
    using Panel::init;
    bool init(int pack);
};

/// Several small packs side by side, "item_1" and on. They are then called by their purchase items: "pack_1011".
class ShopPackCards : public eng::Panel {
  public:
    using Panel::init;
    bool init(const char* layout, std::initializer_list<int> items);
};

/// The two packs for newcomers, each sold once a day.
struct NewAddShopLiBaoItem {
    static eng::Widget* create();
};

/// The three of the breeding centre (peiyu).
struct PeiYuShopLiBaoItem {
    static eng::Widget* create();
};

/// A badge that swings from time to time, each at its own.
void swingNowAndThen(eng::Node* badge);
