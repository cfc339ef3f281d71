/*
 * Runs the window with the capsule machine and its token page, and reads and writes the saved
 * number of tokens. A button hands `start` a draw, the capsules and their price. `start` turns
 * away a draw the player can't afford, covers the window and rolls the machine. `pay` books the
 * cost and the prizes at the beginning of that roll, and showing them is held back until the roll
 * ends.
 */
#include "shop/NiuDanShopForm.h"

#include "anim/Skeleton.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "player/EventCenterMgr.h"
#include "player/SavedValue.h"
#include "player/TaskMgr.h"
#include "shop/NiuDanRewardTipForm.h"
#include "shop/NiuDanShopTokenNode.h"
#include "store/Store.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/UIMask.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

int NiuDanTokens::held() { return saved::read(DataSave_TokenNum); }
void NiuDanTokens::set(int count) {
    Store::setInt(DataSave_TokenNum, count);
    Store::flush();
}

/// Halloween gave one draw for nothing: 1 waits, 2 used.
static bool freeDrawWaits() { return events().getWS2021EMoFreeNiuDanState() == 1; }

bool NiuDanShopForm::init() {
    if (!Form::init() || !load("form/niudan/NiuDanShop.csb")) return false;
    // Added in the order of `Page`, since pages are turned to by number: tokens 1, machine 2.
    tabs_.add<NiuDanShopTokenNode>("Btn_daibi");
    tabs_.add<NiuDanShopNiuDanNode>("Btn_niudan");
    tabs_.onTurn([](int page) {
        if (page != tokens) return;
        report(moment::capsuleTokens);
    });
    tabs_.turnTo(firstPage_);
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::NiuDanInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}

// --- the machine ---

bool NiuDanShopNiuDanNode::init() {
    machine_ = Skeleton::create("res/spine/niudan/niudan.json", "res/spine/niudan/niudan.atlas");
    machine_->play("idle", true);
    node("NiuDanAnimNode")->addChild(machine_);
    onClick("Btn_danchou", [this] { start({1, 1}); });
    onClick("Btn_lianchou", [this] { start({NiuDanShopForm::atOnce, NiuDanShopForm::atOnce}); });
    // Price 0 passes the token check even with no tokens, and tells `pay` to use up the free draw.
    onClick("Btn_emofree", [this] { start({1, 0}); });
    return true;
}

void NiuDanShopNiuDanNode::refreshShowData() {
    text("Lab_daibiNum")->setText(NiuDanTokens::held());
    node("Btn_emofree")->setVisible(freeDrawWaits());
    node("Btn_danchou")->setVisible(!freeDrawWaits());
}

/// The capsule rolls for a second.
void NiuDanShopNiuDanNode::start(const Draw& draw) {
    // A tap while a result is still held back would pay for another draw.
    if (window_->inSuspense()) return;
    if (NiuDanTokens::held() < draw.price)
        return Tell::inform(msg::capsuleTokensShort,
                            window_->whileHere([this] { window_->turnTo(NiuDanShopForm::tokens); }));
    UIMask* cover = UIMask::create();
    window_->addChild(cover, 1000);
    machine_->play("niudan", false);
    // Comes before the refresh, so that the lowered count shows and a used free draw gives its
    // place back to the single one.
    pay(draw);
    refreshShowData();
    after(1, [this, cover] {
        cover->removeFromParent();
        machine_->play("idle", true);
        window_->endSuspense();
    });
}

/// Tokens turn into prizes in one step.
void NiuDanShopNiuDanNode::pay(const Draw& draw) {
    const Store::Together together;
    NiuDanTokens::set(NiuDanTokens::held() - draw.price);
    if (draw.price == 0) events().setWS2021EMoFreeNiuDanState(2);
    const Hold<NiuDanRewardTipForm> result = make<NiuDanRewardTipForm>();
    result->setRewardCount(draw.capsules);
    TaskMgr::get().onOneTaskCompCall(ETaskType::capsule, draw.capsules);
    report(draw.capsules == 1 ? moment::oneCapsule : moment::fiveCapsules);
    // The callback keeps its own hold on `result`, which has to last until the roll is over.
    window_->beginSuspense([result] {
        SoundManage::get().playSound(RES_SOUND_ID::niudanreward);
        result->showTip();
    });
}
