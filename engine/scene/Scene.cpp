/*
 * A scene reads the window's size in `init`, so set the design size before.
 */
#include "scene/Scene.h"

#include "scene/Director.h"

namespace eng {

bool Scene::init() {
    setSize(Director::windowSize());
    return true;
}

}  // namespace eng
