#pragma once
// Threads that draw pictures and letters while a frame waits for them, so that a window full of new ones opens without
// a hitch.
#include <functional>

namespace eng {

class Workers {
  public:
    static void run(std::function<void()> job);
    /// Until all jobs are done, but no longer than this.
    static void wait(float seconds);
};

}  // namespace eng
