/*
 * Stacks GraphicsBoards as children and passes brush and eraser on to the newest. The vector holds
 * plain pointers to those children, so a board has to leave the vector and the parent together.
 * Points are shifted by position() on the way, because a board expects them in the coordinates of
 * this node.
 */
#include "Custom/OverlayGraphicsBoard.h"

using namespace eng;

OverlayGraphicsBoard* OverlayGraphicsBoard::Create(const std::string& picture, const std::string& brush, Color color,
                                                   bool) {
    auto* boards = make<OverlayGraphicsBoard>();
    return boards->Init(picture, brush, color) ? boards : nullptr;
}

bool OverlayGraphicsBoard::Init(const std::string& picture, const std::string& brush, Color color, bool) {
    return ChangeGraphicsBoard(picture, brush, color) != nullptr;
}

// Lets null pass through, which is how a board that could not be created makes Init() return
// false.
GraphicsBoard* OverlayGraphicsBoard::add(GraphicsBoard* board) {
    if (!board) return nullptr;
    board->setAnchorPoint(anchor());
    addChild(board);
    graphicsBoards.push_back(board);
    return board;
}

GraphicsBoard* OverlayGraphicsBoard::ChangeGraphicsBoard(const std::string& picture, const std::string& brush,
                                                         Color color, bool) {
    GraphicsBoard* board = add(GraphicsBoard::Create(picture, brush, EGraphicsBoardMode::stencil, color));
    // After a failure the former layer is still the newest, so its picture's name stays too.
    if (board) currentNative = picture;
    return board;
}

GraphicsBoard* OverlayGraphicsBoard::ChangeGraphicsBoardNull() { return add(GraphicsBoard::Create()); }

void OverlayGraphicsBoard::ClearGraphicsBoards() {
    for (GraphicsBoard* board : graphicsBoards) board->removeFromParent();
    graphicsBoards.clear();
    currentNative.clear();
}

void OverlayGraphicsBoard::ClearGraphicsBoardsSlowly() {
    for (GraphicsBoard* board : graphicsBoards) board->ClearRenderTextureSlowly(1.2f);
    // A tenth of a second longer than the fade, which gives its last tick time to run before the
    // boards go.
    after(1.3f, "ClearGraphicsBoards", [this] { ClearGraphicsBoards(); });
}

void OverlayGraphicsBoard::CopyFrom(OverlayGraphicsBoard* other) {
    // Copying from itself would clear the very layers it is about to read.
    if (!other || other == this) return;
    ClearGraphicsBoards();
    for (GraphicsBoard* board : other->graphicsBoards) ChangeGraphicsBoardNull()->CopyFrom(board);
    // Each board took over its source's anchor in CopyFrom(), so this node's own is set again.
    setAnchorPoint(anchor());
    currentNative = other->currentNative;
}

void OverlayGraphicsBoard::setAnchorPoint(Vec2 anchor) {
    setAnchor(anchor);
    for (GraphicsBoard* board : graphicsBoards) board->setAnchorPoint(anchor);
}

void OverlayGraphicsBoard::BrushClick(Vec2 at) {
    if (GraphicsBoard* board = getLatestGraphicsBoard()) board->BrushClick(at - position());
}

void OverlayGraphicsBoard::BrushMove(Vec2 from, Vec2 to) {
    if (GraphicsBoard* board = getLatestGraphicsBoard()) board->BrushMove(from - position(), to - position());
}

void OverlayGraphicsBoard::EraserMove(Vec2 from, Vec2 to) {
    // Stops at one layer; with none at all, BrushMove() does nothing.
    for (; graphicsBoards.size() > 1; graphicsBoards.erase(graphicsBoards.begin()))
        graphicsBoards.front()->removeFromParent();
    BrushMove(from, to);
}

void OverlayGraphicsBoard::SetBrush(Sprite* brush, Color color) {
    if (GraphicsBoard* board = getLatestGraphicsBoard()) board->SetBrush(brush, color);
}

void OverlayGraphicsBoard::SetEraser(Sprite* brush, bool fill) {
    if (GraphicsBoard* board = getLatestGraphicsBoard()) board->SetEraser(brush, fill);
}
