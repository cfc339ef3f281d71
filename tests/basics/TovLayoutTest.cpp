/*
 * Fills screens from narrow to very wide with one picture and its copies, then sweeps over their
 * bounds from left to right to find gaps. The design size belongs to the whole program, so it is
 * set back at the end.
 */
#include "basics/TovLayout.h"

#include <gtest/gtest.h>

#include <algorithm>

#include "scene/Director.h"
#include "ui/Widgets.h"

using namespace eng;

TEST(TovLayout, APictureFillsEveryScreen) {
    for (const Size screen :
         {Size{640, 960}, {640, 1422}, {640, 1680}, {720, 960}, {864, 960}, {1536, 960}, {3400, 960}}) {
        SCOPED_TRACE(testing::Message() << screen.width << " x " << screen.height);
        Director::setDesignSize(screen);
        Node* root = Node::create();
        ImageView* picture = ImageView::create();
        picture->setFrame(SpriteFrame::get("res/pic/land/scene_1001.png"));
        picture->setPosition(screen.width / 2, screen.height / 2);
        root->addChild(picture);
        // A second call must not add copies to those of the first.
        for (int again = 0; again < 2; ++again) TovLayout::fillScreen(picture);

        std::vector<Rect> parts{picture->worldBounds()};
        for (Node* copy : picture->children()) parts.push_back(copy->worldBounds());
        // Sorted by the left edge, each part has to begin no further right than the one before
        // ended.
        std::ranges::sort(parts, {}, &Rect::x);
        float covered = 0;
        for (const Rect& part : parts) {
            EXPECT_LE(part.x, covered);
            EXPECT_LE(part.y, 0);
            EXPECT_GE(part.y + part.height, screen.height - 0.01f);
            EXPECT_NEAR(part.width / part.height, 720.0f / 1400, 0.001f) << "stretched";
            covered = part.x + part.width;
        }
        EXPECT_GE(covered, screen.width);
        // A width of 1536 gives 2 after rounding down, so five parts at most.
        EXPECT_LE(parts.size(), 1 + 2 * static_cast<std::size_t>(screen.width / 720 + 0.5f)) << "more than is seen";
    }
    Director::setDesignSize({640, 960});
}
