// What reaches the game from its host, and what must come of it: the right goods, once, and a game that goes on.
#include "GameTest.h"
#include "app/HostReports.h"
#include "data/SaveKeys.h"
#include "desktop/StandInHost.h"
#include "event/Notices.h"
#include "host/HostCallbacks.h"
#include "platform/TovSDK.h"
#include "player/EntityMgr.h"
#include "player/Player.h"
#include "shop/Orders.h"
#include "shop/Purchase.h"
#include "store/Store.h"
#include "time/Clock.h"
#include "ui/Video.h"

using namespace eng;
using namespace std::string_literals;

namespace {

class BridgeTest : public GameTest {
  protected:
    BridgeTest() {
        Store::setBool(DataSave_XinRenTeHuiState, true);  // the gift for a first purchase came before
        HostCalls::use(host);
        HostReports::listen();
        Orders::stopWaiting();
        window = enterGame();
        for (const char* name :
             {Notice_Buy_Result_Suc, Notice_Buy_Result_Fail, Notice_PlayVideo_Suc, Notice_PlayVideo_Fail})
            Notices::observe(window, name, [this, name](const std::string& text) {
                // Drops the first seven characters of the notice's name, so that tests read
                // "Buy_Result_Suc 1001".
                heard.push_back(std::string(name).substr(7) + (text.empty() ? "" : " " + text));
            });
    }
    ~BridgeTest() override { HostCalls::use(nullptr); }

    static void report(const char* callback, int code, const std::string& text) {
        HostCallbacks::call(callback, {code, text});
    }
    static int gems() { return Player::get().getPlayerZsh(); }
    static int order() { return Store::getInt(LastBuyItemId); }
    // Goes to the store only if the order was accepted, and without a window or callbacks, unlike
    // Purchase::buy.
    static void buy(int item) {
        if (Orders::place(item)) Orders::purchaseItem(item);
    }
    // Hands over what was heard and empties the list, so each expectation covers only the time
    // since the last one.
    std::vector<std::string> listen() { return std::exchange(heard, {}); }

    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
    Node* window = nullptr;
    std::vector<std::string> heard;
};
using Heard = std::vector<std::string>;

TEST_F(BridgeTest, ADamagedNumberStopsNoPayment) {
    Store::setInt(SettledReceipts, Store::kMost);
    // The constructor has listened already, before the number was damaged, so it is done again
    // with the largest number in place. Both payments must still arrive: 60 gems, then 120.
    HostReports::listen();
    for (int i = 1; i <= 2; ++i) {
        buy(1001);
        run(1);
        EXPECT_EQ(gems(), 60 * i);
    }
}

TEST_F(BridgeTest, ASecondRequestWaitsForTheFirst) {
    host->answer("purchaseItem", "never");
    Purchase::buy(1001, window, {});
    // Dropped, not queued: the remembered order stays 1001, and no notice about 1002 follows when
    // the first one is paid.
    Purchase::buy(1002, window, {});
    EXPECT_EQ(order(), 1001);
    report("purchaseItemComplete", 0, "1001");
    report("purchaseItemComplete", 0, "1001");  // a host that says everything twice
    run(0.2f);
    EXPECT_EQ(gems(), 60);
    EXPECT_EQ(order(), 0);
    EXPECT_EQ(listen(), Heard{"Buy_Result_Suc 1001"});

    host->answer("purchaseItem", "refused");
    buy(1002);
    run(1);
    EXPECT_EQ(listen(), Heard{"Buy_Result_Fail"});
    host->answer("purchaseItem", "paid");
    buy(1001);
    run(1);
    // The refused 1002 has left neither gems nor a lock behind: 60 from before and 60 from this
    // order.
    EXPECT_EQ(gems(), 120);
}

TEST_F(BridgeTest, APaidOrderOutlivesItsWindowAndScene) {
    bool told = false;
    Purchase::buy(1003, window, [&] { told = true; });
    // The scene changes before the host's answer is handled. The goods belong to the player and
    // come anyway, while the callback belongs to the window and is dropped with it.
    scenes().onStatusChanged(ESceneID::home);
    run(1);
    EXPECT_EQ(gems(), 470);
    EXPECT_FALSE(told);
    EXPECT_FALSE(Orders::purchaseRunning());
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
    // The finger comes down before the purchase and is lifted after it, so this half-made press
    // must not close the window either.
    Director::touch(1, TouchPhase::began, {300, 300});
    Purchase::buy(1020, window, [&] { paid = true; });
    Director::touch(1, TouchPhase::ended, {300, 300});
    run(29);
    tap(close);
    back();
    EXPECT_EQ(closed, 0) << "the store has the word";
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom);
    // 29 seconds have passed with the buttons and back locked; this one makes 30, and the lock
    // opens without an answer. The order stays open all the same, so the late report below still
    // pays and still calls the window.
    run(1);
    tap(close);
    EXPECT_EQ(closed, 1);
    report("purchaseItemComplete", 0, "1020");
    run(0.1f);
    EXPECT_TRUE(paid);
    EXPECT_EQ(gems(), 10900);

