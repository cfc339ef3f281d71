#include "ui/rewards/TipJBBuyForm.h"

#include "SoundManage.h"
#include "ui/Announcer.h"
#include "ui/MainForm.h"
#include "ui/Spend.h"

bool TipJBBuyForm::init() {
    if (!Form::init() || !load("form/tip/tipJBBuy.csb")) return false;
    onClick("Btn_yes", [this] {
        const bool paid = Spend::quietly(buyType_, price_);
        if (answered_) answered_(paid);
        closeTipJbBuyForm();
    });
    onClick("Btn_no", [this] { closeTipJbBuyForm(); });
    SoundManage::get().playSound(RES_SOUND_ID::popup_common);
    open();
    return true;
}

void TipJBBuyForm::setCostTypeAndNum(int buyType, int price) {
    buyType_ = buyType;
    price_ = price;
    node("tag_jb")->setVisible(buyType == 1);
    node("tag_zsh")->setVisible(buyType != 1);
    text("Text_Num")->setText(price);
}

void TipJBBuyForm::showTip() { MainForm::attachToCurrent(this, MainForm::upper, 100); }

void TipJBBuyForm::closeTipJbBuyForm() { close(Announcer::next); }

bool TipJBBuyForm::onKeyBackPressedCall() {
    closeTipJbBuyForm();
    return true;
}
