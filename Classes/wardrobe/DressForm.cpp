/*
 * Puts the dress room together and keeps the figure in step with the profile. The scene comes
 * first, then the HUD, the bar and at last either the guide or the greeting. The bar handles the
 * taps and calls back for what concerns the room: wear changes the profile and the model,
 * stepAside moves the figure, and chin limits the preview. While the guide runs, a tap on the
 * background and the back key don't close the bar.
 */
#include "wardrobe/DressForm.h"

#include <algorithm>

#include "action/Action.h"
#include "basics/TovLayout.h"
#include "data/Edition.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/WardrobeTables.h"
#include "draw/Sprite.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "player/TaskMgr.h"
#include "store/Store.h"
#include "ui/DrelkIosShiMingForm.h"
#include "ui/Hud.h"
#include "ui/Layout.h"
#include "ui/UIFactory.h"
#include "ui/frame/SoundManage.h"
#include "wardrobe/DressBar.h"
#include "wardrobe/DressGuide.h"
#include "wardrobe/PersonNode.h"
#include "wardrobe/PetNode.h"

using namespace eng;

static bool guideRuns() { return Player::get().isYinDaoRunning(); }

DressForm::DressForm() : RoomForm(ID) {}
DressForm::~DressForm() = default;

bool DressForm::init() {
    if (!Form::init()) return false;
    countVisit();
    TovSDK::get().queryGoogleShop();
    load("dress/Dress.csb");
    // The scene must be set up before the bar, because a garment called for in initBar slides the
    // bar in at once, and stepAside then needs place_. The guide follows the bar, as it is given a
    // pointer to it.
    initScene();
    addMenuForm();
    initLayers();
    initBar();
    SoundManage::get().playMusic(RES_SOUND_ID::fitting_bgm);
    if (guideRuns())
        guide_ = std::make_unique<DressGuide>(this, bar_.get());
    else
        greet();
    if (firstTime(HaveSaveFirstOpenGameAdjust)) report(moment::dressRoom);
    if (Edition::versionType == Edition::kDrelkIos && TovSDK::get().shouldShowShiMing_Drelk()) {
        Player::get().setShiMingFlag(1);
        DrelkIosShiMingForm::showShiMingRenZheng_drelk1(this);
    }
    return true;
}

// --- the room ---

void DressForm::initScene() {
    TovLayout::setRelativePos(node("bgTouchLayout"), TovAlignment::bottomLeft, ETovScale::both);
    for (const char* name : {"bg_dress", "bg_theme", "personBaseNode"})
        TovLayout::setRelativePos(node(name), TovAlignment::centre);
    // Taken after the node was aligned to the screen; stepAside reckons from this place and
    // returns her to it.
    place_ = node("personBaseNode")->position();
    refreshBgShow();
    observe(Notice_SceneSel_Change, [this](const std::string&) { refreshBgShow(); });

    Node* place = node("personNode");
    // She grows half as much as the screen is longer.
    place->setScale(0.92f * (TOV_SCALE_X < TOV_SCALE_Y ? 1 + (TOV_SCALE_Y - 1) / 2 : 1));
    model_ = PersonNode::create();
    model_->setAnimtion("idle", true);
    place->addChild(model_, 10);
    pet_ = PetNode::create();
    node("petNode")->addChild(pet_, 10);
    refreshPersonShow();
}

void DressForm::refreshPersonShow() {
    model_->personOnDressIds(Player::get().getRoleDressIds());
    pet_->refreshPet();
}

static const SceneSelData* chosenScene() {
    const Player& player = Player::get();
    return player.getSceneSelDataList().getSceneSelDataByID(player.getCurDressSceneId());
}

// Builds the layout, the chosen scene and the dressed model without a DressForm and hands them to
// the renderer, so no bar, notices or HUD come with it.
void DressForm::drawAhead() {
    Node* whole = Layout::load("res/ui/dress/Dress.csb");
    if (const SceneSelData* scene = chosenScene()) whole->addChild(Sprite::create(scene->picRes));
    PersonNode* model = PersonNode::create();
    model->personOnDressIds(Player::get().getRoleDressIds());
    whole->addChild(model);
    Renderer::get().drawAhead(whole);
}

