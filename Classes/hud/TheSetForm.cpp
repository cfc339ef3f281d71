/*
 * Shows the sound switches and those buttons that suit the edition the game was built for. The
 * switches keep no state here: a tap changes `SoundManage`, and the pictures are then set again
 * from what it reports. `showButtons()` first decides what is visible and then spaces out what is
 * left. Rating and code entry lead to another window, and this one closes behind them.
 */
#include "hud/TheSetForm.h"

#include "data/MessageId.h"
#include "data/SaveKeys.h"
#include "platform/TovSDK.h"
#include "store/Store.h"
#include "ui/NativeAd.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/frame/SoundManage.h"

using namespace eng;
using W = WINDOW_ID;

bool TheSetForm::init() {
    if (!Form::init() || !load("form/set.csb")) return false;
    showTitle(1);
    NativeAd::show(this, content(), "make");

    // Each switch is two pictures: the one that is seen says what is, and turns it over.
    SoundManage& sound = SoundManage::get();
    // Serves both switches through a pointer to the setter. `set` and `on` are copied into the
    // handler, since they are gone once `turn` returns.
    const auto turn = [this, &sound](const char* picture, void (SoundManage::*set)(bool), bool on) {
        onClick(picture, [this, &sound, set, on] {
            (sound.*set)(on);
            refreshMusicAndEffect();
        });
    };
    turn("Image_musicOn", &SoundManage::setMusicOn, true);
    turn("Image_musicOff", &SoundManage::setMusicOn, false);
    turn("Image_effectOn", &SoundManage::setSoundOn, true);
    turn("Image_effectOff", &SoundManage::setSoundOn, false);
    refreshMusicAndEffect();

    showButtons();
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}

void TheSetForm::refreshMusicAndEffect() {
    const SoundManage& sound = SoundManage::get();
    // The pictures are named after what a tap does: `Image_musicOn` is seen while the music is
    // off. The opposite conditions keep exactly one of each pair visible.
    node("Image_musicOn")->setVisible(!sound.isMusicOn());
    node("Image_musicOff")->setVisible(sound.isMusicOn());
    node("Image_effectOn")->setVisible(!sound.isSoundOn());
    node("Image_effectOff")->setVisible(sound.isSoundOn());
}

// --- what this edition offers ---

void TheSetForm::showButtons() {
    TovSDK& sdk = TovSDK::get();
    const bool ios = Edition::versionType == Edition::kDrelkIos, channel = Edition::isAndroidChannel();
    onClick("Btn_rate", [this] { leadTo(W::WuXingForm); })->setVisible(!channel);
    onClick("Btn_about", [] { TovSDK::get().onAboutCall(); })->setVisible(channel && sdk.canShowKeFu());
    onClick("Btn_duihuan", [this] { leadTo(W::DuiHuanForm); })->setVisible(channel);
    onClick("Btn_share", [this] { share(); })->setVisible(Edition::isStore() || (channel && sdk.canShowShareTip()));
    // The gems beside the share button are shown on Android channels only, and only until the key
    // says that the player has shared.
    const bool gems = channel && !Store::getBool(DataSave_HaveShareOnce);
    node("Image_zsh")->setVisible(gems);
    if (gems) node<Button>("Btn_share")->setTitleAt({-42, 4});  // beside them
    onClick("Text_yinsi_1", [] { TovSDK::get().showPrivacyPolicyDetail(); })->setVisible(ios);
    onClick("Text_yinsi_2", [] { TovSDK::get().showUserProtocolDetail(); })->setVisible(ios);

    // Those that are left stand around the middle of their place.
    std::vector<Node*> shown;
    Node* place = node("Node_buttons");
    // Has to run after the visibility is set above, because a hidden child gets no place in the
    // row.
    for (const auto& button : place->children())
        if (button->visible()) shown.push_back(button);
    constexpr float step = 88;
    // Centres the row on 0: three buttons stand at 88, 0 and -88, four at 132, 44, -44 and -132.
    float y = step * static_cast<float>(shown.size() - 1) / 2;
    for (Node* button : shown) {
        button->setY(y);
        y -= step;
    }
}

void TheSetForm::leadTo(W window) {
    UIFactory::open(window);
    dismiss();
}

void TheSetForm::share() {
    TovSDK::get().share(Tell::message(msg::sharedText));
    // In other editions sharing brings no gems, and the window stays open.
    if (!Edition::isChannel()) return;
    constexpr int gems = 5;
    // Passes the same key that `showButtons()` reads to decide whether the gems are still shown.
    Rewards::showForSharing(DataSave_HaveShareOnce, gems, whileHere([this] { dismiss(); }));
}
