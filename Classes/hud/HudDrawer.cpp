#include "hud/HudDrawer.h"

#include "action/Action.h"
#include "action/Easing.h"
#include "ui/ScrollView.h"

using namespace eng;

Action* swingIn(Vec2 from, Vec2 place, float seconds, float eachSwing) {
    const Vec2 way = place - from, ahead = way * (1 / way.length());
    return act::sequence(act::ease(act::moveTo(seconds, place + ahead * 20), curve::powerOut(2)),
                         act::moveTo(eachSwing, place - ahead * 15), act::moveTo(eachSwing, place + ahead * 10),
                         act::moveTo(eachSwing, place - ahead * 5), act::moveTo(eachSwing, place));
}

/// Just out of sight, so that it is seen at once when it opens.
HudDrawer::HudDrawer(ScrollView* view, Vec2 side)
    : content_(view->inner()), folded_(side.x * view->size().width, side.y * view->size().height) {
    view->setTouchEnabled(false);
    content_->setPosition(folded_);
}

void HudDrawer::open() {
    if (open_) return;
    open_ = true;
    content_->stopActions();
    content_->run(swingIn(folded_, {}, 0.3f, 0.05f));
}

void HudDrawer::fold() {
    if (!open_) return;
    open_ = false;
    content_->stopActions();
    const Vec2 back = folded_ * (-20 / folded_.length());
    content_->run(act::sequence(act::moveTo(0.05f, back), act::moveTo(0.2f, folded_)));
}
