// The wheel of the Dragon Boat Festival gives each prize as often as it should.
#include <gtest/gtest.h>

#include <cstdlib>

#include "events/dragonboat/DW2021EventLuckyNode.h"

TEST(LeafWheelTest, EachPrizeHasItsChance) {
    constexpr int percent[] = {10, 10, 7, 10, 15, 5, 5, 10, 5, 3, 10, 10};
    constexpr int spins = 50000;
    int drawn[12] = {};
    std::srand(5);
    for (int i = 0; i < spins; ++i) ++drawn[DW2021EventLuckyNode::drawSlot() - 1];
    for (int slot = 0; slot < 12; ++slot) EXPECT_NEAR(drawn[slot] * 100.0 / spins, percent[slot], 0.7) << slot + 1;
}
