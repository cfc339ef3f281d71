/*
 * Names and pictures a finished suit. It pays nothing: `gemsForSuit` only gives the amount to
 * show, which `dismiss` then sends to `Hud::fly`.
 */
#include "ui/rewards/TipSuitCompleteForm.h"

#include "data/MessageId.h"
#include "data/RewardData.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "ui/Hud.h"
#include "ui/Tell.h"
#include "ui/frame/SoundManage.h"

bool TipSuitCompleteForm::init() {
    const SuitData* suit = Player::get().getSuitDataList().getSuitDataByID(suit_);
    if (!suit || !Form::init() || !load("form/tip/tipSuitGetComplete.csb", RES_SOUND_ID::levelup_effect)) return false;
    gems_ = Player::gemsForSuit(suit->fame);
    text("Text_tipword")->setText(suit->getFullName() + Tell::message(msg::suitComplete));
    text("Text_rewardZsh")->setText(gems_);
    image("Image_icon")->setPicture(suit->showPic);
    closeByTap();
    open();
    return true;
}

void TipSuitCompleteForm::dismiss() {
    // `closed_` is moved out below, so a second pass would close with an empty callback.
    if (closing()) return;
    hideTapPanel();
    Hud::fly(REWARD_GEMS, gems_);
    close(std::move(closed_));
}
