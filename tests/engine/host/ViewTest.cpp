/*
 * Checks how View turns SDL events into touches, keys and news for the Application. Each test
 * pushes events into SDL's own queue, lets View::poll take them out and then runs a frame of the
 * Director. The window belongs to the fixture, which builds it before each test and closes it
 * afterwards; where it can't be made, the tests are skipped.
 */
#include "host/View.h"

#include <SDL.h>

#include <cstdlib>
#include <string>
#include <vector>

#include "draw/Sprite.h"
#include "draw/Texture.h"
#include "engine/EngineTest.h"
#include "host/Application.h"

namespace eng {
namespace {

struct Listener : Layer {
    void onKeyReleased(Key key) override { released = key; }
    Key released = Key::none;
};

// Writes down the calls in their order, so that one string tells the whole life of the game.
struct Told : Application {
    bool launch() override { return true; }
    void background() override { said += "away "; }
    void foreground() override { said += "back "; }
    void uncovered() override { said += "uncovered "; }
    std::string said;
};

// A real window that nobody sees, with SDL's own events.
class ViewTest : public testing::Test {
  protected:
    ViewTest() {
        if (const char* driver = std::getenv("SDL_VIDEODRIVER")) before = driver;
        // SDL prefers the environment variable to a hint of normal priority, so it has to go
        // before the hint is set.
        unsetenv("SDL_VIDEODRIVER");
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
        view = View::create("", {960, 960});
    }
    ~ViewTest() override {
        Director::end();
        View::close();
        Director::setDesignSize({640, 960});
        // An empty string means that there was nothing to put back. The variable belongs to the
        // process, so later tests would feel its loss.
        if (!before.empty()) setenv("SDL_VIDEODRIVER", before.c_str(), 1);
    }
    // Returns what poll says: false once the game shall end. The frame has no length, so that
    // nothing moves on by itself.
    bool happened(SDL_Event event) {
        SDL_PushEvent(&event);
        const bool open = view->poll();
        Director::frame(0);
        return open;
    }
    void mouse(Uint32 type, int x, int y) {
        SDL_Event event{};
        event.type = type;
        // SDL_Event is a union: a motion and a button keep their points in different members, so
        // the type decides which one is filled.
        if (type == SDL_MOUSEMOTION)
            event.motion.x = x, event.motion.y = y;
        else
            event.button.button = SDL_BUTTON_LEFT, event.button.x = x, event.button.y = y;
        happened(event);
    }
    void window(Uint8 what) {
        SDL_Event event{};
        event.type = SDL_WINDOWEVENT;
        event.window.event = what;
        happened(event);
    }
    std::string before;
    View* view = nullptr;
};

TEST_F(ViewTest, HandsOnWhatThePlayerDoes) {
    if (!view) GTEST_SKIP() << "no graphics driver";
    view->setDesignSize({640, 960});  // in the middle of the square window
    Scene* scene = Scene::create();
    Listener* keys = make<Listener>();
    keys->setKeyboard(true);
    std::vector<Vec2> points;
    const auto note = [&points](const Touch& touch) { points.push_back(touch.point); };
    // The comma notes the point and then claims the touch with true; unclaimed, it would bring no
    // moves and no end.
    keys->listenTouches({[&](const Touch& touch) { return note(touch), true; }, note, note, note});
    scene->addChild(keys);
    Director::replace(scene);
    Director::frame(0);

    mouse(SDL_MOUSEMOTION, 1, 1);  // nothing is held
    mouse(SDL_MOUSEBUTTONDOWN, 160, 960);
    mouse(SDL_MOUSEMOTION, 480, 480);
    mouse(SDL_MOUSEBUTTONUP, 800, 0);
    // The design is 640 wide in a window of 960, which leaves (960 - 640) / 2 = 160 at each side,
    // and y runs upwards: (480, 480) becomes (480 - 160, 960 - 480) = (320, 480).
    EXPECT_EQ(points, (std::vector<Vec2>{{0, 0}, {320, 480}, {640, 960}}));

    SDL_Event escape{};
    escape.key.keysym.sym = SDLK_ESCAPE;
    // The listener notes releases only, so the press must come first without leaving a trace.
    for (Uint32 type : {SDL_KEYDOWN, SDL_KEYUP}) {
        escape.type = type;
        happened(escape);
    }
    EXPECT_EQ(keys->released, Key::back);

    SDL_Event quit{};
    quit.type = SDL_QUIT;
    EXPECT_FALSE(happened(quit));
}

TEST_F(ViewTest, TellsWhetherThePlayerWasAwayOrSomethingOnlyLayOverTheGame) {
    if (!view) GTEST_SKIP() << "no graphics driver";
    enum : Uint8 {
        minimized = SDL_WINDOWEVENT_MINIMIZED,
        restored = SDL_WINDOWEVENT_RESTORED,
        lost = SDL_WINDOWEVENT_FOCUS_LOST,
        gained = SDL_WINDOWEVENT_FOCUS_GAINED
    };
    // A loss of focus already counts as away. Whether the game was really left is settled by a
    // minimising in between: then it comes back, otherwise it was just uncovered. Each pair is
    // told once, however the events are mixed.
    const struct {
        std::vector<Uint8> events;
        const char* said;
    } lives[] = {{{minimized, restored}, "away back "},
                 {{lost, SDL_WINDOWEVENT_EXPOSED, gained}, "away uncovered "},
                 {{lost, minimized, restored, gained}, "away back "},
                 {{minimized, lost, gained, restored}, "away back "},
                 {{lost, gained}, "away uncovered "}};
    for (const auto& life : lives) {
        // A new one for each life, so that its text starts empty.
        Told app;
        for (const Uint8 event : life.events) window(event);
        EXPECT_EQ(app.said, life.said);
    }
}

// A phone wakes the game to end it: it says so after the end.
TEST_F(ViewTest, NothingComesAfterTheEnd) {
    if (!view) GTEST_SKIP() << "no graphics driver";
    Told app;
    window(SDL_WINDOWEVENT_MINIMIZED);
    SDL_Event quit{}, wake{};
    quit.type = SDL_QUIT;
    wake.type = SDL_WINDOWEVENT;
    wake.window.event = SDL_WINDOWEVENT_RESTORED;
    // Waits in the queue until happened adds the other event, so one poll meets both, the end
    // first.
    SDL_PushEvent(&quit);
    EXPECT_FALSE(happened(wake));
    // The end is final: a later poll with no new event still says so.
    EXPECT_FALSE(view->poll());
    EXPECT_EQ(app.said, "away ");
}

TEST_F(ViewTest, LetsGoOfPicturesThatNobodyShowsWhenMemoryIsLow) {
    if (!view) GTEST_SKIP() << "no graphics driver";
    const Hold<Sprite> sprite(Sprite::create("res/pic/home/icon.png"));
    // The sprite is held and keeps its picture; the second texture has no holder here, and weak
    // pointers show which of the two survives.
    const Weak<Texture> shown = sprite->frame()->texture(), unused = Texture::get("res/pic/home/cloud.png");
    Director::frame(0);
    // Being unused is not enough to lose a picture; it stays until memory is low.
    EXPECT_TRUE(unused);
    SDL_Event low{};
    low.type = SDL_APP_LOWMEMORY;
    happened(low);
    EXPECT_TRUE(shown);
    EXPECT_FALSE(unused);
}

}  // namespace
}  // namespace eng
