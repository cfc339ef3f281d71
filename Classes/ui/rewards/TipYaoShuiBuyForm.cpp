/*
 * Lets the player choose a number of potions and pay for them. The buttons change `quantity_`, and
 * `refreshBuyData` then redraws the name, the price and the buttons from it. `buy` gives `Spend`
 * the total and a callback for success, reports a failure itself, and closes the window either
 * way.
 */
#include "ui/rewards/TipYaoShuiBuyForm.h"

#include <algorithm>

#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "player/Player.h"
#include "ui/MainForm.h"
#include "ui/Spend.h"
#include "ui/Tell.h"

static constexpr int kMost = 99;

TipYaoShuiBuyForm::TipYaoShuiBuyForm(int potion)
    : PopupForm(ID), potion_(Player::get().getYaoShuiDataList().getYaoShuiDataByID(potion)) {}

bool TipYaoShuiBuyForm::init() {
    // Past this line `potion_` is not null, which the other methods rely on.
    if (!potion_ || !Form::init() || !load("form/tip/tipBuyYaoJi.csb")) return false;
    image("Image_icon")->setPicture(potion_->iconRes);
    text("Text_Content2")->setText(potion_->name.text() + Tell::message(msg::questionMark));
    node("tag_jb")->setVisible(potion_->buyType == REWARD_COINS);
    node("tag_zsh")->setVisible(potion_->buyType != REWARD_COINS);
    onClick("Btn_add", [this] { change(1); }, 0);
    onClick("Btn_reduce", [this] { change(-1); }, 0);
    onClick("Btn_yes", [this] { buy(); });
    onClick("Btn_no", [this] { dismiss(); });
    refreshBuyData();
    open();
    return true;
}

void TipYaoShuiBuyForm::change(int by) {
    // Stays within 1 and 99 even if a tap comes at the limit, where the button is also hidden.
    quantity_ = std::clamp(quantity_ + by, 1, kMost);
    refreshBuyData();
}

void TipYaoShuiBuyForm::refreshBuyData() {
    node("Btn_add")->setVisible(quantity_ < kMost);
    node("Btn_reduce")->setVisible(quantity_ > 1);
    text("Text_name")->setText(potion_->name.text() + " x " + std::to_string(quantity_));
    // The sign of the money stands in the gap. Both halves are one line, in the middle.
    eng::Text *price = text("Text_Content1"), *what = text("Text_Content2");
    price->setText(Tell::message(msg::payForPotion) + "       x" + std::to_string(quantity_ * potion_->price) + " " +
                   Tell::message(msg::payForPotionEnd));
    // Has to follow the new price, whose width changes with its digits. If the price is 200 wide
    // and the question 94, the question starts at 206 and the node moves to -(206 + 94) / 2 =
    // -150, which centres the line.
    what->setX(price->size().width + 6);
    node("Node_price")->setX(-(what->position().x + what->size().width) / 2);
}

void TipYaoShuiBuyForm::buy() {
    const auto goods = [this] { bought_({true, quantity_}); };
    if (Spend::money(potion_->buyType, quantity_ * potion_->price, nullptr, goods))
        report(moment::potionTaken, potion_->id - 1000);
    else
        bought_({false, quantity_});
    dismiss();
}

void TipYaoShuiBuyForm::showTip() { MainForm::attachToCurrent(this, PLACE); }
