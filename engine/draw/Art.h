#pragma once
// Finds, fills in and draws the pictures that the game asks for by path: files, SVG templates with words filled in,
// or a soft tile (ART.md). Works on plain memory, and for several threads at a time; textures are somebody else's
// business.
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "base/Geometry.h"

struct SDL_Surface;

namespace eng {

class Art {
  public:
    static Art& get();

    /// In game units. Reads only the picture's head, never draws.
    Size size(const std::string& path);
    /// RGBA32, the caller frees it. Drawings come at `scale` pixels a unit, PNG and JPEG files at their own resolution.
    /// Never null while there is memory: what is missing or broken gives the tile and one line in the log.
    SDL_Surface* draw(const std::string& path, float scale);
    /// The same work for other threads to do; a large drawing comes in strips, the upper ones first. They give null
    /// where `draw` would show the tile.
    std::vector<std::function<SDL_Surface*()>> jobs(const std::string& path, float scale);
    /// Takes the strips over; null when one is. The `border` is one pixel wide and repeats the edge.
    static SDL_Surface* join(const std::vector<SDL_Surface*>& strips, bool border = false);
    /// False where only the tile would show.
    bool exists(const std::string& path);
    /// The filled-in SVG, or "" for a picture that is none. For tools.
    std::string svg(const std::string& path);
    /// One word of an entry in the rules' sets, such as "mood", "spring", "roseLine"; "" when there is none.
    std::string word(const std::string& set, const std::string& entry, const std::string& name);
    /// Forgets all rules, templates and sizes: for tools that change them while they run.
    void reload();

  private:
    Art();
    ~Art();
    struct Rules;
    std::shared_ptr<Rules> rules_;
};

}  // namespace eng
