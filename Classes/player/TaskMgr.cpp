/*
 * Counts what the player does toward the Halloween tasks of the day and the witch suit. Each
 * report goes through onWS2021TaskComp, which maps the step to one of six tasks, raises its saved
 * count up to the target and then has judgeWS2021DayDone look at the day as a whole. Nothing is
 * kept here: counts and reward states are read from events() and written back.
 */
#include "player/TaskMgr.h"

#include <algorithm>
#include <string>

#include "data/Moment.h"
#include "player/EventCenterMgr.h"

namespace {

constexpr int kWitchSuit = 20;  // plantings

// Which of the six a step counts for, -1 for none.
int taskOf(ETaskType type) {
    switch (type) {
        case ETaskType::buySeed: return 0;
        case ETaskType::plant: return 1;
        case ETaskType::weedKiller:
        case ETaskType::insecticide:
        case ETaskType::shovel: return 2;
        case ETaskType::call: return 3;
        case ETaskType::dress: return 4;
        case ETaskType::capsule: return 5;
        default: return -1;
    }
}

void countForWitchSuit(int steps) {
    if (events().getWS2021SignPlantCount() >= kWitchSuit) return;
    const int planted = std::min(events().getWS2021SignPlantCount() + steps, kWitchSuit);
    events().setWS2021SignPlantCount(planted);
    if (planted == 1 || planted == 5 || planted == 10 || planted == 15) report(moment::halloweenPlants(planted));
}

}  // namespace

void TaskMgr::onWS2021TaskComp(ETaskType type, int steps) {
    if (EventCenterMgr::isInWS2021Days() != 0) return;
    const eng::Store::Together together;
    // Plantings count for the suit before the early return below, so they go on after the daily
    // planting task is full.
    if (type == ETaskType::plant) countForWitchSuit(steps);

    const int task = taskOf(type);
    std::vector<int> counts = events().getWS2021DayRenWuCompCount();
    if (task < 0 || counts[task] >= kWS2021Targets[task]) return;
    // Capped, so a full task returns above and is reported once: at 5 of 6 plantings, 3 more steps
    // save 6.
    counts[task] = std::min(counts[task] + steps, kWS2021Targets[task]);
    events().setWS2021DayRenWuCompCount(counts);
    if (counts[task] == kWS2021Targets[task]) report(moment::halloweenTask, task + 1);

    judgeWS2021DayDone();
}

void TaskMgr::judgeWS2021DayDone() {
    const std::vector<int> counts = events().getWS2021DayRenWuCompCount();
    // It is earned once; one that was taken stays taken.
    std::vector<int> rewards = events().getWS2021RenWuRewardState();
    // The show day counts from 1, the reward states from 0.
    int& reward = rewards[events().getWS2021RenWuShowDay() - 1];
    if (reward == 0 && std::ranges::equal(counts, kWS2021Targets, std::greater_equal())) {
        reward = 1;
        events().setWS2021RenWuRewardState(rewards);
    }
}
