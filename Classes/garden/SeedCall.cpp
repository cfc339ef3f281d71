/*
 * Decides what a flower in bloom turns into. `call` books the harvest and, unless the flower is
 * kept for synthesis, works out a chance and passes it to `attempt`, which rolls once. A success
 * draws a result number and a failure uses 0; either way `show` builds the window that grants it.
 * `retry` enters again at `attempt` after a video, so harvest, drops and the seed's counter are
 * not booked twice.
 */
#include "garden/SeedCall.h"

#include <algorithm>
#include <cstdlib>
#include <vector>

#include "data/Edition.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "garden/HarvestDrops.h"
#include "garden/LandPlant.h"
#include "garden/PlantCallDressForm.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/TaskMgr.h"
#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/Video.h"

// The garment given while the guide runs, when a suit is unknown or empty, and first among the
// missing starters.
static constexpr int kFirstDress = 10104;

/// Of the starter suit, in their order.
static std::vector<int> missingStarters() { return Player::get().getMissingDresses(10101); }

// The list must not be empty, or the remainder would divide by zero; `drawResult` checks before
// each use.
template <class T>
static const T& drawn(const std::vector<T>& from) {
    return from[static_cast<std::size_t>(std::rand()) % from.size()];
}

// A rose succeeds for certain while a starter garment is missing, whatever the penalty. Otherwise
// a seed rate of 50 with fame level 4 and a penalty of 15 makes 50 + 20 - 15 = 55 for coins; a
// call with gems takes its own rate and no penalty. The sum is not limited to 0 to 100.
SeedCall::Chance SeedCall::chance(const SeedData& seed, By by, int penalty) {
    if (seed.id == seed::rose && !missingStarters().empty()) return {100};
    const int level = LandPlant::fameLevel(seed.id), fame = level == 4 ? 20 : level == 3 ? 10 : 0;
    return by == By::coins ? Chance{seed.callCoinsRate, fame, penalty} : Chance{seed.callGemsRate, fame};
}

void SeedCall::call(By by, int penalty) {
    TaskMgr& tasks = TaskMgr::get();
    if (by != By::synthesis) tasks.onOneTaskCompCall(ETaskType::call);
    report(moment::harvest);
    HarvestDrops::find(*seed_, true);

    Player& player = Player::get();
    if (by == By::synthesis) {
        player.setPlantSucSeedCount(seed_->id, player.getPlantSucSeedCount(seed_->id) + 1);
        report(moment::keptForSynthesis);
        return;
    }
    player.setSeedHavePlantNum(seed_->id, player.getSeedHavePlantNum(seed_->id) + 1);
    // Kept for `retry`, which works out the chance again. Only a call with coins has a loss to
    // remember.
    penalty_ = by == By::coins ? penalty : 0;
    attempt(chance(*seed_, by, penalty_).all(), true);
}

void SeedCall::attempt(int rate, bool offerRetry) const {
    const eng::Store::Together together;
    // The roll is 0 to 99, so a rate of 55 wins on 0 to 54. From 100 on it always wins, at 0 or
    // below never.
    if (std::rand() % 100 < rate)
        seedCallSuc();
    else
        seedCallFial(offerRetry);
}

void SeedCall::seedCallSuc() const {
    TaskMgr::get().onOneTaskCompCall(ETaskType::callSucceeded);
    show(drawResult(), false);
}

void SeedCall::seedCallFial(bool offerRetry) const {
    TaskMgr::get().onOneTaskCompCall(ETaskType::callFailed);
    show(PlantCallDressForm::failed, offerRetry);
}

int SeedCall::drawResult() const {
    switch (seed_->id) {
        case seed::bambooLeaf: return PlantCallDressForm::leaves;
        case seed::chocolate: return PlantCallDressForm::chocolate;
        case seed::lion: return PlantCallDressForm::lionPart + std::rand() % 3;
        case seed::pumpkin: return PlantCallDressForm::pumpkin;
        default: break;
    }
    if (Player::get().isYinDaoRunning()) return kFirstDress;
    // A surprise seed takes one of the suits 1001 to 1018, each call anew; other seeds have their
    // own.
    const int suitId = seed_->id == seed::surprise ? 1001 + std::rand() % 18 : seed_->suitId;
    const SuitData* suit = Player::get().getSuitDataList().getSuitDataByID(suitId);
    const int any = suit && !suit->dressIds.empty() ? drawn(suit->dressIds) : kFirstDress;
    if (seed_->id != seed::rose) return any;
    const std::vector<int> missing = missingStarters();
    if (missing.empty()) return any;
    // A rose fills up the starter suit: first 10104, then any other missing piece. Only a complete
    // suit leads to the free draw above.
    return std::ranges::find(missing, kFirstDress) != missing.end() ? kFirstDress : drawn(missing);
}

void SeedCall::show(int result, bool offerRetry) const {
    // Made in any case, since it gives what it shows: a slow video may come while another call is seen.
    const eng::Hold<PlantCallDressForm> window = eng::makeWith<PlantCallDressForm>(result, offerRetry);
    // The window may outlast this object, so the call holds a copy with its seed and penalty.
    window->setVideoCall([again = *this] { again.retry(); });
    Tell::inARoom([window] { MainForm::attachToCurrent(window, PlantCallDressForm::PLACE); });
}

// A video makes a better chance, always that of a call with coins.
void SeedCall::retry() const {
    const auto watched = [again = *this] {
        report(moment::callAgainWatched);
        SeedCall next = again;
        next.penalty_ = 0;
        // A chance of 55 rises to 90, while a certain 100 stays. Another video after a failure is
        // offered only in the harder editions.
        next.attempt(std::max(90, chance(*again.seed_, By::coins, again.penalty_).all()), Edition::isHarder());
    };
    Video::play(video::callAgain, nullptr, watched);
}
