/*
 * Shows the seeds on eight cells that are used again for each page. A touch in a cell calls back
 * to `choose`, which leaves at most one cell selected and moves the panel that describes the seed
 * in or out. Turning the page clears the choice, gives the cells their new seeds and lets the
 * icons hop. Pages count from 1, places in `ids_` and cells in `items_` from 0.
 */
#include "shop/ShopSeedsPage.h"

#include <algorithm>
#include <utility>

#include "action/Action.h"
#include "basics/Figures.h"
#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "event/Notices.h"
#include "player/DayCount.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "player/TaskMgr.h"
#include "shop/SeedSale.h"
#include "shop/ShopOffers.h"
#include "ui/Form.h"
#include "ui/Layout.h"
#include "ui/SwipedPages.h"
#include "ui/Tell.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

// Also the number of `Node_place_` nodes that the layout must have.
constexpr int kPerPage = 8;

// Turns the fame that a seed needs into the player's level that unlocks it, and puts that into the
// message where it says `level`.
static std::string lockedBy(const SeedData& seed) {
    const int level = Player::get().getLevelDataList().getFameUnlockLv(seed.unlockFame);
    return withFigures(Tell::message(msg::titleName(seed.unlockFame)) + Tell::message(msg::titleToUnlock),
                       {{"level", level}});
}

// --- a place on the shelf ---

bool ShopSeedItem::init(std::function<void(ShopSeedItem*)> choose) {
    choose_ = std::move(choose);
    addChild(Layout::load("res/ui/form/shop/ShopSeedItem.csb"));
    icon_ = this->find<ImageView>("Image_seed");
    // The resting place is noted before anything moves the icon. `select` and `hop` reckon from
    // it, so their shifts don't pile up.
    iconAt_ = icon_->position();
    auto* card = this->find<Widget>("Image_bg");
    card->setTouchEnabled(true);
    card->setSwallow(false);  // a swipe begins anywhere
    card->onTouch([this](Widget* touched, TouchPhase phase) { onTouch(*touched, phase); });
    sale_ = SeedSale::create(this, [](int count) {
        // The task advances by one call however many seeds were bought, while the day's count
        // grows by their number: 5 so far and 3 more are reported as 8.
        TaskMgr::get().onOneTaskCompCall(ETaskType::buySeed);
        const DayCount today(FireBaseShopBuySeedCount, FireBaseShopBuySeedLastTime);
        today.set(today.get() + count);
        report(moment::shopSeedBought, today.get());
    });
    addChild(sale_);
    return true;
}

void ShopSeedItem::offer(const SeedData* seed) {
    // Set even when null: `select` and `selected` look at it first, so an empty place can't be
    // selected, although `sale_` still has its former seed.
    seed_ = seed;
    setVisible(seed);
    if (!seed) return;
    sale_->offer(seed);
    icon_->setPicture(seed->iconRes);
    this->find<Text>("Text_name")->setText(seed->getSeedName());
    const bool locked = SeedSale::locked(*seed);
    this->find<Node>("Node_locked")->setVisible(locked);
    if (locked) this->find<Text>("Text_unlock")->setText(lockedBy(*seed));
}

void ShopSeedItem::select(bool on) {
    if (!seed_) return;
    sale_->select(on);
    // The neighbours hang on place nodes of their own, so the place has to be raised, not this
    // cell within it.
    parent()->setZ(on);                                      // above its neighbours
    const bool makesRoom = on && !SeedSale::locked(*seed_);  // for the buttons that buy it
    icon_->setY(iconAt_.y + (makesRoom ? 16 : 0));
    icon_->setScale(makesRoom ? 0.82f : 1);
}

bool ShopSeedItem::selected() const { return seed_ && sale_->selected(); }

void ShopSeedItem::hop(float delay) {
    // A hop that was cut short by the next page would otherwise go on from halfway up, together
    // with the new one.
    icon_->stopActions();
    icon_->setPosition(iconAt_);
    icon_->run(act::sequence(act::delay(delay), act::moveTo(0.1f, iconAt_ + Vec2{0, 20}), act::moveTo(0.1f, iconAt_)));
}

void ShopSeedItem::onTouch(const Widget& card, TouchPhase phase) {
    constexpr float stillATap = 20;
    if (phase == TouchPhase::began) {
        dragged_ = false;
        SoundManage::get().playSound(RES_SOUND_ID::click_common);
    }
    const bool moved = (card.touch().point - card.touch().start).length() > stillATap;
    // The choice is cleared once in a touch, at the first move beyond 20. A finger that then
    // returns to its start is still dragging, and lifting it chooses nothing.
    if (moved && !std::exchange(dragged_, true)) choose_(nullptr);
    if (phase == TouchPhase::ended && !dragged_) choose_(this);
}

// --- the shelf ---

