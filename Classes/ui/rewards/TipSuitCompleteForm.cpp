#include "ui/rewards/TipSuitCompleteForm.h"

#include "SceneManager.h"
#include "SoundManage.h"
#include "data/WardrobeTables.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "ui/Announcer.h"
#include "ui/Tell.h"

int TipSuitCompleteForm::gemsFor(int grade) {
    if (grade >= 1 && grade <= 5) return 10 * grade;
    return grade == 6 || grade == 10 ? 50 : 0;
}

bool TipSuitCompleteForm::init() {
    Player& player = Player::get();
    const SuitData* suit = player.getSuitDataList().getSuitDataByID(suit_);
    if (!suit || !Form::init() || !load("form/tip/tipSuitGetComplete.csb", RES_SOUND_ID::levelup_effect)) return false;
    gems_ = gemsFor(suit->fame);
    Earn::gems(gems_, false);
    text("Text_tipword")->setText(suit->getFullName() + Tell::message(101085));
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
    close([closed = std::move(closed_)] { closed ? closed() : Announcer::next(); });
}
