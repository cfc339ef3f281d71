#pragma once
// The rewarded video, for every window that offers one. Its places have names in data/VideoId.h.
//
//     Video::play(video::wish, this, [] { earnPaper(); }, [this] { refresh(); });
//     Video::play({video::eventAgain, 1, {event}}, this, [event] { restart(event); });
//
// A video that was seen to its end pays what was promised when it was asked for, once. It may need long to start: after
// five seconds the game goes on (`Awaited`), and by the end of the video the window that asked may be closed, the day
// over, the player at the title or in the game's next life. So what it brings comes in two steps: `pay` runs in any
// case and at once, gives it to the player and keeps no window; whatever the promise depends on (the day, the tile, the
// amount) it has with it. What it tells waits for a room by itself (`Tell`, `Rewards`). `show` runs after it, only
// while the owner is here, a window or one of its cells. The player is told when no video is ready and when one was
// broken off.
#include <functional>
#include <string>
#include <vector>

namespace eng {
class Node;
}

class Video {
  public:
    /// What the player wishes for. Wishes run beside each other, each with its own video. When as many videos are on
    /// their way as there is left to win, the next tap waits for the last of them, and no other one is asked for.
    struct Wish {
        static constexpr int noEnd = 1000000;
        Wish(int placement, int left = noEnd, std::vector<int> which = {})
            : placement(placement), left(left), which(std::move(which)) {}
        int placement;
        int left;
        bool operator==(const Wish& o) const { return placement == o.placement && which == o.which; }
        std::vector<int> which;  ///< what sets it apart at its place: an event, a day … Without it, its owner's alone
    };

    using Call = std::function<void()>;
    /// Ready now, so that the offer may be shown.
    static bool ready(int placement);
    /// On its way. What it will bring can't be had another way until it has come, or nobody believes in it any more;
    /// the player is told so.
    static bool comes(const Wish& wish);
    /// So many are on their way for this wish, or for one of its place that nothing sets apart.
    static int underWay(const Wish& wish);
    /// Some are on their way, and will cover the game.
    static bool awaited();
    /// The host says that one has ended, and perhaps its tag. False when none was on its way. As it covered the game,
    /// that catches up on the time first: a stage that ended meanwhile isn't finished by the video.
    static bool ended(bool ok, const std::string& tag);
    /// The game begins anew, in the process of its last life: nobody waits any more. A video that was asked for then
    /// and still ends pays all the same.
    static void forgetWhoWaits();
    /// For `pay`: what was promised has come another way meanwhile. Some gems come in its place.
    static void payGems(int count = 8);

    /// How the player is told.
    enum class Say { box, toast, stillLoading /* a toast that asks for patience */, nothing };
    struct Saying {
        Say notReady = Say::box, brokenOff = Say::box;
    };
    /// False when none is ready: then nothing runs. `failed` comes after the player was told, while the owner is here.
    static bool play(const Wish& wish, eng::Node* owner, Call pay, Call show = {}, Call failed = {},
                     Saying saying = {Say::box, Say::box});
};
