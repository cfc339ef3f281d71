#include "player/EntityMgr.h"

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

void EntityMgr::clearPlayer() {
    clearEventCenterMgr();  // it works on the profile
    delete std::exchange(player, nullptr);
}

void EntityMgr::clearEventCenterMgr() { delete std::exchange(eventCenterMgr, nullptr); }

Player& Player::get() { return *EntityMgr::get().getPlayer(); }
EventCenterMgr& EventCenterMgr::get() { return *EntityMgr::get().getEventCenterMgr(); }
