/*
 * Counts the time played today and drives what depends on it. timeUpdate() runs once a second,
 * checks for a new day first, then advances the counters, the timed tasks and the controllers.
 * Time without ticks is added in one step: by resumeTime() after a pause, by onEnter() after
 * another scene covered this one. The day last seen is a static, so it outlives the single
 * TimeManager and a midnight between two of them is still noticed.
 */
#include "ui/frame/TimeManager.h"

#include <algorithm>
#include <utility>

#include "basics/GameTime.h"
#include "data/GameTables.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/SavedDay.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "player/SavedValue.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Tell.h"
#include "ui/UIManager.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/TimeController.h"

using eng::Store;
using tov::Date;
using tov::TovUtils;
using W = WINDOW_ID;

constexpr int kDaySeconds = 86400;
constexpr int kBoxNumMax = 10000, kBoxNumAgain = 150;

static int seenDay = 0;  // for the whole run

static TimeManager* running() { return SceneManager::get().getTimeManager(); }

void TimeController::joinClock() {
    if (TimeManager* time = running()) time->insertController(this);
}

TimeController::~TimeController() {
    // Outside the game scene there is no clock to leave, hence the test.
    if (TimeManager* time = running()) time->removeController(this);
}

int TimeManager::playedToday() {
    const TimeManager* time = running();
    return time ? time->getOnLineTime() : 0;
}

void TimeManager::rememberDay() { seenDay = GameTime::today(); }

bool TimeManager::init() {
    if (!Node::init()) return false;
    // 0 means that no day was noted in this run; without this the first start would count as a new
    // day.
    if (seenDay == 0) rememberDay();
    if (dayChanged()) beginDay();  // at home nobody saw midnight pass
    setOnLineTime();
    startTime();
    return true;
}

// --- running ---

void TimeManager::startTime() {
    // The name is the key by which realeseTime() finds the schedule again.
    every(1, "timeUpdate", [this](float seconds) { timeUpdate(seconds); });
}

void TimeManager::realeseTime() { unschedule("timeUpdate"); }

void TimeManager::insertController(TimeController* controller) {
    controller->removed = false;
    if (std::find(controllers.begin(), controllers.end(), controller) == controllers.end())
        controllers.push_back(controller);
}

void TimeManager::removeController(TimeController* controller) {
    controller->removed = true;
    // The slot is emptied, not erased, because a controller may leave during the loop in
    // timeUpdate(), and erasing would shift the next one past the index.
    std::replace(controllers.begin(), controllers.end(), controller, static_cast<TimeController*>(nullptr));
}

void TimeManager::timeUpdate(float seconds) {
    if (dayChanged()) beginDay();  // before anything is counted, and saved, for the new one
    if (++onLineTime % 20 == 0) {
        saveOnLineTime();
        judgeOnLineTimeReward();
        // Tested at multiples of 20 only: if catching up lifts the count from 590 to 610, the task
        // is reported at 620.
        if (onLineTime >= 600) Player::get().finishXinShouRenWuItem(Player::playTenMinutes);
    }
    passOnLineTasks(1, false);

    std::erase(controllers, nullptr);
    // An index and a fresh size() each round, since a controller that joins during the loop may
    // reallocate the vector and would invalidate iterators.
    for (std::size_t i = 0; i < controllers.size(); ++i)  // they come and go meanwhile
        if (controllers[i]) controllers[i]->onTimeUpdate(seconds);

    Tell::aboutSaving();
    // Wraps to 150, not to 0, so the value stays above the 50 from which the box is offered.
    boxTimeUpdateNum = boxTimeUpdateNum >= kBoxNumMax ? kBoxNumAgain : boxTimeUpdateNum + 1;

    // The wait is ended on the 301st tick in a row; a tick without waiting starts the count
    // afresh.
    if (!Player::get().isBoxVideoWaiting()) {
        boxVideoTicks = 0;
    } else if (++boxVideoTicks > 300) {
        Player::get().setBoxVideoWaiting(false);
        boxVideoTicks = 0;
    }
    onDrelkShiMingTimeUpdate();
}

void TimeManager::pauseTime() {
    const Date now = GameTime::steady();
    if (now == pausedAt) return;
    pausedAt = now;
    pause();
}

/// After more than two midnights a day is enough.
static int secondsAway(const Date& before) {
    const Date now = GameTime::steady();
    // One date apart still gives the real seconds, even above 86400: gone at 00:10 and back at
    // 23:50 the next day is 171600. From two dates on it is exactly 86400. A clock that was set
    // back gives 0.
    return TovUtils::getDisDay(now, before) > 1 ? kDaySeconds : std::max(0, TovUtils::secondsBetween(before, now));
}

