/*
 * Turns a reward's list of integers into the fields of its kind, and draws an id where the kind
 * leaves a choice. Each draw collects the candidates, takes out the excluded ids and picks from
 * the rest, without changing the reward.
 */
#include "data/RewardData.h"

#include <algorithm>

#include "basics/TovUtils.h"
#include "data/GradeLists.h"

namespace {
// One of the candidates that are not excluded, 0 when none is left.
int drawAllowed(const std::vector<int>& candidates, const std::vector<int>& excluded) {
    // A candidate listed twice stays in twice.
    std::vector<int> allowed;
    for (int id : candidates) {
        if (std::find(excluded.begin(), excluded.end(), id) == excluded.end()) allowed.push_back(id);
    }
    return drawId(allowed);
}

// The nine garments of every suit from one number to another.
void addGarments(int firstSuit, int lastSuit, std::vector<int>& to) {
    // A garment's id is its suit's number times 100 plus its part: suit 1048 adds 104801 to
    // 104809.
    for (int suit = firstSuit; suit <= lastSuit; ++suit) {
        for (int part = 1; part <= 9; ++part) to.push_back(suit * 100 + part);
    }
}
}  // namespace

void RewardData::initWithPraStr(const std::string& pra) { initWithPra(tov::TovUtils::getIntArrByJsonStr(pra)); }

void RewardData::initWithPra(const std::vector<int>& pra) {
    std::size_t next = 0;
    // Takes the next integer, or 0 past the end, so [1005] for a seed leaves the count at 0.
    auto read = [&](int& field) {
        field = next < pra.size() ? pra[next] : 0;
        ++next;
    };
    // Keeps what the fields held before, where reading on would set them to 0.
    if (pra.empty()) return;
    switch (type) {
        case REWARD_COINS:
        case REWARD_GEMS:
        case REWARD_EXP:
        case REWARD_PEIYU_SEED:
        case REWARD_PEIYU_MATERIALS:
        case REWARD_PEIYU_TICKETS:
        case REWARD_CANDY: break;
        case REWARD_SEED: read(seedId); break;
        // The comma keeps the order: first id, last id, then the count below.
        case REWARD_SEED_RANGE: read(seedMinId), read(seedMaxId); break;
        case REWARD_DRESS: read(dressId); break;
        case REWARD_DRESS_RANGE: read(dressMinId), read(dressMaxId); break;
        case REWARD_SUIT: read(suitId); break;
        case REWARD_SUIT_RANGE: read(suitMinId), read(suitMaxId); break;
        case REWARD_PASS_DRESS: read(tongXingDressFame); break;
        case REWARD_PASS_SEED: read(tongXingSeedFame); break;
        case REWARD_SEED_OF_GRADE:
        case REWARD_DRESS_OF_GRADE:
        case REWARD_SUIT_OF_GRADE: read(fame); break;
        case REWARD_UNUSED:
        case REWARD_DRESS_OF_GRADES:
        case REWARD_SUIT_OF_GRADES: read(fame), read(fameMax); break;
        // An unknown kind returns before its count is read.
        default: return;
    }
    read(count);
}

int RewardData::getSeedRewardSeedId(const std::vector<int>& excluded) const {
    return drawAllowed(idsBetween(seedMinId, seedMaxId), excluded);
}

int RewardData::getSuitRewardDressId(const std::vector<int>& excluded) const {
    return drawAllowed(idsBetween(suitMinId, suitMaxId), excluded);
}

int RewardData::getDressRewardDressId(const std::vector<int>& excluded) const {
    std::vector<int> garments;
    // Dividing by 100 drops the part, so bounds 104803 and 104902 still offer all eighteen
    // garments of suits 1048 and 1049.
    addGarments(dressMinId / 100, dressMaxId / 100, garments);
    return drawAllowed(garments, excluded);
}

int RewardData::getTongXingFameDressRewardDressId(const std::vector<int>& excluded) const {
    std::vector<int> garments;
    // Garment ids use the pass suit's number less 900: 1948 would add 104801 to 104809.
    for (int suit : passSuitsOfGrade(tongXingDressFame)) addGarments(suit - 900, suit - 900, garments);
    return drawAllowed(garments, excluded);
}

int RewardData::getTongXingFameSeedRewardSeedId(const std::vector<int>& excluded) const {
    return drawAllowed(passSeedsOfGrade(tongXingSeedFame), excluded);
}
