/*
 * Runs the book as three strips of pages, one for each kind, with kind_ telling which is open. A
 * kind's ids are read when it is first shown, and its cells are made only for the page in view and
 * its neighbours, so the path goes from the tab to fill and then through onPage to addCells. A
 * tapped cell sends the book outside; the notices of the window about that thing then either bring
 * it back or remove it.
 */
#include "wardrobe/CollectionForm.h"

#include <algorithm>

#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "ui/CellList.h"
#include "ui/GuideDialogForm.h"
#include "ui/TabPages.h"
#include "wardrobe/CollectItemInfoForm.h"

using namespace eng;

static constexpr int kPerPage = 4;
static constexpr Size kPageSize{510, 715};

/// A name of the layout: "Btn_01".
static std::string numbered(const char* name, int kind) { return name + std::string("_0") + std::to_string(kind); }

bool CollectionForm::init() {
    // The kind is used as an index less one, so it is brought into range before anything calls
    // current(); a 0 becomes plant.
    kind_ = std::clamp(kind_, EUICollectType::plant, EUICollectType::scene);
    if (!Form::init() || !Form::load("form/collection/collection.csb")) return false;
    for (int kind = 1; kind <= static_cast<int>(kinds_.size()); ++kind) {
        auto* panel = node<Panel>(numbered("Panel", kind));
        auto& pages = kinds_[static_cast<std::size_t>(kind) - 1].pages;
        pages = std::make_unique<PageStrip>(panel, node("Node_content", panel), kPageSize.width);
        pages->onTurn([this](int page) { onPage(page); });
        onClick(numbered("Btn", kind), [this, kind] {
            kind_ = static_cast<EUICollectType>(kind);
            refreshContentShow();
        });
    }
    onClick("Btn_close", [this] { dismiss(); });
    // The notice is posted before the window starts to close, hence the delay before the book
    // returns.
    observe(Notice_HideCollectItemInfo, [this](const std::string&) { showCollectionForm(0.25f); });
    // Leaving for the shop bypasses dismiss, and with it the ad that follows an ordinary close.
    observe(Notice_CollectItemBuy, [this](const std::string&) { removeFromParent(); });
    // The strips must exist by now, since this shows the first page of the chosen kind.
    refreshContentShow();
    showCollectionForm(0);
    GuideDialogForm::sayOnce(this, haveShowCollectionInfo, msg::aboutBook);
    return true;
}

CollectionForm::~CollectionForm() { TovSDK::get().hideBannerAD(); }

// --- the kinds and their pages ---

void CollectionForm::refreshContentShow() {
    for (int kind = 1; kind <= static_cast<int>(kinds_.size()); ++kind) {
        const bool on = kind == static_cast<int>(kind_);
        TabPages::showTab(this, node<Widget>(numbered("Btn", kind)), on);
        for (const char* name : {"Panel", "typeTitle"}) node(numbered(name, kind))->setVisible(on);
    }
    // An empty id list means the kind has still to be read; refreshData clears the lists to bring
    // this about.
    if (current().ids.empty()) fill();
    // A tap on a tab leads to the first page, even when that kind was open already.
    current().pages->show(1);
}

/// The kinds that are not open are read again when they are.
void CollectionForm::refreshData() {
    // The cells are taken out of the scene before their pointers are dropped. Slots whose page
    // never came near are null.
    for (Kind& kind : kinds_) {
        for (CollectionItem* cell : kind.cells)
            if (cell) cell->removeFromParent();
        kind.cells.clear();
        kind.ids.clear();
    }
    fill();
    // The strip keeps its page number, and showing it again makes the cells anew.
    current().pages->show(current().pages->page());
}

// Gives the ids in the order of the book. The surprise seed and the secret suit are left out, and
// so is the first purchase suit when payment isn't possible, unless the player has a part of it.
static std::vector<int> listed(EUICollectType kind) {
    const Player& player = Player::get();
    std::vector<int> ids;
    if (kind == EUICollectType::plant) {
        ids = player.getSeedDataList().getBtweenFameSeedIds(1, 10);
        std::erase(ids, seed::surprise);
    } else if (kind == EUICollectType::suit) {
        ids = player.getSuitDataList().getBtweenFameSuitIds(1, 10);
        std::erase(ids, suit::secret);
        if (!TovSDK::get().canPayEstimate() && player.getSuitPartGetNum(suit::firstPurchase) == 0)
            std::erase(ids, suit::firstPurchase);
    } else {
        for (const auto& [id, row] : player.getSceneSelDataList().rows()) ids.push_back(id);
    }
    return ids;
}

