/*
 * Offers one seed in two cells of the same layout: the first sells it through `SeedSale`, the
 * second gives one for a video. `refresh` and `watch` both go by the day's count from `watched`
 * and hold it against `videosADay`. A video that pays raises this count and gives the seed, and a
 * refresh brings the label up to date.
 */
#include "events/SeedShop.h"

#include <algorithm>

#include "basics/GameTime.h"
#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "shop/SeedSale.h"
#include "store/Store.h"
#include "ui/Form.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/Video.h"

using namespace eng;

SeedShop* SeedShop::create(Node* place, const SeedShopValues& values) { return make<SeedShop>(place, values); }

bool SeedShop::init(Node* place, const SeedShopValues& values) {
    values_ = &values;
    seed_ = &Player::get().getSeedDataList().row(values.seed);
    Node* forMoney = cell(place->find<Node>("Node_Item_1"), false);
    sale_ = SeedSale::create(forMoney, [this](int) { report(values_->bought); });
    sale_->offer(seed_);
    addChild(sale_);
    for (const char* name : {"Image_seed", "PriceBg"})
        Form::onClick(forMoney->find<Widget>(name), [this] { sale_->select(true); });
    videos_ = cell(place->find<Node>("Node_Item_2"), true);
    for (const char* name : {"Image_seed", "VideoCountBg"})
        Form::onClick(videos_->find<Widget>(name), [this] { watch(); });
    refresh();
    return true;
}

Node* SeedShop::cell(Node* place, bool forVideo) {
    place->removeAllChildren();
    Node* cell = Layout::load(std::string("res/ui/") + values_->layout);
    place->addChild(cell);
    cell->find<ImageView>("Image_seed")->setPicture(seed_->iconRes);
    cell->find<Text>("Text_name")->setText(seed_->getSeedName());
    cell->find<Node>("Image_sel")->setVisible(false);
    cell->find<Node>("Node_buy")->setVisible(!forVideo);
    cell->find<Node>("Node_Video")->setVisible(forVideo);
    return cell;
}

void SeedShop::refresh() {
    // Kept at zero or above: after 2 videos the label says 3/5, and a count of 6 would still say
    // 0/5.
    const int left = std::max(0, videosADay - values_->watched());
    videos_->find<Text>("Text_count")->setText(std::to_string(left) + "/" + std::to_string(videosADay));
}

void SeedShop::watch() {
    sale_->select(false);
    if (values_->watched() >= videosADay) return Tell::inform(msg::seedVideosUsed);
    report(values_->asked);
    // Made at the tap, before the video starts, but called only when it pays.
    const auto count = GameTime::whileToday([&values = *values_] { values.setWatched(values.watched() + 1); });
    // Captures the values, the seed and the counter but not the shop, so paying does not depend on
    // the shop still being there.
    const auto pay = [&values = *values_, &seed = *seed_, count] {
        const Store::Together together;
        count();
        Earn::seeds(seed.id, 1, false);
        Rewards::showItem(seed.iconRes, seed.getSeedName(), 1);
        report(values.videoWatched);
    };
    // At least one video is left here, as the check above returns at the limit: after 4 watched, 1
    // is passed.
    Video::play({values_->video, videosADay - values_->watched(), {GameTime::today()}}, this, pay,
                [this] { refresh(); });
}
