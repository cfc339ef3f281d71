#pragma once
// A game without screen and host, with a store in memory and a clock that stands still until it is set.
#include <gtest/gtest.h>

#include <string>

#include "event/Notices.h"
#include "player/EntityMgr.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "time/Clock.h"

class PlayerFixture : public testing::Test {
  protected:
    PlayerFixture() : before_(eng::Clock::now()) {
        eng::Clock::simulate(true);
        eng::Clock::set({2021, 11, 22, 9, 30, 0});
        newPlayer();
    }
    ~PlayerFixture() override {
        EntityMgr::get().clearPlayer();
        eng::Store::close();
        eng::Clock::set(before_);
        eng::Clock::simulate(false);
    }

    static void newPlayer() {
        EntityMgr::get().clearPlayer();
        eng::Store::open(":memory:");
    }
    /// Leaves the game and starts it again, at once or at another time.
    static void restart() { EntityMgr::get().clearPlayer(); }
    static void restart(const eng::DateTime& at) {
        restart();
        eng::Clock::set(at);
    }
    static Player& player() { return Player::get(); }
    static std::string saved(const std::string& key) { return eng::Store::getText(key); }

  private:
    const eng::DateTime before_;
};
