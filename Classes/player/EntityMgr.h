#pragma once
// Owns the one `Player`; everybody reaches the profile through it.
#include "Singleton.h"

class Player;

class EntityMgr : public tov::Singleton<EntityMgr> {
  public:
    Player* createPlayer();
    Player* getPlayer();

  private:
    Player* player = nullptr;
};
