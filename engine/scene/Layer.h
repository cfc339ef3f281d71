#pragma once
// A node that fills the window, is scaled about its middle and can hear keys. Every window of the game is one.
#include "scene/Node.h"

namespace eng {

class Layer : public Node {
  public:
    static Layer* create() { return make<Layer>(); }
    bool init() override;
    /// Also a paused layer hears keys; a touch blocker does not stop them.
    void setKeyboard(bool on) { keyboard_ = on; }
    bool keyboard() const { return keyboard_; }
    virtual void onKeyPressed(Key) {}
    virtual void onKeyReleased(Key) {}

  private:
    bool keyboard_ = false;
};

}  // namespace eng
