/*
 * Keeps a seed, a count and whether it is selected, and redraws the cell from them. offer() must
 * come before select() or any press, since those read `seed_`. It ends in select(false), which
 * sets the count back to 1, so a new seed doesn't inherit the last one's count.
 */
#include "shop/SeedSale.h"

#include <algorithm>

#include "data/GardenTables.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "ui/Form.h"
#include "ui/Rewards.h"
#include "ui/Spend.h"

using namespace eng;

constexpr int kMost = 99;

bool SeedSale::init(Node* cell, std::function<void(int)> bought) {
    cell_ = cell;
    icon_ = cell->find<Node>("Image_seed");
    iconAt_ = icon_->position();
    bought_ = std::move(bought);
    const auto count = [this](const char* name, int by) {
        Form::onPress(cell_->find<Widget>(name), [this, by] { setCount(count_ + by); });
    };
    count("Btn_BuyNum_add", 1);
    count("Btn_BuyNum_reduce", -1);
    Form::onClick(cell_->find<Widget>("Btn_buy"), [this] { buy(); });
    return true;
}

// With getPlayerCH() at 2, a seed of unlockFame 3 is locked, while one of 4 is open to everybody.
bool SeedSale::locked(const SeedData& seed) {
    constexpr int forEveryTitle = 4;
    return seed.unlockFame < forEveryTitle && Player::get().getPlayerCH() < seed.unlockFame;
}

void SeedSale::offer(const SeedData* seed) {
    seed_ = seed;
    for (const char* tag : {"tag_buyType", "tag_total"})
        cell_->find<ImageView>(tag)->setPicture(Player::getRewardIconByType(seed->buyType));
    cell_->find<Text>("Text_price")->setText(seed->price);
    select(false);
}

void SeedSale::select(bool on) {
    selected_ = on;
    // Stopped and put back first, or the next bobbing would start from wherever the last one left
    // the icon.
    icon_->stopActions();
    icon_->setPosition(iconAt_);
    if (on) Form::widgetRunPiaoFuAnim(icon_, 3);
    cell_->find<Node>("Image_sel")->setVisible(on);
    // A locked seed shows neither count nor price, chosen or not; its name stays.
    const bool asksHowMany = on && !locked(*seed_);
    cell_->find<Node>("Image_buyNum_bg")->setVisible(asksHowMany);
    cell_->find<Node>("Text_name")->setVisible(!asksHowMany);
    cell_->find<Node>("PriceBg")->setVisible(!on && !locked(*seed_));
    setCount(1);
}

// Takes any number and holds it within 1 to 99: one more than 99 is 99 again. The button that
// would lead out of the range is hidden.
void SeedSale::setCount(int count) {
    count_ = std::clamp(count, 1, kMost);
    cell_->find<Text>("Text_buyNum")->setText(count_);
    cell_->find<Text>("Text_total")->setText(count_ * seed_->price);
    cell_->find<Node>("Btn_BuyNum_add")->setVisible(count_ < kMost);
    cell_->find<Node>("Btn_BuyNum_reduce")->setVisible(count_ > 1);
}

void SeedSale::buy() {
    Spend::money(seed_->buyType, count_ * seed_->price, Form::of(cell_), [this] {
        Earn::seeds(seed_->id, count_, false);
        if (bought_) bought_(count_);
        Rewards::showItem(seed_->iconRes, seed_->getSeedName(), count_);
    });
}
