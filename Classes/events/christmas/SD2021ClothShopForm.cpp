/*
 * Sells suits for money, one to a page, and hands out red gems for a suit that is complete.
 * Turning a page runs refreshSuitShow(), which dresses the models, sets name and price, and leaves
 * the state of the buttons to refreshBuyAndGetButtonShow(). The page number doubles as the row id
 * of the shop table, so shown() needs pages_ to exist before it is asked. Bought goods are noticed
 * through Orders::afterGoods, set up in init(). Whether the gems of a suit were taken is kept in
 * the store, not in the window.
 */
#include "events/christmas/SD2021ClothShopForm.h"

#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/ShopTables.h"
#include "data/WardrobeTables.h"
#include "draw/Renderer.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "shop/BlindBox.h"
#include "shop/Orders.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "store/Store.h"
#include "ui/RulesForm.h"
#include "ui/SwipedPages.h"
#include "ui/UIFactory.h"
#include "ui/rewards/TipRewardForm.h"
#include "wardrobe/PersonNode.h"

using namespace eng;

static const ClothShopDataList& suits() { return Player::get().getClothShopDataList(); }

// The key is built from the id of the shop row, not from suitId, so the gems are counted as taken
// per row of the shop.
static std::string takenKey(const ClothShopData& suit) { return savedKey(DataSave_ClothShopBaoShiGetState, suit.id); }

/// The first one that is not complete yet.
static int firstPage() {
    // The id that is returned goes to pages_->show() as a page number, so ids and pages have to
    // agree.
    for (const auto& [id, suit] : suits().rows())
        if (!Player::get().isSuitPartAllGet(suit.suitId)) return id;
    return 1;
}

bool SD2021ClothShopForm::init() {
    if (!Form::init() || !load("huodong/shengdan2021/clothShop.csb")) return false;
    for (int i = 0; i < 3; ++i) {
        models_[i] = PersonNode::create();
        // The three scrolls each have a child of the same name, so Node_cloth is looked up inside
        // its own scroll.
        node("Node_cloth", node("ClothScrol_" + std::to_string(i + 1)))->addChild(models_[i]);
    }
    next_ = PersonNode::create();
    next_->setVisible(false);
    addChild(next_);
    models_[0]->showStaticPic();
    models_[1]->showStaticPic();
    models_[2]->setAnimtion("idle", true);

    // The callback reads pages_ and dresses models_, so the models are made first, and pages_ is
    // assigned before show() picks a page.
    pages_ = SwipedPages::create({.content = models_[2]->parent(),
                                  .touch = node<Widget>("Panel_touch"),
                                  .back = node<Widget>("Btn_Left"),
                                  .on = node<Widget>("Btn_Right"),
                                  .number = text("Text_page"),
                                  .way = 500},
                                 [this](int) { refreshSuitShow(); });
    addChild(pages_);
    pages_->show(firstPage(), suits().getAllClothCount());

    onClick("Btn_Buy", [this] { buy(); });
    // Also for a suit that was asked for here before and is paid only now.
    Orders::afterGoods(this, [this] { refreshBuyAndGetButtonShow(); });
    onClick("Btn_BaoShiGet", [this] { takeRedGems(); });
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::SD2021ClothShopInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    RedGems saved;
    RulesForm::showOnce(saved.rulesShown, WINDOW_ID::SD2021ClothShopInfoForm);
    open();
    report(moment::suitShopOpened);
    return true;
}

const ClothShopData* SD2021ClothShopForm::shown() const { return suits().getClothShopDataByID(pages_->page()); }

void SD2021ClothShopForm::refreshSuitShow() {
    const ClothShopData* row = shown();
    const SuitData* suit = row ? Player::get().getSuitDataList().getSuitDataByID(row->suitId) : nullptr;
    // A row or suit that the tables lack leaves the page as it was; nothing below runs.
    if (!suit) return;
    // The index picks the model as well, so a row may hold at most three corrections. Each is x, y
    // and a scale in percent: 85 gives 0.85. The position is divided by the parent's scale, so x =
    // 100 under a parent scaled to 0.5 is set as 200 and still lands 100 points away.
    for (std::size_t i = 0; i < row->correct.size(); ++i) {
        const auto& [x, y, percent] = row->correct[i];
        models_[i]->personOnDressIds(suit->dressIds);
        // In points of the window, whatever the scale of its place.
        models_[i]->setPosition(Vec2(static_cast<float>(x), static_cast<float>(y)) *
                                (1 / models_[i]->parent()->scale()));
        models_[i]->setScale(static_cast<float>(percent) / 100);
    }
    text("Text_suitName")->setText(suit->getSuitName());
    text("Text_baoshicount", node("Btn_BaoShiGet"))->setText("x" + std::to_string(row->rewardcount));
    PriceButton::show(node<Button>("Btn_Buy"), row->purchaseItemId(), row->isOff == 1);
    delayEnableWidget(node<Widget>("Btn_Buy"));  // nobody has seen yet what it sells now
    refreshBuyAndGetButtonShow();
    // The page is read again when the delay has run out, so what gets prepared follows the page
    // that is seen then. Past the last page there is no row, and prepareNext() does nothing.
    after(0.4f, "next", [this] { prepareNext(); });
}

/// Its pictures are drawn while the player looks at this one, so that turning the page does not stutter.
void SD2021ClothShopForm::prepareNext() {
    const ClothShopData* row = suits().getClothShopDataByID(pages_->page() + 1);
    if (!row) return;
    next_->personOnDressSuit(row->suitId);
    Renderer::get().drawAhead(next_);
}

// Buying and taking gems exclude each other: the price button shows while garments are missing,
// the gem button once the suit is complete and until its gems are taken. It runs after a page
// turn, after goods arrive and after the gems are taken.
void SD2021ClothShopForm::refreshBuyAndGetButtonShow() {
    const bool complete = Player::get().isSuitPartAllGet(shown()->suitId);
    node("Text_getTag")->setVisible(complete);
    node("Text_notGetTag")->setVisible(!complete);
    node("Btn_Buy")->setVisible(!complete);
    node("Btn_BaoShiGet")->setVisible(complete && !Store::getBool(takenKey(*shown())));
    text("Text_baoshiCount")->setText("x " + std::to_string(RedGems().count));
}

void SD2021ClothShopForm::buy() {
    // No callback is handed over: the afterGoods call in init() refreshes the buttons when the
    // goods come.
    if (shown()) Purchase::buy(shown()->purchaseItemId(), this, {});
}

void SD2021ClothShopForm::takeRedGems() {
    const ClothShopData& suit = *shown();
    if (Store::getBool(takenKey(suit))) return;
    {
        // The new gem count and the mark that they were taken are written under one Together, so
        // that the two belong to the same save. The block ends before the buttons are refreshed
        // and the popup is made.
        const Store::Together takenOnce;
        RedGems gems;
        gems.count.set(Earn::sum(gems.count, suit.rewardcount));
        Store::setBool(takenKey(suit), true);
    }
    refreshBuyAndGetButtonShow();
    TipRewardForm* popup = TipRewardForm::create(RewardOffer::none);
    popup->addRewardItem("res/pic/huodong/shengdan2021/clothShop/hongbaoshi_2.png", suit.rewardcount, 1.5f);
    popup->showTip();
}
