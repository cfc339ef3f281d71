#pragma once
// Points, sizes, rectangles, colours and placements. Units are those of the design size; y goes up.
#include <cstdint>

namespace eng {

struct Vec2 {
    float x = 0, y = 0;
    constexpr Vec2() = default;
    constexpr Vec2(float x_, float y_) : x(x_), y(y_) {}
    constexpr Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
    constexpr Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
    constexpr Vec2 operator-() const { return {-x, -y}; }
    constexpr Vec2 operator*(float k) const { return {x * k, y * k}; }
    constexpr Vec2& operator+=(Vec2 o) { return *this = *this + o; }
    constexpr bool operator==(const Vec2&) const = default;
    float length() const;
    float distance(Vec2 o) const { return (*this - o).length(); }
};

struct Size {
    float width = 0, height = 0;
    constexpr Size() = default;
    constexpr Size(float w, float h) : width(w), height(h) {}
    constexpr bool operator==(const Size&) const = default;
};

struct Rect {
    float x = 0, y = 0, width = 0, height = 0;
    constexpr Rect() = default;
    constexpr Rect(float x_, float y_, float w, float h) : x(x_), y(y_), width(w), height(h) {}
    constexpr Rect(Vec2 at, Size s) : x(at.x), y(at.y), width(s.width), height(s.height) {}
    constexpr bool contains(Vec2 p) const { return p.x >= x && p.x <= x + width && p.y >= y && p.y <= y + height; }
    constexpr bool meets(const Rect& o) const {
        return x <= o.x + o.width && o.x <= x + width && y <= o.y + o.height && o.y <= y + height;
    }
    constexpr Vec2 middle() const { return {x + width / 2, y + height / 2}; }
    constexpr bool operator==(const Rect&) const = default;
};

struct Color {
    uint8_t r = 255, g = 255, b = 255, a = 255;
    constexpr Color() = default;
    constexpr Color(uint8_t r_, uint8_t g_, uint8_t b_, uint8_t a_ = 255) : r(r_), g(g_), b(b_), a(a_) {}
    constexpr bool operator==(const Color&) const = default;
    static constexpr Color white() { return {255, 255, 255}; }
    static constexpr Color black() { return {0, 0, 0}; }
};

/// A placement in the plane: x' = a x + c y + tx, y' = b x + d y + ty.
struct Affine {
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;
    constexpr Vec2 apply(Vec2 p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
    /// First `inner`, then this one: a child's placement within its parent's.
    constexpr Affine operator*(const Affine& inner) const {
        return {a * inner.a + c * inner.b, b * inner.a + d * inner.b,        a * inner.c + c * inner.d,
                b * inner.c + d * inner.d, a * inner.tx + c * inner.ty + tx, b * inner.tx + d * inner.ty + ty};
    }
    /// False for a placement that flattens everything (a node at scale 0).
    constexpr bool invertible() const { return a * d - b * c > 1e-12f || a * d - b * c < -1e-12f; }
    Affine inverse() const;
    Rect bounds(const Rect& r) const;  ///< the upright rectangle around the placed one
};

}  // namespace eng
