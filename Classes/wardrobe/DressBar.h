#pragma once
// The bar at the right edge of the dress room: nine buttons for the parts of an outfit, and beside them, while it is
// slid in, the garments that the player owns of one part. It puts on what is tapped and shows what is held.
#include <vector>

#include "base/Geometry.h"
#include "base/Ref.h"

namespace eng {
class Button;
class Node;
class ScrollView;
}  // namespace eng
class DressForm;
class DressListItem;
enum class DressWish;

class DressBar {
  public:
    DressBar(DressForm* room, eng::Node* bar);

    void show();
    void hide();
    bool shown() const { return shown_; }
    /// A part's button was tapped: its garments come, others make room for them, or they go when they were there.
    void onPartTapped(int part);
    /// Slides in with this garment in the middle.
    void showGarment(int garment);

    // --- what the profile changed ---
    /// Fills the list for a part when it shows another one, or when it is forced to.
    void refreshClothShow(int part, bool force = false);
    void refreshClothShow() { refreshClothShow(part_, true); }
    void refreshRedDotShow();

    // --- for the newcomer's guide ---
    eng::Button* button(int part) const { return buttons_[part - 1]; }
    DressListItem* cellOf(int garment) const;
    void setTouchEnabled(bool on);

  private:
    void markButton(int part);   ///< 0: none
    void stretch(float wanted);  ///< the list, as far as the screen allows
    void onClothIconTouchCall(DressWish wish, DressListItem& cell);
    void wear(const DressListItem& cell);
    void showPreview(const DressListItem& cell);
    void hidePreview();

    DressForm* room_;
    eng::Node* bar_;
    eng::Vec2 outAt_, inAt_;
    bool shown_ = false;
    eng::ScrollView *buttonList_, *list_;
    float least_;  // height of the list
    std::vector<eng::Button*> buttons_;
    std::vector<DressListItem*> cells_;
    int part_ = 1;  // whose garments the list holds
    eng::Weak<eng::Node> preview_;
};
