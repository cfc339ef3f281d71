/*
 * Plays drags, throws, taps and the wheel against scrolling views in the Stage scene, then checks
 * where the inner node stands and which phases the buttons report. A 400 point view of 1000 points
 * of content has its inner node at y -600 when it shows the top and at 0 when it shows the bottom.
 * A child's place on screen is the view's corner plus the inner position plus its own, and the
 * touch points are chosen by that sum. Each finger helper runs one frame, so the length of a step
 * is also the speed.
 */
#include "ui/ScrollView.h"

#include "Stage.h"
#include "action/Action.h"

using namespace eng;

class ScrollViewTest : public Stage {
  protected:
    /// 200 x 400 at (100, 100), with 1000 points of content.
    ScrollView* tall() {
        ScrollView* view = put(ScrollView::create(), {100, 100, 200, 400});
        view->setInnerSize({200, 1000});
        return view;
    }
    static void rest() { frames(240); }
};

TEST_F(ScrollViewTest, OpensAtItsTopAndKeepsWhatIsSeenWhenItGrows) {
    ScrollView* view = tall();
    EXPECT_EQ(view->inner()->position(), (Vec2{0, -600}));
    view->inner()->setY(-500);  // 100 below the top
    // The distance from the top is what stays: -500 is 100 away from -600, the new top is 400 -
    // 1200 = -800, so y becomes -700.
    view->setInnerSize({200, 1200});
    EXPECT_EQ(view->inner()->y(), -700);
    // Content smaller than the view is raised to the view's size, so 100 becomes 400 and y has no
    // room but 0.
    view->setInnerSize({200, 100});
    EXPECT_EQ(view->innerSize(), (Size{200, 400}));
    EXPECT_EQ(view->inner()->y(), 0);
    view->setInnerSize({200, 1000});
    view->toPercent(100);
    EXPECT_EQ(view->inner()->y(), 0);
    view->glideToTop(0.5f);
    frames(32);
    EXPECT_EQ(view->inner()->y(), -600);
}

TEST_F(ScrollViewTest, TheWheelRollsTheListBelowTheMouse) {
    ScrollView* view = tall();
    std::string button;
    put(Button::create(), {0, 800, 100, 100}, &button, view);
    // The button covers y 100 - 600 + 800 = 300 to 400 on screen, so the mouse is right over it. A
    // roll of -2 moves the list by 180, or 90 a step.
    ScrollView::wheel({150, 350}, -2);
    rest();
    EXPECT_NEAR(view->inner()->y(), -600 + 180, 10);
    ScrollView::wheel({150, 350}, 5);
    rest();
    EXPECT_NEAR(view->inner()->y(), -600, 1) << "not beyond its top";
    EXPECT_EQ(button, "") << "it presses nothing";
    put(Panel::create({400, 600}), {0, 0, 400, 600}, &button);
    ScrollView::wheel({150, 350}, -2);
    rest();
    EXPECT_NEAR(view->inner()->y(), -600, 1) << "a window lies above it";
}

TEST_F(ScrollViewTest, ADragOnAButtonScrollsAndDoesNotFire) {
    ScrollView* view = tall();
    std::string button, cell;
    Button* swallows = put(Button::create(), {0, 800, 100, 100}, &button, view);
    swallows->setTouchShouldScale(true);
    put(Button::create(), {100, 800, 100, 100}, &cell, view)->setSwallow(false);

    drag({150, 350}, {150, 358}, 2);  // not yet a drag
    EXPECT_EQ(view->inner()->y(), -600);
    lift({150, 358});
    EXPECT_EQ(button, "bmme");

    button = "";
    // Ten steps of 10 points, enough for the list to take the finger and cancel the button. The
    // check below lets the list lag up to 21 points behind the 100 that the finger went.
    drag({150, 350}, {150, 450});
    EXPECT_NEAR(view->inner()->y(), -510, 11);
    EXPECT_EQ(button.front(), 'b');
    EXPECT_EQ(button.back(), 'c');
    EXPECT_EQ(swallows->scale(), 1);
    lift({150, 450});
    EXPECT_EQ(button.back(), 'c');
    rest();
    view->toTop();

    // A cell that does not swallow keeps its whole touch and decides for itself.
    drag({250, 350}, {250, 370});
    lift({250, 370});
    EXPECT_EQ(cell, "bmmmmmmmmmme");
}

TEST_F(ScrollViewTest, ACellMayTakeTheFingerOutOfItsList) {
    ScrollView* view = put(ScrollView::create({}, ScrollView::Direction::horizontal), {0, 100, 400, 150});
    view->setInnerSize({1000, 150});
    std::string log, below;
    Panel* floor = put(Panel::create(), {0, 0, 640, 960}, &below);
    floor->setZ(-1);
    Button* cell = put(Button::create(), {0, 0, 130, 150}, nullptr, view);
    cell->setSwallow(false);
    cell->onTouch([&](Widget* sender, TouchPhase phase) {
        log += "bmec"[static_cast<int>(phase)];
        const Vec2 way = sender->touch().point - sender->touch().start;
        // The drag below goes 20 points a step: the first gives exactly 20 and changes nothing,
        // the second gives 40 and makes the cell swallow. From then on the list must not follow
        // the finger sideways.
        if (phase == TouchPhase::moved && way.y > 20) sender->setSwallow(true);
    });
    drag({60, 150}, {60, 250}, 5);
    const float before = view->inner()->x();
    for (int x = 100; x <= 400; x += 100) move({static_cast<float>(x), 400});
    EXPECT_EQ(view->inner()->x(), before);
    lift({400, 400});
    EXPECT_EQ(log, "bmmmmmmmmmc");
}

