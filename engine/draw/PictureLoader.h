#pragma once
// Draws pictures on other threads while a frame waits for them, so that a window full of new ones opens without a
// hitch.
#include <string>

struct SDL_Surface;

namespace eng {

class PictureLoader {
  public:
    /// The picture at `scale` pixels a unit, or null while it is still being drawn: then ask again later.
    static SDL_Surface* take(const std::string& path, float scale);
    /// Until all are ready, but no longer than this.
    static void wait(float seconds);
    /// Drops what was drawn and never fetched: its window closed meanwhile.
    static void forget();
};

}  // namespace eng
