#pragma once
// One garment in the dress room's list, and what it shows of itself while a finger rests on it. The cell tells taps,
// long presses and scrolling apart; `DressBar` owns the cells and does what they ask.
#include <functional>

#include "scene/Node.h"

namespace eng {
class Widget;
}
struct DressData;

/// What the player wants of a garment.
enum class DressWish {
    wear = 1,      ///< a tap
    tell = 2,      ///< a tap on the one that is worn: about its suit
    preview = 3,   ///< held for half a second
    previewed = 4  ///< and let go
};

class DressListItem : public eng::Node {
  public:
    explicit DressListItem(const DressData& garment) : garment_(garment) {}
    bool init() override;
    const DressData& garment() const { return garment_; }

    void setItemTouchCall(std::function<void(DressWish)> call) { call_ = std::move(call); }
    /// It is marked while it is worn, and has a red dot until it was worn once.
    void refreshSelectState();
    /// Fades in after so long.
    void playShowAnim(float delay);
    void setIconTouchEnable(bool on);
    /// The newcomer's hand taps on it.
    void showGuideHand();

  private:
    void onIconTouch(eng::TouchPhase phase);
    void press();
    void lift(bool lifted);
    bool isGuideDress() const;

    const DressData& garment_;
    eng::Widget* icon_ = nullptr;
    eng::Node *mark_ = nullptr, *dot_ = nullptr;
    std::function<void(DressWish)> call_;
    bool worn_ = false;
    bool moved_ = false, previewing_ = false;  // during this touch
};

/// A garment's name, grade and two styles.
class ThemeModelDressScanNode : public eng::Node {
  public:
    explicit ThemeModelDressScanNode(const DressData& garment) : garment_(garment) {}
    bool init() override;

  private:
    const DressData& garment_;
};

/// The same with stars for how rare it is.
class DressScanNode : public eng::Node {
  public:
    explicit DressScanNode(const DressData& garment) : garment_(garment) {}
    bool init() override;

  private:
    const DressData& garment_;
};
