#pragma once
// Plays at random: taps, drags, windows, pauses, jumps of the clock, odd answers of the host and odd saved values.
// Every other player has a slow phone: what he buys or watches is answered after a while, after his next tap, or in his
// next start. Each step is a line of the script console and is written down before it is done, so that `mischief
// replay` plays a run again. At the end the player must still find the way home.
#include <fstream>
#include <random>
#include <string>
#include <vector>

#include "base/Geometry.h"

class Game;

class RandomPlay {
  public:
    /// `answers`: a file of what the host still owes him at the end. A player of whom there is one begins his next
    /// start.
    RandomPlay(Game& game, unsigned seed, const std::string& diary, const std::string& answers);
    void play(int steps);
    /// Taps the back key until the title screen is there; false when the player is caught somewhere.
    bool comesHome();
    /// How many taps that had been on their way before she saw what had come there asked for a video or a payment, or
    /// closed it.
    int unseen() const { return unseen_; }

    /// Where a finger would find something now, what lies on top last.
    static std::vector<eng::Vec2> places();
    static std::string written(eng::Vec2 place);

    /// The names of all that a player may open by himself.
    static std::vector<std::string> windows();
    static std::vector<std::string> argumentsOf(const std::string& window);

  private:
    void say(const std::string& line);
    void fillPockets();
    void begin();
    bool listen();
    void tapBlindly();
    void tapQuickly();
    void noteUnseen(const char* what);
    void answerLate();
    std::string step();
    std::string tap();
    std::string place();
    std::string window();
    std::string clock();
    std::string answer();
    std::string report();
    std::string savedValue();

    int below(int count) { return static_cast<int>(chance_() % static_cast<unsigned>(count)); }
    template <class List>
    auto one(const List& list) {
        return list[static_cast<std::size_t>(below(static_cast<int>(std::size(list))))];
    }

    Game& game_;
    std::mt19937 chance_;
    std::ofstream diary_;
    const std::string answers_;
    double cameAt_ = 0;  // when the last window did, or sooner
    int unseen_ = 0;
    bool slow_ = false;              // the phone
    std::vector<std::string> owed_;  // its answers, as lines
};
