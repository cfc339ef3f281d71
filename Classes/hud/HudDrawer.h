#pragma once
// One of the HUD's drawers: buttons that slide out beside the button that opens it. `ControlMenuForm` keeps one open at
// a time.
#include "base/Geometry.h"

namespace eng {
class Node;
class ScrollView;
}  // namespace eng

class HudDrawer {
  public:
    /// `side`: the one it comes from, {-1, 0} for the left.
    HudDrawer(eng::ScrollView* view, eng::Vec2 side);
    void open();
    void fold();
    bool isOpen() const { return open_; }

  private:
    eng::Node* content_;
    eng::Vec2 folded_;
    bool open_ = false;
};
