#pragma once
// Coins (jinbi), gems (zuanshi), level and exp, and the title (chenghao) that goes with the level.
#include <string>

#include "player/SavedValue.h"

class LevelDataList;
class PlayerTasks;

class PlayerLevel {
  public:
    int getPlayerJb() const { return coins_; }
    void setPlayerJb(int coins, bool notify = true);
    int getPlayerZsh() const { return gems_; }
    void setPlayerZsh(int gems, bool notify = true);

    int getPlayerLv() const { return level_; }
    /// For `setPlayerExp`. A higher level than before is reported and announced.
    void setPlayerLv(int level);
    int getLevelCount() const;
    int getPlayerExp() const { return exp_; }  ///< within the level
    /// Present exp plus the gain. Climbs as many levels as it pays for.
    void setPlayerExp(int exp);
    /// Levels climbed that no popup has shown yet: each has its reward. The popup sets what is left.
    int getLvUpCount() const { return climbed_; }
    void setLvUpCount(int levels) { climbed_.set(levels); }

    int getPlayerCH() const { return title_; }  ///< 1 to 3
    void setPlayerCH(int title) { title_ = title; }
    static std::string getCHPicByCH(int title);
    std::string getPlayerCHPic() const { return getCHPicByCH(title_); }
    static std::string getCHCharByCH(int title);  ///< "A" for title 3, "B", "C"

  protected:
    PlayerLevel(const LevelDataList& levels, PlayerTasks& tasks);

  private:
    int needed(int level) const;

    const LevelDataList& levels_;
    PlayerTasks& tasks_;
    SavedValue<int> coins_{DataSave_PlayerJBNum}, gems_{DataSave_PlayerZSHNum};
    SavedValue<int> level_{DataSave_PlayerLevel, 1}, exp_{DataSave_PlayerEXP};
    SavedValue<int> climbed_{DataSave_ShouldShowLvUpTip};
    int title_ = 0;
};
