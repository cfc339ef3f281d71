#include "draw/Workers.h"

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
    std::deque<std::function<void()>> waiting;
    int open = 0;  // waiting or under way
    bool over = false;
    std::vector<std::thread> threads;

    Pool() {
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
            work.wait(guard, [this] { return over || !waiting.empty(); });
            if (over) return;
            std::function<void()> job = std::move(waiting.front());
            waiting.pop_front();
            guard.unlock();
            job();
            job = nullptr;
            guard.lock();
            if (--open == 0) done.notify_all();
        }
    }
};

Pool& pool() {
    static Pool pool;
    return pool;
}

}  // namespace

void Workers::run(std::function<void()> job) {
    Pool& all = pool();
    std::lock_guard guard(all.lock);
    all.waiting.push_back(std::move(job));
    all.open++;
    all.work.notify_one();
}

void Workers::wait(float seconds) {
    Pool& all = pool();
    std::unique_lock guard(all.lock);
    all.done.wait_for(guard, std::chrono::duration<float>(seconds), [&] { return all.open == 0; });
}

}  // namespace eng
