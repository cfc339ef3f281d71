/*
 * Touches, resizes, clones and draws single widgets in the Stage scene and compares what they
 * report with what a player or a layout relies on. In the touch tests a finger goes through the
 * Director to the widgets under it, and the handlers write a letter for each phase or count
 * clicks. Many tests change a widget between press and lift, since a touch has to end properly
 * whatever happened to its widget meanwhile. The tables of cases run one sequence under several
 * such changes, each with a fresh button.
 */
#include "Stage.h"
#include "action/Action.h"
#include "draw/Renderer.h"
#include "ui/ScrollView.h"

using namespace eng;

class WidgetTest : public Stage {};

TEST_F(WidgetTest, TheTopmostTakesTheFingerAndPanelsBlockWhatLiesBelow) {
    std::string below, above, veil;
    put(ImageView::create(), {100, 100, 200, 200}, &below);
    Button* top = put(Button::create(), {150, 150, 50, 50}, &above);
    tap({160, 160});
    EXPECT_EQ(above, "be");
    EXPECT_EQ(below, "");

    // Without swallowing both get the whole touch.
    top->setSwallow(false);
    press({160, 160});
    move({165, 160});
    lift({165, 160});
    EXPECT_EQ(above, "bebme");
    EXPECT_EQ(below, "bme");

    // A veil blocks without a handler too, and nothing once it is hidden or only see-through.
    above = below = "";
    Panel* panel = put(Panel::create(), {0, 0, 640, 960});
    panel->setOpacity(0);
    tap({160, 160});
    EXPECT_EQ(above + below, "");
    // The hidden panel lets the tap through, and the button above still does not swallow, so both
    // widgets log "be".
    panel->setVisible(false);
    tap({160, 160});
    EXPECT_EQ(above + below, "bebe");

    // One that opens under a finger stops new ones only.
    above = below = "";
    press({160, 160});
    panel->setVisible(true);
    // The second finger meets the panel, while the first keeps the button it began on. Had the new
    // finger reached the button, its log would hold a second "b".
    press({170, 160}, 1);
    lift({160, 160});
    EXPECT_EQ(above, "be");
}

TEST_F(WidgetTest, ALiftOnTheWidgetEndsItAndAnyOtherCancels) {
    std::string log;
    int clicks = 0;
    Button* button = put(Button::create(), {100, 100, 100, 60}, &log);
    button->onClick([&](Widget*) { ++clicks; });
    button->setTouchShouldScale(true);
    press({150, 130});
    move({400, 400});
    lift({400, 400});
    EXPECT_EQ(log, "bmc");
    EXPECT_EQ(button->touch().point, (Vec2{400, 400}));
    EXPECT_EQ(clicks, 0);

    // It shrinks under a finger on its very edge, and the tap counts all the same.
    log = "";
    tap({101, 101});
    EXPECT_EQ(log, "be");
    EXPECT_EQ(clicks, 1);
}

TEST_F(WidgetTest, WhatWasSwitchedOffUnderTheFingerDoesNotFire) {
    struct Case {
        const char* name;
        void (*off)(Widget*);
        void (*on)(Widget*);
    };
    // Each case is undone again before the lift, so looking at the widget's state only at the end
    // would miss it. The move in between is still reported, and the cancel comes after it: "bmc".
    // The lock of 0.01 s is shorter than one frame, and two frames see it out.
    const Case cases[] = {
        {"hidden", [](Widget* w) { w->setVisible(false); }, [](Widget* w) { w->setVisible(true); }},
        {"disabled", [](Widget* w) { w->setEnabled(false); }, [](Widget* w) { w->setEnabled(true); }},
        {"unreachable", [](Widget* w) { w->setTouchEnabled(false); }, [](Widget* w) { w->setTouchEnabled(true); }},
        {"locked", [](Widget* w) { w->lock(0.01f); }, [](Widget*) { frames(2); }},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(each.name);
        std::string log;
        Button* button = put(Button::create(), {100, 100, 100, 60}, &log);
        press({150, 130});
        each.off(button);
        move({160, 130});
        each.on(button);
        lift({160, 130});
        EXPECT_EQ(log, "bmc");
        // The handler holds a pointer to this round's log, which dies with the round, so the
        // button has to leave the scene first.
        button->removeFromParent();
    }
}

TEST_F(WidgetTest, TheLockOfAPressedButtonEndsWhateverItsHandlerDid) {
    const struct {
        const char* name;
        void (*handler)(Widget*);
        int clicks;  // of two taps, the second after the lock
    } cases[] = {
        {"nothing", [](Widget*) {}, 2},
        {"stops its actions", [](Widget* w) { w->stopActions(); }, 2},
        {"leaves the scene for a moment",
         [](Widget* w) {
             Hold<Node> kept(w), parent(w->parent());
             w->removeFromParent();
             parent.get()->addChild(w);
         },
         2},
        {"switches itself off", [](Widget* w) { w->setTouchEnabled(false); }, 1},
        {"disables itself", [](Widget* w) { w->setEnabled(false); }, 1},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(each.name);
        int clicks = 0;
        Button* button = put(Button::create(), {100, 100, 100, 60});
        button->onClick([&](Widget* w) {
            ++clicks;
            // The lock comes before the case's own handler, so that each handler gets the chance
            // to disturb a lock already running.
            w->lock(0.5f);
            each.handler(w);
        });
        tap({150, 130});
        tap({150, 130});
        EXPECT_EQ(clicks, 1) << "locked";
        // These 30 frames are the 0.5 s of the lock, and the second tap has already used two more.
        // A button that switched itself off must stay off when the lock ends, hence its single
        // click.
        frames(30);
        tap({150, 130});
        EXPECT_EQ(clicks, each.clicks);
        button->removeFromParent();
    }
}

