// The wheel stops where the prize was drawn.
#include "daily/LuckyForm.h"

#include <gtest/gtest.h>

#include <cmath>

TEST(LuckyFormTest, TheWheelStopsInsideTheDrawnSector) {
    float rotation = 0;  // each spin begins where the last one ended
    for (int sector = 1; sector <= 6; ++sector) {
        for (int offset = 10; offset < 50; ++offset) {
            WheelSpin spin(sector, offset, rotation);
            int ticks = 1;
            while (spin.tick()) ++ticks;
            rotation = spin.rotation();
            // The pointer at the top, seen from the middle of the sector.
            const float beside = std::remainder(-rotation - static_cast<float>(sector - 1) * 60, 360.0f);
            EXPECT_LE(std::abs(beside), 20.01f) << "sector " << sector << ", offset " << offset;
            EXPECT_NEAR(static_cast<float>(ticks) * WheelSpin::kTick, 7.4f, 0.3f);
        }
    }
}
