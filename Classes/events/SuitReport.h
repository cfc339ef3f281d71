#pragma once
// Which garments of its suit an event has given out: the report carries 1 to 9, and 10 with the last one missing.
#include "data/Moment.h"

class SuitReport {
  public:
    /// Before the garment is given; one that the player has already is not counted. True for the last one missing.
    /// `number`: what it is called there, when that is not its place in the suit.
    static bool garment(const Moment& piece, int garment, int number = 0);
};
