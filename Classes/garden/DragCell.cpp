/*
 * Tells taps, drags and scrolling apart for one cell and passes them to the virtual methods. A
 * press starts undecided, move() settles what it becomes, and lift() puts scale and swallowing
 * back before it reports the drop or tap.
 */
#include "garden/DragCell.h"

#include <cmath>
#include <utility>

#include "scene/Touches.h"
#include "ui/Widget.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

void DragCell::listen(Widget* handle) {
    handle->setTouchEnabled(true);
    handle->setSwallow(false);  // until it is dragged out the list may have the finger, too
    handle->onTouch([this](Widget* sender, TouchPhase phase) {
        if (phase == TouchPhase::began && mayTouch()) {
            touch_ = Touch::undecided;
            scale_ = scale();
            setScale(scale_ * 1.1f);
            onPress();
        }
        // A press that mayTouch() refused leaves the state at none, so the rest of that touch is
        // dropped here.
        if (touch_ == Touch::none || phase == TouchPhase::began) return;
        if (phase == TouchPhase::moved)
            move(sender);
        else
            lift(sender, phase == TouchPhase::ended);
    });
}

void DragCell::move(Widget* handle) {
    if (Touches::spoiled(handle)) return lift(handle, false);  // another finger has opened a window over the plots
    constexpr float decided = 5;
    const eng::Touch& finger = handle->touch();
    if (touch_ == Touch::undecided) {
        const Vec2 way = finger.point - finger.start;
        // Upwards is asked first: a move of 8 sideways and 5 up is a drag.
        if (way.y >= decided) {
            touch_ = Touch::dragging;
            handle->setSwallow(true);
            SoundManage::get().playSound(RES_SOUND_ID::dragseed_button);
        } else if (std::abs(way.x) >= decided) {
            touch_ = Touch::scrolling;
        }
    }
    if (touch_ == Touch::dragging && !onDragTo(finger.point)) touch_ = Touch::over;
}

void DragCell::lift(Widget* handle, bool onIt) {
    setScale(scale_);
    handle->setSwallow(false);
    // Reset before the calls below. If move() has ended the touch early, the later lift finds none
    // and does nothing twice.
    const Touch was = std::exchange(touch_, Touch::none);
    const bool letGo = !handle->touch().lost && !Touches::spoiled(handle);
    if (was == Touch::dragging && letGo) onDrop(handle->touch().point);
    if (was == Touch::undecided && onIt) onTap();
    onLift();
}
