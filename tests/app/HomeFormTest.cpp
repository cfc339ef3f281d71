// What the title screen does to the profile.
#include <memory>
#include <regex>

#include "GameTest.h"
#include "data/GardenTables.h"
#include "data/Moment.h"
#include "data/ProfileKeys.h"
#include "desktop/StandInHost.h"

using eng::Store;

namespace {

class HomeFormTest : public GameTest {
  protected:
    // Works from whatever scene is open: the scene is set to none first, so that going home counts
    // as a change even when she is there already.
    static void goHome() {
        eng::Director::end();
        scenes().curSceneId = ESceneID::none;
        scenes().onStatusChanged(ESceneID::home);
        run(0.2f);
    }
    // Needs the title screen to be open, as the form is used without a check.
    static void start() {
        tap(UIManager::findForm(WINDOW_ID::HomeForm)->descendant("startNode"));
        run(2);
    }
};

TEST_F(HomeFormTest, ANewPlayerGetsSeedsPotionsAndTheGuideOnce) {
    Player& player = Player::get();
    // More than the gift of one, so the gift must leave it at 5, while potion 1002, of which she
    // has none, rises to 1.
    player.setYaoShuiNumById(1001, 5);
    goHome();
    EXPECT_TRUE(player.isYinDaoRunning());
    EXPECT_EQ(player.getSeedNum(1001), 4);
    EXPECT_EQ(player.getYaoShuiNumById(1001), 5) << "never fewer than before";
    EXPECT_EQ(player.getYaoShuiNumById(1002), 1);

    // Everything is spent before the second visit. The gift is not repeated, and without a seed
    // the guide stays off.
    player.setSeedNum(1001, 0, false);
    player.setYaoShuiNumById(1002, 0);
    goHome();
    EXPECT_EQ(player.getSeedNum(1001), 0);
    EXPECT_EQ(player.getYaoShuiNumById(1002), 0);
    EXPECT_FALSE(player.isYinDaoRunning()) << "it has nothing to plant";

    // One seed is enough for the guide to run again. Level 2 then ends it for good, and the visit
    // itself writes that down.
    player.setSeedNum(1001, 1, false);
    Store::setBool(DataSave_XinShouYinDaoHaveDone, false);
    goHome();
    EXPECT_TRUE(player.isYinDaoRunning());
    player.setPlayerLv(2);
    goHome();
    EXPECT_FALSE(player.isYinDaoRunning());
    EXPECT_TRUE(Store::getBool(DataSave_XinShouYinDaoHaveDone));
}

TEST_F(HomeFormTest, AsksForConsentBeforeTheFirstStart) {
    Store::setBool("DrelkYinSiHaveShow", false);
    goHome();
    Form* notice = UIManager::findForm(WINDOW_ID::DrelkYinSiForm);
    ASSERT_NE(notice, nullptr);
    start();
    EXPECT_EQ(scenes().curSceneId, ESceneID::home) << "the notice lies over the start button";
    tap(notice->descendant("Btn_close"));
    run(0.3f);
    start();
    EXPECT_EQ(scenes().curSceneId, ESceneID::load);
    goHome();
    EXPECT_EQ(UIManager::findForm(WINDOW_ID::DrelkYinSiForm), nullptr);
}

// Whoever learns anything about the player is asked for after her consent: by the notice, or where there is none by the
// start. Ads that come up meanwhile are lost, and what is counted waits.
TEST_F(HomeFormTest, NothingAboutThePlayerLeavesBeforeHerConsent) {
    const auto host = std::make_shared<StandInHost>();
    host->answer("getAgreePrivacyPolicy", "false");
    eng::HostCalls::use(host);
    // Searches line by line: the word has to stand before the first space, so it is the call's
    // name that counts and not its arguments. A line such as loadRewardAd matches by its Ad; names
    // that begin with ExitAD are let through.
    const std::regex services("(^|\n)(?!ExitAD)[^ \n]*(A[dD]|UM|[eE]vent|[pP]ay|purchase|Google|share)[^\n]*");
    for (int edition = Edition::kGooglePlay; edition <= Edition::kAppStore; ++edition) {
        SCOPED_TRACE(edition);
        Edition::versionType = edition;
        Store::setBool("DrelkYinSiHaveShow", false);
        host->answer("getAgreePrivacyPolicy", "false");
        Player::get().setFirstEnterHome(true);
        host->takeCalls();
        goHome();
        report(moment::level(2));
        if (Edition::isStore()) back();
        const std::string before = host->takeCalls();
        // An empty log would pass the search below without proving anything.
        EXPECT_NE(before, "");
        EXPECT_FALSE(std::regex_search(before, services)) << before;

        if (Edition::isChannel()) back();  // closes the notice
        run(0.3f);
        if (Edition::isStore()) start();
        report(moment::level(3));
        const std::string after = host->takeCalls();
        EXPECT_NE(after.find("loadRewardAd"), after.npos) << after;
        // A missing um_1002 gives npos, the largest value, and fails here too. A missing um_1003
        // would pass, hence the next check.
        EXPECT_LT(after.find("um_1002"), after.find("um_1003")) << after;
        EXPECT_NE(after.find("um_1003"), after.npos) << after;
    }
    eng::HostCalls::use(nullptr);
}

TEST_F(HomeFormTest, CountsTheDaysOpenedInARow) {
    const struct {
        eng::DateTime at;
        int days;
    } starts[] = {
        {{2021, 12, 30, 8, 0, 0}, 1}, {{2021, 12, 31, 23, 0, 0}, 2}, {{2022, 1, 1, 0, 1, 0}, 3},
        {{2022, 1, 3, 0, 1, 0}, 1},   {{2022, 1, 4, 9, 0, 0}, 2},    {{2022, 1, 4, 10, 0, 0}, 1},
    };
    // Calendar days count, not hours: from 23:00 to 0:01 is a new day and makes 3. The gap before
    // January 3 starts again at 1, and so does a second start on January 4. Despite its name, the
    // key holds the number of days.
    for (const auto& one : starts) {
        eng::Clock::set(one.at);
        goHome();
        start();
        ASSERT_EQ(scenes().curSceneId, ESceneID::load);
        EXPECT_EQ(Store::getInt("ContinueOpenLastOpenDayTime"), one.days) << one.at.month << "/" << one.at.day;
    }
}

}  // namespace
