/*
 * The base of the windows: loads a layout, opens and closes it, wires its buttons and answers the
 * back key. A window is registered with `UIManager` from its constructor until `close`, which
 * marks it as closing and removes the node once `moveOut` calls back. The back key is offered to
 * the open windows from the top down, and may leave the scene when none takes it.
 */
#include "ui/Form.h"

#include <algorithm>
#include <utility>
#include <vector>

#include "action/Action.h"
#include "basics/TovLayout.h"
#include "data/VideoId.h"
#include "draw/Renderer.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "scene/Touches.h"
#include "ui/Haste.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"
#include "ui/UIManager.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/SoundManage.h"

using namespace eng;
using W = WINDOW_ID;

constexpr int kFloatingTag = 10500;
constexpr const char* kCover = "Panel_stopTouch";

Form::Form(WINDOW_ID id) : id_(id) {
    UIManager::createForm(id, this);
    setKeyboard(true);
    for (const char* notice : {Notice_New_Day, Notice_Goods_Came})
        observe(notice, [this](const std::string&) {
            // A window on its way out may still hear the notices, but no longer renews itself.
            if (!closing_) showNews();
        });
}

Form* Form::of(Node* node) {
    while (node && !dynamic_cast<Form*>(node)) node = node->parent();
    // The loop has stopped at a form or at the end of the parents, so the result is null for a
    // node outside of any window.
    return static_cast<Form*>(node);
}

/// What is drawn above answers first; hidden windows are not asked. A window that nobody closed keeps the room.
static bool anybodyHandledBack() {
    // The windows are collected before they are asked, because an answer may close one and change
    // the tree that is being walked.
    std::vector<Form*> open;
    Director::running()->eachFromTop([&open](Node* node) {
        if (auto* form = dynamic_cast<Form*>(node)) open.push_back(form);
    });
    const MainForm* room = MainForm::current();
    // The search stops at the first window that takes the key, so one press closes one window.
    const bool handled =
        std::ranges::any_of(open, [](Form* form) { return form->seen() && form->onKeyBackPressedCall(); }) ||
        (room && room->hasWindow());
    if (handled) Haste::hasClosed();
    return handled;
}

// Every open window hears every key; only the first of them acts.
void Form::onKeyReleased(Key key) {
    if (!Haste::keyCounts() || key != Key::back) return;
    SceneManager& scenes = SceneManager::get();
    if (scenes.curSceneId == ESceneID::home) {
        if (anybodyHandledBack() || !Haste::mayLeave()) return;
        TovSDK::get().showInterstitialAd(ad::leaving);
        TovSDK::get().ExitAD();
        return;
    }
    // `backKeyBlocked` is looked at before the windows: while an answer from outside is awaited,
    // none of them gets the key.
    if (scenes.curSceneId != ESceneID::game || scenes.backKeyBlocked || anybodyHandledBack() || !Haste::mayLeave())
        return;
    // The key leads home from dressing or from the land; otherwise it does nothing here.
    if (UIManager::findForm(W::DressForm) || UIManager::findForm(W::LandForm)) {
        Player::get().setNewDressIdToShow(0);
        scenes.switchTo(EGameFormId::home);
    }
}

void Form::openFormScaleNode(Node* panel, float delay) {
    // The panel stays hidden through the delay, then grows past its size and settles: 0.15 s and
    // three steps of 0.05 s, 0.3 s in all.
    panel->setScale(0.01f);
    panel->setVisible(false);
    Renderer::get().drawAhead(panel);
    panel->run(act::sequence(act::delay(delay), act::show(), act::scaleTo(0.15f, 1.05f), act::scaleTo(0.05f, 0.96f),
                             act::scaleTo(0.05f, 1.03f), act::scaleTo(0.05f, 1.0f)));
}

void Form::closeFormScaleNode(Node* panel, std::function<void()> then) {
    // `then` may be empty. It runs after the panel is hidden, 0.1 s after the start.
    panel->run(act::sequence(act::scaleTo(0.1f, 0.01f), act::hide(), act::call([then = std::move(then)] {
                                 if (then) then();
                             })));
}

