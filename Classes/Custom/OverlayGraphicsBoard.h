#pragma once
// Drawing boards on top of each other: each new picture gets a layer, the brush works on the newest one, and the eraser
// first drops all layers below it.
#include <string>
#include <vector>

#include "Custom/GraphicsBoard.h"

class OverlayGraphicsBoard : public eng::Node {
  public:
    static OverlayGraphicsBoard* Create(const std::string& picture, const std::string& brush, eng::Color color,
                                        bool = false);
    bool Init(const std::string& picture, const std::string& brush, eng::Color color, bool = false);
    GraphicsBoard* ChangeGraphicsBoard(const std::string& picture, const std::string& brush, eng::Color color,
                                       bool = false);
    GraphicsBoard* ChangeGraphicsBoardNull();  ///< an empty layer
    GraphicsBoard* getLatestGraphicsBoard() const { return graphicsBoards.empty() ? nullptr : graphicsBoards.back(); }

    void ClearGraphicsBoards();
    void ClearGraphicsBoardsSlowly();
    void CopyFrom(OverlayGraphicsBoard* other);
    /// The newest layer shows this file.
    bool IsCurrentNative(const std::string& picture) const { return picture == currentNative; }

    void setAnchorPoint(eng::Vec2 anchor);  ///< of all layers

    // --- on the newest layer; without one nothing happens. Points are those of the parent ---
    void BrushClick(eng::Vec2 at);
    void BrushMove(eng::Vec2 from, eng::Vec2 to);
    void EraserMove(eng::Vec2 from, eng::Vec2 to);
    void SetBrush(eng::Sprite* brush, eng::Color color);
    void SetEraser(eng::Sprite* brush, bool fill);

  private:
    GraphicsBoard* add(GraphicsBoard* board);

    std::vector<GraphicsBoard*> graphicsBoards;  // children, the oldest first
    std::string currentNative;
};
