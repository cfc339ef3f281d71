/*
 * Takes a picture of the scene, lets it shrink into a frame, and then saves or shares it. A tap
 * leaves its wish in `wish_`, and the way goes from onBtnClicked over the permission to fulfil,
 * then to the writing if there is no file yet, and ends in saved. Permission and writing both take
 * time, so the steps after them read `wish_` again instead of carrying it along. One file serves
 * the whole window, however often the buttons are tapped.
 */
#include "hud/CameraForm.h"

#include <algorithm>

#include "action/Action.h"
#include "data/MessageId.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "draw/RenderTarget.h"
#include "draw/Sprite.h"
#include "hud/PermissionTipForm.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "ui/MainForm.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

/// The edition's own, for the saved picture.
static std::string logo() {
    const std::string stores = Edition::chinese ? "gp_cn" : "gp_en";
    // Store editions choose by language, the others by their channel's art; "gp_en", for example,
    // ends in tag_gameLogo_gp_en.png.
    const std::string name = Edition::isStore() ? stores : std::string("drelk_") + Edition::channelArt();
    return "res/pic/common/gamelogo/tag_gameLogo_" + name + ".png";
}

bool CameraForm::init() {
    MainForm* scene = MainForm::current();
    if (!scene || !Form::init() || !load("form/camera.csb", RES_SOUND_ID::takepic_button)) return false;
    picture_ = SpriteFrame::create(scene->takePhoto()->copy());
    // In the frame whoever plays in English reads the game's English name, also where a channel's logo is Chinese.
    if (Edition::isChannel()) image("Image_logo_cn")->setPicture(logo());
    // One logo of the two remains. A channel's own went into Image_logo_cn, so it is seen only in
    // a Chinese edition.
    image(Edition::chinese ? "Image_logo_en" : "Image_logo_cn")->setVisible(false);
    onClick("Btn_save", [this] { onBtnClicked(Wish::save); }, 1);
    onClick("Btn_share", [this] { onBtnClicked(Wish::share); }, 1);
    onClick("Btn_close", [this] { dismiss(); });
    observe(Notice_RequestPermissionsSuc, [this](const std::string&) {
        after(0.1f, [this] {
            // Empty when the permission came before either button was tapped; then there is
            // nothing to go on with.
            if (wish_) fulfil(*wish_);
        });
    });
    showTextureByRender();
    return true;
}

void CameraForm::dismiss() {
    close([] { TovSDK::get().showInterstitialAd(ad::cameraCloses); });
}

/// The picture covers the screen and shrinks into its frame.
void CameraForm::showTextureByRender() {
    const Size screen = Director::windowSize(), frame = node("Panel_photo")->size();
    Sprite* cover = Sprite::create("res/pic/form/camera/cover.png");
    cover->setScale(frame.width / cover->size().width, frame.height / cover->size().height);
    MaskNode* framed = MaskNode::create(cover);
    node("Node_photo")->addChild(framed);

    // The larger ratio fills the frame, and the mask cuts off what stands over. A screen of 1000
    // by 2000 and a frame of 600 by 900 give 0.6 and 0.45; at 0.6 the picture is 600 by 1200, and
    // 300 of its height are hidden.
    const float scale = std::max(frame.width / screen.width, frame.height / screen.height);
    Sprite* shrinking = Sprite::create(picture_);
    shrinking->setPosition(screen.width / 2, screen.height / 2);
    // Added to the form and not to its content, which is hidden next and would hide the picture
    // with it.
    addChild(shrinking, 10);
    content()->setVisible(false);
    // The framed photo is in place, at the same scale, before the shrinking one is removed, so
    // there is no moment without a picture.
    shrinking->run(act::sequence(act::delay(0.5f), act::scaleTo(0.3f, scale), act::call([this, framed, scale] {
                                     Sprite* photo = Sprite::create(picture_);
                                     photo->setScale(scale);
                                     framed->addChild(photo);
                                     content()->setVisible(true);
                                 }),
                                 act::removeSelf()));
}

// --- saving and sharing ---

void CameraForm::onBtnClicked(Wish wish) {
    // Noted before the permission is asked for, since the notice that grants it reads the wish
    // from here.
    wish_ = wish;
    if (TovSDK::get().checkCanSaveImg())
        fulfil(wish);
    else
        UIFactory::open<PermissionTipForm>(PermissionTipForm::neverAsked);
}

void CameraForm::fulfil(Wish wish) {
    // Where sharing can't be offered, both buttons save.
    wish_ = TovSDK::get().canShowShareTip() ? wish : Wish::save;
    if (wish_ == Wish::save) TovSDK::get().showInterstitialAd(ad::photoSaved);
    // A second tap uses the file that is there. A tap during the writing starts nothing, but its
    // wish replaces the earlier one, and saved acts on that when the writing ends.
    if (!file_.empty()) return saved();
    if (!writing_) saveCapturePicture();
}

void CameraForm::saveCapturePicture() {
    const Size screen = Director::windowSize();
    Sprite* photo = Sprite::create(picture_);
    photo->setPosition(screen.width / 2, screen.height / 2);
    Sprite* mark = Sprite::create(logo());  // small: it is the player's picture
    mark->setScale(0.25f);
    // Anchored at its lower right corner, so the logo keeps 50 from both edges whatever its size.
    mark->setAnchor({1, 0});
    mark->setPosition(screen.width - 50, 50);
    RenderTarget* target = RenderTarget::create(screen);
    target->draw(photo);
    target->draw(mark);

    // The host is told by the name that it gave, also when the player has left meanwhile.
    const std::string name = TovSDK::get().getCaptureImgPath();
    // The writing may outlast the window, so the callback holds it weakly and has its own copy of
    // the name.
    writing_ = target->save(name, [window = Weak<CameraForm>(this), name](bool ok, const std::string&) {
        if (ok) TovSDK::get().FlushCapturePicture(name);
        if (!window) return;
        // Also cleared after a failure, with `file_` still empty, so the next tap tries again.
        window.get()->writing_ = false;
        if (!ok) return Tell::inform(msg::photoNotSaved);
        window.get()->file_ = name;
        window.get()->saved();
    });
    if (!writing_) Tell::inform(msg::photoNotSaved);
}

void CameraForm::saved() {
    // Where the phone can't share, a saved photo does for the day's task.
    if (wish_ == Wish::share || !TovSDK::get().canShowShareTip())
        Player::get().addRenWuCompletNum(RenWuData::sharePhoto);
    // Saving ends here; the sheet for sharing and its reward are for a share alone.
    if (wish_ == Wish::save) return Tell::inform(msg::photoSaved);
    TovSDK::get().shareToEmail(file_);
    constexpr int gems = 10;
    Rewards::showForSharing(HaveGetSharePicReward, gems);
}
