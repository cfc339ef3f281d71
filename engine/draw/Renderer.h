#pragma once
// Draws a tree of nodes. It gathers quads of one texture and blend into one call and places them on the processor, so
// that thousands of small pictures cost little. Units are those of the node that draws.
#include <cstdint>
#include <memory>
#include <span>
#include <string>

#include "base/Geometry.h"

namespace eng {

class Node;
class SpriteFrame;
class Texture;
struct TextStyle;

struct Vertex {
    Vec2 at;
    Vec2 uv;  ///< 0…1, y down as in the picture
    Color color;
};

/// Colours are premultiplied with their alpha.
struct Blend {
    enum Factor : uint8_t { zero, one, sourceAlpha, oneMinusSourceAlpha };
    Factor source = one, target = oneMinusSourceAlpha;
    bool operator==(const Blend&) const = default;
    static constexpr Blend normal() { return {}; }
    static constexpr Blend add() { return {one, one}; }
};

class Renderer {
  public:
    static Renderer& get();

    // --- for Node::visit ---
    /// Goes into a node: its placing joins the parents', its opacity too where it cascades.
    void enter(const Node& node);
    void leave();
    const Affine& placing() const;  ///< of the node being drawn, on the surface
    uint8_t opacity() const;        ///< its own, with what reaches it from above

    // --- for Node::draw ---
    void picture(const SpriteFrame& frame, Rect to, Color tint = {}, bool flipX = false, bool flipY = false);
    /// Keeps the borders (left, bottom, right, top, in units of the picture) unstretched.
    void nine(const SpriteFrame& frame, const float (&borders)[4], Rect to, Color tint = {});
    /// Lines aligned as the style says, as a block in the middle of the box's height.
    void text(const std::string& text, const TextStyle& style, Rect box, Color color);
    void fill(Rect to, Color color);
    void disc(Vec2 middle, float radius, Color color);
    void triangles(Texture* texture, std::span<const Vertex> points, std::span<const uint16_t> corners);
    void setBlend(Blend blend);  ///< until the node is left
    /// The node and all below it lose their colours, until it is left: buttons that are switched off.
    void setGrey(bool on);

    // --- clipping and masks; they nest and follow every placing ---
    void pushClip(Rect inNode);
    void popClip();
    void beginMask(float threshold = 0);  ///< what is drawn now is the mask: where its alpha is above the threshold
    void useMask();                       ///< what is drawn now shows only there
    void endMask();

    // --- surfaces ---
    /// Has the pictures of a branch drawn before it is shown in its full size. It may be hidden, or in no scene.
    void drawAhead(Node* branch);
    /// Begins with a picture while there is no window yet, for that many pixels a unit.
    void drawEarly(const std::string& picture, float density);
    /// Draws the running scene onto this part of the host's window, in pixels from its lower-left corner.
    void drawScene(Rect pixels);
    /// The running scene as a PNG, drawn now, at this many pixels a unit.
    bool saveScene(const std::string& file, float scale = 1);
    /// Draws a branch into the bound frame buffer; `RenderTarget` calls it.
    void drawBranch(Node& branch, Size size, int pixelsWide, int pixelsHigh);

    // --- the graphics card ---
    /// For hosts, before they make their window: asks SDL for OpenGL ES 2 with a stencil.
    static void wantContext();
    /// Uses the current context, else makes one without a screen; false when there is none (everything then works
    /// without pictures).
    static bool available();
    /// The system took the context away and gave a new one: all pictures are made again when they are next shown.
    void contextLost();
    int drawingCalls() const;  ///< of the last picture: few when its pictures share pages
    int contexts() const;      ///< how many were lost
    float density() const;     ///< pixels a unit of the host's window, 1 without one
    bool showsWindow() const;  ///< the host draws frames
    void forgetLetters();      ///< those that were not shown for some time

  private:
    void tidy();
    Renderer();
    ~Renderer();
    struct State;
    std::unique_ptr<State> state_;
};

}  // namespace eng
