#pragma once
// The season passes: TongXing, and the flow passes 21_2 and 21_3. Exp climbs their levels, each level has a free reward
// and one for who bought the pass (zheng). Levels begin at 0.
#include "player/SavedRecord.h"
#include "player/SavedValue.h"

class PassDataList;
struct GameTables;

/// Level and exp of a pass, after a gain.
struct PassStep {
    int level, exp;
    /// Climbs what `exp` pays for; at the top the bar stays full.
    static PassStep climb(const PassDataList& table, int level, int exp);
};

class FlowPass {
  public:
    FlowPass(const PassDataList& table, const char* key, const char* freeKey, const char* paidKey);
    void setExp(int exp);
    /// She has bought the pass, and a prize of either track waits on a level that she reached.
    bool owesPrize() const;

    struct Progress : SavedRecord {
        explicit Progress(const char* key) : SavedRecord(key, ':') {}
        Number level{this}, exp{this}, bought{this};
    } progress;
    struct Rewards : SavedRecord {
        explicit Rewards(const char* key) : SavedRecord(key, ':') {}
        Numbers states{this, 35};
    } free, paid;

  private:
    const PassDataList& table_;
};

class PlayerPasses {
  public:
    static constexpr int gemsForPass = 550;  ///< the price of one where nothing is sold for money

    int getTongXingLv() const { return tongXingLv_; }
    void setTongXingLv(int level) { tongXingLv_.set(level); }
    int getTongXingExp() const { return tongXingExp_; }
    void setTongXingExp(int exp);  ///< present exp plus the gain, as for all of them
    int getTongXingLvCount() const;
    static int getTongXingLastTime();  ///< days left of this season, or -1
    static bool isSeasonOver();
    /// Somebody may want to look into this season's pass: while it runs, and as long after it as it owes her a prize.
    bool isPassOpen() const { return getTongXingLastTime() >= 0 || pass3_.owesPrize(); }

    FlowPass& getFlowPass_21_2() { return pass2_; }
    int getFlowPass_21_2Lv() const { return pass2_.progress.level; }
    void setFlowPass_21_2Exp(int exp) { pass2_.setExp(exp); }
    int getFlowPass_21_2LvCount() const;

    FlowPass& getFlowPass_21_3() { return pass3_; }
    int getFlowPass_21_3Lv() const { return pass3_.progress.level; }
    int getFlowPass_21_3Exp() const { return pass3_.progress.exp; }
    /// After its season it climbs no more: it owes what was reached by then.
    void setFlowPass_21_3Exp(int exp);
    int getFlowPass_21_3ZhengGetState() const { return pass3_.progress.bought; }
    void setFlowPass_21_3ZhengGetState(int bought) { pass3_.progress.bought.set(bought); }
    int getFlowPass_21_3NorRewardState(int level) const { return pass3_.free.states[level]; }
    int getFlowPass_21_3LvCount() const;

  protected:
    explicit PlayerPasses(const GameTables& tables);

  private:
    const GameTables& tables_;
    SavedValue<int> tongXingLv_{DataSave_TongXingLevel}, tongXingExp_{DataSave_TongXingEXP};
    FlowPass pass2_, pass3_;
};
