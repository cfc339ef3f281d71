/*
 * Picks out the finished suits that still wait for their popup and shows them in a chain, each
 * popup opening the next when it closes.
 */
#include "ui/rewards/Announcer.h"

#include <algorithm>
#include <utility>

#include "player/Player.h"
#include "ui/UIFactory.h"
#include "ui/rewards/TipSuitCompleteForm.h"

std::vector<int> Announcer::finished(const std::vector<int>& suits) {
    std::vector<int> due;
    const std::vector<int> waiting = Player::get().getSuitCompleteArr();
    // Keeps the order of the argument: suits {3, 5, 3} with {5, 3} waiting give {3, 5}.
    for (int suit : suits)
        if (std::ranges::count(waiting, suit) && !std::ranges::count(due, suit)) due.push_back(suit);
    return due;
}

void Announcer::showSuits(std::vector<int> suits, std::function<void()> then) {
    while (!suits.empty()) {
        auto* popup = dynamic_cast<TipSuitCompleteForm*>(showSuit(suits.front()));
        suits.erase(suits.begin());
        // A suit without a popup is passed over, so it cannot break the chain.
        if (!popup) continue;
        popup->setCloseCallBack([suits = std::move(suits), then = std::move(then)] { showSuits(suits, then); });
        return;
    }
    if (then) then();
}

Form* Announcer::showSuit(int suit) {
    Form* popup = UIFactory::open(WINDOW_ID::TipSuitCompleteForm, {suit});
    // Returning before the list is changed keeps the suit waiting.
    if (!popup) return nullptr;
    Player& player = Player::get();
    std::vector<int> waiting = player.getSuitCompleteArr();
    std::erase(waiting, suit);
    player.setSuitCompleteArr(waiting);
    return popup;
}
