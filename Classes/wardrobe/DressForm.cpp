#include "wardrobe/DressForm.h"

#include "SceneManager.h"
#include "SoundManage.h"
#include "TovLayout.h"
#include "data/WardrobeTables.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "ui/UIFactory.h"
#include "wardrobe/PersonNode.h"
#include "wardrobe/PetNode.h"

using namespace eng;

DressForm::~DressForm() { SceneManager::get().clearGuideHand(); }

bool DressForm::init() {
    if (!Form::init()) return false;
    countVisit();
    TovSDK::get().queryGoogleShop();
    load("dress/Dress.csb");
    TovLayout::setRelativePos(node("bgTouchLayout"), TovAlignment::bottomLeft, ETovScale::both);
    for (const char* name : {"bg_dress", "bg_theme", "personBaseNode"})
        TovLayout::setRelativePos(node(name), TovAlignment::centre);
    TovLayout::setRelativePos(node("dressBtnNode"), TovAlignment::middleRight);
    refreshBgShow();
    initModel();
    addMenuForm();
    initLayers();
    observe(Notice_SceneSel_Change, [this](const std::string&) { refreshBgShow(); });
    SoundManage::get().playMusic(RES_SOUND_ID::fitting_bgm);
    return true;
}

void DressForm::initModel() {
    Node* place = node("personNode");
    // She grows half as much as the screen is longer.
    place->setScale(0.92f * (TOV_SCALE_X < TOV_SCALE_Y ? 1 + (TOV_SCALE_Y - 1) / 2 : 1));
    model_ = PersonNode::create();
    model_->setAnimtion("idle", true);
    model_->personOnDressIds(Player::get().getRoleDressIds());
    place->addChild(model_, 10);
    pet_ = PetNode::create();
    node("petNode")->addChild(pet_, 10);
    pet_->refreshPet();
}

/// The HUD of the form before may live on for a moment.
void DressForm::addMenuForm() {
    if (Form* hud = UIFactory::show(WINDOW_ID::ControlMenuForm, {1}))
        node("menuNode")->addChild(hud);
    else
        after(0.5f, [this] { addMenuForm(); });
}

void DressForm::refreshBgShow() {
    const SceneSelData* scene =
        Player::get().getSceneSelDataList().getSceneSelDataByID(Player::get().getCurDressSceneId());
    if (!scene) return;
    for (const char* name : {"bg_dress", "bg_theme"}) image(name)->setPicture(scene->picRes);
    const bool carpet = scene->id >= 1006 && scene->id <= 1008;
    ImageView* view = image("bg_tanzi");
    view->setVisible(carpet);
    if (carpet) view->setPicture("res/pic/dress/dressBg_ditan_" + std::to_string(scene->id - 1004) + ".png");
}

std::vector<Node*> DressForm::photoParts() const {
    return {root()->descendant("bgNode"), root()->descendant("personBaseNode")};
}

void DressForm::onPetChangeCall() { pet_->refreshPet(); }

void DressForm::onGameResumeCall() {
    if (!paused_) return;
    MainForm::onGameResumeCall();
    model_->personOnDressIds(Player::get().getRoleDressIds());
    pet_->refreshPet();
}
