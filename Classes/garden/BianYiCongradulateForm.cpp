/*
 * Shows the plant that was sown and the one it became, each with its picture in bloom and its
 * name, under a sentence built around the old flower's name.
 */
#include "garden/BianYiCongradulateForm.h"

#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "player/Player.h"
#include "ui/Tell.h"
#include "ui/frame/SoundManage.h"
#include "ui/rewards/CelebrationForm.h"

bool BianYiCongradulateForm::init() {
    // Both seeds are looked up before anything is loaded, since showSeed() takes their rows
    // without a check of its own. An unknown id makes init() fail.
    const SeedData* planted = Player::get().getSeedDataList().getSeedDataByID(planted_);
    if (!planted || !Player::get().getSeedDataList().getSeedDataByID(mutated_)) return false;
    if (!Form::init() || !load("land/BianYiCongradulate.csb", RES_SOUND_ID::seedchange_effect)) return false;
    constexpr int congratulations = 2;
    showTitle(congratulations);
    CelebrationForm::addRewardBgAnim(node("bgAnimNode"));
    text("Text_tipword")
        ->setText(Tell::message(msg::mutated) + planted->getFlowerName() + Tell::message(msg::mutatedEnd));
    showSeed(planted_, "Node_icon_src", "Image_src", "name_src");
    showSeed(mutated_, "Node_icon_aid", "Image_aid", "name_aid");
    onClick("Btn_ok", [this] { dismiss(); });
    open();
    return true;
}

// Fills one side of the window. Index 4 is the fifth growth picture, and its position is asked for
// with 5.
void BianYiCongradulateForm::showSeed(int seed, const char* holder, const char* picture, const char* name) {
    const SeedData& row = Player::get().getSeedDataList().row(seed);
    eng::ImageView* bloom = image(picture, node(holder));
    bloom->setPicture(Player::get().getResPathById(row.growPicIds[4]));
    bloom->setPosition(row.getPicRevisePos(5));
    text(name)->setText(row.getFlowerName());
}