    // Two of the same, both paid in the end, and said twice.
    for (int i = 0; i < 2; ++i) {
        Purchase::buy(1020, window, {});
        // 31 seconds outlast the lock, so the second purchase is accepted while the first is
        // unanswered. Of the four reports below, two find an order: with the earlier payment that
        // makes 3 * 10900 = 32700 gems.
        run(31);
    }
    for (int i = 0; i < 4; ++i) report("purchaseItemComplete", 0, "1020");
    run(0.1f);
    EXPECT_EQ(gems(), 3 * 10900);
}

TEST_F(BridgeTest, AnUnknownProductBuysNothing) {
    host->answer("purchaseItem", "never");
    // Each of these is reported with code 0, that is as paid, but names nothing that can be
    // delivered. The buyer hears of a failure and gets no gems, yet the order must not be
    // forgotten.
    for (const char* product : {"", "null", "somebody else's"}) {
        buy(1004);
        report("purchaseItemComplete", 0, product);
        run(0.2f);
        EXPECT_EQ(listen(), Heard{"Buy_Result_Fail"}) << product;
    }
    EXPECT_EQ(gems(), 0);
    EXPECT_EQ(order(), 1004);  // something was paid, after all
    // This call names no product, so the remembered order decides what is delivered: 1004, worth
    // 1070 gems.
    HostCallbacks::call("purchaseLouDan");
    run(0.2f);
    EXPECT_EQ(gems(), 1070);
}

TEST_F(BridgeTest, ALateOrderIsDeliveredOnce) {
    Store::setInt(LastBuyItemId, 1005);  // of a run that was killed
    Store::setBool(DataSave_XinRenTeHuiState, false);
    // The first of the three calls delivers the remembered order and the others find none. The two
    // reports after that name 1005 again and must not add to the 2150 gems and the 50 of the gift.
    for (int i = 0; i < 3; ++i) HostCallbacks::call("purchaseLouDan");
    run(0.2f);
    report("checkItemComplete", 0, "1005");
    report("purchaseItemComplete", 0, "1005");
    run(0.2f);
    EXPECT_EQ(gems(), 2150 + 50);
    EXPECT_EQ(order(), 0);
    EXPECT_TRUE(Player::get().isSuitPartAllGet(1048));  // the gift for a first purchase, a suit worth 50 gems

    // At every start the store names all that it ever sold.
    const auto everyStart = [](const char* item) {
        // Reloads the player and reports the same product in both ways, three times over. The sum
        // returned shows whether six reports paid more than once.
        for (int start = 0; start < 3; ++start) {
            EntityMgr::get().reload();
            report("checkItemComplete", 0, item);
            report("purchaseItemComplete", 0, item);
            run(0.2f);
        }
        return gems();
    };
    EXPECT_EQ(everyStart("1005"), 2200);
    EXPECT_EQ(everyStart("1001"), 2200 + 60) << "bought on another phone";
    // The flag that says the pack is owned must not pass for a delivered purchase: 1040 still pays
    // its 600 gems, once in three starts, which leads from 2260 to 2860.
    Store::setBool(DataSave_SD2021NewDressHaveBuy, true);
    EXPECT_EQ(everyStart("1040"), 2260 + 550 + 50) << "a code brought the same pack here";
}

