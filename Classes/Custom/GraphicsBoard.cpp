/*
 * Paint lives on an off-screen layer, render_texture_, and the shader combines it with
 * pictureLayer_, a copy of the picture, into mixed_, which the visible sprite shows. Brush, eraser
 * and fading change only the paint layer and then mix again, so the picture as given stays
 * untouched. The layers keep their rows from the top, which is why stamps are flipped and their y
 * is turned over. A board needs both a picture and a brush before it can be painted on. A copy
 * made with CopyFrom() gets layers of its own and shares no paint with its source.
 */
#include "Custom/GraphicsBoard.h"

#include <algorithm>
#include <cmath>

#include "base/Log.h"

using namespace eng;

// What is left is the old paint times one minus the brush's alpha: an opaque spot removes it, an
// alpha of 0.25 leaves three quarters, and the brush's colour plays no part.
constexpr Blend kErasing{Blend::zero, Blend::oneMinusSourceAlpha};
// The longest part of a stroke drawn in one tick. BrushMove() sets about one stamp per point, so
// this also limits a tick to some 200 stamps.
constexpr float kPieceLength = 200;

/// A sheet that multiplies what lies below it.
class Veil : public Node {
  public:
    static Veil* create(Size size, Color color) {
        Veil* veil = make<Veil>();
        veil->setSize(size);
        veil->setColor(color);
        return veil;
    }
    void draw(Renderer& renderer) override {
        // Nothing of the veil's own colour is added; its alpha alone scales the layer, so 255
        // leaves the paint as it is and 0 empties it.
        renderer.setBlend({Blend::zero, Blend::sourceAlpha});
        renderer.fill({{}, size()}, color());
    }
};

static Vec2 middle(Size size) { return {size.width / 2, size.height / 2}; }

// A null brush does not make this fail: the board comes back and refuses to paint until SetBrush()
// supplies one.
GraphicsBoard* GraphicsBoard::Create(Rect area, const std::string& brush, Color color) {
    GraphicsBoard* board = Create();
    return board->InitWithFile(area, brush, color) ? board : nullptr;
}

GraphicsBoard* GraphicsBoard::Create(const std::string& picture, const std::string& brush, EGraphicsBoardMode mode,
                                     Color color, bool) {
    GraphicsBoard* board = Create();
    return board->InitWithFile(picture, brush, mode, color) ? board : nullptr;
}

bool GraphicsBoard::InitWithFile(Rect area, const std::string& brush, Color color) {
    RenderTarget* black = RenderTarget::create({area.width, area.height}, 1);
    if (!black) return false;
    black->clear(Color::black());
    return InitWithFile(Sprite::create(SpriteFrame::create(black->texture())), Sprite::create(brush),
                        EGraphicsBoardMode::color, color);
}

bool GraphicsBoard::InitWithFile(const std::string& picture, const std::string& brush, EGraphicsBoardMode mode,
                                 Color color, bool) {
    return InitWithFile(Sprite::create(picture), Sprite::create(brush), mode, color);
}

bool GraphicsBoard::InitWithFile(Sprite* picture, Sprite* brush, EGraphicsBoardMode mode, Color color, bool) {
    boardMode = mode;
    if (!picture) return false;
    // A plain pointer, which relies on the board's child list to keep the sprite alive.
    native_sprite_ = picture;
    picture->setAnchor(anchor());
    addChild(picture);
    // The frame has to be taken now, because the first mix() gives the sprite the mixed texture in
    // its place.
    setPicture(picture->frame());
    SetBrush(brush, color);
    // Comes last, since the mix() inside it needs the layers made by setPicture().
    SetShader(mode);
    return true;
}

// Layers keep their rows from the top, as picture files do, so that one point finds the same place in all of them.
static void drawTopDown(RenderTarget& to, SpriteFrame* frame) {
    Sprite* sprite = Sprite::create(frame);
    sprite->setFlip(false, true);
    sprite->setPosition(middle(to.texture()->size()));
    to.draw(sprite);
}

// Makes all three layers anew, so earlier paint goes with the old target. The change shows only
// after the next mix(), which the callers reach through SetShader().
void GraphicsBoard::setPicture(SpriteFrame* picture) {
    picture_ = picture;
    // Layers get whole sizes: a frame of 99.6 by 50.2 has layers of 100 by 50.
    const Size size{std::round(picture->size().width), std::round(picture->size().height)};
    render_texture_ = RenderTarget::create(size, 1);
    pictureLayer_ = RenderTarget::create(size, 1);
    mixed_ = RenderTarget::create(size, 1);
    drawTopDown(*pictureLayer_, picture);
}

Size GraphicsBoard::graphics_board_size() const {
    return render_texture_ ? render_texture_->texture()->size() : Size();
}

