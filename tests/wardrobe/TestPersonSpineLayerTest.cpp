// The viewer steps through all suits that it promises, both ways round.
#include "wardrobe/TestPersonSpineLayer.h"

#include "GameTest.h"
#include "base/Log.h"

TEST_F(GameTest, TheModelWearsEverySuitOfTheViewer) {
    eng::Director::replace(eng::Scene::create());
    run(0.05f);
    Form* viewer = UIFactory::show(WINDOW_ID::TestPersonSpineLayer);
    ASSERT_NE(viewer, nullptr);
    eng::Director::running()->addChild(viewer);
    // Taken once the window is up, so warnings from opening it do not count.
    const int warnings = eng::warningCount();
    // One button gets all its 37 taps before the other starts; the warnings are compared after the
    // 74th tap, so a failure does not tell which suit caused it.
    for (const char* button : {"Btn_change_r", "Btn_change_a"})
        for (int i = 0; i < 37; ++i) tap(viewer->descendant(button));
    EXPECT_EQ(eng::warningCount(), warnings) << "a suit lacks something";
    tap(viewer->descendant("Btn_close"));
    EXPECT_EQ(UIManager::findForm(WINDOW_ID::TestPersonSpineLayer), nullptr);
}