TEST_F(BridgeTest, WhatIsOwnedIsNewsOfTheLatestOrderOnly) {
    const auto order = [this](const char* answer) {
        host->answer("purchaseItem", answer);
        buy(1001);
        run(1);
        // Ends the wait by hand, so that the next order is accepted even if the host never
        // answered this one.
        Orders::stopWaiting();
    };
    const auto listed = [] {
        // Says twice that the product is owned and returns how many payments of 60 gems have
        // arrived so far. Such news may settle the latest order, but not an older one.
        for (int i = 0; i < 2; ++i) report("checkItemComplete", 0, "1001");
        run(0.2f);
        return gems() / 60;
    };
    // The first order stays unanswered and the second is paid, so the count is 1. The list must
    // not be taken as an answer to the first, and neither to the refused third; only the fourth,
    // open and the latest, raises the count to 2.
    order("never");
    order("paid");
    EXPECT_EQ(listed(), 1) << "that one has come";
    order("refused");
    EXPECT_EQ(listed(), 1) << "that one was refused";
    order("never");
    EXPECT_EQ(listed(), 2) << "that one may be paid";
    // A payment report can settle older orders, too. The first report belongs to the fourth order,
    // which the list has paid already, so the count stays at 2. The next two pay the refused and
    // the first order, and the last finds nothing left to pay.
    for (int payments : {2, 3, 4, 4}) {  // its own, and after all the refused one and the first
        report("purchaseItemComplete", 0, "1001");
        run(0.2f);
        EXPECT_EQ(gems() / 60, payments);
    }
}

TEST_F(BridgeTest, WhatWasNotOrderedHereIsNoPurchase) {
    Store::setBool(DataSave_XinRenTeHuiState, false);
    host->answer("exchange", "1012");
    Orders::exchange("SPRING");
    // Neither product has an order here: one comes for a code, the other from the store's list.
    // Both bring their coins, but must leave the marks of a purchase alone, those of the day's
    // offers as well as that of the first purchase.
    report("checkItemComplete", 0, "1011");
    run(1);
    EXPECT_EQ(Player::get().getPlayerJb(), 3000 + 6000) << "a pack from another phone, and one for a code";
    EXPECT_FALSE(Store::getBool(DataSave_YiYuanBuyState) || Store::getBool(DataSave_SanYuanBuyState))
        << "today's are still for sale";
    EXPECT_FALSE(Store::getBool(DataSave_XinRenTeHuiState)) << "nor was it her first purchase";
    // Nothing may have been remembered as an order, so there is nothing to deliver and the coins
    // stay at 9000.
    HostCallbacks::call("purchaseLouDan");
    run(0.2f);
    EXPECT_EQ(Player::get().getPlayerJb(), 9000);
}

TEST_F(BridgeTest, AnAnswerCountsForItsOwnPurchase) {
    host->answer("purchaseItem", "refused");
    buy(1021);
    run(1);
    host->answer("purchaseItem", "never");
    std::string told;
    Purchase::buy(1022, window, [&] { told += "paid"; }, [&] { told += "failed"; });
    report("purchaseItemComplete", 1, "1021");  // once more
    // The callbacks wait for 1022. A refusal or a payment that names 1021 must reach neither of
    // them, nor clear the remembered order, or the real answer below would find nobody waiting.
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
    const auto answers = [](int count) {
        // The empty name and "null" must not use up a request, or the real answer after them would
        // go unpaid. With the loop below, "1001" is sent count times in all.
        for (const char* product : {"", "null", "1001"}) HostCallbacks::call("exchangeSuccess", {product});
        while (--count > 0) HostCallbacks::call("exchangeSuccess", {"1001"});
        run(0.2f);
        return gems() / 60;
    };
    EXPECT_EQ(answers(1), 0) << "nobody asked";
    Orders::exchange("SPRING");
    // Two answers for one code pay once. Further down, three answers meet two open codes and raise
    // the payments from 1 to 3; the requests have to survive the reload for that.
    EXPECT_EQ(answers(2), 1);
    Orders::exchange("SUMMER");
    Orders::exchange("AUTUMN");
    EntityMgr::get().reload();
    EXPECT_EQ(answers(3), 3) << "two codes, answered in the next run";
    Orders::exchange("wrong");
    HostCallbacks::call("exchangeFaild", {1, "No such code"});
    run(0.2f);
    // The failure has closed the request for the wrong code, so a success that comes after it is
    // nobody's and the count stays at 3.
    EXPECT_EQ(answers(1), 3);
}

