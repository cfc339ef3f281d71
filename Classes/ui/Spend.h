#pragma once
// Pays with coins or gems, with the shop offered when they are short.

class Spend {
  public:
    static bool coins(int price);  ///< false: too few, and the player was told
    static bool gems(int price);
    static bool money(int buyType, int price) { return buyType == 1 ? coins(price) : gems(price); }
};
