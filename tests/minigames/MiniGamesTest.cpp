// The mini-games as a finger meets them: what is touched answers at once and is what one sees, a pause leaves no trace,
// and what ended stays ended.
#include <algorithm>
#include <cstdlib>

#include "GameTest.h"
#include "minigames/Box.h"
#include "minigames/Fish.h"
#include "minigames/MiniFindCatScene.h"
#include "minigames/MiniFishingScene.h"
#include "minigames/MiniGTools.h"
#include "minigames/MiniGame.h"
#include "minigames/MiniHitMouseScene.h"
#include "store/Files.h"
#include "ui/Widgets.h"

using namespace eng;

namespace {

// Lets the tests start a game directly, without the menu before it, and look at what is on the
// running scene.
class MiniGamesTest : public GameTest {
  protected:
    MiniGamesTest() {
        Files::addSearchPath("res");
        MiniGTools::getInstance().isSoundEnabledHook = [] { return true; };
    }
    void start(Scene* game) {
        // Replaces the running scene, so a test can start one game after another without piling
        // them up.
        Director::replace(game);
        run(0.05f);
    }
    static Node* screen() { return Director::running(); }
    static std::string digits(const char* label) { return screen()->find<DigitLabel>(label)->text(); }
    // A short tap: the finger goes down, one frame of a sixtieth of a second passes, and it goes
    // up. What is checked afterwards is therefore the answer of that very frame.
    static void touch(Vec2 at) {
        Director::touch(0, TouchPhase::began, at);
        Director::frame(1.0f / 60);
        Director::touch(0, TouchPhase::ended, at);
    }
    /// All nodes of a class below the running scene.
    template <class T>
    static std::vector<T*> all(Node* below = screen()) {
        // Goes down the whole tree, a parent before its children. `below` itself is not tested,
        // only what hangs under it. The pointers are good only until the game removes a node, so
        // tests ask again after time has passed.
        std::vector<T*> found;
        for (Node* child : below->children()) {
            if (auto* one = dynamic_cast<T*>(child)) found.push_back(one);
            for (T* deeper : all<T>(child)) found.push_back(deeper);
        }
        return found;
    }
};

TEST_F(MiniGamesTest, TimesAreShort) {
    const std::pair<int, const char*> times[] = {{0, "0:00"}, {9, "0:09"}, {59, "0:59"}, {60, "1:00"}, {125, "2:05"}};
    for (const auto& [seconds, text] : times) EXPECT_EQ(MiniGTools::intToTime(seconds), text);
}

TEST_F(MiniGamesTest, AVisitTellsOneResult) {
    const Form* below = enterGame();
    // Pushes the mini-games over the dress room, plays, leaves and gives back each result that was
    // told. A list and not a single number, so that a result told twice shows.
    const auto visit = [below](const std::function<void()>& play) {
        Director::push(MiniGame::loadMiniGame(true));
        std::vector<int> results;
        MiniGTools::getInstance().SetResultCallback([&](int result) { results.push_back(result); });
        run(3.6f);
        play();
        // The close button and the back key, both at once.
        const Vec2 close = screen()->descendant("Button_Close")->worldBounds().middle();
        // No frame passes between the touch and the back key, so both reach the scene before it
        // can go. Still only one result may come of it.
        Director::touch(0, TouchPhase::began, close);
        Director::touch(0, TouchPhase::ended, close);
        back();
        run(0.1f);
        EXPECT_EQ(UIManager::findForm(WINDOW_ID::DressForm), below) << "below it everything stands as it stood";
        return results;
    };
    EXPECT_EQ(visit([] {}), std::vector{2});
    // Picks a game, starts it, pauses with the back key and quits. Leaving the menu afterwards
    // adds no second result: the list holds the 0 of the game, where a visit without a game gives
    // 2.
    EXPECT_EQ(visit([] {
                  tap(screen()->descendant("Item_2"));
                  run(0.1f);
                  tap(screen()->descendant("Button_Start"));
                  run(1);
                  back();
                  run(1);
                  tap(screen()->descendant("Button_Quit"));
                  run(3.6f);
              }),
              std::vector{0});
}

TEST_F(MiniGamesTest, APauseStopsEverythingAndLeavesNoTrace) {
    // Two different volumes, neither of them 1: a pause that put back a fixed value or mixed up
    // the two would be seen.
    Audio::setMusicVolume(0.6f);
    Audio::setEffectVolume(0.4f);
    for (Scene* (*game)() :
         {MiniHitMouseScene::createScene, MiniFindCatScene::createScene, MiniFishingScene::createScene}) {
        start(game());
        run(5);
        back();
        EXPECT_EQ(Audio::musicVolume(), 0);
        // Only the fishing game has fish. In the others the list is empty and the check of the
        // position passes by itself.
        const std::vector<Fish*> fish = all<Fish>();
        const Vec2 before = fish.empty() ? Vec2() : fish.front()->position();
        run(2);
        EXPECT_TRUE(fish.empty() || fish.front()->position() == before);
        back();
        EXPECT_EQ(Audio::musicVolume(), 0.6f);
        EXPECT_EQ(Audio::effectVolume(), 0.4f);

        // Also when it is left or begun anew in the middle of it.
        run(0.6f);
        // Restarting from a pause has to bring back the volumes as resuming does, or the new game
        // would take the silence for the player's setting.
        back();
        run(1.2f);
        tap(screen()->descendant("Button_Restart"));
        run(3);
        EXPECT_EQ(Audio::musicVolume(), 0.6f);
        EXPECT_EQ(Audio::effectVolume(), 0.4f);
        EXPECT_TRUE(Audio::musicPlaying());
    }
    // The volumes outlive the scene, so they are put back for the next test.
    Audio::setMusicVolume(1);
    Audio::setEffectVolume(1);
}

TEST_F(MiniGamesTest, AMouseIsHitInTheFrameOfTheTouch) {
    start(MiniHitMouseScene::createScene());
    run(2.5f);
    // Looks every 0.02 seconds for a running mouse whose middle is within 50 of height 590, and
    // touches it there. The mice are gathered anew each time, as they come and go.
    for (int hits = 0; hits < 4;) {
        run(0.02f);
        for (Mouse* mouse : all<Mouse>()) {
            const bool running = mouse->getState() == MOUSESTATE::running;
            if (!running || std::abs(mouse->worldBounds().middle().y - 590) > 50) continue;
            touch(mouse->position());
            EXPECT_EQ(mouse->getState(), MOUSESTATE::hit);
            ++hits;
        }
    }
    run(2);
    EXPECT_EQ(digits("Label_Coin"), "4");
    for (Mouse* mouse : all<Mouse>()) EXPECT_EQ(mouse->getState(), MOUSESTATE::running) << "hit ones are gone";
}

TEST_F(MiniGamesTest, TheBoxThatIsSeenIsTheOneThatOpens) {
    start(MiniFindCatScene::createScene());
    run(2.6f);
    for (int level = 1; level <= 18; ++level) {
        run(6.5f);
        const std::vector<Box*> boxes = all<Box>();
        // Levels 1 to 5 have two boxes, 6 to 15 three, and 16 to 18 four.
        EXPECT_EQ(boxes.size(), level < 6 ? 2u : level < 16 ? 3u : 4u);
        for (Box* box : boxes) {
            if (box->getState() != BOXSTATE::cat) continue;
            // Near a corner of what is drawn of it.
            const Rect seen = box->worldBounds();
            // Odd levels touch 6 % in from one corner, even levels the same distance from the
            // opposite one, so a touch area that is shifted or too small fails on one of them.
            const float side = level % 2 ? 0.06f : 0.94f;
            touch({seen.x + seen.width * side, seen.y + seen.height * side});
            EXPECT_EQ(box->playing(), "found") << "level " << level;
        }
        // Just beside it there is nothing.
        run(2.05f);
    }
    EXPECT_EQ(digits("Label_Round"), "19");
    EXPECT_EQ(digits("Label_Coin"), "48");
}

TEST_F(MiniGamesTest, WhoReachesTheTargetHasWon) {
    // Opens up what the game keeps to itself, so a test can set the score and end the game without
    // playing it.
    struct Game : MiniHitMouseScene {
        static Scene* sceneOf(Game* game) { return sceneWith(game); }
        void end(int points) {
            score = points;
            showGameOverPanel();
        }
    };
    const int target = miniGameDatas[0].target;
    // The two scores around the border: one point short loses, the exact target wins.
    for (const int points : {target - 1, target}) {
        enterGame();
        // An empty scene for `start` to replace, so the entered game stays below it.
        Director::push(Scene::create());
        int result = -1;
        MiniGTools::getInstance().SetResultCallback([&](int told) { result = told; });
        Game* game = make<Game>();
        start(Game::sceneOf(game));
        game->end(points);
        run(1.5f);
        EXPECT_EQ(screen()->descendant("Img_Success_Title")->visible(), points == target);
        tap(screen()->descendant("Button_Quit"));
        // No time passes after the tap. The winner's 1 has been told by then, while for the loser
        // nothing has, and `result` keeps its -1.
        EXPECT_EQ(result, points == target ? 1 : -1);
    }
}

TEST_F(MiniGamesTest, TheTimeIsNeverMoreThanTwoMinutes) {
    struct Game : MiniHitMouseScene {
        static Scene* sceneOf(Game* game) { return sceneWith(game); }
        using MiniBaseLayer::flyTime;
    };
    Game* game = make<Game>();
    start(Game::sceneOf(game));
    // Five seconds off bring 2:00 down to 1:55. Ten more would make 2:05, and the clock stops at
    // 2:00.
    for (const auto& [seconds, left] : {std::pair{-5, "1:55"}, {10, "2:00"}}) {
        game->flyTime(seconds, SpriteFrame::get("res/Minigames/Common/mouse_time_1.png"), {});
        run(1.15f);
        EXPECT_EQ(digits("Label_Time"), left);
    }
}

TEST_F(MiniGamesTest, WhatIsLandedAfterTheEndCountsNoMore) {
    int landedLate = 0;
    // Whether a fish hangs on the line when time is up is a matter of chance, so six seeds are
    // tried and the last line makes sure that it happened at least once.
    for (unsigned seed = 1; seed <= 6; ++seed) {
        start(MiniFishingScene::createScene());
        std::srand(seed);
        while (!screen()->maybe("Panel_Board")) {  // cast whenever the line is there
            touch({320, 150});
            run(0.1f);
        }
        // A free fish is a grandchild of the scene. One that has been caught hangs from another
        // node, so its grandparent is not the scene.
        const auto hangs = [](Fish* fish) { return fish->parent()->parent() != screen(); };
        const std::vector<Fish*> fish = all<Fish>();
        landedLate += static_cast<int>(std::count_if(fish.begin(), fish.end(), hangs));
        const std::string score = digits("Label_Coin");
        run(8);
        EXPECT_EQ(digits("Label_Coin"), score);
        EXPECT_EQ(digits("Label_Time"), "0:00");
    }
    EXPECT_GT(landedLate, 0);
}

}  // namespace
