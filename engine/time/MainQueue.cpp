/*
 * Jobs from any thread land in `arriving` under the lock. The game's thread moves them to
 * `waiting`, which is its own, and calls or drops them from there with the lock released.
 */
#include "time/MainQueue.h"

#include <algorithm>
#include <mutex>
#include <vector>

#include "base/Ref.h"

namespace eng {

namespace {

struct Job {
    std::function<void()> call;
    double wait;
    bool tied = false;
    Weak<Ref> owner;
    bool lasting = false;
};

std::mutex door;
std::vector<Job> arriving;  // behind the door
std::vector<Job> waiting;   // the game's thread's own

void add(Job job) {
    const std::lock_guard lock(door);
    arriving.push_back(std::move(job));
}

void letIn() {
    const std::lock_guard lock(door);
    std::move(arriving.begin(), arriving.end(), std::back_inserter(waiting));
    arriving.clear();
}

/// Takes the ones out that are wanted, in their order.
template <class Wanted>
std::vector<Job> take(Wanted wanted) {
    const auto rest = std::stable_partition(waiting.begin(), waiting.end(), wanted);
    std::vector<Job> taken(std::make_move_iterator(waiting.begin()), std::make_move_iterator(rest));
    waiting.erase(waiting.begin(), rest);
    return taken;
}

}  // namespace

void MainQueue::post(std::function<void()> job, float delay) { add({std::move(job), delay, false, {}}); }

void MainQueue::deliver(std::function<void()> job, float delay) { add({std::move(job), delay, false, {}, true}); }

void MainQueue::postFor(Ref* owner, std::function<void()> job, float delay) {
    add({std::move(job), delay, true, Weak<Ref>(owner)});
}

void MainQueue::run(float dt) {
    letIn();
    if (waiting.empty()) return;
    for (Job& job : waiting) job.wait -= dt;
    // Due jobs leave the list before the first is called, so a job may post others; those come in
    // with the next run.
    std::vector<Job> due = take([](const Job& job) { return job.wait <= 1e-6; });
    // After a long frame, a job at -0.3 goes before one at -0.1; equal ones keep their order.
    std::stable_sort(due.begin(), due.end(), [](const Job& a, const Job& b) { return a.wait < b.wait; });
    for (Job& job : due) {
        // Asked for right before the call, since an earlier job of this round may have ended the
        // owner.
        const Hold<Ref> owner(job.owner.get());
        if (!job.tied || owner.get()) job.call();
    }
}

void MainQueue::settle() {
    letIn();
    for (const Job& job : take([](const Job& job) { return job.lasting; })) job.call();
}

void MainQueue::clear() {
    letIn();
    // What the dropped jobs hold dies at the end of this function, when `waiting` is in order
    // again.
    const std::vector<Job> gone = take([](const Job& job) { return !job.lasting; });
}

}  // namespace eng
