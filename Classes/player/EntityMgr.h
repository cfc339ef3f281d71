#pragma once
// Owns the one `Player` and the calendar of events; everybody reaches them through it.
#include "Singleton.h"

class EventCenterMgr;
class Player;

class EntityMgr : public tov::Singleton<EntityMgr> {
  public:
    Player* createPlayer();
    Player* getPlayer();
    EventCenterMgr* createEventCenterMgr();
    EventCenterMgr* getEventCenterMgr();

  private:
    Player* player = nullptr;
    EventCenterMgr* eventCenterMgr = nullptr;
};
