#pragma once
// What the player has ordered from the store and not received yet. An order is saved before the store hears of it, so a
// run that is killed at any moment leaves it to the next one; and its goods are due once, whoever reports it and
// however often. `TovSDK` owns this, and `Goods` knows what each item brings.
#include <map>

enum class OrderReport;

/// The latest open order, 0 for none.
inline constexpr char LastBuyItemId[] = "LastBuyItemId";
/// Those that it has followed, the oldest first: "1005_1002".
inline constexpr char EarlierBuyItemIds[] = "EarlierBuyItemIds";

class Orders {
  public:
    void place(int purchaseItemId);
    void refuse(int purchaseItemId);
    /// The store was paid. True: the order is forgotten, and its goods are due in the same step. False: they have come.
    bool settle(int purchaseItemId, OrderReport by);
    /// The order that a late report is about, which names none; 0 when all have been answered.
    int late() const;

  private:
    std::map<int, int> due_;  // orders of this run without an answer, by item; 0: all of them have been paid out
};
