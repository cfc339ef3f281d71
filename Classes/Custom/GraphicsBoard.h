#pragma once
// A picture to paint on with a brush and to rub the paint off again. The paint is a layer of its own; a shader mixes it
// with the picture. Points are those of the board's parent.
#include <deque>
#include <string>

#include "draw/RenderTarget.h"
#include "draw/Shader.h"
#include "draw/Sprite.h"

/// How picture and paint are mixed.
enum class EGraphicsBoardMode : int {
    none = -1,
    color = 0,             ///< paint covers the picture
    colorWithPalette = 1,  ///< paint dyes it
    colorWithStencil = 2,  ///< only the paint within its outline
    stencil = 3,           ///< the picture shows where it is painted on
    eraserWithPalette = 4  ///< and goes there
};

class GraphicsBoard : public eng::Node {
  public:
    static GraphicsBoard* Create() { return eng::make<GraphicsBoard>(); }  ///< empty, for `CopyFrom`
    /// A black rectangle of that size.
    static GraphicsBoard* Create(eng::Rect area, const std::string& brush, eng::Color color);
    static GraphicsBoard* Create(const std::string& picture, const std::string& brush, EGraphicsBoardMode mode,
                                 eng::Color color, bool = false);
    bool InitWithFile(eng::Rect area, const std::string& brush, eng::Color color);
    bool InitWithFile(const std::string& picture, const std::string& brush, EGraphicsBoardMode mode, eng::Color color,
                      bool = false);
    bool InitWithFile(eng::Sprite* picture, eng::Sprite* brush, EGraphicsBoardMode mode, eng::Color color,
                      bool = false);

    // --- tools; null keeps the brush and changes the rest ---
    void SetBrush(eng::Sprite* brush, eng::Color color);
    /// `fill`: everything is painted first, so that rubbing uncovers.
    void SetEraser(eng::Sprite* brush, bool fill);
    void SetShader(EGraphicsBoardMode mode);

    // --- painting ---
    void BrushClick(eng::Vec2 at);
    void BrushMove(eng::Vec2 from, eng::Vec2 to);
    /// Long strokes are drawn over several frames, 200 points in each.
    void BrushMoveIntelligent(eng::Vec2 from, eng::Vec2 to);
    bool IsBrushIntelligentDone() const { return pendingStrokes.empty(); }
    void renderBrush(eng::Sprite* picture, eng::Vec2 at);  ///< one picture, at a point of the paint layer

    // --- the whole paint layer ---
    void ClearRenderTexture();
    void ClearRenderTextureSlowly(float seconds);
    void ReplaceDisplay(eng::Sprite* picture);
    void CopyFrom(GraphicsBoard* other);
    void SaveBlendTex();  ///< "cc.png" in the writable folder
    /// A copy of the paint, the right way up.
    eng::Sprite* snapshot();

    void setAnchorPoint(eng::Vec2 anchor);  ///< the picture's too
    void listenBackToForeground() { SetShader(boardMode); }

    eng::Sprite* native_sprite() const { return native_sprite_; }      ///< the shown picture
    eng::Sprite* graphics_sprite() const { return graphics_sprite_; }  ///< the brush
    eng::RenderTarget* render_texture() const { return render_texture_; }
    eng::Size graphics_board_size() const;

  private:
    struct Stroke {
        eng::Vec2 from, to;
    };
    bool ready(const char* what) const;
    void setPicture(eng::SpriteFrame* picture);
    eng::Sprite* stamp(eng::Vec2 at) const;
    void paint(eng::Node* branch);
    void mix();
    void fade(float dt);

    eng::Sprite* native_sprite_ = nullptr;
    eng::Hold<eng::Sprite> graphics_sprite_;
    eng::Hold<eng::RenderTarget> render_texture_;        // the paint, its rows from the top as a picture file has them
    eng::Hold<eng::SpriteFrame> picture_;                // as it was given
    eng::Hold<eng::RenderTarget> pictureLayer_, mixed_;  // the same, and what is shown
    eng::Hold<eng::Shader> shader_;
    std::deque<Stroke> pendingStrokes;
    float clearProgress = 1, clearDuration = 0.5f;
    EGraphicsBoardMode boardMode = EGraphicsBoardMode::none;
};
