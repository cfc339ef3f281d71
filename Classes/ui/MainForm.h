#pragma once
// What the garden (`LandControlForm`) and the dress room (`DressForm`) have in common: one of them is the game scene's
// main form, and about a hundred windows hang on its two dialog layers. `MainForm::current()` is how any window reaches
// the one that is up; while the loading form or another scene is shown there is none, and the caller does nothing. What
// comes up by itself in them stands in `RoomForm`.
#include <vector>

#include "ui/Form.h"

namespace eng {
class RenderTarget;
}

enum class EUIShopType : int { seeds = 1, gems = 2, packs = 3, coins = 4 };

class MainForm : public Form {
  public:
    using Form::Form;
    static MainForm* current();

    using Layer = Place::Layer;
    using enum Place::Layer;
    /// Big windows.
    eng::Node* getSecondBaseNode() const { return layers_[lower]; }
    /// Tips, reward popups and the tutorial, above the big windows.
    eng::Node* getThirdBaseNode() const { return layers_[upper]; }
    bool layersEmpty() const { return layerEmpty(lower) && layerEmpty(upper); }
    bool layerEmpty(Layer layer) const;
    bool hasWindow() const;  ///< one that is seen; the guide's hand and what a finger holds are none
    /// Puts a window there; null windows (refused ones) are passed over. Tells whether it was put. `UIFactory::open`
    /// does it for you; a window that shows itself calls `attachToCurrent(this, PLACE)`.
    bool attach(Form* window, Place place);
    /// The same on the main form that is up; without one the window goes away unseen.
    static bool attachToCurrent(Form* window, Place place);

    void showShopForm(EUIShopType page);
    void showShopSeedForm(int seedId);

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
    /// What belongs into the photo, from back to front: no menus, no windows.
    virtual std::vector<eng::Node*> photoParts() const { return {}; }
    bool paused_ = false;

  private:
    eng::Node* layers_[2] = {};
};
