/*
 * Runs jobs on a few threads that are made at first use and joined at exit. `run` puts a job in
 * one of two queues; a thread takes it out, runs it without the lock, then wakes whoever sits in
 * `wait` or `rest`. One mutex guards the queues, the count and the end flag.
 */
#include "draw/Workers.h"

#include <SDL.h>

#ifdef __GLIBC__
#include <malloc.h>
#endif

#include <algorithm>
#include <chrono>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>
#include <utility>
#include <vector>

namespace eng {
namespace {

struct Pool {
    std::mutex lock;
    std::condition_variable work, done;
    std::deque<std::function<void()>> waiting, ahead;
    // Jobs taken out but not yet ended: empty queues alone don't mean that all is done.
    int working = 0;
    bool over = false;
    std::vector<std::thread> threads;

    Pool() {
        SDL_HasSSE2();  // on one thread first, see Audio.cpp
#ifdef __GLIBC__
        mallopt(M_MMAP_THRESHOLD, 1 << 18);  // pictures leave the memory once they are on the card
        mallopt(M_TRIM_THRESHOLD, 1 << 22);  // but not what each frame takes and gives back
        mallopt(M_ARENA_MAX, 2);             // and no thread keeps megabytes for itself
#endif
        // One to six threads: 8 cores are cut to 7 and make 6, an unknown count of 0 is raised to
        // 2 and makes 1.
        unsigned count = std::clamp(std::thread::hardware_concurrency(), 2u, 7u) - 1;
        for (unsigned i = 0; i < count; i++) threads.emplace_back([this] { run(); });
    }
    ~Pool() {
        {
            std::lock_guard guard(lock);
            over = true;
        }
        work.notify_all();
        for (std::thread& thread : threads) thread.join();
    }

    void run() {
        std::unique_lock guard(lock);
        while (true) {
            work.wait(guard, [this] { return over || !waiting.empty() || !ahead.empty(); });
            // Jobs still queued at exit are dropped.
            if (over) return;
            auto& jobs = waiting.empty() ? ahead : waiting;
            std::function<void()> job = std::move(jobs.front());
            jobs.pop_front();
            working++;
            guard.unlock();
            job();
            // What the job captured is let go before it counts as ended, and outside the lock.
            job = nullptr;
            guard.lock();
            working--;
            done.notify_all();
        }
    }
};

Pool& pool() {
    static Pool pool;
    return pool;
}

}  // namespace

void Workers::run(std::function<void()> job, bool ahead) {
    Pool& all = pool();
    std::lock_guard guard(all.lock);
    (ahead ? all.ahead : all.waiting).push_back(std::move(job));
    all.work.notify_one();
}

// `done` is asked with the lock held, so it must not call `Workers` itself.
void Workers::wait(float seconds, const std::function<bool()>& done) {
    Pool& all = pool();
    std::unique_lock guard(all.lock);
    all.done.wait_for(guard, std::chrono::duration<float>(seconds), done);
}

// Not from within a job: that one counts as working, so the wait would never end.
void Workers::rest() {
    Pool& all = pool();
    std::unique_lock guard(all.lock);
    all.done.wait(guard, [&all] { return !all.working && all.waiting.empty() && all.ahead.empty(); });
}

}  // namespace eng
