/*
 * Fills the records of the season passes and dice boards from their rows; the two reward tracks of
 * a pass level go through `track`, which decides whether there is a list at all.
 */
#include "data/EventTables.h"

namespace {
std::optional<RewardDataList> track(const std::string& types, const std::string& pras) {
    // The column of types alone decides. A level without a reward holds no list, so callers must
    // test the optional before they read it.
    if (types == "null") return std::nullopt;
    return RewardDataList(types, pras);
}
}  // namespace

PassLevelData::PassLevelData(const Cells& row)
    : id(row.number("id")),
      level(row.number("level")),
      exp(row.number("exp")),
      normalRewardDataList(track(row.text("normalReward"), row.text("normalRewardPra"))),
      tongXingRewardDataList(track(row.text("tongXingReward"), row.text("tongXingRewardPra"))) {}

DiceTileData::DiceTileData(const Cells& row)
    : rewardType(row.number("rewardType")),
      rewardCount(row.number("rewardCount")),
      rewardInfo(row.lang("rewardInfo")),
      rewardIcon(row.lang("rewardIcon")) {}
