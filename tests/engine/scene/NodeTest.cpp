/*
 * Checks the life of a node in the tree: entering, leaving, dying, being held and being moved, as
 * well as the search by name and the conversion of points. A removed node leaves its parent at
 * once but is destroyed only with the end of the frame, unless a Hold keeps it. The witness nodes
 * write what happens to them into a shared story, which the tests compare.
 */
#include "scene/Node.h"

#include <cmath>

#include "engine/EngineTest.h"

namespace eng {

using NodeTest = EngineTest;

namespace {

std::vector<std::string> story;

/// Writes down what happens to it.
struct Witness : Node {
    // Off at first, so that a test can build its tree before anything is written down.
    bool tells = false;
    // Run inside onEnter and the destructor, the two moments at which changing the tree is most
    // delicate.
    std::function<void()> entering, dying;
    void onEnter() override {
        if (tells) story.push_back(name() + " in");
        if (entering) entering();
    }
    void onExit() override {
        if (tells) story.push_back(name() + " out");
    }
    ~Witness() override {
        if (tells) story.push_back(name() + " dies");
        if (dying) dying();
    }
};

void expectNear(Vec2 a, Vec2 b) {
    EXPECT_LT(a.distance(b), 0.01f) << a.x << "," << a.y << " is not " << b.x << "," << b.y;
}

}  // namespace

TEST_F(NodeTest, RemovalWorksAtOnceAndTheNodeDiesWithTheFrame) {
    auto* parent = added();
    auto* window = added<Witness>(parent);
    window->setName("window");
    window->tells = true;
    int calls = 0;
    auto* inner = added<Witness>(window);
    inner->every(0, "tick", [&](float) { ++calls; });
    window->observe("news", [&](const std::string&) { ++calls; });
    frame();
    // The timer with length 0 ran once in this frame; no notice was posted.
    ASSERT_EQ(calls, 1);

    // The action runs before the schedule that is due in the same frame.
    parent->run(act::call([&] {
        window->removeFromParent();
        EXPECT_EQ(parent->childCount(), 0);
        // The exit hook has already run, but the window isn't dead yet, or its death would be the
        // last entry.
        EXPECT_EQ(story.back(), "window out");
        // Starts an action while the actions are being run, which must not disturb the one that is
        // running.
        Director::running()->run(act::delay(0));
    }));
    frame();
    // Still 1: the timer of the inner node was due in this frame too, but ended with the removal
    // of its window.
    EXPECT_EQ(calls, 1);
    EXPECT_EQ(story.back(), "window dies");
}

TEST_F(NodeTest, AHeldNodeCanBePutBackWithoutItsTasks) {
    int ticks = 0, touches = 0;
    const Hold<Node> cell(added());
    cell->every(0, "tick", [&](float) { ++ticks; });
    cell->listenTouches({[&](const Touch&) { return ++touches > 0; }, {}, {}, {}});
    // The removal ends the timer for good, while the touch listener stays and works again after
    // the return.
    cell->removeFromParent();
    run(0.1f);
    scene()->addChild(cell);
    tap({1, 1});
    EXPECT_EQ(ticks, 0);
    EXPECT_EQ(touches, 1);
}

TEST_F(NodeTest, DetachingAndMovingKeepTheTasks) {
    int ticks = 0;
    const Hold<Node> page(added());
    page->every(0.1f, "tick", [&](float) { ++ticks; });
    run(0.05f);
    // Unlike removeFromParent this keeps the timer, which merely stands still outside the scene.
    page->detach();
    run(1);
    EXPECT_EQ(ticks, 0);
    scene()->addChild(page);
    added()->addChild(page);  // moves it
    EXPECT_EQ(scene()->childCount(), 1);
    run(0.05f);
    // The 0.05 seconds before the detaching and the 0.05 after it make one tick; the second in
    // between doesn't count.
    EXPECT_EQ(ticks, 1);
}

TEST_F(NodeTest, ADestructorMayAddToTheSameParent) {
    auto* parent = added();
    auto* old = added<Witness>(parent);
    // Runs when the old node is destroyed at the end of the frame, after its parent was emptied.
    // Hence no child at first and one after the frame.
    old->dying = [parent] { parent->addChild(Node::create()); };
    added(parent);
    parent->removeAllChildren();
    EXPECT_EQ(parent->childCount(), 0);
    frame();
    EXPECT_EQ(parent->childCount(), 1);
}

TEST_F(NodeTest, AChildAddedInTheEnterHookEntersOnce) {
    story.clear();
    auto* parent = make<Witness>();
    parent->entering = [&] {
        auto* child = added<Witness>(parent);
        child->setName("child");
        child->tells = true;
        parent->removeAllChildren();
        // The removed child is still alive, as nodes die with the frame, so it may be added again
        // right away.
        parent->addChild(child);
    };
    auto* first = added<Witness>(parent);
    first->setName("first");
    first->tells = true;
    // Children that are already there enter before the hook of their parent runs, so the story
    // starts with the first one.
    scene()->addChild(parent);
    // The child tells nothing yet when it is added; what counts is its second coming.
    EXPECT_EQ(story, (std::vector<std::string>{"first in", "first out", "child out", "child in"}));
}

TEST_F(NodeTest, NamesAreSoughtNearestFirstAndUnderTheStatedParentOnly) {
    auto named = [&](Node* parent, const char* name) {
        auto* node = added(parent);
        node->setName(name);
        return node;
    };
    auto* left = named(scene(), "left");
    auto* right = named(scene(), "right");
    auto* deep = named(named(left, "panel"), "Btn_close");
    // Made after the deeper one of the same name, so the search can't find it first by age, only
    // by nearness.
    auto* near = named(left, "Btn_close");
    auto* other = named(right, "Btn_close");
    EXPECT_EQ(left->descendant("Btn_close"), near);
    EXPECT_EQ(left->child("panel")->child("Btn_close"), deep);
    EXPECT_EQ(right->descendant("Btn_close"), other);
    // The names differ in one capital; maybe answers null where nothing fits.
    EXPECT_EQ(right->maybe("Btn_Close"), nullptr);
    EXPECT_EQ(scene()->maybeChild("Btn_close"), nullptr);
}

TEST_F(NodeTest, PointsConvertThroughTurnedMirroredAndFlatParents) {
    const Hold<Node> outer(Node::create());  // in no scene, and hidden
    outer->setVisible(false);
    outer->setSize({100, 50});
    outer->setAnchor({0.5f, 0.5f});
    outer->setPosition(200, 100);
    outer->setScale(-2, 1);
    auto* inner = Node::create();
    outer->addChild(inner);
    inner->setPosition(100, 25);  // the middle of the right edge, seen at the left
    inner->setRotation(90);       // clockwise
    inner->setSize({10, 20});
    // The inner origin is 50 right of the outer middle; the scale of -2 makes that 100 to the left
    // of 200.
    expectNear(inner->toWorld({}), {100, 100});
    expectNear(inner->toWorld({0, 10}), {80, 100});
    expectNear(inner->toNode({80, 100}), {0, 10});
    // Undoing mirror and turn gives (5, 10), inside the size of 10 by 20; the next point gives
    // (-5, 10), just outside.
    EXPECT_TRUE(inner->hit({80, 95}));
    EXPECT_FALSE(inner->hit({80, 105}));

    // Flattened to a point, the node has no way back from the screen. It can't be hit, even where
    // it lies, and the result must not be infinite.
    outer->setScale(0);
    EXPECT_FALSE(inner->hit({200, 100}));
    EXPECT_TRUE(std::isfinite(inner->toNode({200, 100}).x));

    auto* layer = added<Layer>();  // fills the window and is scaled about its middle
    layer->setScale(0.5f);
    // The middle is (320, 480), and half of the way from there to the corner ends at (160, 240).
    expectNear(layer->toWorld({}), {160, 240});
}

TEST_F(NodeTest, ANodeKeepsItsPlaceOnTheScreenUnderANewParent) {
    auto* boat = added();
    boat->setPosition(50, 60);
    boat->setRotation(30);
    boat->setScale(2);
    auto* fish = added();
    fish->setPosition(300, 200);
    fish->moveTo(boat);
    EXPECT_EQ(fish->parent(), boat);
    // The boat is turned, enlarged and moved, so the fish needs new coordinates of its own to stay
    // where it is seen.
    expectNear(fish->toWorld({}), {300, 200});
}

}  // namespace eng
