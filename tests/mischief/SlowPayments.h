#pragma once
// Finds all that is sold for money, in the rooms, the windows and what comes of a tap there, and lets each payment be
// reported late, by any of the store's three reports, by all of them, or after a kill. It brings what it would have
// brought at once, and once.

class Game;

class SlowPayments {
  public:
    /// How often something else came of one.
    static int visit(Game& game);
};
