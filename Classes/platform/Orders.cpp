/*
 * Keeps the open orders in the store and decides whether a payment report still earns its goods.
 * The saved list outlives the run, while due_ counts only what this run has placed; if more copies
 * of an item are saved than due_ expects, an earlier run left them. place() adds to both, and
 * refuse() and settle() take away.
 */
#include "platform/Orders.h"

#include <algorithm>
#include <vector>

#include "TovUtils.h"
#include "platform/Goods.h"
#include "store/Store.h"

using eng::Store;
using tov::TovUtils;

static std::vector<int> openOrders() {
    std::vector<int> items = TovUtils::SplitStringToInt(Store::getText(EarlierBuyItemIds), "_");
    items.push_back(Store::getInt(LastBuyItemId));
    std::erase(items, 0);
    return items;
}

static void save(std::vector<int> items) {
    const Store::Together together;
    Store::setInt(LastBuyItemId, items.empty() ? 0 : items.back());
    // From 1005, 1002, 1003 the last goes to LastBuyItemId and "1005_1002" to the other key.
    if (items.size() > 1) {
        items.pop_back();
        Store::setText(EarlierBuyItemIds, TovUtils::join(items, "_"));
    } else {
        Store::remove(EarlierBuyItemIds);
    }
    Store::flush();
}

static void forget(int item) {
    std::vector<int> items = openOrders();
    const auto place = std::find(items.begin(), items.end(), item);
    if (place == items.end()) return;
    items.erase(place);
    save(items);
}

void Orders::place(int item) {
    std::vector<int> items = openOrders();
    items.push_back(item);
    save(items);
    ++due_[item];
}

void Orders::refuse(int item) {
    if (const auto due = due_.find(item); due != due_.end()) {
        // Paid out in this run, so a refusal that comes afterwards changes nothing.
        if (due->second == 0) return;
        if (--due->second == 0) due_.erase(due);  // should it be paid after all, it counts
    }
    forget(item);
}

bool Orders::settle(int item, OrderReport by) {
    const std::vector<int> items = openOrders();
    // A new entry of 0 stays behind, so that a repeated report finds the item known.
    const auto [place, unheardOf] = due_.try_emplace(item, 0);
    int& due = place->second;
    const bool leftByEarlierRun = std::ranges::count(items, item) > due;
    // The answer to a purchase is about this run's; all other reports are rather about what was left.
    if (by == OrderReport::purchase || !leftByEarlierRun) {
        // With one order due, the first answer lowers 1 to 0 and returns true; a second finds a
        // known 0 and returns false.
        if (due > 0)
            --due;
        else if (!unheardOf || (!leftByEarlierRun && Goods::isBought(item)))
            return false;
    }
    forget(item);
    return true;
}

int Orders::late() const {
    const std::vector<int> items = openOrders();
    const auto leftByEarlierRun = [&](int item) {
        const auto due = due_.find(item);
        return std::ranges::count(items, item) > (due == due_.end() ? 0 : due->second);
    };
    // Newest first: with 1005 and 1002 saved and one 1002 due, this gives 1005.
    const auto left = std::find_if(items.rbegin(), items.rend(), leftByEarlierRun);
    if (left != items.rend()) return *left;
    return items.empty() ? 0 : items.back();
}
