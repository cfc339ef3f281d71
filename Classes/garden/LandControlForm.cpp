/*
 * Builds the garden's main form and links its parts: the field with the plots, the HUD, the bar
 * and, for a newcomer, the guide. Buttons and the HUD's requests end in the bar, a plot's window
 * or the shop, depending on the state of the plots and the seeds held. Field and bar must exist
 * before the guide, which takes pointers to both. HUD and bar share the bottom of the screen, so
 * the bar is opened and closed together with hiding and showing the HUD's part.
 */
#include "garden/LandControlForm.h"

#include "basics/TovUtils.h"
#include "data/ItemId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "garden/GardenGuide.h"
#include "garden/LandForm.h"
#include "garden/LandItem.h"
#include "garden/PlantBar.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

static bool guideRuns() { return Player::get().isYinDaoRunning(); }

LandControlForm::LandControlForm() : RoomForm(ID) {}
// Defaulted here because the header just declares PlantBar and GardenGuide, and the unique_ptrs
// need the full types to delete them. The guide goes before the bar it points to.
LandControlForm::~LandControlForm() = default;

bool LandControlForm::init() {
    if (!Form::init()) return false;
    countVisit();
    load("land/landControl.csb");
    field_ = UIFactory::show<LandForm>();
    if (!field_) return false;
    node("landNode")->addChild(field_);
    addHud();
    initLayers();
    initBar();
    observe(Notice_SeedNum_Change, [this](const std::string&) {
        // A closed bar is left alone when the number of seeds changes.
        if (bar_->shown()) bar_->refreshSeedShowList();
    });
    SoundManage::get().playMusic(RES_SOUND_ID::garden_bgm);
    greetWithOffer();
    // The ad is kept away from three kinds of players: those in the guide, those who bought the
    // game free of ads, and those with an offer due.
    if (guideRuns())
        guide_ = std::make_unique<GardenGuide>(this, bar_.get());
    else if (!Player::get().getHaveBuyNoAD() && !offerDue())
        TovSDK::get().showInterstitialAd(ad::gardenOpens);
    return true;
}

void LandControlForm::addHud() {
    Form* hud = UIFactory::show(WINDOW_ID::ControlMenuForm, {0});
    if (!hud) return;
    node("menuNode")->addChild(hud);
    if (Hud* shown = Hud::current(); shown && !guideRuns()) shown->setHuoDongShow(true);
}

// --- the bar ---

void LandControlForm::initBar() {
    bar_ = std::make_unique<PlantBar>(this, node("plantNode"));
    onClick("Image_Seed1", [this] { bar_->open(PlantBar::Tab::seeds); }, 0);
    onClick(
        "Image_yaoji1",
        [this] {
            if (Video::ready(video::shopTool)) report(moment::potionsWithVideo);
            bar_->open(PlantBar::Tab::potions);
            // After open(), since the guide looks up a cell of the bar to point at.
            if (guide_) guide_->potionsShown();
        },
        0);
    onClick("Button_plantHide", [this] { hidePlantList(); });
    onClick("Btn_yaoshuiGuideShow", [] { UIFactory::open(WINDOW_ID::YaoJiGuideShowForm); });
}

void LandControlForm::showPlantList() {
    if (Hud* hud = Hud::current()) hud->hideCBNode();
    bar_->show();
}

bool LandControlForm::anyPlot(LandPlant::State state) const {
    for (int plot = plot::first; plot <= plot::last; ++plot)
        if (field_->plot(plot)->plant().state() == state) return true;
    return false;
}

// With no empty plot there is nothing to sow on, so the furthest plant is shown even if the player
// has seeds.
void LandControlForm::sow() {
    if (!anyPlot(LandPlant::State::empty)) return showFurthest();
    Player::get().haveSeedNum() ? showPlantList() : showShopForm(EUIShopType::seeds);
}

void LandControlForm::call() { anyPlot(LandPlant::State::grown) ? showFurthest() : sow(); }

void LandControlForm::showFurthest() {
    LandItem* furthest = field_->plot(plot::first);
    // Strictly greater, so among equals the first plot wins: stages 2, 4, 4 give the second plot.
    // If all are equal it is the first.
    for (int plot = plot::first; plot <= plot::last; ++plot)
        if (field_->plot(plot)->plant().stage() > furthest->plant().stage()) furthest = field_->plot(plot);
    furthest->showPlant();
}

void LandControlForm::hidePlantList() {
    if (Hud* hud = Hud::current()) hud->showCBNode();
    bar_->hide();
}

bool LandControlForm::onKeyBackPressedCall() {
    // True keeps the key from going further. In the guide it closes nothing: it is swallowed while
    // the bar is open or once the rose is sown, and let through before that.
    if (guide_) return bar_->shown() || !guide_->beginsAnew();
    if (!bar_->shown()) return false;
    hidePlantList();
    return true;
}

std::vector<Node*> LandControlForm::photoParts() const { return {field_}; }
void LandControlForm::onPetChangeCall() { field_->onPetChangeCall(); }

void LandControlForm::showPlantBianYi1(int plot, int seed, int mutated) {
    // One text for each plot, the old seed before the new one: 5 changed into 9 is kept as "5:9".
    // Whoever reads it has to split at the colon. It is flushed at once, so that the change isn't
    // lost if the game ends before the popup.
    Store::setText(savedKey(DataSave_ShowPlantBianYi_, plot), std::to_string(seed) + ":" + std::to_string(mutated));
    Store::flush();
}
