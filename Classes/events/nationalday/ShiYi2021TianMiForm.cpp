/*
 * Adds step cards to the dice board: a card lets the player choose the steps instead of leaving
 * them to the die. The card button opens the choice when there are cards and the shop offer when
 * there are none. choose keeps the picked number in chosen_, and useCard spends a card and hands
 * that number to throwDie. refreshButtons follows the card count, after a purchase as well as
 * after a throw.
 */
#include "events/nationalday/ShiYi2021TianMiForm.h"

#include "basics/TovLayout.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "player/EventCenterMgr.h"
#include "shop/Orders.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "store/Store.h"
#include "ui/Tell.h"

using namespace eng;

static const DiceBoardValues values{
    .layout = "huodong/shiyi2021/ShiYi2021_TianMi.csb",
    .rules = WINDOW_ID::ShiYi2021TianMiInfoForm,
    .board = []() -> DiceBoard& { return events().getShiYi2021Board(); },
    .video = video::nationalDayRoll,
    .tileWidth = 111.5f,
    .firstPage = 223,
    .modelY = 200,
    .roll = moment::sweetRoll,
    .freeRoll = moment::sweetFreeRoll,
    .garment = moment::sweetGarment,
};

// Asked anew at each use, so a purchase or a spent card shows at once.
static int cards() { return events().getShiYi2021TianMiCardNum(); }

ShiYi2021TianMiForm::ShiYi2021TianMiForm() : DiceBoardForm(ID, values) {}

bool ShiYi2021TianMiForm::init() {
    if (!DiceBoardForm::init()) return false;
    Node *choice = node("Node_stepSel"), *offer = node("Node_cardBuy");
    layOver({choice, offer});
    for (const char* shade : {"Panel_shadow_stepSel", "Panel_shadow_cardBuy"})
        TovLayout::setRelativePos(node(shade), TovAlignment::bottomLeft, ETovScale::both);

    onClick("Btn_renyi", [this, choice, offer] {
        if (tellIfAllFound()) return;
        report(moment::sweetCardWatched);
        // Clears the pick of an earlier visit, so that OK asks for a new one.
        choose(0);
        showOver(cards() > 0 ? choice : offer);
    });

    for (int steps = 1; steps <= 6; ++steps)
        onClick("Stepbg_" + std::to_string(steps), [this, steps] { choose(steps); }, 0);
    onClick(node<Widget>("Btn_ok", choice), [this] { useCard(); });
    onClick(node<Widget>("Btn_close", choice), [choice] { hideOver(choice); });

    auto* buy = node<Button>("Btn_buy", offer);
    PriceButton::show(buy, purchase::stepCards);
    // Hides the offer for a purchase made now; the handler below also covers goods that arrive
    // later.
    onClick(buy, [this, offer] { Purchase::buy(purchase::stepCards, this, {}, [offer] { hideOver(offer); }); });
    // Also for cards that were asked for here before and are paid only now.
    Orders::afterGoods(this, [this, offer] {
        refreshButtons();
        if (cards() > 0) hideOver(offer);
    });
    onClick(node<Widget>("Btn_close", offer), [offer] { hideOver(offer); });
    return true;
}

/// More cards are sold while there is something to find. Without their button the others move together.
void ShiYi2021TianMiForm::refreshButtons() {
    auto* card = node<Button>("Btn_renyi");
    card->setTitle(Tell::counted(Tell::message(msg::freeStep), cards()));
    // Cards in hand keep the button even when nothing can be bought or all has been found.
    card->setVisible(cards() > 0 || (Purchase::possible() && !values.board().allFound()));
    node("Btn_touzi")->setX(card->visible() ? -188 : -110);
    node("Btn_touzi_video")->setX(card->visible() ? 190 : 110);
    DiceBoardForm::refreshButtons();
}

void ShiYi2021TianMiForm::choose(int steps) {
    chosen_ = steps;
    // No tag has the number 0, so choose(0) takes the mark from all six.
    for (int i = 1; i <= 6; ++i) node("tag_sel", node("Stepbg_" + std::to_string(i)))->setVisible(i == steps);
}

void ShiYi2021TianMiForm::useCard() {
    if (chosen_ == 0) return Tell::toast(msg::chooseStepsFirst);
    // Keeps the count from falling below 0 if the last card is already gone.
    if (cards() < 1) return;
    // Lives to the end of the method, so the spent card and the throw are stored under one
    // Together.
    const Store::Together cardForStep;
    events().setShiYi2021TianMiCardNum(cards() - 1);
    // Comes after the count was lowered, so the title shows the new number and the button may go
    // with the last card.
    refreshButtons();
    node("Node_stepSel")->setVisible(false);
    report(moment::sweetCardUsed);
    throwDie(values, this, chosen_);
}
