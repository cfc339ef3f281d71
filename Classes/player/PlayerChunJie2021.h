#pragma once
// The Spring Festival (chunjie) of 2021: sign-in, a red packet (hongbao) for each of its 35 days, a jigsaw (pintu) of
// 24 parts, a dancing lion (shizi), and two offers (tehui).
#include <string>
#include <vector>

#include "player/SavedRecord.h"
#include "player/SavedValue.h"

class PlayerChunJie2021 {
  public:
    static constexpr int allPinTuPieces = 24;

    int getHuoDongSignState() const;  ///< 1: signed in today
    void setHuoDongSignState(int state);
    int getHuoDongSignDays() const;
    void setHuoDongSignDays(int days);

    int getHongBaoGetState() const;  ///< 1: today's was taken. 0 while the event does not run
    void setHongBaoGetState(int state);
    bool isHongBaoDue() const;  ///< there is one today, and it was not taken

    int getPinTuGetState() const { return pinTuReward_; }  ///< of the reward for the whole jigsaw
    void setPinTuGetState(int state) { pinTuReward_.set(state); }
    int getPinTuSuiPianNum() const { return pieces_; }  ///< pieces found
    void setPinTuSuiPianNum(int pieces) { pieces_.set(pieces); }
    bool needsPinTuPieces() const { return pinTuReward_ == 0 && pieces_ < allPinTuPieces; }
    int getPinTuPlantSuiPianNum() const { return plantedPieces_; }  ///< pieces that harvests brought
    void setPinTuPlantSuiPianNum(int pieces) { plantedPieces_.set(pieces); }
    int getPinTuPartState(int part) const { return parts_.states[part - 1]; }  ///< 1 to 24
    void setPinTuPartState(int part, int state) { parts_.states.set(part - 1, state); }
    std::vector<int> getPinTuPartStateArr() const { return parts_.states.all(); }
    int getPinTuGetPartNum() const;                             ///< covers lifted, each by a piece
    void setPinTuPartStateArr(const std::vector<int>& states);  ///< all 24

    /// Parts of the dancing lion: 1 head (tou), 2 body (shen), 3 tail (wei).
    int getShiZiPartNum(int part) const { return lionParts_.get(part); }
    void addShiZiPart(int part, int more) { lionParts_.set(part, lionParts_.get(part) + more); }

    int getChunJie2021TeHuiState(int offer) const { return offers_.states[offer - 1]; }  ///< 1 or 2
    void setChunJie2021TeHuiState(int offer, int state) { offers_.states.set(offer - 1, state); }
    void setChunJie2021TeHuiBought(int offer);  ///< which also completes the jigsaw
    std::vector<int> getChunJie2021TeHuiStateArr() const { return offers_.states.all(); }
    void setChunJie2021TeHuiStateArr(const std::vector<int>& states);  ///< both

  protected:
    PlayerChunJie2021() = default;

  private:
    struct States : SavedRecord {
        States(const char* key, int count) : SavedRecord(key), states(this, count) {}
        Numbers states;
    };
    States hongBao_{DataSave_EventHongBaoLastGetData_CJ2021, 35};
    SavedValue<int> pinTuReward_{DataSave_EventPinTuGetState_CJ2021}, pieces_{DataSave_EventPinTuSuiPianNum_CJ2021},
        plantedPieces_{DataSave_EventPinTuPlantSuiPianNum_CJ2021};
    SavedById<int> lionParts_{DataSave_EventShiZiPartNum_CJ2021_};
    States parts_{DataSave_EventPinTuPartStates_CJ2021, 24}, offers_{DataSave_TeHuiGetState_CJ2021, 2};
};
