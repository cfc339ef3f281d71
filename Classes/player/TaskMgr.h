#pragma once
// Who lets the player do something that an event may count says so here, and needs not know which event does. Today it
// is Halloween 2021 with its daily tasks and its witch suit.
#include "basics/Singleton.h"

enum class ETaskType : int {
    buySeed = 0,
    plant = 1,
    weedKiller = 2,
    insecticide = 3,
    shovel = 4,
    call = 5,
    callSucceeded = 6,
    callFailed = 7,
    dress = 8,
    capsule = 9,
};

class TaskMgr : public tov::Singleton<TaskMgr> {
  public:
    void onOneTaskCompCall(ETaskType type, int steps = 1) { onWS2021TaskComp(type, steps); }
    void onWS2021TaskComp(ETaskType type, int steps);
    /// The day's reward waits once all its tasks are done.
    void judgeWS2021DayDone();
    static constexpr int kWS2021Targets[] = {1, 6, 4, 5, 5, 1};  ///< Halloween's six tasks of a day
};
