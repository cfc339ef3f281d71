#pragma once
// What the player works towards: levels and titles, achievements (achive), daily tasks (renwu), and the gifts of each
// day: lucky wheel, time online, sign-in.
#include "data/DataTable.h"
#include "data/RewardData.h"

struct LevelData {
    explicit LevelData(const Cells& row);
    const RewardData* getRewardData() const { return &reward; }

    int level;
    int exp;   ///< needed to leave this level
    int fame;  ///< the title held at this level, 1 to 3
    RewardData reward;
};

/// The first level of each title.
class TitleLevels {
  public:
    void add(const LevelData& row);
    /// -1 for a title that no level has, 1 for a number that is none.
    int getFameUnlockLv(int title) const;

  private:
    std::array<int, 3> first_{-1, -1, -1};
};

class LevelDataList : public DataTable<LevelData, TitleLevels> {
  public:
    using DataTable::DataTable;
    const LevelData* getLevelDataByID(int level) const { return find(level); }
    int getLvCount() const { return count(); }
    using TitleLevels::getFameUnlockLv;
};

struct AchiveData {
    enum Type : int {
        reachLevel = 1,
        plant,
        callFlowers,
        finishSuits,
        ownScenes,
        doDailyTasks,
        finishSuitsOfGrade,  ///< C; then B, A and S
        makeFamous = 11
    };

    explicit AchiveData(const Cells& row);
    const std::string& getAchiveName() const { return name.text(); }
    const std::string& getAchiveInfo() const { return info.text(); }

    int id;
    std::string iconRes;
    int achievetype, achievenumber;  ///< what counts, one of `Type`, and how often
    int rewardJb, rewardGems;
    LangText name, info;
};

class AchiveDataList : public DataTable<AchiveData> {
  public:
    using DataTable::DataTable;
    const AchiveData* getAchiveDataByID(int id) const { return find(id); }
    int getAchiveCount() const { return count(); }
};

struct RenWuData {
    enum Type : int { callFlowers = 1, plant = 2, spinWheel = 4, sharePhoto = 5, countsOthers = 6, watchVideos = 7 };

    explicit RenWuData(const Cells& row);
    const RewardData* getRewardData() const { return &reward; }
    const std::string& getRenWuName() const { return name.text(); }
    const std::string& getRenWuInfo() const { return info.text(); }

    int id;
    std::string iconRes;
    int type, num;  ///< what counts, one of `Type`, and how often
    RewardData reward;
    LangText name, info;
};

class RenWuDataList : public DataTable<RenWuData> {
  public:
    using DataTable::DataTable;
    const RenWuData* getRenWuDataByID(int id) const { return find(id); }
    int getRenWuCount() const { return count(); }
};

/// A sector of the lucky wheel, 1001 to 1006.
struct LuckyData {
    explicit LuckyData(const Cells& row);
    const RewardData* getRewardData() const { return &reward; }

    int id, rate;  ///< chance in percent
    RewardData reward;
};

class LuckyDataList : public DataTable<LuckyData> {
  public:
    using DataTable::DataTable;
    const LuckyData* getLuckyDataByID(int id) const { return find(id); }
};

/// A gift for time online, 1001 to 1006.
struct OnLineData {
    explicit OnLineData(const Cells& row);
    const RewardData* getRewardData() const { return &reward; }
    const std::string& getOnLineName() const { return name.text(); }

    int id, time;  ///< seconds online today
    std::string rewardPicPath;
    RewardData reward;
    LangText name;
};

class OnLineDataList : public DataTable<OnLineData> {
  public:
    using DataTable::DataTable;
    const OnLineData* getOnLineDataByID(int id) const { return find(id); }
};

/// A day of the sign-in, 1 to 7.
struct SignData {
    explicit SignData(const Cells& row);
    const RewardData* getRewardData() const { return &reward; }

    int id, day;
    std::string rewardRes;
    RewardData reward;
};

class SignDataList : public DataTable<SignData> {
  public:
    using DataTable::DataTable;
    const SignData* getSignDataByID(int id) const { return find(id); }
};
