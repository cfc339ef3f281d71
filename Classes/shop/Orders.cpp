#include "shop/Orders.h"

#include "data/ShopTables.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "shop/Goods.h"
#include "shop/OrderBook.h"
#include "store/Store.h"
#include "ui/Tell.h"

using namespace eng;

static int underWay = 0;  // the purchase that the store has not answered

static bool known(int item) { return Player::get().getPurchaseItemDataList().getPurchaseItemDataByID(item) != nullptr; }

// --- asked for ---

bool Orders::place(int item) {
    if (OrderBook::add(item)) return true;
    Tell::notSaving();
    return false;
}

bool Orders::purchaseRunning() { return underWay != 0; }
void Orders::stopWaiting() { underWay = 0; }

// What is under way changes before the notices go out, so that a handler may start the next purchase at once.
void Orders::purchaseItem(int item) {
    underWay = item;
    TovSDK& sdk = TovSDK::get();
    if (sdk.testMode) return NotifyBuyItemResult(true, item);
    if (sdk.askStore(item)) return;
    OrderBook::strike(item);
    underWay = 0;
    Notices::post(Notice_Buy_Result_Fail);
}

void Orders::exchange(const std::string& code) {
    if (!OrderBook::addCode()) return Tell::notSaving();
    if (!TovSDK::get().sendCode(code)) OrderBook::strikeCode();
}

// --- reported ---

/// Strikes the order out. False: its goods have come.
static bool due(int item, OrderReport by) {
    const bool ordered = OrderBook::strike(item);
    const bool paidAfterAll = !ordered && by == OrderReport::purchase && OrderBook::strikeRefused(item);
    if (ordered) OrderBook::forgetRefused(item);  // from now on a second report is more likely to be this one's
    if (!ordered && !paidAfterAll && (OrderBook::hasCome(item) || Goods::isBought(item))) return false;
    OrderBook::setCome(item);
    return true;
}

static bool deliver(int item, OrderReport by) {
    const bool awaited = by == OrderReport::purchase || underWay == item;
    {
        const Store::Together orderForGoods;
        if (!due(item, by)) return false;
        if (underWay == item) underWay = 0;
        Goods::deliver(item, by);
    }
    TovSDK::get().refreshNoAdData();
    if (awaited) Notices::post(Notice_Buy_Result_Suc, item);
    return true;
}

void Orders::NotifyBuyItemResult(bool ok, int item) {
    if (ok && known(item)) {
        deliver(item, OrderReport::purchase);
        return;
    }
    if (!known(item) && !underWay) return;
    // A payment for a product that nobody knows leaves the order open: it may still be reported as a late one.
    if (!ok) OrderBook::refuse(known(item) ? item : underWay);
    if (known(item) && underWay && underWay != item) return;  // the one under way has its own answer to come
    underWay = 0;
    Notices::post(Notice_Buy_Result_Fail);
}

void Orders::onPruchseLouDanCall() {
    if (const int item = OrderBook::latest(underWay); known(item)) deliver(item, OrderReport::late);
}

void Orders::onCheckPayCompleteCall(int item) {
    if (known(item) && deliver(item, OrderReport::owned)) Notices::post(Notice_BuyCheck_Result_Suc, item);
}

void Orders::onExchangeSucCall(int item) {
    {
        const Store::Together codeForGoods;
        if (!OrderBook::strikeCode()) return;  // nobody asked, or the service says it twice
        Goods::deliver(item, OrderReport::code);
    }
    Notices::post(Notice_Exchange_Result_Suc, item);
}

void Orders::onExchangeFailCall(const std::string& message) {
    OrderBook::strikeCode();
    Notices::post(Notice_Exchange_Result_Fail, message);
}
