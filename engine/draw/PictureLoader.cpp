/*
 * Draws pictures on worker threads and hands them to the main thread. The first take of a path
 * queues a job and returns null; a worker draws it without holding the lock and marks it ready,
 * and a later take fetches the surface and removes the entry. The lock guards the queue, the count
 * of open jobs and the ready flags, while the map belongs to the main thread.
 */
#include "draw/PictureLoader.h"

#include <SDL.h>

#include <algorithm>
#include <condition_variable>
#include <deque>
#include <functional>
#include <memory>
#include <mutex>
#include <thread>
#include <unordered_map>
#include <utility>
#include <vector>

#include "draw/Art.h"

namespace eng {
namespace {

struct Picture {
    float scale = 1;
    std::function<SDL_Surface*()> draw;
    SDL_Surface* drawn = nullptr;
    bool ready = false;
    ~Picture() { SDL_FreeSurface(drawn); }
};

struct Pool {
    std::mutex lock;
    std::condition_variable work, done;
    std::unordered_map<std::string, std::shared_ptr<Picture>> pictures;  // the main thread's alone
    std::deque<std::shared_ptr<Picture>> waiting;
    int open = 0;  // waiting or being drawn
    bool over = false;
    std::vector<std::thread> threads;

    Pool() {
        // Gives 1 to 6 threads, one less than the cores to leave one for the main thread. An
        // unknown number of cores comes as 0 and gives 1.
        unsigned count = std::clamp(std::thread::hardware_concurrency(), 2u, 7u) - 1;
        for (unsigned i = 0; i < count; i++) threads.emplace_back([this] { run(); });
    }
    ~Pool() {
        {
            std::lock_guard guard(lock);
            // Set under the lock, or a thread about to wait could miss the signal and never be
            // joined. Jobs still waiting are not drawn any more.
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
            drawNext(guard);
        }
    }

    // Needs the lock held and a picture waiting, and returns with the lock held again.
    void drawNext(std::unique_lock<std::mutex>& guard) {
        std::shared_ptr<Picture> picture = std::move(waiting.front());
        waiting.pop_front();
        guard.unlock();
        SDL_Surface* drawn = picture->draw();
        guard.lock();
        picture->drawn = drawn;
        picture->ready = true;
        if (--open == 0) done.notify_all();
    }
};

Pool& pool() {
    static Pool pool;
    return pool;
}

}  // namespace

SDL_Surface* PictureLoader::take(const std::string& path, float scale) {
    Pool& all = pool();
    std::shared_ptr<Picture>& picture = all.pictures[path];
    if (!picture) {
        picture = std::make_shared<Picture>();
        picture->scale = scale;
        picture->draw = Art::get().job(path, scale);
        std::lock_guard guard(all.lock);
        all.waiting.push_back(picture);
        all.open++;
        all.work.notify_one();
        return nullptr;
    }
    {
        std::lock_guard guard(all.lock);
        if (!picture->ready) return nullptr;
    }
    // Needs no lock, as the worker is finished once the picture is ready. Taking the pointer out
    // keeps the destructor from freeing a surface that now belongs to the caller.
    SDL_Surface* drawn = std::exchange(picture->drawn, nullptr);
    all.pictures.erase(path);
    return drawn ? drawn : Art::get().draw(path, scale);
}

void PictureLoader::wait(float seconds) {
    Pool& all = pool();
    std::unique_lock guard(all.lock);
    all.done.wait_for(guard, std::chrono::duration<float>(seconds), [&] { return all.open == 0; });
}

void PictureLoader::forget() {
    std::lock_guard guard(pool().lock);
    // Unfinished pictures stay, so a later take can still find them.
    std::erase_if(pool().pictures, [](const auto& one) { return one.second->ready; });
}

}  // namespace eng
