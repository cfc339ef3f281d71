/*
 * Climbs pass levels with exp and works out what a pass still owes. PassStep::climb does the
 * arithmetic for TongXing and both flow passes, and the callers save level and exp together. The
 * calendar decides whether the season runs; once it is over, pass 21_3 keeps its level and only
 * its exp changes.
 */
#include "player/PlayerPasses.h"

#include <algorithm>
#include "basics/GameTime.h"

#include "data/GameTables.h"

// Exp needed to leave a level; the row of the last one says how long its full bar is.
static int needed(const PassDataList& table, int level) {
    // Levels begin at 0, so the cost of leaving level 0 stands in row 1. A missing row costs
    // nothing.
    const PassLevelData* row = table.find(level + 1);
    return row ? row->exp : 0;
}

PassStep PassStep::climb(const PassDataList& table, int level, int exp) {
    // If levels 0 and 1 cost 50 and 80, 140 exp from level 0 leaves 90, then 10 at level 2.
    const int top = std::max(0, table.getLvCount());
    while (level < top && exp >= needed(table, level)) exp -= needed(table, level++);
    // Exp beyond the full bar is dropped, and a level above the top comes back as the top.
    return level < top ? PassStep{level, exp} : PassStep{top, needed(table, top)};
}

FlowPass::FlowPass(const PassDataList& table, const char* key, const char* freeKey, const char* paidKey)
    : progress(key), free(freeKey), paid(paidKey), table_(table) {
    const int top = std::max(0, table.getLvCount());
    // A table that became shorter must not leave a level past its end.
    if (progress.level > top) progress.level.set(top);
}

void FlowPass::setExp(int exp) {
    const PassStep step = PassStep::climb(table_, progress.level, exp);
    const eng::Store::Together together;
    progress.level.set(step.level);
    progress.exp.set(step.exp);
}

bool FlowPass::owesPrize() const {
    // A prize waits when its level is reached, the row has a reward on that track and its state is
    // still 0. The free track counts only for who bought the pass, too.
    return progress.bought == 1 && std::ranges::any_of(table_.rows(), [this](const auto& row) {
               const PassLevelData& level = row.second;
               return level.level <= progress.level &&
                      ((level.normalRewardDataList && free.states[level.level] == 0) ||
                       (level.tongXingRewardDataList && paid.states[level.level] == 0));
           });
}

PlayerPasses::PlayerPasses(const GameTables& tables)
    : tables_(tables),
      pass2_(tables.flowPass_21_2s, DataSave_FlowPass_21_2Data, DataSave_FP_21_2NorRewardGetGetState,
             DataSave_FP_21_2PassRewardGetState),
      pass3_(tables.flowPass_21_3s, DataSave_FlowPass_21_3Data, DataSave_FP_21_3NorRewardGetGetState,
             DataSave_FP_21_3PassRewardGetState) {
    tongXingLv_.mend(std::clamp(tongXingLv_.get(), 0, std::max(0, getTongXingLvCount())));
}

void PlayerPasses::setTongXingExp(int exp) {
    const PassStep step = PassStep::climb(tables_.tongXings, tongXingLv_, exp);
    const eng::Store::Together together;
    tongXingLv_.set(step.level);
    tongXingExp_.set(step.exp);
}

int PlayerPasses::getTongXingLvCount() const { return tables_.tongXings.getLvCount(); }
int PlayerPasses::getFlowPass_21_2LvCount() const { return tables_.flowPass_21_2s.getLvCount(); }
int PlayerPasses::getFlowPass_21_3LvCount() const { return tables_.flowPass_21_3s.getLvCount(); }

void PlayerPasses::setFlowPass_21_3Exp(int exp) {
    // Climbing now would make owesPrize find new prizes after the end, so the level stays even
    // when exp exceeds its cost.
    if (isSeasonOver())
        pass3_.progress.exp.set(exp);
    else
        pass3_.setExp(exp);
}

static constexpr int kLastDay = 90;
static int dayOfSeason() { return tov::TovUtils::getDisDay(GameTime::calendar(), {2021, 11, 22, 6, 10, 10}); }

int PlayerPasses::getTongXingLastTime() {
    // Day 0 gives 90 and day 90 gives 0, still running. Before the start it is -1 as well, so -1
    // alone does not mean that the season is over.
    const int day = dayOfSeason();
    return day >= 0 && day <= kLastDay ? kLastDay - day : -1;
}

bool PlayerPasses::isSeasonOver() { return dayOfSeason() > kLastDay; }
