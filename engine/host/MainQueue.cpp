/*
 * Carries jobs from other threads to the one that calls `run`. Posting puts them in `arriving`
 * under the lock; `run` moves them to `waiting`, counts their delays down and calls those that are
 * due, the longest overdue first. Jobs are called outside the lock, so they may post more, which
 * wait for the next `run`.
 */
#include "host/MainQueue.h"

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
};

std::mutex door;
std::vector<Job> arriving;  // behind the door
std::vector<Job> waiting;   // the game's thread's own

void add(Job job) {
    const std::lock_guard lock(door);
    arriving.push_back(std::move(job));
}

}  // namespace

void MainQueue::post(std::function<void()> job, float delay) { add({std::move(job), delay, false, {}}); }

void MainQueue::postFor(Ref* owner, std::function<void()> job, float delay) {
    add({std::move(job), delay, true, Weak<Ref>(owner)});
}

void MainQueue::run(float dt) {
    {
        const std::lock_guard lock(door);
        std::move(arriving.begin(), arriving.end(), std::back_inserter(waiting));
        arriving.clear();
    }
    if (waiting.empty()) return;
    for (Job& job : waiting) job.wait -= dt;
    const auto isDue = [](const Job& job) { return job.wait <= 1e-6; };
    const auto rest = std::stable_partition(waiting.begin(), waiting.end(), isDue);
    std::vector<Job> due(std::make_move_iterator(waiting.begin()), std::make_move_iterator(rest));
    waiting.erase(waiting.begin(), rest);
    std::stable_sort(due.begin(), due.end(), [](const Job& a, const Job& b) { return a.wait < b.wait; });
    for (Job& job : due) {
        // Holding the owner keeps it alive through its job; a tied job whose owner is gone is
        // dropped.
        const Hold<Ref> owner(job.owner.get());
        if (!job.tied || owner.get()) job.call();
    }
}

void MainQueue::clear() {
    // Declared before the lock, so the jobs are destroyed after its release and their destructors
    // may post.
    std::vector<Job> gone;
    const std::lock_guard lock(door);
    gone.swap(arriving);
    gone.insert(gone.end(), std::make_move_iterator(waiting.begin()), std::make_move_iterator(waiting.end()));
    waiting.clear();
}

}  // namespace eng
