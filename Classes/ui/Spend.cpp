/*
 * Takes a price in coins or gems and hands over the goods in the same step. `quietly` compares the
 * balance with the price, and only if it suffices charges the player, posts the change and calls
 * `goods`. `money` relies on it and adds the message when it returns false.
 */
#include "ui/Spend.h"

#include "data/RewardData.h"
#include "data/SaveKeys.h"
#include "event/Notices.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Tell.h"

bool Spend::quietly(int buyType, int price, const Goods& goods) {
    Player& player = Player::get();
    const bool coins = buyType == REWARD_COINS;
    const int held = coins ? player.getPlayerJb() : player.getPlayerZsh();
    if (held < price) return false;
    {
        // Must outlive `goods()`: what the callback saves belongs to the same step as the payment.
        // A balance equal to the price is enough, 30 for 30 leaves 0.
        const eng::Store::Together together;
        if (coins) {
            player.setPlayerJb(held - price, false);
        } else {
            player.setPlayerZsh(held - price, false);
            player.countXinShouRenWuItem(Player::spendTenGems, haveCostZshNum, 10, price);
        }
        eng::Notices::post(Notice_Gold_Change);  // first: the goods may be money that is yet to be shown
        goods();
    }
    return true;
}

bool Spend::money(int buyType, int price, Form* seller, const Goods& goods) {
    if (quietly(buyType, price, goods)) return true;
    if (buyType == REWARD_COINS)
        Tell::coinsShort(seller);
    else
        Tell::gemsShort(seller);
    return false;
}
