#include "shop/OrderBook.h"

#include <algorithm>
#include <vector>

#include "basics/TovUtils.h"
#include "data/SaveKeys.h"
#include "store/Store.h"

using eng::Store;
using tov::TovUtils;
using Items = std::vector<int>;

static Items read(const char* key) { return TovUtils::SplitStringToInt(Store::getText(key), "_"); }

static void write(const char* key, const Items& items) {
    if (items.empty())
        Store::remove(key);
    else
        Store::setText(key, TovUtils::join(items, "_"));
}

static Items openOrders() {
    Items items = read(EarlierBuyItemIds);
    items.push_back(Store::getInt(LastBuyItemId));
    std::erase(items, 0);
    return items;
}

static bool save(Items items) {
    Store::setInt(LastBuyItemId, items.empty() ? 0 : items.back());
    if (!items.empty()) items.pop_back();
    write(EarlierBuyItemIds, items);
    return Store::flush();
}

bool OrderBook::add(int item) {
    const Items before = openOrders();
    Items items = before;
    items.push_back(item);
    if (save(items)) return true;
    save(before);
    return false;
}

bool OrderBook::strike(int item) {
    Items items = openOrders();
    const auto place = std::ranges::find(items, item);
    if (place == items.end()) return false;
    items.erase(place);
    save(items);
    return true;
}

void OrderBook::refuse(int item) {
    const Store::Together together;
    if (!strike(item)) return;
    Items items = read(RefusedItemIds);
    items.push_back(item);
    write(RefusedItemIds, items);
}

bool OrderBook::strikeRefused(int item) {
    Items items = read(RefusedItemIds);
    const auto place = std::ranges::find(items, item);
    if (place == items.end()) return false;
    items.erase(place);
    write(RefusedItemIds, items);
    return true;
}

void OrderBook::forgetRefused(int item) {
    Items items = read(RefusedItemIds);
    if (std::erase(items, item)) write(RefusedItemIds, items);
}

int OrderBook::latest(int underWay) {
    Items items = openOrders();
    if (!items.empty() && items.back() == underWay) std::ranges::rotate(items, items.end() - 1);
    return items.empty() ? 0 : items.back();
}

bool OrderBook::hasCome(int item) { return std::ranges::count(read(DeliveredItemIds), item) > 0; }

void OrderBook::setCome(int item) {
    if (hasCome(item)) return;
    Items items = read(DeliveredItemIds);
    items.push_back(item);
    write(DeliveredItemIds, items);
    Store::flush();
}

bool OrderBook::addCode() {
    const int before = Store::getInt(OpenCodeCount);
    Store::setInt(OpenCodeCount, before + 1);
    if (Store::flush()) return true;
    Store::setInt(OpenCodeCount, before);
    return false;
}

bool OrderBook::strikeCode() {
    const int open = Store::getInt(OpenCodeCount);
    if (open < 1) return false;
    Store::setInt(OpenCodeCount, open - 1);
    Store::flush();
    return true;
}