void Form::close(std::function<void()> then) {
    // A second tap during the movement would otherwise remove the window and run the callbacks
    // twice.
    if (closing_) return;
    closing_ = true;
    Touches::hidden(this);
    // This comes before the movement, so the window is off the manager's list while it can still
    // be seen.
    UIManager::removeForm(id_, this);
    endSuspense();
    moveOut([this, then = std::move(then)] {
        removeFromParent();
        Haste::hasClosed();
        if (closeCall_) closeCall_();
        if (then) then();
    });
}

void Form::endSuspense() {
    // Emptied before it is called, so it runs once, even if it leads back here.
    if (const auto reveal = std::exchange(reveal_, {})) reveal();
}

void Form::delayEnableWidget(Widget* widget, float seconds) { widget->lock(seconds); }

void Form::delayExecute(Node* node, float seconds, std::function<void()> call) {
    // Locked for as long as the call is pending, so that impatient taps don't queue more of them.
    if (auto* widget = dynamic_cast<Widget*>(node)) widget->lock(seconds);
    node->run(act::sequence(act::delay(seconds), act::call(std::move(call))));
}

void Form::widgetRunPiaoFuAnim(Node* node, float distance, float period) {
    // A second start would add its movement to the first and double the swing.
    if (node->runsAction(kFloatingTag)) return;
    const float quarter = period * 0.25f;
    const Vec2 up{0, distance}, down{0, -distance};
    // Four equal parts that add up to nothing: with a distance of 10 and a period of 2 s the node
    // goes to 10, 0, -10 and back to 0, half a second each.
    node->run(act::forever(act::sequence(act::moveBy(quarter, up), act::moveBy(quarter, down),
                                         act::moveBy(quarter, down), act::moveBy(quarter, up))),
              kFloatingTag);
}

bool Form::load(const std::string& path) {
    root_ = Layout::load("res/ui/" + path);
    addChild(root_);
    if (Node* shadow = root_->maybeChild("Panel_shadow"))
        TovLayout::setRelativePos(shadow, TovAlignment::bottomLeft, ETovScale::both);
    if (Node* cover = root_->maybeChild(kCover)) {
        TovLayout::setRelativePos(cover, TovAlignment::bottomLeft, ETovScale::both);
        cover->setVisible(false);
    }
    content_ = root_->maybeChild("contentNode");
    // Layouts without a content node move as a whole: `content_` is then the root, so `open` and
    // `setBusy` needn't ask.
    if (content_)
        TovLayout::setRelativePos(content_, TovAlignment::centre);
    else
        content_ = root_;
    return true;
}

void Form::setBusy(bool busy) {
    // `load` puts up with a layout that has no cover, but this asks for it by `child`: call it for
    // windows that have one.
    root_->child(kCover)->setVisible(busy);
    if (busy) Touches::hidden(content_);
}

Widget* Form::onClick(Widget* widget, std::function<void()> call, float lock) {
    widget->setTouchEnabled(true);
    widget->setTouchShouldScale(true);
    widget->onTouch([call = std::move(call), lock](Widget* sender, TouchPhase phase) {
        if (phase == TouchPhase::began) SoundManage::get().playSound(RES_SOUND_ID::click_common);
        if (phase != TouchPhase::ended) return;
        // The lock comes before the call, which may close the window that the button belongs to.
        if (lock > 0) delayEnableWidget(sender, lock);
        call();
    });
    return widget;
}

Widget* Form::onPress(Widget* widget, std::function<void()> call) {
    widget->setTouchEnabled(true);
    widget->setTouchShouldScale(true);
    widget->onTouch([call = std::move(call)](Widget*, TouchPhase phase) {
        // Acts when the finger comes down, unlike `onClick`, which waits until it is lifted, and
        // sets no lock.
        if (phase != TouchPhase::began) return;
        SoundManage::get().playSound(RES_SOUND_ID::click_common);
        call();
    });
    return widget;
}

void Form::open(float delay) { openFormScaleNode(content_, delay); }
