#pragma once
// Brings work to the game's thread, from any thread. The delay is counted here, by frame time, so a scene change loses
// nothing. A job tied to an object is dropped when that has gone. What reports money outlives the game itself.
#include <functional>

namespace eng {

class Ref;

class MainQueue {
  public:
    static void post(std::function<void()> job, float delay = 0);
    /// May not be lost: what still waits when the game ends comes then (`settle`), what arrives later in its next life.
    static void deliver(std::function<void()> job, float delay = 0);
    /// Only from the game's thread, to which the object belongs.
    static void postFor(Ref* owner, std::function<void()> job, float delay = 0);
    static void run(float dt);  ///< the main loop's
    static void settle();       ///< the game ends: runs what may not be lost, while there still is a player to get it
    static void clear();        ///< drops the rest
};

}  // namespace eng
