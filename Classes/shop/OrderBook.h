#pragma once
// The orders that the store has not settled and the items that came, as they are saved. `Orders` owns the pen: every
// entry changes in the same step as the goods.
//
// The store names no order, only its item or nothing at all. What it reports is about
//
//     a purchase        the item's order under way, else the one that was spoken of last. Each payment is reported once
//                       like this, so a second report is a second payment: of an order that was refused, or left.
//     a late order      the latest one of all that has no answer; the one under way only if there is no other
//     an item as owned  its latest order, if that has no answer and the item hasn't come since: what came is listed as
//                       well. Of an item that never came, also one that was refused.
//
// Goods that came by the last two wait for their purchase in the book: it brings nothing more. What is sold once leaves
// no other order of it behind. A report that fits no order counts once for each item: the player has a new phone. What
// a redeem code or gems have brought is no order: it settles none, and stands in no one's way.
#include <optional>

enum class OrderReport;

class OrderBook {
  public:
    /// One more order of this item. False when it can't be saved; then it isn't in the book either.
    static bool add(int item);
    /// The store is asked for the latest order of this item, until it has answered or nobody waits any more: 0.
    static void ask(int item);
    static int asked();
    /// The latest one was not even asked for.
    static void withdraw(int item);
    /// The store refused it; slow kinds of payment are paid after all, perhaps in a later run.
    static void refuse(int item);

    /// Whose goods are due now.
    struct Due {
        int item;
        OrderReport by;        ///< `restored` for an owned item that was not ordered here
        bool ofToday = true;   ///< ordered today
        bool awaited = false;  ///< it ends the purchase under way
    };
    /// Enters a report, of `item` if the store names one. Nothing when the goods have come.
    static std::optional<Due> enter(OrderReport by, int item);

    // --- redeem codes sent and not answered ---
    static bool addCode();
    static bool strikeCode();
};
