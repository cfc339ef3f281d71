/*
 * Ticks once a second and drives what depends on playing time or the date: the online time, four
 * timed tasks, the registered controllers and the change of day. init() loads the saved state
 * before it starts the tick. After a stay in the background, resumeTime() credits the missed
 * seconds in one step instead of ticking through them. A new day goes through beginDay(), whether
 * a tick or a return to the game notices it. Counters are saved at intervals, so a sudden end can
 * lose the last few seconds.
 */
#include "TimeManager.h"

#include <algorithm>

#include "SceneManager.h"
#include "TimeController.h"
#include "TovUtils.h"
#include "data/GameTables.h"
#include "data/ReportId.h"
#include "data/SaveKeys.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Tell.h"
#include "ui/UIManager.h"

using eng::Store;
using tov::Date;
using tov::TovUtils;
using W = WINDOW_ID;

constexpr int daySeconds = 86400;
constexpr int taskCount = 4;
constexpr int onLineRewards = 6;
// The box counter goes on at 150 after 10000, so the low values of a fresh start do not come back
// by counting round.
constexpr int boxNumMax = 10000, boxNumAgain = 150;
// Written as numbers 0, 1 and 2 into the saved text, so their order must not change.
enum TaskState { idle, counting, reached };

// Outlives the manager, so a new one in the same run still notices a day that began in between.
static Date seenDay;  // year, month, day; for the whole run

static Date today() {
    Date day = TovUtils::now();
    // Without the time of day, two values differ only when the date does.
    day.resize(3);
    return day;
}

// Signs itself off, because the manager keeps plain pointers.
TimeController::~TimeController() { SceneManager::get().removeTimeControl(this); }

void TimeManager::rememberDay() { seenDay = today(); }

bool TimeManager::init() {
    if (!Node::init()) return false;
    if (seenDay.empty()) rememberDay();
    setOnLineTime();
    initRenWuOnLineDate();
    startTime();
    return true;
}

// --- running ---

void TimeManager::startTime() {
    every(1, "timeUpdate", [this](float seconds) { timeUpdate(seconds); });
}

void TimeManager::realeseTime() { unschedule("timeUpdate"); }

void TimeManager::insertController(TimeController* controller) {
    controller->removed = false;
    // A controller that is added twice is still ticked once.
    if (std::find(controllers.begin(), controllers.end(), controller) == controllers.end())
        controllers.push_back(controller);
}

void TimeManager::removeController(TimeController* controller) {
    controller->removed = true;
    // Leaves a null instead of erasing, since this may happen inside the loop of timeUpdate(),
    // where erasing would shift the entries and skip one. The next tick sweeps the nulls out.
    std::replace(controllers.begin(), controllers.end(), controller, static_cast<TimeController*>(nullptr));
}

void TimeManager::timeUpdate(float seconds) {
    if (++onLineTime % 20 == 0) {
        saveOnLineTime();
        judgeOnLineTimeReward();
        constexpr int playTenMinutes = 7;  // a newcomer's task
        // Comes again with every save from second 600 on, not just once.
        if (onLineTime >= 600) Player::get().finishXinShouRenWuItem(playTenMinutes);
    }
    onRenWuOnLineUpdateTime();

    std::erase(controllers, nullptr);
    // Goes by index and asks for the size each time, for a controller added during the loop may
    // move the vector's memory and break iterators.
    for (std::size_t i = 0; i < controllers.size(); ++i)  // they come and go meanwhile
        if (controllers[i]) controllers[i]->onTimeUpdate(seconds);

    if (dayChanged()) beginDay();
    Tell::aboutSaving();
    boxTimeUpdateNum = boxTimeUpdateNum >= boxNumMax ? boxNumAgain : boxTimeUpdateNum + 1;

    // The waiting flag is lifted on the 301st tick in a row, after about five minutes; one tick
    // without waiting starts the count anew.
    if (!Player::get().isBoxVideoWaiting()) {
        boxVideoTicks = 0;
    } else if (++boxVideoTicks > 300) {
        Player::get().setBoxVideoWaiting(false);
        boxVideoTicks = 0;
    }
    onDrelkShiMingTimeUpdate();
}

