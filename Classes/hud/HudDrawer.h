#pragma once
// One of the HUD's drawers: buttons that slide out beside the button that opens it. `ControlMenuForm` keeps one open at
// a time.
#include "base/Geometry.h"

namespace eng {
class Node;
class ScrollView;
class Button;
}  // namespace eng

class HudDrawer {
  public:
    /// `side`: the one it comes from, {-1, 0} for the left.
    HudDrawer(eng::ScrollView* view, eng::Vec2 side);
    /// This button's arrow points to where the drawer goes next.
    void setArrow(eng::Button* button);
    void open();
    void fold();
    bool isOpen() const { return open_; }

  private:
    void turnArrow();

    eng::Node* content_;
    eng::Vec2 folded_;
    eng::Button* arrow_ = nullptr;
    bool open_ = false;
};
