/*
 * Runs the strip of seeds and potions at the bottom of the garden, from which the player drags
 * onto the plots. A cell forwards its touches to the bar, which passes the position on to the
 * field and keeps the one picture that follows the finger. Stock is read from the player again at
 * each step, since the field can use some up in the middle of a drag. Lifting the finger ends the
 * drag, and only then does a seed cell that was removed meanwhile really go. A running guide
 * limits what may be touched and turns off hints and purchases.
 */
#include "garden/PlantBar.h"

#include <algorithm>
#include <utility>

#include "action/Action.h"
#include "basics/TovLayout.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "event/Notices.h"
#include "garden/GardenGuide.h"
#include "garden/LandControlForm.h"
#include "garden/LandForm.h"
#include "garden/LandItem.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "scene/Director.h"
#include "scene/Touches.h"
#include "ui/GuideHand.h"
#include "ui/Haste.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/ScrollView.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/rewards/TipVideoGetYaoShuiForm.h"
#include "ui/rewards/TipYaoShuiBuyForm.h"

using namespace eng;

static constexpr float kFirst = 70, kStep = 130, kHeight = 75;  // places of the cells

// --- seeds ---

bool LandSeedShowItem::init() {
    // One layout serves two kinds of cell. Without a seed it is the "get more" cell, which shows
    // only its own picture and returns early: number_ is not set there, so refreshSeedCount() must
    // not be called on it.
    Node* root = Layout::load("res/ui/land/LandSeedShowItem.csb");
    addChild(root);
    Node* seedPart = root->descendant("Node_seedNode");
    seedPart->setVisible(seed_ != nullptr);
    root->descendant("Image_getMore")->setVisible(!seed_);
    auto* icon = seed_ ? seedPart->find<ImageView>("Image_icon") : root->find<ImageView>("Image_getMore");
    icon_ = icon;
    listen(icon);
    if (!seed_) return true;
    icon->setPicture(seed_->iconRes);
    seedPart->find<Text>("Text_name")->setText(seed_->getSeedName());
    number_ = seedPart->find<Text>("Text_num");
    refreshSeedCount();
    return true;
}

void LandSeedShowItem::refreshSeedCount() {
    number_->setText("x" + std::to_string(Player::get().getSeedNum(seed_->id)));
}

// A cell can run out while the finger still drags from it. It is then only hidden, because the
// drag still needs its icon and its onLift(), which removes it in the end.
void LandSeedShowItem::removeWhenFree() {
    removed_ = true;
    setVisible(false);
    if (!Touches::follows(icon_)) removeFromParent();
}

// The guide is also asked about the "get more" cell, for which it is handed a null seed.
bool LandSeedShowItem::mayTouch() {
    const GardenGuide* guide = GardenGuide::current();
    return !guide || guide->mayDrag(seed_);
}

void LandSeedShowItem::onPress() { GuideHand::hide(); }

// The "get more" cell accepts the drag but moves nothing; onDrop() then treats letting go as a
// tap.
bool LandSeedShowItem::onDragTo(Vec2 at) {
    if (seed_) bar_->moveSeed(*seed_, at);
    return true;
}

void LandSeedShowItem::onDrop(Vec2) {
    if (!seed_) onTap();
}

void LandSeedShowItem::onTap() {
    if (!seed_) return bar_->garden()->showShopForm(EUIShopType::seeds);
    // plotFor() may find no plot; showDrag() answers a null one with a message instead of the
    // hand.
    PlantBar::showDrag(this, bar_->garden()->field()->plotFor(*seed_));
}

void LandSeedShowItem::onLift() {
    bar_->endDrag();
    if (GardenGuide* guide = GardenGuide::current()) guide->seedLetGo();
    // Has to stay last: leaving the parent may destroy this cell, and nothing may touch its
    // members after that.
    if (removed_) removeFromParent();
}

// --- potions ---

bool LandYaoShuiShowItem::init() {
    Node* root = Layout::load("res/ui/land/LandYaoShuiShowItem.csb");
    addChild(root);
    auto* icon = root->find<ImageView>("Image_icon");
    icon->setPicture(potion_.iconRes);
    listen(icon);
    root->find<Text>("Text_name")->setText(potion_.name.text());
    number_ = root->find<Text>("Text_num");
    auto* add = root->find<Widget>("Btn_add");
    add->setTouchShouldScale(true);
    add->onClick([this](Widget* sender) {
        Form::delayEnableWidget(sender);
        showBuyYaoShuiBuyForm();
    });
    // Keeps the number right when stock changes by some other way than this cell, such as a
    // purchase or a use on a plot.
    observe(Notice_YaoShuiNumChangeCall, [this](const std::string&) { refreshYaoShuiCount(); });
    refreshYaoShuiCount();
    return true;
}

