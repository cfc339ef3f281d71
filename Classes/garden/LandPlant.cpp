/*
 * Holds the rules of one plot and writes its record back through `Player` after changes. A plant
 * goes round a loop: watering starts a stage, time or a payment ends it, its coins are collected,
 * and it is thirsty again until stage 5 is paid and it can be harvested. The state is not stored
 * but worked out from the record's fields. `load()` catches up from saved moments, while `pass()`
 * counts down `secondsLeft_` and `wait_`, which live in memory alone. Both have to lead to the
 * same kind of record.
 */
#include "garden/LandPlant.h"

#include <algorithm>
#include <cstdlib>
#include <utility>

#include "basics/GameTime.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "player/Arena.h"
#include "player/DayCount.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "player/SavedValue.h"
#include "player/TaskMgr.h"

using tov::Date;
using tov::TovUtils;

static constexpr int kLastStage = 5;

// Null for an id that is not in the table, which callers have to check.
static const SeedData* rowOf(int seed) { return Player::get().getSeedDataList().getSeedDataByID(seed); }
static Date dateOf(const std::string& time) { return TovUtils::SplitStringToInt(time, ":"); }

/// Seconds from that moment to now; negative when it is still to come.
static int secondsSince(const Date& then) { return TovUtils::secondsBetween(then, GameTime::steady()); }

// The chance in percent that a stage brings weeds (cao), or pests (chong).
static int getZhangCaoRate(int stage) { return stage == 3 ? 12 : 10; }
static int getZhangChongRate(int) { return 30; }

const LandTrouble& LandTrouble::of(Kind kind) {
    // In the order of `Kind`: weeds from stage 2 on, with 10 percent or 12 at stage 3, and pests
    // from stage 4 on, with 30 percent.
    static const LandTrouble all[kinds] = {{2, getZhangCaoRate, potion::weedKiller},
                                           {4, getZhangChongRate, potion::insecticide}};
    return all[kind];
}

// --- what it is ---

LandPlant::State LandPlant::stateOf(const LandPlantInfoStruct& record) {
    // The order of the tests matters, as later ones rely on the earlier. A fresh seed has no start
    // time, its reward flag is true and its stage is 1, so it comes out as thirsty; with the flag
    // false it would be paying.
    if (record.UnlockPraNum > 0) return State::locked;
    if (record.PlantId <= 0) return State::empty;
    if (!record.PlantStartTime.empty()) return State::growing;
    if (!record.PlantGetReward) return State::paying;
    return record.PlantState < kLastStage ? State::thirsty : State::grown;
}

// The stage at whose end it mutated still pays as the seed that was planted.
const SeedData* LandPlant::payer(const LandPlantInfoStruct& record) {
    // A plant that mutated on reaching stage 3 is paid for stage 3 by the planted seed's row, and
    // for stage 5 by the mutated one's.
    const bool asPlanted = record.BianYiId <= 0 || (record.PlantStartTime.empty() && record.PlantState == 3);
    return rowOf(asPlanted ? record.PlantId : record.BianYiId);
}

// The entries refer to the record's fields and to `wait_`, so a change made through one lands in
// this plant. It still has to be saved.
auto LandPlant::troubles() -> std::array<Trouble, LandTrouble::kinds> {
    return {{{LandTrouble::weeds, record_.CaoState, record_.TimeCao, wait_[0]},
             {LandTrouble::pests, record_.ChongState, record_.TimeChong, wait_[1]}}};
}

bool LandPlant::has(LandTrouble::Kind kind) const {
    return (kind == LandTrouble::weeds ? record_.CaoState : record_.ChongState) == Trouble::there;
}

// 5 for each trouble that is there now, so 0, 5 or 10. One still on its way or already removed
// costs nothing.
int LandPlant::penalty(const LandPlantInfoStruct& record) {
    return (record.CaoState == Trouble::there ? 5 : 0) + (record.ChongState == Trouble::there ? 5 : 0);
}

