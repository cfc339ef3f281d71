#pragma once
// What the garden grows and where: seeds, the eight plots, potions (yaoshui), and the pictures of the growing plants.
#include "base/Geometry.h"
#include "data/DataTable.h"
#include "data/GradeLists.h"

struct SeedData {
    explicit SeedData(const Cells& row);
    const std::string& getFlowerName() const { return name.text(); }
    const std::string& getSeedName() const { return seedName.text(); }      ///< wherever a seed is given, shown or sold
    const std::string& getSeedColInfo() const { return colInfo.text(); }    ///< in the collection book
    const std::string& getSeedShowInfo() const { return showInfo.text(); }  ///< in the shop
    /// Where a window puts the picture of a growth stage, 1 to 5.
    eng::Vec2 getPicRevisePos(int stage) const;
    int grade() const { return unlockFame; }

    int id;
    std::string iconRes;
    int unlockFame;                              ///< grade; also the title that the shop asks for
    int buyType, price;                          ///< `REWARD_COINS` or `REWARD_GEMS`
    std::array<int, 5> growPicIds;               ///< ids of `ResPathDataList`, stages 1 to 5
    std::array<int, 4> growTime, jiasuPrice;     ///< seconds, and gems to skip them, of stages 1 to 4
    std::array<int, 4> rewardCoins, rewardExps;  ///< for reaching stages 2 to 5
    int canVariate, variateRate, variateId;      ///< mutation: above 0 possible, percent, what it becomes
    int callCoins, callCoinsRate;                ///< calling a garment: price, success in percent
    int callGems, callGemsRate;
    int suitId;
    int rare, growSpeed;  ///< stars 1 to 5, mark 1 to 3
    int animTag;
    LangText name, seedName, colInfo, showInfo;
    eng::Vec2 picRevisePos;
};

class SeedDataList : public DataTable<SeedData, GradeLists> {
  public:
    using DataTable::DataTable;
    const SeedData* getSeedDataByID(int seed) const { return find(seed); }
    std::vector<int> getFameSeedIds(int grade) const { return ofGrade(grade); }
    std::vector<int> getBtweenFameSeedIds(int from, int to) const { return ofGrades(from, to); }
    std::vector<int> getBtweenSeedIds(int first, int last) const { return idsBetween(first, last); }
    std::vector<int> getRandSeedIds(int count, const std::vector<int>& candidates, const std::vector<int>& not_) const {
        return drawIds(count, candidates, not_);
    }
    int getRandSeedIdInArr(const std::vector<int>& ids) const { return drawId(ids); }
};

/// A plot: 1001 to 1008.
struct LandData {
    enum Unlock : int { forCoins = 2, forGems = 3 };

    explicit LandData(const Cells& row);
    const std::string& getLandName() const { return name.text(); }
    const std::string& getLandInfo() const { return info.text(); }

    int id;
    int unlockfame;                   ///< the title it asks for
    int unlocktype;                   ///< one of `Unlock`
    int unlocknumber, unlocknumber2;  ///< price; 0 = open from the start
    LangText name, info;
};

class LandDataList : public DataTable<LandData> {
  public:
    using DataTable::DataTable;
    const LandData* getLandDataByID(int plot) const { return find(plot); }
};

/// 1001 weed killer, 1002 insecticide, 1003 shovel.
struct YaoShuiData {
    explicit YaoShuiData(const Cells& row);

    int id;
    LangText name;
    std::string iconRes;
    int buyType, price;  ///< `REWARD_COINS`, else gems
    LangText yaoshuiInfo;
};

class YaoShuiDataList : public DataTable<YaoShuiData> {
  public:
    using DataTable::DataTable;
    const YaoShuiData* getYaoShuiDataByID(int potion) const { return find(potion); }
};

/// A picture with a number, in both languages. `Player::getResPathById` answers the path.
struct ResPathData {
    explicit ResPathData(const Cells& row);

    int id;
    LangText path;
};

class ResPathDataList : public DataTable<ResPathData> {
  public:
    using DataTable::DataTable;
    const ResPathData* getResPathDataByID(int id) const { return find(id); }
};
