#pragma once
// The game waits for somebody outside: an ad, the store. Until the answer comes nothing can be pressed and the back key
// rests. But nobody is locked in by a host that never answers: after `longest` seconds the game goes on, and a later
// answer still counts, whatever has become of the window that asked. `Video` and `Purchase` are made of it.
#include <functional>

#include "base/Ref.h"

namespace eng {
class Node;
}

class Awaited : public eng::Ref {
  public:
    using Call = std::function<void()>;
    /// Lives until its end. Who creates it says which notices bring that.
    static Awaited* create(float longest, Call yes, Call no);
    /// The first answer counts.
    void end(bool yes);
    /// Somebody else waits for the same answer from now on.
    void giveUp();

  private:
    Awaited() = default;
    void cover(float longest);
    void uncover();

    static inline const Awaited* last_ = nullptr;  // whom the back key waits for
    eng::Hold<Awaited> self_;
    eng::Weak<eng::Node> cover_;
    Call yes_, no_;
};
