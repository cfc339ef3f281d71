/*
 * Counts harvest by harvest what HarvestDrops gives away, for keys, card flips and courage alike.
 * Each case first harvests in vain if its event isn't running, then goes well past the daily
 * limit, and then begins a new day. The totals carry on through a case, so the new day must add
 * exactly one find.
 */
#include "garden/HarvestDrops.h"

#include <algorithm>
#include <functional>

#include "GameTest.h"
#include "basics/GameTime.h"
#include "data/EventData.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "player/EventCenterMgr.h"

using HarvestDropsTest = GameTest;

TEST_F(HarvestDropsTest, EverySoManiethHarvestBringsSomethingAFewTimesADay) {
    EventCenterMgr& events = EventCenterMgr::get();
    const SeedData& rose = Player::get().getSeedDataList().row(seed::rose);
    // Reading empties the ring, so the case for keys adds up what it took in a counter of its own.
    const auto takeKey = [] {
        const int key = Player::get().getKeyBoxKeyCount();
        Player::get().setKeyBoxKeyCount(0);  // a full ring takes no more
        return key;
    };
    const struct {
        const char* what;
        int event;
        int every, worth, aDay;
        std::function<int()> have;
    } cases[] = {
        {"a key", 0, 1, 1, 3, [takeKey, keys = 0]() mutable { return keys += takeKey(); }},
        {"a flip of the cards", season::dragonBoatPairs, 5, 1, 3, [&] { return events.getDW2021XXLLastCount(); }},
        {"courage", season::guard, 2, 10, 3, [&] { return events.getShiYi2021ShouWeiYongQiCount(); }},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.what);
        const auto harvest = [&](int times) {
            for (int i = 0; i < times; ++i) HarvestDrops::find(rose, false);
            return one.have();
        };
        if (one.event) {
            EXPECT_EQ(harvest(one.every), 0) << "the event doesn't run yet";
            events.getEventDataList().getEventDataByID(one.event)->setRestartEventTime(GameTime::steady());
        }
        // For the flips, harvest 4 still gives 0, harvest 5 gives 1, and harvest 20 stays at 3
        // although 20 / 5 is 4.
        for (int harvests = 1; harvests <= 20; ++harvests)
            EXPECT_EQ(harvest(1), one.worth * std::min(harvests / one.every, one.aDay)) << harvests;
        eng::Clock::move(86400);
        events.onNewDayCall();
        Player::get().onNewDayCall();
        EXPECT_EQ(harvest(one.every), one.worth * (one.aDay + 1));
    }
}
