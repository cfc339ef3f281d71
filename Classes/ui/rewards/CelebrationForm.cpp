/*
 * Prepares the common parts of a celebration popup and holds back closing by tap until
 * closeByTap() allows it.
 */
#include "ui/rewards/CelebrationForm.h"

#include <algorithm>

#include "action/Action.h"
#include "ui/Layout.h"

using namespace eng;

bool CelebrationForm::load(const std::string& path, RES_SOUND_ID sound) {
    if (!PopupForm::load(path, sound)) return false;
    // Hidden until the delay in closeByTap() is over, so an early tap does not reach the panel.
    hideTapPanel();
    text("Text_closeTip")->setVisible(false);
    showTitle(2);
    addRewardBgAnim(node("bgAnimNode"));
    return true;
}

void CelebrationForm::addRewardBgAnim(Node* parent) {
    parent->addChild(Layout::loadPlaying("res/ui/item/RewardBgAnim.csb", "bgAnim", true));
}

void CelebrationForm::closeByTap(float after, std::function<void()> then) {
    constexpr float untilItStands = 0.5f;
    // At least half a second passes: 0 becomes 0.5, while 2 stays 2.
    run(act::sequence(act::delay(std::max(after, untilItStands)), act::call([this, then = std::move(then)] {
                          text("Text_closeTip")->setVisible(true);
                          auto* panel = node<Panel>("Panel_bgTouch");
                          // The popup may already be closing by now; the panel then stays hidden,
                          // but `then` still runs.
                          panel->setVisible(!closing());
                          onClick(panel, [this] { dismiss(); });
                          if (then) then();
                      })));
}