static CollectionItem* makeCell(EUICollectType kind, int id) {
    if (kind == EUICollectType::plant) return makeWith<CollectionPlantItem>(id);
    if (kind == EUICollectType::suit) return makeWith<CollectionDressItem>(id);
    return makeWith<CollectionSceneItem>(id);
}

void CollectionForm::fill() {
    Kind& kind = current();
    kind.ids = listed(kind_);
    // New slots are null until addCells fills them. Resizing alone would keep old cells, so
    // refreshData empties the vector first.
    kind.cells.resize(kind.ids.size());
    const auto all = static_cast<int>(kind.ids.size());
    // Rounds up: 9 things need (9 + 3) / 4 = 3 pages.
    kind.pages->setCount((all + kPerPage - 1) / kPerPage);
    const auto have = std::ranges::count_if(kind.ids, [this](int id) { return CollectionItem::collected(kind_, id); });
    text("Text_colNum", node(numbered("typeTitle", static_cast<int>(kind_))))
        ->setText(std::to_string(have) + "/" + std::to_string(all));
}

// Makes the cells of one page that are not there yet; a second call for the same page adds
// nothing.
void CollectionForm::addCells(int page) {
    Kind& kind = current();
    Node* holder = node("Node_content", node(numbered("Panel", static_cast<int>(kind_))));
    std::vector<Node*> made;
    for (int slot = 0; slot < kPerPage; ++slot) {
        const int at = (page - 1) * kPerPage + slot;
        // The neighbours of the first and last page fall outside the list: page 0 would give
        // places -4 to -1.
        if (at < 0 || at >= static_cast<int>(kind.ids.size())) continue;
        CollectionItem*& cell = kind.cells[static_cast<std::size_t>(at)];
        if (cell) continue;
        cell = makeCell(kind_, kind.ids[static_cast<std::size_t>(at)]);
        const auto column = static_cast<float>(slot % 2), row = static_cast<float>(slot / 2);
        // Slot 3 of page 2 is in the right column and lower row: x = 510 * 1.75 = 892.5 and y =
        // 715 * 0.27, about 193.
        cell->setPosition(kPageSize.width * (static_cast<float>(page) - 0.75f + 0.5f * column),
                          kPageSize.height * (0.7f - 0.43f * row));
        cell->setInfoTouchCall([this] { hideCollectionForm(); });
        holder->addChild(cell);
        made.push_back(cell);
    }
    CellList::appear(made, 0.1f);  // their pictures are drawn meanwhile
}

void CollectionForm::onPage(int page) {
    text("Text_pageNum")->setText(std::to_string(page) + "/" + std::to_string(current().pages->count()));
    // The neighbours are made as well, so that they are there when the strip is drawn aside.
    for (int near : {page, page + 1, page - 1}) addCells(near);
    int at = 0;
    for (CollectionItem* cell : current().cells) {
        const bool here = at / kPerPage + 1 == page;
        // The count goes up before the null check, or the cells after an empty slot would be taken
        // for those of an earlier page. The four icons of a page start after 0.2 to 0.5 seconds.
        const float delay = 0.2f + 0.1f * static_cast<float>(at++ % kPerPage);
        if (!cell) continue;
        if (here)
            cell->animShowIcon(delay);
        else
            cell->hideIcon();
    }
}

// --- coming and going ---

void CollectionForm::showCollectionForm(float delay) {
    if (closing()) return;
    shown_ = true;
    slideIn(delay);
}

void CollectionForm::hideCollectionForm() {
    if (closing()) return;
    shown_ = false;
    // The root is hidden in the callback of the slide, as hiding it at once would cut the movement
    // off.
    slideOut([this] { root()->setVisible(false); });
}

// While the book waits outside it doesn't take the back key.
bool CollectionForm::onKeyBackPressedCall() { return shown_ && SlidingForm::onKeyBackPressedCall(); }

void CollectionForm::dismiss() {
    close([] { TovSDK::get().showInterstitialAd(ad::bookCloses); });
}
