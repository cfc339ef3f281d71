/*
 * Draws a row for each timed task and handles its start and reward buttons. State, starts and
 * seconds passed are read from the shared EventTimedTasks object on every redraw, so the page has
 * no copy that could go stale. A tap changes that object first and then calls refreshShowData,
 * which picks the visible button or text from the state.
 */
#include "daily/EventRenWuRenWuNode.h"

#include <algorithm>

#include "basics/TovUtils.h"
#include "daily/DoubleRewardForm.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/UIFactory.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/TimeManager.h"

using namespace eng;

using Tasks = EventTimedTasks;

// Indexed by the task number from 0, coins before gems. DoubleRewardForm takes them the other way
// round, so task 3 opens it with 30 gems and 10000 coins.
static constexpr struct {
    int coins, gems;
} kRewards[Tasks::kTasks] = {{2000, 0}, {2000, 10}, {2000, 15}, {10000, 30}};

static std::string rowName(int task) { return "bg_item_" + std::to_string(task + 1); }

/// They count on while the window is closed.
static Tasks& tasks() { return SceneManager::get().getTimeManager()->onLineTasks(); }

bool EventRenWuRenWuNode::init() {
    for (int task = 0; task < Tasks::kTasks; ++task) {
        Node* row = node(rowName(task));
        Form::onClick(node<Widget>("Btn_start", row), [this, task] {
            tasks().start(task);
            refreshShowData();
        });
        Form::onClick(node<Widget>("Btn_lingqu", row), [this, task] { getReward(task); });
    }
    return true;
}

void EventRenWuRenWuNode::refreshShowData() {
    for (int task = 0; task < Tasks::kTasks; ++task) {
        Node* row = node(rowName(task));
        const int state = tasks().state[task], allowed = Tasks::kStarts[task];
        node("Btn_start", row)->setVisible(state == Tasks::ready);
        node("Btn_lingqu", row)->setVisible(state == Tasks::reached);
        node("Text_time", row)->setVisible(state == Tasks::counting);
        node("Text_mingtian", row)->setVisible(state == Tasks::doneForToday);
        node("Text_count", row)->setVisible(state != Tasks::doneForToday);
        // Shows the starts left, not those used: with 3 allowed and 1 used it reads 2/3. The lower
        // bound of 0 keeps a negative number off the screen.
        text("Text_count", row)
            ->setText(std::to_string(std::max(allowed - tasks().starts[task], 0)) + "/" + std::to_string(allowed));
        text("Text_time", row)->setText(tov::TovUtils::countdown(Tasks::kSeconds[task] - tasks().passed[task]));
    }
}

void EventRenWuRenWuNode::getReward(int task) {
    {
        const Store::Together paidOnce;
        tasks().take(task);
        UIFactory::open<DoubleRewardForm>(kRewards[task].gems, kRewards[task].coins, video::taskAgain);
    }
    refreshShowData();
    if (Hud* hud = Hud::current()) hud->refreshSurpiseDot();
    report(moment::eventTask, task + 1);
}
