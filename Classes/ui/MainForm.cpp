#include "ui/MainForm.h"

#include <algorithm>
#include <cstdlib>

#include "app/SceneManager.h"
#include "basics/TovLayout.h"
#include "data/Moment.h"
#include "draw/RenderTarget.h"
#include "event/Touches.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "scene/Director.h"
#include "store/Store.h"
#include "ui/Announcer.h"
#include "ui/Hud.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"

using namespace eng;
using W = WINDOW_ID;

MainForm::MainForm(WINDOW_ID id) : Form(id) {
    observe(Notice_News, [this](const std::string&) {
        if (current() == this) Tell::afterToasts(whileHere([this] { showLvUpCon(); }));
    });
}

MainForm* MainForm::current() {
    switch (SceneManager::get().curGameFormId) {
        case EGameFormId::garden: return dynamic_cast<MainForm*>(UIManager::findForm(W::LandControlForm));
        case EGameFormId::dressRoom: return dynamic_cast<MainForm*>(UIManager::findForm(W::DressForm));
        default: return nullptr;
    }
}

// --- layers ---

bool MainForm::layerEmpty(Layer layer) const { return !layers_[layer] || layers_[layer]->childCount() == 0; }

bool MainForm::attach(Form* window, Place place) {
    if (!window || !layers_[place.layer]) return false;
    Touches::hidden(this);  // a button that another finger still holds below does nothing when it is let go
    layers_[place.layer]->addChild(window, place.z);
    return true;
}

bool MainForm::attachToCurrent(Form* window, Place place) {
    MainForm* form = current();
    return form && form->attach(window, place);
}

void MainForm::showShopForm(EUIShopType page) {
    if (Form* open = UIManager::findForm(W::ShopForm)) return open->turnTo(static_cast<int>(page));
    UIFactory::open(W::ShopForm, {static_cast<int>(page)});
}

void MainForm::showShopSeedForm(int seedId) {
    UIFactory::open(W::ShopForm, {static_cast<int>(EUIShopType::seeds), seedId});
}

void MainForm::initLayers() {
    layers_[lower] = node("secondBaseNode");
    layers_[upper] = node("thirdBaseNode");
    for (Node* layer : layers_) TovLayout::setRelativePos(layer, TovAlignment::bottomLeft);
    if (Form* toasts = UIFactory::show(W::TipMoveUpForm)) root()->addChild(toasts, 10);
}

// --- notices ---

// One popup for each level, since each has its reward and may open something.
void MainForm::showLvUpCon() {
    Player& player = Player::get();
    const int climbed = player.getLvUpCount();
    if (climbed > 0 && layersEmpty()) {
        if (Hud* hud = Hud::current()) hud->refreshBtnShowOnLvUp();
        const int level = std::max(1, player.getPlayerLv() - climbed + 1);
        const Store::Together paidOnce;
        if (UIFactory::open(W::TipLevelUpForm, {std::max(1, level - 1), level}))
            return player.setLvUpCount(climbed - 1);
    }
    showPlantBianYi();
}

void MainForm::showSuitColectComplete(bool orAnyAtAll) {
    if (!layerEmpty(upper) || (orAnyAtAll && !layerEmpty(lower))) return;
    for (int suit : Player::get().getSuitCompleteArr()) {
        if (!Announcer::showSuit(suit)) continue;
        if (suit >= 1038 && suit <= 1040) report(moment::suit(suit));
        return;
    }
    showSeedShengWangUp();
}

void MainForm::showSeedShengWangUp() {
    std::vector<int> risen = Player::get().getSeedFameLvUpArr();
    if (risen.empty() || !UIFactory::open(W::TipSeedFameLvUpForm, {risen.front()})) return;
    risen.erase(risen.begin());
    Player::get().setSeedFameLvUpArr(risen);
}

// --- offers ---

void MainForm::countVisit() {
    Player& player = Player::get();
    player.setSceneVisitCount(player.getSceneVisitCount() + 1);
    if (!TovSDK::get().canPayEstimate()) return;
    if (!Store::getBool(DataSave_YiYuanBuyState) || !Store::getBool(DataSave_SanYuanBuyState))
        player.setOfferVisitCount(player.getOfferVisitCount() + 1);
    if (player.isYinDaoRunning()) return;
    newcomerOffer_ = player.getSceneVisitCount() > 4 && !Store::getBool(DataSave_XinRenTeHuiState);
    packOffer_ = !newcomerOffer_ && player.getOfferVisitCount() >= 4;
}

bool MainForm::showNewAddLiBao() {
    if (!offerDue() || Player::get().isYinDaoRunning() || !TovSDK::get().canPayEstimate()) return false;
    if (newcomerOffer_) {
        Player::get().setSceneVisitCount(0);
        return UIFactory::open(W::NewAddOpenLiBaoForm, {1});
    }
    Player::get().setOfferVisitCount(0);
    return showPackOffer();
}

bool MainForm::showPackOffer() {
    struct Offer {
        W window;
        int pack;
    };
    std::vector<Offer> offers;
    if (!Store::getBool(DataSave_YiYuanBuyState)) offers.push_back({W::NewAddOpenLiBaoForm, 2});
    if (!Store::getBool(DataSave_SanYuanBuyState)) offers.push_back({W::NewAddOpenLiBaoForm, 3});
    constexpr int springFestival = 1;
    for (int pack = 1; pack <= 2 && TovSDK::get().isHuoDongTime(springFestival); ++pack)
        if (Player::get().getChunJie2021TeHuiState(pack) == 0)
            offers.insert(offers.end(), 3, {W::ChunJie2021TeHuiForm, pack});
    for (int pack = 1; pack <= 3; ++pack) offers.push_back({W::PeiYuOpenLiBaoForm, pack});
    const bool christmas = !Store::getBool(DataSave_SD2021NewDressHaveBuy);
    if (christmas) offers.push_back({W::SD2021PurchaseForm, 0});

    Offer drawn = offers[static_cast<std::size_t>(std::rand()) % offers.size()];
    if (christmas && std::rand() % 100 < 30) drawn = offers.back();
    return UIFactory::open(drawn.window, {drawn.pack});
}

// --- the photo ---

void MainForm::showCameraPicLayout() { UIFactory::open(W::CameraForm); }

RenderTarget* MainForm::takePhoto() {
    RenderTarget* photo = RenderTarget::create(Director::windowSize());
    for (Node* part : photoParts()) photo->draw(part);
    return photo;
}
