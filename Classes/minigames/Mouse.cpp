/*
 * Plays a mouse's run and die clips by its kind and gives the box in which it can be hit.
 */
#include "minigames/Mouse.h"

// The armature's clips: running, and dying behind it.
static int runningClip(MOUSE kind) {
    switch (kind) {
        case MOUSE::zigzag: return 2;
        case MOUSE::fast: return 4;
        case MOUSE::slow: break;
    }
    return 6;
}

bool Mouse::init(const std::string& armature, MOUSE kind) {
    kind_ = kind;
    return Armature::init(armature);
}

void Mouse::playRunAnimation() { playIndex(runningClip(kind_)); }
void Mouse::playDieAnimation() { playIndex(runningClip(kind_) + 1); }

eng::Rect Mouse::collisionRect() const {
    // A 100 by 100 mouse at (300, 400) is hit from 275 to 325 in x and from 370 to 420 in y.
    const eng::Size all = size();
    return {x() - all.width * 0.25f, y() - all.height * 0.3f, all.width / 2, all.height / 2};
}
