#pragma once
// Wherever a player may come: the back key closes exactly what lies on top, and leaves a room only when nothing does;
// what says "go" leads somewhere.

#include <string>

class Game;

class EveryWindow {
  public:
    /// Opens every window that a player may come across, in both rooms, and closes it with the back key. Says
    /// what does not open, does not close, has something to say in the log, or where a thumb or an eye would stumble.
    /// Answers how many are not as they should be. Each page is saved into the folder `pictures`, if there is one.
    static int visit(Game& game, const std::string& pictures);
    /// Taps all that can be tapped in both rooms. Whatever came of it, the back key takes it away again, also when it
    /// is pressed twice, and the room is as it was.
    static int tapAround(Game& game);
    /// Taps all that can be tapped in every window. Each button does something that one can see; what then lies over
    /// the window is closed before it; and what is closing can't be pressed any more.
    static int tapInside(Game& game);
    /// Taps everything twice, in both rooms and every window. The second tap buys nothing in what the first one has
    /// opened, and leaves no room below what it has closed.
    static int tapTwice(Game& game);
    /// Taps anywhere while something waits for its turn to be shown. It comes all the same.
    static int tapBefore(Game& game);
    /// Taps all that asks for a payment or a video, and presses back while the answer is awaited. It rests then, and
    /// nothing is left of the waiting, whenever the answer comes.
    static int waitEverywhere(Game& game);
    /// Each daily task's "go", and each window's: it leads somewhere, in both rooms, also while everything grows.
    /// What any tap opens lies on top.
    static int followWays(Game& game);
};
