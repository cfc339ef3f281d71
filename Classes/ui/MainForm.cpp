#include "ui/MainForm.h"

#include "SceneManager.h"
#include "TovLayout.h"
#include "ui/UIFactory.h"

using namespace eng;

MainForm* MainForm::current() {
    switch (SceneManager::get().curGameFormId) {
        case EGameFormId::garden: return dynamic_cast<MainForm*>(UIManager::findForm(WINDOW_ID::LandControlForm));
        case EGameFormId::dressRoom: return dynamic_cast<MainForm*>(UIManager::findForm(WINDOW_ID::DressForm));
        default: return nullptr;
    }
}

bool MainForm::layersEmpty() const {
    for (Node* layer : layers_)
        if (layer && layer->childCount() > 0) return false;
    return true;
}

bool MainForm::attach(Form* window, Layer layer, int z) {
    if (!window || !layers_[layer]) return false;
    layers_[layer]->addChild(window, z);
    return true;
}

bool MainForm::attachToCurrent(Form* window, Layer layer, int z) {
    MainForm* form = current();
    return form && form->attach(window, layer, z);
}

void MainForm::showShopForm(EUIShopType page) {
    attach(UIFactory::show(WINDOW_ID::ShopForm, {static_cast<int>(page)}), lower);
}

void MainForm::showShopSeedForm(int seedId) {
    attach(UIFactory::show(WINDOW_ID::ShopForm, {static_cast<int>(EUIShopType::seeds), seedId}), lower);
}

void MainForm::initLayers() {
    layers_[lower] = node("secondBaseNode");
    layers_[upper] = node("thirdBaseNode");
    for (Node* layer : layers_) TovLayout::setRelativePos(layer, TovAlignment::bottomLeft);
    if (Form* toasts = UIFactory::show(WINDOW_ID::TipMoveUpForm)) root()->addChild(toasts, 10);
}
