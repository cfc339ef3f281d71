/*
 * Finds a garment's suit in the wardrobe tables and fills the prize place of a window with its
 * picture and name.
 */
#include "events/GreatPrize.h"

#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "ui/Widgets.h"

void GreatPrize::show(eng::Node* window, int garment) {
    const Player& player = Player::get();
    const DressData* piece = player.getDressDataList().getDressDataByID(garment);
    // An unknown garment gives no suit either, and the place is hidden.
    const SuitData* suit = piece ? player.getSuitDataList().getSuitDataByID(piece->suitId) : nullptr;
    auto* place = window->find<eng::Node>("Node_prize");
    place->setVisible(suit);
    if (!suit) return;
    place->find<eng::ImageView>("Image_prize")->setPicture(suit->showPic);
    place->find<eng::Text>("Text_prize")->setText(suit->getFullName());
}
