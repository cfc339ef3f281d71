/*
 * Pays rewards out through a RewardGiver and tells the player by popup, by toasts or by notices
 * alone. The giving comes first: a popup for a reward list is filled with a giver that has already
 * given, and tell later reads lines, coins and gems from it. The popup for a single picture gives
 * nothing, since its caller has done so.
 */
#include "ui/Rewards.h"

#include <utility>

#include "data/MessageId.h"
#include "event/Notices.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "time/MainQueue.h"
#include "ui/Hud.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/rewards/TipRewardForm.h"

using eng::Notices;

void Rewards::tell(const std::vector<std::string>& lines) {
    for (const std::string& line : lines) Tell::toast(Tell::message(msg::youGot) + line);
}

void Rewards::tell(const RewardGiver& given) {
    tell(given.lines);
    if (given.coins > 0) Hud::fly(REWARD_COINS, given.coins);
    if (given.gems > 0) Hud::fly(REWARD_GEMS, given.gems);
    Notices::post(Notice_Gold_Change);
}

static void fill(TipRewardForm* popup, RewardGiver given) {
    popup->setGiven(std::move(given));
    // The giver now belongs to the popup, so the callback reads it from there.
    popup->setBtnMoveUpTipCallFunc([popup] { Rewards::tell(popup->given()); });
}

TipRewardForm* Rewards::popup(const RewardDataList& rewards, RewardOffer offer) {
    TipRewardForm* popup = TipRewardForm::create(offer);
    RewardGiver giver;
    giver.give(rewards);
    fill(popup, std::move(giver));
    return popup;
}

void Rewards::showGiven(RewardGiver given, RewardOffer offer, int message, std::function<void()> closed) {
    TipRewardForm* popup = TipRewardForm::create(offer);
    fill(popup, std::move(given));
    popup->setTipWord(Tell::message(message));
    // Unlike show, this leaves the call to the popup even when there is no current main form.
    popup->setBtnClickLisner(std::move(closed));
    popup->showTip();
}

static void show(const RewardDataList& rewards, RewardOffer offer, std::function<void()> closed, int message) {
    TipRewardForm* popup = Rewards::popup(rewards, offer);
    if (message) popup->setTipWord(Tell::message(message));
    if (MainForm::current())
        popup->setBtnClickLisner(std::move(closed));
    else if (closed)
        closed();
    popup->showTip();
}

// Within the class the plain name finds the members, so the file's own function needs the :: in
// front.
void Rewards::show(const RewardDataList& rewards, std::function<void()> closed, int message) {
    ::show(rewards, RewardOffer::coins, std::move(closed), message);
}

void Rewards::showBought(const RewardDataList& rewards, std::function<void()> closed, int message) {
    ::show(rewards, RewardOffer::none, std::move(closed), message);
}

void Rewards::showMoney(int currency, int count, std::function<void()> closed) {
    show(RewardData(currency, {count}), std::move(closed));
}

void Rewards::showGarment(int garment) { show(RewardData(REWARD_DRESS, {garment, 1})); }

bool Rewards::showMoneyOnce(const char* key, int currency, int count) {
    // It has to stand before firstTime: the mark that the key was used and the payment are then
    // stored together.
    const eng::Store::Together paidOnce;
    if (!firstTime(key)) return false;
    showMoney(currency, count);
    return true;
}

void Rewards::showForSharing(const char* key, int gems, std::function<void()> paid) {
    // Only the pointer key is copied, so its text has to outlive the wait, as a literal does.
    const auto pay = [key, gems, paid = std::move(paid)] {
        if (showMoneyOnce(key, REWARD_GEMS, gems) && paid) paid();
    };
    eng::MainQueue::deliver(pay, 1);
}

TipRewardForm* Rewards::popup(const std::string& picture, const std::string& name, int count) {
    TipRewardForm* popup = TipRewardForm::create(RewardOffer::coins);
    popup->addRewardItem(picture, count, 1);
    // A count of 0 leaves the name alone, without a number.
    popup->setBtnMoveUpTipCallFunc([line = count > 0 ? Tell::counted(name, count) : name] {
        tell({line});
        Notices::post(Notice_SeedNum_Change);
    });
    return popup;
}

void Rewards::showItem(const std::string& picture, const std::string& name, int count, std::function<void()> closed) {
    TipRewardForm* item = popup(picture, name, count);
    item->setBtnClickLisner(std::move(closed));
    item->showTip();
}

// Posts the notice about seeds only. The one about money is left to the callers: toast gets it
// from tell, grant posts it itself.
static RewardGiver give(const RewardDataList& rewards) {
    RewardGiver giver;
    giver.give(rewards);
    if (giver.seedsChanged) Notices::post(Notice_SeedNum_Change);
    return giver;
}

void Rewards::toast(const RewardDataList& rewards) { tell(give(rewards)); }

void Rewards::grant(const RewardDataList& rewards) {
    give(rewards);
    Notices::post(Notice_Gold_Change);
}
