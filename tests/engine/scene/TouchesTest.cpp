/*
 * Checks who gets a finger and which phases he is told: 0 for began, 1 for moved, 2 for ended and
 * 3 for cancelled. A touch is offered from the topmost node downwards until one swallows it, and
 * whoever took it hears of that finger until it is lifted or lost. Pads and lists append their
 * phases to one log, and said() hands it over and empties it, so each expectation covers what
 * happened since the last one.
 */
#include "scene/Touches.h"

#include "engine/EngineTest.h"
#include "ui/Widgets.h"

namespace eng {

namespace {

/// A touchable area that writes down its phases: "a0 a1 a2 " is a tap with a move on "a".
struct Pad : Widget {
    std::string* log = nullptr;
    // Called after the phase is logged, so a test can change the tree from inside the callback.
    std::function<void(TouchPhase)> then;
    Widget* makeSame() const override { return nullptr; }
    // Must be called before the first touch, as the callback writes through the pointer set here.
    void follow(std::string& into) {
        log = &into;
        setTouchEnabled(true);
        onTouch([this](Widget*, TouchPhase phase) {
            *log += name() + std::to_string(static_cast<int>(phase)) + " ";
            if (then) then(phase);
        });
    }
};

/// A list that scrolls upwards and clips.
struct List : Node {
    std::string* log = nullptr;
    bool dragging = false;
    bool clips(Vec2 at) const override { return !hit(at); }
    // The result of a move says whether the list takes the finger over from the button under it.
    bool onDrag(TouchPhase phase, const Touch& touch) override {
        if (phase == TouchPhase::began) return true;
        if (phase == TouchPhase::moved) {
            // Once the limit is passed the list keeps scrolling, even if the finger comes back to
            // its start.
            dragging = dragging || std::abs(touch.point.y - touch.start.y) > Touches::dragStart;
            if (dragging) *log += "scroll ";
            return dragging;
        }
        *log += phase == TouchPhase::ended ? "glide " : "settle ";
        dragging = false;
        return false;
    }
};

}  // namespace

class TouchesTest : public EngineTest {
  protected:
    // Takes the area in the coordinates of the parent. A pad swallows its touches unless told
    // otherwise.
    Pad* pad(const char* name, Rect area, Node* parent = nullptr, bool swallow = true) {
        auto* made = added<Pad>(parent);
        made->setName(name);
        made->setPosition(area.x, area.y);
        made->setSize({area.width, area.height});
        made->setSwallow(swallow);
        made->follow(log);
        return made;
    }
    static void send(TouchPhase phase, Vec2 at, int finger = 0) {
        Director::touch(finger, phase, at);
        // A frame after each phase, so that whatever the phase has set going is done before the
        // next one.
        frame();
    }
    static void press(Vec2 at, int finger = 0) { send(TouchPhase::began, at, finger); }
    static void move(Vec2 at, int finger = 0) { send(TouchPhase::moved, at, finger); }
    static void lift(Vec2 at, int finger = 0) { send(TouchPhase::ended, at, finger); }
    std::string said() { return std::exchange(log, ""); }

