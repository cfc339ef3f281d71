#pragma once
// Each screen and window of the game as a few lines of the script console, and a player who looks in and taps around.
#include <string>
#include <vector>

class Game;

struct Visits {
    /// The first one is the dress room itself.
    static std::vector<std::string> all();
    /// Goes there from the dress room, or from the title screen when the game has just begun, and closes everything
    /// again.
    static void make(Game& game, const std::string& visit);
    static void say(Game& game, const std::string& lines);
    /// What the disk holds at this moment is all that is left to the game's next start, which is now.
    static void kill();
    /// From the title, or from the way to it, into the game; harmless in a room.
    static void walkIn(Game& game);
    /// The same for a player who knows the game, in a new start, after these lines.
    static void enter(Game& game, const std::string& before = "");
};
