#pragma once
// The game as its host sees it. The library's start hook makes the one object; the host then tells it about its life:
// `wantContext` before its window is made, if it has one, `launch` once, `background` and `foreground` in turn.
#include <string>
#include <vector>

namespace eng {

class Application {
  public:
    /// The newest one that lives, or null.
    static Application* current();

    virtual void wantContext() {}
    virtual bool launch() = 0;
    virtual void background() = 0;
    virtual void foreground() = 0;
    /// In place of `foreground`, when something has only lain over the game: a question of the phone's, its bars.
    virtual void uncovered() { foreground(); }

    /// The window has another size: a phone's bars have gone, a player draws it larger.
    virtual void resized() {}

    /// Saved values were changed from outside the game, by the script console.
    virtual void savedAnew() {}

    struct OpenWindow {
        int id;
        std::string name;
    };
    // --- for the script console ---
    virtual std::vector<OpenWindow> openWindows() const { return {}; }
    /// Opens one for a look at it; false when it does not open here.
    virtual bool openWindow(const std::string& /*name*/, const std::vector<int>& /*arguments*/) { return false; }

    virtual ~Application();

  protected:
    Application();
};

}  // namespace eng
