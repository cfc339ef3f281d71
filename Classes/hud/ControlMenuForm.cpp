/*
 * Builds the HUD and divides its work among four button groups. init aligns the layout, makes the
 * groups, binds the buttons that they left over, sets up the drawers, and after a delay refreshes
 * the dots and slides everything in. Each tap passes through onButton, which adds the sound and
 * the rules of the guide; from there most go to openWindow, which finds window, report and
 * first-use key in the button's table row. Calls from outside are handed to the group concerned or
 * to all in turn.
 */
#include "hud/ControlMenuForm.h"

#include <algorithm>

#include "action/Action.h"
#include "basics/TovLayout.h"
#include "data/Edition.h"
#include "data/Moment.h"
#include "hud/AddMoneyAnimNode.h"
#include "hud/BtnNode_CBNode.h"
#include "hud/BtnNode_CTNode.h"
#include "hud/BtnNode_LTNode.h"
#include "hud/BtnNode_RTNode.h"
#include "hud/GiftBox.h"
#include "hud/HudButton.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/GuideHand.h"
#include "ui/MainForm.h"
#include "ui/Rewards.h"
#include "ui/ScrollView.h"
#include "ui/UIFactory.h"
#include "ui/frame/SoundManage.h"

using namespace eng;
using W = WINDOW_ID;

ControlMenuForm::ControlMenuForm(float showDelay) : Hud(ID), showDelay_(showDelay) {}
ControlMenuForm::~ControlMenuForm() = default;

bool ControlMenuForm::init() {
    if (!Form::init() || !load("form/menu.csb")) return false;
    const std::pair<const char*, TovAlignment> places[] = {
        {"BtnNode_LT", TovAlignment::topLeft},   {"BtnNode_RT", TovAlignment::topRight},
        {"BtnNode_CT", TovAlignment::topCentre}, {"BtnNode_CB", TovAlignment::bottomCentre},
        {"Panel_Box", TovAlignment::topRight},   {"addMoneyNode", TovAlignment::centre}};
    // Must come before the groups are made, as each notes the place of its node in the
    // constructor.
    for (const auto& [name, alignment] : places) TovLayout::setRelativePos(node(name), alignment);
    sky_ = node("addMoneyNode");

    // The groups bind their own buttons as they are made, so they come before initButtons, which
    // takes only those without a handler.
    bottom_ = addGroup<BtnNode_CBNode>();
    topCentre_ = addGroup<BtnNode_CTNode>();
    topLeft_ = addGroup<BtnNode_LTNode>();
    topRight_ = addGroup<BtnNode_RTNode>();
    initButtons();
    initDrawers();
    giftBox_ = std::make_unique<GiftBox>(this, node<Panel>("Panel_Box"));
    if (!Player::get().isYinDaoRunning()) after(5, [this] { showBoxSelectBtn(); });

    observe(Notice_WuXing_Result_Suc, [this](const std::string&) { payRating(); });
    // Locks and tags are settled while the groups are still hidden, so the player does not see
    // them change.
    refreshBtnShowOnLvUp();
    // The groups become visible here for the first time, with their dots already set.
    after(showDelay_ + 0.1f, [this] {
        refreshDotVisible();  // the room's clock, which some ask, runs only now
        for (ControlBtnBaseNode* group : groups_) group->playShowAnim();
    });
    after(1, [] { TovSDK::get().checkPay(); });  // what the store owes the player comes by itself then
    return true;
}

template <class Group>
Group* ControlMenuForm::addGroup() {
    Group* group = makeWith<Group>(this);
    root()->addChild(group);
    groups_.push_back(group);
    return group;
}

// --- buttons ---

/// The groups have taken theirs already.
void ControlMenuForm::initButtons() {
    for (const HudButton& row : hudButtons) {
        auto* button = node<Widget>(row.name);
        // A handler set by a group stays. The capture refers to the row in the table and not to
        // the loop's variable, so it holds after the loop.
        if (!button->hasHandler()) onButton(button, [this, &row] { openWindow(row.name); });
        if (!row.newTag) continue;
        constexpr float beat = 0.3f;
        Node* tag = node(row.newTag);
        const float scale = tag->scale();
        // The tag beats from the start but unseen, so refreshNewTag has only to show it. The beat
        // goes by the layout's scale: 0.5 swings between 0.51 and 0.49.
        tag->setVisible(false);
        tag->run(act::forever(act::sequence(act::scaleTo(beat, scale * 1.02f), act::scaleTo(beat, scale * 0.98f))));
    }
}

