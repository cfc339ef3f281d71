#pragma once
// The flowers that the player wins for today's arena (jingjichang).
#include "data/SaveKeys.h"
#include "store/Store.h"

struct ArenaFlowers {
    static constexpr int forPlanting = 5, forVideo = 20;

    static void win(int flowers) {
        eng::Store::setInt(DataSave_JingJiGetHuaNum, eng::Store::getInt(DataSave_JingJiGetHuaNum) + flowers);
    }
};
