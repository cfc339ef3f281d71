#include "ui/Spend.h"

#include "player/Player.h"
#include "ui/Tell.h"

bool Spend::quietly(int buyType, int price) {
    Player& player = Player::get();
    const bool coins = buyType == 1;
    const int left = (coins ? player.getPlayerJb() : player.getPlayerZsh()) - price;
    if (left < 0) return false;
    if (coins) {
        player.setPlayerJb(left);
    } else {
        player.setPlayerZsh(left);
        constexpr int spendTenGems = 8;  // a newcomer's task
        player.countXinShouRenWuItem(spendTenGems, "haveCostZshNum", 10, price);
    }
    return true;
}

bool Spend::money(int buyType, int price, Form* seller) {
    if (quietly(buyType, price)) return true;
    if (buyType == 1)
        Tell::coinsShort(seller);
    else
        Tell::gemsShort(seller);
    return false;
}
