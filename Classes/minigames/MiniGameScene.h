#pragma once
// The base of everything that the mini-games show: a layer alone in a scene of its own. The first one covers the main
// game; each next one replaces the last, until `MiniGTools::returnGameMainScene` uncovers the main game again.
#include <functional>
#include <string>
#include <string_view>

#include "scene/Layer.h"
#include "scene/Scene.h"
#include "ui/Haste.h"
#include "ui/Widgets.h"

/// Rests for a moment when it comes, as a `Form` does: a screen, and each panel that comes up over a game.
class MiniGameSheet : public eng::Layer {
  public:
    void onEnter() override { Haste::hasChanged(); }
    bool takesTouch(eng::Vec2 at) const override { return Haste::isTooSoon(at); }
    bool clipsTouch(eng::Vec2 at) const override { return takesTouch(at); }
};

class MiniGameScene : public MiniGameSheet {
  public:
    void onEnter() override;
    void onExit() override;
    void onKeyReleased(eng::Key key) override;

  protected:
    ~MiniGameScene() override = default;
    /// A new scene with this layer; without one (it could not be built) an empty scene.
    static eng::Scene* sceneWith(eng::Layer* layer);

    /// Adds the layout of that name; its "Panel_Top" goes to the upper edge, with "Image_Bar" as wide as the window.
    void load(const std::string& layout);
    /// A picture over the whole window, see `TovLayout::fillScreen`.
    void fill(std::string_view picture) const;
    /// From the middle to both sides of the window, at the height where the layout has it.
    static void goAcross(eng::ImageView* picture);
    /// To the window's right edge.
    static void toTheRight(eng::Node* node, float margin = 0);
    eng::Node* root() const { return root_; }
    template <class T = eng::Node>
    T* node(std::string_view name) const {
        return root_->find<T>(name);
    }
    /// With the mini-games' click sound, and press scaling.
    static void onClick(eng::Widget* widget, std::function<void()> call);

    static float width();  ///< the window's
    static float height();
    static eng::Vec2 middle() { return {width() / 2, height() / 2}; }

    /// The back key; later ones find the next screen.
    virtual void onBack() = 0;

  private:
    eng::Node* root_ = nullptr;
};
