#pragma once
// Finds every video that is offered, in the rooms, the windows and what comes of a tap there, and lets each come late:
// its window was left, the day is over, the player is at the title or in her next life, another one is under way. It
// brings what it would have brought at once, and once.

class Game;

class SlowVideos {
  public:
    /// How often something else came of one.
    static int visit(Game& game);
};
