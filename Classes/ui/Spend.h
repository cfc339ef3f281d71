#pragma once
// Sells for coins or gems. The price and what it buys are saved in one step, so that no kill of the game can take the
// one and keep the other. That is why the goods are part of the call:
//
//     if (!Spend::money(row->buyType, row->price, this, [&] { player.setPetGetState(row->id, true); })) return;
//
// The goods may also close the window and open the next one. When coins or gems are short, nothing is taken, the player
// is told and offered the way to the shop. Spent gems count for the newcomer's board.
#include <functional>

#include "data/RewardData.h"

class Form;

class Spend {
  public:
    using Goods = std::function<void()>;
    /// False: too few. `seller`: a window that makes room when the player goes to the shop, or null.
    static bool coins(int price, Form* seller, const Goods& goods) { return money(REWARD_COINS, price, seller, goods); }
    static bool gems(int price, Form* seller, const Goods& goods) { return money(REWARD_GEMS, price, seller, goods); }
    /// By a table's type: `REWARD_COINS`, or else gems.
    static bool money(int buyType, int price, Form* seller, const Goods& goods);
    /// The same without a word when they are short.
    static bool quietly(int buyType, int price, const Goods& goods);
};
