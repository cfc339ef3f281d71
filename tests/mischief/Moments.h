#pragma once
// Two rules that every window has to keep, tried in all of them.
//
// What a tap brings is the player's with the tap, and so is what it costs: an animation only shows it. So nothing may
// be saved while nobody touches anything: what comes later could be refused by leaving, or lost with the game.
//
// A window that lay open over midnight shows the new day, as the same window does that is opened in the morning.

class Game;

struct Moments {
    /// How many taps save something later.
    static int tapEverything(Game& game);
    /// How many windows stay on yesterday.
    static int stayOverNight(Game& game);
};
