#pragma once
// What is sold for money: one row for each item of data/PurchaseId.h that plays by a rule of its own, and the one place
// that hands goods over, whoever reports the paid order. A window that sells something only says so to the player
// (`Purchase`).
#include "data/RewardDataList.h"

enum class OrderReport {
    purchase,  ///< the end of a purchase that a window waits for
    late,      ///< an earlier order: its goods come quietly
    owned,     ///< an order that the store names in its list of what the player owns
    restored,  ///< in that list, and not ordered here: she has a new phone
    code       ///< a redeem code
};

class Goods {
  public:
    /// Gives everything that the item stands for, shows it unless it comes late, and remembers what can be bought only
    /// once. `Orders` calls this, once for each order. What is sold once a day was that day's: `ofToday` or not.
    static void deliver(int purchaseItemId, OrderReport by, bool ofToday = true);
    static bool isSoldOnce(int purchaseItemId);
    /// What is sold once, or once a day, and was bought.
    static bool isBought(int purchaseItemId);
    /// Its rewards in this edition; none for goods of another kind (a pass, cards, blind boxes).
    static RewardDataList rewards(int purchaseItemId);
    /// What the channels want to be paid in all for the suit of a first purchase, in yuan; 0 where any purchase will
    /// do.
    static int sumForBonus();
};
