#pragma once
// What a thumb or an eye would stumble over on the screen as it is now: things to touch that are too small, too near to
// each other, reach under another or press it; buttons that lean out of the screen or onto a window's frame, or stand
// among those of the window below; texts that are cut or covered, too small, over the edge of their card or beside the
// middle of their button; buttons that look switched off, countdowns without a word, and lists that end at a card's
// edge though they go on.
#include <string>
#include <vector>

struct Stumbles {
    /// One line each, without numbers that change from day to day.
    static std::vector<std::string> now();
};