TEST_F(BridgeTest, NothingIsSoldWhileNothingCanBeSaved) {
    // /dev/null is no folder, so no file can be created below it and the store has nowhere to
    // write. Goods paid for now would be lost at the next start, so the host must not even be
    // asked.
    Store::open("/dev/null/save.db");
    Purchase::buy(1001, window, [] { FAIL(); });
    run(0.5f);
    EXPECT_NE(UIManager::findForm(WINDOW_ID::TipForm), nullptr) << "the player is told";
    Orders::exchange("SPRING");
    const std::string calls = host->takeCalls();
    EXPECT_EQ(calls.find("purchaseItem"), std::string::npos) << calls;
    EXPECT_EQ(calls.find("exchange"), std::string::npos) << calls;
    EXPECT_EQ(order(), 0);
    EXPECT_FALSE(Orders::purchaseRunning());
}

TEST_F(BridgeTest, AHostWithoutAnyMethod) {
    HostCalls::use(nullptr);
    TovSDK& sdk = TovSDK::get();
    // Without a host each question has a fixed answer: ads and the age tip count as available,
    // while paying, saving pictures and the privacy consent count as not given.
    EXPECT_TRUE(sdk.canPlayRewardAd() && sdk.canPlayVideo(1016) && sdk.shouldShowAgeTip() && sdk.isIncludeAd());
    EXPECT_FALSE(sdk.canPayEstimate() || sdk.checkCanSaveImg() || sdk.getAgreePrivacyPolicy() || sdk.isNoAdGet());
    EXPECT_EQ(sdk.getPayAmount(), 0);
    EXPECT_EQ(sdk.getCaptureImgPath(), "");
    sdk.showInterstitialAd(1008);

    // Twice, because a failed purchase must not leave a lock that would swallow the next one: each
    // attempt has its own notice.
    for (int i = 0; i < 2; ++i) buy(1019);
    EXPECT_EQ(listen(), (Heard{"Buy_Result_Fail", "Buy_Result_Fail"}));
    EXPECT_EQ(order(), 0);
    bool failed = false;
    EXPECT_TRUE(Video::play(1016, window, [] { FAIL(); }, {}, [&] { failed = true; }));
    EXPECT_FALSE(failed);  // not before the window has finished starting it
    run(0.2f);
    EXPECT_TRUE(failed);
}