int LandPlant::fameLevel(int seed) {
    return PlayerSeeds::getSeedShengWangLvByShengWangNum(Player::get().getSeedShengWangNum(seed));
}

int LandPlant::stageSeconds(const SeedData& seed, int stage) {
    const int base = seed.growTime[static_cast<std::size_t>(std::clamp(stage, 1, 4) - 1)];
    // Each level of fame takes a tenth of the base time off: 600 seconds stay 600 at level 1 and
    // become 360 at level 5.
    return static_cast<int>((11 - fameLevel(seed.id)) * base * 0.1);
}

void LandPlant::save() const { Player::get().setLandPlantInfo(plot_, record_); }

void LandPlant::findSeed() { seed_ = rowOf(record_.BianYiId > 0 ? record_.BianYiId : record_.PlantId); }

// --- catching up ---

void LandPlant::load() {
    record_ = Player::get().getLandPlantInfo(plot_);
    secondsLeft_ = 0;
    wait_ = {};
    findSeed();
    if (!seed_ || record_.UnlockPraNum > 0) return;
    bool changed = state() == State::growing && catchUpStage();
    // Uses `|=` and not `||`, so the second trouble is caught up even when something has already
    // changed.
    for (const Trouble& trouble : troubles()) changed |= catchUp(trouble);
    if (changed) save();
}

bool LandPlant::catchUpStage() {
    const int stage = record_.PlantState;
    if (stage == kLastStage) {  // nothing grows any more
        record_.PlantStartTime.clear();
        return true;
    }
    const int passed = secondsSince(dateOf(record_.PlantStartTime)), needed = stageSeconds(*seed_, stage);
    if (passed < needed) {
        // With 600 seconds needed and 250 passed, 350 are left. If the start lies in the future,
        // the full 600 are.
        secondsLeft_ = needed - std::max(0, passed);
        if (passed >= 0) return false;
        record_.PlantStartTime = GameTime::steadyText();  // damaged: the stage begins anew
        return true;
    }
    // An unseen stage never mutates; the surprise flower takes its jump to full bloom all the same.
    const bool jumps = record_.PlantId == seed::surprise && stage >= 2 && record_.BianYiId <= 9;
    // However long the player was away, no more than this one stage ends, because the next needs
    // collecting and watering first.
    record_.PlantState = jumps ? kLastStage : std::min(stage + 1, kLastStage);
    record_.PlantStartTime.clear();
    record_.PlantGetReward = false;
    return true;
}

bool LandPlant::catchUp(const Trouble& trouble) const {
    if (!trouble.isComing() || neverTroubled()) return false;
    // The sign is turned round: a moment 40 seconds ahead gives -40 since then, thus a wait of 40.
    trouble.wait = -secondsSince(dateOf(trouble.time));
    if (trouble.wait > 0) return false;
    trouble.become(Trouble::there);
    return true;
}

// --- what the player does ---

bool LandPlant::canPlant(const SeedData& seed) const {
    return state() == State::empty && Player::get().getSeedNum(seed.id) > 0;
}

static void countForReports() {
    using eng::Store;
    const DayCount today(FireBaseLandPlantCount, FireBaseLandPlantOpenTime);
    today.set(today.get() + 1);
    Store::setInt(adjustPlantSeedNumPerDay, saved::read(adjustPlantSeedNumPerDay) + 1);
    report(moment::planted, today.get());
}

// Expects `canPlant()` to hold: it overwrites the record and takes one seed from the stock without
// checking either.
void LandPlant::plant(const SeedData& seed) {
    Player& player = Player::get();
    const eng::Store::Together together;
    record_.PlantId = seed.id;
    record_.BianYiId = 0;
    record_.PlantState = 1;
    // Nothing is owed for stage 1. Were this false, the plot would ask to be collected instead of
    // watered.
    record_.PlantGetReward = true;
    record_.PlantStartTime.clear();
    for (const Trouble& trouble : troubles()) trouble.become(Trouble::none);
    findSeed();
    save();

    player.setSeedNum(seed.id, player.getSeedNum(seed.id) - 1);
    countForReports();
    TaskMgr::get().onOneTaskCompCall(ETaskType::plant);
    player.addRenWuCompletNum(RenWuData::plant);
    player.addAhiveCompleteNum(AchiveData::plant);
    Arena::addFlowers(Arena::forPlanting);
    if (seed.id <= seed::lastOfGradeC) player.countXinShouRenWuItem(Player::plantFiveOfGradeC, seedPlantFameCNum, 5);
    eng::Store::flush();
}

