/*
 * Each new toast goes in hidden, joins a queue and is released by a timer that keeps it clear of
 * the one before. The three public calls fill an item first and then call `showMessage2`, which
 * starts the front item if the gap has passed and otherwise leaves it to the timer. `unread_`
 * counts an item from its adding until its own `read` callback.
 */
#include "ui/TipMoveUpForm.h"

#include <algorithm>

#include "action/Action.h"
#include "action/Easing.h"
#include "data/Edition.h"
#include "ui/Layout.h"

using namespace eng;

static constexpr float kRise = 100;  // points a second
static constexpr float kApart = 42;  // from one line to the next: their plates are 36 high

bool TipMoveUpFormItem::init() {
    root = Layout::load("res/ui/form/tip/tipMoveUpItem.csb");
    addChild(root);
    // Lets the fade that runs on this item reach the text and the plate inside `root`.
    setCascadeOpacity(true);
    setVisible(false);
    return true;
}

// Compares only the direct children of `root`, so `part` has to be one of them, or everything is
// hidden.
void TipMoveUpFormItem::showOnly(Node* part) {
    for (const auto& one : root->children()) one->setVisible(one == part);
}

void TipMoveUpFormItem::setShowStr(const std::string& text) {
    auto* info = root->find<Text>("Text_info");
    showOnly(info);
    info->setText(text);
    info->setFit(600);
    const Size size = info->size();
    auto* plate = info->find<ImageView>("Image_plate");
    // 25 points of margin on each side, up to the cap: a text 300 wide gets a plate of 350, one of
    // 600 gets 632 instead of 650.
    plate->setSize({std::min(size.width + 50, 632.0f), 36});
    plate->setPosition(size.width / 2, size.height / 2);
}

void TipMoveUpFormItem::showEvent(const char* picture) {
    Node* event = root->descendant(picture);
    showOnly(event);
    event->descendant("Node_tip1_cn")->setVisible(Edition::chinese);
    event->descendant("Node_tip1_en")->setVisible(!Edition::chinese);
}

void TipMoveUpFormItem::showShiYi2021Tip() { showEvent("Node_shiyi2021"); }
void TipMoveUpFormItem::showSD2021MoveUpTip() { showEvent("Node_sd2021"); }

void TipMoveUpFormItem::showTip(std::function<void()> read) {
    setVisible(true);
    const auto fade = act::ease(act::fadeOut(1), curve::powerIn(4));   // the words can be read nearly to the end
    run(act::sequence(act::delay(1.8f), act::call(std::move(read))));  // first: a slow frame may reach both ends
    run(act::sequence(act::moveBy(1, {0, kRise}), act::together(act::moveBy(1, {0, kRise}), fade), act::removeSelf()));
}

bool TipMoveUpForm::init() { return Form::init() && load("form/tip/tipMoveUp.csb"); }

TipMoveUpFormItem* TipMoveUpForm::add() {
    TipMoveUpFormItem* item = TipMoveUpFormItem::create();
    content()->addChild(item);
    pendingItems.push_back(item);
    ++unread_;
    return item;
}

void TipMoveUpForm::showMessage(const std::string& text) {
    add()->setShowStr(text);
    showMessage2();
}

void TipMoveUpForm::showShiYi2021Tip() {
    add()->showShiYi2021Tip();
    showMessage2();
}

void TipMoveUpForm::showSD2021MoveUpTip() {
    add()->showSD2021MoveUpTip();
    showMessage2();
}

void TipMoveUpForm::showMessage2() {
    if (!readyToShow || pendingItems.empty()) return;
    readyToShow = false;
    // The item removes itself at the end of its rise, so it leaves the queue as soon as it starts
    // and no pointer to it stays behind.
    pendingItems.front()->showTip([this] { --unread_; });
    pendingItems.pop_front();
    // 42 / 100 = 0.42 s, in which the line before rises 42 points and leaves 6 free above a plate
    // of 36. With an empty queue the call only makes the next message start at once.
    run(act::sequence(act::delay(kApart / kRise), act::call([this] {
                          readyToShow = true;
                          showMessage2();
                      })));
}
