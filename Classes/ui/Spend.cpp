#include "ui/Spend.h"

#include "player/Player.h"
#include "store/Store.h"
#include "ui/Tell.h"

using eng::Store;

// The newcomer's board wants ten gems spent, however few at a time.
static void countSpentGems(int gems) {
    constexpr int task = 8, wanted = 10;
    constexpr char key[] = "haveCostZshNum";
    Player& player = Player::get();
    if (player.getXinShouRenWuItemState(task) != 0) return;
    const int spent = Store::getInt(key) + gems;
    if (spent >= wanted) return player.setXinShouRenWuItemState(task, 1);
    Store::setInt(key, spent);
    Store::flush();
}

bool Spend::quietly(int buyType, int price) {
    Player& player = Player::get();
    const bool coins = buyType == 1;
    const int left = (coins ? player.getPlayerJb() : player.getPlayerZsh()) - price;
    if (left < 0) return false;
    if (coins) {
        player.setPlayerJb(left);
    } else {
        player.setPlayerZsh(left);
        countSpentGems(price);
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
