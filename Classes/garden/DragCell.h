#pragma once
// A cell of the garden's bar that can be dragged out of its list. The first five points decide: upwards the cell takes
// the finger and goes to the plots, sideways the list scrolls and the cell stays out of it.
#include "scene/Node.h"

namespace eng {
class Widget;
}

class DragCell : public eng::Node {
  protected:
    /// `handle` is what the finger takes hold of.
    void listen(eng::Widget* handle);

    /// False: this touch is nothing for the cell.
    virtual bool mayTouch() { return true; }
    virtual void onPress() {}
    /// Out of the list, with a point on the screen. False: that was the last of it, though the finger stays down.
    virtual bool onDragTo(eng::Vec2 /*at*/) { return true; }
    virtual void onDrop(eng::Vec2 /*at*/) {}  ///< let go there; not when a call took the finger away
    virtual void onTap() {}
    virtual void onLift() {}  ///< the last call of every touch

  private:
    enum class Touch { none, undecided, dragging, scrolling, over };
    void move(eng::Widget* handle);
    void lift(eng::Widget* handle, bool onIt);

    Touch touch_ = Touch::none;
    float scale_ = 1;
};
