// What reaches the game from its host, and what must come of it: the right goods, once, and a game that goes on.
#include <unistd.h>

#include <filesystem>

#include "GameTest.h"
#include "data/SaveKeys.h"
#include "desktop/StandInHost.h"
#include "event/Notices.h"
#include "host/HostCallbacks.h"
#include "platform/HostReports.h"
#include "platform/TovSDK.h"
#include "player/EntityMgr.h"
#include "player/Player.h"
#include "store/Store.h"
#include "time/Clock.h"
#include "ui/Purchase.h"
#include "ui/Video.h"

using namespace eng;
using namespace std::string_literals;

namespace {

// Each test buys items of its own: the bridge remembers for its whole life what it has granted.
class BridgeTest : public GameTest {
  protected:
    BridgeTest() {
        Store::setBool(DataSave_XinRenTeHuiState, true);  // the gift for a first purchase came before
        HostCalls::use(host);
        HostReports::listen();
        window = enterGame();
        for (const char* name :
             {Notice_Buy_Result_Suc, Notice_Buy_Result_Fail, Notice_PlayVideo_Suc, Notice_PlayVideo_Fail})
            Notices::observe(window, name, [this, name](const std::string& text) {
                heard.push_back(std::string(name).substr(7) + (text.empty() ? "" : " " + text));
            });
    }
    ~BridgeTest() override { HostCalls::use(nullptr); }

    static void report(const char* callback, int code, const std::string& text) {
        HostCallbacks::call(callback, {code, text});
    }
    static int gems() { return Player::get().getPlayerZsh(); }
    static int order() { return Store::getInt(LastBuyItemId); }
    std::vector<std::string> listen() { return std::exchange(heard, {}); }

    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
    Node* window = nullptr;
    std::vector<std::string> heard;
};
using Heard = std::vector<std::string>;

TEST_F(BridgeTest, ASecondRequestWaitsForTheFirst) {
    TovSDK& sdk = TovSDK::get();
    host->answer("purchaseItem", "never");
    EXPECT_TRUE(sdk.purchaseItem(1001));
    EXPECT_FALSE(sdk.purchaseItem(1002));
    EXPECT_EQ(order(), 1001);
    report("purchaseItemComplete", 0, "1001");
    report("purchaseItemComplete", 0, "1001");  // a host that says everything twice
    run(0.2f);
    EXPECT_EQ(gems(), 60);
    EXPECT_EQ(order(), 0);
    EXPECT_EQ(listen(), Heard{"Buy_Result_Suc 1001"});

    host->answer("purchaseItem", "refused");
    EXPECT_TRUE(sdk.purchaseItem(1002));
    run(1);
    EXPECT_EQ(listen(), Heard{"Buy_Result_Fail"});
    host->answer("purchaseItem", "paid");
    EXPECT_TRUE(sdk.purchaseItem(1001));
    run(1);
    EXPECT_EQ(gems(), 120);
}

TEST_F(BridgeTest, APaidOrderOutlivesItsWindowAndScene) {
    bool told = false;
    Purchase::buy(1003, window, [&] { told = true; });
    scenes().onStatusChanged(ESceneID::home);
    run(1);
    EXPECT_EQ(gems(), 330);
    EXPECT_FALSE(told);
    EXPECT_FALSE(TovSDK::get().purchaseRunning());
}

TEST_F(BridgeTest, ASilentStoreLocksNobodyIn) {
    int closed = 0;
    auto* close = Button::create();
    close->setSize({100, 100});
    close->setPosition(300, 300);
    close->onClick([&](Widget*) { ++closed; });
    window->addChild(close);
    host->answer("purchaseItem", "never");
    bool paid = false;
    Director::touch(1, TouchPhase::began, {300, 300});
    Purchase::buy(1020, window, [&] { paid = true; });
    Director::touch(1, TouchPhase::ended, {300, 300});
    run(29);
    tap(close);
    back();
    EXPECT_EQ(closed, 0) << "the store has the word";
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom);
    run(1);
    tap(close);
    EXPECT_EQ(closed, 1);
    report("purchaseItemComplete", 0, "1020");
    run(0.1f);
    EXPECT_TRUE(paid);
    EXPECT_EQ(gems(), 4500);

    // Two of the same, both paid in the end, and said twice.
    for (int i = 0; i < 2; ++i) {
        Purchase::buy(1020, window, {});
        run(31);
    }
    for (int i = 0; i < 4; ++i) report("purchaseItemComplete", 0, "1020");
    run(0.1f);
    EXPECT_EQ(gems(), 3 * 4500);
}

TEST_F(BridgeTest, AnUnknownProductBuysNothing) {
    host->answer("purchaseItem", "never");
    for (const char* product : {"", "null", "somebody else's"}) {
        TovSDK::get().purchaseItem(1004);
        report("purchaseItemComplete", 0, product);
        run(0.2f);
        EXPECT_EQ(listen(), Heard{"Buy_Result_Fail"}) << product;
    }
    EXPECT_EQ(gems(), 0);
    EXPECT_EQ(order(), 1004);  // something was paid, after all
    HostCallbacks::call("purchaseLouDan");
    run(0.2f);
    EXPECT_EQ(gems(), 800);
}

