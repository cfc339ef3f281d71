/*
 * Placed by its corner, a layer covers the window from position (0, 0).
 */
#include "scene/Layer.h"

#include "scene/Director.h"

namespace eng {

bool Layer::init() {
    setPlacedByCorner(true);
    setAnchor({0.5f, 0.5f});
    setSize(Director::windowSize());
    return true;
}

}  // namespace eng
