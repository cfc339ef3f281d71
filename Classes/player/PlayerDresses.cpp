/*
 * Keeps which garments are owned, used and worn, and counts from them the finished suits and the
 * garments not yet used. The counts are built once at loading and then moved by one with each
 * change, so ownership has to change through setDressHaveGet. That call also pays for a finished
 * suit, and giveDress and giveSuit both go through it. Changing the outfit keeps a wide bag and a
 * wide circle from being worn together.
 */
#include "player/PlayerDresses.h"

#include <algorithm>
#include <cstdlib>

#include "base/Log.h"
#include "data/GameTables.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "event/Notices.h"
#include "player/Earn.h"
#include "player/PlayerNotices.h"
#include "player/PlayerTasks.h"

namespace {

constexpr int kParts = SuitData::pieces, kBag = 6, kCircle = 7;

// These bags and circles would lie over each other on the model.
constexpr int kWideBags[] = {10206, 10506, 10606, 10706, 10806, 10906, 11006, 11306, 11406, 11706, 11906, 12006, 12206,
                             12306, 12506, 12606, 12906, 13006, 13106, 13406, 13506, 13706, 13806, 14006, 14206, 14306,
                             14806, 15006, 15106, 15206, 15306, 15406, 15506, 15706, 15806, 15906, 16106, 16206, 16506,
                             16606, 16706, 16806, 16906, 17206, 17406, 17606, 17706, 17906, 18106, 18306, 18406, 18506};
// Both lists must stay in ascending order, because isWide uses a binary search and could miss a
// garment that is out of place.
constexpr int kWideCircles[] = {11507, 11607, 11807, 12207, 14107};

bool isWide(int part, int garment) {
    if (part == kBag) return std::ranges::binary_search(kWideBags, garment);
    return part == kCircle && std::ranges::binary_search(kWideCircles, garment);
}

bool isPart(int part) { return part >= 1 && part <= kParts; }

}  // namespace

PlayerDresses::PlayerDresses(const GameTables& tables, PlayerTasks& tasks) : tables_(tables), tasks_(tasks) {
    // The counts start at zero and come from the saved flags alone; no rewards are given here,
    // even for suits that are complete.
    for (const auto& [id, row] : tables_.dresses.rows()) {
        if (owned_.get(id)) count(row, 1);
        if (owned_.get(id) && !used_.get(id)) countNew(row.partTag, 1);
    }
    for (int part = 1; part <= kParts; ++part) {
        const DressData* row = tables_.dresses.getDressDataByID(worn_.get(part));
        // A garment that left the table, or that belongs to another part, is taken off.
        if (!row || row->partTag != part) worn_.mend(part, 0);
    }
}

// Answers whether this one completed its suit.
bool PlayerDresses::count(const DressData& garment, int change) {
    const SuitData* suit = tables_.suits.getSuitDataByID(garment.suitId);
    // Without a suit in the table this is -1, which the owned number never reaches, so such a
    // garment finishes nothing.
    const int all = suit ? static_cast<int>(suit->dressIds.size()) : -1;
    int& owned = ownedOfSuit_[garment.suitId];
    // Leaves the finished state before the number moves. In a suit of 9, going from 9 to 8 lowers
    // complete_ here, and going from 8 to 9 raises it below and answers true.
    if (owned == all) --complete_;
    owned += change;
    ownedCount_ += change;
    if (owned != all) return false;
    ++complete_;
    return true;
}

void PlayerDresses::countNew(int part, int change) {
    // Index 0 holds the total over all parts; a garment with an unknown part counts only there.
    new_[0] += change;
    if (isPart(part)) new_[part] += change;
}

void PlayerDresses::setDressHaveGet(int garment, bool owned) {
    const DressData* row = tables_.dresses.getDressDataByID(garment);
    if (!row) return eng::logWarn("garment %d does not exist", garment);
    const bool before = owned_.get(garment);
    // A garment owned already must not count twice or pay for its suit again.
    if (before && owned) return;

    bool suitDone = false;
    {
        // The block ends the common save before the popup entry, the notice and the reports
        // follow.
        const eng::Store::Together together;
        owned_.set(garment, owned);
        if (before != owned) {
            suitDone = count(*row, owned ? 1 : -1);
            // A garment marked as used earlier is not new, even when it is only now received.
            if (!used_.get(garment)) countNew(row->partTag, owned ? 1 : -1);
        }
        if (suitDone) {
            tasks_.addAhiveCompleteNum(AchiveData::finishSuits);
            tasks_.finishXinShouRenWuItem(PlayerTasks::finishASuit);
            // Grades 1 to 4 have achievements in a row: grade 3 counts for finishSuitsOfGrade + 2.
            if (row->fame >= 1 && row->fame <= 4)
                tasks_.addAhiveCompleteNum(AchiveData::finishSuitsOfGrade + row->fame - 1);
            // Cannot be null here, since count answers true only for a suit found in the table.
            const SuitData* suit = tables_.suits.getSuitDataByID(row->suitId);
            Earn::gems(gemsForSuit(suit->fame), false);  // the counter follows with the popup
        }
    }
    if (suitDone) {
        addSuitCompleteArrItem(row->suitId);
        if (complete_ == 10 || complete_ == 20 || complete_ == 30) report(moment::everyTenthSuit(complete_));
    }
    eng::Notices::post(Notice_DressClothNumChange);
    if (owned) report(moment::garments, ownedCount_);
    if (suitDone) report(moment::suits, complete_);
}