TEST_F(WidgetTest, PressScalingComesBackExactly) {
    const Vec2 inside{150, 130}, outside{500, 500};
    struct Case {
        const char* name;
        std::function<void(Button*)> end;
    };
    const Case cases[] = {
        {"lifted", [&](Button*) { lift(inside); }},
        {"lifted outside", [&](Button*) { lift(outside); }},
        {"taken away", [&](Button*) { finger(TouchPhase::cancelled, inside); }},
        {"hidden", [&](Button* b) { b->setVisible(false); }},
        {"disabled", [&](Button* b) { b->setEnabled(false); }},
        {"unreachable", [&](Button* b) { b->setTouchEnabled(false); }},
        {"locked", [&](Button* b) { b->lock(0.01f); }},
        {"its actions stopped", [&](Button* b) { b->stopActions(), lift(inside); }},
        {"taken out", [&](Button* b) { b->removeFromParent(), lift(inside); }},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(each.name);
        // The hold keeps the button alive in the case that takes it out of the scene, since it is
        // still read afterwards.
        const Hold<Button> button = put(Button::create(), {100, 100, 100, 60});
        button->setScale(1.3f, -0.7f);
        button->setTouchShouldScale(true);
        press(inside);
        EXPECT_EQ(button->scaleX(), 1.3f) << "it has no handler yet";
        lift(inside);
        button->onTouch([](Widget*, TouchPhase) {});
        press(inside);
        EXPECT_FLOAT_EQ(button->scaleX(), 1.3f * 0.9f);
        EXPECT_FLOAT_EQ(button->scaleY(), -0.7f * 0.9f);
        each.end(button);
        // Some cases neither lift the finger nor run a frame, so the scale has to be back as soon
        // as the call returns. The comparison is exact: dividing 1.3f * 0.9f by 0.9f again could
        // be off in the last bit.
        EXPECT_EQ(button->scaleX(), 1.3f);
        EXPECT_EQ(button->scaleY(), -0.7f);
        // In the cases that left the finger down this is its real lift, which must not undo the
        // scaling a second time.
        lift(inside);
        EXPECT_EQ(button->scaleX(), 1.3f);
        button->removeFromParent();
    }

    // A scale that a handler sets stays, in whichever call it does.
    for (TouchPhase when : {TouchPhase::began, TouchPhase::ended}) {
        Button* button = put(Button::create(), {100, 100, 100, 60});
        button->setTouchShouldScale(true);
        button->onTouch([when](Widget* sender, TouchPhase phase) {
            // The press takes the scale from 1 to 0.9. Once the handler has set 1.2, the end of
            // the touch must not put the old 1 back.
            if (phase == when) sender->setScale(1.2f);
        });
        tap(inside);
        EXPECT_EQ(button->scale(), 1.2f);
        button->removeFromParent();
    }
}

TEST_F(WidgetTest, AWindowMayCloseItselfFromItsOwnButton) {
    Node* window = Node::create();
    scene->addChild(window);
    const Weak<Node> weak(window);
    Button* button = put(Button::create(), {100, 100, 100, 60}, nullptr, window);
    bool wentOn = false;
    button->onTouch([&, window](Widget* sender, TouchPhase phase) {
        if (phase != TouchPhase::ended) return;
        window->removeFromParent();
        // This drops the handler while it is running, and the next line still uses its captures
        // and the sender. Both have to live until the call returns, although the window has left
        // the scene.
        sender->onTouch(nullptr);
        wentOn = sender->size().width == 100;
    });
    tap({150, 130});
    EXPECT_TRUE(wentOn);
    frames(1);
    // The handler's copy of the window is a raw pointer and the weak one owns nothing, so the
    // window has to be gone by now.
    EXPECT_FALSE(weak);
}

TEST_F(WidgetTest, TextsHaveTheirSizeAtOnce) {
    Text* text = Text::create("种子", 24);
    const Size two = text->size();
    text->setText("种子种子");
    EXPECT_NEAR(text->size().width, two.width * 2, 1);
    text->setFontSize(48);
    EXPECT_NEAR(text->size().width, two.width * 4, 2);

    text->setFit(100);
    EXPECT_LE(text->size().width, 100.5f);
    EXPECT_EQ(text->fontSize(), 48);

    text->setFontSize(20);
    text->setText("Plant a seed, water it, and call a garment from its flower when it has grown.");
    // A height of 0 leaves the height free: the text wraps at 200 and grows downwards, while {200,
    // 50} below fixes both.
    text->setArea({200, 0});
    EXPECT_EQ(text->size().width, 200);
    EXPECT_GT(text->size().height, 60);
    text->setArea({200, 50});
    EXPECT_EQ(text->size(), (Size{200, 50}));

    const Text* word = Text::create("Moonflower", 24);
    text->setText("Moonflower");
    text->setFontSize(24);
    // Ten points too narrow for a single word. Breaking it would make the text higher than the
    // word alone, shrinking makes it lower.
    text->setArea({word->size().width - 10, 0});
    const float line = text->size().height;
    EXPECT_LT(line, word->size().height) << "its letters shrink, it is not broken";
}

