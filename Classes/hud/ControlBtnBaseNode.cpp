/*
 * Gives the button groups their entrance and their access to buttons, dots and locks by name. The
 * visible node belongs to the HUD's layout and this object only steers it, so moves and visibility
 * go to `group_`. init hides the group, and it stays hidden until playShowAnim.
 */
#include "hud/ControlBtnBaseNode.h"

#include "action/Action.h"
#include "basics/TovActions.h"
#include "hud/ControlMenuForm.h"
#include "ui/GuideHand.h"
#include "ui/frame/SceneManager.h"

using namespace eng;

// The resting place is read here once, so the layout must be aligned before a group is made.
ControlBtnBaseNode::ControlBtnBaseNode(ControlMenuForm* hud, const char* place, Vec2 from, float wait)
    : hud_(hud), group_(hud->node(place)), place_(group_->position()), from_(from), wait_(wait) {}

bool ControlBtnBaseNode::init() {
    group_->setVisible(false);
    return true;
}

void ControlBtnBaseNode::playShowAnim() {
    // Moved outside before it becomes visible, or it would stand at its place during the wait.
    group_->setPosition(place_ + from_);
    group_->setVisible(true);
    group_->stopActions();
    group_->run(act::sequence(act::delay(wait_), tov::TovActions::swingIn(place_ + from_, place_, 0.2f, 0.04f)));
}

void ControlBtnBaseNode::pointAt(const Node* button) const {
    // Counts from the resting place, so the hand points right while the group still slides. A
    // button with another parent, such as one in a drawer, gets no hand.
    if (button->parent() == group_) GuideHand::tap(group_->parent()->toWorld(place_ + button->position()));
}

bool ControlBtnBaseNode::inGarden() { return SceneManager::get().curGameFormId == EGameFormId::garden; }
bool ControlBtnBaseNode::inDressRoom() { return SceneManager::get().curGameFormId == EGameFormId::dressRoom; }

Node* ControlBtnBaseNode::dot(const char* button) const { return hud_->node("Image_dot", hud_->node(button, group_)); }

void ControlBtnBaseNode::setShown(const char* name, bool shown) const { hud_->node(name, group_)->setVisible(shown); }

void ControlBtnBaseNode::setLocked(const char* button, const char* reason, bool locked) const {
    auto* widget = hud_->node<Button>(button, group_);
    widget->setEnabled(!locked);
    widget->setColor(locked ? Color(172, 148, 148) : Color::white());
    setShown(reason, locked);
}

void ControlBtnBaseNode::delayDot(Node* dot, std::function<void()> due) {
    // Only the hiding happens here; `due` has to show the dot itself when the 300 seconds are
    // over.
    dot->setVisible(false);
    dot->after(300, "due", std::move(due));
}
