/*
 * Gives the mini-game screens their common frame: the scene around the layer, keyboard input
 * between enter and exit, and helpers that fit layout nodes to the window. `load` has to come
 * first, since `node` and `fill` search the root that it sets. A released back key passes the
 * checks of `Haste` before it reaches the derived class's `onBack`.
 */
#include "minigames/MiniGameScene.h"

#include <utility>

#include "basics/TovLayout.h"
#include "minigames/MiniGTools.h"
#include "scene/Director.h"
#include "ui/Layout.h"

using namespace eng;

float MiniGameScene::width() { return Director::windowSize().width; }
float MiniGameScene::height() { return Director::windowSize().height; }

Scene* MiniGameScene::sceneWith(Layer* layer) {
    Scene* scene = Scene::create();
    if (layer) scene->addChild(layer);
    return scene;
}

void MiniGameScene::onEnter() {
    setKeyboard(true);
    MiniGameSheet::onEnter();
}

void MiniGameScene::onExit() {
    setKeyboard(false);
    Haste::hasClosed();
}

void MiniGameScene::onKeyReleased(Key key) {
    if (!Haste::keyCounts() || key != Key::back || !Haste::mayLeave()) return;
    Haste::hasClosed();
    onBack();
}

void MiniGameScene::load(const std::string& layout) {
    root_ = Layout::load(MiniGTools::path(layout));
    addChild(root_, 0);
    if (Node* top = root_->maybe("Panel_Top")) top->setPosition(0, height() - top->size().height);
    for (const char* name : {"Image_Bar", "Img_Bar_Bg"})
        if (auto* bar = root_->maybe<ImageView>(name)) goAcross(bar);
}

// The front child inherits the picture's scale: at 1.25 it gets 0.8, and the two multiply to 1.
void MiniGameScene::fill(std::string_view picture) const {
    auto* view = node<ImageView>(picture);
    view->setPosition(middle());
    TovLayout::fillScreen(view);
    // What stands before it once keeps its size.
    if (Node* front = view->maybeChild("Image_front")) front->setScale(1 / view->scale());
}

void MiniGameScene::goAcross(ImageView* picture) {
    // Centres the picture whatever its anchor. With anchor 0, width 600 and a window of 720, x is
    // 360 - 300 = 60, leaving 60 on both sides.
    picture->setX(width() / 2 + (picture->anchor().x - 0.5f) * picture->size().width);
    TovLayout::continueSideways(picture);
}

// Counts on an anchor in the middle: 80 wide with margin 10 in a window of 720 gives x 670, so the
// right edge is at 710.
void MiniGameScene::toTheRight(Node* node, float margin) { node->setX(width() - node->size().width / 2 - margin); }

void MiniGameScene::onClick(Widget* widget, std::function<void()> call) {
    widget->setTouchEnabled(true);
    widget->setTouchShouldScale(true);
    widget->onClick([call = std::move(call)](Widget*) {
        MiniGTools::getInstance().playEffect(EFFECT_BUTTON);
        call();
    });
}
