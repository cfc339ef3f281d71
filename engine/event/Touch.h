#pragma once
// One finger on the screen, and who listens to it.
#include <functional>

#include "base/Geometry.h"

namespace eng {

/// The numbers are part of the game's rules.
enum class TouchPhase { began = 0, moved = 1, ended = 2, cancelled = 3 };

struct Touch {
    int finger = 0;
    Vec2 start;         ///< where it went down, in the window's design units
    Vec2 point;         ///< where it is
    Vec2 previous;      ///< where it was at the last event
    bool lost = false;  ///< a call or a gesture of the system took it away: nobody let go on purpose
};

/// A listener that stands at the drawing place of a node which needs not be a widget (`Node::listenTouches`).
struct TouchListener {
    std::function<bool(const Touch&)> began;  ///< true claims the finger, and the calls below follow
    std::function<void(const Touch&)> moved{};
    std::function<void(const Touch&)> ended{};
    std::function<void(const Touch&)> cancelled{};
    bool swallow = false;  ///< a claimed finger reaches nothing below
};

/// Keys, sent to every layer of the running scene that has its keyboard on.
enum class Key { none = 0, back = 6, menu = 18, other = 1000 };

}  // namespace eng
