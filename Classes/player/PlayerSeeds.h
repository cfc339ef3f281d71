#pragma once
// Seeds: how many are in stock, how often each was called, its fame (shengwang), and the harvests that seed synthesis
// uses up.
#include <map>
#include <string>
#include <vector>

#include "player/SavedValue.h"

class PlayerTasks;
class SeedDataList;

class PlayerSeeds {
  public:
    int getSeedNum(int seed) const { return stock_.get(seed); }
    void setSeedNum(int seed, int count, bool notify = true);
    bool haveSeedNum() const;  ///< any at all
    int getSeedHavePlantNum(int seed) const { return planted_.get(seed); }
    void setSeedHavePlantNum(int seed, int count) { planted_.set(seed, count); }

    // --- fame: points, and a level of 1 to 4 ---
    int getSeedShengWangNum(int seed) const { return fame_.get(seed); }
    void setSeedShengWangNum(int seed, int points);
    static int getSeedShengWangLvByShengWangNum(int points);
    std::vector<int> getSeedShengWangNumAndLv(int seed) const;  ///< both
    /// Seeds that rose and whose popup waits.
    std::vector<int> getSeedFameLvUpArr() const { return risen_; }
    void setSeedFameLvUpArr(const std::vector<int>& seeds) { risen_ = seeds; }
    void addSeedFameLvUpArr(int seed) { risen_.push_back(seed); }

    // --- harvests held ---
    std::map<int, int> getPlantSucSeedMap() const { return harvests_; }
    int getPlantSucSeedCount(int seed) const;
    /// The pumpkin's number is also the Halloween event's, which passes `fromEvent` when it sets it.
    void setPlantSucSeedCount(int seed, int count, bool fromEvent = false);

    /// What the season pass gives by grade.
    static std::vector<int> getStaticFameSeed1(int grade);

  protected:
    PlayerSeeds(const SeedDataList& seeds, PlayerTasks& tasks);

  private:
    void initPlantSucSeedCount();
    std::string getSaveSucPlantTypeStr(int group) const;

    const SeedDataList& seeds_;
    PlayerTasks& tasks_;
    SavedById<int> stock_{DataSave_HaveSeedNum_}, planted_{DataSave_HavePlantSeedNum_}, fame_{DataSave_SeedFameNum_};
    std::map<int, int> harvests_;
    std::vector<int> risen_;
};
