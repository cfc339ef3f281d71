#pragma once
// Level-ups, finished suits and fame come up one after the other when the screen is free. Each popup leads on to the
// next when it closes:
//
//     close(Announcer::next);
//
// While rewards are being granted they are held back and run once after it:
//
//     Announcer::Hold hold;  // until the end of the block
//     for (auto& reward : rewards) grant(reward);
//
// Their order, and what a main form adds to it, stand in `MainForm`.
#include <functional>
#include <vector>

#include "player/News.h"

class Form;

class Announcer {
  public:
    using Hold = News::Hold;
    /// Something new is due, or a popup has gone: shows the next notice if the screen is free.
    static void next() { News::post(); }

    /// For windows that gave garments: the ones of these suits that are finished and wait for their popup, each once.
    static std::vector<int> finished(const std::vector<int>& suits);
    /// Shows the popups of these suits at once, one after the other, above what is there; then `then` runs, also when
    /// none of them could be shown.
    static void showSuits(std::vector<int> suits, std::function<void()> then);

    /// The popup of a finished suit. It is off the list then; null leaves it there for later.
    static Form* showSuit(int suit);
};
