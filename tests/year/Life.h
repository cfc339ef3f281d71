#pragma once
// One player for some days: each day she comes by for a few minutes, looks after her garden, signs in, takes what there
// is to take, tries the buttons of the season's windows, and buys something now and then. She plays like everybody
// else: by what is on the screen.
#include <array>
#include <functional>
#include <random>
#include <string>
#include <vector>

class Game;

/// What must still be there after the game was closed or killed.
struct Belongings {
    enum Kind { coins, gems, garments, pets, seeds, potions, flowers /* in the garden */, kinds };
    std::array<int, kinds> count{};
    bool operator==(const Belongings&) const = default;
    static Belongings now();
    static Belongings saved(const std::string& file);
};

class Life {
  public:
    /// `told` hears of everything she owns whenever she has finished something, and what that was: a window's number or
    /// one of these.
    using Told = std::function<void(int where, const Belongings&)>;
    enum Place { start = 127, garden, sowing, healing, calling, places };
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
    void call();
    void heal();
    void sow();
    bool dragOverPlots(const std::string& cell);
    void use(int window, std::vector<int> arguments = {});
    void tell(int where) { told_(where, Belongings::now()); }
    int below(int count) { return static_cast<int>(chance_() % static_cast<unsigned>(count)); }

    Game& game_;
    std::mt19937 chance_;
    Told told_;
};
