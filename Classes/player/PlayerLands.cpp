/*
 * Keeps the eight plot records in memory and mirrors each field under its own key in the store.
 * The constructor reads and repairs them once; after that reads come from memory, and a change
 * replaces a whole record and is written out at once. Plots are found by LandId, so that field has
 * to match the place in the array.
 */
#include "player/PlayerLands.h"

#include <algorithm>

#include "data/GameTables.h"
#include "data/ItemId.h"
#include "player/SavedValue.h"

PlayerLands::PlayerLands(const GameTables& tables) {
    using saved::read;
    // A seed that has left the table becomes 0, which reads as an empty plot or as no mutation.
    const auto known = [&](int seed) { return tables.seeds.getSeedDataByID(seed) ? seed : 0; };
    for (std::size_t i = 0; i < lands_.size(); ++i) {
        const int plot = plot::first + static_cast<int>(i);
        LandPlantInfoStruct& land = lands_[i];
        land.LandId = plot;
        const LandData* row = tables.lands.getLandDataByID(plot);
        const int price = row ? row->unlocknumber : 0;
        const std::string key = savedKey(DataSave_LandUnlockPraNum_, plot);
        const int left = eng::Store::getInt(key, land.UnlockPraNum);
        // The default of -1000 marks a plot that was never saved, since 0 already means unlocked.
        // Such a plot gets its price from the table and keeps the other defaults.
        const bool isNew = left <= land.UnlockPraNum;
        // A saved price can't exceed the table's: with 300 in the table, 500 becomes 300 and -5
        // becomes 0, unlocked.
        land.UnlockPraNum = isNew ? price : std::clamp(left, 0, price);
        if (isNew) {
            saved::write(key, price);
            continue;
        }
        land.PlantId = known(read(savedKey(DataSave_LandPlantId_, plot), 0));
        // Without a plant the remaining fields stay at their defaults, whatever the store still
        // holds for them.
        if (land.PlantId == 0) continue;
        land.BianYiId = known(read(savedKey(DataSave_LandBianYiId_, plot), 0));
        // A planted plot has at least stage 1, so a missing or zero stage is raised to it.
        land.PlantState = std::clamp(read(savedKey(DataSave_LandPlantState_, plot), 0), 1, 5);
        land.PlantGetReward = read(savedKey(DataSave_LandPlantGetReward_, plot), false);
        land.PlantStartTime = read(savedKey(DataSave_LandPlantStartTime_, plot), std::string());
        land.CaoState = std::clamp(read(savedKey(DataSave_LandCaoState_, plot), 0), 0, 2);
        land.ChongState = std::clamp(read(savedKey(DataSave_LandChongState_, plot), 0), 0, 2);
        land.TimeCao = read(savedKey(DataSave_LandTimeCao_, plot), std::string());
        land.TimeChong = read(savedKey(DataSave_LandTimeChong_, plot), std::string());
    }
}

LandPlantInfoStruct PlayerLands::getLandPlantInfo(int plot) const {
    for (const LandPlantInfoStruct& land : lands_) {
        if (land.LandId == plot) return land;
    }
    return {};
}

void PlayerLands::setLandPlantInfo(int plot, const LandPlantInfoStruct& record) {
    const auto place = static_cast<std::size_t>(plot - plot::first);
    // An unknown plot is ignored, and nothing is written.
    if (plot < plot::first || place >= lands_.size()) return;
    using saved::write;
    LandPlantInfoStruct& land = lands_[place];
    // The caller must hand back a complete record, as nothing is merged. A default UnlockPraNum of
    // -1000 would be saved too, and the plot would count as new at the next start.
    land = record;
    // The record may carry another id, or 0 from an empty one; getLandPlantInfo would then no
    // longer find this plot.
    land.LandId = plot;
    write(savedKey(DataSave_LandUnlockPraNum_, plot), land.UnlockPraNum);
    write(savedKey(DataSave_LandPlantId_, plot), land.PlantId);
    write(savedKey(DataSave_LandBianYiId_, plot), land.BianYiId);
    write(savedKey(DataSave_LandPlantState_, plot), land.PlantState);
    write(savedKey(DataSave_LandPlantGetReward_, plot), land.PlantGetReward);
    write(savedKey(DataSave_LandPlantStartTime_, plot), land.PlantStartTime);
    write(savedKey(DataSave_LandCaoState_, plot), land.CaoState);
    write(savedKey(DataSave_LandChongState_, plot), land.ChongState);
    write(savedKey(DataSave_LandTimeCao_, plot), land.TimeCao);
    write(savedKey(DataSave_LandTimeChong_, plot), land.TimeChong);
    eng::Store::flush();
}
