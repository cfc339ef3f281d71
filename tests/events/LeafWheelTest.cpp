// The wheel of the Dragon Boat Festival gives each prize as often as it should, and at once.
#include <cstdlib>

#include "GameTest.h"
#include "events/dragonboat/DW2021EventLuckyNode.h"
#include "events/dragonboat/DW2021EventRewardTipForm.h"
#include "player/EventCenterMgr.h"

using LeafWheelTest = GameTest;

TEST_F(LeafWheelTest, EachPrizeHasItsChance) {
    constexpr int percent[] = {10, 10, 7, 10, 15, 5, 5, 10, 5, 3, 10, 10};
    constexpr int spins = 50000;
    int drawn[12] = {};
    std::srand(5);
    for (int i = 0; i < spins; ++i) ++drawn[DW2021EventLuckyNode::drawSlot() - 1];
    // Slots count from 1, the array from 0. The fifth, with 15 percent, should come 7500 times in
    // 50000 spins, and 0.7 allows 350 either way. The fixed seed repeats the sequence of
    // std::rand.
    for (int slot = 0; slot < 12; ++slot) EXPECT_NEAR(drawn[slot] * 100.0 / spins, percent[slot], 0.7) << slot + 1;
}

TEST_F(LeafWheelTest, APrizeIsHersBeforeItIsSeen) {
    using Prize = DW2021EventRewardTipForm;
    enterGame();
    const Player& player = Player::get();
    const int coins = player.getPlayerJb(), gems = player.getPlayerZsh();
    for (const int prize : {int(Prize::coins), int(Prize::gems), int(Prize::leaves), 13901}) {
        // Making the form has to be enough: nobody taps it, and just 0.02 s pass before the next
        // one. The sums below are read after all four.
        eng::makeWith<Prize>(prize, false);
        run(0.02f);
    }
    EXPECT_EQ(player.getPlayerJb(), coins + 200);
    EXPECT_EQ(player.getPlayerZsh(), gems + 5);
    EXPECT_EQ(EventCenterMgr::get().getDW2021EventRuoYeNum(), 2);
    EXPECT_TRUE(player.getDressHaveGet(13901));
}
