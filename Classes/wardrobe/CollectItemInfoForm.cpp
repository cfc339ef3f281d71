/*
 * Shows the facts of one plant, suit or scene, chosen by the kind and id given at construction.
 * All three pages of the layout are hidden first, and a page becomes visible only once its table
 * row is found, so an unknown id leaves a window with no page that can still be dismissed. There
 * are two ways out, and each posts its own notice before closing, because the book behind has to
 * come back after one and go for good after the other.
 */
#include "wardrobe/CollectItemInfoForm.h"

#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/WardrobeTables.h"
#include "event/Notices.h"
#include "player/Player.h"
#include "ui/MainForm.h"
#include "wardrobe/Ways.h"

using namespace eng;

bool CollectItemInfoForm::init() {
    if (!Form::init() || !Form::load("form/collection/collectItemInfo.csb")) return false;
    for (const char* page : {"plantNode", "dressNode", "sceneNode"}) node(page)->setVisible(false);
    switch (kind_) {
        case EUICollectType::plant: showPlantInfo(); break;
        case EUICollectType::suit: showDressInfo(); break;
        case EUICollectType::scene: showSelInfo(); break;
    }
    onClick("Btn_close", [this] { dismiss(); });
    slideIn(0.25f);
    return true;
}

// While the window is already closing a further tap does nothing; otherwise the notice would be
// posted again and the book told to slide in twice.
void CollectItemInfoForm::dismiss() {
    if (closing()) return;
    Notices::post(Notice_HideCollectItemInfo);
    close();
}

void CollectItemInfoForm::showPlantInfo() {
    const SeedData* seed = Player::get().getSeedDataList().getSeedDataByID(id_);
    if (!seed) return;
    Node* page = node("plantNode");
    page->setVisible(true);
    CollectPicture::plant(image("Image_icon", page), *seed);
    image("Image_fame", page)->setPicture(Player::getFameResByFame(seed->unlockFame));
    text("Lab_plantName", page)->setText(seed->getFlowerName());
    text("Text_colNum", page)->setText(Player::get().getSeedHavePlantNum(id_));
    text("Lab_info", page)->setText(seed->getSeedColInfo());
    // A rarity of 3 gives rareTag_01 to rareTag_03 the tag picture; the marks above that keep what
    // the layout gave them.
    for (int star = 1; star <= seed->rare; ++star)
        image("rareTag_0" + std::to_string(star), page)->setPicture("res/pic/common/tag_rare_01.png");
    // Any other speed lights none of the three marks.
    if (seed->growSpeed >= 1 && seed->growSpeed <= 3) {
        ImageView* speed = image("speed_0" + std::to_string(seed->growSpeed), page);
        speed->setColor({255, 255, 255});
        speed->setPicture("res/pic/ui/plate_green.png");
    }
}

/// The secret suit is the one before it with a bag of its own.
static int garment(const SuitData& suit, int part) {
    // For the secret suit part 3 gives 15003, while part 6 is the bag with its own id.
    if (suit.id == suit::secret) return part == 6 ? suit::secretBag : 15000 + part;
    // Parts count from 1 and the list from 0: part 1 reads dressIds[0]. A suit that lists seven
    // garments yields 0 for parts 8 and 9.
    return part <= static_cast<int>(suit.dressIds.size()) ? suit.dressIds[static_cast<std::size_t>(part) - 1] : 0;
}

void CollectItemInfoForm::showDressInfo() {
    const Player& player = Player::get();
    const SuitData* suit = player.getSuitDataList().getSuitDataByID(id_);
    if (!suit) return;
    Node* page = node("dressNode");
    page->setVisible(true);
    text("Lab_dressName", page)->setText(suit->getSuitName());
    text("Lab_getPath", page)->setText(Ways::today(*suit));
    const bool any = player.getSuitPartGetNum(id_) > 0;
    if (any) CollectPicture::suit(node("personNode", page), *suit);
    node("Image_dressNoCompTag", page)->setVisible(!any);
    constexpr int parts = 9;
    int owned = 0;
    for (int part = 1; part <= parts; ++part) {
        const int id = garment(*suit, part);
        if (!player.getDressHaveGet(id)) continue;
        auto* picture = image("part_" + std::to_string(part), page);
        picture->setColor({255, 255, 255});
        if (const DressData* own = player.getDressDataList().getDressDataByID(id)) picture->setPicture(own->iconRes);
        ++owned;
    }
    node("bg_colNum", page)->setVisible(owned == parts);

    // Its seed is to be had in the shop up to grade 4, but for two flowers.
    constexpr int nightQueen = 1038, laurel = 1041;
    const bool sold = suit->seedId > 0 && suit->fame <= 4 && id_ != nightQueen && id_ != laurel;
    // The seed id is copied into the handler. A suit of fame 5, or one without a seed, keeps the
    // button hidden.
    onClick("Btn_buy", [this, seed = suit->seedId] { toShowShop(seed); })->setVisible(sold);
}

void CollectItemInfoForm::showSelInfo() {
    const SceneSelData* scene = Player::get().getSceneSelDataList().getSceneSelDataByID(id_);
    if (!scene) return;
    Node* page = node("sceneNode");
    page->setVisible(true);
    CollectPicture::scene(node("iconNode", page), *scene);
    text("Lab_Name", page)->setText(scene->getSceneName());
    text("Lab_info", page)->setText(scene->getSceneInfo());
    text("Lab_getPath", page)->setText(Ways::today(*scene));
}

void CollectItemInfoForm::toShowShop(int seed) {
    Notices::post(Notice_CollectItemBuy);
    // Only the seed is captured, not the form, so the callback doesn't depend on this window still
    // being there. The main form is looked up when the callback runs, and there may be none.
    close([seed] {
        if (MainForm* form = MainForm::current()) form->showShopSeedForm(seed);
    });
}
