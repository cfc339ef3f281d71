#pragma once
// An unseen sheet over the whole screen that takes every touch, so that nothing below it can be pressed while it is
// there.
#include "draw/ColorLayer.h"

class UIMask : public eng::ColorLayer {
  public:
    static UIMask* create() { return eng::make<UIMask>(); }
    bool init() override;
    void cols(eng::Node* = nullptr) { removeFromParent(); }  ///< lifts the block
};
