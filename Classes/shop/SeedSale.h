#pragma once
// Sells one kind of seed from a cell: its price, a choice of 1 to 99, and the button that buys them and says what they
// cost. The cell's layout has "Image_seed", "PriceBg" with "tag_buyType" and "Text_price", "Image_sel" and, in
// "Image_buyNum_bg", "Text_buyNum", "Btn_BuyNum_add", "Btn_BuyNum_reduce" and "Btn_buy" with "tag_total" and
// "Text_total".
//
//     sale_ = SeedSale::create(cell, [this](int count) { report(count); });
//     sale_->offer(seed);
//     sale_->select(true);
#include <functional>

#include "scene/Node.h"

struct SeedData;

class SeedSale : public eng::Node {
  public:
    /// `bought` hears how many, after they were given.
    static SeedSale* create(eng::Node* cell, std::function<void(int count)> bought = {}) {
        return eng::make<SeedSale>(cell, std::move(bought));
    }
    using Node::init;
    bool init(eng::Node* cell, std::function<void(int count)> bought);

    void offer(const SeedData* seed);
    /// Chosen, it bobs and shows how many; a seed above the player's title can only be looked at.
    void select(bool on);
    bool selected() const { return selected_; }
    /// The player's title is too low for it. The highest grade is for everybody.
    static bool locked(const SeedData& seed);

  private:
    void setCount(int count);
    void buy();

    eng::Node *cell_ = nullptr, *icon_ = nullptr;
    eng::Vec2 iconAt_;
    const SeedData* seed_ = nullptr;
    std::function<void(int)> bought_;
    int count_ = 1;
    bool selected_ = false;
};
