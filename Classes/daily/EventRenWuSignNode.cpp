/*
 * Shows the sign-in gifts and pays the one that is due. EventSignDays holds the current day and
 * whether it can be signed; a fresh one is built for each redraw and each tap. A tap on the due
 * day marks it as signed, gives the gift, and then redraws from the new state.
 */
#include "daily/EventRenWuSignNode.h"

#include "daily/DoubleRewardForm.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "player/EventRenWuDays.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"

using namespace eng;

// Coins (1), gems (2), or a garment: together they are the suit 1045.
static constexpr struct {
    int what, count;
} kGifts[EventSignDays::kDays] = {{2, 5},     {14508, 1}, {2, 5},     {1, 2000},  {14502, 1},
                                  {2, 5},     {14501, 1}, {1, 2000},  {14509, 1}, {14506, 1},
                                  {14507, 1}, {2, 5},     {14503, 1}, {14505, 1}, {14504, 1}};

static std::string itemName(int day) { return "item_" + std::to_string(day); }

bool EventRenWuSignNode::init() {
    for (int day = 1; day <= EventSignDays::kDays; ++day) onClick(itemName(day), [this, day] { onItemBgClicked(day); });
    return true;
}

void EventRenWuSignNode::refreshShowData() {
    const EventSignDays saved;
    for (int day = 1; day <= EventSignDays::kDays; ++day) {
        auto* item = node<Widget>(itemName(day));
        // On day 4, unsigned, days 1 to 3 are taken, 4 is due and later ones are neither. Once
        // signed, 4 counts as taken too. Later days stay enabled, so that a tap on them can be
        // answered with a toast.
        const bool due = day == saved.day && saved.canSign(), taken = day <= saved.day && !due;
        item->setEnabled(!taken);
        node("Img_now", item)->setVisible(due);
        node("Img_cover", item)->setVisible(taken);
        node("Text_cover", item)->setVisible(taken);
    }
}

void EventRenWuSignNode::onItemBgClicked(int day) {
    EventSignDays saved;
    if (day != saved.day || !saved.canSign())
        return Tell::toast(saved.canSign() ? msg::todaysGiftFirst : msg::signedToday);
    const Store::Together paidOnce;
    // Comes before the gift and the redraw, because refreshShowData would otherwise still show the
    // day as due.
    saved.signedToday.set(1);
    getReward(day);
    refreshShowData();
    if (Hud* hud = Hud::current()) hud->refreshSurpiseDot();
    report(moment::eventSign(day), day);
}

void EventRenWuSignNode::getReward(int day) {
    const auto [what, count] = kGifts[day - 1];
    if (what > REWARD_GEMS) return Rewards::showGarment(what);
    // One of the two is always 0: {2, 5} becomes 5 gems and 0 coins, {1, 2000} becomes 0 gems and
    // 2000 coins.
    const int gems = what == REWARD_GEMS ? count : 0, coins = count - gems;
    UIFactory::open<DoubleRewardForm>(gems, coins, video::signAgain);
}
