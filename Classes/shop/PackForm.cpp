/*
 * Fills a gift pack's window and takes it from the buy button to its close. `init` calls `sell`
 * for the one item of the offer, or leaves that to a member of the family with several packs.
 * `sell` connects the buttons, the price and the goods shown, and `buy` passes the purchase on.
 * The offer's `closes` decides which outcomes dismiss the window.
 */
#include "shop/PackForm.h"

#include "basics/Figures.h"
#include "data/MessageId.h"
#include "data/ShopTables.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "shop/Goods.h"
#include "shop/Orders.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "ui/Tell.h"

using namespace eng;

bool PackForm::init() {
    if (!Form::init() || !load(offer_.layout)) return false;
    if (offer_.item) sell(content(), offer_.item);
    open();
    return true;
}

void PackForm::sell(Node* part, int item) {
    onClick(node<Widget>("Btn_close", part), [this] { dismiss(); });
    auto* button = node<Button>("Btn_buy", part);
    PriceButton::show(button, item);
    onClick(button, [this, item] { buy(item); });
    // It may be bought in another window, or come as a late order, while this one is open.
    const auto refresh = [button, item, owned = part->maybe("Text_haveBuy")] {
        const bool isBought = Goods::isBought(item);
        button->setVisible(!isBought);
        if (owned) owned->setVisible(isBought);
    };
    // Run once by hand, because the observer hears only of goods that come later, not of a pack
    // bought before the window opened.
    refresh();
    Orders::afterGoods(button, refresh);
    showGoods(part, item);
}

void PackForm::showGoods(Node* part, int item) {
    const Player& player = Player::get();
    // Nodes looked up with `maybe` may be missing from a layout; what would stand there is left
    // out.
    if (auto* info = part->maybe<Text>("Text_info"))
        for (const auto& [id, pack] : player.getLiBaoDataList().rows())
            if (player.getPurchaseItemDataList().idOfProduct(pack.AndroidKey) == item)
                info->setText(pack.getLiBaoInfo());
    for (const RewardData& reward : Goods::rewards(item)) {
        const auto count = [&](const char* name) {
            if (auto* text = part->maybe<Text>(name)) text->setText("x" + std::to_string(reward.count));
        };
        if (reward.type == REWARD_COINS) count("Text_coins");
        if (reward.type == REWARD_GEMS) count("Text_gems");
        const SuitData* suit = player.getSuitDataList().getSuitDataByID(reward.suitId);
        if (auto* picture = part->maybe<ImageView>("Image_suit"); picture && suit) picture->setPicture(suit->showPic);
        if (auto* name = part->maybe<Text>("Text_suit"); name && suit) name->setText(suit->getFullName());
    }
}

// The two texts exclude each other: a sum above 0 shows the one that names it, a sum of 0 the one
// for any purchase. Both nodes have to be in the layout.
void PackForm::showFirstGift(Node* part) {
    const int sum = Goods::sumForBonus();
    auto* forSum = part->find<Text>("Text_giftForSum");
    fillIn(forSum, {{"sum", sum}});
    forSum->setVisible(sum > 0);
    part->find<Node>("Text_gift")->setVisible(sum == 0);
}

void PackForm::buy(int item) {
    // Only this mode gives up beforehand and closes after the message; the others let
    // `Purchase::buy` deal with it.
    if (offer_.closes == PackOffer::whenAnswered && !Purchase::possible())
        return Tell::inform(msg::cannotPay, whileHere([this] { dismiss(); }));
    Purchase::buy(
        item, this, [this, item] { bought(item); },
        [this] {
            if (offer_.closes == PackOffer::whenAnswered) dismiss();
        });
}

// Closes for `whenBought` and `whenAnswered` alike. An override replaces this, so it must dismiss
// the window itself or call this one.
void PackForm::bought(int) {
    if (offer_.closes != PackOffer::never) dismiss();
}
