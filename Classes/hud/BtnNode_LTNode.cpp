/*
 * Shows the level and looks after tasks, events, achievements and the camera. Notices from the
 * player each recompute one part, and refreshDotVisible recomputes the dots that follow from saved
 * state, while the camera's dot comes by a timer. Dots behind a drawer are repeated on the button
 * that opens it, so a change to one of them has to be followed by a refresh of the other. The
 * guide holds back the camera's wait and the test button until onGuidCompleteCall.
 */
#include "hud/BtnNode_LTNode.h"

#include <algorithm>

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "hud/ControlMenuForm.h"
#include "platform/TovSDK.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "ui/MainForm.h"
#include "ui/UIFactory.h"
#include "ui/frame/TimeManager.h"

using namespace eng;

BtnNode_LTNode::BtnNode_LTNode(ControlMenuForm* hud) : ControlBtnBaseNode(hud, "BtnNode_LT", {0, 1200}, 0.3f) {}

bool BtnNode_LTNode::init() {
    if (!ControlBtnBaseNode::init()) return false;
    hud_->onButton(hud_->node<Widget>("Btn_renwu"), [this] { openTasks(); });
    hud_->onButton(hud_->node<Widget>("Btn_camera"), [this] {
        if (MainForm* form = MainForm::current()) form->showCameraPicLayout();
        // Puts the dot out and starts the wait again at each tap.
        showCameraRedDot();
    });
    hud_->onButton(hud_->node<Widget>("Btn_ws2021"), [this] { openHalloween(); });
    hud_->onButton(hud_->node<Widget>("Btn_test"), [this] {
        // Goes away at the tap, whether or not the window opens.
        setShown("Btn_test", false);
        hud_->openWindow("Btn_test");
    });
    observe(Notice_Player_LvExp_Change, [this](const std::string&) { refreshLevel(); });
    observe(Notice_RenWuChange, [this](const std::string&) { refreshRenWuDot(); });
    observe(Notice_AchiveChange, [this](const std::string&) { refreshAhiveDot(); });
    refreshLevel();
    refreshSeasonBtns();
    const bool guideRuns = Player::get().isYinDaoRunning();
    setShown("Btn_test", TovSDK::get().testMode && !guideRuns);
    if (!guideRuns) showCameraRedDot();
    return true;
}

void BtnNode_LTNode::onGuidCompleteCall() {
    showCameraRedDot();
    setShown("Btn_test", TovSDK::get().testMode);
}

/// The disc behind the level fills up with exp.
void BtnNode_LTNode::refreshLevel() {
    const Player& player = Player::get();
    const LevelData* row = player.getLevelDataList().getLevelDataByID(player.getPlayerLv());
    // A missing row, or one that asks for no exp, counts as full; the test also keeps the division
    // from a zero. With 30 exp of 120 the share is 0.25.
    const float share =
        row && row->exp > 0 ? static_cast<float>(player.getPlayerExp()) / static_cast<float>(row->exp) : 1;
    Node* disc = hud_->node("EXPNode", group_);
    // The height is worked out from the width, which never changes here; taken from the old height
    // it would shrink with each call. A width of 80 and a share of 0.25 give a height of 20. The
    // limit of 1 keeps surplus exp from stretching the disc.
    disc->setSize({disc->size().width, disc->size().width * std::min(share, 1.0f)});
    hud_->node<Text>("Text_Lv", group_)->setText(player.getPlayerLv());
}

static bool achievementsOpen() { return Player::get().getPlayerLv() >= 3; }

void BtnNode_LTNode::refreshBtnShowOnLvUp() {
    setLocked("Btn_achive", "Text_achiveGrayInfo", !achievementsOpen());
    // This dot depends on the level too: an achievement reached at level 2 gets its dot when level
    // 3 opens the button.
    refreshAhiveDot();
    hud_->refreshNewTag("Btn_achive", achievementsOpen());
    // No level is needed here, so the tag depends on the saved first use alone.
    hud_->refreshNewTag("Btn_collecte", true);
}

// --- windows ---

void BtnNode_LTNode::openTasks() {
    // Set before the refresh, which reads it and ends the shaking. The dot itself stays as long as
    // a reward waits.
    Player::get().setRenWuBtnOpened(true);
    refreshRenWuDot();
    hud_->openWindow("Btn_renwu");
}

