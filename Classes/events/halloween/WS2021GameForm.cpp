/*
 * Builds the four pages and picks the one to open at, and holds what the pages share. The sign of
 * isInWS2021Days rules them all: negative before Halloween, zero during it and positive after.
 */
#include "events/halloween/WS2021GameForm.h"

#include <algorithm>

#include "events/halloween/WS2021GamePetNode.h"
#include "events/halloween/WS2021GameShopNode.h"
#include "events/halloween/WS2021GameSuitNode.h"
#include "events/halloween/WS2021GameTaskNode.h"
#include "player/EventCenterMgr.h"

// The first match wins: the suit, then the demon, then the tasks while any of their rewards is not
// taken, and the candy shop last. Outside Halloween it is the suit.
static WS2021GameForm::Page pageWithSomethingToTake() {
    using enum WS2021GameForm::Page;
    if (EventCenterMgr::isInWS2021Days() != 0) return suit;
    if (events().getWS2021SignRewardState() == 0 && events().getWS2021SignPlantCount() >= WS2021GameSuitNode::kPlants)
        return suit;
    if (events().getWS2021EMoGetState() == 0 && events().getWS2021NanGuaGuoShiCount() >= WS2021GamePetNode::kPumpkins)
        return demon;
    const auto taken = [](int state) { return state > 1; };
    return std::ranges::all_of(events().getWS2021RenWuRewardState(), taken) ? candy : tasks;
}

bool WS2021GameForm::init() {
    if (!Form::init() || !load("huodong/ws2021/ws2021game.csb")) return false;
    // Added in the order of `Page`, from 1 on; 0 is withSomethingToTake, which is replaced before
    // turnTo.
    tabs_.add<WS2021GameSuitNode>("Btn_suit");
    tabs_.add<WS2021GameTaskNode>("Btn_task");
    tabs_.add<WS2021GamePetNode>("Btn_pet");
    tabs_.add<WS2021GameShopNode>("Btn_shop");
    tabs_.turnTo(first_ == withSomethingToTake ? pageWithSomethingToTake() : first_);
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}

void WS2021GamePage::refreshShowData() {
    const int days = EventCenterMgr::isInWS2021Days();
    node("Node_nostart_pet")->setVisible(days < 0);
    node("Node_end")->setVisible(days > 0);
    node(reward_)->setVisible(days == 0);
}

void WS2021GamePage::showTake(Take state) {
    auto* button = node<eng::Button>("Btn_get");
    button->setVisible(state != taken);
    // Before the goal is reached the button stays in sight, but disabled and with its other label.
    button->setEnabled(state == ready);
    node("labbtn_1", button)->setVisible(state == ready);
    node("labbtn_2", button)->setVisible(state != ready);
    node("lab_haveGet")->setVisible(state == taken);
}
