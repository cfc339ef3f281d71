/*
 * Slides one content node sideways and has its owner redraw it for each page. A finger drags it in
 * `follow`, and once it has gone far enough `turn` takes over, as it does for the arrows. Halfway
 * through the slide, out of sight, `page_` changes and `draw_` fills the same node anew. `show`
 * has to be called after `init` to set the page and the count.
 */
#include "ui/SwipedPages.h"

#include <algorithm>

#include "action/Action.h"
#include "ui/Form.h"
#include "ui/UIMask.h"

using namespace eng;

bool SwipedPages::init(const Parts& parts, std::function<void(int)> draw) {
    parts_ = parts;
    draw_ = std::move(draw);
    home_ = parts.content->position();
    parts_.touch->setTouchEnabled(true);
    parts_.touch->onTouch([this](Widget*, TouchPhase phase) { follow(phase); });
    Form::onClick(parts_.back, [this] { turn(-1); }, 0);
    Form::onClick(parts_.on, [this] { turn(1); }, 0);
    return true;
}

void SwipedPages::show(int page, int count) {
    // An empty list counts as one page, so `draw_` is still called, with 1.
    count_ = std::max(1, count);
    page_ = std::clamp(page, 1, count_);
    drawPage();
}

void SwipedPages::drawPage() {
    parts_.back->setVisible(page_ > 1);
    parts_.on->setVisible(page_ < count_);
    if (parts_.number) parts_.number->setText(std::to_string(page_) + "/" + std::to_string(count_));
    draw_(page_);
}

void SwipedPages::follow(TouchPhase phase) {
    if (phase == TouchPhase::began) turned_ = false;
    // After a turn the rest of this touch is ignored, or its moves would set the position against
    // the running slide.
    if (turned_) return;
    const Touch& finger = parts_.touch->touch();
    // Any phase but a move gives 0, which puts the content back home when the finger lifts too
    // early. With the default `enough`, a finger going from x 400 to 290 gives -110 and turns to
    // the next page.
    float way = phase == TouchPhase::moved ? finger.point.x - finger.start.x : 0;
    if (page_ == 1) way = std::min(way, 0.0f);
    if (page_ == count_) way = std::max(way, 0.0f);
    parts_.content->setX(home_.x + way);
    if (std::abs(way) < parts_.enough) return;
    turned_ = true;
    turn(way < 0 ? 1 : -1);
}

void SwipedPages::turn(int by) {
    if (page_ + by < 1 || page_ + by > count_) return;
    constexpr float half = 0.2f;
    UIMask* mask = UIMask::create();  // nothing on a page that moves is pressed by mistake
    Form* window = Form::of(this);
    (window ? static_cast<Node*>(window) : this)->addChild(mask, 1000);
    // From page 2 to 3 with `way` 640 the content leaves to home - 640, jumps to home + 640 and
    // comes back home.
    const Vec2 out{home_.x - parts_.way * static_cast<float>(by), home_.y};
    const Vec2 in{home_.x + parts_.way * static_cast<float>(by), home_.y};
    parts_.content->stopActions();
    parts_.content->run(act::sequence(act::moveTo(half, out), act::call([this, by] {
                                          page_ += by;
                                          drawPage();
                                      }),
                                      act::place(in), act::moveTo(half, home_),
                                      act::call([mask] { mask->removeFromParent(); })));
}
