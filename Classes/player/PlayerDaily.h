#pragma once
// What a new day brings: sign-in, gifts for time online, lucky wheel, and the key box, nine boxes that open with keys
// that some harvests bring. Times are time texts, "0" before the first.
#include <string>
#include <vector>

#include "data/SavedDay.h"
#include "player/SavedRecord.h"
#include "player/SavedValue.h"

class PlayerDaily {
  public:
    // --- sign-in ---
    int getSignDays() const { return signDays_; }
    void setSignDays(int days) { signDays_.set(days); }
    std::string getSignLastTime() const { return signTime_.text(); }
    void setSignLastTime(const std::string& time) { signTime_.set(time); }
    bool isSignedToday() const { return signTime_.isToday(); }

    // --- gifts for time online, 1001 to 1006 ---
    bool isOnLineRewardTaken(int gift) const { return onLineGifts_.get(gift - 1000); }
    void setOnLineRewardTaken(int gift, bool taken) { onLineGifts_.set(gift - 1000, taken); }
    /// For the game's clock, which knows how long the player was there. What is sold once a day is for sale again, too.
    void beginOnLineDay();
    static constexpr const char* soldDaily[] = {DataSave_YiYuanBuyState, DataSave_SanYuanBuyState};

    // --- lucky wheel ---
    std::string getLuckyLastFreeTime() const { return freeSpinTime_.text(); }
    void setLuckyLastFreeTime(const std::string& time) { freeSpinTime_.set(time); }
    bool getLuckyFreeState() const { return freeSpin_; }  ///< today's free spin waits
    void setLuckyFreeState(bool free) { freeSpin_.set(free); }
    int getLuckyVideoCount() const { return videoSpins_; }  ///< used today
    void setLuckyVideoCount(int spins) { videoSpins_.set(spins); }

    // --- key box. Boxes 0 to 8; their rewards are the kinds 1 to 9 in an order of their own each day ---
    int getKeyBoxKeyCount() const { return keyBox_.keys; }
    void setKeyBoxKeyCount(int keys);
    int getKeyBoxPlantKeyNum() const { return keyBox_.found; }  ///< keys found today
    void setKeyBoxPlantKeyNum(int keys);
    int getKeyBoxBoxState(int box) const { return keyBox_.boxes[box]; }  ///< 0 closed, 1 opened
    void setKeyBoxBoxState(int box, int state) { keyBox_.boxes.set(box, state); }
    bool hasClosedKeyBox() const;
    std::vector<int> getKeyBoxRewardTypeArr() const { return keyBox_.rewards.all(); }
    void setKeyBoxRewardTypeArr(const std::vector<int>& kinds) { keyBox_.rewards.set(kinds); }

  protected:
    PlayerDaily();
    // At each start and each midnight; they do nothing while their day is not over.
    void beginLuckyDay();
    void beginKeyBoxDay();  ///< closes all boxes and deals their rewards anew

  private:
    void dealKeyBoxes();

    SavedValue<int> signDays_{DataSave_SignDays};
    SavedDay signTime_{DataSave_SignLastTime}, freeSpinTime_{DataSave_LuckyLastFreeTime};
    SavedById<bool> onLineGifts_{DataSave_OnLineRewardState_};
    SavedValue<bool> freeSpin_{DataSave_LuckyLastFreeState};
    SavedValue<int> videoSpins_{DataSave_LuckyVideoCount};
    struct KeyBox : SavedRecord {
        KeyBox() : SavedRecord(DataSave_KeyBoxDate) {}
        Number keys{this}, found{this, 0, today};
        Numbers boxes{this, 9, today};
        Numbers rewards{this, {1, 2, 3, 4, 5, 6, 7, 8, 9}};
        Day day{this};
    } keyBox_;
};
