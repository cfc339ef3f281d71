#pragma once
// One picture being drawn: triangles in batches, one for each drawing call. Everything is gathered first, since a frame
// may wait for some of its pictures, and `Card` hands it over at the end.
#include <algorithm>
#include <cstdint>
#include <memory>
#include <span>
#include <vector>

#include "base/Geometry.h"
#include "draw/Renderer.h"
#include "draw/Texture.h"

namespace eng {

struct Box {
    float left = 0, bottom = 0, right = 0, top = 0;
    bool operator==(const Box&) const = default;
    bool empty() const { return left >= right || bottom >= top; }
    bool outside(const Box& o) const {
        return right <= o.left || left >= o.right || top <= o.bottom || bottom >= o.top;
    }
    bool inside(const Box& o) const { return left >= o.left && right <= o.right && bottom >= o.bottom && top <= o.top; }
    Box cut(const Box& o) const {
        return {std::max(left, o.left), std::max(bottom, o.bottom), std::min(right, o.right), std::min(top, o.top)};
    }
    Box wider(float by) const { return {left - by, bottom - by, right + by, top + by}; }
    void add(Vec2 p) { *this = {std::min(left, p.x), std::min(bottom, p.y), std::max(right, p.x), std::max(top, p.y)}; }
    static Box none() { return {1e9f, 1e9f, -1e9f, -1e9f}; }
};

Box boxOf(const Affine& at, Rect r);

/// Where a node is drawn, and how.
struct Place {
    Affine at;
    float passes = 1, own = 1;  // opacity for the branch below, and its own
    float scale = 1;            // the node's own
    Blend blend;
    bool grey = false;
};

struct Recording {
    struct Point {
        Vec2 at, uv;
        uint32_t color;  // premultiplied
    };

    enum Pass : uint8_t { show, grey, mask, unmask, kPasses };

    // What one drawing call needs.
    struct Batch {
        Page* page = nullptr;
        Blend blend;
        Pass pass = show;
        uint8_t level = 0;  // of the stencil
        bool cut = false;   // by the box
        Box box;
        float threshold = 0;
        uint32_t base = 0;             // the point that its corners count from: they are short numbers
        uint32_t from = 0, count = 0;  // corners
    };

    struct Clip {
        Box box;
        bool clipped = false;
        bool turned = false;  // made by a mask
    };

    struct Mask {
        Box bounds = Box::none(), clipBefore;
        float threshold = 0;
    };

    Size size;
    float densityX = 1, densityY = 1;  // pixels a unit
    float patience = 3600;             // seconds to wait for pictures; what is looked at or saved is complete
    std::vector<std::shared_ptr<DrawnPicture>> awaited;  // worth waiting for
    bool gathers = false;                                // notes what will be shown, and shows nothing
    int left = 0, bottom = 0;                            // where it lies on its surface, in pixels
    std::vector<Point> points;
    std::vector<uint16_t> corners;
    std::vector<Batch> batches;
    std::vector<Place> places{Place{}};
    uint32_t base = 0;
    Box clip;              // nothing shows outside
    bool clipped = false;  // it is smaller than the whole
    std::vector<Clip> clips;
    std::vector<Mask> masks;
    uint8_t level = 0;
    int masking = 0;  // a mask is being drawn; masks within it count as part of it

    Place& place() { return places.back(); }
    void waitFor(float seconds) { patience = std::max(patience, seconds); }

    /// Whatever was drawn so far is hidden.
    void cover() {
        points.clear();
        corners.clear();
        batches.clear();
        base = 0;
    }

    void begin(Size all) {
        cover();
        places.assign(1, Place{});
        clips.clear();
        masks.clear();
        clip = {0, 0, all.width, all.height};
        clipped = false;
        awaited.clear();
        level = 0;
        masking = 0;
    }

    /// Room for these many points and corners in a batch of the present kind; answers the number of the first point.
    /// `free`: no need to cut by the clip.
    uint16_t batch(Page* page, size_t pointCount, size_t cornerCount, bool free, bool opaque, Pass wanted = kPasses);
    /// A part of a page, from its upper left (u0, v0).
    void quad(const Spot& spot, float u0, float v0, float u1, float v1, Rect to, Color tint);
    void triangles(const Spot& spot, std::span<const Vertex> shape, std::span<const uint16_t> order);

  private:
    void grow(const Box& bounds);
};

}  // namespace eng
