#pragma once
// What the player owns besides seeds and garments: scenes for garden and dress room, potions (yaoshui), pets, and the
// right to play without ads.
#include <string>

#include "data/ItemId.h"
#include "data/SavedDay.h"
#include "player/SavedValue.h"

struct GameTables;

class PlayerGoods {
  public:
    // --- scenes, from 1001 ---
    int getCurLandSceneId() const { return landScene_; }
    void setCurLandSceneId(int scene) { landScene_.set(scene); }
    int getCurDressSceneId() const { return dressScene_; }
    void setCurDressSceneId(int scene) { dressScene_.set(scene); }
    bool getSceneSelLockState(int scene) const { return sceneForGood_.get(scene); }  ///< true: the player's for good
    void setSceneSelLockState(int scene, bool forGood) { sceneForGood_.set(scene, forGood); }
    /// A scene is bought for the day and the two after it. `time`: the time text of the purchase.
    void setSceneSelOpenDay(int scene, const std::string& time) { boughtAt(scene).set(time); }
    int getSceneSelLastDay(int scene) const;  ///< full days left after today: 2, 1, 0; -1 when it is over
    bool isSceneOpen(int scene) const;        ///< free, the player's for good, or bought and not over

    // --- potions, from 1001 ---
    int getYaoShuiNumById(int potion) const;
    void setYaoShuiNumById(int potion, int count) { potions_.set(potion, count); }

    // --- pets, from 1001 ---
    int getSelectedPetId() const { return pet_; }  ///< follows the model; 0 for none
    void setSelectedPetId(int pet) { pet_.set(pet); }
    bool isPetHaveGet(int pet) const;
    void setPetGetState(int pet, bool owned);

    // --- ads: bought in the store editions, said by the host in some channel editions ---
    bool getHaveBuyNoAD() const;
    void setHaveBuyNoAD(bool bought);

  protected:
    explicit PlayerGoods(const GameTables& tables);

  private:
    static SavedDay boughtAt(int scene) { return SavedDay(savedKey(DataSave_SceneSelOpenDay_, scene)); }

    const GameTables& tables_;
    SavedValue<int> landScene_{DataSave_CurLandSceneId, scene::fields},
        dressScene_{DataSave_CurDressSceneId, scene::attic};
    SavedById<bool> sceneForGood_{DataSave_CurDressSceneLockState_};
    SavedById<int> potions_{DataSave_YaoShuiNum_};
    SavedValue<int> pet_{DataSave_SelectedPetId};
    SavedById<bool> pets_{DataSave_PetHaveGet_};
    SavedValue<bool> noAds_{DataSave_HaveBuyNoAD};
};
