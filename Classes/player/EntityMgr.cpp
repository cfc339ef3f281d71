#include "player/EntityMgr.h"

#include "player/Player.h"

Player* EntityMgr::createPlayer() { return player ? player : player = new Player; }
Player* EntityMgr::getPlayer() { return createPlayer(); }
