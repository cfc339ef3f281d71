/*
 * Runs a shelf of goods that are paid from a purse. `init` ties each good to its layout item by
 * position, and the same index goes through `refresh`, `isGone`, `buy` and the `taken` and `take`
 * functions of the values. A purchase checks first, then takes the price, marks the good and gives
 * it; the shelf is refreshed before the window hears of it.
 */
#include "events/PointsShop.h"

#include "basics/Figures.h"
#include "data/RewardData.h"
#include "data/WardrobeTables.h"
#include "events/SuitReport.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Form.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"

using namespace eng;

// Ids and amounts share one field: 13906 is a garment, 100 an amount. So no amount may exceed
// 9999.
static bool isGarment(const PointsShopValues::Good& good) { return good.what > 9999; }

static RewardData rewardOf(const PointsShopValues::Good& good) {
    if (isGarment(good)) return {REWARD_DRESS, {good.what, 1}};
    return {good.coins ? REWARD_COINS : REWARD_GEMS, {good.what}};
}

PointsShop* PointsShop::create(Node* place, const PointsShopValues& values, std::function<void()> changed) {
    auto* shop = make<PointsShop>(place, values, std::move(changed));
    place->addChild(shop);
    return shop;
}

bool PointsShop::init(Node* place, const PointsShopValues& values, std::function<void()> changed) {
    // Only the address is kept, so the values must outlive the shop.
    values_ = &values;
    changed_ = std::move(changed);
    for (int i = 0; const PointsShopValues::Good& good : values.goods) {
        // Goods count from 0, layout items from 1: `goods[0]` fills "item_1".
        auto* item = place->find<ImageView>("item_" + std::to_string(i + 1));
        fillIn(item->find<Text>("Text_price"), {{"price", good.price}});
        if (const DressData* garment = Player::get().getDressDataList().getDressDataByID(good.what))
            item->find<ImageView>("Image_good")->setPicture(garment->iconRes);
        else
            fillIn(item->find<Text>("Text_count"), {{"count", good.what}});
        Form::onClick(item, [this, i] { buy(i); });
        items_.push_back(item);
        ++i;
    }
    refresh();
    return true;
}

/// Coins and gems are never used up.
bool PointsShop::isGone(int place) const {
    return isGarment(values_->goods[place]) && values_->taken && values_->taken(place);
}

void PointsShop::refresh() {
    for (int i = 0; i < static_cast<int>(items_.size()); ++i) {
        const bool gone = isGone(i);
        items_[i]->find<Node>("Node_cost")->setVisible(!gone);
        items_[i]->find<Node>("lab_haveGet")->setVisible(gone);
        items_[i]->setEnabled(!gone);
        const int what = values_->goods[i].what;
        if (Node* owned = items_[i]->maybe<Node>("Node_owned"))
            owned->setVisible(!gone && isGarment(values_->goods[i]) && Player::get().getDressHaveGet(what));
    }
}

void PointsShop::buy(int place) {
    const PointsShopValues::Good& good = values_->goods[place];
    const Purse& purse = good.other ? *good.other : values_->purse;
    if (isGone(place)) return;
    // A purse that holds exactly the price is enough: 5 points buy a good for 5.
    if (purse.get() < good.price) return purse.inPassing ? Tell::toast(purse.tooFew) : Tell::inform(purse.tooFew);
    {
        // Price, mark and reward belong together and are saved as one.
        const Store::Together together;
        purse.set(purse.get() - good.price);
        if (values_->take) values_->take(place);
        // The report has to come before the reward, because `SuitReport::garment` skips a garment
        // that the player has already.
        if (isGarment(good)) {
            if (values_->reportGarment)
                values_->reportGarment(good.what);
            else
                SuitReport::garment(values_->garment, good.what);
        }
        const auto show = values_->offersVideo ? Rewards::show : Rewards::showBought;
        show(rewardOf(good), {}, 0);
    }
    report(good.moment);
    refresh();
    if (changed_) changed_();
}
