/*
 * Fills a layer's rectangle with a single colour, over the whole window unless a size is given.
 */
#include "draw/ColorLayer.h"

#include "draw/Renderer.h"
#include "scene/Director.h"

namespace eng {

ColorLayer* ColorLayer::create(Color color) { return create(color, Director::windowSize()); }

ColorLayer* ColorLayer::create(Color color, Size size) {
    auto* layer = make<ColorLayer>();
    layer->setSize(size);
    layer->setColor(color);
    layer->setOpacity(color.a);
    return layer;
}

void ColorLayer::draw(Renderer& renderer) {
    const Color c = color();
    // Alpha is left out here, since create made it the layer's opacity.
    renderer.fill({{}, size()}, {c.r, c.g, c.b});
}

}  // namespace eng
