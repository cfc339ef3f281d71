#pragma once
// A test ends when it makes no progress, not after so many minutes: no machine is too slow or too busy for it. PATIENCE
// says how many seconds a single step may take; CTest sets it (CMakeLists.txt). Who plays has all the time there is.
#include <unistd.h>

#include <cstdlib>
#include <ctime>
#include <utility>

/// A step is done, the next one begins: a frame of a driven game, or a unit test.
inline void nextStep() {
    static const char* patience = std::getenv("PATIENCE");
    static std::time_t second = 0;  // asking the system in each frame would cost as much as some frames do
    if (const std::time_t now = std::time(nullptr); patience && std::exchange(second, now) != now)
        ::alarm(static_cast<unsigned>(std::atoi(patience)));
}
