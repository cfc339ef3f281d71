#pragma once
// One schedule: a call that comes by frame time. `Schedule` and the nodes keep them.
#include <cstdint>
#include <functional>
#include <string>

#include "base/Ref.h"

namespace eng {

class Timer : public Ref {
  public:
    /// The number of this frame; the main loop's.
    static inline uint32_t now = 0;

    Timer(std::string k, double seconds, bool single, std::function<void(float)> c)
        : key(std::move(k)), interval(seconds), call(std::move(c)), once(single) {}
    /// Makes the calls that came due, until one of them ends this timer or `goOn` says no.
    template <class F>
    void step(float dt, F goOn);

    std::string key;
    const void* target = nullptr;  // of those that belong to no node
    double interval, passed = 0;
    std::function<void(float)> call;
    bool once, over = false, waiting = true;
    uint32_t frame = now;  // the last one that it counted, or in which it was given
};

template <class F>
void Timer::step(float dt, F goOn) {
    if (frame == now) return;
    frame = now;
    waiting = false;
    passed += dt;
    const double slack = 1e-6;  // thirty frames of 1/60 s are half a second
    while (!over && passed + slack >= interval && goOn()) {
        const double step = interval > 0 ? interval : passed;
        passed -= step;
        if (once) over = true;
        call(static_cast<float>(step));
        if (interval <= 0) break;
    }
}

}  // namespace eng
