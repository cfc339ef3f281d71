#include "ui/PopupForm.h"

#include "app/SceneManager.h"
#include "app/SoundManage.h"
#include "platform/TovSDK.h"
#include "ui/Announcer.h"

void PopupForm::dismiss() {
    close([ad = ad_] {
        if (ad) TovSDK::get().showInterstitialAd(ad);
        Announcer::next();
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