TEST_F(BridgeTest, ALateOrderIsDeliveredOnce) {
    Store::setInt(LastBuyItemId, 1005);  // of a run that was killed
    Store::setBool(DataSave_XinRenTeHuiState, false);
    for (int i = 0; i < 3; ++i) HostCallbacks::call("purchaseLouDan");
    run(0.2f);
    report("checkItemComplete", 0, "1005");
    report("purchaseItemComplete", 0, "1005");
    run(0.2f);
    EXPECT_EQ(gems(), 1600 + 50);
    EXPECT_EQ(order(), 0);
    EXPECT_TRUE(Player::get().isSuitPartAllGet(1048));  // the gift for a first purchase, a suit worth 50 gems

    // What can be bought once only is not given again, however often the store names it.
    Store::setBool(DataSave_SD2021NewDressHaveBuy, true);
    report("checkItemComplete", 0, "1040");
    run(0.2f);
    EXPECT_EQ(gems(), 1600 + 50);
}

// What a killed process leaves is what its files hold at that moment: they are copied, and the next run opens the copy.
TEST_F(BridgeTest, AKilledPurchaseIsDeliveredOnce) {
    enum Moment { theStoreIsAsked, itHasNotAnswered, theAnswerIsOnItsWay, theGoodsHaveCome };
    namespace fs = std::filesystem;
    const fs::path folder = fs::temp_directory_path() / ("orders" + std::to_string(::getpid()));
    const auto buyUntil = [&](Moment end, int item) {
        const auto at = [&](Moment moment) {
            if (moment != end) return;
            for (const char* part : {"", "-wal"})
                fs::copy_file(folder / ("run"s + part), folder / ("left"s + part),
                              fs::copy_options::overwrite_existing);
        };
        host->answer("purchaseItem", [&](const StandInHost::Arguments&) {
            at(theStoreIsAsked);
            return HostValue();
        });
        TovSDK::get().purchaseItem(item);
        at(itHasNotAnswered);
        report("purchaseItemComplete", 0, std::to_string(item));
        at(theAnswerIsOnItsWay);
        run(0.2f);
        at(theGoodsHaveCome);

        Store::close();
        for (const char* part : {"", "-wal"}) fs::rename(folder / ("left"s + part), folder / ("run"s + part));
        Store::open(folder / "run");
        EntityMgr::get().reload();
    };
    for (const Moment end : {theStoreIsAsked, itHasNotAnswered, theAnswerIsOnItsWay, theGoodsHaveCome}) {
        SCOPED_TRACE(end);
        fs::remove_all(folder);
        Store::open(folder / "run");
        EntityMgr::get().reload();
        Store::setBool(DataSave_XinRenTeHuiState, true);
        buyUntil(itHasNotAnswered, 1003);  // a second order does not make the game forget the first
        buyUntil(end, 1002);
        EXPECT_EQ(gems(), end == theGoodsHaveCome ? 125 : 0);
        for (int i = 0; i < 3; ++i) HostCallbacks::call("purchaseLouDan");
        run(0.2f);
        EXPECT_EQ(gems(), 125 + 330);
        EXPECT_EQ(order(), 0);
    }
    fs::remove_all(folder);
}

TEST_F(BridgeTest, AnAnswerCountsForItsOwnPurchase) {
    host->answer("purchaseItem", "refused");
    TovSDK::get().purchaseItem(1021);
    run(1);
    host->answer("purchaseItem", "never");
    std::string told;
    Purchase::buy(
        1022, window, [&] { told += "paid"; }, [&] { told += "failed"; });
    report("purchaseItemComplete", 1, "1021");  // once more
    report("purchaseItemComplete", 0, "1021");  // or was it paid after all?
    run(0.2f);
    EXPECT_EQ(told, "");
    EXPECT_EQ(order(), 1022);
    report("purchaseItemComplete", 0, "1022");
    run(0.2f);
    EXPECT_EQ(told, "paid");
    EXPECT_EQ(order(), 0);
}

TEST_F(BridgeTest, ACodeIsPaidOnce) {
    host->answer("exchange", "never");
    for (int code = 1; code <= 2; ++code) {
        TovSDK::get().exchange("SPRING");
        for (const char* product : {"", "null", "1001", "1001"}) HostCallbacks::call("exchangeSuccess", {product});
        run(0.2f);
        EXPECT_EQ(gems(), 60 * code);
    }
}

TEST_F(BridgeTest, AHostWithoutAnyMethod) {
    HostCalls::use(nullptr);
    TovSDK& sdk = TovSDK::get();
    EXPECT_TRUE(sdk.canPlayRewardAd() && sdk.canPlayVideo(1016) && sdk.shouldShowAgeTip() && sdk.isIncludeAd());
    EXPECT_FALSE(sdk.canPayEstimate() || sdk.checkCanSaveImg() || sdk.getAgreePrivacyPolicy() || sdk.isNoAdGet());
    EXPECT_EQ(sdk.getPayAmount(), 0);
    EXPECT_EQ(sdk.getCaptureImgPath(), "");
    sdk.showInterstitialAd(1008);

    for (int i = 0; i < 2; ++i) EXPECT_TRUE(sdk.purchaseItem(1019));
    EXPECT_EQ(listen(), (Heard{"Buy_Result_Fail", "Buy_Result_Fail"}));
    EXPECT_EQ(order(), 0);
    bool failed = false;
    EXPECT_TRUE(Video::play(
        1016, window, [] { FAIL(); }, [&] { failed = true; }));
    EXPECT_FALSE(failed);  // not before the window has finished starting it
    run(0.2f);
    EXPECT_TRUE(failed);
}

