// What this folder reads from and writes to the store: settings switches, events opened again.
#include <gtest/gtest.h>
#include <rapidjson/document.h>

#include "data/EventData.h"
#include "data/ProfileKeys.h"
#include "data/SaveManage.h"
#include "store/Store.h"
#include "time/Clock.h"

namespace {

// The store is opened as ":memory:" before each test and closed after it, so no test starts with
// switches or dates that another one saved.
class SavedDataTest : public testing::Test {
  protected:
    SavedDataTest() { eng::Store::open(":memory:"); }
    ~SavedDataTest() override { eng::Store::close(); }
};

TEST_F(SavedDataTest, SwitchesAreOnUntilTurnedOff) {
    SaveManage& saved = SaveManage::get();
    EXPECT_TRUE(saved.getBoolSave(SAVE_SOUND_ON, true));
    saved.setBoolSave(SAVE_SOUND_ON, false);
    // True is passed as the default again, so false can only come from the value just stored. The
    // next check reads the same switch under its literal key, which fails if the key ever changes.
    EXPECT_FALSE(saved.getBoolSave(SAVE_SOUND_ON, true));
    EXPECT_FALSE(eng::Store::getBool("IS_SOUND_ON", true));
    EXPECT_TRUE(saved.getBoolSave(SAVE_MUSIC_ON, true));
}

TEST_F(SavedDataTest, AnEndedEventRunsAgainForThreeDays) {
    rapidjson::Document rows;
    rows.Parse(R"([{"eventId":1004,"startTime":"[2021,6,10]","endTime":"[2021,6,24]"},{"eventId":1005,"isStatic":1}])");
    const TableSource source{&rows, "events.json", "eventId"};
    const eng::DateTime before = eng::Clock::now();
    eng::Clock::simulate(true);
    {
        EventDataList events(source);
        EventData* event = events.getEventDataByID(1004);
        // The last day counts in full: with endTime [2021,6,24] the event still runs at 23:00 on
        // the 24th and stops at 0:00 on the 25th.
        const struct {
            eng::DateTime day;
            bool runs;
        } days[] = {{{2021, 6, 9, 23, 59, 59}, false},
                    {{2021, 6, 10, 0, 0, 0}, true},
                    {{2021, 6, 24, 23, 0, 0}, true},
                    {{2021, 6, 25, 0, 0, 0}, false}};
        for (const auto& day : days) {
            eng::Clock::set(day.day);
            EXPECT_EQ(event->isInEventTime(), day.runs) << day.day.month << "/" << day.day.day;
            EXPECT_TRUE(events.getEventDataByID(1005)->isInEventTime());
        }
        EXPECT_EQ(event->getRestartEventLastTime(), -1);
        event->setRestartEventTime({2021, 6, 29, 8, 0, 0});
    }
    // A new start of the game reads it back.
    EventDataList events(source);
    EventData* event = events.getEventDataByID(1004);
    EXPECT_EQ(eng::Store::getText("DataSave_EventRestartTime1004"), "2021:06:29:08:00:00");
    // Three days are 259200 seconds, and no more than that is given: an hour before the restart at
    // 8:00 the answer is 259200 and not 262800. One second before 8:00 on July 2 leaves 1, and one
    // second after it gives -1, the same as without a restart.
    const struct {
        eng::DateTime now;
        int left;
    } times[] = {{{2021, 6, 29, 7, 0, 0}, 259200},  // summer time has ended
                 {{2021, 6, 29, 8, 0, 0}, 259200},
                 {{2021, 7, 2, 7, 59, 59}, 1},
                 {{2021, 7, 2, 8, 0, 1}, -1}};
    for (const auto& time : times) {
        eng::Clock::set(time.now);
        EXPECT_EQ(event->getRestartEventLastTime(), time.left) << time.now.day;
    }
    event->setRestartEventTime({}, false);
    EXPECT_FALSE(event->getIsHaveRestartEvent());
    eng::Clock::set(before);
    eng::Clock::simulate(false);
}

TEST_F(SavedDataTest, NumberedKeysEndInThePlainNumber) {
    EXPECT_EQ(savedKey(DataSave_HaveSeedNum_, 1005), "DataSave_HaveSeedNum_1005");
    EXPECT_EQ(savedKey(DataSave_RoleDressId_, 9), "DataSave_RoleDressId_9");
}

}  // namespace
