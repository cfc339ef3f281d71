/*
 * Checks the order in which the Director changes scenes and what may happen to nodes meanwhile.
 * Changes are asked for at once but carried out in the next frame, and nodes that were removed
 * live on until the running frame is over. Most tests count calls or deaths in local variables
 * which nodes reach through pointers or references, so these nodes and their tasks must end before
 * the test does.
 */
#include "scene/Director.h"

#include "engine/EngineTest.h"
#include "event/Notices.h"
#include "time/Clock.h"
#include "time/MainQueue.h"
#include "time/Schedule.h"

namespace eng {

using DirectorTest = EngineTest;

namespace {

// Shared by all stages and never emptied by them, so a test clears it before it starts.
std::vector<std::string> story;

struct Stage : Scene {
    static Stage* create(const char* name) {
        auto* stage = make<Stage>();
        stage->setName(name);
        return stage;
    }
    void onEnter() override { story.push_back(name() + " in"); }
    void onExit() override { story.push_back(name() + " out"); }
    ~Stage() override { story.push_back(name() + " dies"); }
};

/// Closes in each way and goes on working afterwards.
struct Window : Layer {
    // Points to a counter in the test. The destructor writes to it, so it must be set before the
    // window can die.
    int* alive = nullptr;
    bool* finished = nullptr;
    std::vector<int> work;
    bool init() override {
        setKeyboard(true);
        return Layer::init();
    }
    ~Window() override { --*alive; }
    // Way 0 removes the window, way 1 its parent, way 2 replaces the whole scene.
    void close(int way) {
        if (way == 0) removeFromParent();
        if (way == 1) parent()->removeFromParent();
        if (way == 2) Director::replace(Scene::create());
        // Uses members after the removal on purpose: if the window were deleted at once, this
        // would write into freed memory.
        work.assign(100, way);
        work.push_back(childCount());
        *finished = true;
    }
    std::function<void()> onKey;
    void onKeyReleased(Key) override {
        if (onKey) onKey();
    }
};

}  // namespace

// Runs six kinds of handler with three ways of closing, 18 cases in all. In each the handler must
// finish its work, run once, and the window must be dead within four frames.
TEST_F(DirectorTest, AWindowMayCloseItselfItsParentOrItsSceneFromAnyHandler) {
    using Arrange = void (*)(Window*, std::function<void()>);
    const std::pair<const char*, Arrange> handlers[] = {
        {"touch",
         [](Window* w, auto close) {
             // The close runs inside the began phase, so the ended phase below comes for a window
             // that is already gone.
             w->listenTouches({[close](const Touch&) { return close(), true; }, {}, {}, {}});
             Director::touch(0, TouchPhase::began, {5, 5});
             Director::touch(0, TouchPhase::ended, {5, 5});
         }},
        {"key",
         [](Window* w, auto close) {
             w->onKey = close;
             Director::key(Key::back, false);
         }},
        {"action",
         [](Window* w, auto close) { w->run(act::sequence(act::delay(0), act::call(close), act::delay(1))); }},
        {"schedule", [](Window* w, auto close) { w->every(0.012f, "close", [close](float) { close(); }); }},
        {"notice",
         [](Window* w, auto close) {
             w->observe("close", [close](const std::string&) { close(); });
             Notices::post("close");
         }},
        {"job", [](Window* w, auto close) { MainQueue::postFor(w, close); }},
    };
    for (const auto& [name, arrange] : handlers) {
        for (int way = 0; way < 3; ++way) {
            SCOPED_TRACE(std::string(name) + ", way " + std::to_string(way));
            int alive = 1;
            bool finished = false;
            auto* window = make<Window>();
            window->alive = &alive;
            window->finished = &finished;
            // The node in between gives way 1 a parent to remove that is not the scene itself.
            added()->addChild(window);
            // The function itself must outlive the removal too.
            const std::string heavy(100, 'x');
            int runs = 0;
            arrange(window, [window, way, heavy, &runs] {
                window->close(way);
                // The copy belongs to the running function. If the removal destroyed that
                // function, this would read a dead string.
                EXPECT_EQ(heavy.size(), 100u);
                ++runs;
            });
            // Some handlers run at once and others need a frame or more; the loop stops as soon as
            // the window has died.
            for (int i = 0; i < 4 && alive; ++i) frame();
            EXPECT_TRUE(finished);
            // The schedule would repeat each 0.012 seconds, so a second run would show that the
            // removal didn't end it.
            EXPECT_EQ(runs, 1);
            EXPECT_EQ(alive, 0);
        }
    }
}

TEST_F(DirectorTest, AWindowThatIsNeverAttachedDiesWithTheFrame) {
    int alive = 1;
    bool finished = false;
    auto* window = make<Window>();
    window->alive = &alive;
    window->finished = &finished;
    // An endless action, a timer and an observer: none of them may keep alive a window that has no
    // parent.
    window->run(act::forever(act::moveBy(1, {10, 0})));
    window->every(1, "tick", [](float) {});
    window->observe("news", [](const std::string&) {});
    frame();
    EXPECT_EQ(alive, 0);
    // Must not reach the observer of the dead window.
    Notices::post("news");
}

TEST_F(DirectorTest, ScenesChangeInTheNextFrameOldBeforeNew) {
    story.clear();
    Director::replace(Stage::create("first"));
    frame();
    Director::replace(Stage::create("never"));
    // Two changes before one frame: the later wins, and the scene on screen stays until that
    // frame.
    Director::replace(Stage::create("second"));
    EXPECT_EQ(scene()->name(), "first");
    EXPECT_TRUE(Director::changing());
    frame();
    EXPECT_EQ(scene()->name(), "second");
    // The one that lost has gone without entering.
    EXPECT_EQ(std::count(story.begin(), story.end(), "never in"), 0);
    // When the loser dies is left open, so its entry is taken out before the order is compared.
    std::erase(story, "never dies");
    // The old scene is left and destroyed before the new one enters.
    EXPECT_EQ(story, (std::vector<std::string>{"first in", "first out", "first dies", "second in"}));
}

TEST_F(DirectorTest, ACoveredSceneStandsStillAndGoesOn) {
    auto* garden = scene();
    auto* clock = added();
    int ticks = 0, touches = 0;
    clock->every(0.1f, "tick", [&](float) { ++ticks; });
    clock->listenTouches({[&](const Touch&) { return ++touches > 0; }, {}, {}, {}});
    auto* cloud = added();
    cloud->run(act::moveTo(1, {100, 0}));
    run(0.5f);
    EXPECT_EQ(ticks, 5);

    Director::push(Scene::create());
    // The push takes effect here; from now on the garden is covered.
    frame();
    int given = 0;
    // An action given to a covered node has to wait as well, and runs after the return.
    cloud->run(act::sequence(act::delay(0.1f), act::call([&] { ++given; })));
    clock->pause();
    clock->resume();  // by hand, below a mini-game
    tap({3, 3});
    run(3);
    EXPECT_EQ(ticks, 5);
    EXPECT_EQ(touches, 0);
    EXPECT_EQ(given, 0);
    const float covered = cloud->x();
    // Half of the one-second way to 100 was done before the push, and the three seconds below must
    // add nothing.
    EXPECT_NEAR(covered, 50, 2);

    Director::pop();
    Director::pop();  // a second quit must not pop the garden
    frame();
    EXPECT_EQ(scene(), garden);
    run(0.25f);
    EXPECT_EQ(given, 1);
    // After the return 0.25 seconds pass: two more ticks to the five, and a quarter of the way for
    // the cloud.
    EXPECT_EQ(ticks, 7);
    EXPECT_NEAR(cloud->x(), covered + 25, 3);
}

TEST_F(DirectorTest, InputIsDroppedWhileAChangeWaits) {
    int touches = 0;
    auto listen = [&](Node* node) { node->listenTouches({[&](const Touch&) { return ++touches > 0; }, {}, {}, {}}); };
    listen(scene());
    auto* next = Scene::create();
    listen(next);
    Director::replace(next);
    tap({1, 1});
    // Neither the old scene nor the waiting one may get this tap; by the next one the change is
    // done.
    EXPECT_EQ(touches, 0);
    tap({1, 1});
    EXPECT_EQ(touches, 1);
}

TEST_F(DirectorTest, ALongStayInTheBackgroundMovesNothingAhead) {
    int calls = 0;
    auto* node = added();
    node->run(act::moveTo(1, {100, 0}));
    node->every(0.5f, "tick", [&](float) { ++calls; });
    node->after(2, [&] { ++calls; });
    Schedule::after(node, "late", 1, [&] { ++calls; });
    frame();
    Director::stop();
    // An hour passes while the Director is stopped, and the first frame after the start claims
    // another one. Neither may count.
    frame(3600);
    // Given before the loop starts again: runs after it.
    bool resumed = false;
    scene()->run(act::sequence(act::delay(0.05f), act::call([&] { resumed = true; })));
    Director::start();
    frame(3600);
    // The node travels 100 a second, so below 5 means that hardly any time was let through.
    EXPECT_LT(node->x(), 5);
    EXPECT_EQ(calls, 0);
    run(0.1f);
    EXPECT_TRUE(resumed);
    // The jobs hold a reference to the local counter, so none may be left when the test returns.
    Schedule::cancelAll(node);
}

TEST_F(DirectorTest, OneBackKeyReachesEveryOpenLayerWhileLayersComeAndGo) {
    int heard = 0, alive = 4;
    bool finished = false;
    std::vector<Window*> layers;
    for (int i = 0; i < 4; ++i) {
        layers.push_back(added<Window>());
        layers.back()->alive = &alive;
        layers.back()->finished = &finished;
        layers.back()->onKey = [&] { ++heard; };
    }
    layers[0]->pause();  // a paused layer hears keys
    layers[1]->setKeyboard(false);
    // The layer added last hears the key first. It removes layer 2 before its turn and adds a new
    // one, which must not hear the same key.
    layers[3]->onKey = [&] {
        ++heard;
        ++alive;
        auto* late = added<Window>();
        late->alive = &alive;
        late->onKey = [&] { heard += 100; };
        layers[2]->removeFromParent();
    };
    Director::key(Key::back, false);
    frame();
    // Layers 3 and 0 heard it; the late one would have added 100.
    EXPECT_EQ(heard, 2);
    scene()->removeAllChildren();
    frame();
    // Four layers and the late one were counted up to five, and all must have died.
    EXPECT_EQ(alive, 0);
}

TEST_F(DirectorTest, TheClockCanBeSetOverMidnight) {
    Clock::simulate(true);
    Clock::set({2021, 12, 31, 23, 59, 59});
    run(0.5f);
    EXPECT_EQ(Clock::now(), (DateTime{2021, 12, 31, 23, 59, 59}));
    // Together 1.1 seconds have passed since the clock was set, just enough to turn the year.
    run(0.6f);
    EXPECT_EQ(Clock::now(), (DateTime{2022, 1, 1, 0, 0, 0}));
    Clock::move(-3600);
    EXPECT_EQ(Clock::now(), (DateTime{2021, 12, 31, 23, 0, 0}));
    // Back to the real clock, which the other tests expect.
    Clock::simulate(false);
}

}  // namespace eng
