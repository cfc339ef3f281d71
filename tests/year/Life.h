#pragma once
// One player for some days: each day she comes by for a few minutes, looks after her garden, signs in, takes what there
// is to take, tries the buttons of the season's windows, and buys something now and then. She plays like everybody
// else: by what is on the screen.
#include <fstream>
#include <functional>
#include <random>
#include <string>
#include <vector>

class Game;

/// What must still be there after the game was closed or killed.
struct Belongings {
    int coins = 0, gems = 0, garments = 0, pets = 0;
    bool operator==(const Belongings&) const = default;
};

class Life {
  public:
    /// `told` hears of everything she owns whenever she has finished something, and what that was: a window's number,
    /// `garden` or `start`.
    using Told = std::function<void(int where, const Belongings&)>;
    static constexpr int garden = 127, start = 128, places = 129;
    Life(Game& game, unsigned seed, Told told);
    /// From the title screen on.
    void begin();
    /// The day that the clock shows.
    void liveDay();
    void nextDay();

  private:
    void say(const std::string& line);
    bool tries(const std::string& line);
    void closeAll(int but = -1);
    void lookAfterGarden();
    void use(int window, std::vector<int> arguments = {});
    void tell(int where);
    int below(int count) { return static_cast<int>(chance_() % static_cast<unsigned>(count)); }

    Game& game_;
    std::mt19937 chance_;
    Told told_;
    std::ofstream diary_;  // of this session: `mischief replay` plays it again
};
