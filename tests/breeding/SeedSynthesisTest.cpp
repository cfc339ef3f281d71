/*
 * Draws 2000 times from pairs of seeds and checks that neither luck nor bad luck lasts too long
 * and that each prize exists.
 */
#include "breeding/SeedSynthesis.h"

#include <cstdlib>

#include "GameTest.h"
#include "data/GardenTables.h"
#include "data/WardrobeTables.h"

using SeedSynthesisTest = GameTest;

TEST_F(SeedSynthesisTest, LuckEvensOut) {
    const auto& seeds = Player::get().getSeedDataList();
    // A fixed start makes the draws the same in each run.
    std::srand(7);
    int lucky = 0, unlucky = 0;
    // Both numbers run through all of 1001 to 1050, since 7 and 50 share no factor.
    for (int i = 0; i < 2000; ++i) {
        // Of all grades, those of events as well.
        const int seed = 1001 + i % 50, other = 1001 + i * 7 % 50;
        const RewardDataList won = SeedSynthesis::draw(seed, other);
        (won.count() > 0 ? unlucky : lucky) = 0;
        // The other run has just been set to 0, so one of the two is always 0.
        ++(won.count() > 0 ? lucky : unlucky);
        ASSERT_LE(lucky, 10);
        ASSERT_LE(unlucky, 5);
        if (won.count() == 0) continue;
        const RewardData& one = *won.getRewardDataByTag(0);
        EXPECT_TRUE(one.type == REWARD_DRESS || i > 0) << "the very first";
        EXPECT_TRUE(Player::get().getHeChengRate() == 40 || i > 0) << "and the next one is less likely";
        if (one.type == REWARD_SEED)
            EXPECT_LE(seeds.row(one.seedId).grade(), 6) << "a seed of an event, from " << seed << " " << other;
        else
            EXPECT_NE(Player::get().getDressDataList().getDressDataByID(one.dressId), nullptr) << seed << " " << other;
    }
}
