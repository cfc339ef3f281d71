#include "hud/GiftBox.h"

#include "SceneManager.h"
#include "action/Action.h"
#include "anim/Skeleton.h"
#include "data/Edition.h"
#include "hud/BtnNode_CTNode.h"
#include "hud/ControlMenuForm.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/rewards/TipDoubleVideoForm.h"

using namespace eng;

static constexpr int boxVideo = 1003, again = 1039, gems = 5;

GiftBox::GiftBox(ControlMenuForm* hud, Panel* panel) : hud_(hud), panel_(panel) {
    hud->onButton(panel, [this] { offer(); });
    hide();
}

void GiftBox::pass() {
    if (!UIManager::findForm(WINDOW_ID::LandForm)) return;
    hide();
    panel_->stopActions();
    const auto comeAgain = [this](float seconds) {
        return act::sequence(act::delay(seconds), act::call([this] { pass(); }));
    };
    if (SceneManager::get().getBoxTimeUpdateNum() < 50) {
        panel_->run(comeAgain(20));
        return;
    }
    appear();
    panel_->run(act::sequence(act::delay(20), act::call([this] { hide(); }), comeAgain(10)));
}

void GiftBox::appear() {
    const std::string folder = Edition::chinese ? "res/spine/box/cn/" : "res/spine/box/";
    Skeleton* box = Skeleton::create(folder + "ui.json", folder + "ui.atlas");
    box->play("liwuhe_chuxian", false);
    box->queue("liwuhe_stand", true);
    box->onEvent([this](const std::string& event) {
        if (event == "event") panel_->setTouchEnabled(true);
    });
    box->setPosition(panel_->size().width / 2, panel_->size().height / 2);
    panel_->addChild(box);
    panel_->setVisible(true);
    const bool video = Video::ready(boxVideo);
    game_ = ++boxes_ % 3 == 0 || !video;
    if (video) TovSDK::get().StatisticsCustomEventADJust(1004);
}

void GiftBox::hide() {
    panel_->setVisible(false);
    panel_->removeAllChildren();
    panel_->setTouchEnabled(false);
}

void GiftBox::offer() {
    if (game_)
        Tell::askMini(Tell::message(101066), [this] { play(); });
    else
        Tell::askVideo(Tell::message(101065), [this] { watch(); });
}

void GiftBox::taken() {
    hide();
    SceneManager::get().setBoxTimeUpdateNum(0);
}

void GiftBox::play() {
    taken();
    SceneManager::get().gotoMinigame();
}

void GiftBox::watch() {
    taken();
    Player::get().setBoxVideoWaiting(true);
    TovSDK::get().StatisticsCustomEventADJust(1008);
    TovSDK::get().ShowUmEvent(1060);
    Video::play(
        boxVideo, hud_, [this] { pay(); }, [] { Tell::inform(101009); });
}

void GiftBox::pay() {
    TovSDK::get().StatisticsCustomEventADJust(1050);
    Earn::gems(gems);
    hud_->showAddZuanShiForm(gems, panel_->worldBounds().middle());
    auto* more = UIFactory::show<TipDoubleVideoForm>(again);
    if (!more) return;
    more->setRewardTypeAndCount(static_cast<int>(Money::gems), gems);
    more->showTipDoubleVideoForm();
}
