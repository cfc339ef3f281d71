/*
 * Claims and swallows each touch while fully transparent.
 */
#include "ui/UIMask.h"

bool UIMask::init() {
    if (!ColorLayer::init()) return false;
    setOpacity(0);
    listenTouches({.began = [](const eng::Touch&) { return true; }, .swallow = true});
    return true;
}
