#pragma once
// An unseen sheet over the whole screen that takes every touch, so that nothing below it can be pressed while it is
// there.
#include "scene/Layer.h"

class UIMask : public eng::ColorLayer {
  public:
    static UIMask* create(int param) { return eng::make<UIMask>(param); }
    using ColorLayer::init;
    bool init(int param);
    void cols(eng::Node* = nullptr) { removeFromParent(); }  ///< lifts the block

    int createParam = 0;
};
