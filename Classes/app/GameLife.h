#pragma once
// One life of the game, the same on a desktop and on a phone: from the files to the last frame. The start hook has made
// the application before. A phone may begin the next life in the same process.
#include <functional>
#include <string>

class GameLife {
  public:
    /// Where the game is at home. "" stands for the usual.
    struct Home {
        std::string saved;     ///< the folder of the saved state: where the system keeps a program's data
        std::string language;  ///< "cn" or "en": the player's own
    };
    /// Finds what the game ships with. While the view opens, which is slow, another thread reads the tables and what
    /// was saved; both are there afterwards.
    GameLife(const Home& home, const std::function<void()>& openView);
    ~GameLife();
    /// Opens the first screen. False, and the player was told, when it can't.
    bool begin();
    /// Until the player leaves.
    void play();

  private:
    bool complete_ = false, begun_ = false;
};

/// A whole life, on the thread of SDL's Java activity, which calls it by this name (`getMainFunction`). A word after
/// the first one is the language.
extern "C" int playVellumtide(int count, char** words);
