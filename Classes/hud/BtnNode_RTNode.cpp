/*
 * Leads from one room to the other and marks what waits in the top right group. init chooses the
 * buttons by room, and both room buttons hand over to SceneManager after telling Player what it
 * needs to know. The dots are worked out anew from Player, the clock and the event classes at each
 * refresh, so nothing has to be kept in step here.
 */
#include "hud/BtnNode_RTNode.h"

#include "garden/LandControlForm.h"
#include "hud/ControlMenuForm.h"
#include "player/EventCenterMgr.h"
#include "player/EventRenWuDays.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "ui/UIManager.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/TimeManager.h"

using namespace eng;

BtnNode_RTNode::BtnNode_RTNode(ControlMenuForm* hud) : ControlBtnBaseNode(hud, "BtnNode_RT", {0, 1200}, 0.3f) {}

bool BtnNode_RTNode::init() {
    if (!ControlBtnBaseNode::init()) return false;
    const Player& player = Player::get();
    // Settled once, when the HUD is made: during the guide the garden button can be tapped only if
    // getYinDaoDressId is 0.
    const bool guideNeedsGarden = player.isYinDaoRunning() && player.getYinDaoDressId() == 0;
    hud_->onButton(
        hud_->node<Widget>("Btn_land"),
        [] {
            // Asked again at the tap, because the same button serves after the guide, when there
            // is no step to report.
            if (Player::get().isYinDaoRunning()) Player::get().onGuideStep(GuideStep::leftForGarden);
            SceneManager::get().switchTo(EGameFormId::garden);
        },
        guideNeedsGarden);
    hud_->onButton(hud_->node<Widget>("Btn_dress"), [] {
        // Cleared before the switch, so that the dress room does not find an id left from earlier.
        Player::get().setNewDressIdToShow(0);
        SceneManager::get().switchTo(EGameFormId::dressRoom);
    });
    hud_->onButton(hud_->node<Widget>("Btn_lucky"), [this] { openLucky(); });
    setShown("Btn_land", inDressRoom());
    setShown("Btn_dress", inGarden());
    setShown("Btn_lucky", inGarden());
    refreshSeasonBtns();
    observe(Notice_DressClothNumChange, [this](const std::string&) { refreshDressDot(); });
    return true;
}

void BtnNode_RTNode::refreshSeasonBtns() { setShown("Btn_sd2021_ye", inGarden() && EventCenterMgr::isInSD2021Time()); }

void BtnNode_RTNode::openLucky() {
    if (!hud_->openWindow("Btn_lucky")) return;
    // Reached only when the window is open; otherwise the seeds stay as they are.
    if (auto* garden = UIManager::find<LandControlForm>()) garden->hidePlantList();
}

// --- red dots ---

void BtnNode_RTNode::refreshDotVisible() {
    refreshDressDot();
    refreshLuckyDot();
    refreshSurpiseDot();
}

void BtnNode_RTNode::refreshDressDot() { setDot("Btn_dress", Player::get().getNewDressNum() > 0); }

void BtnNode_RTNode::refreshLuckyDot() {
    const Player& player = Player::get();
    // The time is a text, hence the comparison with "0". Either reason is enough: with the free
    // spin used, the dot still shows at 19 videos and goes at 20.
    setDot("Btn_lucky", player.getLuckyLastFreeTime() == "0" || player.getLuckyVideoCount() < 20);
}

void BtnNode_RTNode::refreshSurpiseDot() {
    TimeManager* clock = SceneManager::get().getTimeManager();
    // Without a clock its tasks count as not open, and signing and gem videos still decide.
    setDot("Btn_surprise",
           (clock && clock->onLineTasks().anyOpen()) || EventSignDays().canSign() || EventGemVideos().anyOpen());
}
