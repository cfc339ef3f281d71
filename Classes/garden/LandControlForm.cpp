#include "garden/LandControlForm.h"

#include "app/SceneManager.h"
#include "app/SoundManage.h"
#include "basics/TovUtils.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "garden/BianYiCongradulateForm.h"
#include "garden/LandForm.h"
#include "garden/LandItem.h"
#include "garden/PlantBar.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Announcer.h"
#include "ui/GuideDialogForm.h"
#include "ui/Hud.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

using namespace eng;
using tov::TovUtils;

static bool guideRuns() { return Player::get().isYinDaoRunning(); }

LandControlForm::LandControlForm() : MainForm(ID) {}
LandControlForm::~LandControlForm() { SceneManager::get().clearGuideHand(); }

bool LandControlForm::init() {
    if (!Form::init()) return false;
    Player::get().beginKeyBoxDay();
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
        beginGuide();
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
            if (!guideRuns()) return;
            node<Widget>("Image_yaoji1")->setTouchEnabled(false);
            showYaoShuiGuide2();
        },
        0);
    onClick("Button_plantHide", [this] {
        if (Hud* hud = Hud::current()) hud->showCBNode();
        hidePlantList();
    });
    onClick("Btn_yaoshuiGuideShow", [] { UIFactory::open(WINDOW_ID::YaoJiGuideShowForm); });
    if (!guideRuns()) return;
    for (const char* name : {"Image_Seed1", "Image_yaoji1", "Button_plantHide", "Btn_yaoshuiGuideShow",
                             "ScrollView_plant", "ScrollView_yaoshui"})
        node<Widget>(name)->setTouchEnabled(false);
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

// --- the newcomer's guide ---

void LandControlForm::beginGuide() {
    after(1, [] {
        GuideDialogForm::say(msg::guidePlant, [] {
            if (Hud* hud = Hud::current()) hud->showShowSeedGuide();
            TovSDK::get().onGuideStep(3);
        });
    });
}

/// The hand drags a seed or potion to a plot.
static void showDrag(Node* cell, Node* plot) {
    if (cell && plot) SceneManager::get().showGuideSlipAnim(cell->toWorld({}), plot->toWorld({}));
}

void LandControlForm::showSeedMeiGuiGuide() {
    constexpr int rose = 1001;
    showDrag(bar_->cellOf(rose), field_->getGuideLandItem());
}

void LandControlForm::showYaoShuiGuide(LandItem* plot, int trouble) {
    constexpr int weeds = 1, pests = 2;
    guidePlot_ = plot;
    plot->setGuideYaoShuiTag(trouble);
    TovSDK::get().onGuideStep(trouble == pests ? 17 : 10);
    GuideDialogForm::say(trouble == pests ? msg::guidePests : msg::guideWeeds, [this, trouble] {
        TovSDK::get().onGuideStep(trouble == pests ? 18 : 11);
        if (trouble != weeds) return showYaoShuiGuide3();
        auto* tab = node<Widget>("Image_yaoji1");
        tab->setTouchEnabled(true);
        SceneManager::get().showGuideHitAnim(tab->parent()->toWorld(tab->position()));
    });
}

void LandControlForm::showYaoShuiGuide2() {
    showDrag(bar_->cellOf(1001), guidePlot_);
    TovSDK::get().onGuideStep(12);
}

void LandControlForm::showYaoShuiGuide3() { showDrag(bar_->cellOf(1002), guidePlot_); }

void LandControlForm::showYaoShuiGuide4() {
    if (guidePlot_) guidePlot_->afterYaoShuiShowGuideGold();
}

int LandControlForm::getYaoShuiGuideStep() const { return guidePlot_ ? guidePlot_->getGuideYaoShuiState() : 0; }
