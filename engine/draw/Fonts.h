#pragma once
// Letters. Texts are measured without drawing, in Chinese and English, with the font that the system offers.
// `Renderer::text` draws them.
#include <string>
#include <vector>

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

    /// The narrowest wrap with no more lines than `style` makes: they are about as long as each other, and no word is
    /// left alone in the last one.
    static float evenWrap(const std::string& text, const TextStyle& style);

    // --- for the renderer ---
    struct Line {
        std::u32string letters;
        float width = 0;  ///< without the outline
    };
    /// A word is never broken: one that is too long makes its line too wide.
    static std::vector<Line> lines(const std::string& text, const TextStyle& style);
    static float advance(char32_t letter);                         ///< as a part of the font's size
    static constexpr float kLineHeight = 1.3f, kBaseline = 0.28f;  ///< likewise; the baseline is above the line's foot

    /// A white letter, or the ring around it, cut to its ink. `at` is its lower left from the pen, in pixels.
    struct Letter {
        SDL_Surface* pixels = nullptr;  ///< the caller frees it; null for a space
        int x = 0, y = 0;
    };
    static Letter draw(char32_t letter, float pixels, float outline);
};

}  // namespace eng