// Board and sprite must share one anchor, because stamp() works out the layer's corner from the
// board's while the player sees the sprite's.
void GraphicsBoard::setAnchorPoint(Vec2 anchor) {
    setAnchor(anchor);
    if (native_sprite_) native_sprite_->setAnchor(anchor);
}

bool GraphicsBoard::ready(const char* what) const {
    if (render_texture_ && graphics_sprite_) return true;
    logWarn("GraphicsBoard::%s: there is no picture or no brush yet", what);
    return false;
}

// --- tools ---

void GraphicsBoard::SetBrush(Sprite* brush, Color color) {
    if (brush) graphics_sprite_ = brush;
    if (!graphics_sprite_) return;
    // Also ends erasing, for SetEraser() leaves its blend on the same sprite.
    graphics_sprite_->setBlend(Blend::normal());
    graphics_sprite_->setColor({color.r, color.g, color.b});
    graphics_sprite_->setOpacity(color.a);
}

void GraphicsBoard::SetEraser(Sprite* brush, bool fill) {
    if (brush) graphics_sprite_ = brush;
    if (!ready("SetEraser")) return;
    // The opacity from the last SetBrush() still counts, since this blend works with the source's
    // alpha.
    graphics_sprite_->setBlend(kErasing);
    if (!fill) return;
    render_texture_->clear(Color::black());
    mix();
}

// Loads the shader pair of a mode and mixes at once. listenBackToForeground() calls it with the
// current mode to create the shader again.
void GraphicsBoard::SetShader(EGraphicsBoardMode mode) {
    // Indexed by the numbers of EGraphicsBoardMode, so the order must match; stencil, 3, loads
    // GraphicsBoard_Stencil.vsh and .fsh.
    static const char* const names[] = {"Color", "ColorWithPalette", "ColorWithStencil", "Stencil",
                                        "EraserWithPalette"};
    const int i = static_cast<int>(mode);
    // The mode none is -1 and has no shader files; mode and shader then stay as they were.
    if (i < 0 || i >= static_cast<int>(std::size(names))) return;
    boardMode = mode;
    const std::string file = std::string("res/Shaders/GraphicsBoard_") + names[i];
    shader_ = Shader::create(file + ".vsh", file + ".fsh");
    mix();
}

// --- painting ---

void GraphicsBoard::mix() {
    if (!shader_ || !native_sprite_ || !render_texture_) return;
    shader_->mix(*pictureLayer_, *render_texture_, *mixed_);
    // One exchange lasts as long as mixed_ does, as later mixes write into the texture the sprite
    // already shows.
    if (native_sprite_->frame()->texture() != mixed_->texture())
        native_sprite_->setFrame(SpriteFrame::create(mixed_->texture()));
}

// Takes a whole branch, so a stroke of many stamps costs one mix instead of one for each.
void GraphicsBoard::paint(Node* branch) {
    render_texture_->draw(branch);
    mix();
}

// Copies the brush with its current blend, colour and scale, because a stroke needs many sprites
// at once while the brush is a single one.
Sprite* GraphicsBoard::stamp(Vec2 at) const {
    const Sprite& brush = *graphics_sprite_;
    Sprite* one = Sprite::create(brush.frame());
    one->setBlend(brush.blend());
    one->setColor(brush.color());
    one->setOpacity(brush.opacity());
    one->setScale(brush.scaleX(), brush.scaleY());
    one->setFlip(false, true);
    const Size size = graphics_board_size();
    // The board's lower left corner in its parent: 200 by 100 points, anchored in the middle at
    // (300, 300), gives (200, 250). This assumes a board that is neither scaled nor turned.
    const Vec2 corner = position() - Vec2{size.width * anchor().x, size.height * anchor().y};
    // With that corner, a touch at (230, 270) lands at x 30 and y 100 - 20 = 80.
    one->setPosition(at.x - corner.x, size.height - (at.y - corner.y));
    return one;
}

void GraphicsBoard::BrushClick(Vec2 at) {
    if (ready("BrushClick")) paint(stamp(at));
}

void GraphicsBoard::BrushMove(Vec2 from, Vec2 to) {
    if (!ready("BrushMove")) return;
    const float length = from.distance(to);
    if (length <= 1) return;
    // Stamps begin at `from` and stop short of `to`: 10 points give stamps at 0 to 9 tenths of the
    // way, and a following move that starts at `to` does not double the joint.
    const int count = static_cast<int>(length);
    Node* stroke = Node::create();
    for (int i = 0; i < count; ++i)
        stroke->addChild(stamp(from + (to - from) * (static_cast<float>(i) / static_cast<float>(count))));
    paint(stroke);
}

