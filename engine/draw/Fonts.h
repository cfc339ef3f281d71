#pragma once
// Letters. Texts are measured without drawing, in Chinese and English, with the font that the system offers.
#include <string>

#include "base/Geometry.h"

struct SDL_Surface;

namespace eng {

struct TextStyle {
    float size = 24;
    float outline = 0;  ///< width
    Color outlineColor = Color::black();
    float wrap = 0;  ///< width of a line, 0 for none
    enum class Align { left, center, right } align = Align::center;
    bool operator==(const TextStyle&) const = default;
};

class Fonts {
  public:
    static Size measure(const std::string& text, const TextStyle& style);
    /// White letters on their outline, `scale` pixels a unit; the caller frees it.
    static SDL_Surface* draw(const std::string& text, const TextStyle& style, Color color, float scale);
    static void close();
};

}  // namespace eng
