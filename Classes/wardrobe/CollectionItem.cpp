/*
 * Fills the cells of the book from the tables and the player's profile. Each init looks up its row
 * and loads its layout, and returns false when there is no row. The shared load also wires the
 * tap, which tells the book first and then opens the window about the thing.
 */
#include "wardrobe/CollectionItem.h"

#include "action/Action.h"
#include "data/GardenTables.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "ui/Layout.h"
#include "ui/PageStrip.h"
#include "ui/UIFactory.h"
#include "ui/Widgets.h"

using namespace eng;

bool CollectionItem::collected(EUICollectType kind, int id) {
    const Player& player = Player::get();
    if (kind == EUICollectType::plant) return player.getSeedHavePlantNum(id) > 0;
    return kind == EUICollectType::suit ? player.isSuitPartAllGet(id) : player.isSceneOpen(id);
}

bool CollectionItem::load(const char* layout) {
    Node* root = Layout::load(std::string("res/ui/form/collection/") + layout);
    addChild(root);
    // The order matters: the callback sends the book outside before the window comes. Without a
    // callback the window opens all the same.
    PageStrip::onTap(root->find<Widget>("Image_bg"), [this] {
        if (tapped_) tapped_();
        UIFactory::open(WINDOW_ID::CollectItemInfoForm, {static_cast<int>(kind_), id_});
    });
    return true;
}

// --- plants ---

bool CollectionPlantItem::init() {
    const SeedData* seed = Player::get().getSeedDataList().getSeedDataByID(id());
    if (!seed || !load("collectPlantItem.csb")) return false;
    picture_ = find<ImageView>("Image_icon");
    // The scale of the layout is kept here, because hideIcon shrinks the picture and the spring
    // needs a size to return to.
    scale_ = picture_->scale();
    CollectPicture::plant(picture_, *seed);
    find<Text>("lab_name")->setText(seed->getFlowerName());
    find<Text>("Text_growNum")->setText(Player::get().getSeedHavePlantNum(id()));
    find<ImageView>("Image_fame")->setPicture(Player::getFameResByFame(seed->unlockFame));
    return true;
}

void CollectionPlantItem::animShowIcon(float delay) {
    // Starts from the hidden state, which also stops a spring that is still running. With a layout
    // scale of 0.8 the picture goes to 0.88, then 0.72, then 0.8.
    hideIcon();
    picture_->run(act::sequence(act::delay(delay), act::show(), act::scaleTo(0.05f, scale_ * 1.1f),
                                act::scaleTo(0.02f, scale_ * 0.9f), act::scaleTo(0.02f, scale_)));
}

void CollectionPlantItem::hideIcon() {
    // A spring still in its delay would otherwise show the picture again after it was hidden.
    picture_->stopActions();
    picture_->setVisible(false);
    picture_->setScale(0.1f);
}

// --- suits ---

bool CollectionDressItem::init() {
    const SuitData* suit = Player::get().getSuitDataList().getSuitDataByID(id());
    if (!suit || !load("collectDreeItem.csb")) return false;
    // There are three states: no garment shows the two tags for a missing suit, some garments show
    // Text_Coling, and the whole suit shows Image_compTag.
    const bool any = Player::get().getSuitPartGetNum(id()) > 0, all = collected();
    if (any) CollectPicture::suit(descendant("personNode"), *suit);
    find<Text>("Lab_name")->setText(suit->getSuitName());
    for (const char* name : {"Image_dressNoCompTag", "Text_noColTag"}) descendant(name)->setVisible(!any);
    descendant("Text_Coling")->setVisible(any && !all);
    descendant("Image_compTag")->setVisible(all);
    return true;
}

// --- scenes ---

bool CollectionSceneItem::init() {
    const SceneSelData* scene = Player::get().getSceneSelDataList().getSceneSelDataByID(id());
    if (!scene || !load("collectSceneItem.csb")) return false;
    // A scene that the player can't use yet is drawn darker.
    CollectPicture::scene(descendant("iconNode"), *scene, collected());
    find<Text>("lab_name")->setText(scene->getSceneName());
    return true;
}
