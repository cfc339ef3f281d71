#pragma once
// A window waits for somebody outside the game: an ad, the store. Until the answer comes nothing can be pressed and the
// back key rests, so that the window is still there to hear it. But nobody is locked in by a host that never answers:
// after `longest` seconds the game goes on, and a later answer still counts. `Video` and `Purchase` are made of it.
#include <functional>

#include "base/Ref.h"

namespace eng {
class Node;
}

class Awaited : public eng::Ref {
  public:
    using Call = std::function<void()>;
    /// Lives until its end, whatever becomes of the owner. Who creates it says which notices bring the end.
    static Awaited* create(eng::Node* owner, float longest, Call yes, Call no);
    /// The first answer counts. Nobody is called when the owner has gone.
    void end(bool yes);

  private:
    Awaited() = default;
    void cover(float longest);
    void uncover();

    static inline const Awaited* last_ = nullptr;  // whom the back key waits for
    eng::Hold<Awaited> self_;
    eng::Weak<eng::Node> owner_, cover_;
    Call yes_, no_;
};
