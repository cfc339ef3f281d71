#pragma once
// Asks for every video that a window offers, and closes the window before the video comes. It was seen to its end, so
// something must have come of it.

class Game;

class SlowVideos {
  public:
    /// How many brought nothing.
    static int visit(Game& game);
};