TEST_F(BridgeTest, AsksForAdsUnlessTheyWereBoughtAway) {
    TovSDK& sdk = TovSDK::get();
    Edition::versionType = Edition::kGooglePlay;
    // Twice 640 by 960, so the rectangle below reaches the host doubled: 100, 200, 300 become 200,
    // 400, 600. The height arrives as 100, twice 50 and not twice 50.9, so its fraction is lost
    // before the scaling.
    Director::setDeviceSize({1280, 1920});
    host->answer("hasNativeAd", "true");
    const auto all = [&] {
        host->takeCalls();
        sdk.showInterstitialAd(1001);
        sdk.showInterstitialAd(1002);
        // A place without an ad: the list expected below has no line for it.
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
    // Once ads are bought away, the same requests only hide what may still be showing, and the
    // host is no longer asked whether it has a native ad.
    EXPECT_EQ(all(), "hideBannerAD\nhideBannerAD\nhideBannerAD\nhideBannerAD\nhideBannerAD\nhideNativeAd\n");
    Director::setDeviceSize({640, 960});
}

TEST_F(BridgeTest, PricesFallBackOnTheBuiltInOnes) {
    TovSDK& sdk = TovSDK::get();
    // The prices are separated by semicolons and belong to the products from 1001 on. The gap
    // leaves 1002 without one and the list ends before 1004, so both keep the built-in price; the
    // comma in "3,99 €" separates nothing. Unknown products such as 9999 have an empty price.
    host->answer("getTheGooglePriceArrStr", "US$ 1;;3,99 €");
    HostCallbacks::call("onPurchasePriceRefrsh");
    EXPECT_EQ(sdk.getGooglePriceStrByPurchaseItemId(1001), "$0.99");  // only on the game's thread
    run(0.1f);
    EXPECT_TRUE(sdk.isHaveGetGooglePrice());
    const std::pair<int, const char*> prices[] = {{1001, "US$ 1"}, {1002, "$2.99"}, {1003, "3,99 €"}, {1004, "$9.99"},
                                                  {1040, "$6.99"}, {9999, ""},      {1000, ""}};
    for (const auto& [id, price] : prices) EXPECT_EQ(sdk.getGooglePriceStrByPurchaseItemId(id), price) << id;
}

TEST_F(BridgeTest, AVideoMayStartTheNextOne) {
    // From inside the end of the first; the host reports that end twice.
    host->answer("playRewardAd", "never");
    std::string seen;
    Video::play(1016, window, [&] {
        seen += "a";
        Video::play(1017, window, [&] { seen += "b"; });
    });
    back();
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom) << "it is about to cover the screen";
    report("finishWatchView", 0, "");
    run(0.1f);
    // The next video was asked for inside the callback of the first, while that end was still
    // being handled; it must not be swept away along with it.
    EXPECT_EQ(Video::underWay(1017), 1);
    report("finishWatchView", 0, "");
    // Finds no video under way. The number below is 40 after two videos and three reports, so this
    // one has added nothing.
    report("finishWatchView", 0, "");
    run(0.1f);
    EXPECT_EQ(seen, "ab");
    EXPECT_EQ(Store::getInt(DataSave_JingJiGetHuaNum), 40);
    EXPECT_EQ(listen(), (Heard{"PlayVideo_Suc 1016", "PlayVideo_Suc 1017"}));
}

