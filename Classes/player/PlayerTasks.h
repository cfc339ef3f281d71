#pragma once
// What the player works towards: daily tasks (renwu), achievements (achive) and the newcomer's board of tasks (xinshou
// renwu). Whoever lets the player do something that counts, says so here.
#include <array>
#include <string>
#include <vector>

#include "data/SavedDay.h"
#include "player/SavedValue.h"

struct GameTables;

/// Things that are reached by doing something so many times. Daily tasks and achievements are both that.
class Goals {
  public:
    Goals(const char* progressKey, const char* stateKey) : progress(progressKey), state(stateKey) {}
    /// `begun`: where its progress begins.
    void add(int id, int type, int target, int begun = 0);
    /// One step of everything of this type that runs. Tells how many were reached by it.
    int step(int type);
    /// All from the start.
    void reset();
    /// As a list shows them: what waits to be taken, what runs, what was taken.
    std::vector<int> waitingFirst() const;

    struct Goal {
        int id, type, target;
    };
    const std::vector<Goal>& all() const { return goals_; }

    SavedById<int> progress;
    SavedById<int> state;  ///< 0 running, 1 reached, 2 rewarded

  private:
    std::vector<Goal> goals_;
};

class PlayerTasks {
  public:
    // --- daily tasks, from 1001. State 0 running, 1 reached, 2 rewarded ---
    /// Something was done, one of `RenWuData::Type`. A task that is reached counts by itself.
    void addRenWuCompletNum(int type);
    void countVideo();  ///< seen to its end: it counts for the arena, too
    int getRenWuCompleteNum(int id) const { return renwus_.progress.get(id); }
    void setRenWuCompleteNum(int id, int count) { renwus_.progress.set(id, count); }
    int getRenWuGetState(int id) const { return renwus_.state.get(id); }
    void setRenWuGetState(int id, int state) { renwus_.state.set(id, state); }
    /// The reward for all of them is reached when nothing else can be done: without videos those that take some aren't
    /// asked for. It stays so until the day is over, whatever the phone can do later.
    void judgeRenWusDone();
    /// Without those that can't be done now.
    std::vector<int> getRenWusWaitingFirst() const;
    /// The day that the tasks belong to, as a time text.
    std::string getRenWuLastOpenTime() const { return renwuDay_.text(); }
    void setRenWuLastOpenTime(const std::string& time) { renwuDay_.set(time); }

    // --- achievements, from 1001, with the same states ---
    /// Something was done, one of `AchiveData::Type`.
    void addAhiveCompleteNum(int type);
    int getAchiveCompNumber(int id) const { return achives_.progress.get(id); }
    void setAchiveCompNumber(int id, int count) { achives_.progress.set(id, count); }
    int getAchiveGetState(int id) const { return achives_.state.get(id); }
    void setAchiveGetState(int id, int state) { achives_.state.set(id, state); }
    std::vector<int> getAchivesWaitingFirst() const { return achives_.waitingFirst(); }

    // --- the newcomer's board: items 1 to 9 in three rows, 10 to 12 for whole rows, 13 to 15 for whole columns. State
    //     0 open, 1 done, 2 rewarded ---
    enum XinShouRenWu : int {
        signIn = 1,
        spinWheel,
        reachLevel3,
        plantFiveOfGradeC,
        signInTwice,
        finishASuit,
        playTenMinutes,
        spendTenGems,
        useTwoPotions
    };
    int getXinShouRenWuItemState(int item) const;
    void setXinShouRenWuItemState(int item, int state, bool silent = false);
    /// An open item is done now; the others stay as they are.
    void finishXinShouRenWuItem(int item);
    /// So many steps towards an open item that wants `wanted` of them. `key` saves the count until then.
    void countXinShouRenWuItem(int item, const char* key, int wanted, int steps = 1);
    std::vector<int> getXinShouRenWuStates() const;
    void setXinShouRenWuStates(const std::vector<int>& states);
    /// The row or column whose bonus is 10 to 15.
    static std::array<int, 3> newcomerTasksOf(int bonus);
    /// A rewarded row or column of this item (1 to 9) does its bonus item.
    void judgeLineAndRowItemState(int item);

    // --- once in a player's life: the newcomer's guide (yindao), the rating (wuxing) ---
    static bool isYinDaoDone() { return eng::Store::getBool(DataSave_XinShouYinDaoHaveDone); }
    static void setYinDaoDone() { firstTime(DataSave_XinShouYinDaoHaveDone); }
    static bool isWuXingDone() { return eng::Store::getBool(DataSave_HaveShowWuXing); }
    static void setWuXingDone() { firstTime(DataSave_HaveShowWuXing); }

  protected:
    explicit PlayerTasks(const GameTables& tables);
    void beginRenWuDay();

  private:
    /// Those that take videos only where there are some.
    bool allReached(bool videos) const;

    Goals renwus_, achives_;
    SavedDay renwuDay_{DataSave_RenWuLastOpenData};
    SavedById<int> newcomer_{DataSave_XinShouRenWuItemState_};
};
