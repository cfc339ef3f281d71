#pragma once
// Threads that draw pictures and letters while a frame waits for them, so that a window full of new ones opens without
// a hitch.
#include <functional>

namespace eng {

class Workers {
  public:
    /// `ahead`: no frame waits for it yet, so all others go first.
    static void run(std::function<void()> job, bool ahead = false);
    /// Until `done`, which is asked whenever a job has ended, but no longer than this.
    static void wait(float seconds, const std::function<bool()>& done);
    static void rest();  ///< until nothing is left to do
};

}  // namespace eng