LandPlant::News LandPlant::water(bool guide) {
    if (state() != State::thirsty) return {};
    const eng::Store::Together together;
    // Troubles are drawn once per watering, for the stage that is about to run.
    for (const Trouble& trouble : troubles()) rollTrouble(trouble, guide);
    record_.PlantStartTime = GameTime::steadyText();
    secondsLeft_ = stageSeconds(*seed_, record_.PlantState);
    save();
    const int paid = guide ? 0 : saved::read(paidStages());
    if (paid < 1) return {};
    eng::Store::setInt(paidStages(), paid - 1);
    // A stage paid for earlier is spent here. `finishStage()` acts on a growing plant, so the
    // start time must have been set above, even though it is cleared again at once.
    return finishStage();
}

bool LandPlant::neverTroubled() const {
    const int seed = record_.PlantId;
    // The limit includes a `BianYiId` of 0, a plant that has not mutated.
    return (seed == seed::surprise || seed == seed::bambooLeaf || seed == seed::pumpkin) && record_.BianYiId <= 10;
}

void LandPlant::rollTrouble(const Trouble& trouble, bool guide) const {
    const LandTrouble& rules = LandTrouble::of(trouble.kind);
    const int stage = record_.PlantState;
    // A trouble that is there or was removed is not drawn again for this plant. One that never
    // arrived was set back to none by `finishStage()` and may be.
    if (trouble.state != Trouble::none || !trouble.time.empty() || stage < rules.firstStage) return;
    trouble.wait = 0;
    if (guide) {
        // Under the guide the trouble is certain at its first stage, and with a wait of 0 it
        // appears on the next tick.
        if (stage != rules.firstStage) return;
    } else {
        if (neverTroubled() || std::rand() % 100 >= rules.chance(stage)) return;
        const int base = seed_->growTime[static_cast<std::size_t>(stage - 1)];
        // With a base of 600 this gives 1 to 599; the inner `max` avoids dividing by zero. The
        // base is not shortened by fame, so the moment can lie beyond the stage's end, and then
        // the trouble is dropped.
        trouble.wait = std::max(1, std::rand() % std::max(1, base));
    }
    // The moment is saved for `load()`; the wait serves `pass()` while the plot is in memory.
    trouble.time = TovUtils::getTimeStr(TovUtils::getAfterTimeArr(GameTime::steady(), trouble.wait));
}

LandPlant::Pay LandPlant::collect() {
    Pay pay;
    if (state() != State::paying) return pay;
    const eng::Store::Together together;
    // Marks the stage as paid, so a second call finds another state and returns zeros.
    record_.PlantGetReward = true;
    save();

    Player& player = Player::get();
    const int stage = record_.PlantState;
    const SeedData* payer = LandPlant::payer(record_);
    if (payer && stage >= 2) {
        // The lists begin with stage 2, so stage 5 takes index 3.
        const auto reached = static_cast<std::size_t>(stage - 2);
        pay.coins = payer->rewardCoins[reached];
        pay.exp = payer->rewardExps[reached];
        const int pet = player.getSelectedPetId();
        // A twentieth more in whole coins: 130 become 136, and below 20 nothing is added.
        if (pet == pet::sunflowerElf && payer->unlockFame == 1) pay.coins += pay.coins / 20;
        if (pet == pet::cherryElf && payer->unlockFame == 2) pay.exp += pay.exp / 20;
        Earn::coins(pay.coins, false);
        player.setPlayerExp(player.getPlayerExp() + pay.exp);
        player.setFlowPass_21_3Exp(player.getFlowPass_21_3Exp() + pay.exp);
    }
    if (stage == kLastStage) {
        pay.fame = 5;
        // Counts for the flower as it is now, mutated or not, and so shortens its stages when it
        // is next grown.
        player.setSeedShengWangNum(seed_->id, player.getSeedShengWangNum(seed_->id) + pay.fame);
    }
    return pay;
}

