#pragma once
// Two rules that every window has to keep, tried in all of them, and the first one on the plots of the garden, too.
//
// What a tap brings is the player's with the tap, and so is what it costs: an animation only shows it. So nothing may
// be saved while nobody touches anything: what comes later could be refused by leaving, or lost with the game. And it
// is one commit: a kill between two would leave the price without the goods.
//
// A window that lay open over midnight shows the new day, as the same window does that is opened in the morning.
#include <functional>
#include <string>
#include <vector>

class Game;

struct Moments {
    /// Enough for every draw of a window. The gifts for sharing were taken: they come when the phone's page has gone.
    static const char* const rich;
    /// All that can be done today is done: lines of the console.
    static std::string usedUp();
    /// Before the game begins.
    static void watchCommits();
    /// What each commit changes that is made meanwhile.
    static std::vector<std::string> commitsOf(const std::function<void()>& play);
    /// What a kill would lose now, though it may be seen already; but for the clock, which runs on by itself.
    static std::string unsaved();
    /// How many taps are torn apart; `from` and `every` choose among the windows.
    static int tapEverything(Game& game, int from = 0, int every = 1);
    /// Begins all that can be begun in a window, and leaves it at each moment of what follows: nobody falls out of the
    /// game. 1 when there was nothing to leave.
    static int leaveEverywhere(Game& game, int from, int every);
    /// How many windows stay on yesterday.
    static int stayOverNight(Game& game);
    /// How many don't show what a pack has brought that was paid meanwhile: above them, or late.
    static int stayWhileGoodsCome(Game& game);
    /// How many buttons sell or open something else to a finger that came down, or was about to, before their window
    /// changed by itself.
    static int holdEverywhere(Game& game);
    /// How many say something else after all was tapped in them and the game was killed.
    static int startEverywhere(Game& game, int from, int every);
};
