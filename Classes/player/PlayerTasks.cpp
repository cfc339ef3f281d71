/*
 * Turns reports of what the player did into progress on daily tasks, achievements and the
 * newcomer's board. A report steps the running goals of its type; a daily task reached that way is
 * itself reported, to the achievements and to the task that counts the others. The board works by
 * item instead, and a rewarded item may complete a row or column bonus. Notices follow the changes
 * so that listeners can refresh.
 */
#include "player/PlayerTasks.h"

#include <algorithm>

#include "data/GameTables.h"
#include "event/Notices.h"
#include "player/Arena.h"
#include "player/Outside.h"
#include "player/PlayerNotices.h"
#include "player/SavedValue.h"

namespace {

constexpr int kNewcomerItems = 15;

/// The wheel turns once a day without one.
bool takesVideos(const Goals::Goal& task) {
    return task.type == RenWuData::watchVideos || (task.type == RenWuData::spinWheel && task.target > 1);
}

}  // namespace

// The result of `progress.get` is dropped on purpose: the first read fixes the default for this
// id, so later reads without one still find `begun`. A state above 2 is mended to 0, since
// `waitingFirst` would otherwise list the goal nowhere.
void Goals::add(int id, int type, int target, int begun) {
    goals_.push_back({id, type, target});
    progress.get(id, begun);
    if (const int saved = state.get(id); saved < 0 || saved > 2) state.mend(id, 0);
}

// Goals already reached or rewarded no longer count. With target 3 and progress 2, this step saves
// 3 and sets state 1.
int Goals::step(int type) {
    int reached = 0;
    for (const Goal& goal : goals_) {
        if (goal.type != type || state.get(goal.id) != 0) continue;
        const int done = progress.get(goal.id) + 1;
        progress.set(goal.id, done);
        if (done < goal.target) continue;
        state.set(goal.id, 1);
        ++reached;
    }
    return reached;
}

// A reached reward that wasn't taken is lost here. Progress returns to 0, not to `begun`, which
// suits the daily tasks, as they are added without one.
void Goals::reset() {
    for (const Goal& goal : goals_) {
        state.set(goal.id, 0);
        progress.set(goal.id, 0);
    }
}

std::vector<int> Goals::waitingFirst() const {
    std::vector<int> ids;
    for (int wanted : {1, 0, 2})
        for (const Goal& goal : goals_)
            if (state.get(goal.id) == wanted) ids.push_back(goal.id);
    return ids;
}

// The check at the end asks `allReached(false)`, the milder demand: a reward earned while there
// were no videos must survive a start at which there are some.
PlayerTasks::PlayerTasks(const GameTables& tables)
    : renwus_(DataSave_RenWuCompNum_, DataSave_RenWuGetState_),
      achives_(DataSave_AchiveCompNum_, DataSave_AchiveGetState_) {
    for (const auto& [id, row] : tables.renwus.rows()) renwus_.add(id, row.type, row.num);
    for (const auto& [id, row] : tables.achives.rows()) {
        // The player begins at level 1 and with two scenes.
        const int begun = row.achievetype == AchiveData::reachLevel  ? 1
                          : row.achievetype == AchiveData::ownScenes ? 2
                                                                     : 0;
        achives_.add(id, row.achievetype, row.achievenumber, begun);
    }

    // In a damaged save the reward for all waits though they are open.
    for (const Goals::Goal& task : renwus_.all())
        if (task.type == RenWuData::countsOthers && renwus_.state.get(task.id) > 0 && !allReached(false))
            renwus_.state.set(task.id, 0);
}

// The task that counts others is left out, or it would wait for itself.
bool PlayerTasks::allReached(bool videos) const {
    return std::ranges::all_of(renwus_.all(), [=, this](const Goals::Goal& task) {
        return task.type == RenWuData::countsOthers || renwus_.state.get(task.id) > 0 || (takesVideos(task) && !videos);
    });
}

// Works on the state alone, so the reward can be reached while its own progress is below its
// target. Only state 0 moves, which keeps a taken reward taken.
void PlayerTasks::judgeRenWusDone() {
    const bool done = allReached(Outside::videos());
    for (const Goals::Goal& task : renwus_.all())
        if (done && task.type == RenWuData::countsOthers && renwus_.state.get(task.id) == 0)
            renwus_.state.set(task.id, 1);
}

