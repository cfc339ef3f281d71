#pragma once
// A drawing as text, with all its words filled in (ART.md): how large it is, what is wrong with it, and its pixels. No
// other place hands drawings to SDL_image, which trusts whatever it reads.
#include <string>
#include <string_view>

#include "base/Geometry.h"

struct SDL_Surface;

namespace eng::Svg {

/// Its <svg> tag, without the end: all that a size needs.
std::string_view head(std::string_view svg);
/// {0, 0} where the tag says none.
Size size(std::string_view svg);
/// The first thing that would come out wrong without a word, or bring SDL_image down; "" when all is well.
std::string fault(std::string_view svg);
/// RGBA32, as large as fits: of a drawing without fault, or null for "". `from` and `part` cut some of its height out,
/// both as parts of it.
SDL_Surface* draw(const std::string& svg, int width, int height, float from = 0, float part = 1);

}  // namespace eng::Svg