void TimeManager::pauseTime() {
    const std::string now = TovUtils::getcurrTime();
    if (now == pauseTimeText) return;
    pauseTimeText = now;
    pause();
}

void TimeManager::resumeTime() {
    const std::string nowText = TovUtils::getcurrTime();
    // Without a noted pause, or with no time gone by, there is nothing to credit.
    if (pauseTimeText.empty() || nowText == pauseTimeText) return resume();
    const Date paused = TovUtils::SplitStringToInt(pauseTimeText, ":"), now = TovUtils::now();
    // Moved forward so that a second resume without a pause does not credit the same absence
    // again.
    pauseTimeText = nowText;

    const int days = TovUtils::getDisDay(now, paused);
    // From 23:50 to 00:10 the day gives 86400 and the times of day -85200, together 1200 seconds.
    // Any other distance in days counts as one full day.
    const int away = days == 0 || days == 1 ? days * daySeconds + TovUtils::getSameDayTimeDis(now, paused) : daySeconds;
    // Asked before beginDay(), which moves seenDay and would turn the answer to false.
    const bool newDay = dayChanged();
    if (newDay) beginDay();
    // Walks over a copy but looks each entry up in the live list: one removed by an earlier
    // handler is no longer found, and an empty slot fails the null test.
    const std::vector<TimeController*> growing = controllers;  // catching up, one may end another
    for (TimeController* controller : growing)
        if (std::find(controllers.begin(), controllers.end(), controller) != controllers.end() && controller &&
            controller->active)
            controller->onTimeResumeEnterForeground(static_cast<float>(away), newDay);
    // The tap fight counts down by the clock and is ticked by nobody.
    if (auto* fight = dynamic_cast<TimeController*>(UIManager::findForm(W::WuYi_WXMJ_2021Form)))
        fight->onTimeResumeEnterForeground(static_cast<float>(away), newDay);
    // On a new day the counters have just been set to zero, and the absence belongs at least
    // partly to the day before.
    if (!newDay) {
        // The absence is negative when the clock was set back within the day, hence the lower
        // bound.
        onLineTime = std::max(0, onLineTime + away);
        saveOnLineTime();
        judgeOnLineTimeReward();
        onRenWuOnLineResume(away);
    }
    boxTimeUpdateNum = std::max(0, boxTimeUpdateNum + away);
    if (boxTimeUpdateNum > boxNumMax) boxTimeUpdateNum = boxNumAgain;
    resume();
}

// --- the day ---

bool TimeManager::dayChanged() const { return today() != seenDay; }

// The day is remembered first, so dayChanged() is already false for whatever the reset sets off.
// The notice comes last, when listeners find the counters reset.
void TimeManager::beginDay() {
    rememberDay();
    onNewDayDo();
    eng::Notices::post(Notice_New_Day);
}

// A last time of "0" stands for none saved, as does the default in setOnLineTime().
static void resetDayCounters(const std::string& lastTime) {
    Store::setText(DataSave_OnLineLastTime, lastTime);
    Store::setInt(DataSave_OnLineTimeNum, 0);
    Store::setBool(DataSave_YiYuanBuyState, false);
    Store::setBool(DataSave_SanYuanBuyState, false);
}

static void resetOnLineRewards() {
    for (int i = 1; i <= onLineRewards; ++i) Store::setBool(savedKey(DataSave_OnLineRewardState_, i), false);
}

// Any greater number counts as a later day, so a clock that was set back begins a new one at times.
static bool later(const Date& now, const Date& saved) {
    // Day 30 of month 11 counts as later than day 5 of month 12, because 30 is greater than 5.
    // Parts lacking in the saved date count as 0.
    for (std::size_t i = 0; i < 3; ++i)
        if (now[i] > (i < saved.size() ? saved[i] : 0)) return true;
    return false;
}

