#include "events/nationalday/ShiYi2021TianMiForm.h"

#include "basics/TovLayout.h"
#include "data/EventTables.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "shop/Orders.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "store/Store.h"
#include "ui/Tell.h"

using namespace eng;

static const DiceBoardValues values{
    .layout = "huodong/shiyi2021/ShiYi2021_TianMi.csb",
    .rules = WINDOW_ID::ShiYi2021TianMiInfoForm,
    .board = []() -> DiceBoard& { return EventCenterMgr::get().getShiYi2021Board(); },
    .tile =
        [](int number) {
            return Player::get().getShiYi2021SweetRewardDataList().getShiYi2021SweetRewardDataByID(1000 + number);
        },
    .video = video::nationalDayRoll,
    .tileWidth = 111.5f,
    .firstPage = 223,
    .modelY = 200,
    .roll = moment::sweetRoll,
    .freeRoll = moment::sweetFreeRoll,
    .garment = moment::sweetGarment,
};

static int cards() { return EventCenterMgr::get().getShiYi2021TianMiCardNum(); }

ShiYi2021TianMiForm::ShiYi2021TianMiForm() : DiceBoardForm(ID, values) {}

bool ShiYi2021TianMiForm::init() {
    if (!DiceBoardForm::init()) return false;
    Node *choice = node("Node_stepSel"), *offer = node("Node_cardBuy");
    for (Node* panel : {choice, offer}) panel->setVisible(false);
    for (const char* shade : {"Panel_shadow_stepSel", "Panel_shadow_cardBuy"})
        TovLayout::setRelativePos(node(shade), TovAlignment::bottomLeft, ETovScale::both);

    onClick("Btn_renyi", [this, choice, offer] {
        report(moment::sweetCardWatched);
        choose(0);
        if (cards() < 1 && allFound()) return Tell::toast(msg::allFound);  // no more cards are worth their price
        (cards() > 0 ? choice : offer)->setVisible(true);
    });
    if (!Purchase::possible()) {  // the others move together
        node("Btn_renyi")->setVisible(false);
        node("Btn_touzi")->setX(-110);
        node("Btn_touzi_video")->setX(110);
    }
    refreshRenYiBtnShow();

    for (int steps = 1; steps <= 6; ++steps)
        onClick(
            "Stepbg_" + std::to_string(steps), [this, steps] { choose(steps); }, 0);
    onClick(node<Widget>("Btn_ok", choice), [this] { useCard(); });
    onClick(node<Widget>("Btn_close", choice), [choice] { choice->setVisible(false); });

    auto* buy = node<Button>("Btn_buy", offer);
    PriceButton::show(buy, purchase::stepCards);
    onClick(buy,
            [this, offer] { Purchase::buy(purchase::stepCards, this, {}, [offer] { offer->setVisible(false); }); });
    // Also for cards that were asked for here before and are paid only now.
    observe(Notice_Buy_Result_Suc, [this, offer](const std::string& id) {
        if (id != std::to_string(purchase::stepCards)) return;
        refreshRenYiBtnShow();
        offer->setVisible(false);
        Tell::gain(msg::freeStep, 5);
    });
    observe(Notice_BuyCheck_Result_Suc, [this](const std::string&) { refreshRenYiBtnShow(); });
    onClick(node<Widget>("Btn_close", offer), [offer] { offer->setVisible(false); });
    return true;
}

void ShiYi2021TianMiForm::refreshRenYiBtnShow() {
    node<Button>("Btn_renyi")->setTitle(Tell::counted(Tell::message(msg::freeStep), cards()));
}

void ShiYi2021TianMiForm::choose(int steps) {
    chosen_ = steps;
    for (int i = 1; i <= 6; ++i) node("tag_sel", node("Stepbg_" + std::to_string(i)))->setVisible(i == steps);
}

void ShiYi2021TianMiForm::useCard() {
    if (chosen_ == 0) return Tell::toast(msg::chooseStepsFirst);
    if (cards() < 1) return;
    const Store::Together cardForStep;
    EventCenterMgr::get().setShiYi2021TianMiCardNum(cards() - 1);
    refreshRenYiBtnShow();
    node("Node_stepSel")->setVisible(false);
    report(moment::sweetCardUsed);
    throwFree(values, this, chosen_);
}
