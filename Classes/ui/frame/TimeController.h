#pragma once
// What goes on with the game's clock: a growing plot, the gifts for time online, the breeding centre. It joins when it
// enters the scene, sets `active` while it wants calls, and leaves when it dies.

class TimeController {
  public:
    void joinClock();  ///< outside the game scene there is none
    void onTimeUpdate(float seconds) {
        if (active && !removed) onTimeUpdateDo(seconds);
    }
    /// One tick, each second.
    virtual void onTimeUpdateDo(float /*seconds*/) {}
    /// The game comes back to the screen after so many seconds, a day (86400) at the most unless it went yesterday.
    /// `newDay`: the date changed meanwhile.
    virtual void onTimeResumeEnterForeground(float /*seconds*/, bool /*newDay*/) {}

    bool active = false;
    bool removed = false;  ///< left the clock

  protected:
    TimeController() = default;
    ~TimeController();
};
