/*
 * Makes the profile and the events on first use and keeps them until they are cleared. The events
 * hold a reference to the profile, so the profile is made first and goes last.
 */
#include "player/EntityMgr.h"

#include <memory>
#include <utility>

#include "player/EventCenterMgr.h"
#include "player/Player.h"

Player* EntityMgr::createPlayer() {
    if (!player) player = new Player;
    return player;
}

EventCenterMgr* EntityMgr::createEventCenterMgr() {
    if (!eventCenterMgr) eventCenterMgr = new EventCenterMgr(*getPlayer());
    return eventCenterMgr;
}

void EntityMgr::reload() {
    // Destroying the player would lose the values of this run, so they are copied out and put back
    // afterwards.
    const PlayerRun run = *getPlayer();
    std::destroy_at(player);
    // Built at the same address, so pointers and references that others hold to the player stay
    // good. The events are rebuilt after it, because their constructor works on the new profile.
    std::construct_at(player);
    static_cast<PlayerRun&>(*player) = run;
    std::destroy_at(getEventCenterMgr());
    std::construct_at(eventCenterMgr, *player);
}

void EntityMgr::clearPlayer() {
    clearEventCenterMgr();  // it works on the profile
    delete std::exchange(player, nullptr);
}

void EntityMgr::clearEventCenterMgr() { delete std::exchange(eventCenterMgr, nullptr); }

Player& Player::get() { return *EntityMgr::get().getPlayer(); }
EventCenterMgr& EventCenterMgr::get() { return *EntityMgr::get().getEventCenterMgr(); }
