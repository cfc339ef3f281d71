#include "ui/rewards/TipDoubleVideoForm.h"

#include "data/ReportId.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/Video.h"

bool TipDoubleVideoForm::init() {
    if (!Form::init() || !load("form/tip/tip_videoDouble.csb")) return false;
    onClick("Btn_close", [this] { dismiss(); });
    onClick("Btn_doubleVideo", [this] { watch(); });
    open();
    return true;
}

void TipDoubleVideoForm::setRewardTypeAndCount(int currency, int count) {
    currency_ = currency;
    count_ = count;
    text("Text_Content")->setText("x " + std::to_string(count));
    image("Image_tag")->setPicture(Player::getRewardIconByType(currency));
}

void TipDoubleVideoForm::showTipDoubleVideoForm() { MainForm::attachToCurrent(this, PLACE); }

void TipDoubleVideoForm::watch() {
    const auto noMore = [this] { dismiss(); };
    if (!Video::play(
            placement_, this, [this] { giveAgain(); }, noMore))
        noMore();
}

void TipDoubleVideoForm::giveAgain() {
    TovSDK::get().StatisticsCustomEventADJust(adjust::moneyDoubled);
    if (currency_ == 2) {
        Earn::gems(count_);
        Tell::money(currency_, 2 * count_);  // with what came before
    } else if (currency_ == 1) {
        Earn::coins(count_);
        Tell::money(currency_, count_);
    }
    dismiss();
    TovSDK::get().fireBaseEvent("double_AD");
}