void ControlMenuForm::onButton(Widget* button, std::function<void()> call, bool alsoInGuide) {
    const bool guideRuns = Player::get().isYinDaoRunning();
    // While the guide runs, only buttons with `alsoInGuide` react.
    button->setTouchEnabled(!guideRuns || alsoInGuide);
    button->setTouchShouldScale(true);
    // Those that react already are noted too; enabling them again at the end changes nothing.
    if (guideRuns) waiting_.push_back(button);
    button->onTouch([call = std::move(call)](Widget* sender, TouchPhase phase) {
        if (phase == TouchPhase::began) {
            SoundManage::get().playSound(RES_SOUND_ID::click_common);
            GuideHand::hide();
        } else if (phase == TouchPhase::cancelled) {
            // The finger slid off, so the guide still waits for this tap and the hand comes back.
            if (Player::get().isYinDaoRunning()) GuideHand::tap(sender->worldBounds().middle());
        } else if (phase == TouchPhase::ended) {
            // Done before the call, which may lead to another room; `sender` is not used after it.
            delayEnableWidget(sender);
            call();
        }
    });
}

Form* ControlMenuForm::openWindow(const char* name) {
    // The name has to be one of the table's, as the row is used at once.
    const HudButton& row = *HudButton::find(name);
    Form* window = UIFactory::open(row.window, {row.argument});
    if (!window) {
        constexpr int shaking = 77;
        Node* button = node(name);
        // Quick taps on a button that refuses don't lay a second shake over the first. The swing
        // ends at 0, so the button stands straight afterwards.
        if (!button->runsAction(shaking))
            button->run(act::sequence(act::rotateTo(0.05f, -8), act::rotateTo(0.1f, 8), act::rotateTo(0.1f, -5),
                                      act::rotateTo(0.05f, 0)),
                        shaking);
        return nullptr;
    }
    report(row.opened);
    // The first opening is saved, and the tag does not come back. A row with `usedKey` needs a
    // `newTag` as well, because the tag is looked up here.
    if (row.usedKey) {
        Store::setBool(row.usedKey, true);
        Store::flush();
        node(row.newTag)->setVisible(false);
    }
    return window;
}

// For rows that have both a tag and a key. The tag shows from the unlocking until the window is
// first opened.
void ControlMenuForm::refreshNewTag(const char* button, bool unlocked) {
    const HudButton& row = *HudButton::find(button);
    node(row.newTag)->setVisible(unlocked && !Store::getBool(row.usedKey));
}

void ControlMenuForm::pointAt(const char* button) {
    // Every group is asked, and the one whose node is the button's parent answers.
    for (const ControlBtnBaseNode* group : groups_) group->pointAt(node(button));
}

void ControlMenuForm::onGuidCompleteCall() {
    // The exchange empties the list before the loop, so a second call finds no buttons to enable.
    for (Widget* button : std::exchange(waiting_, {})) button->setTouchEnabled(true);
    for (ControlBtnBaseNode* group : groups_) group->onGuidCompleteCall();
}

// --- drawers ---

void ControlMenuForm::initDrawers() {
    struct Row {
        const char *button, *view;
        Vec2 side;
        const Moment& opened;
    };
    constexpr Row rows[] = {{"Btn_benifit", "Scrol_benifit", {-1, 0}, moment::benefitsDrawer},
                            {"Btn_control", "Scrol_control", {-1, 0}, moment::controlDrawer},
                            {"Btn_busiCent", "Scrol_busiCent", {0, -1}, moment::shopsDrawer}};
    // The handlers below keep references to their drawers. Without the room set aside, a growing
    // vector would move the drawers and leave those references dangling.
    drawers_.reserve(std::size(rows));
    for (const Row& row : rows) {
        HudDrawer& drawer = drawers_.emplace_back(node<ScrollView>(row.view), row.side);
        // `rows` ends with this function, but `opened` is bound to the moment itself, which lives
        // on.
        onButton(node<Widget>(row.button), [this, &drawer, &opened = row.opened] { toggleDrawer(drawer, opened); });
        if (row.view == std::string("Scrol_control")) drawer.setArrow(node<Button>(row.button));
    }
}

