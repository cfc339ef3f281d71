// The game's clock: ticks, pauses, midnight and the day's counters.
#include "ui/frame/TimeManager.h"

#include "GameTest.h"
#include "data/SaveKeys.h"
#include "player/PlayerNotices.h"
#include "ui/frame/TimeController.h"

using eng::Clock;
using eng::DateTime;
using eng::Store;

namespace {

// Checks how the game's clock hands out seconds: one tick a second while the game runs, one report
// for a time away, and one reset when the day changes. Plot is a controller that joins the clock
// and writes down what it is told, while the fixture counts the notices of a new day. A case
// begins with startAt, which builds a fresh store, player and game scene at a chosen time. After
// that the tests move the clock by running frames, or by setting it between a pause and a resume.
struct Plot : TimeController {
    Plot() { active = true; }
    void onTimeUpdateDo(float) override {
        ++ticks;
        // Leaves from inside its own tick, while the clock is still going through its controllers.
        // The count is raised first, so a leaveAtTick of 0 never matches and means to stay.
        if (leaveAtTick == ticks) SceneManager::get().getTimeManager()->removeController(this);
    }
    void onTimeResumeEnterForeground(float seconds, bool newDay) override {
        away = seconds;
        sawNewDay = newDay;
        ++resumes;
    }
    int ticks = 0, leaveAtTick = 0, resumes = 0;
    float away = 0;
    bool sawNewDay = false;
};

class TimeManagerTest : public GameTest {
  protected:
    TimeManagerTest() {
        observer_ = eng::Node::create();
        observer_->observe(Notice_New_Day, [this](const std::string&) { ++newDays; });
    }
    // The order matters: the old scene and player go before the store is replaced, and the clock
    // is set before the player is built and the day remembered. The notices are counted from zero
    // only after that, so setting up a case adds none.
    void startAt(const DateTime& time) {
        eng::Director::end();
        EntityMgr::get().clearPlayer();
        Store::open(":memory:");
        Store::setBool(DrelkYinSiHaveShow, true);
        Clock::set(time);
        Player::get();  // built at launch
        TimeManager::rememberDay();
        newDays = 0;
        scenes().curSceneId = ESceneID::none;
        enterGame();
    }
    int newDays = 0;

  private:
    eng::Hold<eng::Node> observer_;
};

TEST_F(TimeManagerTest, CatchesUpOnTheTimeAway) {
    // From 0:00:01 to 23:59:50 on the next day are 86400 + 86389 = 172789 seconds, passed on whole
    // as only one midnight lies between. Over two midnights the 26 hours would be 93600, but 86400
    // are expected. A clock that was set back gives no time, no report and no new day.
    const struct {
        const char* what;
        DateTime left, back;
        float away;
        bool newDay;
    } cases[] = {
        {"an hour", {2021, 5, 3, 10, 0, 0}, {2021, 5, 3, 11, 0, 5}, 3605, false},
        {"over midnight", {2021, 5, 3, 23, 59, 50}, {2021, 5, 4, 0, 0, 10}, 20, true},
        {"nearly two days", {2021, 5, 3, 0, 0, 1}, {2021, 5, 4, 23, 59, 50}, 172789, true},
        {"over two midnights", {2021, 5, 3, 23, 0, 0}, {2021, 5, 5, 1, 0, 0}, 86400, true},
        {"over the year's end", {2020, 12, 31, 23, 0, 0}, {2021, 1, 1, 1, 0, 0}, 7200, true},
        {"clock set back an hour", {2021, 5, 3, 10, 0, 0}, {2021, 5, 3, 9, 0, 0}, 0, false},
        {"clock set back over midnight", {2021, 5, 3, 0, 20, 0}, {2021, 5, 2, 23, 30, 0}, 0, false},
        {"clock set back a day", {2021, 5, 3, 10, 0, 0}, {2021, 5, 2, 10, 0, 0}, 0, false},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.what);
        startAt(one.left);
        Plot plot;
        plot.joinClock();
        TimeManager* time = scenes().getTimeManager();
        time->onLineTasks().start(0);
        // Set once more, so that the time away is counted from exactly this moment, whatever
        // entering the game took.
        Clock::set(one.left);
        scenes().onGamePauseCall();
        Clock::set(one.back);
        scenes().onGameResumeCall();
        EXPECT_EQ(plot.resumes, one.away > 0 ? 1 : 0);
        EXPECT_EQ(plot.away, one.away);
        EXPECT_EQ(plot.sawNewDay, one.newDay);
        EXPECT_EQ(newDays, one.newDay ? 1 : 0);
        // A new day starts its online time at 0, even when part of the time away fell after
        // midnight.
        EXPECT_EQ(time->getOnLineTime(), one.newDay ? 0 : static_cast<int>(one.away));
        EXPECT_GE(time->onLineTasks().passed[0], 0);
        // The time away has been reported in one piece and must not come again as ticks: three
        // seconds give three.
        run(3);
        EXPECT_EQ(plot.ticks, 3);
        EXPECT_EQ(newDays, one.newDay ? 1 : 0) << "the day began twice";
    }
}

TEST_F(TimeManagerTest, APauseWithinOneSecondChangesNothing) {
    startAt({2021, 5, 3, 10, 0, 0});
    Plot plot;
    plot.joinClock();
    Clock::set({2021, 5, 3, 10, 0, 0});
    for (int i = 0; i < 3; ++i) {
        scenes().onGamePauseCall();
        scenes().onGameResumeCall();
    }
    EXPECT_EQ(plot.resumes, 0);
    run(2);
    EXPECT_EQ(plot.ticks, 2);
}

