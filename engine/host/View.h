#pragma once
// The place where the game is seen: a window of the system, or nothing but a size when there is no display. It brings
// the player's fingers and keys to the director, shows the frames, and tells the application when it leaves the screen
// or is covered, and comes back.
#include <functional>
#include <string>

#include "base/Geometry.h"
#include "host/Pace.h"

struct SDL_Window;
union SDL_Event;

namespace eng {

class View {
  public:
    /// What each pixel of the window's surface has.
    struct Bits {
        int red = 8, green = 8, blue = 8, alpha = 8, depth = 24, stencil = 8, samples = 0;
    };
    static void setBits(const Bits& bits);  ///< for windows made from now on

    static View* current();  ///< or null
    /// With SDL's "offscreen" or "dummy" video driver nothing is shown. Null when no window can be made.
    static View* create(const std::string& title, Size size, float zoom = 1);
    static void close();
    /// A box of the system's own, for what keeps the game from starting; without a display, a line in the log.
    static void say(const std::string& text);

    /// Stretched over the whole view, each axis by itself. A window that is resized later keeps these proportions.
    void setDesignSize(Size size);
    bool shown() const { return window_; }

    // --- for the host's loop ---
    /// Hands on what happened since the last call; false when the player closed the window.
    bool poll();
    /// Until something happens, for a game that stands still in the background.
    void wait();
    /// Waits until the next frame is due, as often as `interval` asks and the display allows; gives its length.
    float nextFrame(float interval);
    /// The player has left: `poll` says so.
    void leave() { closed_ = true; }
    /// F12.
    void onPicture(std::function<void()> call) { picture_ = std::move(call); }

  private:
    View() = default;
    ~View();
    void handle(const SDL_Event& event);
    void key(int code, bool pressed, bool repeated);
    void measure();
    void draw();
    void window(int what);
    Vec2 toDesign(float x, float y) const;  ///< from parts of the window, y down
    void followTyping();

    SDL_Window* window_ = nullptr;
    void* context_ = nullptr;
    Rect box_;  // of the picture in the window, in pixels
    Size pixels_;
    Pace pace_;
    int typed_ = 0;  // the key that went into a text field: its release is no back key
    bool closed_ = false, typing_ = false, held_ = false;
    bool hidden_ = false, covered_ = false;  // not on the screen; something else has the player's attention
    bool away_ = false, left_ = false;       // either of them; and she was away from the screen meanwhile
    std::function<void()> picture_;
};

}  // namespace eng
