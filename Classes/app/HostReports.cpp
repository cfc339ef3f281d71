#include "app/HostReports.h"

#include <functional>
#include <string>
#include <utility>

#include "data/ShopTables.h"
#include "event/Notices.h"
#include "host/HostCallbacks.h"
#include "host/MainQueue.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "shop/Orders.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/frame/SceneManager.h"

using eng::HostCallbacks;
using std::string;

// Not an action of the running scene: what was paid must survive a change of scene, and the end of the game.
static void later(std::function<void()> job) { eng::MainQueue::deliver(std::move(job), 0.05f); }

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
    const int edition = TovSDK::get().getTheVersionType();
    const auto* item = Player::get().getPurchaseItemDataList().getPurchaseItemDataByVersionItemId(edition, product);
    return item ? item->purchaseId : 0;
}

void HostReports::listen() {
    HostCallbacks::add("purchaseItemComplete", [](int code, const string& product) {
        later([=] { Orders::NotifyBuyItemResult(code == 0, idOf(product)); });
    });
    HostCallbacks::add("purchaseLouDan", [] { later(Orders::onPruchseLouDanCall); });
    HostCallbacks::add("checkItemComplete", [](int code, const string& product) {
        later([=] {
            Player::get().setPayCheckDone(true);
            if (code == 0) Orders::onCheckPayCompleteCall(idOf(product));
        });
    });
    HostCallbacks::add("onPurchasePriceRefrsh", [] { now([] { TovSDK::get().refreshGooglePriceArr(); }); });

    HostCallbacks::add("finishWatchView",
                       [](int code, const string& tag) { later([=] { Video::ended(code == 0, tag); }); });
    HostCallbacks::add("closeVideoCall", [] {});

    HostCallbacks::add("exchangeSuccess", [](const string& product) {
        later([=] {
            // The welfare pack of the redeem service is no purchase item.
            if (const int id = product == "101" ? 101 : idOf(product)) Orders::onExchangeSucCall(id);
        });
    });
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
