/*
 * Runs the common life of a popup: its sound on entering, parts laid over it, and its end. The
 * back key hides a part that is seen and only without one calls dismiss, which closes the form and
 * then shows the interstitial. Showing, hiding and new data are each reported to Haste.
 */
#include "ui/PopupForm.h"

#include <algorithm>
#include <utility>

#include "anim/Skeleton.h"
#include "platform/TovSDK.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

bool PopupForm::onKeyBackPressedCall() {
    const auto part = std::ranges::find_if(over_, &Node::seen);
    part == over_.end() ? dismiss() : hideOver(*part);
    return true;
}

void PopupForm::showNews() {
    refreshData();
    Haste::hasChanged();
}

void PopupForm::layOver(std::initializer_list<Node*> parts) {
    over_ = parts;
    for (Node* part : parts) part->setVisible(false);
}

void PopupForm::showOver(Node* part) {
    part->setVisible(true);
    Haste::hasChanged();
}

void PopupForm::hideOver(Node* part) {
    // A part that is hidden already must not be reported to Haste as closed again.
    if (!part->visible()) return;
    Haste::uncovers(part);
    part->setVisible(false);
    Haste::hasClosed();
}

void PopupForm::dismiss() {
    close([ad = ad_] {
        if (ad) TovSDK::get().showInterstitialAd(ad);
    });
}

bool PopupForm::load(const std::string& path) { return load(path, RES_SOUND_ID::popup_common); }

bool PopupForm::load(const std::string& path, RES_SOUND_ID sound) {
    sound_ = sound;
    return Form::load(path);
}

void PopupForm::onEnter() {
    Form::onEnter();
    // The exchange empties sound_, so entering a second time is silent.
    if (const auto sound = std::exchange(sound_, {})) SoundManage::get().playSound(*sound);
}

void PopupForm::showTitle(int banner) {
    const char* const banners[] = {"shezhi", "gongxibiaoti", "shangdianbiaoti"};
    // banner has to be 1 to 3: 2 picks index 1, "gongxibiaoti".
    const std::string file = std::string("res/spine/biaoti/") + banners[banner - 1];
    Skeleton* title = Skeleton::create(file + ".json", file + ".atlas");
    title->play("idle", true);
    node("TitleBgAnimNode")->addChild(title);
    openFormScaleNode(node("Image_title"), 0.5f);
}
