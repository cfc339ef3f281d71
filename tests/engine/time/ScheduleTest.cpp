/*
 * Checks that scheduled calls keep time with even and uneven frames, and that target and key
 * together identify a schedule. Asking again with the same pair changes the existing entry instead
 * of adding one. Schedules may be ended and begun from within a call, and they end with their
 * target.
 */
#include "time/Schedule.h"

#include <numeric>

#include "engine/EngineTest.h"

namespace eng {

using ScheduleTest = EngineTest;

TEST_F(ScheduleTest, RepeatedCallsKeepTheirTimeOverMinutes) {
    // A frame of 0.25 is longer than most of the intervals, so several calls fall due in it:
    // twelve at 0.02.
    constexpr float uneven[] = {0.004f, 0.033f, 0.016f, 0.25f, 0.001f, 0.05f};
    for (const float interval : {0.02f, 0.03f, 0.05f, 0.2f, 1.0f}) {
        for (const bool even : {true, false}) {
            auto* clock = added();
            int calls = 0;
            double told = 0;
            clock->every(interval, "tick", [&](float dt) {
                ++calls;
                told += dt;
            });
            double time = 0;
            for (int i = 0; time < 180; ++i) {
                const float dt = even ? 1.0f / 60 : uneven[i % 6];
                time += dt;
                frame(dt);
            }
            // The difference may not grow with time: 180 seconds at 0.03 are 6000 calls, give or
            // take one.
            EXPECT_NEAR(calls, time / interval, 1) << interval;
            EXPECT_NEAR(told, time, interval + 0.01) << interval;
            clock->removeFromParent();
        }
    }
}

TEST_F(ScheduleTest, AskingAgainOnlySetsTheInterval) {
    auto* node = added();
    int calls = 0;
    auto tick = [&](float) { ++calls; };
    node->every(1, "tick", tick);
    run(0.5f);
    // Repeating the request does not restart the wait, so the call comes after 0.5 + 0.5 seconds.
    // At the new interval of 0.5 the last second adds two more.
    node->every(1, "tick", tick);
    run(0.5f);
    EXPECT_EQ(calls, 1);
    node->every(0.5f, "tick", tick);
    run(1);
    EXPECT_EQ(calls, 3);
}

TEST_F(ScheduleTest, ACallMayEndItsOwnScheduleAndStartItAgain) {
    auto* node = added();
    int first = 0, second = 0, neighbours = 0;
    node->every(0.1f, "spin", [&](float) {
        ++first;
        node->unschedule("spin");
        node->every(0.1f, "spin", [&](float) { ++second; });
        added()->every(0.1f, "spin", [&](float) { ++neighbours; });  // lists grow meanwhile
    });
    frame(1);  // ten calls are due, the first one ends them
    EXPECT_EQ(first, 1);
    EXPECT_EQ(second, 0);
    run(0.2f);
    EXPECT_EQ(first, 1);
    EXPECT_EQ(second, 2);
    EXPECT_EQ(neighbours, 2);
}

TEST_F(ScheduleTest, CallsByKeyLiveThroughSceneChangesAndBelongToTheirTarget) {
    struct Plain {
        virtual ~Plain() = default;
    };
    struct Window : Node, Plain {};
    int cleared = 0, other = 0;
    int service = 0;
    Schedule::after(&service, "CLEAR", 0.5f, [&] { cleared += 10; });
    // The same target and key replace the earlier request, so cleared ends at 1 and not at 11.
    Schedule::after(&service, "CLEAR", 0.1f, [&] { ++cleared; });
    const Hold<Window> window(make<Window>());
    Schedule::after(window.get(), "CLEAR", 0.1f, [&] { ++other; });
    Schedule::after(window.get(), "MORE", 0.1f, [&] { ++other; });
    Schedule::after(Node::create(), "CLEAR", 0.1f, [&] { ++other; });  // its target dies first
    Director::replace(Scene::create());
    // As the second base, Plain lies at another address than the window, yet both of its calls
    // must be found and cancelled.
    Schedule::cancelAll(static_cast<Plain*>(window.get()));  // the same window by its second base
    run(1);
    EXPECT_EQ(cleared, 1);
    EXPECT_EQ(other, 0);
}

}  // namespace eng
