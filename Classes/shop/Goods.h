#pragma once
// What is sold for money, 1001 to 1040: the one table from a purchase item to its goods, and the one place that hands
// them over, whoever reports the paid order. A window that sells something only says so to the player (`Purchase`).
#include "data/RewardDataList.h"

enum class OrderReport {
    purchase,  ///< the end of a purchase that a window waits for
    late,      ///< an earlier order: its goods come quietly
    owned,     ///< the store's list of what the player owns
    code       ///< a redeem code
};

class Goods {
  public:
    /// Gives everything that the item stands for, shows it unless it comes late, and remembers what can be bought only
    /// once. `Orders` calls this, once for each order.
    static void deliver(int purchaseItemId, OrderReport by);
    /// What can be bought only once, and was.
    static bool isBought(int purchaseItemId);
    /// Its rewards in this edition; none for goods of another kind (a pass, cards, blind boxes).
    static RewardDataList rewards(int purchaseItemId);
};
