/*
 * Fills a celebration window with a flower's picture, its new fame level and what that brings. The
 * level is read from the player, not passed in, so the fame must have risen before the window is
 * made.
 */
#include "ui/rewards/TipSeedFameLvUpForm.h"

#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "player/Player.h"
#include "ui/Tell.h"
#include "ui/frame/SoundManage.h"

bool TipSeedFameLvUpForm::init() {
    const Player& player = Player::get();
    const SeedData* seed = player.getSeedDataList().getSeedDataByID(seed_);
    if (!seed || !Form::init() || !load("form/tip/tipSeedFameLvUp.csb", RES_SOUND_ID::levelup_effect)) return false;
    image("Image_icon")->setPicture(player.getResPathById(seed->growPicIds.back()));
    image("Image_icon")->setPosition(seed->getPicRevisePos(5));
    const int level = player.getSeedShengWangNumAndLv(seed_)[1];
    // Only levels 2 to 4 have texts; at any other both lines stay hidden.
    const bool risen = level >= 2 && level <= 4;
    text("Text_info")->setVisible(risen);
    text("Text_tipword")->setVisible(risen);
    if (risen) {
        text("Text_info")->setText(Tell::message(msg::fameBrings(level)));
        text("Text_tipword")
            ->setText(seed->getFlowerName() + Tell::message(msg::fameRoseTo) + Tell::message(msg::fameLevel(level)));
    }
    onClick("Btn_ok", [this] { dismiss(); });
    open();
    return true;
}