TEST_F(BridgeTest, AsksForAdsUnlessTheyWereBoughtAway) {
    TovSDK& sdk = TovSDK::get();
    Edition::versionType = Edition::kGooglePlay;
    Director::setDeviceSize({1280, 1920});
    host->answer("hasNativeAd", "true");
    const auto all = [&] {
        host->takeCalls();
        sdk.showInterstitialAd(1001);
        sdk.showInterstitialAd(1002);
        sdk.showInterstitialAd(77);
        sdk.showBannerAD("main");
        sdk.showNativeWithRect("main", {100, 200, 300, 50.9f});
        EXPECT_EQ(sdk.HaveNativeAd("main"), !Player::get().getHaveBuyNoAD());
        return host->takeCalls();
    };
    EXPECT_EQ(all(),
              "showInterstitialAd \"1001\"\nshowInterstitialVideoAd \"1002\"\nshowBannerAD \"main\"\n"
              "showNativeAd \"main\" 200 400 600 100\nhasNativeAd \"main\"\n");
    Player::get().setHaveBuyNoAD(true);
    EXPECT_EQ(all(), "hideBannerAD\nhideBannerAD\nhideBannerAD\nhideBannerAD\nhideBannerAD\nhideNativeAd\n");
    Director::setDeviceSize({640, 960});
}

TEST_F(BridgeTest, PricesFallBackOnTheBuiltInOnes) {
    TovSDK& sdk = TovSDK::get();
    host->answer("getTheGooglePriceArrStr", "US$ 1;;3,99 €");
    HostCallbacks::call("onPurchasePriceRefrsh");
    EXPECT_EQ(sdk.getGooglePriceStrByPurchaseItemId(1001), "$0.99");  // only on the game's thread
    run(0.1f);
    EXPECT_TRUE(sdk.isHaveGetGooglePrice());
    const std::pair<int, const char*> prices[] = {{1001, "US$ 1"}, {1002, "$2.99"}, {1003, "3,99 €"}, {1004, "$9.99"},
                                                  {1040, "$6.99"}, {1041, ""},      {1000, ""}};
    for (const auto& [id, price] : prices) EXPECT_EQ(sdk.getGooglePriceStrByPurchaseItemId(id), price) << id;
}

TEST_F(BridgeTest, AVideoMayStartTheNextOne) {
    // From inside the end of the first; the host reports that end twice.
    host->answer("playRewardAd", "never");
    std::string seen;
    Video::play(1016, window, [&] {
        seen += "a";
        Video::play(
            1017, window, [&] { seen += "b"; }, [&] { seen += "-"; });
    });
    report("finishWatchView", 0, "");
    run(0.1f);
    EXPECT_EQ(TovSDK::get().currentVideo(), 1017);
    report("finishWatchView", 0, "");
    report("finishWatchView", 0, "");
    run(0.1f);
    EXPECT_EQ(seen, "ab");
    EXPECT_EQ(Store::getInt(DataSave_JingJiGetHuaNum), 40);

    // One that never ends is given up for the next.
    Video::play(
        1018, window, [&] { seen += "c"; }, [&] { seen += "-"; });
    Video::play(1019, window, [&] { seen += "d"; });
    back();
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom) << "it is about to cover the screen";
    report("finishWatchView", 1, "");
    run(0.1f);
    EXPECT_EQ(seen, "ab-");
    EXPECT_EQ(listen(),
              (Heard{"PlayVideo_Suc 1016", "PlayVideo_Suc 1017", "PlayVideo_Fail 1018", "PlayVideo_Fail 1019"}));
}

TEST_F(BridgeTest, IdentityNumbers) {
    const std::pair<const char*, bool> numbers[] = {{"11010519491231002X", true},  {"11010519491231002x", true},
                                                    {"110105194912310021", false}, {"440308199901101512", true},
                                                    {"440308199913101512", false}, {"11010519491231X02X", false},
                                                    {"110105491231002", true},     {"110105490230002", false},
                                                    {"1101054912310", false},      {"", false}};
    for (const auto& [number, right] : numbers)
        EXPECT_EQ(TovSDK::get().isZhenCorrect_drelkshiming(number), right) << number;
    Clock::set({2022, 7, 15, 12, 0, 0});
    EXPECT_EQ(TovSDK::get().getPlayerShiMingPlayerAge({2008, 7, 15}), 14);
    EXPECT_EQ(TovSDK::get().getPlayerShiMingPlayerAge({2008, 7, 16}), 13);
}

}  // namespace
