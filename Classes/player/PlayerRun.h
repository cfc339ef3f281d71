#pragma once
// What the parts of the game tell each other while it runs. Nothing here is saved.
#include <string>

#include "data/GuideStep.h"

class PlayerRun {
  public:
    // --- the newcomer's guide (yindao) ---
    bool isYinDaoRunning() const { return yinDaoRunning_; }  ///< it runs; most of the game behaves differently then
    void setYinDaoRunning(bool is) { yinDaoRunning_ = is; }
    GuideStep getGuideStep() const { return guideStep_; }
    void onGuideStep(GuideStep step) { guideStep_ = step; }
    int getYinDaoDressId() const { return yinDaoDressId_; }  ///< the garment called during it
    void setYinDaoDressId(int value) { yinDaoDressId_ = value; }

    // --- what comes up by itself (`RoomForm`), and what was shown in this run ---
    int getVisitStepsLeft() const { return visitStepsLeft_; }  ///< of what a visit brings
    void setVisitStepsLeft(int value) { visitStepsLeft_ = value; }
    bool isSignChecked() const { return signChecked_; }  ///< the day's sign-in was looked at
    void setSignChecked(bool is) { signChecked_ = is; }
    bool isWuXingShown() const { return wuXingShown_; }  ///< the rating prompt
    void setWuXingShown(bool is) { wuXingShown_ = is; }
    bool isShopLiBaoShown() const { return shopLiBaoShown_; }  ///< the shop's gift packs; later offers come rarely
    void setShopLiBaoShown(bool is) { shopLiBaoShown_ = is; }
    bool isWanShengJieInfoShown() const { return wanShengJieInfoShown_; }  ///< Halloween
    void setWanShengJieInfoShown(bool is) { wanShengJieInfoShown_ = is; }
    bool isHuoDongInfoShown() const { return huoDongInfoShown_; }  ///< any event's overview: one a run
    void setHuoDongInfoShown(bool is) { huoDongInfoShown_ = is; }
    int getPinTuShown() const { return pinTuShown_; }  ///< the pieces that the jigsaw last had when she saw it
    void setPinTuShown(int pieces) { pinTuShown_ = pieces; }
    int getSceneVisitCount() const { return sceneVisitCount_; }  ///< openings of a main form since the newcomer offer
    void setSceneVisitCount(int value) { sceneVisitCount_ = value; }
    /// openings of a main form since the last gift pack offer
    int getOfferVisitCount() const { return offerVisitCount_; }
    void setOfferVisitCount(int value) { offerVisitCount_ = value; }

    // --- from one window to the next ---
    /// the dress room scrolls to this garment when it opens
    int getNewDressIdToShow() const { return newDressIdToShow_; }
    void setNewDressIdToShow(int value) { newDressIdToShow_ = value; }
    bool isKeyBoxReady() const { return keyBoxReady_; }  ///< three keys are together: the key box is due
    void setKeyBoxReady(bool is) { keyBoxReady_ = is; }
    bool isBoxVideoWaiting() const { return boxVideoWaiting_; }  ///< the gift box choice started a video
    void setBoxVideoWaiting(bool is) { boxVideoWaiting_ = is; }
    int getGiftBoxCount() const { return giftBoxCount_; }  ///< gift boxes that came by in the garden
    void setGiftBoxCount(int value) { giftBoxCount_ = value; }
    bool isRenWuBtnOpened() const { return renWuBtnOpened_; }  ///< the button of the daily tasks was pressed
    void setRenWuBtnOpened(bool is) { renWuBtnOpened_ = is; }
    int getHeChengRate() const { return heChengRate_; }  ///< success of seed synthesis, in percent
    void setHeChengRate(int value) { heChengRate_ = value; }
    int getPeiYuOpenCount() const { return peiYuOpenCount_; }  ///< openings of the breeding centre
    void setPeiYuOpenCount(int value) { peiYuOpenCount_ = value; }

    // --- home and loading screens ---
    bool isFirstEnterHome() const { return firstEnterHome_; }  ///< home was not shown yet
    void setFirstEnterHome(bool is) { firstEnterHome_ = is; }
    bool isHaveStartGame() const { return haveStartGame_; }  ///< the start button was used
    void setHaveStartGame(bool is) { haveStartGame_ = is; }
    int getLoadCount() const { return loadCount_; }  ///< loading screens since the last ad on one
    void setLoadCount(int value) { loadCount_ = value; }
    static constexpr int getLoadAdInterval() { return 5; }  ///< loading screens from ad to ad

    // --- payment and the real-name check (shiming) ---
    bool isPayCheckDone() const { return payCheckDone_; }  ///< the store has said what the player owns
    void setPayCheckDone(bool is) { payCheckDone_ = is; }
    int getShiMingAge() const { return shiMingAge_; }  ///< -1 until it is known
    void setShiMingAge(int value) { shiMingAge_ = value; }
    int getShiMingFlag() const { return shiMingFlag_; }  ///< 1: the check was started
    void setShiMingFlag(int value) { shiMingFlag_ = value; }
    const std::string& getShiMingSource() const { return shiMingSource_; }  ///< "login" or "change"
    void setShiMingSource(const std::string& text) { shiMingSource_ = text; }

  private:
    bool yinDaoRunning_ = false;
    GuideStep guideStep_ = GuideStep::none;
    int yinDaoDressId_ = 0;
    int visitStepsLeft_ = 0;
    bool signChecked_ = false;
    bool wuXingShown_ = false;
    bool shopLiBaoShown_ = false;
    bool wanShengJieInfoShown_ = false;
    bool huoDongInfoShown_ = false;
    int pinTuShown_ = 0;
    int sceneVisitCount_ = 0;
    int offerVisitCount_ = 0;
    int newDressIdToShow_ = 0;
    bool keyBoxReady_ = false;
    bool boxVideoWaiting_ = false;
    int giftBoxCount_ = 0;
    bool renWuBtnOpened_ = false;
    int heChengRate_ = 50;
    int peiYuOpenCount_ = 0;
    bool firstEnterHome_ = true;
    bool haveStartGame_ = false;
    int loadCount_ = 0;
    bool payCheckDone_ = false;
    int shiMingAge_ = -1;
    int shiMingFlag_ = 0;
    std::string shiMingSource_;
};
