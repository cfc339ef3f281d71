#include "daily/EventRenWuRenWuNode.h"

#include <algorithm>
#include <vector>

#include "SceneManager.h"
#include "TimeManager.h"
#include "TovUtils.h"
#include "daily/DoubleRewardForm.h"
#include "data/ReportId.h"
#include "data/VideoId.h"
#include "platform/TovSDK.h"
#include "store/Store.h"
#include "ui/UIFactory.h"

using namespace eng;

static constexpr struct { int coins, gems; } rewards[] = {{2000, 0}, {2000, 10}, {2000, 15}, {10000, 30}};
static constexpr int kTasks = 4;
enum State { ready, running, reached, doneForToday };

static std::string rowName(int task) { return "bg_item_" + std::to_string(task + 1); }

bool EventRenWuRenWuNode::init() {
    for (int task = 0; task < kTasks; ++task) {
        Node* row = node(rowName(task));
        Form::onClick(node<Widget>("Btn_start", row), [this, task] { start(task); });
        Form::onClick(node<Widget>("Btn_lingqu", row), [this, task] { getReward(task); });
    }
    return true;
}

void EventRenWuRenWuNode::refreshShowData() {
    const TimeManager* clock = SceneManager::get().getTimeManager();
    if (!clock) return;
    const std::vector<int> states = clock->getRenWuOnLineStateArr(), passed = clock->getRenWuOnLineTimeArr(),
                           starts = clock->getRenWuOnLineVideoCountArr(), lengths = clock->getItemStaticTimeArr(),
                           allowed = clock->getItemStaticCountArr();
    for (int task = 0; task < kTasks; ++task) {
        Node* row = node(rowName(task));
        const int state = states[task], left = std::max(allowed[task] - starts[task], 0);
        node("Btn_start", row)->setVisible(state == ready);
        node("Btn_lingqu", row)->setVisible(state == reached);
        node("Text_time", row)->setVisible(state == running);
        node("Text_mingtian", row)->setVisible(state == doneForToday);
        node("Text_count", row)->setVisible(state != doneForToday);
        text("Text_count", row)->setText(std::to_string(left) + "/" + std::to_string(allowed[task]));
        text("Text_time", row)->setText(tov::TovUtils::countdown(lengths[task] - passed[task]));
    }
}

void EventRenWuRenWuNode::start(int task) {
    TimeManager* clock = SceneManager::get().getTimeManager();
    std::vector<int> states = clock->getRenWuOnLineStateArr(), passed = clock->getRenWuOnLineTimeArr(),
                     starts = clock->getRenWuOnLineVideoCountArr();
    states[task] = running;
    passed[task] = 0;
    ++starts[task];
    clock->setRenWuOnLineStateArr(states, false);
    clock->setRenWuOnLineTimeArr(passed, false);
    clock->setRenWuOnLineVideoCountArr(starts, true);
    refreshShowData();
}

void EventRenWuRenWuNode::getReward(int task) {
    TimeManager* clock = SceneManager::get().getTimeManager();
    std::vector<int> states = clock->getRenWuOnLineStateArr();
    const bool lastToday = clock->getRenWuOnLineVideoCountArr()[task] >= clock->getItemStaticCountArr()[task];
    states[task] = lastToday ? doneForToday : ready;
    const Store::Together paidOnce;
    clock->setRenWuOnLineStateArr(states, true);
    refreshShowData();
    UIFactory::open<DoubleRewardForm>(rewards[task].gems, rewards[task].coins, video::taskAgain);
    TovSDK::get().StatisticsCustomEventADJust(adjust::eventTask);
    TovSDK::get().fireBaseEvent1("daily_reward", std::to_string(task + 1));
}
