#pragma once
// One run of the game on a desktop: sets up the saved state, the clock and the view as the options say, starts the
// game, steps its frames, and puts everything away in order at the end.
#include <functional>
#include <memory>
#include <utility>

#include "desktop/Options.h"

class StandInHost;

class Game {
  public:
    /// `start` is the library's start hook: it makes the application.
    Game(const Options& options, std::function<void()> start);
    ~Game();
    bool ready() const { return ready_; }

    /// Plays until the player leaves; gives the exit status.
    int play();
    void leave() { left_ = true; }

    // --- for scripts: simulated time, unless somebody watches ---
    void frame();
    void run(float seconds);  ///< in frames of 1/60 s
    /// To the background for so long, and back.
    void pause(float seconds);
    bool watched() const;
    void setPaced(bool on) { paced_ = on; }  ///< watched frames keep to 60 a second
    /// After each of them, with the seconds that it took.
    void onFrame(std::function<void(double seconds)> call) { frameCall_ = std::move(call); }

    StandInHost& host() { return *host_; }

  private:
    static bool findResources();
    bool openView(const Options& options);
    void pace(float interval);

    std::shared_ptr<StandInHost> host_;
    double last_ = 0;  // when the last frame began
    std::function<void(double)> frameCall_;
    bool ready_ = false, scripted_ = false, left_ = false, paced_ = true;
};

/// The whole program; gives its exit status.
int runDesktop(int count, char** words, std::function<void()> start);