void DressForm::refreshBgShow() {
    const SceneSelData* scene = chosenScene();
    // Without a row for the chosen scene the present background stays.
    if (!scene) return;
    image("bg_theme")->setPicture(scene->picRes);
    TovLayout::fillScreen(image("bg_dress"), scene->picRes);
    ImageView* carpet = image("bg_tanzi");
    // Only scenes 1006 to 1008 have a carpet, with pictures 2 to 4.
    carpet->setVisible(scene->id >= 1006 && scene->id <= 1008);
    if (carpet->visible())
        carpet->setPicture("res/pic/dress/dressBg_ditan_" + std::to_string(scene->id - 1004) + ".png");
}

/// The HUD of the form before may live on for a moment.
void DressForm::addMenuForm() {
    // When no HUD is given, it is asked for again every half second until one comes.
    if (Form* hud = UIFactory::show(WINDOW_ID::ControlMenuForm, {1}))
        node("menuNode")->addChild(hud);
    else
        after(0.5f, [this] { addMenuForm(); });
}

// --- the garments ---

void DressForm::initBar() {
    Node* bar = node("dressBtnNode");
    // Aligned before the bar is made, which remembers this position as its place outside.
    TovLayout::setRelativePos(bar, TovAlignment::middleRight);
    bar_ = std::make_unique<DressBar>(this, bar);
    for (int part = 1; part <= 9; ++part) onClick(bar_->button(part), [this, part] { bar_->onPartTapped(part); });
    node<Widget>("bgTouchLayout")->onClick([this](Widget*) {
        if (guideRuns()) return;
        hideDressBtnNode();
        if (Hud* hud = Hud::current()) hud->hideAllScrol();
    });
    observe(Notice_DressClothNumChange, [this](const std::string&) {
        bar_->refreshClothShow();
        bar_->refreshRedDotShow();
    });

    Player& player = Player::get();
    // The garment of the guide goes before a new one. The wish is cleared in either case, so a
    // later visit doesn't slide the bar in for it again.
    const int called = guideRuns() ? player.getYinDaoDressId() : player.getNewDressIdToShow();
    player.setNewDressIdToShow(0);
    if (called > 0)
        bar_->showGarment(called);
    else
        bar_->refreshClothShow();
    bar_->refreshRedDotShow();
}

void DressForm::hideDressBtnNode() { bar_->hide(); }

// With the bar in, the key counts as handled even while the guide runs, though the bar then stays.
// Otherwise it is passed on.
bool DressForm::onKeyBackPressedCall() {
    if (!bar_->shown()) return false;
    if (!guideRuns()) bar_->hide();
    return true;
}

void DressForm::wear(const DressData& garment) {
    // Lives until the method ends, so the profile changes below all fall within it; without a name
    // it would be gone at once.
    const Store::Together together;
    Player& player = Player::get();
    // Read before the change, as the model needs the garment that is being replaced.
    const int old = player.getRoleDressIdByPart(garment.partTag);
    const int takenOff = player.changeRoleDressId(garment.partTag, garment.id);
    player.setDressHaveBeUsed(garment.id, true);
    TaskMgr::get().onOneTaskCompCall(ETaskType::dress);
    model_->dressRoomPersonChangePart(old, garment.id);
    // The change can cost her another garment as well, which is taken off the model with 0 in its
    // place.
    if (takenOff > 0) model_->dressRoomPersonChangePart(takenOff, 0);
    // The guide hears of it last, when profile and model already agree.
    if (guideRuns() && guide_) guide_->dressed();
}

void DressForm::stepAside(float right) {
    constexpr float reach = 175;  // of the hand with a fan or a wand in it; as much room is left for the bag
    Node* both = node("personBaseNode");
    // A move still under way is stopped, or two would pull at the same node.
    both->stopActions();
    // She only ever moves left of her place: from x 320, an edge at 400 sends her to 225, while
    // one at 600 would allow 425 and leaves her at 320.
    both->run(act::moveTo(0.3f, {std::min(place_.x, right - reach), place_.y}));
}

// Measured in the model's own space, so it follows her scale. Stepping aside keeps her height, so
// the value holds during that move too.
float DressForm::chin() const { return model_->toWorld({0, 440}).y; }

// --- what others ask ---

std::vector<Node*> DressForm::photoParts() const {
    return {root()->descendant("bgNode"), root()->descendant("personBaseNode")};
}

void DressForm::onPetChangeCall() { pet_->refreshPet(); }

void DressForm::onGameResumeCall() {
    if (!paused_) return;
    MainForm::onGameResumeCall();
    // Reads clothes and pet again from the profile, which may have changed during the pause.
    refreshPersonShow();
}