void TimeManager::setOnLineTime() {
    const std::string last = Store::getText(DataSave_OnLineLastTime, "0");
    onLineTime = 0;
    if (last == "0") {
        resetDayCounters(TovUtils::getcurrTime());
    } else if (later(TovUtils::now(), TovUtils::SplitStringToInt(last, ":"))) {
        resetDayCounters("0");
        resetOnLineRewards();
    } else {
        // Still the same day, so counting goes on from the saved number; the time between two runs
        // is not added.
        onLineTime = std::max(0, Store::getInt(DataSave_OnLineTimeNum));
    }
    Store::flush();
}

// The time written here is what the next start compares with the clock to find out whether a new
// day has begun.
void TimeManager::saveOnLineTime() {
    Store::setText(DataSave_OnLineLastTime, TovUtils::getcurrTime());
    Store::setInt(DataSave_OnLineTimeNum, onLineTime);
    Store::flush();
}

void TimeManager::judgeOnLineTimeReward() {
    if (Hud* hud = Hud::current()) {
        hud->refreshOnLineDot();
        hud->refreshLuckyDot();
    }
}

static void reportPlantings() {
    const int plantings = Store::getInt(adjustPlantSeedNumPerDay);
    // Emptied before the report so that no planting is reported twice. None sends nothing, 1 to 20
    // send plantedToday and 21 or more plantedMuchToday.
    Store::setInt(adjustPlantSeedNumPerDay, 0);
    Store::flush();
    if (plantings > 0)
        TovSDK::get().StatisticsCustomEventADJust(plantings > 20 ? adjust::plantedMuchToday : adjust::plantedToday);
}

// Resets the online counters and rewards before it tells the open windows, so that these read the
// new day's values.
void TimeManager::onNewDayDo() {
    Player::get().setSignChecked(false);
    Player::get().onNewDayCall();
    onRenWuOnLineNewDayCall();
    onLineTime = 0;
    resetDayCounters("0");
    resetOnLineRewards();
    Store::flush();

    EventCenterMgr& events = EventCenterMgr::get();
    events.onDW2021XXLNewDayCall();
    events.onXRJ2021MiniGameNewDayCall();
    events.onShiYi2021ShouWeiNewDayCall();
    UIManager::tell({W::RenWuForm, W::LuckyForm, W::OnLineForm, W::ControlMenuForm, W::FlowPass_21_3Form},
                    &Form::onNewDayCall);
    reportPlantings();
    onDrelkShiMingNewDayDo();
}

// --- the four timed tasks ---

// One saved text: four states, four times, four counts of starts, then the date of the last save.
void TimeManager::initRenWuOnLineDate() {
    const Date saved = TovUtils::SplitStringToInt(Store::getText(DataSave_EventRenWuRenWuDate), "_");
    constexpr std::size_t dateAt = 3 * taskCount;
    // Fewer than 18 numbers, or a date that starts with 0, means there is no usable save.
    if (saved.size() < dateAt + 6 || saved[dateAt] == 0) return resetRenWuOnLineDate();
    const auto from = saved.begin();
    renWuOnLineStateArr.assign(from, from + taskCount);
    renWuOnLineTimeArr.assign(from + taskCount, from + 2 * taskCount);
    renWuOnLineVideoCountArr.assign(from + 2 * taskCount, from + dateAt);
    renWuOnLineDate.assign(from + dateAt, from + dateAt + 6);
    const Date now = TovUtils::now();
    // Compared before the stored date is moved to now, otherwise no gap could be found.
    if (TovUtils::getDisDay(now, renWuOnLineDate) >= 1) return resetRenWuOnLineDate();
    renWuOnLineDate = now;
    saveRenWuOnLineDate();
}

// Leaves a text of twelve zeros followed by the present date.
void TimeManager::resetRenWuOnLineDate() {
    renWuOnLineStateArr.assign(taskCount, idle);
    renWuOnLineTimeArr.assign(taskCount, 0);
    renWuOnLineVideoCountArr.assign(taskCount, 0);
    renWuOnLineDate = TovUtils::now();
    saveRenWuOnLineDate();
}

