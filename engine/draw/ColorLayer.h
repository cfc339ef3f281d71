#pragma once
#include "scene/Layer.h"

namespace eng {

/// One colour over its size, also fully transparent.
class ColorLayer : public Layer {
  public:
    static ColorLayer* create(Color color);
    static ColorLayer* create(Color color, Size size);
    void draw(Renderer& renderer) override;
};

}  // namespace eng
