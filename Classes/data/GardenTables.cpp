/*
 * Turns rows of the garden's tables into records. Most columns are taken as they stand; a seed
 * also gets its picture's folder, a bounded number of stars and, in the harder editions, a lower
 * chance for calls. That chance is settled here at loading, so a later change of `Edition` does
 * not reach seeds already read.
 */
#include "data/GardenTables.h"

#include <algorithm>

// The arrays start at 0 but stages at 1: `growTime[0]` is the time of stage 1, while
// `rewardCoins[0]` is paid for reaching stage 2. Stars outside 0 to 5 are pulled to the nearer
// end, so 7 becomes 5.
SeedData::SeedData(const Cells& row)
    : id(row.number("id")),
      iconRes("res/pic/seed/" + row.text("iconRes")),
      unlockFame(row.number("unlockFame")),
      buyType(row.number("buyType")),
      price(row.number("price")),
      growPicIds(row.ints<5>("growPicIds")),
      growTime(row.ints<4>("growTime")),
      jiasuPrice(row.ints<4>("jiasuPrice")),
      rewardCoins(row.ints<4>("rewardCoins")),
      rewardExps(row.ints<4>("rewardExps")),
      canVariate(row.number("canVariate")),
      variateRate(row.number("variateRate")),
      variateId(row.number("variateId")),
      callCoins(row.number("callCoins")),
      callCoinsRate(row.number("callCoinsRate")),
      callGems(row.number("callGems")),
      callGemsRate(row.number("callGemsRate")),
      suitId(row.number("suitId")),
      rare(std::clamp(row.number("rare"), 0, 5)),
      growSpeed(row.number("growSpeed")),
      animTag(row.number("animTag")),
      name(row.lang("name")),
      seedName(row.lang("seedName")),
      colInfo(row.lang("colInfo")),
      showInfo(row.lang("showInfo")) {
    const auto pos = row.ints<2>("picRevisePos");
    picRevisePos = eng::Vec2(pos[0], pos[1]);
    // Only a rate of exactly 70 is lowered, to 50; a 60 stays 60, and the rate for gems is
    // untouched.
    if (Edition::isHarder() && callCoinsRate == 70) callCoinsRate = 50;
}

eng::Vec2 SeedData::getPicRevisePos(int stage) const {
    // The first two stages have the same place for all seeds. Any other number, also one outside 1
    // to 5, gets the place from the seed's row.
    if (stage == 1) return {17, 105};
    if (stage == 2) return {19, 82};
    return picRevisePos;
}

LandData::LandData(const Cells& row)
    : id(row.number("id")),
      unlockfame(row.number("unlockfame")),
      unlocktype(row.number("unlocktype")),
      unlocknumber(row.number("unlocknumber")),
      unlocknumber2(row.number("unlocknumber2")),
      name(row.lang("name")),
      info(row.lang("info")) {}

YaoShuiData::YaoShuiData(const Cells& row)
    : id(row.number("id")),
      name(row.lang("name")),
      iconRes(row.text("iconRes")),
      buyType(row.number("buyType")),
      price(row.number("price")),
      yaoshuiInfo(row.lang("yaoshuiInfo")) {}

ResPathData::ResPathData(const Cells& row) : id(row.number("id")), path(row.lang("path")) {}