void TimeManager::saveRenWuOnLineDate() {
    std::vector<int> all;
    // This order is the one initRenWuOnLineDate() cuts the text by; both must change together.
    for (const auto* part : {&renWuOnLineStateArr, &renWuOnLineTimeArr, &renWuOnLineVideoCountArr, &renWuOnLineDate})
        all.insert(all.end(), part->begin(), part->end());
    Store::setText(DataSave_EventRenWuRenWuDate, TovUtils::join(all, "_"));
    Store::flush();
    // Restarts the count of five ticks, so a save from elsewhere puts off the next regular one.
    renWuOnLineSaveTicks = 0;
    if (Hud* hud = Hud::current()) hud->refreshSurpiseDot();
}

/// Lets the counting tasks go on by so many seconds; false when none counts.
bool TimeManager::countTasks(int seconds) {
    bool any = false;
    for (int i = 0; i < taskCount; ++i) {
        if (renWuOnLineStateArr[i] != counting) continue;
        any = true;
        int& passed = renWuOnLineTimeArr[i];
        // A clock that was set back can make the step negative, but never the time passed.
        passed = std::max(0, passed + seconds);
        // The limit has to be exceeded: with 60 seconds a task is reached on the 61st. What goes
        // beyond it is dropped.
        if (passed <= itemStaticTimeArr[i]) continue;
        passed = 0;
        renWuOnLineStateArr[i] = reached;
    }
    return any;
}

void TimeManager::onRenWuOnLineUpdateTime() {
    if (!countTasks(1)) return;
    if (++renWuOnLineSaveTicks % 5 == 0) saveRenWuOnLineDate();
    UIManager::tell({W::EventRenWuForm}, &Form::refreshData);
}

void TimeManager::onRenWuOnLineResume(int seconds) {
    if (!countTasks(seconds)) return;
    // Saved at once, since a single step may stand for hours.
    saveRenWuOnLineDate();
    UIManager::tell({W::EventRenWuForm}, &Form::refreshData);
}

void TimeManager::onRenWuOnLineNewDayCall() {
    resetRenWuOnLineDate();
    UIManager::tell({W::EventRenWuForm}, &Form::refreshData);
}

void TimeManager::setTasks(std::vector<int>& part, std::vector<int> values, bool save) {
    // Short lists are filled up with zeros and long ones cut, because countTasks() reads four
    // entries without a check.
    values.resize(taskCount);
    part = std::move(values);
    // Without `save` the change stays in memory until some later save writes it.
    if (save) saveRenWuOnLineDate();
}

void TimeManager::setRenWuOnLineStateArr(std::vector<int> states, bool save) {
    setTasks(renWuOnLineStateArr, std::move(states), save);
}
void TimeManager::setRenWuOnLineTimeArr(std::vector<int> seconds, bool save) {
    setTasks(renWuOnLineTimeArr, std::move(seconds), save);
}
void TimeManager::setRenWuOnLineVideoCountArr(std::vector<int> starts, bool save) {
    setTasks(renWuOnLineVideoCountArr, std::move(starts), save);
}

// --- the real-name check of one channel ---

void TimeManager::onDrelkShiMingTimeUpdate() {
    if (++shiMingTicks % 100 != 0) return;
    // Starting over after 100 ticks makes the check come about every 100 seconds, and only flag 1
    // leads to the dialog.
    shiMingTicks = 0;
    if (Player::get().getShiMingFlag() == 1) TovSDK::get().showShiMingRenZheng_drelk2(eng::Director::running());
}

void TimeManager::onDrelkShiMingNewDayDo() {
    if (Player::get().getShiMingFlag() != 1) return;
    const std::string born = Store::getText(DataSave_DrelkShiMing_Born);
    // A birthday may have come with the new day, so the age is worked out again; without a stored
    // birth date the old one stays.
    if (!born.empty())
        Player::get().setShiMingAge(TovSDK::get().getPlayerShiMingPlayerAge(TovUtils::SplitStringToInt(born, "_")));
}
