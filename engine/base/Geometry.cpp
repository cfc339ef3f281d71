/*
 * Measures lengths, undoes placements and finds the upright box around a placed rectangle.
 */
#include "base/Geometry.h"

#include <algorithm>
#include <cmath>

namespace eng {

float Vec2::length() const { return std::sqrt(x * x + y * y); }

// Divides by the determinant, so invertible() has to be asked first. Scale 2 with tx 10 turns into
// scale 0.5 with tx -5.
Affine Affine::inverse() const {
    const float k = 1 / (a * d - b * c);
    return {d * k, -b * k, -c * k, a * k, (c * ty - d * tx) * k, (b * tx - a * ty) * k};
}

Rect Affine::bounds(const Rect& r) const {
    const Vec2 corners[] = {apply({r.x, r.y}), apply({r.x + r.width, r.y}), apply({r.x, r.y + r.height}),
                            apply({r.x + r.width, r.y + r.height})};
    Vec2 low = corners[0], high = corners[0];
    for (Vec2 p : corners) {
        low = {std::min(low.x, p.x), std::min(low.y, p.y)};
        high = {std::max(high.x, p.x), std::max(high.y, p.y)};
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

}  // namespace eng
