/*
 * Follows a seed's growth, which goes on only while the hour of a ticket runs; the rest waits for
 * the next ticket. GreenhouseTime::at reckons from dates alone, so it is checked with a plain
 * table. Greenhouse keeps the state in the store, and its tests move the clock and build a new
 * Greenhouse to see what was saved. The order there is to add tickets, use one, sow, and then let
 * time pass.
 */
#include "breeding/Greenhouse.h"

#include "GameTest.h"
#include "data/SaveKeys.h"
#include "player/BreedingStock.h"

using eng::Clock;
using eng::Store;
using tov::TovUtils;

TEST(GreenhouseTime, PassesOnlyWhileATicketRuns) {
    constexpr int hour = 3600, minute = 60;
    // Time counts from the last saving until now or until the ticket's hour ends, whichever comes
    // first. With a ticket from 9:30 and a saving at 10:00, the ticket ends at 10:30, so at 10:40
    // only 30 of the 60 minutes have gone. A clock before the ticket's start sets setBack, gives
    // the full hour and takes no growth away.
    const struct {
        const char *when, *now, *opened, *saved;
        int growth;
        int open, left;
        bool setBack = false;
    } cases[] = {
        {"no ticket", "2021:05:02:09:00:00", "", "2021:05:01:10:00:00", 1000, 0, 1000},
        {"at once", "2021:05:01:10:00:00", "2021:05:01:10:00:00", "2021:05:01:10:00:00", hour, hour, hour},
        {"sown with the ticket", "2021:05:01:10:20:00", "2021:05:01:10:00:00", "2021:05:01:10:00:00", hour, 40 * minute,
         40 * minute},
        {"sown in the middle of the hour", "2021:05:01:10:10:00", "2021:05:01:09:30:00", "2021:05:01:10:00:00", hour,
         20 * minute, 50 * minute},
        {"the same after the hour", "2021:05:01:10:40:00", "2021:05:01:09:30:00", "2021:05:01:10:00:00", hour, 0,
         30 * minute},
        {"a short one ripens in time", "2021:05:01:10:10:00", "2021:05:01:10:00:00", "2021:05:01:10:05:00", 200,
         50 * minute, 0},
        {"over midnight", "2021:05:02:00:15:00", "2021:05:01:23:30:00", "2021:05:01:23:45:00", 2 * hour, 15 * minute,
         90 * minute},
        {"sown after midnight", "2021:05:02:00:20:00", "2021:05:01:23:30:00", "2021:05:02:00:10:00", hour, 10 * minute,
         50 * minute},
        {"over the year's end", "2022:01:01:00:10:00", "2021:12:31:23:50:00", "2021:12:31:23:50:00", hour, 40 * minute,
         40 * minute},
        {"a week away", "2021:05:08:10:00:00", "2021:05:01:10:00:00", "2021:05:01:10:00:00", 2 * hour, 0, hour},
        {"years away", "2024:01:01:00:00:00", "2021:05:01:10:00:00", "2021:05:01:10:30:00", 2 * hour, 0, 90 * minute},
        {"clock set back a little", "2021:05:01:09:59:59", "2021:05:01:10:00:00", "2021:05:01:10:30:00", 500, hour, 500,
         true},
        {"clock set back a year", "2020:12:31:23:00:00", "2021:05:01:10:00:00", "2021:05:01:10:30:00", 500, hour, 500,
         true},
        {"clock set back into the hour", "2021:05:01:10:10:00", "2021:05:01:10:00:00", "2021:05:01:10:30:00", 500,
         50 * minute, 500},
    };
    for (const auto& c : cases) {
        const auto date = [](const char* text) { return TovUtils::SplitStringToInt(text, ":"); };
        const auto time = GreenhouseTime::at(date(c.now), date(c.opened), date(c.saved), c.growth);
        EXPECT_EQ(time.open, c.open) << c.when;
        EXPECT_EQ(time.growth, c.left) << c.when;
        EXPECT_EQ(time.setBack, c.setBack) << c.when;
    }
    GreenhouseTime time{.open = 10, .growth = 100};
    // A negative time changes nothing; it must not make the seed younger.
    time.pass(-5);
    EXPECT_EQ(time.growth, 100);
    time.pass(600);  // the ticket was for no more than ten of them
    EXPECT_EQ(time.open, 0);
    EXPECT_EQ(time.growth, 90);
}

