/*
 * Answers from saved values and table rows which scenes are open, how many potions there are,
 * which pet is owned and whether ads are off. The constructor first swaps a chosen scene or pet
 * that the tables do not support for a default, and the queries then treat an id without a row as
 * not owned.
 */
#include "player/PlayerGoods.h"

#include <algorithm>

#include "data/GameTables.h"
#include "player/Outside.h"

namespace {
constexpr int kGardenScene = 1, kDressRoomScene = 2;
constexpr int kDaysOfAScene = 3;
}  // namespace

PlayerGoods::PlayerGoods(const GameTables& tables) : tables_(tables) {
    // A scene of the other type fails as well as a missing one, so a dress room cannot end up as
    // the garden.
    const auto isScene = [&](int scene, int type) {
        const SceneSelData* row = tables.scenes.getSceneSelDataByID(scene);
        return row && row->sceneType == type;
    };
    if (!isScene(landScene_, kGardenScene)) landScene_.mend(scene::fields);
    if (!isScene(dressScene_, kDressRoomScene)) dressScene_.mend(scene::attic);
    if (!tables.pets.getPetDataByID(pet_)) pet_.mend(0);
}

int PlayerGoods::getSceneSelLastDay(int scene) const {
    // Bought today gives 3 - 1 - 0 = 2, two days ago gives 0; from the third day on it stays at
    // -1.
    return std::max(-1, kDaysOfAScene - 1 - boughtAt(scene).daysAgo());
}

bool PlayerGoods::isSceneOpen(int scene) const {
    const SceneSelData* row = tables_.scenes.getSceneSelDataByID(scene);
    return row && (row->unlockType < 1 || getSceneSelLockState(scene) || getSceneSelLastDay(scene) >= 0);
}

int PlayerGoods::getYaoShuiNumById(int potion) const {
    return tables_.yaoshuis.getYaoShuiDataByID(potion) ? potions_.get(potion) : 0;
}

bool PlayerGoods::isPetHaveGet(int pet) const { return tables_.pets.getPetDataByID(pet) && pets_.get(pet); }

void PlayerGoods::setPetGetState(int pet, bool owned) {
    if (tables_.pets.getPetDataByID(pet)) pets_.set(pet, owned);
}

bool PlayerGoods::getHaveBuyNoAD() const {
    // The saved flag counts only in the first three editions; a flag saved in another one is not
    // read here.
    switch (Edition::versionType) {
        case Edition::kGooglePlay:
        case Edition::kDrelkIos:
        case Edition::kAppStore: return noAds_;
        case Edition::kDrelkQv:
        case Edition::kDrelkZk: return Outside::noAds();
        default: return false;
    }
}

void PlayerGoods::setHaveBuyNoAD(bool bought) {
    if (Edition::versionType != Edition::kDrelkNormal) noAds_.set(bought);
}
