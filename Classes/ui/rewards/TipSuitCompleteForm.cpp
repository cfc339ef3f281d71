#include "ui/rewards/TipSuitCompleteForm.h"

#include "app/SceneManager.h"
#include "app/SoundManage.h"
#include "data/MessageId.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "ui/Tell.h"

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
    if (closing()) return;
    hideTapPanel();
    SceneManager::get().showAddZuanShiAnim(gems_);
    close(std::move(closed_));
}
