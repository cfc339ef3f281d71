#pragma once
// Pays with coins or gems, and counts spent gems for the newcomer's board. When they are short the player is told and
// offered the way to the shop:
//
//     if (!Spend::money(row->buyType, row->price, this)) return;

class Form;

class Spend {
  public:
    /// False: too few, nothing was taken. `seller`: a window that closes when the player goes to the shop.
    static bool coins(int price, Form* seller = nullptr) { return money(1, price, seller); }
    static bool gems(int price, Form* seller = nullptr) { return money(2, price, seller); }
    /// By a table's type: 1 coins, any other gems.
    static bool money(int buyType, int price, Form* seller = nullptr);
    /// The same without a word when they are short.
    static bool quietly(int buyType, int price);
};
