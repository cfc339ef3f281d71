#pragma once
// Does whatever can be done in the garden, in any order and while something else is going on. Whenever it rests, each
// plot must show what it is, and be what the next start would make of it.

class Game;

struct GardenPlay {
    /// How many plots are something else than they show.
    static int visit(Game& game, unsigned seed, int steps);
};
