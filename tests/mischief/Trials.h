#pragma once
// Finds all that is offered for a video, or for money, in the rooms, the windows and what comes of a tap there, and
// tries what comes of it: each trial is a life of its own, with the same player, clock and chances. `SlowVideos` and
// `SlowPayments` say what should.
#include <map>
#include <set>
#include <string>
#include <utility>
#include <vector>

#include "store/Files.h"

class Game;

/// By how much each saved number rises ("DataSave_KeyBoxDate 0"). A time counts as one, whichever it is.
using Gain = std::map<std::string, int>;

/// Whom the game asks for something that may take long.
struct Service {
    const char *ask, *answer;  ///< the host's method, and the report of its end
    int patience;              ///< nobody waits longer, in seconds
};

/// What is offered, where, and to whom. The lines are the script console's and those of `Trials::say`.
struct Offer {
    int player;
    std::string way, tap, tag;
    std::string ask;                                                 ///< goes there, asks, and waits no longer
    std::string done() const { return "done " + tag + "\n"; }        ///< seen to its end, or paid
    std::string perhaps() const { return "perhaps " + tag + "\n"; }  ///< that, or refused: what it brings
};

class Trials {
  public:
    /// In memory, where the system has a place for that.
    Trials(Game& game, const Service& service);
    ~Trials();
    /// Everywhere, and in what comes of a tap there: some of each kind.
    std::vector<Offer> offers();
    /// What all that is said to end `perhaps` brings.
    Gain gainOf(int player, const std::string& lines);
    /// What the open windows say then, but for countdowns.
    std::string textsAfter(int player, const std::string& lines);
    /// How many the host is asked for.
    int asked(int player, const std::string& lines);

    /// Who comes to the end of these lines hears that report. What each commit brings then.
    std::vector<std::string> commitsOf(int player, const std::string& lines, const std::string& report);

  private:
    void restart(int player);
    void begin(int player);
    void enter();
    /// False when a line does not go.
    bool say(const std::string& lines, bool ends = true);
    bool look(int player, const std::string& way, bool deeper, bool goesOn = false);

    Game& game_;
    const Service service_;
    const std::string home_ = eng::Files::writable();
    std::size_t room_ = 0;  // the windows of an empty room
    std::vector<Offer> offers_;
    std::set<std::string> seen_;
    std::vector<std::pair<int, std::string>> further_;  // where a tap leads
};
