#pragma once
// What the garden (`LandControlForm`) and the dress room (`DressForm`) have in common: one of them is the game scene's
// main form, and about a hundred windows hang on its two dialog layers. `MainForm::current()` is how any window reaches
// the one that is up; while the loading form or another scene is shown there is none, and the caller does nothing.
#include "ui/Form.h"

enum class EUIShopType : int { seeds = 1, gems = 2, packs = 3, coins = 4 };

class MainForm : public Form {
  public:
    using Form::Form;
    static MainForm* current();

    enum Layer { lower, upper };
    /// Big windows.
    eng::Node* getSecondBaseNode() const { return layers_[lower]; }
    /// Tips, reward popups and the tutorial, above the big windows.
    eng::Node* getThirdBaseNode() const { return layers_[upper]; }
    bool layersEmpty() const;
    /// Puts a window there; null windows (refused ones) are passed over. Tells whether it was put.
    bool attach(Form* window, Layer layer = upper, int z = 10);
    /// The same on the main form that is up; without one the window goes away unseen.
    static bool attachToCurrent(Form* window, Layer layer = upper, int z = 10);

    void showShopForm(EUIShopType page);
    void showShopSeedForm(int seedId);

    // --- notices that wait: one popup at a time, each leads on to the next when it closes ---
    virtual void showLvUpCon() = 0;
    virtual void showSuitColectComplete(bool fromReward) = 0;
    virtual void showSeedShengWangUp() = 0;

    virtual void showSign() = 0;  ///< the next step of its start-up chain
    virtual void showCameraPicLayout() = 0;
    virtual void onPetChangeCall() = 0;
    virtual void showPlantBianYi() {}  ///< plants that changed; the garden's
    void onGamePauseCall() override { paused_ = true; }
    void onGameResumeCall() override { paused_ = false; }

  protected:
    /// Finds and anchors "secondBaseNode" and "thirdBaseNode" of the loaded layout and opens the toast queue.
    void initLayers();
    bool paused_ = false;

  private:
    eng::Node* layers_[2] = {};
};
