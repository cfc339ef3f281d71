/*
 * Runs a text panel through a chain of actions: the content slides in, the picture swings to rest,
 * the words fade in, and then the tap panel is switched on. A tap or the back key leads to
 * `hideGuideForm`, which moves the panel out or leaves it standing, then runs the stored call.
 * Both ways begin with `settle`, which needs the rest positions that `init` read from the layout.
 */
#include "ui/GuideDialogForm.h"

#include "action/Action.h"
#include "basics/TovLayout.h"
#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

constexpr Vec2 kOutside{1000, 0};

bool GuideDialogForm::init() {
    if (!Form::init() || !load("form/tip/GuideDialog.csb")) return false;
    touchPanel = node<Widget>("Panel_touch");
    TovLayout::setRelativePos(touchPanel, TovAlignment::bottomLeft, ETovScale::both);
    touchPanel->setTouchEnabled(false);
    touchPanel->onClick([this](Widget*) {
        // Switched off first, so that a second tap can't start the way out again and run the
        // listener twice.
        touchPanel->setTouchEnabled(false);
        hideGuideForm();
    });
    bgImage = node("Image_bg");
    infoText = text("Text_info");
    contentPos = content()->position();
    bgPos = bgImage->position();
    setContentStr("");
    SoundManage::get().playSound(RES_SOUND_ID::popup_common);
    return true;
}

GuideDialogForm* GuideDialogForm::say(int messageId, std::function<void()> then) {
    GuideDialogForm* bubble = create();
    bubble->setContentStr(Tell::message(messageId));
    bubble->setBgClickLisner(std::move(then));
    bubble->showGuideForm();
    return bubble;
}

void GuideDialogForm::sayOnce(Form* window, const char* key, int messageId) {
    if (Store::getBool(key)) return;
    window->after(0.5f, [key, messageId] {
        // Saved only when the 0.5 s are over and the text comes: a wait that is cut short leaves
        // the explanation for the next time.
        Store::setBool(key, true);
        Store::flush();
        say(messageId);
    });
}

void GuideDialogForm::setContentStr(const std::string& words) { text("Text_info")->setText(words); }
void GuideDialogForm::setTouchLayerTouchEnable(bool on) {
    touchPanel->setTouchEnabled(on);
    unread = on;  // the back key, too, answers the next text
}

void GuideDialogForm::settle() {
    // The chain passes from one part to the next, so all three must stop. A step left running
    // would go on moving its part, or switch the tap panel on after the bubble was told to hide.
    for (Node* part : {content(), bgImage, infoText}) part->stopActions();
    content()->setPosition(contentPos);
    bgImage->setPosition(bgPos);
    infoText->setOpacity(255);
}

void GuideDialogForm::showGuideForm() {
    settle();
    content()->setPosition(contentPos + kOutside);
    bgImage->setPosition(bgPos + Vec2{1200, 0});
    infoText->setOpacity(0);
    // Without a main form no action starts, so the listener isn't called either.
    if (!MainForm::attachToCurrent(this, PLACE)) return;

    content()->run(act::sequence(
        act::moveTo(0.5f, contentPos), act::call([this] {
            const auto spring = [this](float x) { return act::moveTo(0.05f, bgPos + Vec2{x, 0}); };
            // Overshoots by 20 to the left, then swings 15 right, 10 left and 5 right of the rest
            // position. From the start it takes 0.5 + 0.3 + 4 × 0.05 + 0.5 = 1.5 s until a tap
            // counts; the back key is answered earlier.
            bgImage->run(act::sequence(act::moveTo(0.3f, bgPos - Vec2{20, 0}), spring(15), spring(-10), spring(5),
                                       spring(0), act::call([this] {
                                           infoText->run(act::sequence(act::fadeIn(0.5f), act::call([this] {
                                                                           touchPanel->setTouchEnabled(true);
                                                                       })));
                                       })));
        })));
}

void GuideDialogForm::hideGuideForm() {
    // Cleared before anything moves, so that another press of the back key is swallowed instead of
    // starting this again.
    unread = false;
    settle();
    const auto tell = [this] {
        // Runs a copy, because setting a new listener would otherwise destroy the function that is
        // still running.
        if (const auto call = bgClickListener) call();  // it may set the next one
    };
    if (touchBgShouldRemove)
        content()->run(act::sequence(act::moveTo(0.5f, contentPos + kOutside), act::call([this, tell] {
                                         removeFromParent();
                                         Haste::hasClosed();
                                         tell();
                                     })));
    else
        content()->run(act::sequence(act::delay(0.1f), act::call(tell)));
}

void GuideDialogForm::closeGuideForm() { removeFromParent(); }

bool GuideDialogForm::onKeyBackPressedCall() {
    if (unread) hideGuideForm();
    return true;
}