void LandYaoShuiShowItem::refreshYaoShuiCount() {
    number_->setText("x" + std::to_string(Player::get().getYaoShuiNumById(potion_.id)));
}

bool LandYaoShuiShowItem::mayTouch() {
    const GardenGuide* guide = GardenGuide::current();
    return !guide || guide->mayDrag(potion_);
}

void LandYaoShuiShowItem::onPress() { GuideHand::hide(); }

bool LandYaoShuiShowItem::onDragTo(Vec2 at) {
    // An empty stock refuses the drag, so neither the field nor the picture hears of it.
    if (Player::get().getYaoShuiNumById(potion_.id) < 1) return false;
    bar_->movePotion(potion_, at);
    return true;
}

void LandYaoShuiShowItem::onDrop(Vec2 at) { bar_->dropPotion(potion_, at); }

void LandYaoShuiShowItem::onTap() {
    // With none in stock a tap offers to get some; only with stock does it lead to the hint.
    if (Player::get().getYaoShuiNumById(potion_.id) < 1) return showBuyYaoShuiBuyForm();
    // No hand shows how to dig up what grows.
    if (potion_.id != potion::shovel) PlantBar::showDrag(this, bar_->garden()->field()->plotFor(potion_));
}

// Clears up after each touch, whether or not a picture was made: endDrag() copes with none.
void LandYaoShuiShowItem::onLift() {
    bar_->endDrag();
    bar_->garden()->field()->hideMarks();
    if (GardenGuide* guide = GardenGuide::current()) guide->potionLetGo();
}

// The popups take the price or show the video; the potions are put into stock here.
void LandYaoShuiShowItem::showBuyYaoShuiBuyForm() {
    if (GardenGuide::current()) return;
    // Both popups end in this one step, which adds to the stock and then shows the gain. The
    // shovel's popup always brings 1; the other reports a quantity, which counts only if the
    // purchase succeeded.
    const auto got = [&potion = potion_](int count) {
        Earn::potions(potion.id, count);
        Rewards::showItem(potion.iconRes, potion.name.text(), count);
    };
    if (potion_.id == potion::shovel) {
        auto* popup = UIFactory::show<TipVideoGetYaoShuiForm>(potion_.id);
        if (!popup) return;
        // The answer is hooked up before the popup shows its content, so no result can come
        // without a receiver.
        popup->setBtnClickLisner([got] { got(1); });
        popup->showTip();
    } else {
        auto* popup = UIFactory::show<TipYaoShuiBuyForm>(potion_.id);
        if (!popup) return;
        popup->setBtnClickLisner([got](YaoShuiBuyResultStruct result) {
            if (result.success) got(result.quantity);
        });
        popup->showTip();
    }
}

// --- the bar ---

PlantBar::PlantBar(LandControlForm* garden, Node* bar)
    : garden_(garden),
      bar_(bar),
      seedList_(bar->find<ListView>("ScrollView_plant")),
      potionList_(bar->find<ListView>("ScrollView_yaoshui")) {
    // The order matters: the bar is first aligned and widened, then its place is kept as shownAt_,
    // and only after that is it moved out of sight. Taken later, shownAt_ would be the hidden
    // place.
    TovLayout::setRelativePos(bar, TovAlignment::bottomCentre);
    fillWidth();
    shownAt_ = bar->position();
    hiddenAt_ = {shownAt_.x, -500};
    bar->setPosition(hiddenAt_);
    open(Tab::seeds);
}