// A video task that is already reached stays listed, so its reward can still be taken.
std::vector<int> PlayerTasks::getRenWusWaitingFirst() const {
    std::vector<int> ids = renwus_.waitingFirst();
    for (const Goals::Goal& task : renwus_.all())
        if (takesVideos(task) && renwus_.state.get(task.id) == 0 && !Outside::videos()) std::erase(ids, task.id);
    return ids;
}

void PlayerTasks::beginRenWuDay() {
    if (renwuDay_.isToday()) return;
    const eng::Store::Together together;
    // On the very first day there is nothing to reset, just a day to note.
    if (renwuDay_.isSet()) renwus_.reset();
    renwuDay_.setNow();
}

void PlayerTasks::addRenWuCompletNum(int type) {
    const eng::Store::Together together;
    beginRenWuDay();  // at the title and in a mini-game nobody saw midnight pass
    const int reached = renwus_.step(type);
    // The type check ends the recursion after one level: the inner call, made with `countsOthers`,
    // skips this loop.
    for (int i = 0; i < reached && type != RenWuData::countsOthers; ++i) {
        addAhiveCompleteNum(AchiveData::doDailyTasks);
        addRenWuCompletNum(RenWuData::countsOthers);
    }
    if (reached > 0) judgeRenWusDone();
    eng::Notices::post(Notice_RenWuChange);
}

void PlayerTasks::countVideo() {
    addRenWuCompletNum(RenWuData::watchVideos);
    Arena::addFlowers(Arena::forVideo);
}

void PlayerTasks::addAhiveCompleteNum(int type) {
    const eng::Store::Together together;
    achives_.step(type);
    eng::Notices::post(Notice_AchiveChange);
}

int PlayerTasks::getXinShouRenWuItemState(int item) const {
    return item >= 1 && item <= kNewcomerItems ? newcomer_.get(item) : 0;
}

// `silent` holds back just the notice; a bonus is judged either way.
void PlayerTasks::setXinShouRenWuItemState(int item, int state, bool silent) {
    if (item < 1 || item > kNewcomerItems || newcomer_.get(item) == state) return;
    {
        const eng::Store::Together together;
        newcomer_.set(item, state);
        judgeLineAndRowItemState(item);
    }
    if (!silent) eng::Notices::post(Notice_XinShouRenWuChange, "all");
}

void PlayerTasks::finishXinShouRenWuItem(int item) {
    if (getXinShouRenWuItemState(item) == 0) setXinShouRenWuItemState(item, 1);
}

void PlayerTasks::countXinShouRenWuItem(int item, const char* key, int wanted, int steps) {
    if (getXinShouRenWuItemState(item) != 0) return;
    const int count = saved::read(key) + steps;
    // The last step isn't saved: with 1 saved and 2 wanted, the key stays at 1, and the item's
    // state keeps it from being read again here.
    if (count >= wanted) return finishXinShouRenWuItem(item);
    eng::Store::setInt(key, count);
    eng::Store::flush();
}

std::vector<int> PlayerTasks::getXinShouRenWuStates() const {
    std::vector<int> states;
    for (int item = 1; item <= kNewcomerItems; ++item) states.push_back(newcomer_.get(item));
    return states;
}

// Bonus items are taken from the list as they are, not judged anew.
void PlayerTasks::setXinShouRenWuStates(const std::vector<int>& states) {
    if (states.size() != kNewcomerItems || states == getXinShouRenWuStates()) return;
    {
        const eng::Store::Together together;
        for (int item = 1; item <= kNewcomerItems; ++item) newcomer_.set(item, states[item - 1]);
    }
    eng::Notices::post(Notice_XinShouRenWuChange, "all");
}

// Bonus 11 is the second row: first 4, step 1, so 4, 5, 6. Bonus 14 is the second column: first 2,
// step 3, so 2, 5, 8.
std::array<int, 3> PlayerTasks::newcomerTasksOf(int bonus) {
    const bool row = bonus <= 12;
    const int first = row ? 3 * (bonus - 10) + 1 : bonus - 12, step = row ? 1 : 3;
    return {first, first + step, first + 2 * step};
}

// Item 5 belongs to bonuses 10 + 4 / 3 = 11 and 13 + 4 % 3 = 14. All three tasks must be rewarded,
// not merely done.
void PlayerTasks::judgeLineAndRowItemState(int item) {
    if (item < 1 || item > 9) return;
    for (const int bonus : {10 + (item - 1) / 3, 13 + (item - 1) % 3})
        if (newcomer_.get(bonus) < 1 &&
            std::ranges::all_of(newcomerTasksOf(bonus), [this](int task) { return newcomer_.get(task) == 2; }))
            newcomer_.set(bonus, 1);
}
