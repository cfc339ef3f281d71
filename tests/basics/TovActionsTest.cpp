// Ready-made movements end where they should.
#include "basics/TovActions.h"

#include "basics/TovTips.h"
#include "engine/EngineTest.h"
#include "ui/Widgets.h"

using namespace eng;
using tov::TovActions;

namespace {

using TovActionsTest = EngineTest;

TEST_F(TovActionsTest, EndsAtItsLooks) {
    Node* node = added<>();
    int told = 0;
    const auto tell = [&] { ++told; };

    TovActions::NodeElasticAppear(node, tell, 0.2f);
    // The delay is just over, so the node has to be small still. The next run goes past the end of
    // the movement.
    run(0.2f);
    EXPECT_LT(node->scale(), 0.3f);
    run(0.75f);
    EXPECT_FLOAT_EQ(node->scale(), 1);
    TovActions::NodeElasticDisAppear(node, {}, 0);
    run(0.45f);
    EXPECT_FLOAT_EQ(node->scale(), 0);
    EXPECT_TRUE(node->visible());

    // A scale other than 1 shows that the button returns to the size it had, not to full size.
    node->setScale(0.5f);
    TovActions::ButtonActionyuan(node);
    run(0.35f);
    EXPECT_FLOAT_EQ(node->scale(), 0.5f);
    TovActions::BulgeNodeReverse(node, 0.2f, 1, act::call(tell));
    run(0.45f);
    EXPECT_FLOAT_EQ(node->scale(), 0.2f);
    // One call came from the first appearance and one from BulgeNodeReverse, which takes it as an
    // action.
    EXPECT_EQ(told, 2);

    TovActions::NodeIn(node, {-100, 0}, {50, 0}, 0.1f);
    run(0.65f);
    EXPECT_EQ(node->position(), Vec2(50, 0));
    TovActions::JeteNode3(node, 30, 0.2f, false, 0);
    run(0.45f);
    EXPECT_NEAR(node->y(), 0, 0.01f);
    // A missing node has to be accepted without a crash.
    TovActions::FadeOutNode(nullptr, 1);

    ImageView* hand = tov::TovTips::ShowHandTips(tov::TovTips::right, 100);
    scene()->addChild(hand);
    run(0.2f);
    // The hand swings out by 100 and back within 0.4 seconds; the wide tolerance allows for where
    // a frame falls.
    EXPECT_NEAR(hand->x(), 100, 9);
    run(0.2f);
    EXPECT_NEAR(hand->x(), 0, 9);
    hand->removeFromParent();
    run(0.02f);
    Texture::removeUnused();
}

}  // namespace
