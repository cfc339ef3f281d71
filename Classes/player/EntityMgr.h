#pragma once
// Owns the one `Player` and the one `EventCenterMgr`; everybody reaches the profile and the events through them
// (`Player::get()`, `EventCenterMgr::get()`).
#include "basics/Singleton.h"

class EventCenterMgr;
class Player;

class EntityMgr : public tov::Singleton<EntityMgr> {
  public:
    /// Launch makes both, in this order. Later calls, and the getters, answer the same object.
    Player* createPlayer();
    EventCenterMgr* createEventCenterMgr();
    Player* getPlayer() { return player ? player : createPlayer(); }
    EventCenterMgr* getEventCenterMgr() { return eventCenterMgr ? eventCenterMgr : createEventCenterMgr(); }

    /// Reads everything saved again, into the same objects. What is true for this run only stays.
    void reload();
    /// What was saved stays saved. A test starts the game anew with these.
    void clearPlayer();
    void clearEventCenterMgr();

  private:
    Player* player = nullptr;
    EventCenterMgr* eventCenterMgr = nullptr;
};
