#include "shop/SeedSale.h"

#include <algorithm>

#include "data/GardenTables.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "ui/Form.h"
#include "ui/Rewards.h"
#include "ui/Spend.h"

using namespace eng;

constexpr int most = 99;

bool SeedSale::init(Node* cell, std::function<void(int)> bought) {
    cell_ = cell;
    bought_ = std::move(bought);
    const auto count = [this](const char* name, int by) {
        Form::onClick(
            Form::part<Widget>(cell_, name), [this, by] { setCount(count_ + by); }, 0);
    };
    count("Btn_BuyNum_add", 1);
    count("Btn_BuyNum_reduce", -1);
    Form::onClick(Form::part<Widget>(cell_, "Btn_buy"), [this] { buy(); });
    return true;
}

bool SeedSale::locked(const SeedData& seed) {
    constexpr int forEveryTitle = 4;
    return seed.unlockFame < forEveryTitle && Player::get().getPlayerCH() < seed.unlockFame;
}

void SeedSale::offer(const SeedData* seed) {
    seed_ = seed;
    Form::part<ImageView>(cell_, "tag_buyType")->setPicture(Player::getRewardIconByType(seed->buyType == 1 ? 1 : 2));
    select(false);
}

void SeedSale::select(bool on) {
    selected_ = on;
    Form::part<Node>(cell_, "Image_sel")->setVisible(on);
    Form::part<Node>(cell_, "Image_buyNum_bg")->setVisible(on && !locked(*seed_));
    setCount(1);
}

void SeedSale::setCount(int count) {
    count_ = std::clamp(count, 1, most);
    Form::part<Text>(cell_, "Text_buyNum")->setText(count_);
    Form::part<Text>(cell_, "Text_price")->setText(count_ * seed_->price);
    Form::part<Node>(cell_, "Btn_BuyNum_add")->setVisible(count_ < most);
    Form::part<Node>(cell_, "Btn_BuyNum_reduce")->setVisible(count_ > 1);
}

void SeedSale::buy() {
    Spend::money(seed_->buyType, count_ * seed_->price, Form::of(cell_), [this] {
        Earn::seeds(seed_->id, count_, false);
        if (bought_) bought_(count_);
        Rewards::showItem(seed_->iconRes, seed_->getSeedName(), count_);
    });
}