void GraphicsBoard::BrushMoveIntelligent(Vec2 from, Vec2 to) {
    float left = from.distance(to);
    if (left < 1) return;
    // Drawn at once only while nothing waits, otherwise a short stroke would overtake the older
    // pieces.
    if (left <= kPieceLength && pendingStrokes.empty()) return BrushMove(from, to);
    for (; left > kPieceLength; left -= kPieceLength) {
        // A stroke of 500 first ends at 200/500 of the way, then at 200/300 of the rest, and the
        // last 100 are queued after the loop.
        const Vec2 end = from + (to - from) * (kPieceLength / left);
        pendingStrokes.push_back({from, end});
        from = end;
    }
    if (left > 0) pendingStrokes.push_back({from, to});
    every(0, "BrushMoveIntelligentUpdate", [this](float) {
        if (pendingStrokes.empty()) return;
        BrushMove(pendingStrokes.front().from, pendingStrokes.front().to);
        pendingStrokes.pop_front();
    });
}

void GraphicsBoard::renderBrush(Sprite* picture, Vec2 at) {
    if (!picture || !ready("renderBrush")) return;
    // The point already belongs to the layer, so unlike in stamp() no corner is subtracted. The
    // caller's own sprite is moved and flipped.
    picture->setPosition(at.x, graphics_board_size().height - at.y);
    picture->setFlip(false, true);
    paint(picture);
}

// --- the whole paint layer ---

void GraphicsBoard::ClearRenderTexture() {
    if (!ready("ClearRenderTexture")) return;
    render_texture_->clear({0, 0, 0, 0});
    mix();
}

void GraphicsBoard::ClearRenderTextureSlowly(float seconds) {
    if (!render_texture_) return;
    clearProgress = 1;
    clearDuration = seconds;
    every(0, "ClearRenderScheduleCallback", [this](float dt) { fade(dt); });
}

void GraphicsBoard::fade(float dt) {
    // A duration of zero or less finishes the fade in its first tick.
    clearProgress = clearDuration > 0 ? clearProgress - dt / clearDuration : 0;
    const float left = std::clamp(clearProgress, 0.0f, 1.0f);
    // Each veil scales what the former ones left, so the paint goes faster than the clock: steps
    // at 0.75 and 0.5 leave 0.375. The last veil has alpha 0 and empties the layer.
    paint(Veil::create(graphics_board_size(), {0, 0, 0, static_cast<uint8_t>(left * 255)}));
    if (clearProgress <= 0) unschedule("ClearRenderScheduleCallback");
}

// Replaces the paint, not the picture. The sprite is expected to be laid out like a picture file,
// as those from snapshot() are.
void GraphicsBoard::ReplaceDisplay(Sprite* picture) {
    if (!picture || !ready("ReplaceDisplay")) return;
    render_texture_->clear({0, 0, 0, 0});
    drawTopDown(*render_texture_, picture->frame());
    mix();
}

void GraphicsBoard::CopyFrom(GraphicsBoard* other) {
    if (!other || !other->ready("CopyFrom")) return;
    if (!native_sprite_) {
        // Starts from the stored original frame, since the other board's visible sprite shows
        // picture and paint already mixed.
        native_sprite_ = Sprite::create(other->picture_);
        addChild(native_sprite_);
    }
    setPicture(other->picture_);
    setAnchorPoint(other->anchor());
    const Sprite& brush = *other->graphics_sprite_;
    // A brush that is already here takes over the shape only and keeps its colour and blend; a new
    // one starts white.
    if (graphics_sprite_)
        graphics_sprite_->setFrame(brush.frame());
    else
        SetBrush(Sprite::create(brush.frame()), Color::white());
    drawTopDown(*render_texture_, SpriteFrame::create(other->render_texture_->texture()));
    // Takes over the mode and does the mixing that makes the copied paint visible.
    SetShader(other->boardMode);
}

// Draws into a target of its own, so later strokes do not alter the snapshot. Null while picture
// or brush is lacking.
Sprite* GraphicsBoard::snapshot() {
    if (!ready("snapshot")) return nullptr;
    RenderTarget* copy = RenderTarget::create(graphics_board_size(), 1);
    drawTopDown(*copy, SpriteFrame::create(render_texture_->texture()));
    return Sprite::create(SpriteFrame::create(copy->texture()));
}

void GraphicsBoard::SaveBlendTex() {
    if (!ready("SaveBlendTex")) return;
    RenderTarget* upright = RenderTarget::create(graphics_board_size(), 1);
    Sprite* paint = Sprite::create(SpriteFrame::create(render_texture_->texture()));
    paint->setPosition(middle(graphics_board_size()));
    // Drawn without the flip of drawTopDown(), so this target does not have its rows from the top
    // as the layers do.
    upright->draw(paint);
    upright->save("cc.png");
}
