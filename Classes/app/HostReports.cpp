/*
 * Carries the host's callbacks into the game. What concerns goods already paid for or redeemed is
 * filed with `Receipts`, which hands it to `settle`; the rest is queued through `later`, `now` or
 * `inGame`. `listen` sets all this up and needs the player's tables, so the player must exist
 * before. `door` guards `soldOnce`, so that `isSoldOnce` can't meet a half-filled set.
 */
#include "app/HostReports.h"

#include <functional>
#include <mutex>
#include <set>
#include <string>
#include <utility>

#include "data/ShopTables.h"
#include "event/Notices.h"
#include "host/HostCallbacks.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "shop/Goods.h"
#include "shop/Orders.h"
#include "shop/Receipts.h"
#include "time/MainQueue.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/frame/SceneManager.h"

using eng::HostCallbacks;
using std::string;

// Not an action of the running scene: what was paid must survive a change of scene, and the end of the game.
static void later(std::function<void()> job) { eng::MainQueue::deliver(std::move(job), 0.05f); }

// The scene is checked when the job comes due, not when the host calls. Outside a game scene the
// job is dropped, not kept for later.
static void inGame(std::function<void()> job) {
    later([job = std::move(job)] {
        if (SceneManager::get().inGameScene()) job();
    });
}

static void now(std::function<void()> job) { eng::MainQueue::post(std::move(job)); }

static void showPermissionTip(int kind) {
    eng::MainQueue::post([kind] { UIFactory::open(WINDOW_ID::PermissionTipForm, {kind}); }, 0.2f);
}

/// 0 for a product that nobody sells.
static int idOf(const string& product) {
    // Editions have their own product names for the same item, so the lookup takes the edition
    // along with the name.
    const int edition = TovSDK::get().getTheVersionType();
    const auto* item = Player::get().getPurchaseItemDataList().getPurchaseItemDataByVersionItemId(edition, product);
    return item ? item->purchaseId : 0;
}

static void settle(const string& kind, const string& product) {
    // The kinds are the words that `listen` files below. A new one needs its line here, or its
    // receipt has no effect.
    if (kind == "paid") Orders::NotifyBuyItemResult(true, idOf(product));
    if (kind == "late") Orders::onPruchseLouDanCall();
    if (kind == "owned") Orders::onCheckPayCompleteCall(idOf(product));
    if (kind != "redeemed") return;
    // The welfare pack of the redeem service is no purchase item.
    if (const int id = product == "101" ? 101 : idOf(product)) Orders::onExchangeSucCall(id);
}

static std::mutex door;
static std::set<string> soldOnce;

bool HostReports::isSoldOnce(const string& product) {
    const std::lock_guard lock(door);
    // An empty set answers true for any product, as it does before `listen` has filled it.
    return soldOnce.empty() || soldOnce.contains(product);
}

static void rememberWhatIsSoldOnce() {
    const std::lock_guard lock(door);
    soldOnce.clear();
    for (const auto& [id, item] : Player::get().getPurchaseItemDataList().rows())
        if (Goods::isSoldOnce(id)) soldOnce.insert(item.getPurchaseItemIdStr(TovSDK::get().getTheVersionType()));
}

void HostReports::listen(const string& receipts) {
    rememberWhatIsSoldOnce();
    // Opened before the callbacks are added, since several of them file receipts.
    Receipts::open(receipts, settle);
    HostCallbacks::add("purchaseItemComplete", [](int code, const string& product) {
        // Code 0 is success and leaves a receipt. A failure has nothing to keep, so it goes
        // straight to `Orders`.
        if (code == 0) return Receipts::add("paid", product);
        later([=] { Orders::NotifyBuyItemResult(false, idOf(product)); });
    });
    HostCallbacks::add("purchaseLouDan", [] { Receipts::add("late", ""); });
    HostCallbacks::add("checkItemComplete", [](int code, const string& product) {
        if (code == 0) Receipts::add("owned", product);
        // Runs for either code: a failed check is also a finished one.
        later([] { Player::get().setPayCheckDone(true); });
    });
    HostCallbacks::add("onPurchasePriceRefrsh", [] { now([] { TovSDK::get().refreshGooglePriceArr(); }); });

    HostCallbacks::add("finishWatchView",
                       [](int code, const string& tag) { later([=] { Video::ended(code == 0, tag); }); });
    HostCallbacks::add("closeVideoCall", [] {});

    HostCallbacks::add("exchangeSuccess", [](const string& product) { Receipts::add("redeemed", product); });
    HostCallbacks::add("exchangeFaild",
                       [](int, const string& message) { later([=] { Orders::onExchangeFailCall(message); }); });

    HostCallbacks::add("onRequestPermissionsSucCall",
                       [] { now([] { eng::Notices::post(Notice_RequestPermissionsSuc); }); });
    constexpr int refused = 2, onlyTheSystemsSettingsCanHelp = 3;
    HostCallbacks::add("onRequestPermissionsFailCall", [] { showPermissionTip(refused); });
    HostCallbacks::add("onRequestPermissionsSet", [] { showPermissionTip(onlyTheSystemsSettingsCanHelp); });
    HostCallbacks::add("gotoShopMarketReward", [] { inGame([] { TovSDK::get().onGoToShopMarketReslut(); }); });
    HostCallbacks::add("qqCallFail", [](int code) { later([=] { TovSDK::get().onQQCallResult(code); }); });
    HostCallbacks::add("onRemoteConfigNetSucCall", [] { now([] { TovSDK::get().onRemoteConfigNetSucCall(); }); });
}
