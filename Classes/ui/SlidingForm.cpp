/*
 * Moves a popup's content between its centred place and a spot one window width to the left.
 * `slideIn` hides the root until its delay is over, then swings the content in. `slideOut` runs
 * its callback when the content is outside, which is how `moveOut` learns that the window is gone.
 */
#include "ui/SlidingForm.h"

#include "action/Action.h"
#include "basics/TovActions.h"
#include "basics/TovLayout.h"
#include "scene/Director.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

static Vec2 outside(Vec2 place) { return place - Vec2{Director::windowSize().width, 0}; }

void SlidingForm::slideIn(float delay) {
    SoundManage::get().playSound(RES_SOUND_ID::popup_common);
    const Vec2 place = TovLayout::TovGetCenterXY();
    root()->setVisible(false);  // not the window itself: on its way in it has the back key already
    content()->stopActions();
    content()->setPosition(outside(place));
    content()->run(act::sequence(act::delay(delay), act::call([this] { root()->setVisible(true); }),
                                 tov::TovActions::swingIn(outside(place), place, 0.2f, 0.05f)));
}

void SlidingForm::slideOut(std::function<void()> then) {
    const Vec2 place = TovLayout::TovGetCenterXY();
    // Ends a slide-in that is still under way, so that two moves don't pull at one position.
    content()->stopActions();
    content()->run(act::sequence(act::moveTo(0.05f, place + Vec2{20, 0}), act::moveTo(0.2f, outside(place)),
                                 act::call(std::move(then))));
}
