/*
 * Offers a potion and plays a video when the player agrees. `watch` passes the opener's callback
 * on as the reward, while a no, or a video that does not start, just closes the window.
 */
#include "ui/rewards/TipVideoGetYaoShuiForm.h"
#include "data/MessageId.h"

#include "data/GardenTables.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "player/Player.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/Video.h"

TipVideoGetYaoShuiForm::TipVideoGetYaoShuiForm(int potion)
    : PopupForm(ID), potion_(Player::get().getYaoShuiDataList().getYaoShuiDataByID(potion)) {}

bool TipVideoGetYaoShuiForm::init() {
    if (!potion_ || !Form::init() || !load("form/tip/tipVideoGetYaoJi.csb")) return false;
    image("Image_icon")->setPicture(potion_->iconRes);
    text("Text_name")->setText(potion_->name.text());
    text("Text_Content2")->setText(potion_->name.text() + Tell::message(msg::questionMark));
    onClick("Btn_yes", [this] { watch(); });
    onClick("Btn_no", [this] { dismiss(); });
    open();
    return true;
}

void TipVideoGetYaoShuiForm::showTip() {
    report(moment::potionOffered);
    MainForm::attachToCurrent(this, PLACE);
}

void TipVideoGetYaoShuiForm::watch() {
    report(moment::potionVideo);
    // Copies the row and the callback, not `this`, so the callback has to be set before the player
    // taps yes.
    const auto pay = [potion = potion_, earned = earned_] {
        if (earned) earned();
        // Reported as the id less 1000: 1003 becomes 3.
        report(moment::potionTaken, potion->id - 1000);
    };
    const auto leave = [this] { dismiss(); };
    if (!Video::play({video::potion, 1}, this, pay, leave, leave)) leave();
}
