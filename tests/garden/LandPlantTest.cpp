// The rules of growing: how long a stage lasts, what happens while nobody looks, weeds, pests, and what a stage pays.
#include "garden/LandPlant.h"

#include "GameTest.h"
#include "basics/TovUtils.h"
#include "data/GardenTables.h"
#include "player/EntityMgr.h"

namespace {

using State = LandPlant::State;

class LandPlantTest : public GameTest {
  protected:
    static const SeedData& seed(int id) { return *player().getSeedDataList().getSeedDataByID(id); }
    static Player& player() { return Player::get(); }
    /// A record as the game would have saved it.
    static LandPlant saved(LandPlantInfoStruct record) {
        // Goes through the player's record and load(), so whatever load() catches up on or
        // corrects is part of every test that starts here. All of them use plot 1001.
        record.UnlockPraNum = 0;
        player().setLandPlantInfo(1001, record);
        LandPlant plant(1001);
        plant.load();
        return plant;
    }
    // A plant whose present stage has been paid. The time of watering is text in the order year,
    // month, day, hour, minute, second; an empty one means that the plant still waits for water.
    static LandPlantInfoStruct growing(int seed, int stage, const char* watered) {
        LandPlantInfoStruct record;
        record.PlantId = seed;
        record.PlantState = stage;
        record.PlantGetReward = true;
        record.PlantStartTime = watered;
        return record;
    }
};

TEST_F(LandPlantTest, APlantNeedsWaterFourTimesAndPaysEachTime) {
    player().setSeedNum(1001, 1);
    LandPlant plant = saved({});
    ASSERT_TRUE(plant.canPlant(seed(1001)));
    plant.plant(seed(1001));
    EXPECT_EQ(player().getSeedNum(1001), 0);
    int coins = 0;
    for (int stage = 1; stage <= 4; ++stage) {
        EXPECT_EQ(plant.state(), State::thirsty);
        plant.water();
        // A second watering must not start the stage anew or shorten it, which the count of
        // seconds below would show.
        plant.water();  // wet enough
        int seconds = 0;
        while (plant.state() == State::growing) {
            plant.pass(1);
            ++seconds;
        }
        // Stages count from 1 and the list of times from 0. The stage ends one step after its full
        // time, hence the 1 more.
        EXPECT_EQ(seconds, seed(1001).growTime[stage - 1] + 1);
        EXPECT_EQ(plant.stage(), stage + 1);
        coins += plant.collect().coins;
        // The first collect() marks the stage as paid, so a second one brings nothing and leaves
        // the plant thirsty, or grown at stage 5.
        EXPECT_EQ(plant.collect().coins, 0) << "paid twice";
    }
    EXPECT_EQ(plant.state(), State::grown);
    EXPECT_EQ(coins, 100);
    EXPECT_EQ(player().getPlayerJb(), 100);
    EXPECT_EQ(player().getSeedShengWangNum(1001), 5);
}

TEST_F(LandPlantTest, FamousSeedsGrowFasterInWholeSeconds) {
    // A copy, so the times set here don't reach the shared table.
    SeedData rose = seed(1001);
    rose.growTime = {10, 10, 15, 20};
    const struct {
        // Fractions of a second are dropped: with 5000 points a stage takes 70 percent of its
        // time, so 15 seconds become 10.5 and count as 10, and 10 become 7.
        int points, stage, seconds;
    } cases[] = {{0, 3, 15}, {500, 3, 13}, {2000, 3, 12}, {5000, 3, 10}, {5000, 1, 7}};
    for (const auto& one : cases) {
        player().setSeedShengWangNum(1001, one.points);
        EXPECT_EQ(LandPlant::stageSeconds(rose, one.stage), one.seconds) << one.points << " points";
    }
}

TEST_F(LandPlantTest, CatchesUpOnOneStageAtTheMost) {
    eng::Clock::set({2021, 5, 2, 0, 0, 55});
    // The clock stands at 0:00:55. Water given at 23:59:55 is 60 seconds old and ends the stage; a
    // second later there is 1 second left. Once a stage has ended the plant is one further and
    // waits to be paid, and the next stage needs water first, so even eleven days bring only one.
    // A time of watering that lies ahead gives the full stage again.
    const struct {
        const char* what;
        int seed, stage;
        const char* watered;
        State state;
        int now, left;
    } cases[] = {
        {"over midnight, 60 s of 60", 1010, 1, "2021:5:1:23:59:55", State::paying, 2, 0},
        {"over midnight, 59 s of 60", 1010, 1, "2021:5:1:23:59:56", State::growing, 1, 1},
        {"eleven days, whatever its length", 1036, 4, "2021:4:21:0:0:55", State::paying, 5, 0},
        {"the clock was set back", 1010, 1, "2021:5:2:1:0:0", State::growing, 1, 60},
        {"the surprise flower's first stage", 1037, 1, "2021:5:1:12:0:0", State::paying, 2, 0},
        {"its second leads to full bloom", 1037, 2, "2021:5:1:12:0:0", State::paying, 5, 0},
        {"a flower in bloom that was paid", 1010, 5, "2021:5:1:12:0:0", State::grown, 5, 0},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.what);
        const LandPlant plant = saved(growing(one.seed, one.stage, one.watered));
        EXPECT_EQ(plant.state(), one.state);
        EXPECT_EQ(plant.stage(), one.now);
        EXPECT_EQ(plant.secondsLeft(), one.left);
        EXPECT_EQ(plant.record().BianYiId, 0) << "an unseen stage does not mutate";
        // load() has to write its result back, or the next visit would start from the old stage.
        EXPECT_EQ(player().getLandPlantInfo(1001).PlantState, one.now) << "not saved";
    }
}