TEST_F(ScrollViewTest, ADrawerWithItsTouchOffLetsTheLayerBelowBeSwiped) {
    std::string below, button;
    put(Panel::create(), {0, 0, 640, 960}, &below);
    ScrollView* drawer = tall();
    drawer->setTouchEnabled(false);
    put(Button::create(), {0, 900, 100, 100}, &button, drawer);
    // The button lies at y 400 to 500 on screen, so the finger starts on it and lifts off it,
    // which cancels. The drawer does not take the drag over, and the button still keeps it from
    // the panel.
    drag({150, 450}, {150, 300}, 3);
    lift({150, 300});
    EXPECT_EQ(button, "bmmmc");
    EXPECT_EQ(below, "");
    drag({250, 450}, {250, 300}, 3);
    lift({250, 300});
    EXPECT_EQ(below, "bmmme");
    EXPECT_EQ(drawer->inner()->y(), -600);

    // Actions move it wherever they like, and nothing clamps it. What is clipped away takes no touches.
    drawer->inner()->run(act::moveTo(0.2f, {-500, -600}));
    frames(15);
    EXPECT_EQ(drawer->inner()->x(), -500);
    drawer->inner()->setPosition(-150, -600);
    button = "";
    // The button now spans x -50 to 50, so the finger is on it, but left of the drawer's edge at
    // 100.
    tap({40, 450});
    EXPECT_EQ(button, "");
}

TEST_F(ScrollViewTest, GlidesOnAfterAThrowAndSpringsBackFromItsEnds) {
    ScrollView* view = tall();
    drag({250, 200}, {250, 320}, 6);  // 20 points a frame
    lift({250, 320});
    const float lifted = view->inner()->y();
    rest();
    EXPECT_GT(view->inner()->y(), lifted + 150);

    // A finger that rested before it was lifted throws nothing.
    view->toTop();
    drag({250, 200}, {250, 320}, 6);
    frames(10);
    lift({250, 320});
    const float rested = view->inner()->y();
    rest();
    EXPECT_NEAR(view->inner()->y(), rested, 1);

    // Beyond its end it follows the finger half-heartedly and comes back, or stops dead without bouncing.
    view->toTop();
    drag({250, 400}, {250, 200});
    // Of the 200 points that the finger went past the top, the list follows between 30 and 130.
    EXPECT_LT(view->inner()->y(), -630);
    EXPECT_GT(view->inner()->y(), -730);
    lift({250, 200});
    rest();
    EXPECT_EQ(view->inner()->y(), -600);
    view->setBounce(false);
    drag({250, 400}, {250, 200});
    EXPECT_EQ(view->inner()->y(), -600);
    lift({250, 200});
}

TEST_F(ScrollViewTest, AFingerStopsAFastGlideAndPressesNothing) {
    ScrollView* view = tall();
    std::string log;
    put(Button::create(), {0, 0, 200, 1000}, &log, view);
    drag({250, 200}, {250, 320}, 4);
    lift({250, 320});
    frames(3);
    log = "";
    press({250, 300});
    const float stopped = view->inner()->y();
    frames(20);
    EXPECT_EQ(view->inner()->y(), stopped);
    lift({250, 300});
    EXPECT_EQ(log, "");
    tap({250, 300});
    EXPECT_EQ(log, "be");
}

TEST_F(ScrollViewTest, AListLaysOutItsRowsAndLeavesOtherChildrenAlone) {
    ListView* list = put(ListView::create(), {0, 0, 300, 400});
    list->setGap(10);
    Panel* cell = Panel::create({50, 50});
    cell->setPosition(7, 9);
    list->addChild(cell);
    for (int i = 0; i < 5; ++i) list->addRow(Panel::create({300, 100}));
    // Five rows of 100 and four gaps of 10 make 540. The first row hangs from the top at 540 - 100
    // = 440, and the cell, a plain child, takes no space.
    EXPECT_EQ(list->innerSize(), (Size{300, 540}));
    EXPECT_EQ(list->row(0)->position(), (Vec2{0, 440}));
    EXPECT_EQ(list->row(4)->position(), (Vec2{0, 0}));
    EXPECT_EQ(list->inner()->y(), -140);
    list->removeRow(1);
    // The third row has moved up to index 1 and the content is 430 high, so its y is 430 - 100 -
    // 110 = 220.
    EXPECT_EQ(list->row(1)->position(), (Vec2{0, 220}));
    EXPECT_EQ(cell->position(), (Vec2{7, 9}));
    EXPECT_EQ(list->childCount(), 5);
    list->removeAllChildren();
    EXPECT_EQ(list->rowCount() + list->childCount(), 0);
}
