/*
 * Shows a loading sign with moving dots for three seconds, then switches to the mini-game scene.
 * init() starts two clocks: a tick every 0.2 seconds, which preloads sounds and moves the dots,
 * and one delayed call that ends it all. The banner is hidden while the layer is on screen.
 */
#include "minigames/MiniLoadingLayer.h"

#include <cmath>

#include "action/Action.h"
#include "data/Edition.h"
#include "minigames/MiniGTools.h"
#include "minigames/MiniGame.h"
#include "platform/TovSDK.h"
#include "scene/Director.h"

using namespace eng;

bool MiniLoadingLayer::init() {
    if (!Layer::init()) return false;
    load("Mini_UI_Loading.json");
    fill("Image_Bg");
    makeRoomForAd();
    for (int i = 1; i <= 3; ++i) {
        dots_.push_back(node("Image_Loading_Dot" + std::to_string(i)));
        dots_.back()->setVisible(false);
    }
    every(0.2f, "tick", [this](float) { tick(); });
    run(act::sequence(act::delay(3), act::call([this] { onFinishLoadingCallbakc(); })));
    return true;
}

void MiniLoadingLayer::makeRoomForAd() {
    Node* sign = node("Image_Loading");
    if (Edition::isAndroidChannel()) {
        // Without an ad the sign stays where the layout put it.
        if (!TovSDK::get().HaveNativeAd("loading")) return;
        constexpr float wide = 560, high = 400;
        TovSDK::get().showNativeWithRect("loading", {std::floor((width() - wide) / 2), 20, wide, high});
        sign->setPosition(width() / 2, height() / 4);
    } else {
        sign->setPosition(middle());
    }
}

void MiniLoadingLayer::onEnter() {
    MiniGameScene::onEnter();
    TovSDK::get().hideBannerAD();
}

void MiniLoadingLayer::onExit() {
    MiniGameScene::onExit();
    TovSDK::get().showBannerAD("main");
}

// The games' sounds are read meanwhile, two at a time, so that a game begins without a hitch.
void MiniLoadingLayer::tick() {
    // Tick 0 loads ids 0 and 1, tick 1 loads 2 and 3; ids past EFFECT_GAMEOVER are skipped.
    for (const int id : {2 * ticks_, 2 * ticks_ + 1})
        if (id <= EFFECT_GAMEOVER) MiniGTools::getInstance().preloadEffect(static_cast<EFFECT_MUSIC>(id));
    // Runs 0, 1, 2, 3 and again 0, so the first tick shows no dot.
    const int shown = ticks_++ % 4;
    for (int i = 0; i < 3; ++i) dots_[static_cast<size_t>(i)]->setVisible(i < shown);
}

void MiniLoadingLayer::onFinishLoadingCallbakc() {
    unschedule("tick");
    MiniGTools::getInstance().hideNativeAd();
    Director::replace(MiniGame::createScene());
}
