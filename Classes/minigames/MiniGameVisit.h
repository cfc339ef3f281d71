#pragma once
// A visit to the mini-games: they cover the scene that is up, and what was won is given there.

class MiniGameVisit {
  public:
    /// At start-up: gives the mini-games their sound and ads.
    static void installHooks();
    static void gotoMinigame();
    static void win();  ///< a gift box, at home 50 coins
    static void onMinigameResult(int result);
};
