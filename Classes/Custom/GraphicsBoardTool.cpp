/*
 * Keeps a stack of paint copies for one board: PushRender() adds the present state, PopRender()
 * puts the newest back and drops it.
 */
#include "Custom/GraphicsBoardTool.h"

bool GraphicsBoardTool::Init(GraphicsBoard* board) {
    render_sprites_.clear();
    graphicsBoard = board;
    return true;
}

void GraphicsBoardTool::PushRender() {
    if (eng::Sprite* paint = graphicsBoard ? graphicsBoard->snapshot() : nullptr) render_sprites_.push_back(paint);
}

void GraphicsBoardTool::PopRender() {
    if (render_sprites_.empty() || !graphicsBoard) return;
    graphicsBoard->ReplaceDisplay(render_sprites_.back());
    render_sprites_.pop_back();
}

void GraphicsBoardTool::ClearRenders(bool clearBoard) {
    render_sprites_.clear();
    // The test for a paint layer spares an empty board the warning ClearRenderTexture() would log.
    if (clearBoard && graphicsBoard && graphicsBoard->render_texture()) graphicsBoard->ClearRenderTexture();
}
