#pragma once
// The rewarded video, for every window that offers one. Its places have names in data/VideoId.h.
//
//     Video::play(video::levelUpGems, this, [this] { moreGems(); });
//
// The player is told when none is ready and when one was broken off. Exactly one of the two calls runs, once, also when
// the video never starts; neither runs when the owner has gone, which the player can't bring about before the video
// covers the screen (`Awaited`). The owner may be a window or one of its cells.
#include <functional>

namespace eng {
class Node;
}

class Video {
  public:
    /// Ready now, so that the offer may be shown.
    static bool ready(int placement);

    /// How the player is told.
    enum class Say { box, toast, stillLoading /* a toast that asks for patience */, nothing };
    struct Saying {
        Say notReady = Say::box, brokenOff = Say::box;
    };
    /// False when none is ready: then neither call runs. `failed` comes after the player was told.
    static bool play(int placement, eng::Node* owner, std::function<void()> watched, std::function<void()> failed = {},
                     Saying saying = {Say::box, Say::box});
};
