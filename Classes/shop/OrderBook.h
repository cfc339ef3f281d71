#pragma once
// What the store and the redeem service owe the player, and what has come, as it is saved. `Orders` owns the pen: every
// entry changes in the same step as the goods.

class OrderBook {
  public:
    /// One more order of this item. False when it can't be saved; then it isn't in the book either.
    static bool add(int item);
    /// False when there is no such order.
    static bool strike(int item);
    /// The store refused an order; slow kinds of payment are paid after all, perhaps in a later run.
    static void refuse(int item);
    /// Strikes out one that was refused; false when there is none.
    static bool strikeRefused(int item);
    static void forgetRefused(int item);
    /// The order that a report without a name is about: the latest one, before the one under way. 0 for none.
    static int latest(int underWay);

    /// Came to this installation, by an order that the store named.
    static bool hasCome(int item);
    static void setCome(int item);

    // --- redeem codes sent and not answered ---
    static bool addCode();
    static bool strikeCode();
};
