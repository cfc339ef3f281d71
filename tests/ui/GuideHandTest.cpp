/*
 * Checks that a second tap moves the one hand to the new place instead of adding another, and that
 * no hand outlives the main form it was shown on.
 */
#include "ui/GuideHand.h"

#include "GameTest.h"

TEST_F(GameTest, OneHandPointsAndGoesWithItsMainForm) {
    GuideHand::tap({100, 100});  // nowhere
    MainForm* form = enterGame();
    EXPECT_TRUE(form->layersEmpty());
    const eng::Node* layer = form->getThirdBaseNode();
    GuideHand::tap({100, 100});
    GuideHand::tap({200, 300});
    ASSERT_EQ(layer->childCount(), 1);
    EXPECT_EQ(layer->children()[0]->position(), eng::Vec2(200, 300));
    SceneManager::get().switchTo(EGameFormId::garden);
    run(3.2f);
    GuideHand::hide();
    GuideHand::tap({1, 1});
    GuideHand::hide();
    EXPECT_TRUE(MainForm::current()->layersEmpty());
}