    std::string log;
};

TEST_F(TouchesTest, AButtonIsFeltAsLargeAsAThumb) {
    const auto told = [this](Vec2 at) {
        tap(at);
        return said();
    };
    auto* card = pad("card", {0, 0, 400, 400});
    auto* small = pad("small", {100, 180, 40, 40}, card);
    // This setting is what makes a pad count as a button here; pads without it are felt at their
    // own size.
    small->setTouchShouldScale(true);
    const std::string pressed = "small0 small2 ";
    // The pad ends at 220 upwards and at 140 to the right, so this point and the next are 20 away
    // from it, while (170, 200) is 30 away.
    EXPECT_EQ(told({120, 240}), pressed) << "above it, on the card";
    EXPECT_EQ(told({160, 200}), pressed);
    EXPECT_EQ(told({170, 200}), "card0 card2 ") << "too far";
    press({120, 240});
    // Now 70 above the pad: a press that began beside it is cancelled when the finger leaves its
    // surroundings.
    lift({120, 290});
    EXPECT_EQ(said(), "small0 small3 ") << "the finger went on";

    pad("twin", {170, 180, 40, 40}, card)->setTouchShouldScale(true);
    // Exactly 15 from both buttons, so neither gets it and the card below does.
    EXPECT_EQ(told({155, 200}), "card0 card2 ") << "which of them?";
    EXPECT_EQ(told({110, 240}), pressed);
    pad("large", {60, 60, 150, 100}, card)->setTouchShouldScale(true);
    // The point lies inside the large button and 22 below the small one; a direct hit comes before
    // nearness.
    EXPECT_EQ(told({120, 158}), "large0 large2 ") << "it was hit";
    pad("dragged", {20, 185, 70, 70}, card);
    EXPECT_EQ(told({85, 200}), "dragged0 dragged2 ") << "it was hit, and is no button";
    // Five away from both, but the dragged pad is no button and claims nothing outside its area.
    EXPECT_EQ(told({95, 200}), pressed);
    // With z -1 the cell lies behind the card, although it covers the point of the next tap.
    card->addChild(pad("cell", {80, 170, 180, 200}, card), -1);
    EXPECT_EQ(told({110, 240}), pressed) << "it lies on that";
    small->setEnabled(false);
    EXPECT_EQ(told({110, 240}), "card0 card2 ");
    small->setEnabled(true);
    pad("window", {0, 0, 640, 960});
    // The window covers the small button, whose wider surroundings must not reach up through it.
    EXPECT_EQ(told({110, 240}), "window0 window2 ") << "it lies below";
}

TEST_F(TouchesTest, AButtonsNameBelongsToIt) {
    auto* upper = pad("upper", {100, 200, 70, 70});
    auto* lower = pad("lower", {100, 112, 70, 70});
    for (Widget* button : {upper, lower}) {
        button->setTouchShouldScale(true);
        Text* name = Text::create("Greenhouse", 22);
        name->setPosition({35, -12});
        button->addChild(name);
    }
    // The upper button's name stands at y 200 - 12 = 188, just where the finger lands, though the
    // lower button's edge at 182 is only 6 away.
    tap({135, 188});
    EXPECT_EQ(said(), "upper0 upper2 ") << "though the lower one is as near";
    // Left of the button itself, but on the same height as its name, which is centred 50 further
    // right.
    tap({85, 100});
    EXPECT_EQ(said(), "lower0 lower2 ") << "a long name";
}

TEST_F(TouchesTest, NobodyMeansTheNeighbourOfAButtonThatRestsOrOneThatIsOutOfSight) {
    auto* buy = pad("buy", {100, 100, 40, 40});
    auto* less = pad("less", {145, 100, 40, 40});
    for (Widget* button : {buy, less}) button->setTouchShouldScale(true);
    // The point is on this button and 10 from its neighbour. As long as the button can be seen,
    // its neighbour must not take the tap, whether it is locked or disabled.
    buy->lock(1);
    tap({135, 120});
    EXPECT_EQ(said(), "") << "a second tap";
    buy->setEnabled(false);
    tap({135, 120});
    EXPECT_EQ(said(), "");
    buy->setVisible(false);
    tap({135, 120});
    EXPECT_EQ(said(), "less0 less2 ");

    auto* list = added<List>();
    list->log = &log;
    list->setPosition({0, 400});
    list->setSize({200, 200});
    // Ends at 400 - 45 + 40 = 395, below the list, so it can't be seen there; at -10 it reaches up
    // to 430 and the tap at 440 is near enough.
    auto* last = pad("last", {100, -45, 40, 40}, list);
    last->setTouchShouldScale(true);
    tap({120, 410});
    EXPECT_EQ(said(), "") << "scrolled away";
    last->setY(-10);
    tap({120, 440});
    EXPECT_EQ(said(), "last0 last2 glide ");
}

TEST_F(TouchesTest, TheTopmostTakesTheFingerUnlessItLetsItThrough) {
    auto* page = pad("page", {0, 0, 200, 200});
    auto* cell = pad("cell", {0, 0, 100, 100}, page, false);
    auto* behind = pad("behind", {0, 0, 200, 200}, page);
    page->addChild(behind, -1);
    tap({50, 50});
    // The cell lets the finger through and the page hears it too, but the page swallows it, so the
    // pad behind gets nothing.
    EXPECT_EQ(said(), "cell0 page0 cell2 page2 ");
    tap({150, 150});
    EXPECT_EQ(said(), "page0 page2 ");

    // A window over it blocks all, see-through or not, and nothing once it is hidden.
    auto* window = added();
    auto* shadow = pad("shadow", {0, 0, 640, 960}, window);
    shadow->setOpacity(0);
    // Without a callback the pad can't write, so the empty log shows that it blocks silently.
    shadow->onTouch(nullptr);
    tap({50, 50});
    EXPECT_EQ(said(), "");
    window->setVisible(false);
    tap({50, 50});
    EXPECT_EQ(said(), "cell0 page0 cell2 page2 ");

    // A changed z-order counts at once; a switched-off widget does not block.
    pad("top", {0, 0, 50, 50});
    // Lifts the page over the pad added last, which would otherwise have taken the tap.
    page->setZ(1);
    cell->setEnabled(false);
    tap({20, 20});
    EXPECT_EQ(said(), "page0 page2 ");
}

TEST_F(TouchesTest, ALiftInsideEndsAndOneOutsideCancels) {
    auto* frame = added();
    auto* button = pad("b", {100, 100, 100, 40}, frame);
    press({150, 120});
    move({300, 300});
    lift({300, 300});
    EXPECT_EQ(said(), "b0 b1 b3 ");
    // On the very edge, while the button and its frame shrink under the finger.
    button->setTouchShouldScale(true);
    // Shrinking to 0.9 draws the right edge from 200 back to 180, away from a finger at 199. The
    // lift must still count as inside.
    button->then = [frame](TouchPhase phase) { frame->setScale(phase == TouchPhase::began ? 0.9f : 1); };
    tap({199, 139});
    EXPECT_EQ(said(), "b0 b2 ");
    EXPECT_EQ(button->scale(), 1);
    // Turned and mirrored, it is hit where it is seen.
    button->then = nullptr;
    button->setRotation(90);
    // Turned and mirrored, a point (x, y) of the button is seen at (100 + y, 100 + x), so it
    // covers 100 to 140 across and 100 to 200 upwards.
    button->setScaleX(-1);
    tap({120, 180});
    EXPECT_EQ(said(), "b0 b2 ");
    tap({120, 80});
    tap({190, 120});
    EXPECT_EQ(said(), "");
}

TEST_F(TouchesTest, AWidgetSwitchedOffUnderTheFingerDoesNotFire) {
    auto* frame = added();
    auto* button = pad("b", {0, 0, 100, 100}, frame);
    button->setTouchShouldScale(true);
    const std::function<void(bool)> ways[] = {
        [&](bool on) { frame->setVisible(on); },
        [&](bool on) { button->setEnabled(on); },
        [&](bool on) { button->setTouchEnabled(on); },
    };
    for (const auto& set : ways) {
        // Switching it on again before the lift doesn't bring the press back: the finger ends as
        // cancelled either way.
        for (const bool onAgain : {false, true}) {
            press({50, 50});
            set(false);
            if (onAgain) set(true);
            move({51, 50});
            lift({50, 50});
            EXPECT_EQ(said(), "b0 b1 b3 ");
            EXPECT_EQ(button->scale(), 1);
            set(true);
        }
    }
    // Without this the button would die with the frame after its removal and couldn't be added
    // again.
    const Hold<Node> kept(button);
    press({50, 50});
    button->removeFromParent();
    EXPECT_EQ(button->scale(), 1);
    frame->addChild(button);
    lift({50, 50});
    // The removal ended the press without a further phase, so the lift finds nobody, even with the
    // button back in place.
    EXPECT_EQ(said(), "b0 ");
    tap({50, 50});
    EXPECT_EQ(said(), "b0 b2 ");
}

TEST_F(TouchesTest, ANewBlockerStopsOnlyNewFingersAndACoveredSceneLetsGo) {
    auto* button = pad("b", {0, 0, 100, 100});
    button->setTouchShouldScale(true);
    press({50, 50});
    // Covers the button after the press; the finger already belongs to the button and stays with
    // it.
    pad("x", {0, 0, 640, 960});
    lift({50, 50});
    EXPECT_EQ(said(), "b0 b2 ");
    // Brings the button over the blocker again, or the next press would not reach it.
    button->setZ(1);
    press({50, 50});
    Director::push(Scene::create());
    lift({50, 50});
    EXPECT_EQ(said(), "b0 b3 ");
    EXPECT_EQ(button->scale(), 1);
    Director::pop();
    frame();
    press({50, 50});
    // Stopping cancels the press just as a covering scene does.
    Director::stop();
    Director::start();
    frame();
    EXPECT_EQ(said(), "b0 b3 ");
}

TEST_F(TouchesTest, EachFingerHasItsOwnWidget) {
    pad("a", {0, 0, 100, 100});
    pad("b", {100, 0, 100, 100});
    pad("below", {0, 0, 640, 960})->setZ(-1);
    press({50, 50}, 0);
    press({150, 50}, 1);
    press({60, 50}, 2);  // on "a" already: swallowed and ignored
    move({55, 50}, 0);
    lift({60, 50}, 2);
    lift({150, 50}, 1);
    lift({50, 50}, 0);
    // The third finger wrote nothing: the pad was taken, and the pad below didn't get it either.
    EXPECT_EQ(said(), "a0 b0 a1 b2 a2 ");
}

TEST_F(TouchesTest, ADragOnAButtonScrollsItsListAndDoesNotFire) {
    auto* list = added<List>();
    list->setSize({100, 300});
    list->log = &log;
    pad("button", {0, 0, 100, 100}, list);
    auto* cell = pad("cell", {0, 100, 100, 100}, list, false);
    pad("below", {0, 250, 100, 500}, list);

    press({50, 50});
    // Nine is not beyond the drag limit, so this remains a tap for the button.
    move({50, 59});
    lift({50, 59});
    EXPECT_EQ(said(), "button0 button1 button2 glide ");
    press({50, 50});
    // Fifteen is beyond it: the button hears the move, then the list scrolls and the button is
    // cancelled. From then on the list moves alone.
    move({50, 65});
    move({50, 70});
    lift({50, 70});
    EXPECT_EQ(said(), "button0 button1 scroll button3 scroll glide ");

    press({50, 150});  // keeps its whole touch
    move({50, 165});
    // The cell doesn't swallow, so it and the list both follow the finger to its end.
    lift({50, 165});
    EXPECT_EQ(said(), "cell0 cell1 scroll cell2 glide ");

    // A cell that is dragged out of the list keeps the finger, and the list stops.
    cell->then = [cell](TouchPhase phase) { cell->setSwallow(phase == TouchPhase::moved); };
    press({50, 150});
    move({50, 175});
    move({50, 200});
    lift({50, 400});
    EXPECT_EQ(said(), "cell0 cell1 settle cell1 cell3 ");

    tap({50, 400});  // clipped away
    EXPECT_EQ(said(), "");
}

TEST_F(TouchesTest, FreeListenersStandWhereTheirNodeIsDrawn) {
    auto* game = added<Layer>();
    bool claims = true;
    auto say = [this](char c) { return [this, c](const Touch&) { log += c; }; };
    // The question mark is written whenever the listener is asked, so the log also shows a touch
    // it declined.
    game->listenTouches({[&](const Touch&) { return log += '?', claims; }, say('m'), say('e'), say('c'), true});
    pad("pause", {0, 0, 50, 50}, game);  // a child, so it comes before the game
    pad("below", {0, 0, 640, 960})->setZ(-1);
    tap({10, 10});
    EXPECT_EQ(said(), "pause0 pause2 ");
    press({100, 100});
    move({300, 300});
    lift({300, 300});
    // Moves and lifts far away still come to the listener that claimed the touch, and the pad
    // below hears nothing.
    EXPECT_EQ(said(), "?me");
    claims = false;
    tap({100, 100});
    EXPECT_EQ(said(), "?below0 below2 ");
    claims = true;
    press({100, 100});
    // Drops the listener in the middle of a touch: neither an end nor a cancel follows.
    game->ignoreTouches();
    lift({100, 100});
    EXPECT_EQ(said(), "?");
}

}  // namespace eng
