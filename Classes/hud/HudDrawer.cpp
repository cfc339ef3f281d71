/*
 * Slides the content of a scroll view between its open place at {0, 0} and a folded place one view
 * size to the side, and keeps the arrow's picture in step with `open_`. Each move first stops the
 * one before, so that two never pull at the content at once.
 */
#include "hud/HudDrawer.h"

#include "action/Action.h"
#include "basics/TovActions.h"
#include "ui/Haste.h"
#include "ui/ScrollView.h"
#include "ui/Widgets.h"

using namespace eng;
using tov::TovActions;

/// Just out of sight, so that it is seen at once when it opens.
HudDrawer::HudDrawer(ScrollView* view, Vec2 side)
    : content_(view->inner()), folded_(side.x * view->size().width, side.y * view->size().height) {
    view->setTouchEnabled(false);
    content_->setPosition(folded_);
}

void HudDrawer::setArrow(Button* button) {
    arrow_ = button;
    turnArrow();
}

void HudDrawer::turnArrow() {
    if (arrow_) arrow_->setPictures(open_ ? "res/pic/form/menu/btn_hide.png" : "res/pic/form/menu/btn_show.png");
}

void HudDrawer::open() {
    if (open_) return;
    open_ = true;
    turnArrow();
    content_->stopActions();
    content_->run(TovActions::swingIn(folded_, {}, 0.3f, 0.05f));
}

void HudDrawer::fold() {
    if (!open_) return;
    open_ = false;
    Haste::uncovers(content_);
    turnArrow();
    content_->stopActions();
    // A point 20 units past the open place, away from the folded side: folded at {-300, 0} gives
    // {20, 0}. The content swings there briefly before it leaves.
    const Vec2 back = folded_ * (-20 / folded_.length());
    content_->run(act::sequence(act::moveTo(0.05f, back), act::moveTo(0.2f, folded_)));
}
