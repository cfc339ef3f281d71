#pragma once
// Everything that the player pays for with real money or has a redeem code for takes one way:
//
//     the window asks   Purchase → Orders → TovSDK → the host
//     the host reports  HostReports → Orders → Goods → the player's profile → a notice → the window
//
// An order is in the `OrderBook`, saved, before the store hears of it, and is settled there in the same step in which
// its goods come. So whoever kills the game at any moment leaves it to the next run, and
//
//     a payment brings its goods once, whichever report of it comes first and however many follow, with all that
//     belongs to it; what is sold once never comes twice; an order that was refused or left gives nothing and takes
//     nothing from another; and where two truths look the same from here, the player has paid.
//
// Which order a report is about stands at the `OrderBook`.
//
// Windows that sell something call `Purchase`; only the window for redeem codes calls `exchange`.
#include <functional>
#include <string>

namespace eng {
class Node;
}

// What comes of it. An id is carried as its digits; its goods have been given already.
#define NOTICE(name) inline constexpr char name[] = #name
NOTICE(Notice_Buy_Result_Suc);        // id of the purchase item
NOTICE(Notice_Buy_Result_Fail);       // nothing
NOTICE(Notice_BuyCheck_Result_Suc);   // id of an item that came late, again or for a code: it may be sold no more
NOTICE(Notice_Exchange_Result_Suc);   // id of the purchase item behind the code
NOTICE(Notice_Exchange_Result_Fail);  // the service's own words
#undef NOTICE

class Orders {
  public:
    // --- asked for ---
    /// False when the order can't be saved: nothing may be sold then, and the player has been told.
    static bool place(int purchaseItemId);
    /// Asks the store for the order that was just placed. The end is announced: at once for an item that this edition
    /// does not sell, and when the host can't sell at all.
    static void purchaseItem(int purchaseItemId);
    static bool purchaseRunning();
    /// The store is silent: the next purchase may begin. What it says later still counts.
    static void stopWaiting();
    /// A redeem code; like an order it is remembered first.
    static void exchange(const std::string& code);
    /// For what a window sells or promises: runs whenever goods have come, however they were reported, while `owner` is
    /// there.
    static void afterGoods(eng::Node* owner, const std::function<void()>& call);

    // --- reported: `HostReports` calls these ---
    static void NotifyBuyItemResult(bool ok, int purchaseItemId);
    /// An earlier order was paid. Its goods come without any window.
    static void onPruchseLouDanCall();
    /// The player owns this, says the store, whenever it is asked.
    static void onCheckPayCompleteCall(int purchaseItemId);
    static void onExchangeSucCall(int purchaseItemId);
    static void onExchangeFailCall(const std::string& message);
};
