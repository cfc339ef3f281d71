// What the title screen does to the profile.
#include "GameTest.h"
#include "data/GardenTables.h"
#include "data/SaveKeys.h"

using eng::Store;

namespace {

class HomeFormTest : public GameTest {
  protected:
    static void goHome() {
        eng::Director::end();
        scenes().curSceneId = ESceneID::none;
        scenes().onStatusChanged(ESceneID::home);
        run(0.2f);
    }
    static void start() {
        tap(UIManager::findForm(WINDOW_ID::HomeForm)->descendant("startNode"));
        run(2);
    }
};

TEST_F(HomeFormTest, ANewPlayerGetsSeedsPotionsAndTheGuideOnce) {
    Player& player = Player::get();
    player.setYaoShuiNumById(1001, 5);
    goHome();
    EXPECT_TRUE(player.isYinDaoRunning());
    EXPECT_EQ(player.getSeedNum(1001), 4);
    EXPECT_EQ(player.getYaoShuiNumById(1001), 5) << "never fewer than before";
    EXPECT_EQ(player.getYaoShuiNumById(1002), 1);

    player.setSeedNum(1001, 0, false);
    player.setYaoShuiNumById(1002, 0);
    goHome();
    EXPECT_EQ(player.getSeedNum(1001), 0);
    EXPECT_EQ(player.getYaoShuiNumById(1002), 0);
    EXPECT_FALSE(player.isYinDaoRunning()) << "it has nothing to plant";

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

TEST_F(HomeFormTest, CountsTheDaysOpenedInARow) {
    const struct {
        eng::DateTime at;
        int days;
    } starts[] = {
        {{2021, 12, 30, 8, 0, 0}, 1}, {{2021, 12, 31, 23, 0, 0}, 2}, {{2022, 1, 1, 0, 1, 0}, 3},
        {{2022, 1, 3, 0, 1, 0}, 1},   {{2022, 1, 4, 9, 0, 0}, 2},    {{2022, 1, 4, 10, 0, 0}, 1},
    };
    for (const auto& one : starts) {
        eng::Clock::set(one.at);
        goHome();
        start();
        ASSERT_EQ(scenes().curSceneId, ESceneID::load);
        EXPECT_EQ(Store::getInt("ContinueOpenLastOpenDayTime"), one.days) << one.at.month << "/" << one.at.day;
    }
}

}  // namespace
