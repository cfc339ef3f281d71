#pragma once
// What grows on the eight plots of the garden. A plot works on a copy of its record and hands the whole record back
// whenever something changes.
#include <array>
#include <string>

struct GameTables;

struct LandPlantInfoStruct {
    int LandId = 0;                  ///< 1001 to 1008
    int UnlockPraNum = -1000;        ///< above 0: locked, its price
    int PlantId = 0;                 ///< the seed, 0 for an empty plot
    int BianYiId = 0;                ///< the seed that it mutated into, or 0
    int PlantState = 0;              ///< stage 1 to 5
    bool PlantGetReward = false;     ///< false: the reward of a finished stage waits
    std::string PlantStartTime;      ///< last watering; "" while no stage runs
    int CaoState = 0;                ///< weeds: 0 none, 1 there, 2 removed
    int ChongState = 0;              ///< pests, the same
    std::string TimeCao, TimeChong;  ///< when they will appear; "" for never
};

class PlayerLands {
  public:
    /// A copy; the empty record for a plot that does not exist.
    LandPlantInfoStruct getLandPlantInfo(int plot) const;
    void setLandPlantInfo(int plot, const LandPlantInfoStruct& record);

  protected:
    explicit PlayerLands(const GameTables& tables);

  private:
    std::array<LandPlantInfoStruct, 8> lands_;
};
