#pragma once
// Remembers how the paint of one drawing board looked, step by step, and brings it back.
#include <vector>

#include "Custom/GraphicsBoard.h"

class GraphicsBoardTool : public eng::Ref {
  public:
    static GraphicsBoardTool* Create(GraphicsBoard* board) { return eng::make<GraphicsBoardTool>(board); }
    bool init(GraphicsBoard* board) { return Init(board); }
    bool Init(GraphicsBoard* board);  ///< forgets everything and works for this board from now on

    void PushRender();
    void PopRender();
    void ClearRenders(bool clearBoard);
    const std::vector<eng::Hold<eng::Sprite>>& render_sprites() const { return render_sprites_; }

  private:
    eng::Hold<GraphicsBoard> graphicsBoard;
    std::vector<eng::Hold<eng::Sprite>> render_sprites_;  // the oldest first
};
