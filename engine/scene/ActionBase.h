#pragma once
#include "base/Ref.h"

namespace eng {

class Node;

/// What a node runs over time, from a node's point of view; action/Action.h makes them.
class Action : public Ref {
  public:
    /// `Node::run` took it. It begins in a later step, perhaps long after.
    virtual void given(Node*) {}
    /// Begins anew on this node. A step's start values are read here.
    virtual void start(Node* node) { node_ = node; }
    /// Goes on by `dt` seconds; gives back what was left over when it ended, or a negative number while it runs.
    virtual float step(float dt) = 0;

    int tag() const { return tag_; }
    Action* setTag(int tag) {
        tag_ = tag;
        return this;
    }

  protected:
    Node* node_ = nullptr;

  private:
    int tag_ = -1;
};

}  // namespace eng
