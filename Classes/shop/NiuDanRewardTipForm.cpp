/*
 * Draws the capsule prizes, gives them and prepares the window that shows them. drawPrize() turns
 * one random number into a prize code, drawPrizes() collects different codes, and setRewardCount()
 * turns each code into coins, gems, the pet or a garment. chances() reads the same percentages as
 * the draw, so a change to them reaches both.
 */
#include "shop/NiuDanRewardTipForm.h"

#include <algorithm>
#include <cstdlib>

#include "data/ItemId.h"
#include "data/WardrobeTables.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "ui/Rewards.h"

namespace {

constexpr int coins = 1000, gems = 2000, imp = 3000;  // any other prize is a garment

// What one holds, in percent. The rest is a piece of a rare suit, or the pet.
constexpr int gradeB = 30, someCoins = 30, someGems = 30;

int anyOf(int count) { return std::rand() % count; }

int drawPrize() {
    // Ten of the thousand numbers make one percent, and each band that is missed is subtracted:
    // 650 becomes 350, then 50, which is below 300 and means gems.
    int luck = anyOf(1000);
    if (luck < 10 * gradeB) {
        const int suit = anyOf(9);
        return 11001 + 100 * suit + anyOf(9);
    }
    luck -= 10 * gradeB;
    if (luck < 10 * someCoins) return coins;
    luck -= 10 * someCoins;
    if (luck < 10 * someGems) return gems;
    luck -= 10 * someGems;
    if (luck < 70) {
        constexpr int suits[] = {13700, 13900, 14000, 14700};
        const int suit = suits[anyOf(4)];
        return suit + anyOf(9) + 1;
    }
    // Half a percent, 70 to 74 of the last hundred. When the pet can't be given, these numbers
    // fall through to the rare garments below.
    if (luck < 75 && EventCenterMgr::isInWS2021Days() == 1 && !Player::get().isPetHaveGet(pet::imp)) return imp;
    const int suit = anyOf(100) < 50 ? 14901 : 14501;
    return suit + anyOf(9);
}

std::vector<int> drawPrizes(int count) {
    std::vector<int> prizes;
    // Repeated codes are drawn again, so coins and gems come at most once each, and the count must
    // not exceed the number of different prizes.
    while (static_cast<int>(prizes.size()) < count)
        if (const int prize = drawPrize(); !std::ranges::count(prizes, prize)) prizes.push_back(prize);
    return prizes;
}

}  // namespace

Figures NiuDanRewardTipForm::chances() {
    return {{"good", gradeB}, {"coins", someCoins}, {"gems", someGems}, {"rare", 100 - gradeB - someCoins - someGems}};
}

void NiuDanRewardTipForm::setRewardCount(int count) {
    RewardGiver given;
    const auto give = [&given](const RewardData& reward) { given.give(reward); };
    for (int prize : drawPrizes(count)) {
        if (prize == coins) {
            give(RewardData(REWARD_COINS, {388}));
        } else if (prize == gems) {
            give(RewardData(REWARD_GEMS, {5}));
        } else if (prize == imp) {
            Player::get().setPetGetState(pet::imp, true);
            given.cells.push_back({"res/pic/form/petShop/petGetTipIcon_3.png", 0, 0.8f});
            given.lines.push_back(Player::get().getPetDataList().row(pet::imp).getPetName());
        } else {
            give(RewardData(REWARD_DRESS, {prize, 1}));
        }
    }
    if (count == 1 && !given.lines.empty())
        setTipWord(given.lines.front());
    else
        given.traded = {};  // among several it would speak of the last one alone
    setGiven(std::move(given));
    // The local `given` was moved away above, so the callback asks the form for its own when it
    // runs.
    setBtnMoveUpTipCallFunc([this] { Rewards::tell(this->given()); });
}
