// The way through the scenes, and what the app's life does to them.
#include "GameTest.h"
#include "app/GameApp.h"
#include "minigames/MiniGTools.h"
#include "minigames/MiniGameVisit.h"
#include "player/PlayerNotices.h"
#include "ui/RoomForm.h"
#include "ui/frame/TimeManager.h"

using W = WINDOW_ID;

namespace {

// Drives the scene manager through whole trips, from the first screen over home and loading into
// the dress room and back, and through pauses that fall at awkward moments. A test asks for a
// scene or a room, lets some time run, and then looks at which forms exist and which scene is
// current. The clock of the game scene and the reward of a minigame are checked along the same
// trips. The scene manager, the player and the window openers are shared state, so the order of
// the calls matters.
class SceneManagerTest : public GameTest {};

TEST_F(SceneManagerTest, LeadsFromTheFirstScreenIntoTheGameAndHomeAgain) {
    for (const int edition : {1, 2, 3, 4, 5, 6}) {
        SCOPED_TRACE(edition);
        // Each edition starts from nothing: the running scene is ended and the scene id cleared,
        // because the round before left the game at home.
        Edition::versionType = edition;
        eng::Director::end();
        scenes().curSceneId = ESceneID::none;
        scenes().onStartGame();
        run(0.1f);
        EXPECT_EQ(UIManager::findForm(W::ShapForm) != nullptr, Edition::isChannel());
        run(3.6f);
        Form* home = UIManager::findForm(W::HomeForm);
        ASSERT_TRUE(home && scenes().curSceneId == ESceneID::home);

        tap(home->descendant("startNode"));
        run(2.5f);
        ASSERT_EQ(scenes().curSceneId, ESceneID::load);
        run(3);
        ASSERT_TRUE(scenes().inGameScene());
        EXPECT_NE(UIManager::findForm(W::DressForm), nullptr);

        scenes().switchTo(EGameFormId::garden);
        run(0.05f);
        EXPECT_EQ(UIManager::findForm(W::DressForm), nullptr);
        EXPECT_NE(UIManager::findForm(W::LoadForm), nullptr);
        scenes().switchTo(EGameFormId::dressRoom);  // too late: the loading form is up, but it reads the last wish
        run(3.1f);
        EXPECT_NE(UIManager::findForm(W::DressForm), nullptr);

        back();
        run(3.1f);
        EXPECT_EQ(scenes().curSceneId, ESceneID::home);
        EXPECT_EQ(UIManager::findForm(W::DressForm), nullptr);
    }
}

TEST_F(SceneManagerTest, ARefusedDressRoomLeavesTheOldSceneAndNoClock) {
    scenes().onStatusChanged(ESceneID::home);
    run(0.05f);
    // An opener that answers null makes the dress room fail, and the whole game scene with it.
    // Home stays on the screen, no time manager is left behind, and a later switch of rooms
    // doesn't even bring up the loading form.
    UIFactory::standIn(W::DressForm, {[](std::initializer_list<int>) -> Form* { return nullptr; }});
    scenes().onStatusChanged(ESceneID::game);
    run(0.05f);
    EXPECT_EQ(eng::Director::running()->name(), "HomeScene");
    EXPECT_FALSE(scenes().inGameScene());
    EXPECT_EQ(scenes().getTimeManager(), nullptr);
    scenes().switchTo(EGameFormId::garden);
    EXPECT_EQ(UIManager::findForm(W::LoadForm), nullptr);
}

TEST_F(SceneManagerTest, APauseEndsWithItsScene) {
    int newDays = 0;
    eng::Hold<eng::Node> observer = eng::Node::create();
    observer->observe(Notice_New_Day, [&](const std::string&) { ++newDays; });

    enterGame();
    scenes().onGamePauseCall();
    scenes().onStatusChanged(ESceneID::home);  // before the game was told that it is back
    run(0.05f);
    // This resume finds no game scene, and the next one finds a new scene that was never paused.
    // Neither may take the old pause for time away or begin a new day.
    scenes().onGameResumeCall();
    enterGame();
    scenes().onGameResumeCall();
    run(2.5f);
    EXPECT_EQ(newDays, 0);
    EXPECT_EQ(scenes().getTimeManager()->boxTimeUpdateNum, 52) << "the new clock ticks";

    scenes().onGamePauseCall();
    run(3);
    EXPECT_EQ(scenes().getTimeManager()->boxTimeUpdateNum, 52) << "and stands still in the background";
    scenes().onGameResumeCall();
    // The resume adds the three seconds in the background at once, so 52 becomes 55 without
    // another frame.
    EXPECT_EQ(scenes().getTimeManager()->boxTimeUpdateNum, 55);
}

TEST_F(SceneManagerTest, TheWayBackToTheScreenLosesNothing) {
    enterGame();
    run(1.1f);
    GameApp app;
    app.background();
    eng::Clock::move(600);
    app.foreground();
    scenes().switchTo(EGameFormId::garden);  // before the clock was told
    run(0.1f);
    EXPECT_GE(TimeManager::playedToday(), 600);
    run(3.1f);
    // 1.1 seconds before, 600 away and 3.2 afterwards make 604.3, so 603 leaves room for a second
    // that hasn't ticked yet.
    EXPECT_GE(TimeManager::playedToday(), 603);
}

/// Stands in for the choice of gift boxes.
struct PlainBox : Form {
    static constexpr W ID = W::BoxSelectForm;
    PlainBox() : Form(ID) {}
};

TEST_F(SceneManagerTest, AWonMinigameIsRewardedWhereItWasEntered) {
    const UIFactory::Opener before = standIn<PlainBox>();
    // One visit on top of the current scene. Only result 1 is announced as a win, and the result
    // is handed back twice, so a reward paid for each return would show as more than the 50 coins
    // expected below.
    const auto play = [](int result) {
        eng::Director::push(eng::Scene::create());
        run(1);
        MiniGTools::getInstance().SetResultCallback(MiniGameVisit::onMinigameResult);
        if (result == 1) MiniGameVisit::win();
        MiniGTools::getInstance().returnGameMainScene(result);
        MiniGTools::getInstance().returnGameMainScene(result);  // in the same frame
        run(0.2f);
    };
    const int coins = Player::get().getPlayerJb();
    scenes().onStatusChanged(ESceneID::home);
    run(0.1f);
    play(0);
    EXPECT_EQ(Player::get().getPlayerJb(), coins);
    play(1);
    EXPECT_EQ(Player::get().getPlayerJb(), coins + 50);

    standIn<PlainMainForm<W::DressForm, RoomForm>>();
    const auto enter = [] {
        enterGame();
        Player::get().setYinDaoRunning(false);  // nothing comes up by itself beside the guide
    };
    enter();
    play(2);
    EXPECT_EQ(UIManager::findForm(W::BoxSelectForm), nullptr);
    play(1);
    EXPECT_NE(UIManager::findForm(W::BoxSelectForm), nullptr);
    // Going home with the box still open closes its window, but not her claim to it.
    scenes().onStatusChanged(ESceneID::home);
    run(0.1f);
    EXPECT_EQ(UIManager::findForm(W::BoxSelectForm), nullptr);
    enter();
    run(0.2f);
    EXPECT_NE(UIManager::findForm(W::BoxSelectForm), nullptr)
        << "it waits until she has chosen, also for her next start";
    EXPECT_EQ(Player::get().getPlayerJb(), coins + 50);
    UIFactory::standIn(W::BoxSelectForm, before);
}

}  // namespace