// Answers the sell price for a duplicate and 0 for a garment newly given; crediting the price is
// left to the caller.
int PlayerDresses::giveDress(const DressData& garment) {
    if (getDressHaveGet(garment.id)) return garment.sellPrice;
    setDressHaveGet(garment.id, true);
    return 0;
}

std::vector<int> PlayerDresses::getMissingDresses(int first) const {
    std::vector<int> missing;
    // Relies on nine ids in a row: from 10101 it looks at 10101 to 10109.
    for (int garment = first; garment < first + 9; ++garment)
        if (!getDressHaveGet(garment)) missing.push_back(garment);
    return missing;
}

int PlayerDresses::giveSuit(int suit) {
    const eng::Store::Together together;
    const SuitData* row = tables_.suits.getSuitDataByID(suit);
    int before = 0;
    for (int garment : row ? row->dressIds : std::vector<int>()) {
        // Asked before giving, so the answer is how many were owned already: with 3 of 9 owned it
        // is 3. An unknown suit gives 0.
        before += getDressHaveGet(garment);
        setDressHaveGet(garment, true);
    }
    return before;
}

void PlayerDresses::setDressHaveBeUsed(int garment, bool used) {
    if (used_.get(garment) == used) return;
    used_.set(garment, used);
    const DressData* row = tables_.dresses.getDressDataByID(garment);
    // Only owned garments are in the new counts, so the mark on any other is saved without
    // touching them.
    if (row && owned_.get(garment)) countNew(row->partTag, used ? -1 : 1);
}

bool PlayerDresses::isSuitPartAllGet(int suit) const {
    const SuitData* row = tables_.suits.getSuitDataByID(suit);
    return row && getSuitPartGetNum(suit) == static_cast<int>(row->dressIds.size());
}

int PlayerDresses::getSuitPartGetNum(int suit) const {
    // Looked up with find, as a suit without owned garments may have no entry.
    const auto found = ownedOfSuit_.find(suit);
    return found == ownedOfSuit_.end() ? 0 : found->second;
}

int PlayerDresses::gemsForSuit(int grade) {
    // Grade 3 brings 30 gems and grade 5 brings 50; grades 6 and 10 stay at 50, and the rest bring
    // none.
    if (grade >= 1 && grade <= 5) return 10 * grade;
    return grade == 6 || grade == 10 ? 50 : 0;
}

std::vector<int> PlayerDresses::getRoleDressIds() const {
    std::vector<int> garments;
    for (int part = 1; part <= kParts; ++part) garments.push_back(worn_.get(part));
    return garments;
}

int PlayerDresses::getRoleDressIdByPart(int part) const { return isPart(part) ? worn_.get(part) : 0; }

int PlayerDresses::changeRoleDressId(int part, int garment) {
    if (!isPart(part)) return 0;
    const eng::Store::Together together;
    int takenOff = 0;
    // For parts other than bag and circle isWide is false, so nothing else comes off. Putting on
    // bag 10206 over circle 11507 takes the circle off and answers 11507; otherwise the answer is
    // 0.
    if (const int other = part == kBag ? kCircle : kBag; isWide(part, garment) && isWide(other, worn_.get(other))) {
        takenOff = worn_.get(other);
        worn_.set(other, 0);
    }
    worn_.set(part, garment);
    return takenOff;
}

void PlayerDresses::changeRoleDressIds(const std::vector<int>& garments) {
    // The list runs from part 1 upwards, as getRoleDressIds gives it; any other length changes
    // nothing.
    if (garments.size() != kParts) return;
    const eng::Store::Together together;
    for (int part = 1; part <= kParts; ++part) worn_.set(part, garments[part - 1]);
}

std::vector<int> PlayerDresses::getStaticFameSuit1(int grade) { return passSuitsOfGrade(grade); }

int PlayerDresses::getShopLiBaoSuitRandId1() {
    const LiBaoData* pack = tables_.libaos.getLiBaoDataByID(5);
    const RewardData* reward = pack ? pack->rewardDataList.getRewardDataByTag(0) : nullptr;
    std::vector<int> untouched, begun;
    // Walks the suit range of the pack's first reward; without the pack or that reward the loop
    // does not run.
    for (int suit = reward ? reward->suitMinId : 0; reward && suit <= reward->suitMaxId; ++suit) {
        const SuitData* row = tables_.suits.getSuitDataByID(suit);
        if (!row || isSuitPartAllGet(suit)) continue;
        (getSuitPartGetNum(suit) == 0 ? untouched : begun).push_back(suit);
    }
    // Suits with no garment owned go first, and begun ones are drawn only when none of those is
    // left. The draw is kept in drawn_.
    return drawn_ = drawId(untouched.empty() ? begun : untouched);
}

std::string PlayerDresses::getDressPartIconByPartTag(int part) {
    static const char* const names[] = {"hair", "toushi", "eye",    "cloth",    "shoes",
                                        "bag",  "circle", "erhuan", "xianglian"};
    // The names stand in the order of the part numbers, so part 6 gives "bag", in line with kBag.
    // An unknown part gives an empty path.
    return isPart(part) ? std::string("res/pic/dress/icon/dressType_") + names[part - 1] + ".png" : "";
}