bool LandPlant::canTake(int potion) const {
    if (!planted() || record_.UnlockPraNum > 0 || Player::get().getYaoShuiNumById(potion) < 1) return false;
    if (potion == potion::shovel) return true;
    for (auto kind : {LandTrouble::weeds, LandTrouble::pests})
        if (LandTrouble::of(kind).potion == potion) return has(kind);
    return false;
}

void LandPlant::take(int potion) {
    const eng::Store::Together together;
    Player::get().setYaoShuiNumById(potion, Player::get().getYaoShuiNumById(potion) - 1);
    if (potion == potion::shovel) clear();
    for (const Trouble& trouble : troubles()) {
        if (LandTrouble::of(trouble.kind).potion != potion) continue;
        // Not `none`, because `rollTrouble()` could then bring it back at a later stage.
        trouble.become(Trouble::removed);
        save();
    }
    Player::get().countXinShouRenWuItem(Player::useTwoPotions, haveUseYaoShuiNum, 2);
}

void LandPlant::clear() {
    // Everything else returns to its default. `UnlockPraNum` has to survive, since `stateOf()`
    // decides by it whether the plot is locked.
    const LandPlantInfoStruct before = std::exchange(record_, {});
    record_.LandId = plot_;
    record_.UnlockPraNum = before.UnlockPraNum;
    record_.PlantGetReward = before.PlantGetReward;
    seed_ = nullptr;
    secondsLeft_ = 0;
    wait_ = {};
    save();
}

// --- time ---

LandPlant::News LandPlant::pass(int seconds) {
    News news;
    if (state() != State::growing) return news;
    secondsLeft_ -= seconds;
    // The stage's end comes before the troubles: with 600 seconds left, a jump of 700 drops a pest
    // that was due after 300.
    if (secondsLeft_ < 0) return finishStage();
    for (const Trouble& trouble : troubles()) {
        if (!trouble.isComing() || (trouble.wait -= seconds) > 0) continue;
        trouble.become(Trouble::there);
        news.appeared[trouble.kind] = true;
        save();
    }
    return news;
}

LandPlant::News LandPlant::finishPaidStage() {
    if (state() == State::growing) return finishStage();
    // Nothing is growing, so the stage is kept as a credit that `water()` spends on whichever
    // plant is watered next.
    eng::Store::setInt(paidStages(), saved::read(paidStages()) + 1);
    eng::Store::flush();
    return {};
}

LandPlant::News LandPlant::finishStage(bool guide) {
    News news;
    if (state() != State::growing) return news;
    news.stageEnded = true;
    // What was still on its way comes no more; what is there stays.
    for (const Trouble& trouble : troubles())
        if (trouble.isComing()) trouble.become(Trouble::none);
    secondsLeft_ = 0;
    record_.PlantState = std::min(record_.PlantState + 1, kLastStage);
    record_.PlantStartTime.clear();
    record_.PlantGetReward = false;
    // The one chance to mutate is on reaching stage 3. A `variateRate` of 30 succeeds for draws
    // from 0 to 29, and a target without a row in the table counts as a failure.
    if (record_.PlantState == 3 && seed_->canVariate >= 1 && !guide) {
        if (std::rand() % 100 < seed_->variateRate && rowOf(seed_->variateId)) {
            record_.BianYiId = seed_->variateId;
            findSeed();
            news.mutated = true;
        } else if (seed_->id == seed::surprise) {
            // Stages 3 and 4 are skipped, so `collect()` then pays the amount for stage 5 alone.
            record_.PlantState = kLastStage;
        }
    }
    save();
    return news;
}