void BtnNode_LTNode::openHalloween() {
    // Goes straight to the factory and not through openWindow, so a window that fails to open does
    // not shake the button.
    if (!UIFactory::open(WINDOW_ID::WS2021GameForm)) return;
    report(moment::halloween);
}

void BtnNode_LTNode::refreshSeasonBtns() {
    setShown("Btn_sd2021_huanle", EventCenterMgr::isInSD2021Time());
    Node* halloween = hud_->node("Btn_ws2021", group_);
    halloween->setVisible(EventCenterMgr::isInWS2021Days() < 1);
    // The HUD's refreshData comes here repeatedly, so the pumpkin is made once and then found by
    // its name. While the button is hidden none is made.
    if (!halloween->visible() || halloween->maybeChild("pumpkin")) return;
    Skeleton* pumpkin = Skeleton::create("res/spine/ws2021/nangua.json", "res/spine/ws2021/nangua.atlas");
    pumpkin->setName("pumpkin");
    pumpkin->play(TovSDK::get().isCNLanguage() ? "idle02" : "idle01", true);
    pumpkin->setPosition(halloween->size().width / 2, halloween->size().height / 2);
    halloween->addChild(pumpkin);
}

// --- red dots ---

void BtnNode_LTNode::refreshDotVisible() {
    refreshEventCenterDot();
    refreshRenWuDot();
    refreshOnLineDot();
    refreshAhiveDot();
}

void BtnNode_LTNode::refreshEventCenterDot() { setDot("Btn_eventCent", !events().getActiveEventArr().empty()); }

/// Whether a row of this table is reached and its reward waits.
template <class Table>
static bool anyReached(const Table& table, int (Player::*state)(int) const) {
    // The table supplies the ids and the getter passed in supplies the state, so tasks and
    // achievements share this test. Only state 1 counts, and an empty table gives false.
    return std::ranges::any_of(table.rows(),
                               [state](const auto& row) { return (Player::get().*state)(row.first) == 1; });
}

void BtnNode_LTNode::refreshRenWuDot() {
    const Player& player = Player::get();
    const bool waits = anyReached(player.getRenWuDataList(), &Player::getRenWuGetState);
    setDot("Btn_renwu", waits);
    constexpr int taskShake = 1010;
    Node* button = hud_->node("Btn_renwu");
    // This runs at every task notice, so the old shake is ended first, or they would pile up. Its
    // tag leaves other actions of the button alone, and the rotation is reset because a shake cut
    // short leaves a tilt.
    button->stopAction(taskShake);
    button->setRotation(0);
    if (!waits || player.isRenWuBtnOpened()) return;
    Action* shake = act::sequence(act::rotateTo(0.1f, -5), act::rotateTo(0.1f, 5));
    // One round lasts 2.1 seconds: a rest of 1, five swings of 0.2 each, and 0.1 to stand upright
    // again.
    button->run(act::forever(act::sequence(act::delay(1), act::repeat(5, shake), act::rotateTo(0.1f, 0))), taskShake);
}

void BtnNode_LTNode::refreshOnLineDot() {
    // Read once, so all rows are held against the same time. With 600 seconds played, an untaken
    // row of 300 waits and a row of 900 does not yet.
    const int seconds = TimeManager::playedToday();
    const bool waits = std::ranges::any_of(Player::get().getOnLineDataList().rows(), [seconds](const auto& row) {
        return seconds >= row.second.time && !Player::get().isOnLineRewardTaken(row.first);
    });
    setDot("Btn_onLine", waits);
    // The drawer's button carries the same dot, so the reward is noticed while the drawer is shut.
    setDot("Btn_benifit", waits);
}

void BtnNode_LTNode::refreshAhiveDot() {
    const bool waits = anyReached(Player::get().getAchiveDataList(), &Player::getAchiveGetState);
    setDot("Btn_achive", waits && achievementsOpen());
    // Comes last, as it reads the dot that was just set.
    refreshControlDot();
}

void BtnNode_LTNode::showCameraRedDot() {
    // delayDot hides the camera's dot at once, so the refresh after this call takes it out of the
    // drawer's dot, and the one inside the callback brings it back.
    delayDot(dot("Btn_camera"), [this] {
        setDot("Btn_camera", true);
        refreshControlDot();
    });
    refreshControlDot();
}

void BtnNode_LTNode::refreshControlDot() {
    // Reads the two dots and not the state behind them, so both have to be up to date before this
    // is called.
    setDot("Btn_control", dot("Btn_achive")->visible() || dot("Btn_camera")->visible());
}