/// The layout is as wide as a phone's screen.
void PlantBar::fillWidth() {
    // On a window 768 wide, more is 128: the backgrounds and lists grow by 128, the parts on the
    // left move 64 to the left and the buttons 64 to the right. Sizes and places are changed
    // relative to what they are, so a second call would widen everything again.
    const float more = Director::windowSize().width - 640;
    for (const char* name : {"Image_bar", "Image_barTop", "ScrollView_plant", "ScrollView_yaoshui"}) {
        Node* part = bar_->descendant(name);
        part->setSize({part->size().width + more, part->size().height});
    }
    for (const char* name :
         {"ScrollView_plant", "ScrollView_yaoshui", "Image_Seed1", "Image_Seed2", "Image_yaoji1", "Image_yaoji2"})
        bar_->descendant(name)->setX(bar_->descendant(name)->x() - more / 2);
    for (const char* name : {"Btn_yaoshuiGuideShow", "Button_plantHide"})
        bar_->descendant(name)->setX(bar_->descendant(name)->x() + more / 2);
}

// Refreshes only the list that comes into view; the seed list may be out of date until its tab is
// opened again or refreshSeedShowList() is called.
void PlantBar::open(Tab tab) {
    tab_ = tab;
    const bool seeds = tab == Tab::seeds;
    for (const char* name : {"ScrollView_plant", "Image_Seed2", "Image_yaoji1"})
        bar_->descendant(name)->setVisible(seeds);
    for (const char* name : {"ScrollView_yaoshui", "Btn_yaoshuiGuideShow", "Image_Seed1", "Image_yaoji2"})
        bar_->descendant(name)->setVisible(!seeds);
    if (seeds)
        refreshSeedShowList();
    else
        refreshYaoShuiList();
}

void PlantBar::show() {
    open(Tab::seeds);
    shown_ = true;
    // Drops a hide() that is still under way, which would otherwise pull the bar down against this
    // movement.
    bar_->stopActions();
    const auto spring = [this](float y) { return act::moveTo(0.05f, shownAt_ + Vec2{0, y}); };
    // Rises 20 too high, then swings to -15, 10, -5 and rest, half a second in all. The guide is
    // told only at the end, when the cells stand still and can be pointed at; a hide() before that
    // stops the whole sequence, and the guide is not told.
    bar_->run(act::sequence(act::moveTo(0.3f, shownAt_ + Vec2{0, 20}), spring(-15), spring(10), spring(-5), spring(0),
                            act::call([] {
                                if (GardenGuide* guide = GardenGuide::current()) guide->seedsShown();
                            })));
}

void PlantBar::hide() {
    shown_ = false;
    Haste::uncovers(bar_);
    bar_->stopActions();
    bar_->run(act::moveTo(0.3f, hiddenAt_));
}

// The inner part is at least as wide as the list. If it shrinks while scrolled to the end, it is
// pulled back so that no gap opens on the right: with a list of 640, going from 900 to 770 moves x
// from -260 to -130.
void PlantBar::widen(ListView* list, float width) {
    list->setInnerSize({std::max(width, list->size().width), list->size().height});
    Node* inner = list->inner();
    inner->setX(std::max(inner->x(), list->size().width - inner->size().width));
}

// Matches the cells to the stock: cells of seeds still there are kept and moved, new ones made,
// and those that ran out dropped. The "get more" cell is made once, found again by its tag, and is
// not in seeds_, whose cells can all be asked for their seed.
void PlantBar::refreshSeedShowList() {
    constexpr int getMore = 10001;  // tag
    if (!seedList_->inner()->childByTag(getMore)) {
        auto* more = makeWith<LandSeedShowItem>(this, nullptr);
        more->setPosition(kFirst, kHeight);
        seedList_->addChild(more, 0, getMore);
    }
    const SeedDataList& table = Player::get().getSeedDataList();
    // The special ones first, the surprise flower before all.
    std::vector<int> ids{seed::surprise};
    for (int id : table.getFameSeedIds(10))
        if (id != seed::surprise) ids.push_back(id);
    std::ranges::copy(table.getBtweenFameSeedIds(1, 9), std::back_inserter(ids));

    std::vector<LandSeedShowItem*> cells;
    float x = kFirst;
    for (int id : ids) {
        // Looks in the cells of the last pass. One that was dropped while being dragged is no
        // longer among them, so a seed that comes back into stock gets a fresh cell.
        const auto old = std::ranges::find_if(seeds_, [id](auto* cell) { return cell->getSeedData()->id == id; });
        LandSeedShowItem* cell = old == seeds_.end() ? nullptr : *old;
        const SeedData* row = table.getSeedDataByID(id);
        if (!row || Player::get().getSeedNum(id) < 1) {
            if (cell) cell->removeWhenFree();
            continue;
        }
        if (cell) {
            cell->refreshSeedCount();
        } else {
            cell = makeWith<LandSeedShowItem>(this, row);
            seedList_->addChild(cell);
        }
        // Steps before placing, since the first place belongs to "get more": two seeds stand at
        // 200 and 330. The width is then 330 + 70 = 400, with the same margin at both ends.
        cell->setPosition(x += kStep, kHeight);
        cells.push_back(cell);
    }
    seeds_ = std::move(cells);
    widen(seedList_, x + kFirst);
}

