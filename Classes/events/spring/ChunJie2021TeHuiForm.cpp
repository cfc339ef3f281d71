/*
 * Sells two packs on two tabs, for money or, in a channel edition where no purchase is possible,
 * for gems. Both tabs come from one template, whose argument picks the purchase item, the gem
 * price and the saved state. Money goes through sell, which the tab's constructor sets up; gems go
 * through buyForGems, which hands out the goods itself and then calls bought as well. bought
 * closes the window once both packs are owned.
 */
#include "events/spring/ChunJie2021TeHuiForm.h"

#include <string>

#include "basics/Figures.h"
#include "data/Edition.h"
#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "data/RewardDataList.h"
#include "player/Player.h"
#include "shop/Goods.h"
#include "shop/Purchase.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Spend.h"
#include "ui/UIFactory.h"

using namespace eng;

static constexpr int itemOf(int offer) { return offer == 1 ? purchase::springSuit1 : purchase::springSuit2; }
static constexpr int gemPriceOf(int offer) { return offer == 1 ? 500 : 400; }
static bool isBought(int offer) { return Player::get().getChunJie2021TeHuiState(offer) == 1; }
static bool soldForGems() { return Edition::isChannel() && !Purchase::possible(); }

template <int offer>
class ChunJie2021TeHuiForm::Offer : public TabPage {
  public:
    explicit Offer(Form* window) : TabPage(window, offer == 1 ? "Node_Suit_1" : "Node_Suit_2") {
        static_cast<ChunJie2021TeHuiForm*>(window)->sell(panel(), itemOf(offer));
        fillIn(node<Button>("Btn_gems")->title(), {{"price", gemPriceOf(offer)}});
        onClick("Btn_gems", [window] { static_cast<ChunJie2021TeHuiForm*>(window)->buyForGems(offer); });
        node("Image_gems")->setVisible(!soldForGems());  // gems don't buy gems
    }
    void refreshShowData() override {
        node("Text_pieces")->setVisible(Player::get().needsPinTuPieces());
        node("Text_haveBuy")->setVisible(isBought(offer));
        // At most one of the two buttons shows, and none once the pack is bought.
        node("Btn_buy")->setVisible(!isBought(offer) && !soldForGems());
        node("Btn_gems")->setVisible(!isBought(offer) && soldForGems());
    }
};

ChunJie2021TeHuiForm::ChunJie2021TeHuiForm(int offer)
    : PackForm(ID, {.layout = "huodong/chunjie2021/chunjieTeHui.csb", .closes = PackOffer::never, .ad = 0}),
      first_(offer) {}

bool ChunJie2021TeHuiForm::sold() { return Purchase::possible() || soldForGems(); }

bool ChunJie2021TeHuiForm::init() {
    if (!PackForm::init()) return false;
    tabs_.add<Offer<1>>("Btn_Type_1");
    tabs_.add<Offer<2>>("Btn_Type_2");
    tabs_.onTurn([](int offer) { report(moment::springOffer(offer)); });
    tabs_.turnTo(first_);
    return true;
}

void ChunJie2021TeHuiForm::bought(int) {
    if (isBought(1) && isBought(2)) dismiss();
}

void ChunJie2021TeHuiForm::buyForGems(int offer) {
    const bool paid = Spend::quietly(REWARD_GEMS, gemPriceOf(offer), [this, offer] {
        RewardDataList goods;
        // The pack's own gems are left out, since here the player pays with gems.
        for (const RewardData& reward : Goods::rewards(itemOf(offer)))
            if (reward.type != REWARD_GEMS) goods.add(reward);
        Player::get().setChunJie2021TeHuiBought(offer);
        // bought may dismiss this window, so it is left to the popup as a callback and wrapped in
        // whileHere.
        Rewards::showBought(goods, whileHere([this, offer] { bought(itemOf(offer)); }));
    });
    if (!paid) {
        UIFactory::open(WINDOW_ID::ChunJie2021VideoZShForm);
        return;
    }
    // Redraws the tab without its buy button, now that the offer is marked as bought.
    tabs_.refresh();
    report(moment::springOfferBought(offer));
}
