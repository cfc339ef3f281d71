/*
 * Drives the sliding bar of the dress room. A tapped part marks its button, fills the list with
 * owned garments and slides the bar in; part_ tells what the list holds and shown_ whether the bar
 * is in, and the two change separately. Cells send their wishes back here. Putting on goes through
 * the room, which changes the profile, and only then do the cells and red dots read it again.
 */
#include "wardrobe/DressBar.h"

#include <algorithm>
#include <cmath>

#include "action/Action.h"
#include "basics/TovActions.h"
#include "basics/TovUtils.h"
#include "data/MessageId.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "ui/Haste.h"
#include "ui/Hud.h"
#include "ui/ScrollView.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/frame/SoundManage.h"
#include "wardrobe/CollectPicture.h"
#include "wardrobe/DressForm.h"
#include "wardrobe/DressListItem.h"

using namespace eng;

static constexpr int kParts = 9;
static constexpr float kCell = 118;  // height of a cell with its gap

// The bar must already stand at its place outside, because that position is remembered as outAt_
// and the place inside is 145 to the left of it. The height of the list at this moment becomes its
// least height.
DressBar::DressBar(DressForm* room, Node* bar)
    : room_(room),
      bar_(bar),
      outAt_(bar->position()),
      inAt_(outAt_ - Vec2{145, 0}),
      buttonList_(bar->find<ScrollView>("ScrollView_Btns")),
      list_(bar->find<ScrollView>("ScrollView_dress")),
      least_(list_->size().height) {
    for (int part = 1; part <= kParts; ++part)
        buttons_.push_back(buttonList_->find<Button>("Btn_0" + std::to_string(part)));
}

// --- sliding ---

void DressBar::show() {
    shown_ = true;
    bar_->stopActions();
    bar_->run(tov::TovActions::swingIn(outAt_, inAt_, 0.3f, 0.05f));
    // The room gets the left end of the bar, which is where the buttons stand, so that the figure
    // can move out of the way.
    room_->stepAside(inAt_.x + buttonList_->x());
    if (Hud* hud = Hud::current()) hud->hideAllScrol();
}

// The garments stay in the list, so the same part can come back without being filled again.
void DressBar::hide() {
    if (!shown_) return;
    shown_ = false;
    markButton(0);
    hidePreview();
    Haste::uncovers(bar_);
    bar_->stopActions();
    bar_->run(act::moveTo(0.3f, outAt_));
    room_->stepAside(outAt_.x);
}

void DressBar::markButton(int part) {
    for (int i = 1; i <= kParts; ++i) {
        const bool marked = i == part;
        button(i)->setScale(marked ? 1.05f : 1);
        // The marked button has z 1 and the others 0, so the larger one lies over its neighbours.
        button(i)->setZ(marked);
        button(i)->setPictures(marked ? "res/pic/dress/btn_dressType2.png" : "res/pic/dress/btn_dressType.png");
    }
}

void DressBar::onPartTapped(int part) {
    if (shown_ && part == part_) return hide();
    markButton(part);
    refreshClothShow(part);
    list_->toTop();
    // Read before show() sets shown_: when the bar has still to slide in, the cells wait half a
    // second longer.
    const float slides = shown_ ? 0 : 0.5f;
    // Only cells that can be in view are animated: a list 400 high gives 3 + 1 = 4.
    const auto seen = static_cast<std::size_t>(list_->size().height / kCell) + 1;
    for (std::size_t i = 0; i < std::min(cells_.size(), seen); ++i)
        cells_[i]->playShowAnim(slides + 0.1f * static_cast<float>(i));
    if (!shown_) show();
}

static void centre(ScrollView* list, const Node* child) {
    const float view = list->size().height, all = list->innerSize().height;
    const float y = view / 2 - child->y();
    // With a view of 354 and 1180 in all, a child at y 590 gives -413. One at 1121 would give -944
    // and is held at -826, so no gap opens beyond the ends. The content must be at least as high
    // as the view for the limits to be in order.
    list->inner()->setY(std::clamp(y, view - all, 0.0f));
}

void DressBar::showGarment(int garment) {
    const DressData* row = Player::get().getDressDataList().getDressDataByID(garment);
    if (!row) return;
    markButton(row->partTag);
    centre(buttonList_, button(row->partTag));
    // Forced, because part_ starts at 1 with an empty list and would pass for filled.
    refreshClothShow(row->partTag, true);
    if (const DressListItem* cell = cellOf(garment)) centre(list_, cell);
    show();
}

// --- the garments ---

