#pragma once
// The shop's shelf of seeds: eight to a page, turned by a swipe or the arrows. The one that is tapped can be bought in
// its cell, while a panel tells of it. Below the shelf are the offers that renew.
#include <vector>

#include "ui/TabPages.h"

class SeedSale;
class ShopOffers;
class SwipedPages;
struct SeedData;

/// A place on the shelf. Its touches reach the shelf as well, since one may choose the seed or turn the page.
class ShopSeedItem : public eng::Node {
  public:
    /// `choose`: a tap chooses this one, a finger that moves on chooses none (null).
    static ShopSeedItem* create(std::function<void(ShopSeedItem*)> choose) {
        return eng::make<ShopSeedItem>(std::move(choose));
    }
    using Node::init;
    bool init(std::function<void(ShopSeedItem*)> choose);

    void offer(const SeedData* seed);  ///< null: an empty place
    const SeedData* seed() const { return seed_; }
    void select(bool on);
    bool selected() const;
    void hop(float delay);

  private:
    void onTouch(const eng::Widget& card, eng::TouchPhase phase);

    std::function<void(ShopSeedItem*)> choose_;
    const SeedData* seed_ = nullptr;
    SeedSale* sale_ = nullptr;
    eng::ImageView* icon_ = nullptr;
    eng::Vec2 iconAt_;
    bool dragged_ = false;
};

class ShopSeedsPage : public TabPage {
  public:
    explicit ShopSeedsPage(Form* shop) : TabPage(shop, "Node_seed") {}
    bool init() override;
    void showNode() override;  ///< from the first seed
    /// Turns to that seed and chooses it.
    void select(int seedId);
    void refreshOffers();

  private:
    void showFrom(int place);
    void showPage(int page);
    void choose(ShopSeedItem* item);
    void tell(const SeedData* seed);

    std::vector<int> ids_;
    std::vector<ShopSeedItem*> items_;
    SwipedPages* shelf_ = nullptr;
    ShopOffers* offers_ = nullptr;
    const SeedData* told_ = nullptr;  // of whom the panel tells
    eng::Node* info_ = nullptr;
    eng::Vec2 infoAt_;
    bool seen_ = false;
};
