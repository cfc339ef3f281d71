/*
 * Announces one pet by name and picture; its button runs an optional callback, then closes the
 * form and opens the pet house.
 */
#include "wardrobe/PetGetTipForm.h"

#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "ui/UIFactory.h"
#include "wardrobe/PetShopForm.h"

bool PetGetTipForm::init() {
    const PetData* pet = Player::get().getPetDataList().getPetDataByID(pet_);
    if (!pet || !Form::init() || !load("form/petShop/petGetTip.csb")) return false;
    // Pet 1003 shows petGetTipIcon_3.png.
    image("Image_icon")->setPicture("res/pic/form/petShop/petGetTipIcon_" + std::to_string(pet_ - 1000) + ".png");
    text("Text_name")->setText(pet->getPetName());
    onClick("Btn_Summon", [this] {
        if (summon_) summon_();
        // The id is copied, so this does not depend on the form still existing.
        close([pet = pet_] { UIFactory::open<PetShopForm>(pet); });
    });
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}
