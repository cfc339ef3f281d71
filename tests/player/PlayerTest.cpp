// The profile: what is saved, what comes of damaged values, and what counts along when something is gained.
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <functional>
#include <limits>

#include "KilledChild.h"
#include "base/Ref.h"
#include "data/EventTables.h"
#include "data/ProgressTables.h"
#include "data/WardrobeTables.h"
#include "player/Arena.h"
#include "player/DayCount.h"
#include "player/Earn.h"
#include "player/EventRenWuDays.h"
#include "player/GiftBoxes.h"
#include "player/Outside.h"
#include "player/PlayerFixture.h"

using eng::Store;
using Ints = std::vector<int>;

namespace {

class PlayerTest : public PlayerFixture {
  protected:
    /// Progress of the longest achievement of this type.
    static int achieved(int type) {
        // Several achievements can share a type, so the largest progress among them is taken. A
        // type without rows gives 0.
        int most = 0;
        for (const auto& [id, row] : player().getAchiveDataList().rows()) {
            if (row.achievetype == type) most = std::max(most, player().getAchiveCompNumber(id));
        }
        return most;
    }
    // Adds what each level costs, without the cost of `to` itself: from 1 to 4 these are the rows
    // of levels 1, 2 and 3.
    static int expFrom(int level, int to) {
        int sum = 0;
        for (; level < to; ++level) sum += player().getLevelDataList().getLevelDataByID(level)->exp;
        return sum;
    }
    // A garment's id is 10000 + 100 * suit + part, so part 5 of suit 1 is 10105. With fewer than 9
    // garments the suit stays incomplete.
    static void ownSuit(int suit, int garments = 9) {
        for (int part = 1; part <= garments; ++part) player().setDressHaveGet(10000 + 100 * suit + part, true);
    }
};

// Gives an observer of notices an owner that a test can let go.
struct Listener : eng::Ref {};

TEST_F(PlayerTest, DamagedValuesTakeTheirDefaultOrComeIntoRange) {
    // Each case puts one text under one key and reads one value back. Too large or too small
    // numbers go to the nearest border in some cases (level "99" gives 50) and to a default in
    // others (scene "7" gives 1005). In lists a broken entry is passed over without losing its
    // neighbours: "x,1002_5,_,99_4,1003" still gives 5 for seed 1002.
    const struct {
        const char* key;
        const char* text;
        std::function<int()> read;
        int expected;
    } cases[] = {
        {"DataSave_PlayerLevel", "99", [] { return player().getPlayerLv(); }, 50},
        {"DataSave_PlayerLevel", "99", [] { return player().getPlayerCH(); }, 3},
        {"DataSave_PlayerLevel", "-4", [] { return player().getPlayerLv(); }, 1},
        {"DataSave_PlayerJBNum", "-3", [] { return player().getPlayerJb(); }, 0},
        {"DataSave_PlayerEXP", "-7", [] { return player().getPlayerExp(); }, 0},
        {"DataSave_SignDays", "9", [] { return player().getSignDays(); }, 6},
        {"DataSave_SignDays", "-3", [] { return player().getSignDays(); }, 0},
        {"DataSave_CurLandSceneId", "1005", [] { return player().getCurLandSceneId(); }, 1001},
        {"DataSave_CurDressSceneId", "7", [] { return player().getCurDressSceneId(); }, 1005},
        {"DataSave_SelectedPetId", "99", [] { return player().getSelectedPetId(); }, 0},
        {"DataSave_RoleDressId_2", "10101", [] { return player().getRoleDressIdByPart(2); }, 0},
        {"DataSave_RoleDressId_1", "19901", [] { return player().getRoleDressIdByPart(1); }, 0},
        {"DataSave_TongXingLevel", "500", [] { return player().getTongXingLv(); }, 30},
        {"DataSave_RenWuGetState_1001", "-9", [] { return player().getRenWuGetState(1001); }, 0},
        {"DataSave_SucPlantSeedCount1", "x,1002_5,_,99_4,1003", [] { return player().getPlantSucSeedCount(1002); }, 5},
        {"DataSave_SucPlantSeedCount1", "99_4", [] { return int(player().getPlantSucSeedMap().size()); }, 50},
        {"DataSave_KeyBoxDate", "2", [] { return player().getKeyBoxKeyCount(); }, 2},
        {"DataSave_FlowPass_21_3Data", "4", [] { return player().getFlowPass_21_3Lv(); }, 4},
        {"DataSave_FlowPass_21_2Data", "500:3:1", [] { return player().getFlowPass_21_2Lv(); }, 30},
        {"DataSave_FP_21_3NorRewardGetGetState", "1:1", [] { return player().getFlowPass_21_3NorRewardState(34); }, 0},
        {"DataSave_EventPinTuPartStates_CJ2021", "0_1_?_1", [] { return player().getPinTuPartState(4); }, 1},
        {"DataSave_WuYi2021XHXLDate1", "77_1", [] { return events().getWuYi2021XHXLStepNum(); }, 32},
        {"DataSave_XRJ2021MiniGameDate", "90_x_1", [] { return events().getXRJ2021MiniGameYuWangNum(); }, 3},
        {"DataSave_XRJ2021MiniGameDate", "90_x_1", [] { return events().getXRJ2021MiniGameShootNum(); }, 1},
        {"DataSave_XRJ2021MiniGameDate", "90_x_1", [] { return events().getXRJ2021MiniGameJiFenNum(); }, 90},
        {"DataSave_WS2021Date", "5_0_12", [] { return events().getWS2021RenWuShowDay(); }, 7},
        // Each of these brings a popup and a reward.
        {"DataSave_ShouldShowLvUpTip", "2000000000", [] { return player().getLvUpCount(); }, 0},
        {"DataSave_GiftBoxesWon", "2000000000", [] { return int(GiftBoxes().won); }, GiftBoxes::most},
        {"DataSave_LandUnlockPraNum_1005", "2000000000", [] { return player().getLandPlantInfo(1005).UnlockPraNum; },
         500},
        {"DataSave_LandUnlockPraNum_1005", "-1000", [] { return player().getLandPlantInfo(1005).UnlockPraNum; }, 500},
        {"DataSave_HaveSeedNum_1001", "-7", [] { return Earn::seeds(1001, 2), player().getSeedNum(1001); }, 2},
        {"DataSave_DW2021XXLDate", "99999999999999", [] { return events().getDW2021XXLFirstOpenTag(); }, 0},
    };
    for (const auto& damage : cases) {
        // The order matters: the old player has to be gone and the text in the store before `read`
        // first asks for the player, or the damage would never be loaded.
        newPlayer();
        Store::setText(damage.key, damage.text);
        EXPECT_EQ(damage.read(), damage.expected) << damage.key << " = " << damage.text;
    }
    newPlayer();
    Store::setText("DataSave_KeyBoxDate", "0_0_0_0_0_0_0_0_0_0_0_7_7_7");  // two boxes can't hold the same
    // The order of the kinds is left open, so they are sorted. What counts is that the three
    // sevens have become nine different kinds.
    Ints kinds = player().getKeyBoxRewardTypeArr();
    std::ranges::sort(kinds);
    EXPECT_EQ(kinds, (Ints{1, 2, 3, 4, 5, 6, 7, 8, 9}));
}

TEST_F(PlayerTest, RichesEndAtTheLargestNumber) {
    const int seed = 1001, potion = 1002, most = Store::kMost;
    player().setPlayerZsh(most - 3);
    player().setSeedNum(seed, most - 3);
    // Both start 3 below the limit. Gems pass it in the first round; seeds reach most - 1 and pass
    // it in the second. Neither may wrap around to a negative number. Coins and potions start at 0
    // and simply come to 10.
    for (int i = 0; i < 2; ++i) {
        Earn::gems(5);
        Earn::coins(5);
        Earn::seeds(seed, 2);
        Earn::potions(potion, 5);
    }
    restart();
    EXPECT_EQ(player().getPlayerZsh(), most);
    EXPECT_EQ(player().getPlayerJb(), 10);
    EXPECT_EQ(player().getSeedNum(seed), most);
    EXPECT_EQ(player().getYaoShuiNumById(potion), 10);
}

TEST_F(PlayerTest, PlotsKeepTheirPlants) {
    EXPECT_EQ(player().getLandPlantInfo(1009).UnlockPraNum, -1000);
    EXPECT_GT(player().getLandPlantInfo(1008).UnlockPraNum, 0);
    // This is a copy: the plot itself still has plant 0 until setLandPlantInfo is called.
    LandPlantInfoStruct land = player().getLandPlantInfo(1002);
    land.PlantId = 1003;
    land.PlantState = 2;
    land.PlantStartTime = "2021:11:22:09:30:00";
    EXPECT_EQ(player().getLandPlantInfo(1002).PlantId, 0);
    player().setLandPlantInfo(1002, land);
    // The same copy goes to plot 1003 with state 2 but an unknown plant. After the restart the
    // plot must be empty, not hold a state without a plant.
    land.PlantId = 4711;
    player().setLandPlantInfo(1003, land);
    restart();
    EXPECT_EQ(player().getLandPlantInfo(1002).PlantState, 2);
    EXPECT_EQ(player().getLandPlantInfo(1002).PlantStartTime, "2021:11:22:09:30:00");
    EXPECT_EQ(player().getLandPlantInfo(1003).PlantState, 0) << "a plant that does not exist";
}

TEST_F(PlayerTest, AGainClimbsAllLevelsThatItPaysFor) {
    Listener* listener = new Listener;
    int notices = 0;
    // The callback refers to the local `notices`, so it must not be called once this test has
    // ended.
    eng::Notices::observe(listener, Notice_XinShouRenWuChange, [&](const std::string&) { ++notices; });
    // Pays for levels 1, 2 and 3 and leaves 5. The player ends at level 4 with three level-ups to
    // show, but with a single notice for the whole climb.
    player().setPlayerExp(expFrom(1, 4) + 5);
    listener->release();
    EXPECT_EQ(player().getPlayerLv(), 4);
    EXPECT_EQ(player().getPlayerExp(), 5);
    EXPECT_EQ(player().getLvUpCount(), 3);
    EXPECT_EQ(achieved(1), 4);
    EXPECT_EQ(player().getXinShouRenWuItemState(3), 1);
    EXPECT_EQ(notices, 1);
    restart();
    EXPECT_EQ(player().getPlayerLv(), 4);
    EXPECT_EQ(player().getPlayerExp(), 5);

    const int top = player().getLevelCount();
    const int full = player().getLevelDataList().getLevelDataByID(top)->exp;
    // At the top level the experience reads as the full cost of that level, after a huge gain as
    // after a tiny one.
    for (const int exp : {100000000, 3}) {
        player().setPlayerExp(exp);
        EXPECT_EQ(player().getPlayerLv(), top);
        EXPECT_EQ(player().getPlayerExp(), full);
    }
    EXPECT_EQ(player().getPlayerCH(), 3);
}

TEST_F(PlayerTest, PassesClimbTheSameWay) {
    const int first = player().getFlowPass_21_3DataList().find(1)->exp;
    // The cost of the first level plus 7 gives level 1 with 7 left. The text holds level,
    // experience and state, joined by colons.
    player().setFlowPass_21_3Exp(first + 7);
    player().setFlowPass_21_3ZhengGetState(1);
    EXPECT_EQ(saved("DataSave_FlowPass_21_3Data"), "1:7:1");
    EXPECT_EQ(player().getFlowPass_21_2Lv(), 0);
    player().setTongXingExp(100000000);
    EXPECT_EQ(player().getTongXingLv(), player().getTongXingLvCount());
    // At the top the experience stays at the cost in the row one past the last level, so that row
    // has to exist in the table.
    EXPECT_EQ(player().getTongXingExp(), player().getTongXingDataList().find(player().getTongXingLvCount() + 1)->exp);
}

TEST_F(PlayerTest, TheLastGarmentCompletesItsSuit) {
    ownSuit(1, 8);
    player().setDressHaveBeUsed(10103, true);
    // Eight garments were gained and 10103 has been used, which leaves seven new ones, none of
    // them for part 3.
    EXPECT_EQ(player().getNewDressNum(), 7);
    EXPECT_EQ(player().getNewDressNumByPart(3), 0);
    EXPECT_EQ(player().getNewDressNumByPart(4), 1);
    EXPECT_EQ(player().getSuitCompCount(), 0);
    EXPECT_EQ(achieved(4), 0);
    ownSuit(1);
    // Gaining what is already owned must count neither the suit nor the achievements a second
    // time.
    ownSuit(1);
    EXPECT_TRUE(player().isSuitPartAllGet(1001));
    EXPECT_EQ(player().getSuitCompleteArr(), Ints{1001});
    EXPECT_EQ(achieved(4), 1);
    EXPECT_EQ(achieved(7), 1);
    EXPECT_EQ(player().getXinShouRenWuItemState(Player::finishASuit), 1);
    // 8 new garments of suit 1 and 3 of suit 2 make 11; without 10105 there are 10. Garment 4
    // doesn't exist and must not raise the number. Losing 10105 also makes suit 1 incomplete
    // again.
    ownSuit(2, 3);
    player().setDressHaveGet(10105, false);
    player().setDressHaveGet(4, true);
    // The second pass checks the same numbers after loading them from the store.
    for (int start = 0; start < 2; ++start, restart()) {
        EXPECT_EQ(player().getSuitCompCount(), 0);
        EXPECT_EQ(player().getSuitPartGetNum(1001), 8);
        EXPECT_EQ(player().getNewDressNum(), 10);
        EXPECT_FALSE(player().getDressHaveGet(4));
    }
}

TEST_F(PlayerTest, WideBagsAndCirclesExcludeEachOther) {
    // The last two digits of a garment are its part, and 13 - part turns 6 into 7 and 7 into 6.
    // The first two cases put on the same pair in either order, and the one worn before comes off.
    // The last two show that other garments of these parts go together.
    const struct {
        int worn, part, garment, takenOff;
    } cases[] = {{11507, 6, 10206, 11507}, {10206, 7, 11507, 10206}, {11507, 6, 10306, 0}, {10107, 6, 10206, 0}};
    for (const auto& change : cases) {
        // The cases share one player, so nine zeros first take off what the case before left on.
        player().changeRoleDressIds(Ints(9));
        player().changeRoleDressIds(Ints(8, 1));
        player().changeRoleDressId(13 - change.part, change.worn);
        EXPECT_EQ(player().changeRoleDressId(change.part, change.garment), change.takenOff);
        restart();
        EXPECT_EQ(player().getRoleDressIdByPart(change.part), change.garment);
        // The other part is empty if its garment had to go, otherwise it still wears it, after a
        // restart too.
        EXPECT_EQ(player().getRoleDressIdByPart(13 - change.part), change.takenOff ? 0 : change.worn);
    }
}

TEST_F(PlayerTest, TheShopDrawsUntouchedSuitsFirst) {
    std::vector<int> suits;
    // The draw gives 0 when there is nothing left to offer, which ends the loop.
    while (const int suit = player().getShopLiBaoSuitRandId1()) {
        // The second getter must name the suit just drawn, not draw another.
        EXPECT_EQ(player().getShopLiBaoSuitRandId2(), suit);
        // A suit gets one garment when it is first drawn and the rest when it comes again. So each
        // one is listed once, and in the end as many suits are complete as were listed.
        if (player().getSuitPartGetNum(suit) == 0) {
            ownSuit(suit - 1000, 1);
            suits.push_back(suit);
        } else {
            ownSuit(suit - 1000);
        }
        // Ends the loop if suits kept coming up as untouched: the list would grow past 85.
        ASSERT_LE(suits.size(), 85u);
    }
    EXPECT_GT(suits.size(), 1u);
    EXPECT_EQ(player().getSuitCompCount(), static_cast<int>(suits.size()));
}

TEST_F(PlayerTest, TasksCountUntilTheyAreReached) {
    // Four steps for tasks with different goals: 1001 is reached at 3 and stops there, while 1002
    // counts on to 4.
    for (int planted = 0; planted < 4; ++planted) player().addRenWuCompletNum(2);
    EXPECT_EQ(player().getRenWuGetState(1001), 1);
    EXPECT_EQ(player().getRenWuCompleteNum(1001), 3);
    EXPECT_EQ(player().getRenWuCompleteNum(1002), 4);
    EXPECT_EQ(player().getRenWuCompleteNum(1012), 1) << "counts the tasks that were reached";
    EXPECT_EQ(achieved(6), 1);
    EXPECT_EQ(achieved(5), 2) << "two scenes from the start";
    // A state that was not earned doesn't outlast a restart, as 1012 is judged anew by the other
    // tasks. 1001 keeps its 1.
    player().setRenWuGetState(1012, 1);
    restart();
    EXPECT_EQ(player().getRenWuGetState(1012), 0) << "the others are not reached";
    EXPECT_EQ(player().getRenWuGetState(1001), 1);
    // The clock moves on without a restart or a call for the new day. The next step has to notice
    // this itself: 1002 comes to 1, not to 5.
    eng::Clock::move(86400);
    player().addRenWuCompletNum(2);
    EXPECT_EQ(player().getRenWuCompleteNum(1002), 1) << "a step counts for its own day, whoever has seen it begin";
}

// However the day goes on, with videos or without: what can't be done isn't asked for, and what was reached stays.
TEST_F(PlayerTest, APerfectDayStaysPerfect) {
    constexpr int all = 1012;
    static bool video = true;
    // Outside::videos is a plain function pointer, which only a lambda without captures fits; that
    // is why `video` is static. It also keeps its value from one seed to the next, so a failing
    // seed has to be replayed from seed 0 on.
    bool (*const before)() = std::exchange(Outside::videos, [] { return video; });
    for (int seed = 0; seed < 300; ++seed) {
        SCOPED_TRACE(seed);
        std::srand(seed);
        newPlayer();
        int last = 0;
        for (int step = 0; step < 150; ++step) {
            constexpr int types[] = {1, 2, 4, 5, 7};
            if (std::rand() % 10 == 0) video = !video;
            if (std::rand() % 20 == 0) restart();
            player().addRenWuCompletNum(types[std::rand() % 5]);
            // Videos may have come or gone since the last step, which changes what is asked for,
            // so the day is judged again before the states are compared.
            player().judgeRenWusDone();
            // The list may name 1012 itself. It is passed over below, as it can't be a condition
            // of its own.
            const std::vector<int> asked = player().getRenWusWaitingFirst();
            const bool done =
                std::ranges::all_of(asked, [](int id) { return id == all || player().getRenWuGetState(id) > 0; });
            const int state = player().getRenWuGetState(all);
            // `done` counts as 1: with everything asked for reached, the state is at least 1. A 1
            // or 2 from an earlier step must stay, even if a video that comes back opens a task
            // again.
            ASSERT_GE(state, std::max<int>(last, done)) << "refused, or taken back";
            // The other direction: while something is still open, the state must not move.
            ASSERT_TRUE(done || state == last) << "nothing new was reached";
            last = state;
            // Now and then the reward is taken, so that the following steps also guard state 2.
            if (state == 1 && std::rand() % 5 == 0) player().setRenWuGetState(all, last = 2);
        }
    }
    Outside::videos = before;
}

TEST_F(PlayerTest, ATimedTaskStartsAsOftenAsItMay) {
    EventTimedTasks tasks;
    // How often each task may be started, one entry for each of the kTasks. After every reward but
    // its last, a task has to be ready again.
    const int starts[] = {5, 5, 3, 1};
    for (int task = 0; task < EventTimedTasks::kTasks; ++task)
        for (int left = starts[task]; left > 0; --left) {
            EXPECT_EQ(tasks.state[task], EventTimedTasks::ready);
            tasks.start(task);
            tasks.take(task);
        }
    // With the last start used up, no task may count as open.
    EXPECT_FALSE(tasks.anyOpen());
}

TEST_F(PlayerTest, ARewardedRowOrColumnDoesItsBonus) {
    // Items 1 to 9 form a square of three by three. 1, 2 and 3 fill the first row and unlock bonus
    // 10; the first column is 1, 4 and 7 and needs 7 as well before bonus 13 is unlocked.
    for (const int item : {1, 2, 3, 4}) player().setXinShouRenWuItemState(item, 2, false);
    EXPECT_EQ(player().getXinShouRenWuItemState(10), 1);
    EXPECT_EQ(player().getXinShouRenWuItemState(13), 0);
    player().setXinShouRenWuItemState(7, 2);
    EXPECT_EQ(player().getXinShouRenWuItemState(13), 1);
    // There is no item 16: the write leaves nothing behind.
    player().setXinShouRenWuItemState(16, 2);
    EXPECT_EQ(player().getXinShouRenWuItemState(16), 0);
}

TEST_F(PlayerTest, SeedsRiseInFame) {
    // What counts is whether a gain passes a limit, not its size: 4990 to 5000 does, 600 to 1500
    // does not. Only the last case also brings the achievement of type 11.
    const struct {
        int from, to;
        bool rises;
        int master;
    } cases[] = {{0, 499, false, 0}, {400, 2500, true, 0}, {600, 1500, false, 0}, {4990, 5000, true, 1}};
    for (const auto& gain : cases) {
        newPlayer();
        player().setSeedShengWangNum(1005, gain.from);
        // Setting the starting fame can itself be a rise, so the list is emptied before the gain
        // that is tested.
        player().setSeedFameLvUpArr({});
        player().setSeedShengWangNum(1005, gain.to);
        EXPECT_EQ(player().getSeedFameLvUpArr(), gain.rises ? Ints{1005} : Ints{}) << gain.to;
        EXPECT_EQ(achieved(11), gain.master) << gain.to;
    }
}

TEST_F(PlayerTest, TheArenaCountsEachDayOnce) {
    // The limits belong to the better place: 300 flowers are first, 299 second. Below 50 there is
    // no place, which is 0.
    for (const auto& [flowers, place] : {std::pair{300, 1}, {299, 2}, {200, 2}, {100, 3}, {50, 4}, {49, 0}})
        EXPECT_EQ(Arena::getJingJiRewardLv(flowers), place) << flowers;

    eng::Clock::set({2021, 5, 1, 12, 0, 0});
    Arena::addFlowers(200);
    eng::Clock::set({2021, 5, 2, 0, 1, 0});
    // The new day starts from 0, so the flowers are 50 and not 250. The 200 of the day before have
    // to be kept as a due prize.
    Arena::addFlowers(50);  // before anybody has paid the first day
    EXPECT_EQ(Arena::flowers(), 50);
    eng::Clock::set({2021, 5, 3, 8, 0, 0});
    const auto due = [] {
        const auto [place, prize] = Arena::takeDue();
        return std::pair{place, prize};
    };
    // Days are paid from the oldest on: 200 flowers gave place 2, 50 gave place 4. After that
    // nothing is due.
    EXPECT_EQ(due(), std::pair(2, 14101));
    EXPECT_EQ(due(), std::pair(4, 14102));
    EXPECT_EQ(due(), std::pair(0, 0));
    Store::setText(DataSave_JingJiDue, "9999999999_14101");  // damaged
    EXPECT_EQ(due(), std::pair(4, 14101));

    // A payment in 2030 must not use up the prizes of the years between: back on 3 May the next
    // one is 14103. The same is tried with 2020, and 4 May brings 14104.
    eng::Clock::set({2030, 1, 1, 8, 0, 0});  // a visit with a wrong clock
    due();
    eng::Clock::set({2021, 5, 3, 9, 0, 0});
    due();
    EXPECT_EQ(Arena::getJingJiBigRewardTag(), 14103) << "the prizes that it skipped are still to come";
    eng::Clock::set({2020, 1, 1, 8, 0, 0});
    due();
    eng::Clock::set({2021, 5, 4, 9, 0, 0});
    due();
    EXPECT_EQ(Arena::getJingJiBigRewardTag(), 14104) << "and none is skipped on the way back from the past";
}

TEST_F(PlayerTest, AVisitWithAWrongClockTakesNothingAway) {
    // The right time is noon on 1 May 2021. Three of the clocks are before it and two after it.
    for (const eng::DateTime wrong : {eng::DateTime{1970, 1, 1, 0, 0, 9},
                                      {2020, 1, 1, 0, 0, 9},
                                      {2021, 4, 20, 8, 0, 0},
                                      {2021, 5, 2, 12, 0, 0},
                                      {2030, 1, 1, 8, 0, 0}}) {
        SCOPED_TRACE(wrong.year);
        newPlayer();
        eng::Clock::set({2021, 5, 1, 12, 0, 0});
        player().setSceneSelOpenDay(1002, "2021:05:01:12:00:00");
        player().setSignLastTime("2021:05:01:09:00:00");
        restart();
        events().setXRJ2021MiniGamePokerNum(0);
        restart(wrong);
        // Before the day of the signature the player still counts as signed, so a clock set back
        // gives no second one. On 2 May 2021 and in 2030 a new day has begun.
        EXPECT_EQ(player().isSignedToday(), wrong.year < 2021 || wrong.month == 4);
        restart({2021, 5, 1, 12, 10, 0});
        if (wrong.year == 1970) {  // no date at all
            EXPECT_TRUE(player().isSignedToday());
            EXPECT_EQ(player().getSceneSelLastDay(1002), 2);
            EXPECT_EQ(events().getXRJ2021MiniGamePokerNum(), 0);
        }
        // Signs and uses up the games on the right day again. Whatever the wrong clock left
        // behind, one second after the next midnight both must be open.
        player().setSignLastTime(tov::TovUtils::getcurrTime());
        events().setXRJ2021MiniGamePokerNum(0);
        restart({2021, 5, 2, 0, 0, 1});
        EXPECT_FALSE(player().isSignedToday());
        EXPECT_GT(events().getXRJ2021MiniGamePokerNum(), 0);
    }
}

TEST_F(PlayerTest, ADayBeginsOnceThoughTheClockGoesBackOverMidnight) {
    newPlayer();
    eng::Clock::set({2021, 11, 22, 0, 20, 0});
    player().setSignLastTime("2021:11:22:00:10:00");
    events().setXRJ2021MiniGamePokerNum(0);
    const SavedDay played("played");
    // The moves add up: 0:20, then 23:30 the evening before, 0:10, 19:10 the evening before, and
    // 0:10 again. The 22nd has begun once, so it stays the saved day and nothing is given out
    // anew.
    for (const int minutes : {0, -50, 40, -300, 300}) {  // half past eleven, and midnight again; then a journey
        eng::Clock::move(60 * minutes);
        restart();
        played.setNow();
        EXPECT_EQ(played.date()[2], 22);
        EXPECT_TRUE(player().isSignedToday());
        EXPECT_EQ(events().getXRJ2021MiniGamePokerNum(), 0);
    }
}

TEST_F(PlayerTest, ADayBringsItsThingsAnew) {
    // Static, so that the lambda below can use it without a capture.
    static const DayCount bought("bought", "boughtDay");
    const auto useUp = [] {
        player().addRenWuCompletNum(2);
        player().setLuckyFreeState(false);
        player().setLuckyLastFreeTime("2021:11:22:09:30:00");
        player().setLuckyVideoCount(2);
        player().setKeyBoxKeyCount(2);
        player().setKeyBoxPlantKeyNum(1);
        player().setKeyBoxBoxState(4, 1);
        player().setSceneSelOpenDay(1002, "2021:11:22:09:30:00");
        player().setSignLastTime("2021:11:22:09:30:00");
        bought.set(bought.get() + 5);
        events().setXRJ2021MiniGamePokerNum(0);
        events().setXRJ2021MiniGameJiFenNum(8);
    };
    // Only a later date makes a day new; a clock set back to October does not. `sceneDays` is what
    // is left of the scene opened on 22 November: 2 on that day, 1 on the next, -1 in the new
    // year.
    const struct {
        const char* name;
        eng::DateTime at;
        bool anew;
        int sceneDays;
    } starts[] = {
        {"later that day", {2021, 11, 22, 23, 59, 59}, false, 2},
        {"after midnight", {2021, 11, 23, 0, 0, 1}, true, 1},
        {"next year", {2022, 1, 1, 0, 0, 0}, true, -1},
        {"clock set back", {2021, 10, 30, 8, 0, 0}, false, 2},
    };
    // Each start is tried twice: with even `i` the game is left and started again, with odd `i` it
    // stays in memory and is told of the new day. Both ways must come to the same result.
    for (int i = 0; i < 2 * static_cast<int>(std::size(starts)); ++i) {
        const auto& start = starts[i / 2];
        const bool left = i % 2 == 0;
        SCOPED_TRACE(std::string(start.name) + (left ? ", left" : ", in the background"));
        newPlayer();
        eng::Clock::set({2021, 11, 22, 9, 30, 0});
        useUp();
        const auto goOn = [left] {
            if (left) return restart();
            player().onNewDayCall();
            events().onNewDayCall();
        };
        eng::Clock::set(start.at);
        goOn();
        EXPECT_EQ(player().getRenWuCompleteNum(1001), start.anew ? 0 : 1);
        EXPECT_EQ(player().getLuckyFreeState(), start.anew);
        EXPECT_EQ(player().getLuckyVideoCount(), start.anew ? 0 : 2);
        // The keys, like the points of the small game below, are possessions and stay over
        // midnight; the number of keys from plants is a day's count and starts again.
        EXPECT_EQ(player().getKeyBoxKeyCount(), 2);
        EXPECT_EQ(player().getKeyBoxPlantKeyNum(), start.anew ? 0 : 1);
        EXPECT_EQ(player().getKeyBoxBoxState(4), start.anew ? 0 : 1);
        EXPECT_EQ(player().getSceneSelLastDay(1002), start.sceneDays);
        EXPECT_EQ(player().isSignedToday(), !start.anew);
        EXPECT_EQ(events().getXRJ2021MiniGamePokerNum(), start.anew ? 3 : 0);
        EXPECT_EQ(events().getXRJ2021MiniGameJiFenNum(), 8);

        // Whatever happened to the clock, tomorrow is a new day.
        eng::Clock::move(24 * 3600);
        goOn();
        EXPECT_FALSE(player().isSignedToday());
        EXPECT_EQ(bought.get(), 0) << "nobody has looked at it on the day before";
        EXPECT_EQ(player().getRenWuCompleteNum(1001), 0);
        EXPECT_TRUE(player().getLuckyFreeState());
        EXPECT_EQ(events().getXRJ2021MiniGamePokerNum(), 3);
    }
}

// The child gains garments, and pays with coins and gems together, until it is killed. GoogleTest runs "DeathTest"s
// first, while the program has one thread and can be copied safely.
using PlayerDeathTest = PlayerTest;
TEST_F(PlayerDeathTest, AKilledGameFindsEverythingAgain) {
    namespace fs = std::filesystem;
    // The process id keeps test programs that run at the same time out of each other's folder.
    const fs::path folder = fs::temp_directory_path() / ("player" + std::to_string(::getpid()));
    fs::remove_all(folder);
    const std::string file = folder / "save.db";
    int told = 0;
    for (int round = 0; round < 4; ++round) {
        // The parent lets go of player and store before the child starts, so that only the child
        // has the file open while it works. After the kill the parent loads everything from the
        // file.
        restart();
        Store::close();
        const auto work = [&file, told](const auto& tell) {
            // _exit ends the child at once, without the exit handlers and buffers it has copied
            // from the parent.
            if (!Store::open(file)) ::_exit(1);
            int last = told;
            for (const auto& [garment, row] : player().getDressDataList().rows()) {
                if (player().getDressHaveGet(garment)) continue;
                // Holds the three writes together until the end of the loop's body. Coins and gems
                // both take the garment's id, so that a gain saved in part would show as a
                // difference.
                const Store::Together together;
                player().setPlayerJb(garment, true);
                player().setDressHaveGet(garment, true);
                player().setPlayerZsh(garment, true);
                // Tells the garment before this one. `together` is still open here, so the current
                // garment isn't saved yet, and telling it would promise too much.
                tell(last);
                last = garment;
            }
        };
        // What was told is carried into the next round, where the child passes over the garments
        // it already owns and goes on from there.
        told = lastToldByKilledChild(40 + round * 17, told, work);

        ASSERT_TRUE(Store::open(file));
        // More than was told may be there, as the child can be killed between saving and telling.
        // Less would be a loss.
        EXPECT_GE(player().getPlayerJb(), told);
        EXPECT_EQ(player().getPlayerJb(), player().getPlayerZsh());
        EXPECT_TRUE(player().getDressHaveGet(player().getPlayerJb()));
        EXPECT_EQ(achieved(4), std::min(player().getSuitCompCount(), 30)) << "a suit is counted with its last garment";
    }
    // Makes sure that the children got far enough for the check of the suits to mean something.
    EXPECT_GT(player().getSuitCompCount(), 10);
    fs::remove_all(folder);
}

}  // namespace
