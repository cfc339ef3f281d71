/*
 * Finds the main form that is up by the scene manager's form id and hangs windows on its two
 * layers. `initLayers` fetches these from the layout; before that they are null, so `attach`
 * refuses and a layer counts as empty.
 */
#include "ui/MainForm.h"

#include <algorithm>

#include "basics/TovLayout.h"
#include "draw/RenderTarget.h"
#include "scene/Director.h"
#include "ui/UIFactory.h"
#include "ui/frame/SceneManager.h"

using namespace eng;
using W = WINDOW_ID;

MainForm* MainForm::current() {
    switch (SceneManager::get().curGameFormId) {
        // The id alone doesn't prove that the window is there: if none is found, the cast gives
        // null as well.
        case EGameFormId::garden: return dynamic_cast<MainForm*>(UIManager::findForm(W::LandControlForm));
        case EGameFormId::dressRoom: return dynamic_cast<MainForm*>(UIManager::findForm(W::DressForm));
        default: return nullptr;
    }
}

// --- layers ---

bool MainForm::layerEmpty(Layer layer) const { return !layers_[layer] || layers_[layer]->childCount() == 0; }

// Stricter than asking whether the layers are empty: hidden windows and nodes that are no `Form`
// don't count.
bool MainForm::hasWindow() const {
    return std::ranges::any_of(layers_, [](const Node* layer) {
        return layer && std::ranges::any_of(layer->children(),
                                            [](Node* node) { return node->visible() && dynamic_cast<Form*>(node); });
    });
}

bool MainForm::attach(Form* window, Place place) {
    if (!window || !layers_[place.layer]) return false;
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

// Needs the loaded layout, since the layers are looked up by name. The toasts hang on the root,
// outside both layers, so they never make `layersEmpty` false or count in `hasWindow`.
void MainForm::initLayers() {
    layers_[lower] = node("secondBaseNode");
    layers_[upper] = node("thirdBaseNode");
    for (Node* layer : layers_) TovLayout::setRelativePos(layer, TovAlignment::bottomLeft);
    if (Form* toasts = UIFactory::show(W::TipMoveUpForm)) root()->addChild(toasts, 10);
}

// --- the photo ---

void MainForm::showCameraPicLayout() { UIFactory::open(W::CameraForm); }

RenderTarget* MainForm::takePhoto() {
    RenderTarget* photo = RenderTarget::create(Director::windowSize());
    // Later parts are painted over earlier ones, so the order of `photoParts` decides what is in
    // front.
    for (Node* part : photoParts()) photo->draw(part);
    return photo;
}
