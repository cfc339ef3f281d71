// The seasonal events: when they run, what they keep, and what counts for them.
#include <algorithm>

#include "data/EventData.h"
#include "player/PlayerFixture.h"
#include "player/TaskMgr.h"

using eng::Store;
using Ints = std::vector<int>;

namespace {

/// Whether these are among all: each season brings further ones.
bool among(Ints all, const Ints& these) {
    // std::ranges::includes needs both ranges in ascending order. Only the copy is sorted here, so
    // a caller has to write the expected ids in ascending order.
    std::ranges::sort(all);
    return std::ranges::includes(all, these);
}

class EventsTest : public PlayerFixture {
  protected:
    // Edition::halloween outlives a test and the base fixture doesn't touch it. Setting it back in
    // the destructor works even when a test ends early.
    ~EventsTest() override { Edition::halloween = 1; }
};

// Event 1004 passes through the states checked here: 1 in its own days, 3 after them, 2 while it
// is opened again.
TEST_F(EventsTest, RunInTheirDaysAndForThreeDaysWhenOpenedAgain) {
    const eng::DateTime dragonBoat{2021, 6, 24, 23, 59, 0};
    eng::Clock::set(dragonBoat);
    EXPECT_TRUE(among(events().getInEventTimeEventArr(), {1001, 1004, 1005, 1008}));
    EXPECT_EQ(events().getEventState(1002), 3);
    EXPECT_EQ(events().getEventState(1004), 1);
    EXPECT_EQ(events().getEventState(1003), 3) << "a purchase entry";
    EXPECT_EQ(events().getEventState(4711), 3);

    eng::Clock::set({2021, 6, 25, 10, 0, 0});
    EXPECT_EQ(events().getEventState(1004), 3);
    EXPECT_TRUE(among(events().getEndEventArr(), {1002, 1004, 1005, 1006, 1007, 1009}));
    EXPECT_FALSE(among(events().getEndEventArr(), {1003}));
    // Opened again on 25 June at 10:00, it runs for 72 hours with the end left out: state 2 on 28
    // June at 9:59:59, state 3 one second later. The restart in between shows that the opening
    // time is saved.
    events().getEventDataList().getEventDataByID(1004)->setRestartEventTime({2021, 6, 25, 10, 0, 0});
    EXPECT_TRUE(among(events().getActiveEventArr(), {1001, 1008}));
    // A reopened event comes after those that run by the calendar.
    EXPECT_EQ(events().getActiveEventArr().back(), 1004);
    restart({2021, 6, 28, 9, 59, 59});
    EXPECT_EQ(events().getEventState(1004), 2);
    eng::Clock::set({2021, 6, 28, 10, 0, 0});
    EXPECT_EQ(events().getEventState(1004), 3);

    // Both border days belong to the span, 22 December to 22 January, and the change of year must
    // not break it.
    const std::pair<eng::DateTime, bool> christmas[] = {{{2021, 12, 21, 23, 0, 0}, false},
                                                        {{2021, 12, 22, 0, 0, 0}, true},
                                                        {{2022, 1, 22, 23, 0, 0}, true},
                                                        {{2022, 1, 23, 0, 0, 0}, false}};
    for (const auto& [day, runs] : christmas) {
        eng::Clock::set(day);
        EXPECT_EQ(events().isInSD2021Time(), runs) << day.month << "/" << day.day;
    }
}

TEST_F(EventsTest, TheNewOneIsListedFirst) {
    for (const auto& [id, event] : events().getEventDataList().rows()) {
        if (event.isNew != 1) continue;
        const auto& [year, month, day] = event.startTime;
        eng::Clock::set({year, month, day, 9, 0, 0});
        EXPECT_EQ(events().getInEventTimeEventArr().front(), id);
    }
}

TEST_F(EventsTest, TheOldDiceBoardMovesToItsNewKeys) {
    std::string old = "1-4-7";
    // Builds "1-4-7" and 32 states, of which only the second is 1; that is index 1 below.
    for (int step = 1; step <= 32; ++step) old += step == 2 ? "-1" : "-0";
    Store::setText("DataSave_WuYi2021XHXLDate", old);
    // The first pass reads the old key and then stores 5. The second pass, after a restart, must
    // find 5 and not 4 again, so the old text may be taken over only once.
    for (int start = 0; start < 2; ++start, restart()) {
        EXPECT_EQ(events().getEventTouZiNum(), 4 + start);
        EXPECT_EQ(events().getWuYi2021XHXLStepNum(), 7);
        EXPECT_EQ(events().getWuYi2021XHXLHaveShowInfo(), 1);
        EXPECT_EQ(events().getWuYi2021XHXLRewardStateArr()[1], 1);
        EXPECT_EQ(saved("DataSave_WuYi2021XHXLDate"), "");
        events().setEventTouZiNum(5);
    }
}

TEST_F(EventsTest, SavedTextsHoldTheirNumbersInOrder) {
    events().setShiYi2021TianMiCardNum(5);
    events().setShiYi2021TianMiRewardStateByIndex(0, 2);
    events().setShiYi2021TianMiRewardStateByIndex(32, 9);
    EXPECT_EQ(saved("DataSave_ShiYi2021TianMiDate").substr(0, 10), "1_0_5_2_0_");
    // No setter was called for this text, so its date is the moment at which the fixture sets the
    // clock.
    EXPECT_EQ(saved("DataSave_WS2021Date").substr(0, 25), "0_0_1_2021_11_22_9_30_0_0");
    EXPECT_EQ(saved("DataSave_DW2021XXLDate"), "0_0_3_0_0_0_0_0_0_0_0_0_0_0_0_0_0_0_0_0_0_0_0_0_2021_11_22_9_30_0");
}

TEST_F(EventsTest, PumpkinsAreHarvestsToo) {
    // The event's count and the harvest count of plant 1050 are one number: 12 goes in through the
    // event, 9 through the player, and each side reads what the other wrote.
    events().setWS2021NanGuaGuoShiCount(12);
    EXPECT_EQ(player().getPlantSucSeedCount(1050), 12);
    player().setPlantSucSeedCount(1050, 9);
    restart();
    EXPECT_EQ(events().getWS2021NanGuaGuoShiCount(), 9);
    EXPECT_EQ(player().getPlantSucSeedCount(1050), 9);
}

TEST_F(EventsTest, HalloweenCountsSixTasksADay) {
    TaskMgr& tasks = TaskMgr::get();
    tasks.onOneTaskCompCall(ETaskType::plant, 3);
    EXPECT_EQ(events().getWS2021SignPlantCount(), 0) << "it is over";

    Edition::halloween = 0;
    const std::pair<ETaskType, int> day[] = {
        {ETaskType::buySeed, 1}, {ETaskType::plant, 19},      {ETaskType::weedKiller, 1}, {ETaskType::insecticide, 2},
        {ETaskType::shovel, 1},  {ETaskType::callFailed, 50}, {ETaskType::call, 5},       {ETaskType::capsule, 5},
    };
    for (const auto& [type, steps] : day) tasks.onOneTaskCompCall(type, steps);
    // The third number is 4, from weed killer 1, insecticide 2 and shovel 1. Neither 19 nor 50
    // shows up, as steps beyond a goal aren't kept. The fifth stays 0 until a dress counts, which
    // holds back the reward.
    EXPECT_EQ(events().getWS2021DayRenWuCompCount(), (Ints{1, 6, 4, 5, 0, 1}));
    EXPECT_EQ(events().getWS2021RenWuRewardState()[0], 0);
    tasks.onOneTaskCompCall(ETaskType::dress, 5);
    EXPECT_EQ(events().getWS2021RenWuRewardState()[0], 1);

    // The reward was taken; the last task is done once more.
    Ints rewards = events().getWS2021RenWuRewardState();
    // State 2 means taken. The fifth task is put at 4, one short of its goal, so the next dress
    // completes the day again; falling back to 1 would pay twice.
    rewards[0] = 2;
    events().setWS2021RenWuRewardState(rewards);
    events().setWS2021DayRenWuCompCount({1, 6, 4, 5, 4, 1});
    tasks.onOneTaskCompCall(ETaskType::dress, 1);
    EXPECT_EQ(events().getWS2021RenWuRewardState()[0], 2);

    tasks.onOneTaskCompCall(ETaskType::plant, 2);
    // 19 and 2 make 21, but the count ends at 20.
    EXPECT_EQ(events().getWS2021SignPlantCount(), 20);
    // The first day's reward was taken, so the next date opens day 2 with six empty counts. On the
    // date after that nothing of day 2 is done, and it stays.
    restart({2021, 11, 23, 9, 0, 0});
    EXPECT_EQ(events().getWS2021RenWuShowDay(), 2);
    EXPECT_EQ(events().getWS2021DayRenWuCompCount(), Ints(6));
    restart({2021, 11, 24, 9, 0, 0});
    EXPECT_EQ(events().getWS2021RenWuShowDay(), 2) << "its tasks are still open";
}

}  // namespace