TEST_F(LandPlantTest, WhatHasGrownDoesNotDependOnWhoLooksOrOnTheClock) {
    eng::Clock::set({2021, 5, 2, 0, 20, 0});
    player().setSeedShengWangNum(1010, 5000);  // 42 seconds instead of 60
    // 45 seconds have passed since the watering. That is enough for the 42 of a famous flower,
    // though not for the usual 60.
    EXPECT_EQ(saved(growing(1010, 1, "2021:5:2:0:19:15")).state(), State::paying) << "famous flowers, left alone";

    // 30 of the 42 seconds have passed, so 12 are left. They must still be 12 when the same plant
    // is loaded again under a clock that went back 50 minutes.
    LandPlant plant = saved(growing(1010, 1, "2021:5:2:0:19:30"));
    eng::Clock::move(-3000);  // she flies west
    plant.load();
    EXPECT_EQ(plant.secondsLeft(), 12);
}

TEST_F(LandPlantTest, AClockSetBackBetweenTwoVisitsTakesNothingAway) {
    eng::Clock::set({2021, 5, 2, 0, 20, 0});
    // The visit before the clock is changed: 20 of 60 seconds have passed, and 40 have to remain
    // through all that follows.
    saved(growing(1010, 1, "2021:5:2:0:19:40"));
    for (const int back : {600, 36000, 31000000}) {
        // The steps add up, so each round lies further back than the one before.
        eng::Clock::move(-back);
        for (int start = 1; start <= 2; ++start) {
            // Drops the player, so the plant has to be read from what was saved. The second start
            // shows that the first one did not save something wrong.
            EntityMgr::get().clearPlayer();
            LandPlant plant(1001);
            plant.load();
            EXPECT_EQ(plant.state(), State::growing);
            EXPECT_EQ(plant.secondsLeft(), 40) << back << " seconds back, start " << start;
        }
    }
}

TEST_F(LandPlantTest, WeedsAndPestsComeAndAreRemovedForGood) {
    const struct {
        LandTrouble::Kind kind;
        int stage, potion;
    } cases[] = {{LandTrouble::weeds, 2, 1001}, {LandTrouble::pests, 4, 1002}};
    for (const auto& one : cases) {
        SCOPED_TRACE(one.potion);
        player().setYaoShuiNumById(one.potion, 2);
        LandPlantInfoStruct record = growing(1009, one.stage, "");
        LandPlant plant = saved(record);
        EXPECT_FALSE(plant.canTake(one.potion)) << "nothing there yet";
        plant.water(true);  // the guide brings them for certain
        // pass() reports what has appeared during this step only, while has() tells what is there
        // now.
        EXPECT_TRUE(plant.pass(1).appeared[one.kind]);
        EXPECT_EQ(plant.coinPenalty(), 5);
        ASSERT_TRUE(plant.canTake(one.potion));
        plant.take(one.potion);
        EXPECT_EQ(player().getYaoShuiNumById(one.potion), 1);
        EXPECT_FALSE(plant.has(one.kind));
        // One potion is still in stock, so the refusal comes from the plant and not from an empty
        // shelf.
        EXPECT_FALSE(plant.canTake(one.potion)) << "once is enough";
        plant.finishStage();
        plant.collect();
        // The weeds are removed in stage 2, which leaves stages 3 and 4 to go through. Even water
        // that brings trouble for certain must not bring the same kind again.
        for (int i = 0; i < 60 && plant.stage() < 5; ++i) {
            plant.water(true);
            plant.pass(1);
            EXPECT_FALSE(plant.has(one.kind)) << "they came back";
            plant.finishStage();
            plant.collect();
        }
    }
}

