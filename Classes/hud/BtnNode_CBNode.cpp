/*
 * Binds the buttons of the bottom group, decides by room which of them show, and slides the whole
 * group away and back. Taps that open a window go through `hud_`, while seeds, shop, video and
 * game centre have calls of their own. Whether the scenes are open is asked in one place,
 * scenesOpen, which accepts either the level or a saved flag; the lock, the video offer and the
 * video's reward all follow from it. A timed red dot on the scenes button starts again whenever
 * that window is opened.
 */
#include "hud/BtnNode_CBNode.h"

#include "action/Action.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "garden/LandControlForm.h"
#include "hud/ControlMenuForm.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/UIManager.h"
#include "ui/Video.h"

using namespace eng;

BtnNode_CBNode::BtnNode_CBNode(ControlMenuForm* hud) : ControlBtnBaseNode(hud, "BtnNode_CB", {800, 0}, 0.01f) {}

bool BtnNode_CBNode::init() {
    if (!ControlBtnBaseNode::init()) return false;
    // The one button of this group that passes true, so it can be tapped while the guide runs; the
    // others wait for its end.
    hud_->onButton(hud_->node<Widget>("Btn_plant"), [this] { openSeeds(); }, true);
    hud_->onButton(hud_->node<Widget>("Btn_hecheng"), [this] {
        // openWindow gives null when no window came up, and then nothing is reported.
        if (hud_->openWindow("Btn_hecheng")) report(moment::synthesisFromHud);
    });
    hud_->onButton(hud_->node<Widget>("Btn_peiyu"), [this] {
        report(moment::breedingTried);  // counts who wants to, too
        hud_->openWindow("Btn_peiyu");
    });
    hud_->onButton(hud_->node<Widget>("Btn_shop"), [] {
        MainForm* form = MainForm::current();
        if (!form) return;
        form->showShopForm(EUIShopType::seeds);
        report(moment::shopButton);
    });
    hud_->onButton(hud_->node<Widget>("Btn_scenebg"), [this] {
        // The visit starts the wait anew: both dots go out now and come back after the delay.
        if (hud_->openWindow("Btn_scenebg")) showSceneSelRedDot();
    });
    hud_->onButton(hud_->node<Widget>("Text_sceneVideoOpen"), [this] { watchToUnlockScenes(); });
    hud_->onButton(hud_->node<Widget>("Btn_gameCenter"), [] { TovSDK::get().showGengDuoJingCai(); });

    for (const char* name : {"Btn_hecheng", "Btn_peiyu", "Btn_plant"}) setShown(name, inGarden());
    for (const char* name : {"Btn_clothShop", "Btn_manghe"}) setShown(name, inDressRoom());
    const bool moreGames = !inDressRoom() && TovSDK::get().shouldShowGengDuoJingCai();
    // These two take turns, so exactly one of them is visible. In the dress room it is Btn_niudan,
    // which refreshTongXingBtnShow also places.
    setShown("Btn_gameCenter", moreGames);
    setShown("Btn_niudan", !moreGames);
    refreshTongXingBtnShow();
    // While the guide runs, the wait starts from onGuidCompleteCall instead.
    if (!Player::get().isYinDaoRunning()) showSceneSelRedDot();
    return true;
}

void BtnNode_CBNode::refreshTongXingBtnShow() {
    const bool shown = inDressRoom() && Player::get().isPassOpen();
    setShown("Btn_tongxing", shown);
    if (!inDressRoom()) return;
    const float first = hud_->node("Btn_clothShop")->x(), last = hud_->node("Btn_tongxing")->x();
    // The two ends stay where they are, so this can run again without drift. With ends at 0 and
    // 600 and the pass shown, the step is 150 and the inner buttons stand at 150, 300 and 450.
    // Without it the step is 200, and Btn_niudan lands at 600, the place that the pass left free.
    const float step = (last - first) / (shown ? 4 : 3);
    hud_->node("Btn_manghe")->setX(first + step);
    for (const char* name : {"Btn_busiCent", "Scrol_busiCent"}) hud_->node(name)->setX(first + 2 * step);
    hud_->node("Btn_niudan")->setX(first + 3 * step);
}

// --- room for the garden's seeds ---

void BtnNode_CBNode::hideCBNode() {
    hud_->hideAllScrol();
    // A slide still under way must end first, or two moves would pull the group to different
    // places.
    group_->stopActions();
    group_->run(act::moveTo(0.3f, {place_.x, -500}));
}

void BtnNode_CBNode::showCBNode() {
    group_->stopActions();
    // Moves to the fixed place and not by a distance, so it ends right even when the hiding was
    // cut short.
    group_->run(act::moveTo(0.3f, place_));
}

void BtnNode_CBNode::openSeeds() {
    if (auto* garden = UIManager::find<LandControlForm>()) garden->showPlantList();
}

// --- scenes: from level 4 on, or for a video ---

static bool scenesOpen() { return Player::get().getPlayerLv() >= 4 || Store::getBool(HavePlayVideoUnlockScene); }

void BtnNode_CBNode::refreshBtnShowOnLvUp() {
    const bool unlocked = scenesOpen();
    const bool offersVideo = !unlocked && Video::ready(video::openScenes);
    Node* offer = hud_->node("Text_sceneVideoOpen");
    // Has to come before setVisible below: the old visibility tells whether the offer is new, so
    // it is reported when it appears and not at each refresh.
    if (offersVideo && !offer->visible()) report(moment::openScenesOffered);
    setLocked("Btn_scenebg", "Text_sceneGrayInfo", !unlocked);
    // setLocked has just shown this text; the video offer takes its place, while the button itself
    // stays disabled.
    if (offersVideo) setShown("Text_sceneGrayInfo", false);
    offer->setVisible(offersVideo);
    hud_->refreshNewTag("Btn_scenebg", unlocked);
}

void BtnNode_CBNode::watchToUnlockScenes() {
    constexpr int fromBothRooms = 1;
    report(moment::openScenesVideo);
    const auto unlock = [] {
        report(moment::openScenesWatched);
        if (scenesOpen()) return Video::payGems();  // she has reached the level meanwhile
        // Set before the refresh below, which asks scenesOpen again and would otherwise keep the
        // lock.
        Store::setBool(HavePlayVideoUnlockScene, true);
        Store::flush();
        // The callback captures nothing of this group and looks for the HUD that stands when the
        // video has ended.
        if (Hud* hud = Hud::current()) hud->refreshBtnShowOnLvUp();
    };
    Video::play({video::openScenes, 1, {fromBothRooms}}, this, unlock, {}, {}, {Video::Say::toast});
}

/// In five minutes, for whoever knows the scenes already: time for another one.
void BtnNode_CBNode::showSceneSelRedDot() {
    setDot("Btn_busiCent", false);
    delayDot(dot("Btn_scenebg"), [this] {
        // Asked when the time is up and not when the wait begins, so a flag saved in between
        // counts.
        if (!Store::getBool(DataSave_ControlBtnHaveOpenOnce_Scene)) return;
        setDot("Btn_scenebg", true);
        setDot("Btn_busiCent", true);
    });
}
