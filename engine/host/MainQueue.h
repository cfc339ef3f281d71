#pragma once
// Brings work to the game's thread, from any thread. The delay is counted here, by frame time, so a scene change loses
// nothing. A job tied to an object is dropped when that has gone.
#include <functional>

namespace eng {

class Ref;

class MainQueue {
  public:
    static void post(std::function<void()> job, float delay = 0);
    /// Only from the game's thread, to which the object belongs.
    static void postFor(Ref* owner, std::function<void()> job, float delay = 0);
    static void run(float dt);  ///< the main loop's
    static void clear();
};

}  // namespace eng
