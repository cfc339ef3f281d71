/*
 * Steps the actions and schedules of nodes. A node's `NodeTasks` stands in `active` while the node
 * runs, is not paused and has something to do; its `slot` is the index there, or -1. `stepActions`
 * and `stepTimers` walk these lists by index while the calls they make may add, stop or pause
 * anything. So what is stopped becomes null at once, its reference goes to the release pool, and
 * the gaps are closed after the walk.
 */
#include "scene/Tasks.h"

#include <algorithm>

#include "scene/ActionBase.h"
#include "scene/Node.h"

namespace eng {

namespace {

/// An action counts at most this much in its first frame, so that a window that took long to build shows its opening.
constexpr float firstFrame = 0.1f;
/// Actions that begin each other without any time passing go on in the next frame after so many.
constexpr int longestChain = 8;

std::vector<NodeTasks*> active;      // null where one left
std::vector<NodeTasks*> latecomers;  // got an action while the actions are stepped
bool stepping = false;

/// What is being stepped now.
struct {
    // Filled only around `Action::step`; `mark`, `stopRuns` and `interrupted` read it to learn
    // what the running step has caused.
    Action* action = nullptr;
    NodeTasks* tasks = nullptr;
    float time = 0;
    int chain = 0;
    bool stopped = false;
} current;

}  // namespace

// Below zero when no late time is being handed on; `mark` then counts 0.
float Tasks::late_ = -1;

NodeTasks::~NodeTasks() {
    if (slot >= 0) active[slot] = nullptr;
    // A node can stand in this list several times, so all its entries are cleared.
    std::replace(latecomers.begin(), latecomers.end(), this, static_cast<NodeTasks*>(nullptr));
    for (Run& run : runs)
        if (run.action) run.action->release();
    for (Timer* timer : timers)
        if (timer) timer->release();
}

NodeTasks& Tasks::of(Node* node) {
    if (!node->tasks_) node->tasks_ = std::make_unique<NodeTasks>(node);
    return *node->tasks_;
}

// --- who goes on ---

void Tasks::goOn(NodeTasks& tasks) {
    // Safe to ask at any time: whoever is in the list already, paused, outside the running scene
    // or without tasks is passed over.
    if (tasks.slot >= 0 || tasks.paused || !tasks.node->running_ || (tasks.runs.empty() && tasks.timers.empty()))
        return;
    tasks.slot = static_cast<int>(active.size());
    active.push_back(&tasks);
}

// Keeps the actions and schedules and only takes the node off the list. The loops that are
// stepping it see the negative slot and stop.
void Tasks::halted(NodeTasks& tasks) {
    if (tasks.slot < 0) return;
    active[tasks.slot] = nullptr;
    tasks.slot = -1;
}

// Called on entering the scene and on `resume`. What has not begun yet is marked as given now, so
// the time spent waiting does not count.
void Tasks::entered(Node* node) {
    if (!node->tasks_) return;
    NodeTasks& tasks = *node->tasks_;
    for (NodeTasks::Run& run : tasks.runs)
        if (run.state == NodeTasks::State::waiting) mark(run);
    for (Timer* timer : tasks.timers)
        if (timer && timer->waiting) timer->frame = Timer::now;
    goOn(tasks);
    // The walk may be past this node already; as a latecomer it still begins in this frame.
    if (stepping) latecomers.push_back(&tasks);
}

// Closes the gaps in order and drops nodes without tasks: A, null, an idle B, C becomes A, C, and
// the slot of C goes from 3 to 1. It must not run during a walk over `active`, whose indices it
// changes.
void Tasks::compact() {
    size_t kept = 0;
    for (NodeTasks* tasks : active) {
        if (!tasks) continue;
        tasks->slot = -1;
        if (tasks->runs.empty() && tasks->timers.empty()) continue;
        tasks->slot = static_cast<int>(kept);
        active[kept++] = tasks;
    }
    active.resize(kept);
}

// --- actions ---

/// It may begin now: at the moment at which the call that gave it was due.
void Tasks::mark(NodeTasks::Run& run) {
    run.frame = Timer::now;
    // At most 0.1 s is made up, so a `late_` of 0.25 counts as 0.1.
    run.late = std::clamp(late_, 0.0f, firstFrame);
    // An action given during a step that had 0.016 s, with all 0.016 s still over, is one link
    // further in the chain; with 0.004 s over the chain begins again at 0.
    const bool noTimePassed = late_ >= 0 && late_ >= current.time;
    run.chain = static_cast<uint8_t>(noTimePassed ? current.chain + 1 : 0);
}

Action* Tasks::run(Node* node, Action* action) {
    if (!action) return nullptr;
    NodeTasks& tasks = of(node);
    // Taken before the old entry is stopped, for the same action may be given again; it then has
    // one entry, not two.
    action->retain();
    stopRuns(tasks, [&](const Action* other) { return other == action; });
    // During stepping the empty entries must stay, as `stepNode` counts through them.
    if (!stepping) std::erase_if(tasks.runs, [](const NodeTasks::Run& run) { return !run.action; });
    tasks.runs.push_back({action, 0, 0});
    mark(tasks.runs.back());
    goOn(tasks);
    if (stepping && tasks.slot >= 0) latecomers.push_back(&tasks);
    action->given(node);
    return action;
}

template <class F>
void Tasks::stopRuns(NodeTasks& tasks, F which) {
    for (NodeTasks::Run& run : tasks.runs) {
        if (!run.action || !which(run.action)) continue;
        // Tells `stepNode` to ignore the result of this step, since the reference has already gone
        // to the pool.
        if (run.action == current.action) current.stopped = true;
        ReleasePool::add(run.action);
        run.action = nullptr;
    }
}

bool Tasks::interrupted() { return current.tasks && (current.stopped || current.tasks->slot < 0); }

// Steps one node's actions; with `onlyNew` just those that have not begun. One given in this frame
// starts with its late time, another waiting one with at most 0.1 s. If the first got 0.02 s and
// the next frame takes 0.5 s, it counts 0.1 - 0.02 = 0.08 s there.
void Tasks::stepNode(NodeTasks& tasks, float dt, bool onlyNew) {
    using State = NodeTasks::State;
    bool ended = false;
    // Steps may add, stop and pause, so look at everything anew after each.
    for (size_t i = 0; i < tasks.runs.size() && tasks.slot >= 0; ++i) {
        NodeTasks::Run& run = tasks.runs[i];
        if (!run.action) {
            ended = true;
            continue;
        }
        float time = dt;
        if (run.state == State::waiting) {
            if (run.frame == Timer::now) {
                // Links 1 to 8 run at once. The ninth stays waiting and begins in the next frame,
                // so actions that take no time can't hold up the frame for ever.
                if (run.chain > longestChain) continue;
                time = run.late;
                run.state = State::begun;
            } else {
                time = std::min(dt, firstFrame);
                run.state = State::steady;
            }
            run.frame = Timer::now;
            run.action->start(tasks.node);
            // `start` may have given new actions and so moved the list; `run` must not be used
            // from here on, and the entry is looked up by index.
            if (!tasks.runs[i].action) {
                ended = true;
                continue;
            }
        } else {
            // The frame number keeps an action from being stepped twice when its node is in both
            // lists.
            if (onlyNew || run.frame == Timer::now) continue;
            // A slow frame right after it was given: its window was being built.
            if (run.state == State::begun && dt > firstFrame) time = firstFrame - run.late;
            run.state = State::steady;
            run.frame = Timer::now;
        }
        current = {tasks.runs[i].action, &tasks, time, tasks.runs[i].chain, false};
        const float left = current.action->step(time);
        // A result of 0 or more is the time left over by an action that has ended; a negative one
        // means that it goes on.
        if (!current.stopped && left >= 0) {
            ReleasePool::add(current.action);
            tasks.runs[i].action = nullptr;
        }
        current = {};
        if (!tasks.runs[i].action) ended = true;
    }
    if (ended) std::erase_if(tasks.runs, [](const NodeTasks::Run& run) { return !run.action; });
}

void Tasks::stepActions(float dt) {
    stepping = true;
    for (size_t i = 0; i < active.size(); ++i)
        if (active[i]) stepNode(*active[i], dt, false);
    // The list may grow while it is walked, so an action given by a latecomer also gets its turn.
    for (size_t i = 0; i < latecomers.size(); ++i)
        if (latecomers[i]) stepNode(*latecomers[i], dt, true);
    latecomers.clear();
    stepping = false;
}

// --- schedules ---

void Tasks::setTimer(Node* node, Timer* timer) {
    NodeTasks& tasks = of(node);
    // Takes over the reference that `new` gave; `stopTimers`, `stepTimers` or the destructor gives
    // it back.
    tasks.timers.push_back(timer);
    goOn(tasks);
}

// Without a key all timers stop, the nameless ones too.
void Tasks::stopTimers(NodeTasks& tasks, const std::string* key) {
    for (Timer*& timer : tasks.timers) {
        if (!timer || (key && timer->key != *key)) continue;
        timer->over = true;
        // Its own call may be running, so it must outlive this line.
        ReleasePool::add(timer);
        timer = nullptr;
    }
}

void Tasks::stepTimers(float dt) {
    for (size_t i = 0; i < active.size(); ++i) {
        NodeTasks* tasks = active[i];
        if (!tasks) continue;
        bool ended = false;
        for (size_t j = 0; j < tasks->timers.size() && tasks->slot >= 0; ++j) {
            Timer* timer = tasks->timers[j];
            // The timer can ask whether its node still goes on, as its call may pause the node or
            // take it out.
            if (timer) timer->step(dt, [&] { return tasks->slot >= 0; });
            // One that ended by itself is still in its place, one that was stopped has left it.
            if (timer && timer->over && tasks->timers[j] == timer) {
                ReleasePool::add(timer);
                tasks->timers[j] = nullptr;
            }
            if (!tasks->timers[j]) ended = true;
        }
        if (ended) std::erase(tasks->timers, nullptr);
    }
    // Both walks of the frame are over here, so the slots may change.
    compact();
}

// --- what nodes offer ---

Action* Node::run(Action* action) { return Tasks::run(this, action); }

// A null action is passed on and gives null back.
Action* Node::run(Action* action, int tag) { return run(action ? action->setTag(tag) : nullptr); }

void Node::stopActions() {
    if (tasks_) Tasks::stopRuns(*tasks_, [](const Action*) { return true; });
}

void Node::stopAction(int tag) {
    if (tasks_) Tasks::stopRuns(*tasks_, [tag](const Action* action) { return action->tag() == tag; });
}

void Node::stopAction(Action* which) {
    if (tasks_) Tasks::stopRuns(*tasks_, [which](const Action* action) { return action == which; });
}

bool Node::runsAction(int tag) const {
    if (!tasks_) return false;
    const auto& runs = tasks_->runs;
    return std::any_of(runs.begin(), runs.end(), [tag](auto& run) { return run.action && run.action->tag() == tag; });
}

int Node::actionCount() const {
    if (!tasks_) return 0;
    const auto& runs = tasks_->runs;
    return static_cast<int>(std::count_if(runs.begin(), runs.end(), [](auto& run) { return run.action != nullptr; }));
}

void Node::every(float seconds, const std::string& key, std::function<void(float)> call) {
    if (tasks_ && !key.empty()) {
        for (Timer* timer : tasks_->timers) {
            if (!timer || timer->over || timer->once || timer->key != key) continue;
            // The running timer keeps its old call, and the new `call` is dropped. A one-time
            // timer of the same key does not count as running and is replaced below.
            timer->interval = seconds;
            return;
        }
    }
    unschedule(key);
    Tasks::setTimer(this, new Timer(key, seconds, false, std::move(call)));
}

void Node::eachFrame(std::function<void(float)> call) {
    Tasks::setTimer(this, new Timer("", 0, false, std::move(call)));
}

void Node::after(float seconds, std::function<void()> call) {
    Tasks::setTimer(this, new Timer("", seconds, true, [call = std::move(call)](float) { call(); }));
}

void Node::after(float seconds, const std::string& key, std::function<void()> call) {
    // Asking again starts the wait anew with the new call, unlike `every`.
    unschedule(key);
    Tasks::setTimer(this, new Timer(key, seconds, true, [call = std::move(call)](float) { call(); }));
}

void Node::unschedule(const std::string& key) {
    // An empty key names nothing; nameless timers end only with `unscheduleAll` or by themselves.
    if (tasks_ && !key.empty()) Tasks::stopTimers(*tasks_, &key);
}

void Node::unscheduleAll() {
    if (tasks_) Tasks::stopTimers(*tasks_, nullptr);
}

void Node::pause() {
    // Made even for a node without tasks, so that what it is given later waits as well.
    NodeTasks& tasks = Tasks::of(this);
    tasks.paused = true;
    Tasks::halted(tasks);
}

void Node::resume() {
    if (!tasks_ || !tasks_->paused) return;
    tasks_->paused = false;
    // Does the same as entering the scene; outside it `goOn` leaves the node off the list until it
    // enters.
    Tasks::entered(this);
}

bool Node::paused() const { return tasks_ && tasks_->paused; }

}  // namespace eng
