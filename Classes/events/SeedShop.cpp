#include "events/SeedShop.h"

#include <algorithm>

#include "data/GardenTables.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Form.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/Video.h"

using namespace eng;

static constexpr int kVideosADay = 5, kMost = 99;

SeedShop* SeedShop::create(Node* place, const SeedShopValues& values) { return make<SeedShop>(place, values); }

bool SeedShop::init(Node* place, const SeedShopValues& values) {
    values_ = &values;
    seed_ = Player::get().getSeedDataList().getSeedDataByID(values.seed);
    if (!seed_) return false;
    sale_ = cell(Form::part<Node>(place, "Node_Item_1"), false);
    videos_ = cell(Form::part<Node>(place, "Node_Item_2"), true);
    initSale(sale_);
    for (const char* name : {"Image_seed", "VideoCountBg"})
        Form::onClick(Form::part<Widget>(videos_, name), [this] { watch(); });
    refresh();
    return true;
}

Node* SeedShop::cell(Node* place, bool forVideo) {
    place->removeAllChildren();
    Node* cell = Layout::load(std::string("res/ui/") + values_->layout);
    place->addChild(cell);
    Form::part<ImageView>(cell, "Image_seed")->setPicture(seed_->iconRes);
    Form::part<Node>(cell, "Image_sel")->setVisible(false);
    Form::part<Node>(cell, "Node_buy")->setVisible(!forVideo);
    Form::part<Node>(cell, "Node_Video")->setVisible(forVideo);
    return cell;
}

void SeedShop::initSale(Node* cell) {
    Form::part<ImageView>(cell, "tag_buyType")->setPicture(Player::get().getRewardIconByType(seed_->buyType));
    for (const char* name : {"Image_seed", "PriceBg"})
        Form::onClick(Form::part<Widget>(cell, name), [this] { select(true); });
    Form::onClick(
        Form::part<Widget>(cell, "Btn_BuyNum_add"), [this] { setCount(count_ + 1); }, 0);
    Form::onClick(
        Form::part<Widget>(cell, "Btn_BuyNum_reduce"), [this] { setCount(count_ - 1); }, 0);
    Form::onClick(Form::part<Widget>(cell, "Btn_buy"), [this] { buy(); });
    select(false);
}

/// Selected, it shows how many; a seed above the player's title can only be looked at.
void SeedShop::select(bool on) {
    constexpr int forEveryTitle = 4;
    const bool open = seed_->unlockFame >= forEveryTitle || Player::get().getPlayerCH() >= seed_->unlockFame;
    Form::part<Node>(sale_, "Image_sel")->setVisible(on);
    Form::part<Node>(sale_, "Image_buyNum_bg")->setVisible(on && open);
    setCount(1);
}

void SeedShop::setCount(int count) {
    count_ = std::clamp(count, 1, kMost);
    Form::part<Text>(sale_, "Text_buyNum")->setText(count_);
    Form::part<Text>(sale_, "Text_price")->setText(count_ * seed_->price);
    Form::part<Node>(sale_, "Btn_BuyNum_add")->setVisible(count_ < kMost);
    Form::part<Node>(sale_, "Btn_BuyNum_reduce")->setVisible(count_ > 1);
}

void SeedShop::buy() {
    if (!Spend::money(seed_->buyType, count_ * seed_->price, Form::of(this))) return;
    give(count_);
    if (values_->bought) TovSDK::get().StatisticsCustomEventADJust(values_->bought);
}

void SeedShop::give(int count) {
    Player& player = Player::get();
    player.setSeedNum(seed_->id, player.getSeedNum(seed_->id) + count, false);
    Rewards::showItem(seed_->iconRes, seed_->getSeedName(), count);
}

void SeedShop::refresh() {
    const int left = std::max(0, kVideosADay - values_->watched());
    Form::part<Text>(videos_, "Text_count")->setText(std::to_string(left) + "/" + std::to_string(kVideosADay));
}

void SeedShop::watch() {
    constexpr int usedUp = 104010;
    select(false);
    if (values_->watched() >= kVideosADay) return Tell::inform(usedUp);
    Video::play(values_->video, this, [this] {
        const Store::Together together;
        values_->setWatched(values_->watched() + 1);
        give(1);
        if (values_->watchedReport) TovSDK::get().StatisticsCustomEventADJust(values_->watchedReport);
        refresh();
    });
}
