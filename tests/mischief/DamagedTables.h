#pragma once
// Visits every screen and window again and again, each time with one of the game's tables damaged. Nothing may crash:
// what a row lacks is 0 or empty, and a row that is missing gives and shows nothing.
#include <string>

struct DamagedTables {
    static int count();
    static std::string describe(int number);
    /// Plays the game in a process of its own, in a folder below `place` that has this damage. False: it crashed.
    static bool play(int number, const std::string& place);
};
