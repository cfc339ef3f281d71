#pragma once
// Opens every window that a player may come across, one after the other, and closes it with the back key. Says what
// does not open, does not close, or has something to say in the log.

class Game;

class EveryWindow {
  public:
    /// How many of them are not as they should be.
    static int visit(Game& game);
};
