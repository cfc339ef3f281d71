/*
 * Plays the platform's part towards the app: starts it, gives it a view or none, sends it away and
 * brings it back, and checks the window size, the pause and the request for an ad that follow. The
 * fixture puts a StandInHost behind HostCalls, and its log tells whether an ad was asked for. A
 * test calls startVellumtide first, since app() reads the current Application, and then launch,
 * which takes the view's shape. Host, view and design size are global, so the fixture's destructor
 * resets them.
 */
#include "app/GameApp.h"

#include <memory>

#include "GameTest.h"
#include "desktop/StandInHost.h"
#include "host/HostCalls.h"
#include "host/View.h"
#include "platform/TovSDK.h"
#include "ui/Video.h"

// The life of the app, as the platform tells it.
class GameAppTest : public GameTest {
  protected:
    GameAppTest() { eng::HostCalls::use(host); }
    ~GameAppTest() override {
        eng::HostCalls::use(nullptr);
        eng::View::close();
        eng::Director::setDesignSize({640, 960});
    }
    static GameApp* app() { return dynamic_cast<GameApp*>(eng::Application::current()); }
    // Sees the calls since the log was last taken, so older ones have to be taken out before the
    // step under test.
    bool adAsked() { return host->takeCalls().find("showInterstitial") != std::string::npos; }
    const std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
};

TEST_F(GameAppTest, LaunchUsesTheViewThatIsThereAndFitsTheDesignToItsShape) {
    startVellumtide(nullptr);
    GameApp* const first = app();
    startVellumtide(nullptr);
    ASSERT_TRUE(app());
    EXPECT_NE(app(), first) << "the newer one takes over";

    eng::View* const wide = eng::View::create("", {1920, 960});
    EXPECT_TRUE(app()->launch());
    EXPECT_EQ(eng::View::current(), wide);
    EXPECT_EQ(eng::Director::windowSize(), (eng::Size{1920, 960}));
    eng::Director::end();

    eng::View::close();
    EXPECT_TRUE(app()->launch()) << "it makes a view when there is none";
    ASSERT_TRUE(eng::View::current());
    EXPECT_EQ(eng::Director::windowSize(), (eng::Size{640, 960}));
}

// A tablet that lay on its side, a window that was drawn larger.
TEST_F(GameAppTest, TheNextSceneTakesTheShapeThatTheWindowHasByThen) {
    startVellumtide(nullptr);
    eng::View::create("", {1280, 800});
    app()->launch();
    // One side of the 640 by 960 design stays and the other grows. 1280/800 is wider than 640/960,
    // so the width becomes 960 * 1280 / 800 = 1536; upright, the height becomes 640 * 1280 / 800 =
    // 1024.
    EXPECT_EQ(eng::Director::windowSize(), (eng::Size{1536, 960}));
    eng::Director::setDeviceSize({800, 1280});
    scenes().onStatusChanged(ESceneID::home);
    EXPECT_EQ(eng::Director::windowSize(), (eng::Size{640, 1024}));
    run(1);

    const auto resize = [](eng::Size size) {
        eng::Director::setDeviceSize(size);
        app()->resized();
        run(1);
        return eng::Director::windowSize();
    };
    EXPECT_EQ(resize({800, 1600}), (eng::Size{640, 1280})) << "a phone's bars have gone, and nothing was pressed yet";
    EXPECT_TRUE(UIManager::findForm(WINDOW_ID::HomeForm));
    // From here on a new shape is held back: 800 by 1200 would make 640 by 960.
    Player::get().setHaveStartGame(true);
    EXPECT_EQ(resize({800, 1200}), (eng::Size{640, 1280})) << "a room waits for the next one";
}

TEST_F(GameAppTest, ComingBackGoesOnWithTheGameAndShowsAnAdOnlyToWhoHasPlayed) {
    startVellumtide(nullptr);
    eng::View::create("", {640, 960});
    app()->launch();
    enterGame();
    const auto away = [&](float seconds) {
        app()->background();
        EXPECT_TRUE(eng::Director::stopped());
        EXPECT_TRUE(scenes().gamePaused);
        eng::Clock::move(seconds);
        host->takeCalls();
        app()->foreground();
        const bool ad = adAsked();
        run(0.1f);
        EXPECT_FALSE(scenes().gamePaused);
        return ad;
    };
    for (const char* method : {"showInterstitialAd", "showInterstitialVideoAd", "gotoShopMarket", "playRewardAd"})
        host->answer(method, "never");
    EXPECT_FALSE(away(60));
    Player::get().setHaveStartGame(true);
    EXPECT_TRUE(away(60));
    EXPECT_FALSE(away(10)) << "that was the ad";
    EXPECT_TRUE(away(60));
    // Uses up the return that counts as the ad's own, so that the next one is judged by the store
    // alone.
    away(10);

    TovSDK::get().gotoShopMarket();
    EXPECT_FALSE(away(60)) << "the game itself opened the store";
    TovSDK::get().gotoShopMarket();
    run(10);
    EXPECT_TRUE(away(60)) << "which came to nothing, or she was back long ago";
    away(10);
    // Unlike the visit to the store, a video that has not ended still excuses her after 10
    // seconds.
    Video::play(1001, nullptr, {});
    run(10);  // it took long to load
    EXPECT_FALSE(away(60));
    Video::ended(false, "");

    app()->background();
    host->takeCalls();
    app()->uncovered();
    EXPECT_FALSE(adAsked()) << "something only lay over the game";
    run(0.1f);
    EXPECT_FALSE(scenes().gamePaused);

    for (int edition : {Edition::kGooglePlay, Edition::kAppStore}) {
        Edition::versionType = edition;
        EXPECT_FALSE(away(60));
    }
}
