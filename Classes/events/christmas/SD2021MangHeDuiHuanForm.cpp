/*
 * Exchanges red gems for a prize that the player picks by turning pages. The page number is the id
 * of the prize in the table; refreshPageShow() shows that row, and exchange() looks it up again
 * when the button is pressed. Each of them makes its own RedGems to get at the saved count, so a
 * payment has to be stored before the page is refreshed. A suit can be had until it is complete,
 * while seeds and gems never count as owned and can be bought again.
 */
#include "events/christmas/SD2021MangHeDuiHuanForm.h"

#include "data/ShopTables.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "shop/BlindBox.h"
#include "store/Store.h"
#include "ui/SwipedPages.h"
#include "ui/TipMoveUpForm.h"
#include "ui/UIManager.h"
#include "ui/Widgets.h"
#include "wardrobe/PersonNode.h"

using namespace eng;

static const MangHeShopDataList& prizes() { return Player::get().getMangHeShopDataList(); }

// The meaning of rewardDate depends on the type: the id of the suit for a suit, an amount for
// seeds and gems. The type must therefore be tested first, or an amount would be looked up as a
// suit.
static bool isOwned(const MangHeShopData& prize) {
    return prize.rewardType == MangHeShopData::suit && Player::get().isSuitPartAllGet(prize.rewardDate);
}

/// The first suit that is not complete, else the gems.
static int firstPage() {
    for (const auto& [id, prize] : prizes().rows())
        if (prize.rewardType == MangHeShopData::suit && !isOwned(prize)) return id;
    return 7;
}

bool SD2021MangHeDuiHuanForm::init() {
    if (!Form::init() || !load("huodong/shengdan2021/mangheDuiHuan.csb")) return false;
    // The model is made before the pages, since refreshPageShow() dresses it.
    model_ = PersonNode::create();
    model_->setAnimtion("idle", true);
    node("Node_role")->addChild(model_);
    pages_ = SwipedPages::create({.content = node("Node_rewardContent"),
                                  .touch = node<Widget>("Panel_touch"),
                                  .back = node<Widget>("Btn_Left"),
                                  .on = node<Widget>("Btn_Right"),
                                  .number = text("Text_pageShow")},
                                 [this](int) {
                                     refreshPageShow();
                                     // This pause belongs to turning the page; exchange()
                                     // refreshes the same page without it.
                                     delayEnableWidget(node<Widget>("Btn_duihuan"));  // it sells something else now
                                 });
    addChild(pages_);
    pages_->show(firstPage(), prizes().getAllMangHeCount());
    onClick("Btn_duihuan", [this] { exchange(); });
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}

void SD2021MangHeDuiHuanForm::refreshPageShow() {
    // Set before the row is looked up, so the gem count is right even on a page without a prize.
    text("text_baoshicount")->setText(RedGems().count);
    const MangHeShopData* prize = prizes().getMangHeShopDataByID(pages_->page());
    if (!prize) return;
    const int what = prize->rewardDate;
    // One of the three nodes matches the type of the prize and is shown; the other two are hidden,
    // whatever the last page left visible.
    for (const auto& [type, name] : {std::pair{MangHeShopData::suit, "Node_role"},
                                     {MangHeShopData::seeds, "Node_Seed"},
                                     {MangHeShopData::gems, "Node_Gems"}})
        node(name)->setVisible(prize->rewardType == type);
    text("Text_seedCount")->setText("X " + std::to_string(what));
    text("Text_gemCount")->setText("X " + std::to_string(what));
    text("suitname")->setVisible(prize->rewardType == MangHeShopData::suit);
    if (const SuitData* row = prize->rewardType == MangHeShopData::suit
                                  ? Player::get().getSuitDataList().getSuitDataByID(what)
                                  : nullptr) {
        text("suitname")->setText(row->getSuitName());
        model_->personOnDressIds(row->dressIds);
    }
    node("Text_HaveGot")->setVisible(isOwned(*prize));
    node("Btn_duihuan")->setVisible(!isOwned(*prize) && prize->baoshiCount > 0);  // without a price it isn't for sale
    text("Text_shouldCount")->setText("X" + std::to_string(prize->baoshiCount));
}

void SD2021MangHeDuiHuanForm::exchange() {
    const MangHeShopData* prize = prizes().getMangHeShopDataByID(pages_->page());
    if (!prize || isOwned(*prize)) return;
    RedGems held;
    // The price may use up all the gems: with 50 held, a prize of 50 can be bought and leaves 0,
    // while 49 held brings the toast and changes nothing.
    if (held.count < prize->baoshiCount) {
        if (auto* toasts = UIManager::find<TipMoveUpForm>()) toasts->showSD2021MoveUpTip();
        return;
    }
    {
        // Payment and prize go under one Together, so that gems are not saved as spent without the
        // prize.
        const Store::Together paidOnce;
        held.count.set(held.count - prize->baoshiCount);
        BlindBox::give({prize->id});
    }
    // Comes after the block to show the lower gem count and, for a suit that is now complete, the
    // owned mark in place of the button.
    refreshPageShow();
    BlindBox::show();
}
