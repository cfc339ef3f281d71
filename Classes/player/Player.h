#pragma once
// The player's whole saved state.
#include <string>

#include "data/GameTables.h"

class Player {
  public:
    // --- tables ---
    const RenWuDataList* getRenWuDataList() const { return &tables.renwus; }
    const LoadDataList* getLoadDataList() const { return &tables.loads; }
    const YaoShuiDataList* getYaoShuiDataList() const { return &tables.yaoshuis; }
    std::string getMessageById(int id) const;

    // --- saved ---
    int getPlayerJb() const { return jb; }
    void setPlayerJb(int count, bool /*notify*/) { jb = count; }
    int getPlayerLv() const { return 1; }
    void setSeedNum(int /*seed*/, int /*stock*/, bool /*notify*/) {}
    int getYaoShuiNumById(int /*potion*/) const { return 0; }
    void setYaoShuiNumById(int /*potion*/, int /*count*/) {}
    bool getDressHaveGet(int /*garment*/) const { return false; }
    bool getHaveBuyNoAD() const { return false; }
    int getXinShouRenWuItemState(int /*item*/) const { return 0; }
    void setXinShouRenWuItemState(int /*item*/, int /*state*/, bool /*quiet*/) {}
    void setRenWuLastOpenTime(const std::string& /*time*/) {}
    void setRenWuGetState(int /*task*/, int /*state*/) {}
    void setRenWuCompleteNum(int /*task*/, int /*count*/) {}

    // --- for this run ---
    /// The garment that the dress room shows first, 0 for none.
    int getNewDressIdToShow() const { return newDressIdToShow; }
    void setNewDressIdToShow(int id) { newDressIdToShow = id; }
    bool isSignChecked() const { return signChecked; }
    void setSignChecked(bool on) { signChecked = on; }
    bool isYinDaoRunning() const { return yinDaoRunning; }
    void setYinDaoRunning(bool on) { yinDaoRunning = on; }
    void setYinDaoLandId(int) {}
    void setYinDaoDressId(int) {}
    void setYinDaoCallDone(bool) {}
    bool isBoxVideoWaiting() const { return boxVideoWaiting; }
    void setBoxVideoWaiting(bool on) { boxVideoWaiting = on; }
    bool isFirstEnterHome() const { return firstEnterHome; }
    void setFirstEnterHome(bool on) { firstEnterHome = on; }
    bool isHaveStartGame() const { return haveStartGame; }
    void setHaveStartGame(bool on) { haveStartGame = on; }
    int getLoadCount() const { return loadCount; }
    void setLoadCount(int count) { loadCount = count; }
    int getLoadAdInterval() const { return 5; }
    const std::string& getLastLoadPicture() const { return lastLoadPicture; }
    void setLastLoadPicture(const std::string& path) { lastLoadPicture = path; }
    int getShiMingFlag() const { return 0; }
    void setShiMingAge(int) {}

  private:
    GameTables tables;
    std::string lastLoadPicture;
    int jb = 0, newDressIdToShow = 0, loadCount = 0;
    bool signChecked = false, yinDaoRunning = false, boxVideoWaiting = false;
    bool firstEnterHome = true, haveStartGame = false;
};
