#pragma once
// Tables of seasons and events: the season passes and the dice boards, each a family of equal tables.
#include <optional>

#include "data/DataTable.h"
#include "data/RewardDataList.h"

/// A level of a season pass. Row n + 1 belongs to level n.
struct PassLevelData {
    explicit PassLevelData(const Cells& row);

    int id, level;
    int exp;                                                                     ///< needed to leave this level
    std::optional<RewardDataList> normalRewardDataList, tongXingRewardDataList;  ///< free, and for who bought the pass
};
using TongXingData = PassLevelData;
using FlowPass_21_2Data = PassLevelData;
using FlowPass_21_3Data = PassLevelData;

class PassDataList : public DataTable<PassLevelData> {
  public:
    using DataTable::DataTable;
    /// The top level; -1 without rows.
    int getLvCount() const { return count() - 1; }
};
class TongXingDataList : public PassDataList {
  public:
    using PassDataList::PassDataList;
    const TongXingData* getTongXingDataByID(int id) const { return find(id); }
};
class FlowPass_21_2DataList : public PassDataList {
  public:
    using PassDataList::PassDataList;
    const FlowPass_21_2Data* getFlowPass_21_2DataByID(int id) const { return find(id); }
};
class FlowPass_21_3DataList : public PassDataList {
  public:
    using PassDataList::PassDataList;
    const FlowPass_21_3Data* getFlowPass_21_3DataByID(int id) const { return find(id); }
};

/// A tile of a dice board: row 1000 + its number.
struct DiceTileData {
    enum Type : int { nothing, coins, gems, insecticide, weedKiller, seed, ticket, garment };

    explicit DiceTileData(const Cells& row);
    const std::string& getRewardIcon() const { return rewardIcon.text(); }
    const std::string& getRewardInfo() const { return rewardInfo.text(); }

    int rewardType;   ///< one of `Type`; the seed and the ticket are the breeding centre's
    int rewardCount;  ///< for a garment its id
    LangText rewardInfo, rewardIcon;
};
using XHXLRewardData = DiceTileData;
using XRJ2021XCRewardData = DiceTileData;
using ShiYi2021SweetRewardData = DiceTileData;

/// May Day
class XHXLRewardDataList : public DataTable<XHXLRewardData> {
  public:
    using DataTable::DataTable;
    const XHXLRewardData* getXHXLRewardDataByID(int id) const { return find(id); }
};
/// Summer festival
class XRJ2021XCRewardDataList : public DataTable<XRJ2021XCRewardData> {
  public:
    using DataTable::DataTable;
    const XRJ2021XCRewardData* getXRJ2021XCRewardDataByID(int id) const { return find(id); }
};
/// National Day
class ShiYi2021SweetRewardDataList : public DataTable<ShiYi2021SweetRewardData> {
  public:
    using DataTable::DataTable;
    const ShiYi2021SweetRewardData* getShiYi2021SweetRewardDataByID(int id) const { return find(id); }
};
