/*
 * Moves a holder of pages under the finger and lets it settle on one of them. Touches on the panel
 * go to drag, which shifts the holder and leaves the release to turnTo; show jumps without a
 * slide. Both keep the page within 1 and count_, so setCount has to come before any page beyond
 * the first is asked for.
 */
#include "ui/PageStrip.h"

#include <algorithm>
#include <memory>

#include "action/Action.h"
#include "ui/Widget.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

PageStrip::PageStrip(Widget* panel, Node* holder, float width) : holder_(holder), width_(width) {
    panel->setTouchEnabled(true);
    panel->onTouch([this](Widget* sender, TouchPhase phase) { drag(sender->touch(), phase); });
}

void PageStrip::onTap(Widget* widget, std::function<void()> call) {
    widget->setTouchEnabled(true);
    widget->setSwallow(false);
    widget->setTouchShouldScale(true);
    // The handler's calls share this flag. Once the finger has strayed by more than 20 it stays
    // true, so coming back to the start makes no tap.
    widget->onTouch([call = std::move(call), moved = std::make_shared<bool>()](Widget* sender, TouchPhase phase) {
        constexpr float still = 20;
        const Touch& finger = sender->touch();
        if (phase == TouchPhase::began) {
            *moved = false;
            SoundManage::get().playSound(RES_SOUND_ID::click_common);
        } else if (phase == TouchPhase::moved) {
            *moved = *moved || finger.point.distance(finger.start) > still;
        } else if (phase == TouchPhase::ended && !*moved) {
            call();
        }
    });
}

void PageStrip::show(int page) {
    page_ = std::clamp(page, 1, count_);
    moving_ = false;
    holder_->stopActions();
    holder_->setPosition(placeOf(page_));
    if (turned_) turned_(page_);
}

void PageStrip::turnTo(int page) {
    page_ = std::clamp(page, 1, count_);
    moving_ = true;
    holder_->stopActions();
    holder_->run(act::sequence(act::moveTo(0.2f, placeOf(page_)), act::call([this] {
                                   moving_ = false;
                                   if (turned_) turned_(page_);
                               })));
}

void PageStrip::drag(const Touch& finger, TouchPhase phase) {
    if (phase == TouchPhase::began) held_ = !moving_;
    if (!held_) return;
    const float way = finger.point.x - finger.start.x;
    if (phase == TouchPhase::began) {
        holder_->stopActions();
        dragStart_ = holder_->x();
    } else if (phase == TouchPhase::moved) {
        // With 12 pages of 510 the holder stays between -5610 and 0.
        holder_->setX(std::clamp(dragStart_ + way, placeOf(count_).x, 0.0f));
    } else {
        constexpr float enough = 100;
        // Beyond the first or last page turnTo clamps, so the holder slides back; turned_ is then
        // called with the old page.
        turnTo(page_ + (way < -enough ? 1 : way > enough ? -1 : 0));
    }
}
