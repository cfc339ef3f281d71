/*
 * Checks when queued jobs run, which of them a removed node, a scene change or the end of the game
 * discards, and how calls from the host wait for a listener. Jobs append letters to a log, so one
 * string shows both what ran and in which order.
 */
#include "time/MainQueue.h"

#include <thread>

#include "engine/EngineTest.h"
#include "host/HostCallbacks.h"

namespace eng {

using MainQueueTest = EngineTest;

TEST_F(MainQueueTest, JobsOfOtherThreadsSurviveASceneChangeAndTiedOnesDieWithTheirWindow) {
    std::string log;
    auto* window = added();
    auto* kept = added();
    // The thread is joined before any frame runs, so both jobs are queued by then; the delay, not
    // the order of posting, puts b last.
    std::thread([&] {
        MainQueue::post([&] { log += 'b'; }, 0.3f);
        MainQueue::post([&] { log += 'a'; });
    }).join();
    MainQueue::postFor(window, [&] { log += 'x'; }, 0.1f);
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
    run(0.2f);
    EXPECT_EQ(log, "akb");
}

// Ending the game runs delivered jobs early, even one due in 5 seconds, but drops the posted x.
TEST_F(MainQueueTest, WhatMayNotBeLostComesWhenTheGameEndsOrInItsNextLife) {
    std::string log;
    MainQueue::deliver([&] { log += 'a'; }, 5);
    MainQueue::post([&] { log += 'x'; });
    std::thread([&] { MainQueue::deliver([&] { log += 'b'; }); }).join();
    Director::end();
    EXPECT_EQ(log, "ab") << "in their order, also what was not due yet";
    std::thread([&] { MainQueue::deliver([&] { log += 'c'; }); }).join();
    Director::end();  // a life that never began has nobody to get it
    Director::replace(Scene::create());
    run(0.1f);
    EXPECT_EQ(log, "abc");
}

// Calls without a listener return false and are kept until the first add, which gets them in
// order, once.
TEST_F(MainQueueTest, TheHostMayCallBeforeTheGameListens) {
    EXPECT_FALSE(HostCallbacks::call("early", {1, std::string("x")}));
    EXPECT_FALSE(HostCallbacks::call("early", {2}));
    std::string log;
    const auto listen = [&] {
        HostCallbacks::add("early", [&](int code, const std::string& text) { log += std::to_string(code) + text; });
    };
    listen();
    EXPECT_EQ(log, "1x2");
    listen();  // the next life
    EXPECT_EQ(log, "1x2");
    log = "";
    for (const HostValue& code : {HostValue(1e30f), HostValue("1e30"), HostValue("nan"), HostValue("-7.5")})
        HostCallbacks::call("early", {code, ","});
    EXPECT_EQ(log, "-1,-1,-1,-7,") << "what is no code is none that means success";
    // The listener above refers to log, which ends with this test.
    HostCallbacks::add("early", [] {});
}

}  // namespace eng
