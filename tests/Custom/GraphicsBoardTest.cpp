// Painting on a picture, seen through the pixels that the player would see.
#include "Custom/GraphicsBoard.h"

#include <SDL.h>

#include "Custom/GraphicsBoardTool.h"
#include "Custom/OverlayGraphicsBoard.h"
#include "draw/RenderTarget.h"
#include "engine/EngineTest.h"

using namespace eng;

namespace {

// The last one is transparent black, which is what a pixel holds where nothing was drawn.
constexpr Color red{255, 0, 0}, white{255, 255, 255}, nothing{0, 0, 0, 0};

/// One colour, for pictures and brushes.
Sprite* plain(Size size, Color color) {
    RenderTarget* target = RenderTarget::create(size, 1);
    target->clear(color);
    return Sprite::create(SpriteFrame::create(target->texture()));
}

class GraphicsBoardTest : public EngineTest {
  protected:
    // The tests read pixels back, so without a renderer they are skipped instead of failing.
    void SetUp() override {
        if (!Renderer::available()) GTEST_SKIP() << "nothing can be drawn here";
    }
    // Paint is red while picture and brush are white, so a pixel tells by its colour which of them
    // it came from.
    static GraphicsBoard* board(EGraphicsBoardMode mode) {
        GraphicsBoard* made = GraphicsBoard::Create();
        made->InitWithFile(plain({100, 60}, white), plain({10, 10}, white), mode, red);
        scene()->addChild(made);
        return made;
    }
    /// What the board shows at this point, counted from its lower left.
    static Color seen(Node* board, int x, int y) {
        RenderTarget* screen = RenderTarget::create({100, 60}, 1);
        screen->draw(board);
        SDL_Surface* pixels = screen->read();
        // Rows in the surface run from the top, so y is turned round: (20, 50) is read from row 9,
        // at byte 80 of it. The pitch is used because a row may be longer than its 400 bytes of
        // pixels.
        const auto* at = static_cast<const uint8_t*>(pixels->pixels) + (59 - y) * pixels->pitch + x * 4;
        // The bytes are copied out before the surface that owns them is freed.
        const Color color{at[0], at[1], at[2], at[3]};
        SDL_FreeSurface(pixels);
        return color;
    }
};

TEST_F(GraphicsBoardTest, MixesPaintAndPicture) {
    // `painted` is expected under the brush, `bare` where no brush came and again everywhere
    // looked at after clearing.
    const struct {
        EGraphicsBoardMode mode;
        Color painted, bare;
    } cases[] = {{EGraphicsBoardMode::color, red, white},
                 {EGraphicsBoardMode::colorWithPalette, red, white},
                 {EGraphicsBoardMode::colorWithStencil, red, nothing},
                 {EGraphicsBoardMode::stencil, white, nothing},
                 {EGraphicsBoardMode::eraserWithPalette, nothing, white}};
    for (const auto& one : cases) {
        SCOPED_TRACE(static_cast<int>(one.mode));
        GraphicsBoard* b = board(one.mode);
        b->BrushClick({20, 50});
        EXPECT_EQ(seen(b, 20, 50), one.painted);
        // A picture of 60 rows that was drawn upside down would show the paint of y = 50 near y =
        // 10, so this point has to stay bare.
        EXPECT_EQ(seen(b, 20, 10), one.bare) << "upside down";
        b->ClearRenderTexture();
        EXPECT_EQ(seen(b, 20, 50), one.bare);
    }
}

TEST_F(GraphicsBoardTest, PaintsErasesRemembersAndFades) {
    GraphicsBoard* b = board(EGraphicsBoardMode::color);
    b->BrushMove({10, 30}, {10, 31});
    EXPECT_EQ(seen(b, 10, 30), white) << "too short a way";
    Hold<GraphicsBoardTool> tool = GraphicsBoardTool::Create(b);
    b->BrushMove({10, 30}, {90, 30});
    EXPECT_EQ(seen(b, 50, 30), red);
    EXPECT_EQ(seen(b, 50, 45), white);
    // Keeps the red stroke as it is before the eraser cuts into it; PopRender below must bring
    // back exactly this and leave the tool's list empty.
    tool->PushRender();
    b->SetEraser(plain({10, 10}, white), false);
    b->BrushClick({50, 30});
    EXPECT_EQ(seen(b, 50, 30), white);
    // The eraser is 10 wide, so a click at 50 does not reach 70.
    EXPECT_EQ(seen(b, 70, 30), red);
    tool->PopRender();
    EXPECT_EQ(seen(b, 50, 30), red);
    EXPECT_TRUE(tool->render_sprites().empty());

    GraphicsBoard* copy = GraphicsBoard::Create();
    scene()->addChild(copy);
    copy->CopyFrom(b);
    EXPECT_EQ(seen(copy, 50, 30), red);
    EXPECT_EQ(seen(copy, 50, 45), white);

    // The fade takes half a second: after 0.1 s some paint is left, after 0.6 s in all the white
    // picture is back.
    b->ClearRenderTextureSlowly(0.5f);
    run(0.1f);
    EXPECT_NE(seen(b, 50, 30), white);
    run(0.5f);
    EXPECT_EQ(seen(b, 50, 30), white);
}

TEST_F(GraphicsBoardTest, SpreadsLongStrokesOverFrames) {
    GraphicsBoard* b = board(EGraphicsBoardMode::color);
    // The stroke is 450 long and x = 40 lies 440 along it, so paint may arrive there with the last
    // part only, which takes three frames.
    b->BrushMoveIntelligent({-400, 30}, {50, 30});
    for (int left = 3; left > 0; --left) {
        EXPECT_FALSE(b->IsBrushIntelligentDone());
        EXPECT_EQ(seen(b, 40, 30), white) << left;
        frame();
    }
    EXPECT_TRUE(b->IsBrushIntelligentDone());
    EXPECT_EQ(seen(b, 40, 30), red);
}

TEST_F(GraphicsBoardTest, StacksLayers) {
    auto* boards = OverlayGraphicsBoard::Create("res/pic/ui/coin.png", "res/pic/ui/dot.png", red);
    scene()->addChild(boards);
    boards->ChangeGraphicsBoard("res/pic/ui/gem.png", "res/pic/ui/dot.png", red);
    EXPECT_TRUE(boards->IsCurrentNative("res/pic/ui/gem.png"));
    EXPECT_EQ(boards->childCount(), 2);
    boards->setPosition(50, 30);
    boards->setAnchorPoint({0.5f, 0.5f});
    // The boards are moved by their middle to (50, 30), so that is the point to look at and to
    // click.
    EXPECT_EQ(seen(boards, 50, 30), nothing) << "its picture shows where it is painted on";
    boards->BrushClick({50, 30});
    EXPECT_NE(seen(boards, 50, 30), nothing);
    auto* copy = OverlayGraphicsBoard::Create("res/pic/ui/coin.png", "res/pic/ui/dot.png", red);
    scene()->addChild(copy);
    copy->CopyFrom(boards);
    EXPECT_EQ(copy->childCount(), 2);
    boards->EraserMove({0, 0}, {20, 20});
    EXPECT_EQ(boards->childCount(), 1);
    boards->ClearGraphicsBoardsSlowly();
    run(1.4f);
    EXPECT_EQ(boards->childCount(), 0);
    EXPECT_FALSE(boards->IsCurrentNative("res/pic/ui/gem.png"));
    // With no layer left a click has nothing to paint on; the test only asks that the game
    // survives it.
    boards->BrushClick({1, 1});
    copy->removeFromParent();
    frame();
    Texture::removeUnused();
}

}  // namespace