using GreenhouseTest = GameTest;

TEST_F(GreenhouseTest, SavesWhatEachVisitNeeds) {
    constexpr int hour = 3600, day = 86400;
    BreedingStock::add(BreedingStock::ticket, 2);
    {
        Greenhouse house;
        EXPECT_FALSE(house.isOpen());
        house.useTicket();
        // Seeds are drawn until one needs something other than an hour. It is the one of two
        // hours, so a whole ticket leaves it half grown.
        do house.sow();
        while (house.secondsToGrow() == hour);
        house.pass(600);
    }
    Clock::move(day);
    EXPECT_EQ(Greenhouse().secondsToGrow(), hour);  // the seed waits for the next ticket
    EXPECT_EQ(Store::getText(DataSave_PeiYuLastTicketTime), "0");
    Clock::move(day);
    {
        Greenhouse house;
        EXPECT_FALSE(house.isOpen());
        house.useTicket();
        Clock::move(600);
        // This second Greenhouse reads only what the first one saved, ten minutes after the ticket
        // was used.
        EXPECT_EQ(Greenhouse().secondsOpen(), hour - 600);
        // The clock now stands before the start of the ticket. The ten minutes that have been
        // grown still count, as the check below shows.
        Clock::move(-7200);  // the clock is set back: the hour goes on, and nothing is lost
    }
    Greenhouse house;
    EXPECT_EQ(house.secondsToGrow(), hour - 600);
    // More than what is left of the ticket and of the growth, so the seed is ripe and the house
    // shut.
    house.pass(5000);
    EXPECT_FALSE(house.isOpen());
    EXPECT_EQ(Greenhouse::ripeSeed(), 1046);
    EXPECT_EQ(BreedingStock::count(BreedingStock::ticket), 0);
}

TEST_F(GreenhouseTest, AVideoHalvesTheTimeUntilAQuarterOfAnHourIsLeft) {
    BreedingStock::add(BreedingStock::ticket, 1);
    Greenhouse house;
    house.useTicket();
    do house.sow();
    while (house.secondsToGrow() != 3600);
    // 1802 seconds are left. Halving gives 901, which is still more than 900 and may be halved
    // once more; after that the seed is below the limit and the next video ripens it at once.
    house.pass(3600 - 1802);
    EXPECT_EQ(house.halvePaid(), Greenhouse::Paid::halved);
    EXPECT_EQ(house.secondsToGrow(), 901);
    EXPECT_EQ(Greenhouse().secondsToGrow(), 901) << "saved";
    EXPECT_EQ(house.halvePaid(), Greenhouse::Paid::halved) << "a second more than a quarter of an hour";
    EXPECT_EQ(house.halvePaid(), Greenhouse::Paid::ripe);
    EXPECT_EQ(Greenhouse::ripeSeed(), 1045);
    // With nothing growing, the video is kept for the next seed, so even one of 7200 seconds
    // starts with no more than 3600.
    EXPECT_EQ(house.halvePaid(), Greenhouse::Paid::nextTime);
    house.sow();
    EXPECT_LE(house.secondsToGrow(), 3600);
}

TEST_F(GreenhouseTest, LivesWithDamagedValues) {
    // A sound state has a time, the seconds left and a seed, joined by "+". The last two texts
    // fail in one part only: the seed 7, and the time 0.
    for (const char* growth : {"", "+", "x+y+z", "2021:05:01:11:00:00", "2021:05:01:11:00:00+100+7", "0+5+1045"}) {
        Store::setText(DataSave_PeiYuLastGrowState, growth);
        Store::setText(DataSave_PeiYuLastTicketTime, growth);
        const Greenhouse house;
        EXPECT_FALSE(house.isGrowing()) << growth;
        EXPECT_EQ(house.secondsToGrow(), 0) << growth;
    }
    // The parts are well formed, but the seconds are far too many and are cut to 7200.
    Store::setText(DataSave_PeiYuLastGrowState, "2021:05:01:11:00:00+2000000000+1045");
    EXPECT_EQ(Greenhouse().secondsToGrow(), 7200);
}
