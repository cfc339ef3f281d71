#pragma once
// The base of the popups that celebrate something: what was won, a level, a finished suit, a seed's fame. Its layout is
// made from the block "party": a moving banner whose title springs up a moment later, a turning glow, confetti.
#include "ui/PopupForm.h"

class CelebrationForm : public PopupForm {
  public:
    using PopupForm::PopupForm;
    static void addRewardBgAnim(eng::Node* parent);  ///< the turning glow

  protected:
    bool load(const std::string& path, RES_SOUND_ID sound);
    /// A tap anywhere closes it from then on, and "Text_closeTip" says so. `then` runs at that moment. Two seconds keep
    /// the player from tapping the news away.
    void closeByTap(float after = 2, std::function<void()> then = {});
    void hideTapPanel() { node("Panel_bgTouch")->setVisible(false); }
};
