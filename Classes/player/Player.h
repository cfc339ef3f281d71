#pragma once
// The player's profile: everything saved about the player, and the game's tables. This is the one entrance; each
// feature stands in a class of its own with its calls, listed below. Every setter saves at once.
//
//     Player& player = Player::get();
//     player.setSelectedPetId(1001);
//
// Money, seeds and potions come with `Earn`; money goes with `Spend`. A grant of several things is one change: hold
// saving together around it (`eng::Store::Together`).
#include "player/PlayerChunJie2021.h"  // the Spring Festival
#include "player/PlayerDaily.h"        // sign-in, lucky wheel, key box
#include "player/PlayerDresses.h"      // garments, suits, the outfit
#include "player/PlayerGoods.h"        // scenes, potions, pets, no ads
#include "player/PlayerLands.h"        // the eight plots
#include "player/PlayerLevel.h"        // coins, gems, level, exp, title
#include "player/PlayerPasses.h"       // season passes
#include "player/PlayerRun.h"          // what is true for this run only
#include "player/PlayerSeeds.h"        // seeds, their fame, harvests
#include "player/PlayerTables.h"       // all tables; messages and pictures by number
#include "player/PlayerTasks.h"        // daily tasks, achievements, newcomer tasks

class Player : public PlayerTables,
               public PlayerRun,
               public PlayerTasks,
               public PlayerLevel,
               public PlayerLands,
               public PlayerSeeds,
               public PlayerDresses,
               public PlayerGoods,
               public PlayerDaily,
               public PlayerPasses,
               public PlayerChunJie2021 {
  public:
    /// The one player, which `EntityMgr` owns.
    static Player& get();

    /// Loads the tables and the profile.
    Player();
    /// Midnight passes while the game runs. Whatever is counted by the day begins anew, as it does at a start.
    void onNewDayCall();
    Player(const Player&) = delete;
    Player& operator=(const Player&) = delete;
};