bool ShopSeedsPage::init() {
    info_ = node("Node_SeedInfo");
    infoAt_ = info_->position();
    info_->setVisible(false);
    ids_ = Player::get().getSeedDataList().getBtweenFameSeedIds(1, 4);
    for (int i = 1; i <= kPerPage; ++i) {
        auto* item = ShopSeedItem::create([this](ShopSeedItem* chosen) { choose(chosen); });
        node("Node_place_" + std::to_string(i))->addChild(item);
        // Cell 0 sits in `Node_place_1`, and so on. The sums in `select` and `showPage` rely on
        // this order.
        items_.push_back(item);
    }
    shelf_ = SwipedPages::create({.content = node("Node_shelf"),
                                  .touch = node<Widget>("seedScolTouchLayer"),
                                  .back = node<Widget>("Btn_left"),
                                  .on = node<Widget>("Btn_right"),
                                  .enough = 200},
                                 [this](int page) { showPage(page); });
    addChild(shelf_);
    for (const char* arrow : {"Btn_left", "Btn_right"}) {
        // Never larger than it is: it stands between the seeds and the edge of the screen.
        auto* beat = act::sequence(act::scaleTo(0.3f, 0.85f), act::scaleTo(0.3f, 1));
        // Five beats of 0.6 s after a rest of 2 s: the arrow repeats itself every 5 s.
        node(arrow)->run(act::forever(act::sequence(act::delay(2), act::repeat(5, beat))));
    }
    addChild(offers_ = ShopOffers::create(panel()));
    Notices::observe(this, Notice_SeedNum_Change, [this](const std::string&) {
        // `told_` is null while the panel is away, and there is no number to renew then.
        if (told_) text("Text_haveNum")->setText(Player::get().getSeedNum(told_->id));
    });
    return true;
}

void ShopSeedsPage::showNode() {
    showFrom(0);
    TabPage::showNode();
}

void ShopSeedsPage::refreshOffers() { offers_->refresh(); }

void ShopSeedsPage::showFrom(int place) {
    // Place 10 lies on page 10 / 8 + 1 = 2. The number of pages is rounded up: 17 seeds give 24 /
    // 8 = 3.
    shelf_->show(place / kPerPage + 1, (static_cast<int>(ids_.size()) + kPerPage - 1) / kPerPage);
}

void ShopSeedsPage::select(int seedId) {
    const auto found = std::ranges::find(ids_, seedId);
    // A seed that isn't on the shelf changes neither page nor choice.
    if (found == ids_.end()) return;
    const auto place = static_cast<int>(found - ids_.begin());
    showFrom(place);
    // Place 10 is cell 2 of its page. Choosing comes after the turn, because `showPage` clears the
    // choice.
    choose(items_[static_cast<std::size_t>(place % kPerPage)]);
}

void ShopSeedsPage::showPage(int page) {
    // This must come before the new seeds. A cell that became empty would no longer count as
    // selected, and its place would stay raised.
    choose(nullptr);
    const float untilSeen = std::exchange(seen_, true) ? 0 : 0.3f;  // the shop is still opening
    for (std::size_t i = 0; i < kPerPage; ++i) {
        // Page 2 begins at place 8. With 10 seeds its cells 0 and 1 are filled and the other six
        // get null.
        const std::size_t place = static_cast<std::size_t>(page - 1) * kPerPage + i;
        items_[i]->offer(place < ids_.size() ? Player::get().getSeedDataList().getSeedDataByID(ids_[place]) : nullptr);
        // The icons hop in a wave, 0.1 s apart. On the first showing the last one starts after 1
        // s.
        items_[i]->hop(untilSeen + 0.1f * static_cast<float>(i));
    }
}

void ShopSeedsPage::choose(ShopSeedItem* chosen) {
    for (ShopSeedItem* item : items_)
        if (item->selected() != (item == chosen)) item->select(item == chosen);
    tell(chosen ? chosen->seed() : nullptr);
}

/// The panel slides in over the offers, and out again.
void ShopSeedsPage::tell(const SeedData* seed) {
    constexpr float aside = 620;
    told_ = seed;
    // A slide outwards ends by hiding the panel. Left running, it would hide the seed that was
    // chosen meanwhile.
    info_->stopActions();
    if (!seed) {
        Haste::uncovers(info_);
        info_->run(act::sequence(act::moveTo(0.3f, infoAt_ + Vec2{aside, 0}), act::hide()));
        return;
    }
    text("Text_SeedName")->setText(seed->getSeedName());
    text("Text_haveNum")->setText(Player::get().getSeedNum(seed->id));
    text("Text_seedInfo")->setText(seed->getSeedShowInfo());
    const bool locked = SeedSale::locked(*seed);
    node("Node_have")->setVisible(!locked);
    text("Text_seedUnlock")->setVisible(locked);
    if (locked) text("Text_seedUnlock")->setText(lockedBy(*seed));
    // Only a hidden panel starts from the side. One that is in view, even halfway out, moves back
    // from where it is.
    if (!info_->visible()) info_->setPosition(infoAt_ + Vec2{aside, 0});
    info_->setVisible(true);
    info_->run(act::moveTo(0.3f, infoAt_));
}
