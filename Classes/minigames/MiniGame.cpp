#include "minigames/MiniGame.h"

#include "ui/Pending.h"

eng::Scene* MiniGame::loadMiniGame(bool) {
    Pending::service("MiniGame::loadMiniGame");
    return nullptr;
}
