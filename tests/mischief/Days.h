#pragma once
// A day begins once, whatever the phone's clock says. A player uses up a day: taps, watches and buys all there is. Then
// the game is started at other times, with clocks that are right or wrong, and looks into every window.
//
// What comes by the day is found by itself: it is whatever the next morning brings anew in the saved values. So all
// that will ever come by the day is tried, too.
#include "desktop/Options.h"

struct Days {
    /// How often something was there twice, or taken away.
    static int begin(Options options);
};
