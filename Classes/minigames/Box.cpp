/*
 * Plays the opening animation, at once or after a delay, chosen by the box's state.
 */
#include "minigames/Box.h"

#include "action/Action.h"

using namespace eng;

void Box::playOpenAnimation(float delay) {
    const auto open = [this] { playIndex(getState() == BOXSTATE::cat ? 4 : 5); };
    if (delay > 0)
        run(act::sequence(act::delay(delay), act::call(open)));
    else
        open();
}