void TimeManager::resumeTime() {
    const Date now = GameTime::steady();
    if (pausedAt.empty() || now == pausedAt) return resume();
    // Storing the present moment keeps a second resume from counting the same absence again.
    const int away = secondsAway(std::exchange(pausedAt, now));
    // Kept in a variable because beginDay() makes dayChanged() false. The reset comes first, so
    // the controllers catch up in the new day.
    const bool newDay = dayChanged();
    if (newDay) beginDay();
    const std::vector<TimeController*> growing = controllers;  // catching up, one may end another
    for (TimeController* controller : growing)
        if (std::find(controllers.begin(), controllers.end(), controller) != controllers.end() && controller &&
            controller->active)
            controller->onTimeResumeEnterForeground(static_cast<float>(away), newDay);
    // The tap fight counts down by the clock and is ticked by nobody.
    if (auto* fight = dynamic_cast<TimeController*>(UIManager::findForm(W::WuYi_WXMJ_2021Form)))
        fight->onTimeResumeEnterForeground(static_cast<float>(away), newDay);
    // An absence across midnight is not added, since the count for the new day has just begun.
    if (!newDay && isRunning()) countPlayed(away);
    boxTimeUpdateNum += away;
    if (boxTimeUpdateNum > kBoxNumMax) boxTimeUpdateNum = kBoxNumAgain;
    resume();
}

void TimeManager::countPlayed(int seconds) {
    onLineTime += seconds;
    saveOnLineTime();
    judgeOnLineTimeReward();
    passOnLineTasks(seconds, true);
}

void TimeManager::onExit() { coveredAt = GameTime::steady(); }

void TimeManager::onEnter() {
    // Empty on the first entry, when nothing has covered the scene yet. After a midnight nothing
    // is added; the next tick begins the day.
    if (!coveredAt.empty() && !dayChanged()) countPlayed(secondsAway(coveredAt));
}

// --- the day ---

bool TimeManager::dayChanged() const { return GameTime::today() > seenDay; }

void TimeManager::beginDay() {
    // Noted first, so that dayChanged() is already false for whatever runs during the reset. The
    // notice goes out last, when listeners can read the renewed state.
    rememberDay();
    onNewDayDo();
    eng::Notices::post(Notice_New_Day);
}

/// At each start and each midnight.
void TimeManager::setOnLineTime() {
    const bool sameDay = SavedDay(DataSave_OnLineLastTime).isToday();
    onLineTime = sameDay ? saved::read(DataSave_OnLineTimeNum) : 0;
    if (sameDay) return;
    const Store::Together together;
    Player::get().beginOnLineDay();
    saveOnLineTime();
}

void TimeManager::saveOnLineTime() {
    const Store::Together together;
    // The stamp and the count go together: setOnLineTime() reads the number only if the stamp is
    // of today, and starts from 0 otherwise.
    SavedDay(DataSave_OnLineLastTime).setNow();
    Store::setInt(DataSave_OnLineTimeNum, onLineTime);
    Store::flush();
}

void TimeManager::judgeOnLineTimeReward() {
    // Gives nothing itself; it only has the dots on the Hud redrawn, if there is one.
    if (Hud* hud = Hud::current()) {
        hud->refreshOnLineDot();
        hud->refreshLuckyDot();
    }
}

static void reportPlantings() {
    const int plantings = saved::read(adjustPlantSeedNumPerDay);
    Store::setInt(adjustPlantSeedNumPerDay, 0);
    Store::flush();
    // Nothing is reported for 0 plantings, plantedToday for 1 to 20, plantedMuchToday from 21 on.
    if (plantings > 0) report(plantings > 20 ? moment::plantedMuchToday : moment::plantedToday);
}

void TimeManager::onNewDayDo() {
    Player::get().setSignChecked(false);
    Player::get().onNewDayCall();
    events().onNewDayCall();
    tasks.renewDay();
    setOnLineTime();
    reportPlantings();
    if (Player::get().getShiMingFlag() == 1) TovSDK::get().readShiMingAge();  // it may be the birthday
}

// --- the four timed tasks ---

void TimeManager::passOnLineTasks(int seconds, bool save) {
    if (!tasks.pass(seconds)) return;
    // Ticks save on every fifth call that got this far, while catching up saves at once and leaves
    // taskTicks alone. The window is refreshed either way.
    if (save || ++taskTicks % 5 == 0) {
        tasks.save();
        if (Hud* hud = Hud::current()) hud->refreshSurpiseDot();
    }
    UIManager::tell({W::EventRenWuForm}, &Form::refreshData);
}

// --- the real-name check of one channel ---

void TimeManager::onDrelkShiMingTimeUpdate() {
    // The flag is looked at on every hundredth tick only.
    if (++shiMingTicks % 100 != 0) return;
    shiMingTicks = 0;
    if (Player::get().getShiMingFlag() == 1) TovSDK::get().showShiMingRenZheng_drelk2(eng::Director::running());
}
