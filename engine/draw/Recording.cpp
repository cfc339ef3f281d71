/*
 * Turns pictures and triangles into points, corner indices and batches for later drawing. quad and
 * triangles place their corners with the current transform, skip what lies outside the clip, and
 * ask batch for a place before they append. batch extends the last batch while page, blend, pass
 * and clip agree, and starts a new one otherwise, so the order of drawing is kept. While a mask is
 * recorded, grow also tracks the area it covers.
 */
#include "draw/Recording.h"

#include "draw/Pages.h"

namespace eng {

Box boxOf(const Affine& at, Rect r) {
    Box box = Box::none();
    // All four corners count, since under a rotation any of them can be the outermost.
    for (Vec2 p :
         {Vec2{r.x, r.y}, Vec2{r.x + r.width, r.y}, Vec2{r.x, r.y + r.height}, Vec2{r.x + r.width, r.y + r.height}}) {
        box.add(at.apply(p));
    }
    return box;
}

// Packs red into the lowest byte and alpha into the highest. Full red at half opacity gives 128
// for both red and alpha, hence 0x80000080.
static uint32_t premultiplied(Color color, float opacity) {
    float a = static_cast<float>(color.a) * opacity;
    auto part = [&](uint8_t c) { return static_cast<uint32_t>(static_cast<float>(c) * a / 255 + 0.5f); };
    return part(color.r) | part(color.g) << 8 | part(color.b) << 16 | static_cast<uint32_t>(a + 0.5f) << 24;
}

/// Cuts a side of a picture, and what it shows, to these bounds.
static void trim(float& from, float& to, float& uFrom, float& uTo, float low, float high) {
    // A side from 0 to 100 showing 0 to 1, cut at 25, then shows 0.25 to 1. Mirrored sides, where
    // `from` is the larger, work too, as the slope changes its sign with them.
    float a = std::clamp(from, low, high), b = std::clamp(to, low, high), slope = (uTo - uFrom) / (to - from);
    float u = uFrom + (a - from) * slope;
    uTo = uFrom + (b - from) * slope;
    uFrom = u;
    from = a;
    to = b;
}

// Returns the index of the first new point, counted from the batch's base. The caller must then
// append exactly as many points and corners as it announced, because the batch already counts
// them.
uint16_t Recording::batch(Page* page, size_t pointCount, size_t cornerCount, bool free, bool opaque, Pass wanted) {
    // Indices have 16 bits, so a new base starts before they would overflow; it also forces a new
    // batch below.
    if (points.size() - base + pointCount > 65535) base = static_cast<uint32_t>(points.size());
    Pass pass = wanted != kPasses ? wanted : masking ? mask : place().grey ? grey : show;
    Blend blend = place().blend;
    if (opaque && blend == Blend::normal()) blend = {Blend::one, Blend::zero};
    Batch* last = batches.empty() ? nullptr : &batches.back();
    float threshold = masking ? masks.back().threshold : 0;
    // A batch that needs cutting accepts anything recorded under the same clip. One that does not
    // accepts only what is free of the clip.
    if (!last || last->page != page || last->blend != blend || last->pass != pass || last->level != level ||
        last->threshold != threshold || last->base != base || (last->cut ? last->box != clip : !free)) {
        batches.push_back(
            {page, blend, pass, level, !free, clip, threshold, base, static_cast<uint32_t>(corners.size()), 0});
        last = &batches.back();
    }
    last->count += static_cast<uint32_t>(cornerCount);
    return static_cast<uint16_t>(points.size() - base);
}

void Recording::quad(const Spot& spot, float u0, float v0, float u1, float v1, Rect to, Color tint) {
    if (to.width == 0 || to.height == 0) return;
    const Place& here = place();
    uint32_t color = masking ? 0xffffffffu : premultiplied(tint, here.own);
    // A clear colour changes nothing, except where the target is multiplied by the source's alpha:
    // there it wipes out what lies beneath.
    if (color == 0 && here.blend.target != Blend::sourceAlpha) return;
    const Affine& at = here.at;
    Vec2 corner[4];
    Box bounds;
    bool upright = at.b == 0 && at.c == 0;
    if (upright) {
        float x0 = at.a * to.x + at.tx, x1 = x0 + at.a * to.width;
        float y0 = at.d * to.y + at.ty, y1 = y0 + at.d * to.height;
        bounds = {std::min(x0, x1), std::min(y0, y1), std::max(x0, x1), std::max(y0, y1)};
        if (bounds.outside(clip)) return;
        // Upright pictures are cut right here, so they need no clip when drawn and can share a
        // batch across different clips.
        if (clipped && !bounds.inside(clip)) {
            trim(x0, x1, u0, u1, clip.left, clip.right);
            // v runs downwards, so the bottom edge goes with v1 and the two are passed the other
            // way round.
            trim(y0, y1, v1, v0, clip.bottom, clip.top);
        }
        corner[0] = {x0, y0}, corner[1] = {x1, y0}, corner[2] = {x1, y1}, corner[3] = {x0, y1};
    } else {
        corner[0] = at.apply({to.x, to.y});
        Vec2 along{at.a * to.width, at.b * to.width}, up{at.c * to.height, at.d * to.height};
        corner[1] = corner[0] + along;
        corner[2] = corner[1] + up;
        corner[3] = corner[0] + up;
        bounds = {std::min({corner[0].x, corner[1].x, corner[2].x, corner[3].x}),
                  std::min({corner[0].y, corner[1].y, corner[2].y, corner[3].y}),
                  std::max({corner[0].x, corner[1].x, corner[2].x, corner[3].x}),
                  std::max({corner[0].y, corner[1].y, corner[2].y, corner[3].y})};
        if (bounds.outside(clip)) return;
    }
    if (masking) grow(bounds);
    bool free = upright || !clipped || bounds.inside(clip);
    bool opaque = color >> 24 == 255 && (spot.page->opaque || (u0 == u1 && v0 == v1));  // a picture, or a colour
    // An opaque picture over the whole area hides everything before it, but only if no clip, mask,
    // level or special blending is involved.
    if (opaque && upright && !clipped && !level && !masking && here.blend == Blend::normal() &&
        Box{0, 0, size.width, size.height}.inside(bounds)) {
        cover();
    }
    uint16_t first = batch(spot.page, 4, 6, free, spot.page->opaque && color >> 24 == 255);
    points.push_back({corner[0], {u0, v1}, color});
    points.push_back({corner[1], {u1, v1}, color});
    points.push_back({corner[2], {u1, v0}, color});
    points.push_back({corner[3], {u0, v0}, color});
    for (int i : {0, 1, 2, 0, 2, 3}) corners.push_back(static_cast<uint16_t>(first + i));
}

// Adds only the part inside the clip. There must be a mask being recorded, as its entry is the
// last of `masks`.
void Recording::grow(const Box& bounds) {
    Box seen = bounds.cut(clip);
    masks.back().bounds.add({seen.left, seen.bottom});
    masks.back().bounds.add({seen.right, seen.top});
}

void Recording::triangles(const Spot& spot, std::span<const Vertex> shape, std::span<const uint16_t> order) {
    const Place& here = place();
    // Kept between calls to spare allocations, so two threads must not record at once.
    static std::vector<Vec2> placed;
    placed.resize(shape.size());
    Box bounds = Box::none();
    for (size_t i = 0; i < placed.size(); i++) bounds.add(placed[i] = here.at.apply(shape[i].at));
    if (shape.empty() || bounds.outside(clip)) return;
    if (masking) grow(bounds);
    const uint16_t first = batch(spot.page, shape.size(), order.size(), !clipped || bounds.inside(clip), false);
    // Maps the shape's 0 to 1 onto the spot in its page: 0.5 between 0.2 and 0.4 becomes 0.3.
    const Vec2 from{spot.u0, spot.v0}, by{spot.u1 - spot.u0, spot.v1 - spot.v0};
    Color ink = shape[0].color;  // mostly that of all
    uint32_t color = premultiplied(ink, here.own);
    // Only after batch, which takes the first index from the number of points so far.
    points.resize(points.size() + shape.size());
    Point* point = points.data() + points.size() - shape.size();
    for (size_t i = 0; i < placed.size(); i++) {
        const Vertex& one = shape[i];
        // Neighbours mostly share a colour, so it is converted again only when it changes.
        if (one.color != ink) color = premultiplied(ink = one.color, here.own);
        *point++ = {placed[i], {from.x + by.x * one.uv.x, from.y + by.y * one.uv.y}, color};
    }
    corners.resize(corners.size() + order.size());
    uint16_t* corner = corners.data() + corners.size() - order.size();
    for (const uint16_t one : order) *corner++ = static_cast<uint16_t>(first + one);
}

}  // namespace eng
