#include "garden/HarvestDrops.h"

#include <algorithm>

#include "GameTest.h"
#include "basics/GameTime.h"
#include "data/EventData.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "player/EventCenterMgr.h"

using HarvestDropsTest = GameTest;

TEST_F(HarvestDropsTest, EveryFifthHarvestBringsACardFlipThreeTimesADay) {
    EventCenterMgr& events = EventCenterMgr::get();
    const SeedData& rose = Player::get().getSeedDataList().row(seed::rose);
    const auto harvest = [&](int times) {
        for (int i = 0; i < times; ++i) HarvestDrops::find(rose, false);
        return events.getDW2021XXLLastCount();
    };
    EXPECT_EQ(harvest(5), 0) << "the event doesn't run yet";
    events.getEventDataList().getEventDataByID(season::dragonBoatPairs)->setRestartEventTime(GameTime::now());
    for (int harvests = 1; harvests <= 20; ++harvests) EXPECT_EQ(harvest(1), std::min(harvests / 5, 3));
    eng::Clock::move(86400);
    events.onNewDayCall();
    EXPECT_EQ(harvest(4), 3);
    EXPECT_EQ(harvest(1), 4);
}