TEST_F(WidgetTest, PicturesKeepTheSizeOfTheirLayoutOrShowTheirOwn) {
    const std::string one = "res/pic/ui/btn_green.png", other = "res/pic/ui/star.png";
    const Size own = SpriteFrame::get(one)->size(), otherOwn = SpriteFrame::get(other)->size();
    // With two pictures of equal size the checks below could not tell which one the view follows.
    ASSERT_NE(own, otherOwn);
    ImageView* view = ImageView::create(one);
    EXPECT_EQ(view->size(), own);
    view->setPicture(other);
    EXPECT_EQ(view->size(), otherOwn);
    view->setSize({50, 40});
    view->setPicture(one);
    EXPECT_EQ(view->size(), (Size{50, 40}));
    view->setOwnSize(true);
    EXPECT_EQ(view->size(), own);
    view->setPicture(other);
    EXPECT_EQ(view->size(), otherOwn);
}

TEST_F(WidgetTest, AClonedRowHasEverythingBelowIt) {
    Panel* row = Panel::create({300, 80});
    row->setName("Panel_Row");
    Button* button = put(Button::create(), {10, 10, 100, 40}, nullptr, row);
    button->setName("Btn_go");
    button->setTitle("Go");
    button->setEnabled(false);
    Node* plain = Node::create();
    plain->setName("Node_icon");
    plain->setPosition(40, 50);
    row->addChild(plain, 3, 7);
    plain->addChild(ImageView::create("res/pic/ui/star.png"));

    Widget* copy = row->clone();
    EXPECT_EQ(copy->size(), (Size{300, 80}));
    auto* copied = copy->find<Button>("Btn_go");
    ASSERT_TRUE(copied);
    EXPECT_EQ(copied->title()->text(), "Go");
    // The title counts as a child, so a clone that made its own title and copied the old one too
    // would have two.
    EXPECT_EQ(copied->childCount(), 1);
    EXPECT_FALSE(copied->enabled());
    EXPECT_EQ(copied->position(), button->position());
    // This child is a plain Node and no Widget, and it has to come along with its tag, its z and
    // its own child.
    ASSERT_TRUE(copy->childByTag(7));
    EXPECT_EQ(copy->childByTag(7)->childCount(), 1);
    EXPECT_EQ(copy->childByTag(7)->z(), 3);
}

TEST_F(WidgetTest, TypedLettersGoIntoTheOpenField) {
    TextField* field = put(TextField::create("your code"), {100, 100, 300, 50});
    field->setMaxLength(4);
    Director::type("lost");
    frames(1);
    EXPECT_EQ(field->text(), "");
    tap({200, 120});
    EXPECT_EQ(TextField::opened(), field);
    Director::type("a花b\bcdef");
    frames(1);
    // The \b takes back the b, and then c and d fill the field up to four letters, so e and f are
    // dropped. The limit counts letters and not bytes, as the flower sign alone takes three in
    // UTF-8.
    EXPECT_EQ(field->text(), "a花cd");
    tap({600, 900});
    EXPECT_EQ(TextField::opened(), nullptr);
    tap({200, 120});
    field->removeFromParent();
    frames(1);
    EXPECT_EQ(TextField::opened(), nullptr);
}

namespace {
// Notes the opacity that the renderer has when this node's turn comes. It stays at -1 until the
// first draw.
struct Probe : Node {
    void draw(Renderer& renderer) override { seen = renderer.opacity(); }
    int seen = -1;
};
}  // namespace

TEST_F(WidgetTest, OpacityReachesTheBranchOnlyWhereItCascades) {
    Panel* faded = put(Panel::create(), {0, 0, 640, 960});
    Button* button = put(Button::create(), {0, 0, 100, 100}, nullptr, faded);
    auto* probe = make<Probe>();
    button->addChild(probe);
    button->setOpacity(0);
    const auto seen = [&] {
        // Saving the scene draws it, which runs the probe, so the value is fresh for each check.
        Renderer::get().saveScene(testing::TempDir() + "opacity.png");
        return probe->seen;
    };
    EXPECT_EQ(seen(), 255) << "a transparent button keeps its visible child";
    faded->setOpacity(102);
    faded->setCascadeOpacity(true);
    // The panel's 102 passes through the button, whose own 0 does not cascade. The fill's 20 below
    // belongs to the fill alone and leaves the branch at 102.
    EXPECT_EQ(seen(), 102);
    faded->setFill(Color::black(), 20);
    EXPECT_EQ(seen(), 102);
}