void DressBar::refreshClothShow(int part, bool force) {
    if (part == part_ && !force) return;
    part_ = part;
    hidePreview();
    list_->removeAllChildren();
    cells_.clear();
    std::vector<const DressData*> owned;
    const Player& player = Player::get();
    for (int suit = 1; suit <= player.getSuitDataList().getSuitTotalCount(); ++suit) {
        // The id is put together from suit and part: suit 12, part 3 is 11203.
        const int garment = 10000 + 100 * suit + part;
        const DressData* row =
            player.getDressHaveGet(garment) ? player.getDressDataList().getDressDataByID(garment) : nullptr;
        if (row) owned.push_back(row);
    }
    // Comes before the size is read below, since it changes the height of the list.
    stretch(kCell * static_cast<float>(owned.size()));
    Tell::insteadOf(list_, owned.empty() ? msg::noGarmentYet : 0);
    const Size view = list_->size();
    // Never less than the view, so few garments still start at the top: two in a view of 354 stand
    // at 295 and 177.
    const float height = std::max(kCell * static_cast<float>(owned.size()), view.height);
    list_->setInnerSize({view.width, height});
    for (const DressData* row : owned) {
        auto* cell = makeWith<DressListItem>(*row);
        cell->setPosition(view.width / 2, height - kCell * (static_cast<float>(cells_.size()) + 0.5f));
        cell->setItemTouchCall([this, cell](DressWish wish) { onClothIconTouchCall(wish, *cell); });
        list_->addChild(cell);
        cells_.push_back(cell);
    }
}

/// On a tall phone two more are seen, when there are so many. The next one always looks out.
void DressBar::stretch(float wanted) {
    // A window 1300 high has room for one more cell, as 200 / 118 rounds down to 1; below 1100
    // there is none.
    const float more = kCell * std::clamp(std::floor((Director::windowSize().height - 1100) / kCell), 0.0f, 2.0f);
    // The change is measured from the present height, so repeated calls don't add up.
    const float by = std::clamp(wanted, least_, least_ + more) - list_->size().height;
    for (Node* grows : {static_cast<Node*>(list_), bar_->find<Node>("Image_dressBg")})
        grows->setSize({grows->size().width, grows->size().height + by});
    // Half the growth is taken off y, which keeps the upper edge of a list placed by its middle.
    list_->setY(list_->y() - by / 2);
}

void DressBar::refreshRedDotShow() {
    for (int part = 1; part <= kParts; ++part)
        button(part)->descendant("Image_dot")->setVisible(Player::get().getNewDressNumByPart(part) > 0);
}

DressListItem* DressBar::cellOf(int garment) const {
    const auto cell = std::ranges::find_if(cells_, [garment](auto* one) { return one->garment().id == garment; });
    return cell == cells_.end() ? nullptr : *cell;
}

void DressBar::setTouchEnabled(bool on) {
    for (Button* button : buttons_) button->setTouchEnabled(on);
    buttonList_->setTouchEnabled(on);
    list_->setTouchEnabled(on);
}

void DressBar::onClothIconTouchCall(DressWish wish, DressListItem& cell) {
    switch (wish) {
        case DressWish::wear: return wear(cell);
        case DressWish::tell:
            UIFactory::open(WINDOW_ID::CollectItemInfoForm,
                            {static_cast<int>(EUICollectType::suit), cell.garment().suitId});
            return;
        case DressWish::preview: return showPreview(cell);
        case DressWish::previewed: return hidePreview();
    }
}

void DressBar::wear(const DressListItem& cell) {
    room_->wear(cell.garment());
    // All cells are refreshed, as the garment worn before has to lose its mark too.
    for (DressListItem* one : cells_) one->refreshSelectState();
    refreshRedDotShow();
    SoundManage::get().playSound(RES_SOUND_ID::clickclothes_button);

    // Every other time she says what she thinks of it.
    constexpr RES_SOUND_ID voices[] = {RES_SOUND_ID::talk_01, RES_SOUND_ID::talk_02, RES_SOUND_ID::talk_03,
                                       RES_SOUND_ID::talk_04};
    if (const int chance = tov::TovUtils::idleChance(100); chance < 50)
        SoundManage::get().playSound(voices[(chance * 4 + 2) / 50]);
}

void DressBar::showPreview(const DressListItem& cell) {
    hidePreview();
    Node* layer = room_->getSecondBaseNode();
    Node* preview = makeWith<ThemeModelDressScanNode>(cell.garment());
    // Added before it is measured, because its bounds in the world depend on its parents.
    layer->addChild(preview);
    Vec2 at = cell.toWorld({});
    // Lowers the preview where needed, so that its upper edge stays below her chin.
    at.y = std::min(at.y, room_->chin() - preview->descendant("Image_bg")->worldBounds().height / 2);
    preview->setPosition(layer->toNode(at));
    preview_ = preview;
}

void DressBar::hidePreview() {
    // The reference is weak, so a preview that went with its layer is simply skipped here.
    if (preview_) preview_.get()->removeFromParent();
    preview_ = {};
}
