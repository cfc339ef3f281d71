/*
 * Holds the table of fish and builds a fish from a randomly drawn row. The fish keeps a pointer to
 * that row, which its users read for speed, value and hook placement.
 */
#include "minigames/Fish.h"

#include <cstdlib>

using namespace eng;

constexpr FishLevelData fishLevelDatas[] = {
    {"fishing_ani_fiah_01.png", 10, 12, FishKind::points, 2, {0.1f, 0.3f}, 90, 1},
    {"fishing_ani_fiah_02.png", 20, 15, FishKind::points, 1, {0.1f, 0.3f}, 90, 1},
    {"fishing_ani_fiah_03.png", 10, 9, FishKind::points, 2, {0.4f, 0.9f}, 0, 1},
    {"fishing_ani_fiah_04.png", 10, 12, FishKind::timePenalty, 5, {0.1f, 0.2f}, 90, 1},
    {"fishing_ani_fiah_05.png", 5, 7.5f, FishKind::timePenalty, 10, {0.1f, 0.2f}, 90, 1},
    {"fishing_ani_fiah_06.png", 15, 10.5f, FishKind::timeBonus, 5, {0.1f, 0.2f}, 90, 1},
    {"fishing_ani_fiah_07.png", 10, 7.5f, FishKind::timeBonus, 10, {0.1f, 0.2f}, 90, 1},
    {"fishing_ani_fiah_08.png", 15, 6, FishKind::points, 3, {0.4f, 0.9f}, 0, 1},
    {"fishing_ani_fiah_09.png", 5, 4.5f, FishKind::points, 7, {0.1f, 0.4f}, 90, 2},
};

Fish* Fish::createRandom() {
    int chance = std::rand() % 100;
    // The chances add up to 100, so the walk stops inside the table. A draw of 35 loses 10, then
    // 20, and the 5 left is below the third row's 10. Changed chances must keep that sum.
    const FishLevelData* data = fishLevelDatas;
    while (chance >= data->chance) chance -= data++->chance;
    return make<Fish>(data);
}

bool Fish::init(const FishLevelData* data) {
    data_ = data;
    return Sprite::init(SpriteFrame::get(data->frameName));
}

Rect Fish::collisionRect() const {
    // A square as high as the fish, centred on its position, so a long fish is not caught by its
    // ends.
    const float side = size().height;
    return {position() - Vec2(side, side) * 0.5f, {side, side}};
}