void ControlMenuForm::toggleDrawer(HudDrawer& drawer, const Moment& opened) {
    // Asked before hideAllScrol, which folds this drawer as well; asked afterwards, a tap on an
    // open drawer would open it again instead of closing it.
    const bool opens = !drawer.isOpen();
    hideAllScrol();
    if (!opens) return;
    drawer.open();
    if (MainForm* form = MainForm::current()) form->hideDressBtnNode();
    report(opened);
}

void ControlMenuForm::hideAllScrol() {
    for (HudDrawer& drawer : drawers_) drawer.fold();
}

bool ControlMenuForm::onKeyBackPressedCall() {
    // With a drawer open, the key folds it and true is returned; with none open, nothing changes
    // and the answer is false.
    if (std::ranges::none_of(drawers_, &HudDrawer::isOpen)) return false;
    hideAllScrol();
    return true;
}

// --- coins and gems ---

void ControlMenuForm::showAddJbForm(int, Vec2 from) { fly(Money::coins, from); }
// The amount is not used, as with the coins: a gain of 1 and one of 500 both send five pieces.
void ControlMenuForm::showAddZuanShiForm(int, Vec2 from) { fly(Money::gems, from); }

/// Five of them, one after the other. Who has no place of his own gives a point far to the left.
void ControlMenuForm::fly(Money money, Vec2 from) {
    // The number shows the new sum at once; the pieces that follow are for show and change no
    // amount.
    topCentre_->refreshMoney();
    // An x of -1000 or less means no place was given, and the pieces then start at the origin of
    // `sky_`, which init aligned to the centre. Other points are on the screen and are converted.
    const Vec2 start = from.x > -1000 ? sky_->toNode(from) : Vec2();
    // Worked out once for all five, from the icon's resting place, so a shake or slide does not
    // lead them astray.
    const Vec2 target = sky_->toNode(topCentre_->iconAt(money));
    for (int i = 0; i < 5; ++i) {
        auto* piece = makeWith<AddMoneyAnimNode>(money);
        piece->setPosition(start);
        sky_->addChild(piece);
        // They start at 0, 0.1, 0.2, 0.3 and 0.4 seconds. The timer belongs to the piece that it
        // starts.
        piece->after(static_cast<float>(i) * 0.1f, [piece, target] { piece->playAnim(target); });
    }
}

/// The player was at the store's page to rate the game.
void ControlMenuForm::payRating() {
    // Stands until the function ends, so the coins and the mark after them both fall within it.
    const Store::Together paidOnce;
    // The coins are for channel editions, while the mark below is set in every edition.
    if (Edition::isChannel()) Rewards::showMoney(REWARD_COINS, 300);
    Player::get().setWuXingDone();
    if (Form* rating = UIManager::findForm(W::WuXingForm)) rating->close();
}

// --- what the groups answer ---

void ControlMenuForm::refreshData() {
    // Pass and season can change while the HUD stands, so their buttons are set again before the
    // dots.
    bottom_->refreshTongXingBtnShow();
    topLeft_->refreshSeasonBtns();
    topRight_->refreshSeasonBtns();
    refreshDotVisible();
}

void ControlMenuForm::refreshDotVisible() {
    for (ControlBtnBaseNode* group : groups_) group->refreshDotVisible();
}

void ControlMenuForm::refreshBtnShowOnLvUp() {
    for (ControlBtnBaseNode* group : groups_) group->refreshBtnShowOnLvUp();
}

// These refresh a single dot, for callers that know what has changed.
void ControlMenuForm::refreshOnLineDot() { topLeft_->refreshOnLineDot(); }
void ControlMenuForm::refreshLuckyDot() { topRight_->refreshLuckyDot(); }
void ControlMenuForm::refreshSurpiseDot() { topRight_->refreshSurpiseDot(); }
void ControlMenuForm::setHuoDongShow(bool shown) { topCentre_->setHuoDongShow(shown); }
void ControlMenuForm::hideCBNode() { bottom_->hideCBNode(); }
void ControlMenuForm::showCBNode() { bottom_->showCBNode(); }
void ControlMenuForm::showBoxSelectBtn() { giftBox_->pass(); }
