/*
 * Reports a garment and finds out whether it completes its suit.
 */
#include "events/SuitReport.h"

#include <string>

#include "data/Moment.h"
#include "player/Player.h"

bool SuitReport::garment(const Moment& piece, int garment, int number) {
    if (Player::get().getDressHaveGet(garment)) return false;
    report(piece, number ? number : garment % 100);
    // Drops the last two digits: 13906 gives 13900, with parts 13901 to 13909.
    const int suit = garment / 100 * 100;
    for (int part = 1; part <= 9; ++part)
        if (suit + part != garment && !Player::get().getDressHaveGet(suit + part)) return false;
    report(piece, 10);
    return true;
}
