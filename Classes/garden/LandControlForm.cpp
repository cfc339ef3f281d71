#include "garden/LandControlForm.h"

#include "app/SoundManage.h"
#include "basics/TovUtils.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "garden/BianYiCongradulateForm.h"
#include "garden/GardenGuide.h"
#include "garden/LandForm.h"
#include "garden/LandItem.h"
#include "garden/PlantBar.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Announcer.h"
#include "ui/Hud.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

using namespace eng;
using tov::TovUtils;

static bool guideRuns() { return Player::get().isYinDaoRunning(); }

LandControlForm::LandControlForm() : MainForm(ID) {}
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
        if (bar_->shown()) bar_->refreshSeedShowList();
    });
    SoundManage::get().playMusic(RES_SOUND_ID::garden_bgm);
    if (guideRuns()) {
        guide_ = std::make_unique<GardenGuide>(this, bar_.get());
    } else {
        if (!Player::get().getHaveBuyNoAD() && !offerDue()) TovSDK::get().showInterstitialAd(ad::gardenOpens);
        showPlantBianYi();
    }
    showKeyBoxForm();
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
    onClick(
        "Image_Seed1", [this] { bar_->open(PlantBar::Tab::seeds); }, 0);
    onClick(
        "Image_yaoji1",
        [this] {
            if (Video::ready(video::shopTool)) report(moment::potionsWithVideo);
            bar_->open(PlantBar::Tab::potions);
            if (guide_) guide_->potionsShown();
        },
        0);
    onClick("Button_plantHide", [this] {
        if (Hud* hud = Hud::current()) hud->showCBNode();
        hidePlantList();
    });
    onClick("Btn_yaoshuiGuideShow", [] { UIFactory::open(WINDOW_ID::YaoJiGuideShowForm); });
}

void LandControlForm::showPlantList() { bar_->show(); }
void LandControlForm::hidePlantList() { bar_->hide(); }

std::vector<Node*> LandControlForm::photoParts() const { return {field_}; }
void LandControlForm::onPetChangeCall() { field_->onPetChangeCall(); }

// --- notices ---

void LandControlForm::showLvUpCon() {
    if (!layersEmpty() || !openKeyBox()) MainForm::showLvUpCon();
}

void LandControlForm::showPlantBianYi() {
    if (!layersEmpty()) return;
    for (int plot = 1001; plot <= 1008; ++plot) {
        const std::string key = savedKey(DataSave_ShowPlantBianYi_, plot);
        const std::vector<int> change = TovUtils::SplitStringToInt(Store::getText(key), ":");
        if (change.empty()) continue;
        Store::setText(key, "");
        Store::flush();
        if (change.size() == 2 && UIFactory::open<BianYiCongradulateForm>(change[0], change[1])) return;
    }
    showSuitColectComplete(false);
}

void LandControlForm::showPlantBianYi1(int plot, int seed, int mutated) {
    Store::setText(savedKey(DataSave_ShowPlantBianYi_, plot), std::to_string(seed) + ":" + std::to_string(mutated));
    Store::flush();
    Announcer::next();
}

bool LandControlForm::openKeyBox() {
    if (!Player::get().isKeyBoxReady()) return false;
    if (!UIFactory::open(WINDOW_ID::JiuGongBoxForm)) return false;
    Player::get().setKeyBoxReady(false);
    return true;
}

void LandControlForm::showKeyBoxForm() {
    if (!openKeyBox()) showNewAddLiBao();
}

void LandControlForm::showSign() {
    Player::get().setSignChecked(true);
    showKeyBoxForm();
}
