#pragma once
// A life of the game on a desktop: sets the clock and the view as the options say, and answers in place of a phone.
// Scripts step its frames.
#include <functional>
#include <memory>
#include <optional>
#include <utility>

#include "app/GameLife.h"
#include "desktop/Options.h"

class StandInHost;

class Game {
  public:
    /// `start` makes the application, as the library's start hook does; empty when a host has done so that answers
    /// itself.
    Game(const Options& options, const std::function<void()>& start);
    ~Game();
    bool ready() const { return ready_; }
    void play() { life_->play(); }

    // --- for scripts: simulated time, unless somebody watches ---
    void frame();
    void run(float seconds);  ///< in frames of 1/60 s
    /// To the background for so long, and back.
    void pause(float seconds);
    bool watched() const;
    bool left() const { return left_; }      ///< whoever watched has closed the window
    void setPaced(bool on) { paced_ = on; }  ///< watched frames keep to 60 a second
    /// After each of them, with the seconds that it took.
    void onFrame(std::function<void(double seconds)> call) { frameCall_ = std::move(call); }

    StandInHost& host() { return *host_; }

  private:
    static void openView(const Options& options);

    std::shared_ptr<StandInHost> host_;
    std::optional<GameLife> life_;
    std::function<void(double)> frameCall_;
    bool ready_ = false, paced_ = true, left_ = false;
};

/// The whole program; gives its exit status.
int runDesktop(int count, char** words, const std::function<void()>& start);
