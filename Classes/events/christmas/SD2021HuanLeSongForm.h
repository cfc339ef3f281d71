#pragma once
// The Christmas carols (huanlesong). The player chooses garments of a suit for the empty places of the board, and each
// video sings one place free, by chance. After two boards of six and a last one of three everything is his. The HUD
// opens it, and its rules with their "go".
#include "data/SaveKeys.h"
#include "events/SeasonForm.h"
#include "player/SavedRecord.h"
#include "player/SavedValue.h"

/// What is on the board, and what was won of it.
struct Carols {
    static constexpr int gifts = 6, toChoose = gifts - 2;  ///< on a board, where coins and gems are already

    bool isReady() const;
    bool choose(int garment);                                           ///< false when no place is free
    int open() const { return static_cast<int>(openPlaces().size()); }  ///< prizes that are left on the board
    void sing(int promised);  ///< gives one of them, or gems when that board is finished

    struct Row : SavedRecord {
        Row(const char* key, const std::vector<int>& absent) : SavedRecord(key), places(this, absent) {}
        Numbers places;
    };
    SavedValue<int> board{DataSave_SD2021HLSState};  ///< 0 to 2; 3: all of them are won
    Row chosen{DataSave_SD2021HLSSelectItemStates, std::vector<int>(8, 0)};
    Row rewards{DataSave_SD2021HLSRewardItemIds, {0, 0, 1, 0, 0, 2}};  ///< garments, 1 coins, 2 gems, 0 nothing yet
    Row won{DataSave_SD2021HLSRewardItemStates, std::vector<int>(gifts, 0)};

  private:
    std::vector<int> openPlaces() const;
    void give(int what) const;
    void begin(int next);
};

class SD2021HuanLeSongForm : public SeasonForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SD2021HuanLeSongForm;
    explicit SD2021HuanLeSongForm(bool fromNews = false) : SeasonForm(ID, fromNews) {}
    bool init() override;

  private:
    void refreshDataShow();
    void refreshRewardItemsShow();
    void refreshSelectItemShow();
    void choose(int garment);
    void sing();

    Carols carols_;
};
