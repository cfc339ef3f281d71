/*
 * Builds the rows of the progress tables from cells read by column name, putting the folder before
 * picture names and handing the whole row to `RewardData`. `TitleLevels` gathers the first level
 * of each title as rows are added, so it must be asked afterwards.
 */
#include "data/ProgressTables.h"

LevelData::LevelData(const Cells& row)
    : level(row.number("level")), exp(row.number("exp")), fame(row.number("fame")), reward(row) {}

// A slot below 1 is still unset, so the first row with a title wins: levels 4 and 5 with fame 2
// leave 4. Rows must therefore come by rising level.
void TitleLevels::add(const LevelData& row) {
    if (row.fame >= 1 && row.fame <= 3 && first_[row.fame - 1] < 1) first_[row.fame - 1] = row.level;
}

int TitleLevels::getFameUnlockLv(int title) const { return title < 1 || title > 3 ? 1 : first_[title - 1]; }

AchiveData::AchiveData(const Cells& row)
    : id(row.number("id")),
      iconRes("res/pic/form/achive/icon/" + row.text("iconRes")),
      achievetype(row.number("achievetype")),
      achievenumber(row.number("achievenumber")),
      rewardJb(row.number("rewardJb")),
      rewardGems(row.number("rewardGems")),
      name(row.lang("name")),
      info(row.lang("info")) {}

RenWuData::RenWuData(const Cells& row)
    : id(row.number("id")),
      iconRes("res/pic/form/renwu/" + row.text("iconRes")),
      type(row.number("type")),
      num(row.number("num")),
      reward(row),
      name(row.lang("name")),
      info(row.lang("info")) {}

LuckyData::LuckyData(const Cells& row) : id(row.number("id")), rate(row.number("rate")), reward(row) {}

OnLineData::OnLineData(const Cells& row)
    : id(row.number("id")),
      time(row.number("time")),
      rewardPicPath("res/pic/common/" + row.text("rewardPicPath")),
      reward(row),
      name(row.lang("name")) {}

SignData::SignData(const Cells& row)
    : id(row.number("id")), day(row.number("day")), rewardRes("res/pic/" + row.text("rewardRes")), reward(row) {}
