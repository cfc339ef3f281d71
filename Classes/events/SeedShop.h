#pragma once
// The seed of an event, offered twice side by side: for coins or gems, 1 to 99 at a time, and one for each video, up to
// five a day. Each event's shop is a record of values:
//
//     addChild(SeedShop::create(node("Node_seed"), values));
//
// The two places are "Node_Item_1" and "Node_Item_2"; both cells come from the same layout. A window with tabs gives it
// one: `tabs_.add<SeedShopPage<values>>("Btn_seed")`.
#include <vector>

#include "data/Moment.h"
#include "ui/TabPages.h"

class SeedSale;
struct SeedData;

struct SeedShopValues {
    int seed;
    const char* layout;
    int video;         ///< the placement
    int (*watched)();  ///< videos of today; begins the new day where one has come
    void (*setWatched)(int);
    Moment bought{}, videoWatched{}, asked{};  ///< counted
};

class SeedShop : public eng::Node {
  public:
    static constexpr int videosADay = 5;
    static SeedShop* create(eng::Node* place, const SeedShopValues& values);
    using Node::init;
    bool init(eng::Node* place, const SeedShopValues& values);
    /// The videos that are left today.
    void refresh();

  private:
    eng::Node* cell(eng::Node* place, bool forVideo);
    void watch();

    const SeedShopValues* values_ = nullptr;
    const SeedData* seed_ = nullptr;
    SeedSale* sale_ = nullptr;
    eng::Node* videos_ = nullptr;
};

template <const SeedShopValues& values>
class SeedShopPage : public TabPage {
  public:
    explicit SeedShopPage(Form* window) : TabPage(window, "Node_seed"), shop_(SeedShop::create(panel(), values)) {
        addChild(shop_);
    }
    void refreshShowData() override { shop_->refresh(); }

  private:
    SeedShop* const shop_;
};