TEST_F(BridgeTest, ASlowVideoPaysWhateverHappensMeanwhile) {
    host->answer("playRewardAd", "never");
    constexpr float theGameGoesOn = 5.1f;
    std::string seen;
    Node* owner = Node::create();
    window->addChild(owner);
    const auto play = [&](const Video::Wish& wish, Node* by, char name) {
        // Each callback leaves its mark: the letter for the reward, "!" for the window that asked,
        // "-" for a video broken off. The reward comes even if its owner has gone, the "!" only
        // while the owner is still there.
        Video::play(wish, by, [&seen, name] { seen += name; }, [&seen] { seen += '!'; }, [&seen] { seen += '-'; });
        run(theGameGoesOn);
    };
    const auto end = [&](int code) {
        report("finishWatchView", code, "");
        run(0.1f);
        return std::exchange(seen, "");
    };

    play(1018, owner, 'a');
    owner->removeFromParent();
    play(1019, window, 'b');
    // A report without a tag ends the latest video first, so "b" comes before "a".
    EXPECT_EQ(end(0), "b!");
    EXPECT_EQ(end(0), "a") << "its window has gone";
    play(1018, nullptr, 'a');
    play(1018, window, 'b');
    EXPECT_EQ(end(0), "b!") << "two at the same place, for different things";
    EXPECT_EQ(end(0), "a");

    const auto asked = [&] {
        const std::string calls = host->takeCalls();
        int videos = 0;
        for (std::size_t at = 0; (at = calls.find("playRewardAd", at)) != calls.npos; ++at) ++videos;
        return videos;
    };
    // Throws away the requests made so far, so that the next count covers only the two videos
    // below.
    asked();
    play(1018, window, 'c');
    play(1018, window, 'd');
    EXPECT_EQ(asked(), 2) << "there can be more of it";
    for (const char* paid : {"d!", "c!"}) EXPECT_EQ(end(0), paid);

    // What comes only once: who taps again waits for the video that was asked for, and gets what it promised.
    const Video::Wish summer{1018, 1, {1}}, winter{1018, 1, {2}};
    owner = Node::create();
    window->addChild(owner);
    play(summer, owner, 'c');
    // Not asked for again, as the same wish is already on its way; with the winter one that makes
    // two requests. The ends then pay "e!" and "c!", and a third pays nothing: the second tap gets
    // no reward of its own.
    play(summer, window, 'd');
    play(winter, window, 'e');
    EXPECT_EQ(asked(), 2);
    EXPECT_TRUE(Video::comes(summer) && Video::comes(winter));
    for (const char* paid : {"e!", "c!", ""}) EXPECT_EQ(end(0), paid);
    EXPECT_FALSE(Video::comes(summer) || Video::comes(winter));

    // The host says which one has ended. One that nobody knows is the latest.
    play(1018, window, 'f');
    play(1019, window, 'g');
    play(1020, window, 'h');
    // The tag goes before the order of asking: video_1018 ends the oldest of the three. Nobody
    // asked for video_1001, so it ends the latest, "h", and "g" is left for the last report.
    for (const auto& [tag, paid] : {std::pair{"video_1018", "f!"}, {"video_1001", "h!"}, {"video_1019", "g!"}}) {
        report("finishWatchView", 0, tag);
        run(0.1f);
        EXPECT_EQ(std::exchange(seen, ""), paid) << tag;
    }

    // A broken-off one counts for nothing.
    const int watched = Store::getInt(DataSave_JingJiGetHuaNum);
    constexpr int threeVideos = 1011;  // a daily task
    // The videos above may have counted towards this task already, so it starts again from 0. Code
    // 1 must leave it there, and code 0 must raise it to 1.
    Player::get().setRenWuCompleteNum(threeVideos, 0);
    Player::get().setRenWuGetState(threeVideos, 0);
    const auto counted = [] { return Player::get().getRenWuCompleteNum(threeVideos); };
    play(1018, window, 'i');
    EXPECT_EQ(end(1), "-");
    EXPECT_EQ(Store::getInt(DataSave_JingJiGetHuaNum), watched);
    EXPECT_EQ(counted(), 0);
    play(1018, window, 'i');
    EXPECT_EQ(end(0), "i!");
    EXPECT_EQ(counted(), 1);

    play(1018, window, 'e');
    scenes().onStatusChanged(ESceneID::home);
    EXPECT_EQ(end(0), "e") << "at the title, too";

    Video::play(1018, nullptr, [&] { seen += "f"; });
    run(31);
    // After 31 seconds the wish no longer counts as coming, so it blocks no new request. Its
    // reward is kept all the same and is paid when the end is reported at last.
    EXPECT_FALSE(Video::comes(1018)) << "nobody waits for ever";
    EXPECT_EQ(end(0), "f");
}

TEST_F(BridgeTest, IdentityNumbers) {
    // A final X may be small or large, but may stand only at the end. Wrong are a changed last
    // digit, a 13th month (19991310), 30 February in the short form (490230) and a number of 13
    // characters; 15 characters are accepted.
    const std::pair<const char*, bool> numbers[] = {{"11010519491231002X", true},  {"11010519491231002x", true},
                                                    {"110105194912310021", false}, {"440308199901101512", true},
                                                    {"440308199913101512", false}, {"11010519491231X02X", false},
                                                    {"110105491231002", true},     {"110105490230002", false},
                                                    {"1101054912310", false},      {"", false}};
    for (const auto& [number, right] : numbers)
        EXPECT_EQ(TovSDK::get().isZhenCorrect_drelkshiming(number), right) << number;
    Clock::set({2022, 7, 15, 12, 0, 0});
    // The birthday itself counts: born on 15 July 2008 she is 14 on this day, born one day later
    // still 13.
    EXPECT_EQ(TovSDK::get().getPlayerShiMingPlayerAge({2008, 7, 15}), 14);
    EXPECT_EQ(TovSDK::get().getPlayerShiMingPlayerAge({2008, 7, 16}), 13);
}

}  // namespace
