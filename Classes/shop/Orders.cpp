#include "shop/Orders.h"

#include <optional>

#include "data/ShopTables.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "scene/Node.h"
#include "shop/Goods.h"
#include "shop/OrderBook.h"
#include "shop/Receipts.h"
#include "store/Store.h"
#include "ui/Tell.h"

using namespace eng;

static bool known(int item) { return Player::get().getPurchaseItemDataList().getPurchaseItemDataByID(item) != nullptr; }

// --- asked for ---

bool Orders::place(int item) {
    if (Receipts::keepRoom() && OrderBook::add(item)) return true;
    Tell::notSaving();
    return false;
}

bool Orders::purchaseRunning() { return OrderBook::asked() != 0; }
void Orders::stopWaiting() { OrderBook::ask(0); }

// What is under way changes before the notices go out, so that a handler may start the next purchase at once.
void Orders::purchaseItem(int item) {
    OrderBook::ask(item);
    TovSDK& sdk = TovSDK::get();
    if (sdk.testMode) return NotifyBuyItemResult(true, item);
    if (sdk.askStore(item)) return;
    OrderBook::withdraw(item);
    stopWaiting();
    Notices::post(Notice_Buy_Result_Fail);
}

void Orders::exchange(const std::string& code) {
    if (!Receipts::keepRoom() || !OrderBook::addCode()) return Tell::notSaving();
    if (!TovSDK::get().sendCode(code)) OrderBook::strikeCode();
}

void Orders::afterGoods(Node* owner, const std::function<void()>& call) {
    for (const char* notice : {Notice_Buy_Result_Suc, Notice_BuyCheck_Result_Suc})
        Notices::observe(owner, notice, [call](const std::string&) { call(); });
}

// --- reported ---

static void deliver(OrderReport by, int item = 0) {
    std::optional<OrderBook::Due> due;
    {
        const Store::Together orderForGoods;
        due = OrderBook::enter(by, item);
        if (!due) return;
        Goods::deliver(due->item, due->by, due->ofToday);
    }
    TovSDK::get().refreshNoAdData();
    if (due->awaited || by == OrderReport::purchase) Notices::post(Notice_Buy_Result_Suc, due->item);
    if (by != OrderReport::purchase) Notices::post(Notice_BuyCheck_Result_Suc, due->item);
    Notices::post(Notice_Goods_Came);
}

void Orders::NotifyBuyItemResult(bool ok, int item) {
    if (ok && known(item)) return deliver(OrderReport::purchase, item);
    const int asked = OrderBook::asked(), meant = known(item) ? item : asked;
    if (!meant) return;
    // A payment for a product that nobody knows leaves the order open: it may still be reported as a late one.
    if (!ok) OrderBook::refuse(meant);
    if (asked && asked != meant) return;  // the one under way has its own answer to come
    stopWaiting();
    Notices::post(Notice_Buy_Result_Fail);
}

void Orders::onPruchseLouDanCall() { deliver(OrderReport::late); }

void Orders::onCheckPayCompleteCall(int item) {
    if (known(item)) deliver(OrderReport::owned, item);
}

void Orders::onExchangeSucCall(int item) {
    {
        const Store::Together codeForGoods;
        if (!OrderBook::strikeCode()) return;  // nobody asked, or the service says it twice
        Goods::deliver(item, OrderReport::code);
    }
    Notices::post(Notice_Exchange_Result_Suc, item);
    Notices::post(Notice_BuyCheck_Result_Suc, item);
    Notices::post(Notice_Goods_Came);
}

void Orders::onExchangeFailCall(const std::string& message) {
    OrderBook::strikeCode();
    Notices::post(Notice_Exchange_Result_Fail, message);
}
