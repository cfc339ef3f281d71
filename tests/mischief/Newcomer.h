#pragma once
// A newcomer who does what the guide's hand shows, and at each step something else as well, as a child does: the back
// key, a tap too many, everything beside it, a call that comes in between. The guide brings each of them to its end.

class Game;

class Newcomer {
  public:
    /// How many are caught on the way.
    static int visit(Game& game);
};
