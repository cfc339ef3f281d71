#pragma once
// Celebrates finished suits, one after the other. Usually they wait for their turn (`RoomForm`); who has just shown the
// garments that finished them celebrates them at once.
#include <functional>
#include <vector>

class Form;

class Announcer {
  public:
    /// For windows that gave garments: the ones of these suits that are finished and wait for their popup, each once.
    static std::vector<int> finished(const std::vector<int>& suits);
    /// Shows the popups of these suits at once, one after the other, above what is there; then `then` runs, also when
    /// none of them could be shown.
    static void showSuits(std::vector<int> suits, std::function<void()> then);

    /// The popup of a finished suit. It is off the list then; null leaves it there for later.
    static Form* showSuit(int suit);
};
