/*
 * Timers that end leave a null in the list instead of being erased, so a call may add or cancel
 * others while `step` walks it; `step` sweeps the nulls out at its end.
 */
#include "time/Schedule.h"

#include <vector>

#include "time/Timer.h"

namespace eng {

namespace {

std::vector<Timer*> timers;  // ours, null when it ended

void stop(Timer*& timer) {
    timer->over = true;
    // Not deleted here, as this timer's own call may be the one running.
    ReleasePool::add(timer);
    timer = nullptr;
}

}  // namespace

void Schedule::add(const void* target, const std::string& key, float seconds, std::function<void()> call) {
    drop(target, &key);
    timers.push_back(new Timer(key, seconds, true, [call = std::move(call)](float) { call(); }));
    timers.back()->target = target;
}

void Schedule::drop(const void* target, const std::string* key) {
    for (Timer*& timer : timers)
        if (timer && timer->target == target && (!key || timer->key == *key)) stop(timer);
}

void Schedule::step(float dt) {
    // By index: a call that adds a timer may move the list.
    for (size_t i = 0; i < timers.size(); ++i) {
        Timer* timer = timers[i];
        if (timer) timer->step(dt, [] { return true; });
        if (timer && timer->over && timers[i] == timer) stop(timers[i]);
    }
    std::erase(timers, nullptr);
}

void Schedule::clear() {
    for (Timer*& timer : timers)
        if (timer) stop(timer);
}

}  // namespace eng
