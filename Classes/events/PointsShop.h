#pragma once
// A shelf where the points, tickets or candy of an event buy garments and gems. Each is a list of goods and a purse:
//
//     static const Purse tickets{.get = …, .set = …, .tooFew = msg::ticketsShort};
//     static const PointsShopValues shop{.goods = {{13906, 1}, {13908, 1}, {100, 1}}, .purse = tickets};
//     PointsShop::create(node("Node_dress"), shop, [this] { refreshTickets(); });
//
// It shows what is left when the window calls `refresh`, from its `refreshData`. A window with tabs has a
// `PointsShopPage` for it, which does so.
//
// In the layout the goods are "item_1", "item_2" … (see the block "goods"), which the player taps. Garments, prices and
// numbers are shown as they stand in the list; the layout has the pictures of coins and gems.
#include <functional>
#include <vector>

#include "data/Moment.h"
#include "ui/TabPages.h"
#include "ui/Widgets.h"

/// What an event counts and its shop takes.
struct Purse {
    int (*get)();
    void (*set)(int);        ///< saves at once
    int tooFew;              ///< the message when it does not hold the price
    bool inPassing = false;  ///< which is a toast then, no box
};

struct PointsShopValues {
    struct Good {
        int what;  ///< a garment's id, or a number of gems
        int price;
        Moment moment{};               ///< counted when it is bought
        const Purse* other = nullptr;  ///< another purse than the shop's
        bool coins = false;            ///< in place of gems
    };
    std::vector<Good> goods;
    const Purse& purse;
    /// What was taken and is gone for good, places from 0; without them everything can be bought again.
    bool (*taken)(int place) = nullptr;
    void (*take)(int place) = nullptr;
    Moment garment{};                              ///< see `SuitReport`
    void (*reportGarment)(int garment) = nullptr;  ///< in its place, for one with more to say
    bool offersVideo = true;                       ///< for more coins, with what was bought
};

class PointsShop : public eng::Node {
  public:
    /// Brings the shelf below `place` to life; `changed` runs after each purchase, when the purse is lighter.
    static PointsShop* create(eng::Node* place, const PointsShopValues& values, std::function<void()> changed);
    using Node::init;
    bool init(eng::Node* place, const PointsShopValues& values, std::function<void()> changed);
    void refresh();

  private:
    void buy(int place);
    bool isGone(int place) const;

    const PointsShopValues* values_ = nullptr;
    std::vector<eng::Widget*> items_;
    std::function<void()> changed_;
};

/// Shows what is left of the goods, after each purchase as well; so does the window with what is in the purse.
class PointsShopPage : public TabPage {
  public:
    void refreshShowData() override { shop_->refresh(); }

  protected:
    /// `shelf`: where the goods are, when that is not the page itself.
    PointsShopPage(Form* window, const char* panel, const PointsShopValues& values, const char* shelf = nullptr)
        : TabPage(window, panel), shop_(PointsShop::create(shelf ? node(shelf) : this->panel(), values, [this] {
              refreshShowData();
              window_->refreshData();
          })) {}

  private:
    PointsShop* const shop_;
};
