#pragma once
// The game's clock: one tick a second while the game scene is up. It counts the seconds played today, runs the four
// timed tasks of the event window, ticks every `TimeController`, finds out that a new day has begun and resets what
// belongs to a day. After a stay in the background it lets everybody catch up in one step.
#include <string>
#include <vector>

#include "basics/TovUtils.h"
#include "player/EventRenWuDays.h"
#include "scene/Node.h"

class TimeController;

class TimeManager : public eng::Node {
  public:
    static TimeManager* create() { return eng::make<TimeManager>(); }
    bool init() override;
    void onExit() override;
    void onEnter() override;  ///< a mini-game that covered the scene was time played, too

    // --- running ---
    void startTime();
    void realeseTime();
    void pauseTime();   ///< the app leaves the screen
    void resumeTime();  ///< it comes back: catches up on the time away
    void timeUpdate(float seconds);

    static int playedToday();  ///< seconds; 0 outside the game scene

    /// Once is enough: however often it comes, it is ticked once.
    void insertController(TimeController* controller);
    void removeController(TimeController* controller);

    // --- the day ---
    /// At launch, when the profile was made ready for today. Midnight may pass while no clock ticks: at home, or below
    /// a mini-game.
    static void rememberDay();
    int getOnLineTime() const { return onLineTime; }
    /// Resets everything that belongs to a day, and tells the open windows.
    void onNewDayDo();

    /// The four tasks of the event window that take time online.
    EventTimedTasks& onLineTasks() { return tasks; }

    int boxTimeUpdateNum = 50;  ///< the gift box is offered from 50 on

  protected:
    ~TimeManager() override = default;

  private:
    void setOnLineTime();
    void saveOnLineTime();
    void countPlayed(int seconds);
    void judgeOnLineTimeReward();
    bool dayChanged() const;
    void beginDay();

    void passOnLineTasks(int seconds, bool save);

    void onDrelkShiMingTimeUpdate();

    std::vector<TimeController*> controllers;  // null where one has left, until the next tick
    tov::Date pausedAt;                        // or resumed, the last time
    tov::Date coveredAt;                       // when another scene came over this one
    int onLineTime = 0;
    int boxVideoTicks = 0;
    int shiMingTicks = 0;  // real-name check

    EventTimedTasks tasks;
    int taskTicks = 0;
};
