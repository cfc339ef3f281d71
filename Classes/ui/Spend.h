#pragma once
// Pays with coins or gems, and counts spent gems for the newcomer's board. When they are short the player is told and
// offered the way to the shop:
//
//     if (!Spend::money(row->buyType, row->price, [this] { close(); })) return;
#include <functional>

class Spend {
  public:
    /// False: too few, nothing was taken. `first` runs before the shop opens, for a window that must go first.
    static bool coins(int price, std::function<void()> first = {}) { return money(1, price, std::move(first)); }
    static bool gems(int price, std::function<void()> first = {}) { return money(2, price, std::move(first)); }
    /// By a table's type: 1 coins, any other gems.
    static bool money(int buyType, int price, std::function<void()> first = {});
    /// The same without a word when they are short.
    static bool quietly(int buyType, int price);
};
