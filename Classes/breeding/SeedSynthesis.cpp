/*
 * Draws what two harvests turn into: tryLuck() decides whether anything comes of them, then a
 * second roll picks a seed, a good seed or a garment. The chance of success is kept by Player and
 * moves with each draw.
 */
#include "breeding/SeedSynthesis.h"

#include <algorithm>
#include <cstdlib>

#include "data/GardenTables.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/WardrobeTables.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "store/Store.h"

using eng::Store;

/// The rows of this grade, or of the next one that has any.
template <class OfGrade>
static std::vector<int> fromGrade(int grade, OfGrade ofGrade) {
    constexpr int highest = 10;
    std::vector<int> ids;
    for (; ids.empty() && grade <= highest; ++grade) ids = ofGrade(grade);
    return ids;
}

static RewardDataList oneOf(const std::vector<int>& ids, ERewardType type) {
    return RewardData(type, {drawId(ids), 1});
}

// Asking also clears the flag, so the answer is true just once; draw() therefore keeps it for both
// rolls.
static bool isFirst() {
    if (!Store::getBool(DataSave_HeChengFirstTime, true)) return false;
    Store::setBool(DataSave_HeChengFirstTime, false);
    Store::flush();
    return true;
}

/// Whether it succeeds.
static bool tryLuck(bool surely) {
    // Successes lower the rate by 10 from 50 down, and a failure below 50 sets it back to 50: 50,
    // 40, 30, then 50. Above 50 it is the other way round: failures give 60, 70, and a success
    // returns to 50.
    constexpr int even = 50, step = 10;
    Player& player = Player::get();
    const int rate = player.getHeChengRate();
    const bool success = surely || std::rand() % 100 < rate;
    if (success)
        player.setHeChengRate(rate > even ? even : rate - step);
    else
        player.setHeChengRate(rate < even ? even : rate + step);
    return success;
}

RewardDataList SeedSynthesis::draw(int seed, int other) {
    const bool first = isFirst();
    if (!tryLuck(first)) {
        report(moment::synthesisFailed);
        return {};
    }
    const SeedDataList& seeds = Player::get().getSeedDataList();
    const DressDataList& garments = Player::get().getDressDataList();
    // The larger id leads, not the higher grade, so the order of the arguments does not matter.
    const int grade = seeds.row(std::max(seed, other)).grade();
    const int otherGrade = seeds.row(std::min(seed, other)).grade();
    const auto seedsOf = [&](int wanted) {
        return fromGrade(wanted, [&](int one) { return seeds.getFameSeedIds(one); });
    };
    const auto garmentsOf = [&](int wanted) {
        return fromGrade(wanted, [&](int one) { return garments.getFameDressIds(one); });
    };

    constexpr int good = 4, ofEvents = 10;
    // 95 lies past both limits below and so leads to the garment. Other draws split 80, 10 and 10
    // in a hundred.
    const int luck = first ? 95 : std::rand() % 100;
    if (luck < 80) {
        report(moment::synthesisSeed);
        return oneOf(seedsOf(grade < ofEvents ? grade : good), REWARD_SEED);
    }
    if (luck < 90) {
        report(moment::synthesisGoodSeed);
        return oneOf(seedsOf(good), REWARD_SEED);
    }
    report(moment::synthesisGarment);
    // Grades 7 and 2 become 4 and 2, and the garments of both join the draw; with equal grades one
    // list is enough.
    const int high = std::clamp(grade, 1, good), low = std::clamp(otherGrade, 1, good);
    std::vector<int> candidates = garmentsOf(high);
    if (low != high)
        for (const int garment : garmentsOf(low)) candidates.push_back(garment);
    return oneOf(candidates, REWARD_DRESS);
}
