/*
 * Runs actions on nodes of an empty scene and checks when their steps happen and where they leave
 * the node. Time moves only when a test calls frame, run or tap, so each expected value follows
 * from the frame lengths given. Most steps that matter are calls which write to a log or a
 * counter, and several of them start, stop or remove actions while these are being run. Such calls
 * refer to locals of the test, so endless actions are removed before those locals go.
 */
#include "action/Action.h"

#include <cmath>

#include "engine/EngineTest.h"

namespace eng {

using ActionTest = EngineTest;

namespace {

/// Uneven frames that add up: fast ones, slow ones, hitches.
constexpr float frames[] = {0.004f, 0.033f, 0.016f, 0.09f, 0.001f, 0.05f, 0.016f, 0.07f};

}  // namespace

TEST_F(ActionTest, AnOpeningThatWasGivenBeforeASlowBuildPlaysInFull) {
    Node* window = nullptr;
    auto build = [&] {
        window = Node::create();
        window->setScale(0);
        window->run(act::sequence(act::scaleTo(0.2f, 1.1f), act::scaleTo(0.1f, 1)));
        scene()->addChild(window);
    };
    // The window is built from inside a touch, an action and a schedule, since the engine reaches
    // each of them at a different point of its work.
    const std::pair<const char*, std::function<void()>> from[] = {
        {"a touch",
         [&] {
             scene()->listenTouches({[&](const Touch&) { return build(), true; }, {}, {}, {}});
             tap({1, 1});
             scene()->ignoreTouches();
         }},
        {"an action",
         [&] {
             scene()->run(act::call(build));
             frame();
         }},
        {"a schedule",
         [&] {
             scene()->after(0.01f, build);
             while (!window) frame();
         }},
    };
    for (const auto& [name, open] : from) {
        SCOPED_TRACE(name);
        // Without this the schedule's loop would end at once on the window of the round before,
        // and the old one would be checked.
        window = nullptr;
        open();
        ASSERT_TRUE(window);
        // The opening lasts 0.3 s in all, so a frame counted at its full 0.8 s would end it
        // unseen. A scale below 0.7, on the way to 1.1 in 0.2 s, means that less than about 0.13 s
        // was counted.
        frame(0.8f);  // the building took that long
        EXPECT_GT(window->scale(), 0);
        EXPECT_LT(window->scale(), 0.7f);
        run(0.3f);
        EXPECT_EQ(window->scale(), 1);
    }
}

TEST_F(ActionTest, TimeIsCarriedFromStepToStepAndRoundToRound) {
    for (const bool even : {true, false}) {
        SCOPED_TRACE(even ? "even frames" : "uneven frames");
        auto* floating = added();
        floating->setPosition(7.3f, 11.1f);
        floating->run(act::forever(act::sequence(act::moveBy(0.37f, {0, 5.3f}), act::moveBy(0.37f, {0, -5.3f}))));
        auto* chained = added();
        int links = 0;
        // The time is added before the frame runs, so ended holds the moment at which that frame
        // is over; the 0.1 allowed below covers the longest frame, 0.09.
        double time = 0, ended = 0;
        // Each link gives the next one from its own call.
        std::function<void()> next = [&] {
            // 6000 links of 0.02 s make 120 s. If what is left of a frame were lost, each link
            // would need two frames of 1/60 s, 200 s in all, and ended would still be 0 when the
            // loop stops.
            if (++links < 6000) {
                chained->run(act::sequence(act::delay(0.02f), act::call(next)));
            } else {
                ended = time;
            }
        };
        chained->run(act::sequence(act::delay(0.02f), act::call(next)));
        int beats = 0;
        auto* drum = added();
        drum->run(act::forever(act::sequence(act::delay(0.05f), act::call([&] { ++beats; }))));
        frame(0);
        for (int i = 0; time < 121; ++i) {
            const float dt = even ? 1.0f / 60 : frames[i % 8];
            time += dt;
            frame(dt);
        }
        EXPECT_NEAR(ended, 120, 0.1);
        EXPECT_NEAR(beats, time / 0.05, 2);
        // Below 1 the node rises and from 1 to 2 it sinks: 0.555 s into a round the phase is 1.5,
        // so it is half of 5.3 above 11.1.
        const double phase = std::fmod(time, 0.74) / 0.37;
        EXPECT_NEAR(floating->y(), 11.1 + 5.3 * (phase < 1 ? phase : 2 - phase), 0.05);
        EXPECT_FLOAT_EQ(floating->x(), 7.3f);
        // The drum goes on forever and counts in beats, which ends with this round of the loop.
        scene()->removeAllChildren();
    }
}

TEST_F(ActionTest, ChainedMovesEndExactlyOnTheirTargets) {
    auto* coin = added();
    coin->setPosition(1, 2);
    coin->setOpacity(0);
    coin->run(act::sequence(act::moveTo(0.1f, {33.3f, 44.4f}), act::moveBy(0.03f, {10, 0}), act::rotateBy(0.05f, 90),
                            act::rotateTo(0.05f, 45), act::jumpTo(0.1f, {5.5f, 6.6f}, 40, 2), act::scaleTo(0, 2, 3),
                            act::fadeIn(0.01f), act::hide()));
    frame(0.05f);
    EXPECT_LT(coin->x(), 33);
    // The steps take 0.34 s and the nine frames 0.45 s. One frame has to pass through several
    // short steps, and the scaling of length 0 must still set its values.
    for (int i = 0; i < 8; ++i) frame(0.05f);
    EXPECT_EQ(coin->position(), (Vec2{5.5f, 6.6f}));
    EXPECT_EQ(coin->rotation(), 45);
    EXPECT_EQ(coin->scaleY(), 3);
    EXPECT_EQ(coin->opacity(), 255);
    EXPECT_FALSE(coin->visible());
    EXPECT_EQ(coin->actionCount(), 0);
}

TEST_F(ActionTest, AStepMayStopEverythingAndStartAnew) {
    auto* box = added();
    std::string log;
    auto say = [&](char c) { return act::call([&log, c] { log += c; }); };
    // The call stops the very sequence it belongs to. It still runs to its own end and logs b, but
    // x, y, the other two rounds and z never come.
    box->run(act::repeat(3, act::sequence(say('a'), act::call([&] {
                                              box->stopActions();
                                              box->run(act::sequence(act::delay(0.1f), say('n')), 5);
                                              log += 'b';
                                          }),
                                          say('x'), act::delay(0.01f), say('y'))));
    box->run(act::sequence(act::delay(0.1f), say('z')));
    frame();
    EXPECT_EQ(log, "ab");
    EXPECT_TRUE(box->runsAction(5));
    run(0.5f);
    EXPECT_EQ(log, "abn");
    EXPECT_FALSE(box->runsAction(5));
}

TEST_F(ActionTest, PausingStopsInMidSequenceAndGoesOnThere) {
    auto* node = added();
    auto* child = added(node);
    std::string log;
    auto say = [&](char c) { return act::call([&log, c] { log += c; }); };
    // The pause takes hold before the next step, so b waits. The child is not paused with its
    // parent and logs c, and d, given during the pause, waits behind b.
    node->run(act::sequence(say('a'), act::call([node] { node->pause(); }), say('b')));
    child->run(act::sequence(act::delay(0.1f), say('c')));
    run(0.2f);
    node->run(say('d'));
    run(0.1f);
    EXPECT_EQ(log, "ac");
    EXPECT_EQ(node->actionCount(), 2);
    node->resume();
    frame();
    EXPECT_EQ(log, "acbd");
}

TEST_F(ActionTest, RoundsWithoutLengthDoNotHang) {
    auto* tip = added();
    int rounds = 0;
    tip->run(act::forever(act::sequence(act::moveBy(0, {0, 0}), act::call([&] { ++rounds; }))));
    int calls = 0;
    std::function<void()> again = [&] {
        ++calls;
        tip->run(act::call(again));
    };
    tip->run(act::call(again));
    run(1);
    // A round without length is run once a frame, 60 times in a second. The chain of calls may go
    // further within a frame, but has to stay below 20 a frame on average.
    EXPECT_EQ(rounds, 60);
    EXPECT_GE(calls, 60);
    EXPECT_LT(calls, 60 * 20);
    tip->removeFromParent();
}

TEST_F(ActionTest, OfTwoClosingAnimationsOnlyTheFirstToEndFinishes) {
    const Hold<Node> window(added());
    int closed = 0;
    // The shorter animation ends first and removes the window, which must keep the longer one from
    // reaching its call.
    for (const float seconds : {0.2f, 0.1f})
        window->run(act::sequence(act::scaleTo(seconds, 0), act::call([&] {
                                      ++closed;
                                      window->removeFromParent();
                                  })));
    run(1);
    EXPECT_EQ(closed, 1);
}

}  // namespace eng
