#include "player/EntityMgr.h"

#include "player/EventCenterMgr.h"
#include "player/Player.h"

Player* EntityMgr::createPlayer() { return player ? player : player = new Player; }
Player* EntityMgr::getPlayer() { return createPlayer(); }
EventCenterMgr* EntityMgr::createEventCenterMgr() {
    return eventCenterMgr ? eventCenterMgr : eventCenterMgr = new EventCenterMgr;
}
EventCenterMgr* EntityMgr::getEventCenterMgr() { return createEventCenterMgr(); }
