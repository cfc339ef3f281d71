/*
 * Joins the shop, the greenhouse and the blending page in one window and keeps their shared hour
 * on show. The clock's seconds go through pass into the Greenhouse, and the state before and after
 * tells whether a seed ripened or the hour ran out. A ripe seed is handed over only while the
 * greenhouse tab is in front; until then it waits in the save.
 */
#include "breeding/PeiYuCenterForm.h"

#include <cstdlib>

#include "breeding/PeiYuGrowNode.h"
#include "breeding/PeiYuHeChengNode.h"
#include "breeding/PeiYuShopNode.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "player/BreedingStock.h"
#include "player/Player.h"
#include "shop/Purchase.h"
#include "ui/RulesForm.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"

using W = WINDOW_ID;

static Form* offerPack(int pack) {
    // Gives null when nothing can be bought, so no pack is offered then.
    return Purchase::possible() ? UIFactory::open(W::PeiYuOpenLiBaoForm, {pack}) : nullptr;
}

static Form* offerAnyPack() { return offerPack(std::rand() % 3 + 1); }

static void offerAtOpening() {
    Player& player = Player::get();
    const int before = player.getPeiYuOpenCount();  // openings in this run
    player.setPeiYuOpenCount(before + 1);
    constexpr int withMaterials = 2;
    // The second opening brings pack 2; the 7th, 12th, 17th and so on bring one of the three at
    // random.
    if (before == 1)
        offerPack(withMaterials);
    else if (before > 1 && before % 5 == 1)
        offerAnyPack();
}

bool PeiYuCenterForm::init() {
    if (!Form::init() || !load("huodong/peiyu/PeiYuCenter.csb")) return false;
    // The order of these calls has to match Tab, whose values serve as tab numbers in turnTo and
    // current.
    tabs_.add<PeiYuShopNode>("Btn_shop");
    growth_ = tabs_.add<PeiYuGrowNode>("Btn_peiyu");
    tabs_.add<PeiYuHeChengNode>("Btn_hecheng");
    // Set before the first turn, so that onTurned is in place for the opening page too.
    tabs_.onTurn([this](int tab) { onTurned(static_cast<Tab>(tab)); });
    tabs_.turnTo(static_cast<int>(first_));
    refreshTime();
    onClick("Btn_UseTicket", [this] { useTicket(); });
    onClick("Btn_info", [] { UIFactory::open(W::PeiYuInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    RulesForm::showOnce(DataSave_PeiYuShopInfoHaveShow, W::PeiYuInfoForm);
    offerAtOpening();
    open();
    return true;
}

void PeiYuCenterForm::onEnter() {
    PopupForm::onEnter();
    joinClock();
}

void PeiYuCenterForm::dismiss() {
    close([] {
        // This visit is already counted, so every third one ends with an offer.
        const bool offer = Player::get().getPeiYuOpenCount() % 3 == 0;
        if (offer) offerAnyPack();
    });
}

void PeiYuCenterForm::onTurned(Tab tab) {
    if (tab == Tab::blending)
        report(moment::blendingPage);
    else
        report(tab == Tab::greenhouse ? moment::breedingPage : moment::breedingShop);
    // The cover depends on the tab as well as on the hour, so it is renewed at each turn.
    refreshTicket();
    if (tab == Tab::greenhouse) Greenhouse::giveRipeSeed();
}

void PeiYuCenterForm::useTicket() {
    // Greenhouse::useTicket takes one without asking, so the count is checked here. Whoever has
    // none is asked about going to the shop tab.
    if (BreedingStock::count(BreedingStock::ticket) < 1)
        return Tell::ask(msg::breedingTicketShort, whileHere([this] { tabs_.turnTo(static_cast<int>(Tab::shop)); }));
    greenhouse_.useTicket();
    report(moment::breedingTicketUsed);
    refreshTicket();
    refreshTime();
}

/// Covers the two pages that need one.
void PeiYuCenterForm::refreshTicket() {
    node("Node_useTicket")->setVisible(tabs_.current() != static_cast<int>(Tab::shop) && !greenhouse_.isOpen());
    text("Text_ticketNum2")->setText(BreedingStock::count(BreedingStock::ticket));
}

void PeiYuCenterForm::pass(int seconds) {
    // Remembered beforehand, because the call below can change both, even within the same second.
    const bool wasGrowing = greenhouse_.isGrowing(), wasOpen = greenhouse_.isOpen();
    greenhouse_.pass(seconds);
    // The seed is gone from the greenhouse once ripe, so only the change from growing to not
    // growing shows it.
    const bool ripe = wasGrowing && !greenhouse_.isGrowing();
    if (ripe) onGrowthChanged();
    if (!greenhouse_.isOpen()) refreshTicket();
    if (ripe || wasOpen != greenhouse_.isOpen()) Haste::hasChanged();
    refreshTime();
}

void PeiYuCenterForm::onGrowthChanged() {
    growth_->refreshShowData();
    if (tabs_.current() == static_cast<int>(Tab::greenhouse)) Greenhouse::giveRipeSeed();
}

void PeiYuCenterForm::refreshTime() {
    // `active` follows the open hour, so whatever opens or closes the greenhouse must end with
    // this call, as useTicket and pass do.
    active = greenhouse_.isOpen();
    text("Text_time", node("Node_ticketTime"))->setText(tov::TovUtils::countdown(greenhouse_.secondsOpen()));
    growth_->setGrowTimeLab(greenhouse_.secondsToGrow());
}
