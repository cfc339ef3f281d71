/*
 * Shows the day's red packet closed, then opened with its gems. A tap on the closed one opens the
 * reward window, which pays at once in init and marks the packet as taken. The amount is announced
 * later, once the player leaves or has watched the video, and told_ keeps it from being announced
 * twice.
 */
#include "events/spring/ChunJie2021HongBaoForm.h"

#include "data/Edition.h"
#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "store/Store.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/UIManager.h"
#include "ui/Video.h"

using namespace eng;

static constexpr int kGems = 8;

bool ChunJie2021HongBaoForm::init() {
    if (!Form::init() || !PopupForm::load("huodong/chunjie2021/chunjieHongbao.csb")) return false;
    hideTapPanel();
    text("Text_closeTip")->setVisible(false);
    onClick("Image_bg", [this] { openPacket(); });
    refreshData();
    closeByTap(0.8f);
    open();
    return true;
}

// Once the packet is taken, the picture no longer reacts to taps and the text says so.
void ChunJie2021HongBaoForm::refreshData() {
    const bool due = Player::get().isHongBaoDue();
    text("Text_rewardInfo")->setVisible(due);
    text("Text_haveGet")->setVisible(!due);
    node<Widget>("Image_bg")->setTouchEnabled(due);
}

void ChunJie2021HongBaoForm::openPacket() {
    // If the reward window refuses to open, the closed packet stays.
    if (UIFactory::open(WINDOW_ID::ChunJie2021HongBaoRewardForm)) close();
}

bool ChunJie2021HongBaoRewardForm::init() {
    if (!Player::get().isHongBaoDue()) return false;  // one a day, whoever opens it
    if (!Form::init() || !PopupForm::load("huodong/chunjie2021/chunjieHongbaoReward.csb")) return false;
    hideTapPanel();
    text("Text_closeTip")->setVisible(false);
    showPrice();
    onClick("Btn_buy", [this] {
        Purchase::buy(purchase::redPacket, this, [this] {
            told_ = true;  // with all of its gems
            dismiss();
        });
    });
    onClick("Btn_video", [this] { watch(); });
    closeByTap(3);
    {
        // The gems and the mark that they were taken go together under one guard, so the packet
        // isn't due again after paying.
        const Store::Together together;
        Earn::gems(kGems, false);
        Player::get().setHongBaoGetState(1);
    }
    report(moment::redPacket);
    open();
    return true;
}

void ChunJie2021HongBaoRewardForm::showPrice() {
    PriceButton::show(node<Button>("Btn_buy"), purchase::redPacket);
    text("Text_beishu")->setText(Edition::isStore() ? "x10" : "x5");
    const int edition = Edition::versionType;
    // Without purchases, these two editions still keep the buy button; elsewhere it goes and the
    // video button moves to the middle.
    if (Purchase::possible() || edition == Edition::kGooglePlay || edition == Edition::kDrelkZk) return;
    node("Btn_buy")->setVisible(false);
    node("Btn_video")->setX(0);
}

void ChunJie2021HongBaoRewardForm::watch() {
    report(moment::redPacketVideo);
    const auto pay = [] {
        Earn::gems(kGems, false);
        // With the window still open, nothing has been announced yet, so the message says 16. If
        // it was closed, dismiss has already told of 8 and this tells of the other 8.
        const bool open = UIManager::find<ChunJie2021HongBaoRewardForm>();  // a closed one has told of the first gems
        Tell::money(REWARD_GEMS, open ? 2 * kGems : kGems);
        report(moment::redPacketWatched);
    };
    Video::play({video::redPacket, 1}, this, pay, [this] {
        told_ = true;
        dismiss();
    });
}

void ChunJie2021HongBaoRewardForm::dismiss() {
    // A further tap during closing would announce the gems again.
    if (closing()) return;
    if (!told_) Tell::money(REWARD_GEMS, kGems);
    PopupForm::dismiss();
}
