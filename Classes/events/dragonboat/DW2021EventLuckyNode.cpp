/*
 * Draws a prize, pays for it and gives it before anything moves; the running frame only shows what
 * is settled already. onStart checks for a leaf, spin saves the result and hands the prize's
 * window to the suspense of the event window, and the last step of the frame ends that suspense.
 * Each spin also raises a counter that takeTicket turns into a ticket.
 */
#include "events/dragonboat/DW2021EventLuckyNode.h"

#include <algorithm>
#include <cstdlib>

#include "action/Action.h"
#include "basics/TovActions.h"
#include "data/Edition.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "events/dragonboat/DW2021EventForm.h"
#include "events/dragonboat/DW2021EventRewardTipForm.h"
#include "player/EventCenterMgr.h"
#include "store/Store.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

static constexpr int kSlots = 12;

struct Slot {
    int reward;  // what `DW2021EventRewardTipForm` takes
    int chance;  // in percent
};
// The chances must add up to 100, as drawSlot relies on it: with less, a high draw would run past
// the end and give slot 13. The order is that of bg_item_1 to bg_item_12.
static constexpr Slot kWheel[kSlots] = {{13906, 10}, {13908, 10}, {13903, 7}, {13907, 10}, {1, 15}, {13901, 5},
                                        {13902, 5},  {13909, 10}, {13905, 5}, {13904, 3},  {2, 10}, {3, 10}};

DW2021EventLuckyNode::DW2021EventLuckyNode(Form* window)
    : TabPage(window, "Node_lunpanBase"), frame_(node("tag_select")) {
    onClick("Btn_start", [this] { onStart(); });
    onClick("Image_ticekt", [this] { takeTicket(); });
    shine_ = Layout::loadPlaying("res/ui/huodong/duanwu2021/DW2021EventLuckyAnim.csb", "animation", true);
    shine_->setPosition(frame_->size().width / 2, frame_->size().height / 2);
    shine_->setVisible(false);
    frame_->addChild(shine_, 100);
}

void DW2021EventLuckyNode::refreshShowData() {
    refreshPlayNumData();
    text("Text_num", node("Btn_start"))->setText(events().getDW2021EventRuoYeNum());
}

// --- tickets ---

void DW2021EventLuckyNode::refreshPlayNumData() {
    // The counter runs on while a ticket waits to be taken, so it is capped for display: 34 turns
    // show as 30 of 30 and a full bar.
    const int spins = std::min(events().getDW2021EventLunPanPlayNum(), spinsForTicket);
    const bool due = spins == spinsForTicket;
    text("Text_count_1")->setText(spins);
    text("Text_count_2")->setText("/" + std::to_string(spinsForTicket));
    node<LoadingBar>("LoadingBar_pro")->setPercent(static_cast<float>(spins) * 100 / spinsForTicket);

    auto* ticket = image("Image_ticekt");
    ticket->setPicture(std::string("res/pic/huodong/20210524/duanwu/ticket_") + (due ? "2_" : "1_") +
                       (Edition::chinese ? "cn.png" : "en.png"));
    ticket->setTouchEnabled(due);
    // Ends the pulse of an earlier refresh and undoes its scale; otherwise pulses would pile up,
    // or a ticket just taken would keep a swollen size.
    ticket->stopActions();
    ticket->setScale(1);
    if (due) tov::TovActions::PulseNode(ticket, 1.2f, 1, 0.5f, true, false);
}

void DW2021EventLuckyNode::takeTicket() {
    if (events().getDW2021EventLunPanPlayNum() < spinsForTicket) return;
    const Store::Together together;
    events().setDW2021TicketNum(events().getDW2021TicketNum() + 1);
    // Starts from 0 again, whether 30 turns were counted or 34.
    events().setDW2021EventLunPanPlayNum(0);
    TipRewardForm* popup = TipRewardForm::create(RewardOffer::coins);
    popup->addRewardItem(
        std::string("res/pic/newAdd/wuyi/btn_wuyi_duihuanjuan") + (Edition::chinese ? "_cn.png" : ".png"), 1, 1);
    popup->showTip();
    refreshPlayNumData();
    report(moment::leavesTicket);
}

