#include "ui/PopupForm.h"

#include <algorithm>

#include "app/SceneManager.h"
#include "app/SoundManage.h"
#include "platform/TovSDK.h"

bool PopupForm::onKeyBackPressedCall() {
    const auto part = std::ranges::find_if(over_, &eng::Node::seen);
    part == over_.end() ? dismiss() : (*part)->setVisible(false);
    return true;
}

void PopupForm::layOver(std::initializer_list<eng::Node*> parts) {
    over_ = parts;
    for (eng::Node* part : parts) part->setVisible(false);
}

void PopupForm::dismiss() {
    close([ad = ad_] {
        if (ad) TovSDK::get().showInterstitialAd(ad);
    });
}

bool PopupForm::load(const std::string& path) { return load(path, RES_SOUND_ID::popup_common); }

bool PopupForm::load(const std::string& path, RES_SOUND_ID sound) {
    SoundManage::get().playSound(sound);
    return Form::load(path);
}

void PopupForm::showTitle(int banner) {
    SceneManager::get().addTitleBgAnim(node("TitleBgAnimNode"), banner);
    openFormScaleNode(node("Image_title"), 0.5f);
}
