#pragma once
// What the garden (`LandControlForm`) and the dress room (`DressForm`) have in common: one of them is the game scene's
// main form, and about a hundred windows hang on its two dialog layers. `MainForm::current()` is how any window reaches
// the one that is up; while the loading form or another scene is shown there is none, and the caller does nothing.
//
// Both also share what they show by themselves: notices that wait for a free screen, offers after some openings, and
// the photo.
#include <vector>

#include "ui/Form.h"

namespace eng {
class RenderTarget;
}

enum class EUIShopType : int { seeds = 1, gems = 2, packs = 3, coins = 4 };

class MainForm : public Form {
  public:
    explicit MainForm(WINDOW_ID id);
    static MainForm* current();

    using Layer = Place::Layer;
    using enum Place::Layer;
    /// Big windows.
    eng::Node* getSecondBaseNode() const { return layers_[lower]; }
    /// Tips, reward popups and the tutorial, above the big windows.
    eng::Node* getThirdBaseNode() const { return layers_[upper]; }
    bool layersEmpty() const { return layerEmpty(lower) && layerEmpty(upper); }
    bool layerEmpty(Layer layer) const;
    /// Puts a window there; null windows (refused ones) are passed over. Tells whether it was put. `UIFactory::open`
    /// does it for you; a window that shows itself calls `attachToCurrent(this, PLACE)`.
    bool attach(Form* window, Place place);
    /// The same on the main form that is up; without one the window goes away unseen.
    static bool attachToCurrent(Form* window, Place place);

    void showShopForm(EUIShopType page);
    void showShopSeedForm(int seedId);

    // --- notices that wait: one popup at a time, each leads on to the next when it closes (`Announcer::next`) ---
    /// The entrance: levels climbed, then plants that changed, finished suits, seeds that grew famous.
    virtual void showLvUpCon();
    virtual void showPlantBianYi() { showSuitColectComplete(true); }  ///< only the garden has some
    /// Waits while a small window is open, or any at all.
    virtual void showSuitColectComplete(bool orAnyAtAll);
    virtual void showSeedShengWangUp();

    /// The gift pack that is due after so many openings. False when none comes up.
    bool showNewAddLiBao();
    virtual void showSign() = 0;  ///< the next step of its start-up chain

    // --- the photo: the window asks for the picture when it opens ---
    virtual void showCameraPicLayout();
    eng::RenderTarget* takePhoto();

    virtual void onPetChangeCall() = 0;
    /// The HUD opens a drawer: what the dress room has at the edge slides away.
    virtual void hideDressBtnNode() {}
    void onGamePauseCall() override { paused_ = true; }
    void onGameResumeCall() override { paused_ = false; }

  protected:
    /// Finds and anchors "secondBaseNode" and "thirdBaseNode" of the loaded layout and opens the toast queue.
    void initLayers();
    /// Once at each opening: it decides whether an offer is due.
    void countVisit();
    bool offerDue() const { return newcomerOffer_ || packOffer_; }
    /// What belongs into the photo, from back to front: no menus, no windows.
    virtual std::vector<eng::Node*> photoParts() const { return {}; }
    bool paused_ = false;

  private:
    bool showPackOffer();

    eng::Node* layers_[2] = {};
    bool newcomerOffer_ = false, packOffer_ = false;
};