// --- a spin ---

int DW2021EventLuckyNode::drawSlot() {
    // Takes the chances off one by one until the rest fits into a slot. A draw of 25 leaves 15
    // after the first slot and 5 after the second, and 5 is below 7, so it is slot 3.
    int chance = std::rand() % 100;
    int slot = 1;
    for (const Slot& each : kWheel) {
        if (chance < each.chance) break;
        chance -= each.chance;
        ++slot;
    }
    return slot;
}

void DW2021EventLuckyNode::onStart() {
    if (events().getDW2021EventRuoYeNum() < 1)
        return Tell::inform(msg::leavesShort, whileHere([this] { window_->turnTo(DW2021EventForm::seeds); }));
    spin(this, false);
}

/// A free one is for a video. A slow one may find no wheel that could turn: then the prize comes by itself.
void DW2021EventLuckyNode::spin(const Weak<DW2021EventLuckyNode>& wheel, bool free) {
    const int slot = drawSlot(), leaves = events().getDW2021EventRuoYeNum() - (free ? 0 : 1);
    const Store::Together paidOnce;
    // Must be saved before the prize is made: a prize of leaves adds to the saved number, and
    // writing `leaves` afterwards would wipe that out.
    events().setDW2021EventRuoYeNum(leaves);
    events().setDW2021EventLunPanPlayNum(events().getDW2021EventLunPanPlayNum() + 1);
    const Hold<DW2021EventRewardTipForm> prize = makeWith<DW2021EventRewardTipForm>(kWheel[slot - 1].reward, !free);
    // Holds the page weakly, since it may be gone when the video ends. That spin is free, so it
    // takes no leaf and offers no further video.
    prize->setVideoSucCall([wheel] { spin(wheel, true); });
    const auto reveal = [prize] { MainForm::attachToCurrent(prize, DW2021EventRewardTipForm::PLACE); };

    DW2021EventLuckyNode* here = wheel.get();
    if (!here || here->window_->closing() || here->window_->inSuspense() || !here->panel()->seen())
        return Tell::inARoom(reveal);
    // Shows the number without leaves just won, which are saved already and would give the prize
    // away.
    here->text("Text_num", here->node("Btn_start"))->setText(leaves);
    here->window_->beginSuspense(reveal);
    here->lunPanStartRun(slot);
}

void DW2021EventLuckyNode::lunPanStartRun(int slot) {
    constexpr int fiveRounds = 60;
    shine_->setVisible(false);
    window_->setBusy(true);
    // Adding kSlots keeps the remainder from going negative. From slot 11 to slot 2 it is (2 - 11
    // + 12) % 12 = 3, so 63 steps; to the same slot it is just the five rounds.
    step(0.02f, fiveRounds + (slot - slot_ + kSlots) % kSlots);
    report(moment::leavesSpin);
}

/// To the next prize, after a pause that grows towards the end.
void DW2021EventLuckyNode::step(float delay, int left) {
    if (left == 0) return lunPanEndRun();
    slot_ = slot_ % kSlots + 1;
    // The pause stays at 0.02 seconds until 35 steps are left, grows to 0.30 over the next 28 and
    // to 0.65 over the last seven.
    if (left <= 35) delay += left < 8 ? 0.05f : 0.01f;
    frame_->run(act::sequence(act::delay(delay), act::place(node("bg_item_" + std::to_string(slot_))->position()),
                              act::call([this, delay, left] { step(delay, left - 1); })));
}

void DW2021EventLuckyNode::lunPanEndRun() {
    shine_->setVisible(true);
    window_->endSuspense();
    // The window stays busy until the refresh, which brings the labels in line with what spin
    // saved, leaves won included.
    Form::delayExecute(frame_, 0.2f, [this] {
        window_->setBusy(false);
        refreshShowData();
    });
}