TEST_F(TimeManagerTest, TicksEveryoneOnceHoweverTheyComeAndGo) {
    startAt({2021, 5, 3, 10, 0, 0});
    Plot twice, leaving, sleeping;
    leaving.leaveAtTick = 1;
    sleeping.active = false;
    auto dying = std::make_unique<Plot>();
    // One controller joins twice, one is destroyed without signing off, one leaves during its
    // first tick and one is not active. None of this may cost another a tick or give it two.
    for (Plot* plot : {&twice, dying.get(), &leaving, &sleeping, &twice}) plot->joinClock();
    run(1);
    dying.reset();
    run(2);
    EXPECT_EQ(twice.ticks, 3);
    EXPECT_EQ(leaving.ticks, 1);
    EXPECT_EQ(sleeping.ticks, 0);
    leaving.joinClock();
    run(1);
    EXPECT_EQ(leaving.ticks, 2) << "it may come back";
}

TEST_F(TimeManagerTest, AMiniGameIsTimePlayedOnce) {
    startAt({2021, 5, 3, 10, 0, 0});
    scenes().getTimeManager()->onLineTasks().start(1);
    eng::Director::push(eng::Scene::create());
    run(60);
    scenes().onGamePauseCall();
    Clock::set({2021, 5, 3, 10, 6, 0});
    scenes().onGameResumeCall();
    eng::Director::pop();
    run(1);
    // From 10:00 to 10:06 are 360 seconds, the 60 in the mini-game among them. Counted a second
    // time, they would make 420.
    EXPECT_NEAR(TimeManager::playedToday(), 360, 3);
    EXPECT_EQ(scenes().getTimeManager()->onLineTasks().passed[1], TimeManager::playedToday());
}

TEST_F(TimeManagerTest, MidnightResetsTheDayOnceWhereverItPasses) {
    const auto playedToday = [] {
        Store::setBool(savedKey(DataSave_OnLineRewardState_, 6), true);
        Store::setBool(DataSave_YiYuanBuyState, true);
        SceneManager::get().getTimeManager()->onLineTasks().starts.set({5, 5, 3, 1});
    };
    const auto expectReset = [this] {
        EXPECT_EQ(newDays, 1);
        // Below the mini-game some 30 seconds pass after midnight, yet at most 3 may show here:
        // the count begins when the reset is made, not at midnight itself.
        EXPECT_LE(TimeManager::playedToday(), 3);
        EXPECT_FALSE(Store::getBool(savedKey(DataSave_OnLineRewardState_, 6)));
        EXPECT_FALSE(Store::getBool(DataSave_YiYuanBuyState));
        EXPECT_EQ(scenes().getTimeManager()->onLineTasks().starts.all(), std::vector<int>(4, 0));
    };
    {
        SCOPED_TRACE("while the clock ticks");
        startAt({2021, 5, 31, 23, 59, 30});
        playedToday();
        run(29);
        // 29 seconds after 23:59:30 it is still the old day; the next three cross midnight.
        EXPECT_EQ(newDays, 0);
        run(3);
        expectReset();
    }
    {
        SCOPED_TRACE("below a mini-game");
        startAt({2021, 6, 30, 23, 59, 30});
        playedToday();
        eng::Director::push(eng::Scene::create());
        run(60);
        // The clock below doesn't tick, so midnight goes unnoticed until the mini-game's scene is
        // taken off.
        EXPECT_EQ(newDays, 0);
        eng::Director::pop();
        run(2);
        expectReset();
    }
    {
        SCOPED_TRACE("at home");
        startAt({2021, 7, 31, 23, 59, 30});
        playedToday();
        scenes().onStatusChanged(ESceneID::home);
        run(60);
        enterGame();
        run(2);
        expectReset();
    }
}

TEST_F(TimeManagerTest, TimedTasksCountAndOutliveARestartOnTheSameDay) {
    startAt({2021, 5, 3, 10, 0, 0});
    const auto tasks = [this]() -> EventTimedTasks& { return scenes().getTimeManager()->onLineTasks(); };
    tasks().state.set({1, 1, 0, 0});
    tasks().passed.set({298, 100, 0, 0});
    run(2);
    EXPECT_EQ(tasks().state[0], 1);
    // 298 and two seconds make 300, which is not enough yet; the third second turns the state to
    // 2.
    run(1);
    EXPECT_EQ(tasks().state.all(), (std::vector<int>{2, 1, 0, 0}));
    run(2);

    scenes().onStatusChanged(ESceneID::home);
    run(0.05f);
    enterGame();
    EXPECT_EQ(tasks().state.all(), (std::vector<int>{2, 1, 0, 0}));
    // 100 and the five seconds run so far; the way home and back adds none.
    EXPECT_EQ(tasks().passed[1], 105);

    // A damaged text counts as none.
    for (const char* text : {"", "1_1_1", "0_0_0_0_0_0_0_0_0_0_0_0_2021_5"}) {
        // The states 2 and 1 from before must not survive either: what can't be read gives four
        // zeros.
        Store::setText(DataSave_EventRenWuRenWuDate, text);
        scenes().onStatusChanged(ESceneID::home);
        run(0.05f);
        enterGame();
        EXPECT_EQ(tasks().state.all(), std::vector<int>(4, 0)) << text;
    }
}

}  // namespace
