#pragma once
// The rewarded video, for every window that offers one. Its places have names in data/VideoId.h.
//
//     Video::play(video::wish, this, [] { earnPaper(); }, [this] { refresh(); });
//
// A video that was seen to its end always pays, once. It may need long to start: after five seconds the game goes on
// (`Awaited`), and by the end of the video the window that asked may be closed, or have gone on to something else. So
// what it brings comes in two steps: `pay` runs in any case, gives it to the player and knows no window; `show` runs
// after it, only while the owner is here, a window or one of its cells. An owner who asks again meanwhile waits for the
// same video. The player is told when none is ready and when one was broken off.
#include <functional>

namespace eng {
class Node;
}

class Video {
  public:
    using Call = std::function<void()>;
    /// Ready now, so that the offer may be shown.
    static bool ready(int placement);
    /// On its way. What it will bring can't be had another way until it has come, or nobody believes in it any more;
    /// the player is told so.
    static bool comes(int placement);
    /// The game begins anew: nobody waits any more.
    static void forget();

    /// How the player is told.
    enum class Say { box, toast, stillLoading /* a toast that asks for patience */, nothing };
    struct Saying {
        Say notReady = Say::box, brokenOff = Say::box;
    };
    /// False when none is ready: then nothing runs. `failed` comes after the player was told, while the owner is here.
    static bool play(int placement, eng::Node* owner, Call pay, Call show = {}, Call failed = {},
                     Saying saying = {Say::box, Say::box});
};
