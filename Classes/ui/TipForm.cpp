/*
 * Shows a box whose buttons depend on its type. `init` binds the buttons of all types and leaves
 * only the matching ones visible; texts and callbacks are set afterwards, and `showTip` writes the
 * texts and attaches the box to the current main form. Buttons and the back key go through
 * `answer`, which runs the callback and closes the box, while the cross closes it without an
 * answer.
 */
#include "ui/TipForm.h"

#include "action/Action.h"
#include "ui/MainForm.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

// The badge shakes now and then, so that one sees what a yes will cost.
static void shake(Node* badge) {
    // One round takes 2.1 seconds: a pause of 1, five swings of 0.2 each, and 0.1 to stand upright
    // again.
    badge->run(act::forever(
        act::sequence(act::delay(1), act::repeat(5, act::sequence(act::rotateTo(0.1f, -5), act::rotateTo(0.1f, 5))),
                      act::rotateTo(0.1f, 0))));
}

bool TipForm::init() {
    if (!Form::init() || !load("form/tip/tip.csb")) return false;
    const struct {
        const char* name;
        EUITipType type;
        std::function<void()> TipForm::* callback;
    } buttons[] = {
        {"btn_ok", EUITipType::ok, &TipForm::okCallback},
        {"Btn_yes", EUITipType::yesNo, &TipForm::okCallback},
        {"Btn_no", EUITipType::yesNo, &TipForm::noCallback},
        {"Btn_mini_ok", EUITipType::miniOkNo, &TipForm::okCallback},
        {"Btn_mini_no", EUITipType::miniOkNo, &TipForm::noCallback},
        {"Btn_video_ok", EUITipType::video, &TipForm::okCallback},
        {"Btn_video_no", EUITipType::video, &TipForm::noCallback},
    };
    for (const auto& button : buttons)
        onClick(button.name, [this, callback = button.callback] {
            // The table holds pointers to members, read only at the press. A copy of the function
            // taken here would miss what `setBtnClickLisner` sets after `init`.
            answer(this->*callback);
        })->setVisible(button.type == tipType);
    onClick("Btn_close", [this] { closeTipForm(); });
    // `showTip` brings back the ones it writes: title and content, or the content alone in its own
    // place.
    for (const char* name : {"Text_title", "Text_titleContent", "Text_noTitleContent"}) text(name)->setVisible(false);
    shake(node("tag_video"));
    SoundManage::get().playSound(RES_SOUND_ID::popup_common);
    return true;
}

void TipForm::setBtnClickLisner(std::function<void()> ok, std::function<void()> no) {
    okCallback = std::move(ok);
    noCallback = std::move(no);
}

void TipForm::hideColseBtn() { node("Btn_close")->setVisible(false); }

void TipForm::showTip() {
    if (contentStr.empty()) return;
    const auto write = [this](const char* name, const std::string& words) {
        text(name)->setText(words);
        text(name)->setVisible(true);
    };
    if (titleStr.empty()) {
        write("Text_noTitleContent", contentStr);
    } else {
        write("Text_title", titleStr);
        write("Text_titleContent", contentStr);
    }
    // Opens only if there was a main form to attach to.
    if (MainForm::attachToCurrent(this, PLACE)) open();
}

// The first answer counts; the callback may open the next box.
void TipForm::answer(const std::function<void()>& callback) {
    if (closing()) return;
    if (callback) callback();
    closeTipForm();
}

void TipForm::closeTipForm() { close(); }

bool TipForm::onKeyBackPressedCall() {
    // A box without a `no`, such as one with a single ok button, takes the back key as its ok.
    answer(noCallback ? noCallback : okCallback);
    return true;
}
