#include "player/Player.h"

#include "data/GameTables.h"

// Loading must not reach for the player: there is none yet. Each feature gets what it works with.
Player::Player()
    : PlayerTasks(tables()),
      PlayerLevel(tables().levels, *this),
      PlayerLands(tables()),
      PlayerSeeds(tables().seeds, *this),
      PlayerDresses(tables(), *this),
      PlayerGoods(tables()),
      PlayerPasses(tables()) {
    onNewDayCall();
}

void Player::onNewDayCall() {
    beginRenWuDay();
    beginLuckyDay();
    beginKeyBoxDay();
}
