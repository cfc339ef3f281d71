/*
 * Keeps seed stock, fame and harvest counts. Stock and fame are saved per seed, while harvests
 * live in a map sorted by seed and are saved as one text per group of twenty. The constructor
 * fills that map from the seed table before it reads the texts, so only known seeds have a count.
 * Later changes rewrite the text of the seed's group.
 */
#include "player/PlayerSeeds.h"

#include <algorithm>
#include <cstdio>

#include "basics/TovUtils.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/ProgressTables.h"
#include "event/Notices.h"
#include "player/EventCenterMgr.h"
#include "player/PlayerNotices.h"
#include "player/PlayerTasks.h"

namespace {
constexpr int kGroupSize = 20;  // harvests are saved in one text for so many seeds
// Rose and the 19 ids after it are group 1, the twentieth after it begins group 2. Changing the
// size would make saved texts land under the wrong keys.
int groupOf(int seed) { return (seed - seed::rose) / kGroupSize + 1; }
}  // namespace

PlayerSeeds::PlayerSeeds(const SeedDataList& seeds, PlayerTasks& tasks) : seeds_(seeds), tasks_(tasks) {
    initPlantSucSeedCount();
}

void PlayerSeeds::setSeedNum(int seed, int count, bool notify) {
    stock_.set(seed, count);
    if (notify) eng::Notices::post(Notice_SeedNum_Change);
}

bool PlayerSeeds::haveSeedNum() const {
    return std::any_of(seeds_.rows().begin(), seeds_.rows().end(),
                       [this](const auto& row) { return stock_.get(row.first) > 0; });
}

void PlayerSeeds::setSeedShengWangNum(int seed, int points) {
    // The old level has to be worked out before the new points overwrite the old ones.
    const int before = getSeedShengWangLvByShengWangNum(fame_.get(seed));
    const int now = getSeedShengWangLvByShengWangNum(points);
    {
        const eng::Store::Together together;
        fame_.set(seed, points);
        // Only a step up into level 4 counts for the achievement, not further points within it.
        if (now == 4 && before < 4) tasks_.addAhiveCompleteNum(AchiveData::makeFamous);
    }
    // A jump from 400 to 2500 points goes from level 1 to 3, but adds the seed once.
    if (now > before) addSeedFameLvUpArr(seed);
}

int PlayerSeeds::getSeedShengWangLvByShengWangNum(int points) {
    // 499 points are level 1, 500 level 2, 2000 level 3 and 5000 level 4, the highest.
    return points < 500 ? 1 : points < 2000 ? 2 : points < 5000 ? 3 : 4;
}

std::vector<int> PlayerSeeds::getSeedShengWangNumAndLv(int seed) const {
    const int points = fame_.get(seed);
    return {points, getSeedShengWangLvByShengWangNum(points)};
}

int PlayerSeeds::getPlantSucSeedCount(int seed) const {
    const auto found = harvests_.find(seed);
    return found == harvests_.end() ? 0 : found->second;
}

void PlayerSeeds::initPlantSucSeedCount() {
    // Zeros come first: the loop below fills in only seeds that it finds here.
    for (const auto& [seed, row] : seeds_.rows()) harvests_[seed] = 0;
    if (harvests_.empty()) return;
    // The map is sorted, so its last key gives the highest group.
    for (int group = 1; group <= groupOf(harvests_.rbegin()->first); ++group) {
        const std::string key = savedKey(DataSave_SucPlantSeedCount, group);
        const std::string text = eng::Store::getText(key);
        for (const std::string& piece : tov::TovUtils::SplitString(text, ",")) {
            int seed = 0, count = 0;
            // Each piece is a seed and its count, as in "1001_5"; one that does not parse is
            // skipped and the others still load.
            if (std::sscanf(piece.c_str(), "%d_%d", &seed, &count) != 2) continue;
            // Counts of seeds no longer in the table are passed over, and vanish from the text
            // when their group is next saved.
            if (const auto found = harvests_.find(seed); found != harvests_.end()) found->second = std::max(0, count);
        }
        // A group without a text gets one now, with a zero for each of its seeds.
        if (text.empty()) eng::Store::setText(key, getSaveSucPlantTypeStr(group));
    }
    eng::Store::flush();
}

std::string PlayerSeeds::getSaveSucPlantTypeStr(int group) const {
    const int first = seed::rose + (group - 1) * kGroupSize;
    std::string text;
    // lower_bound starts at the first known seed of the group, so gaps between ids do no harm.
    for (auto it = harvests_.lower_bound(first); it != harvests_.end() && it->first < first + kGroupSize; ++it) {
        if (!text.empty()) text += ",";
        text += std::to_string(it->first) + "_" + std::to_string(it->second);
    }
    return text;
}

void PlayerSeeds::setPlantSucSeedCount(int seed, int count, bool fromEvent) {
    const auto found = harvests_.find(seed);
    if (found == harvests_.end()) return;
    const eng::Store::Together together;
    // Pumpkins are counted by the event as well; a call with fromEvent set is not handed on to it.
    if (seed == seed::pumpkin && !fromEvent) events().setWS2021NanGuaGuoShiCount(count, true);
    found->second = count;
    // The text is built from the map, so the new count must be in it before this.
    eng::Store::setText(savedKey(DataSave_SucPlantSeedCount, groupOf(seed)), getSaveSucPlantTypeStr(groupOf(seed)));
    eng::Store::flush();
}

std::vector<int> PlayerSeeds::getStaticFameSeed1(int grade) { return passSeedsOfGrade(grade); }
