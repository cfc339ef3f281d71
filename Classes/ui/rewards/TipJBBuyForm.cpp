/*
 * Asks before spending: `setCostTypeAndNum` fills in the price, `showTip` attaches the window, and
 * a yes hands the payment to `Spend`.
 */
#include "ui/rewards/TipJBBuyForm.h"

#include "data/RewardData.h"
#include "ui/MainForm.h"
#include "ui/Spend.h"

bool TipJBBuyForm::init() {
    if (!Form::init() || !load("form/tip/tipJBBuy.csb")) return false;
    onClick("Btn_yes", [this] {
        // Success is answered from within the payment, a refusal from here, before the window
        // goes.
        if (!Spend::quietly(buyType_, price_, [this] { answered_(true); })) answered_(false);
        dismiss();
    });
    onClick("Btn_no", [this] { dismiss(); });
    open();
    return true;
}

void TipJBBuyForm::setCostTypeAndNum(int buyType, int price) {
    buyType_ = buyType;
    price_ = price;
    node("tag_jb")->setVisible(buyType == REWARD_COINS);
    node("tag_zsh")->setVisible(buyType != REWARD_COINS);
    text("Text_Num")->setText(price);
}

void TipJBBuyForm::showTip() { MainForm::attachToCurrent(this, PLACE); }
