#pragma once
// The rewarded video, for every window that offers one.
//
//     Video::play(1021, this, [this] { doubleIt(); }, [this] { refresh(); });
//
// Exactly one of the two runs, once, also when the video never starts; neither runs when the owner has gone, which the
// player can't bring about before the video covers the screen (`Awaited`). The owner may be a window or one of its
// cells.
#include <functional>

namespace eng {
class Node;
}

class Video {
  public:
    /// Ready now, so that the offer may be shown.
    static bool ready(int placement);
    /// Not ready: toast `notReady` (a message number) and false; nobody waits then, and neither call runs.
    static bool play(int placement, eng::Node* owner, std::function<void()> watched, std::function<void()> failed = {},
                     int notReady = 101114);
};
