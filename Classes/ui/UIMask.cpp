#include "ui/UIMask.h"

bool UIMask::init(int param) {
    if (!ColorLayer::init()) return false;
    setOpacity(0);
    createParam = param;
    listenTouches({.began = [](const eng::Touch&) { return true; }, .swallow = true});
    return true;
}