TEST_F(LandPlantTest, WeedsOnTheirWayAreCaughtUpAndEndWithTheStage) {
    eng::Clock::set({2021, 5, 1, 12, 0, 0});
    LandPlantInfoStruct record = growing(1018, 2, "2021:5:1:11:59:0");
    // Weeds are due 30 seconds from now, so 29 seconds show nothing and the next one brings them.
    record.TimeCao = "2021:5:1:12:0:30";
    LandPlant ahead = saved(record);
    EXPECT_FALSE(ahead.pass(29).appeared[LandTrouble::weeds]);
    EXPECT_TRUE(ahead.pass(1).appeared[LandTrouble::weeds]);

    LandPlant ended = saved(record);
    // Weeds that were still to come are cancelled with the stage, so they can't turn up in the
    // next one.
    ended.finishStage();
    EXPECT_EQ(ended.record().TimeCao, "");
    EXPECT_FALSE(ended.has(LandTrouble::weeds));

    record.TimeCao = "2021:4:30:23:0:0";
    EXPECT_TRUE(saved(record).has(LandTrouble::weeds)) << "since yesterday";
    record.PlantId = 1040;
    EXPECT_FALSE(saved(record).has(LandTrouble::weeds)) << "event plants have none";
}

TEST_F(LandPlantTest, AMutatedPlantStillPaysItsStageAsThePlantedSeed) {
    LandPlantInfoStruct record = growing(1003, 3, "");
    record.BianYiId = 1012;
    record.PlantGetReward = false;
    // Reaching stage 2 pays the first entry of the list, so stage 3 pays entry 1. The change came
    // with this stage, which is still paid as the seed that was planted; from stage 4 on the new
    // flower's list counts.
    EXPECT_EQ(saved(record).collect().coins, seed(1003).rewardCoins[1]);
    record.PlantState = 4;
    EXPECT_EQ(saved(record).collect().coins, seed(1012).rewardCoins[2]);

    // Pet 1001 adds a twentieth of the coins of simple seeds, pet 1002 of the exp of the next ones.
    record.BianYiId = 0;
    record.PlantState = 5;
    player().setSelectedPetId(1001);
    // Whole numbers again: the product is divided last and rounded down, so 30 coins would become
    // 31.
    EXPECT_EQ(saved(record).collect().coins, seed(1003).rewardCoins[3] * 21 / 20);
    record.PlantId = 1012;
    EXPECT_EQ(saved(record).collect().coins, seed(1012).rewardCoins[3]);
    player().setSelectedPetId(1002);
    EXPECT_EQ(saved(record).collect().exp, seed(1012).rewardExps[3] * 21 / 20);
}

TEST_F(LandPlantTest, TheShovelEmptiesTheRecordAtOnce) {
    player().setYaoShuiNumById(1003, 1);
    LandPlant plant = saved(growing(1009, 3, "2021:5:1:12:0:0"));
    plant.take(1003);
    EXPECT_EQ(player().getLandPlantInfo(1001).PlantId, 0);
    EXPECT_EQ(plant.state(), State::empty);
    // An empty plot takes neither water nor potions, and nothing without stock.
    plant.water();
    EXPECT_EQ(plant.state(), State::empty);
    // Stock is filled up again, so that only the empty plot can be the reason for the refusal.
    player().setYaoShuiNumById(1003, 1);
    EXPECT_FALSE(plant.canTake(1003));
    EXPECT_FALSE(plant.canPlant(seed(1001)));
}

}  // namespace