void PlantBar::refreshYaoShuiList() {
    float x = kFirst;
    // Potion cells are made once, for each row of the table and even with none in stock, because a
    // tap on an empty one offers more.
    if (potions_.empty()) {
        for (const auto& [id, potion] : Player::get().getYaoShuiDataList().rows()) {
            auto* cell = makeWith<LandYaoShuiShowItem>(this, potion);
            cell->setPosition(x, kHeight);
            potionList_->addChild(cell);
            potions_.push_back(cell);
            x += kStep;
        }
        // After the loop x is one step too far: three potions stand at 70, 200 and 330 and leave x
        // at 460, so the width is 460 - 130 + 70 = 400.
        widen(potionList_, x - kStep + kFirst);
    }
    for (LandYaoShuiShowItem* cell : potions_) cell->refreshYaoShuiCount();
}

// Searches only the open tab, so an id from the other one gives null, as does a seed that is out
// of stock.
Node* PlantBar::cellOf(int id) const {
    if (tab_ == Tab::seeds) {
        for (LandSeedShowItem* cell : seeds_)
            if (cell->getSeedData()->id == id) return cell;
    } else {
        for (LandYaoShuiShowItem* cell : potions_)
            if (cell->getYaoShuiData().id == id) return cell;
    }
    return nullptr;
}

// --- drags ---

void PlantBar::dragTo(const std::string& picture, bool left, Vec2 at) {
    // The picture is made at the first move with something left, not at the press. When stock runs
    // out on the way it is only hidden, so it can come back if more arrives, and endDrag() removes
    // it.
    if (!dragged_) {
        if (!left) return;
        dragged_ = ImageView::create(picture);
        garden_->getSecondBaseNode()->addChild(dragged_, 10);
        dragged_->setScale(0.7f);
        dragged_->run(act::sequence(act::scaleTo(0.1f, 1.15f), act::scaleTo(0.06f, 1)));
    }
    dragged_->setVisible(left);
    dragged_->setPosition(dragged_->parent()->toNode(at));
}

void PlantBar::endDrag() {
    if (!dragged_) return;
    // The pointer is cleared along with the removal, so the next drag makes a new picture instead
    // of using one that is gone.
    std::exchange(dragged_, nullptr)->removeFromParent();
}

void PlantBar::showDrag(const Node* cell, const Node* plot) {
    if (GardenGuide::current()) return;  // it shows its own plot
    if (!plot) return Tell::toast(msg::noPlotForIt);
    GuideHand::dragOnce(cell, plot);
}

void PlantBar::moveSeed(const SeedData& seed, Vec2 at) {
    // Asked twice on purpose: the field may plant a seed in between. When that was the last one,
    // the second answer hides the picture at once.
    const auto left = [&] { return Player::get().getSeedNum(seed.id) > 0; };
    if (left()) garden_->field()->onSeedMoveEndCall(seed, at);
    dragTo(seed.iconRes, left(), at);
}

// Weed killer and insecticide work wherever they pass, the shovel only where it is put down.
void PlantBar::movePotion(const YaoShuiData& potion, Vec2 at) {
    if (potion.id == potion::shovel)
        garden_->field()->onYaoShuiMoveCall(potion, at);
    else
        garden_->field()->onYaoShuiMoveEndCall(potion, at);
    // Stock is read after the field has had its turn, so the picture vanishes with the last potion
    // used.
    dragTo(potion.iconRes, Player::get().getYaoShuiNumById(potion.id) > 0, at);
}

void PlantBar::dropPotion(const YaoShuiData& potion, Vec2 at) {
    // The other potions have already done their work in movePotion(), so letting go of them does
    // nothing more.
    if (potion.id == potion::shovel) garden_->field()->onYaoShuiMoveEndCall(potion, at);
}
