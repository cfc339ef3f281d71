/*
 * Maps the share of time passed to the share of the way covered, either directly or through a
 * function built around a given rate or period.
 */
#include "action/Easing.h"

#include <cmath>
#include <numbers>

namespace eng::curve {

namespace {
constexpr float overshoot = 1.70158f;  // a tenth of the way
}

// Backs off first: the lowest point is about -0.1, near t = 0.42.
float backIn(float t) { return t * t * ((overshoot + 1) * t - overshoot); }

float backOut(float t) { return 1 - backIn(1 - t); }

// The formula alone would start at 2^-10, not at 0.
float exponentialIn(float t) { return t <= 0 ? 0 : std::exp2(10 * (t - 1)); }

float exponentialOut(float t) { return 1 - exponentialIn(1 - t); }

float bounceOut(float t) {
    const float k = 7.5625f;  // four bounces, each a parabola that touches 1
    if (t < 1 / 2.75f) return k * t * t;
    const float middle = (t < 2 / 2.75f ? 1.5f : t < 2.5f / 2.75f ? 2.25f : 2.625f) / 2.75f;
    const float height = t < 2 / 2.75f ? 0.75f : t < 2.5f / 2.75f ? 0.9375f : 0.984375f;
    return k * (t - middle) * (t - middle) + height;
}

Curve powerIn(float rate) {
    return [rate](float t) { return std::pow(t, rate); };
}

Curve powerOut(float rate) {
    // The inverse of powerIn, not its mirror image: rate 2 gives 0.71 at one half.
    return [rate](float t) { return std::pow(t, 1 / rate); };
}

Curve powerInOut(float rate) {
    return [rate](float t) { return t < 0.5f ? 0.5f * std::pow(2 * t, rate) : 1 - 0.5f * std::pow(2 * (1 - t), rate); };
}

Curve elasticOut(float period) {
    return [period](float t) {
        // At 1 the fading swing could still be off by about 0.001.
        if (t <= 0 || t >= 1) return t <= 0 ? 0.0f : 1.0f;
        const float turn = 2 * std::numbers::pi_v<float> / period;
        return std::exp2(-10 * t) * std::sin((t - period / 4) * turn) + 1;
    };
}

}  // namespace eng::curve
