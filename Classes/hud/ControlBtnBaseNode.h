#pragma once
// The base of the HUD's button groups. Each stands on a node of the HUD's layout, slides in from outside the screen,
// and shows what is new behind its buttons. `ControlMenuForm` makes them.
#include "scene/Node.h"

namespace eng {
class Button;
}
class ControlMenuForm;

class ControlBtnBaseNode : public eng::Node {
  public:
    bool init() override;
    /// Recomputes all its red dots.
    virtual void refreshDotVisible() {}
    void playShowAnim();
    /// The newcomer's hand taps where this button will stand, if it is one of the group's.
    void pointAt(const eng::Node* button) const;
    /// The player's level opens some buttons.
    virtual void refreshBtnShowOnLvUp() {}
    virtual void onGuidCompleteCall() {}

  protected:
    /// `from`: as seen from its place.
    ControlBtnBaseNode(ControlMenuForm* hud, const char* place, eng::Vec2 from, float wait);

    static bool inGarden();
    static bool inDressRoom();

    /// The red dot of this button, or of the newest thing behind it.
    eng::Node* dot(const char* button) const;
    void setDot(const char* button, bool shown) const { dot(button)->setVisible(shown); }
    void setShown(const char* name, bool shown) const;
    /// Locked buttons are greyish; the text on them says what opens them.
    void setLocked(const char* button, const char* reason, bool locked) const;
    /// Shows the dot of a button some minutes after it was last used.
    static void delayDot(eng::Node* dot, std::function<void()> due);

    ControlMenuForm* const hud_;
    eng::Node* const group_;  // its node of the layout
    const eng::Vec2 place_;

  private:
    const eng::Vec2 from_;
    const float wait_;
};
