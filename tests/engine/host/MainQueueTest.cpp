/*
 * Checks which jobs MainQueue still runs after their surroundings have gone. Letters in a log show
 * the order: untied jobs outlive a change of scene, those posted for a node end with it.
 */
#include "host/MainQueue.h"

#include <thread>

#include "engine/EngineTest.h"

namespace eng {

using MainQueueTest = EngineTest;

TEST_F(MainQueueTest, JobsOfOtherThreadsSurviveASceneChangeAndTiedOnesDieWithTheirWindow) {
    std::string log;
    auto* window = added();
    auto* kept = added();
    // Joined at once, so both jobs are queued before those posted below.
    std::thread([&] {
        MainQueue::post([&] { log += 'b'; }, 0.3f);
        MainQueue::post([&] { log += 'a'; });
    }).join();
    MainQueue::postFor(
        window, [&] { log += 'x'; }, 0.1f);
    MainQueue::postFor(kept, [&] {
        log += 'k';
        // Closed by a job, with another one waiting for the same frame.
        MainQueue::postFor(kept, [&] { kept->removeFromParent(); });
        MainQueue::postFor(kept, [&] { log += 'y'; });
    });
    frame();
    EXPECT_EQ(log, "ak");
    window->removeFromParent();
    Director::replace(Scene::create());
    run(0.2f);
    EXPECT_EQ(log, "ak");
    // Now 0.4 seconds have passed since the first frame, which is beyond the 0.3 of b.
    run(0.2f);
    EXPECT_EQ(log, "akb");
}

}  // namespace eng
