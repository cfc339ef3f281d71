/*
 * Moves an inner container under a clipped window, by finger, wheel or code, and stacks the rows
 * of lists in it. On each axis the container rests between low() and 0, and y grows upwards, so
 * low().y shows the top and 0 the bottom. One Motion a view holds what drags, glides and rides to
 * the top share, and its kind says which of them is on. During a drag onDrag() places the
 * container while Motion::step() only notes the way of each frame; then throwOff() makes a speed
 * of those notes and step() glides on.
 */
#include "ui/ScrollView.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "action/Action.h"
#include "draw/Renderer.h"
#include "scene/Director.h"
#include "scene/Touches.h"

namespace eng {

// How it feels. Speeds are in points a second.
constexpr float glideTime = 0.42f;  // a glide loses 63 % of its speed in this time
constexpr float springRate = 13;    // how fast the content comes back from beyond its end
constexpr float stiffness = 0.5f;   // how much of the finger's way it follows beyond its end
constexpr float fastest = 5000, slowest = 15;
constexpr float fast = 250;          // from here on a finger only stops it
constexpr float speedMemory = 0.1f;  // seconds; a finger that rested so long throws nothing

/// How far the content goes when it is pulled `way` beyond its end; never more than the view's length.
static float resisted(float way, float view) {
    // About half of a small pull, nearing `view` for a huge one. In a view of 400 a pull of 100
    // gives (1 - 1 / 1.125) * 400, about 44.
    return view > 0 ? std::copysign((1 - 1 / (std::abs(way) * stiffness / view + 1)) * view, way) : 0;
}
// The inverse of resisted(): 44.4 in a view of 400 gives back 100. The part stops at 0.99, as 1
// would divide by zero.
static float unresisted(float shown, float view) {
    const float part = std::min(std::abs(shown) / std::max(view, 1.f), 0.99f);
    return std::copysign(part / (1 - part) * view / stiffness, shown);
}

/// One axis of a free glide; false once it rests.
static bool glideOn(float& at, float& speed, float low, float dt, bool bounce) {
    // Within its range clamp hands back `at` itself, so the exact comparison below holds;
    // otherwise this is the nearer end.
    const float end = std::clamp(at, low, 0.f);
    if (at == end) {
        const float left = std::exp(-dt / glideTime);
        // The way is the exact integral of the fading speed, so it does not depend on how time is
        // cut up. 1000 points a second would carry 420 points in all.
        at += speed * glideTime * (1 - left);
        speed *= left;
        if (!bounce && at != std::clamp(at, low, 0.f)) {
            at = std::clamp(at, low, 0.f);
            speed = 0;
        }
        if (std::abs(speed) < slowest) speed = 0;
        // Slow but already beyond its end still counts as moving, so that the next call lets the
        // spring fetch it back.
        return speed != 0 || at != std::clamp(at, low, 0.f);
    }
    // Beyond its end it hangs on a spring that does not swing.
    const float beyond = at - end, pull = speed + springRate * beyond, left = std::exp(-springRate * dt);
    // The closed solution of a critically damped spring, so a long dt cannot make it explode. From
    // 60 beyond and at rest, 0.1 s leaves (60 + 78) * 0.27, about 38.
    at = end + (beyond + pull * dt) * left;
    speed = (speed - springRate * pull * dt) * left;
    if (std::abs(at - end) > 0.5f || std::abs(speed) > slowest) return true;
    at = end;
    speed = 0;
    return false;
}

class ScrollView::Motion : public Action {
  public:
    enum class Kind { rest, pressed, dragged, free, toTop };

    float step(float dt) override;
    void throwOff();
    void drag(Vec2 way) { pulled = pulled + way, since = since + way; }

    ScrollView* view = nullptr;
    Kind kind = Kind::rest;
    int finger = 0;
    Vec2 pulled;  // where the finger has it, as if there was no end
    Vec2 speed;
    Vec2 from;  // to the top
    float time = 0, length = 0;

  private:
    struct Sample {
        Vec2 way;
        float time = 0;
    };
    std::array<Sample, 16> samples{};  // the last frames of the drag, newest first
    Vec2 since;                        // its way in this frame
    friend class ScrollView;
};

float ScrollView::Motion::step(float dt) {
    switch (kind) {
        case Kind::pressed:
        case Kind::dragged:
            // The oldest sample comes to the front and is overwritten. Frames without a move are
            // noted too, and so a resting finger wears its speed away.
            std::rotate(samples.begin(), samples.end() - 1, samples.end());
            samples[0] = {since, dt};
            since = {};
            return -1;
        case Kind::free: {
            Vec2 at = view->inner_->position();
            const Vec2 low = view->low();
            // A long frame is many short ones to the spring.
            bool more = true;
            for (float left = dt; left > 0 && more; left -= 1 / 60.f) {
                const float part = std::min(left, 1 / 60.f);
                // Two calls of their own, since `||` between them would leave y standing for as
                // long as x moves.
                const bool x = glideOn(at.x, speed.x, low.x, part, view->bounce_);
                const bool y = glideOn(at.y, speed.y, low.y, part, view->bounce_);
                more = x || y;
            }
            if (!more) kind = Kind::rest;
            view->inner_->setPosition(at);
            return more ? -1 : dt;
        }
        case Kind::toTop: {
            time += dt;
            // The rest of the way shrinks with the cube: after half the time one eighth is left. A
            // length of zero arrives in the first step.
            const float left = 1 - std::min(1.f, length > 0 ? time / length : 1.f);
            const Vec2 top = view->top();
            if (left <= 0) kind = Kind::rest;
            view->inner_->setPosition(top + (from - top) * (left * left * left));
            return left > 0 ? -1 : time - length;
        }
        default: return dt;
    }
}

void ScrollView::Motion::throwOff() {
    Vec2 way = since;
    // What came after the last step() has no time yet and counts as one frame. 10 points there and
    // 10 in each of two samples of 1/60 s make 30 points in 0.05 s, or 600 a second.
    float time = way == Vec2{} ? 0 : 1 / 60.f;
    for (const Sample& sample : samples) {
        // A time of zero marks a slot that this drag has not filled yet.
        if (sample.time <= 0 || time >= speedMemory) break;
        way += sample.way;
        time += sample.time;
    }
    const auto limit = [&](float way) { return time > 0 ? std::clamp(way / time, -fastest, fastest) : 0; };
    speed = {limit(way.x), limit(way.y)};
}

// --- the view ---

ScrollView* ScrollView::create(Size size, Direction direction) {
    auto* view = make<ScrollView>();
    view->direction_ = direction;
    view->setSize(size);
    return view;
}

bool ScrollView::init() {
    inner_ = Node::create();
    // Node's own version is named because this class's addChild() would put inner_ into itself.
    Node::addChild(inner_, 0, -1);
    motion_ = new Motion;
    motion_->release();
    motion_->view = this;
    setClip(true);
    setTouchEnabled(true);
    return Panel::init();
}

// The motion knows the view by a plain pointer, so it must not run on when the view is gone.
ScrollView::~ScrollView() { inner_->stopAction(motion_); }

void ScrollView::addChild(Node* child, int z, int tag) { inner_->addChild(child, z, tag); }

const std::vector<Hold<Node>>& ScrollView::children() const { return inner_->children(); }

// 0 on an axis where the content fits. A view 400 high over content of 1000 gives -600.
Vec2 ScrollView::low() const {
    return {std::min(0.f, size().width - innerSize().width), std::min(0.f, size().height - innerSize().height)};
}

Vec2 ScrollView::top() const { return {0, low().y}; }

void ScrollView::setSize(Size size) {
    resize(size, {std::max(size.width, innerSize().width), std::max(size.height, innerSize().height)});
}

void ScrollView::setInnerSize(Size inner) { resize(size(), inner); }

void ScrollView::resize(Size view, Size inner) {
    inner = {std::max(view.width, inner.width), std::max(view.height, inner.height)};
    // Must be taken before the sizes change. With a view of 400, content of 1000 and y at -500 it
    // is -100, 100 points scrolled down; content of 1200 then gets y = 400 - 1200 + 100 = -700,
    // which shows the same rows.
    const float belowTop = size().height - innerSize().height - inner_->y();
    Panel::setSize(view);
    inner_->setSize(inner);
    inner_->setY(view.height - inner.height - belowTop);
    // Who moves the content by actions may have it anywhere.
    if (touchEnabled()) {
        const Vec2 at = inner_->position(), low = this->low();
        inner_->setPosition(std::clamp(at.x, low.x, 0.f), std::clamp(at.y, low.y, 0.f));
    }
}

void ScrollView::toTop() {
    // A running motion ends at its next step, and a finger on the content loses it, because
    // onDrag() no longer finds it held.
    motion_->kind = Motion::Kind::rest;
    inner_->setPosition(top());
}

void ScrollView::toPercent(float percent) {
    motion_->kind = Motion::Kind::rest;
    const Vec2 low = this->low();
    const float part = std::clamp(percent, 0.f, 100.f) / 100;
    // y counts the other way round: with low.y at -600, 25 percent gives -450. An axis outside the
    // direction keeps its place.
    inner_->setPosition({direction_ == Direction::vertical ? inner_->x() : low.x * part,
                         direction_ == Direction::horizontal ? inner_->y() : low.y * (1 - part)});
}

void ScrollView::glide(bool start) {
    // Stopped even before a start, so that the one motion is not run twice.
    inner_->stopAction(motion_);
    if (start) inner_->run(motion_);
}

void ScrollView::glideToTop(float seconds) {
    motion_->kind = Motion::Kind::toTop;
    motion_->from = inner_->position();
    motion_->time = 0;
    motion_->length = seconds;
    glide(true);
}

void ScrollView::wheel(Vec2 inWorld, float notches) {
    constexpr float notch = 90;
    for (Node* touched : Touches::under(inWorld)) {
        for (Node* node = touched; node; node = node->parent()) {
            auto* view = dynamic_cast<ScrollView*>(node);
            if (!view || !view->enabled() || !view->touchEnabled() || !(view->scrollsX() || view->scrollsY())) continue;
            Motion& motion = *view->motion_;
            if (motion.kind == Motion::Kind::pressed || motion.kind == Motion::Kind::dragged) return;
            // Other kinds may leave an old speed behind, which must not be added to.
            if (motion.kind != Motion::Kind::free) motion.speed = {};
            motion.kind = Motion::Kind::free;
            // A glide covers speed * glideTime, so a notch carries nearly 90 points. Notches
            // turned during a glide add up.
            const float speed = notches * notch / glideTime;
            motion.speed = motion.speed + (view->scrollsY() ? Vec2{0, -speed} : Vec2{speed, 0});
            return view->glide(true);
        }
        if (touched->swallowsTouch()) return;
    }
}

bool ScrollView::clipsTouch(Vec2 inWorld) const {
    if (Panel::clipsTouch(inWorld)) return true;
    // The kind is asked too because glideToTop() leaves the last speed in place.
    return motion_->kind == Motion::Kind::free && motion_->speed.length() > fast;
}

bool ScrollView::onDrag(TouchPhase phase, const Touch& touch) {
    using Kind = Motion::Kind;
    Motion& motion = *motion_;
    const bool held = motion.kind == Kind::pressed || motion.kind == Kind::dragged;
    if (phase == TouchPhase::began) {
        if (!enabled() || !touchEnabled() || held || !(scrollsX() || scrollsY())) return false;
        motion.kind = Kind::pressed;
        motion.finger = touch.finger;
        motion.speed = motion.since = {};
        motion.samples = {};
        glide(true);
        return true;
    }
    if (!held || motion.finger != touch.finger) return false;
    const Size view = size();
    const Vec2 low = this->low();
    if (phase == TouchPhase::moved) {
        if (motion.kind == Kind::pressed) {
            const Vec2 way = touch.point - touch.start;
            const float along = Vec2{scrollsX() ? way.x : 0, scrollsY() ? way.y : 0}.length();
            // Only the way along scrolling axes counts, so a sideways swipe does not start a
            // vertical list.
            if (along < Touches::dragStart) return false;
            motion.kind = Kind::dragged;
            // It may have been caught beyond its end.
            const Vec2 at = inner_->position(), end{std::clamp(at.x, low.x, 0.f), std::clamp(at.y, low.y, 0.f)};
            // Undoing the resistance first keeps the content from jumping when the finger takes
            // hold of it.
            motion.pulled = end + Vec2{unresisted(at.x - end.x, view.width), unresisted(at.y - end.y, view.height)};
        }
        const Vec2 way = toNode(touch.point) - toNode(touch.previous);
        motion.drag({scrollsX() ? way.x : 0, scrollsY() ? way.y : 0});
        const Vec2 end{std::clamp(motion.pulled.x, low.x, 0.f), std::clamp(motion.pulled.y, low.y, 0.f)};
        // Without bounce no way beyond the end is remembered, so the content turns back as soon as
        // the finger does.
        if (!bounce_) motion.pulled = end;
        const Vec2 beyond = motion.pulled - end;
        inner_->setPosition(end + Vec2{resisted(beyond.x, view.width), resisted(beyond.y, view.height)});
        return true;
    }
    // A drag that is cancelled keeps the zero speed from its start. Even a mere press goes on to
    // `free`, so that content caught beyond its end still springs back.
    const bool thrown = motion.kind == Kind::dragged && phase == TouchPhase::ended;
    motion.kind = Kind::free;
    if (thrown) motion.throwOff();
    return true;
}

void ScrollView::visit(Renderer& renderer) {
    Panel::visit(renderer);
    if (!bar_ || !visible() || !(scrollsX() || scrollsY())) return;
    constexpr float thick = 5, border = 3;
    constexpr Color color{0, 0, 0, 80};
    const Size view = size(), inner = innerSize();
    const Vec2 at = inner_->position(), low = this->low();
    renderer.enter(*this);
    if (scrollsY()) {
        const float length = std::max(24.f, view.height * view.height / inner.height);
        // low.y is below zero here, since scrollsY() asks for content larger than the view.
        const float part = std::clamp(at.y / low.y, 0.f, 1.f);  // 0 at the bottom
        renderer.fill({view.width - thick - border, part * (view.height - length), thick, length}, color);
    }
    if (scrollsX()) {
        const float length = std::max(24.f, view.width * view.width / inner.width);
        const float part = std::clamp(at.x / low.x, 0.f, 1.f);
        renderer.fill({part * (view.width - length), border, length, thick}, color);
    }
    renderer.leave();
}

// The motion stays behind, so the copy of a gliding view starts at rest.
void ScrollView::copyScroll(const ScrollView& from) {
    copyPanel(from);
    direction_ = from.direction_;
    bounce_ = from.bounce_;
    bar_ = from.bar_;
    setInnerSize(from.innerSize());
    inner_->setPosition(from.inner_->position());
}

// The children are left to clone(), whose children() and addChild() calls both reach the inner
// container and so never copy inner_ itself.
Widget* ScrollView::makeSame() const {
    auto* copy = make<ScrollView>();
    copy->copyScroll(*this);
    return copy;
}

// --- lists ---

ListView* ListView::create(Size size, Direction direction) {
    auto* list = make<ListView>();
    list->setDirection(direction);
    list->setSize(size);
    return list;
}

void ListView::addRow(Widget* row) {
    rows_.emplace_back(row);
    addChild(row);
    layOut();
}

void ListView::removeRow(int index) {
    if (index < 0 || index >= rowCount()) return;
    // Keeps the row alive between leaving rows_ and leaving its parent.
    const Hold<Widget> row = rows_[index];
    rows_.erase(rows_.begin() + index);
    row->removeFromParent();
    layOut();
}

void ListView::removeAllChildren() {
    rows_.clear();
    ScrollView::removeAllChildren();
}

void ListView::setGap(float gap) {
    gap_ = gap;
    layOut();
}

void ListView::setSize(Size size) {
    ScrollView::setSize(size);
    layOut();
}

void ListView::layOut() {
    if (rows_.empty()) return;
    const bool down = !isHorizontal();
    const auto extent = [](const Widget& row) {
        return Size{row.size().width * std::abs(row.scaleX()), row.size().height * std::abs(row.scaleY())};
    };
    // Starts one gap short because gaps lie only between rows: three rows of 50 with a gap of 10
    // make 170.
    float length = -gap_;
    for (const auto& row : rows_) length += (down ? extent(*row).height : extent(*row).width) + gap_;
    // This goes through resize(), not through the list's setSize(), so it does not call layOut()
    // again.
    setInnerSize(down ? Size{innerSize().width, length} : Size{length, innerSize().height});
    // Not `length`, as the container is at least as large as the view and rows hang from its top.
    // In a view of 400 those three rows get their lower edges at 350, 290 and 230.
    float at = down ? innerSize().height : 0;
    for (const auto& row : rows_) {
        const Size size = extent(*row);
        if (down) at -= size.height;
        const Vec2 corner = down ? Vec2{0, at} : Vec2{at, 0};
        row->setPosition(corner + Vec2{row->anchor().x * size.width, row->anchor().y * size.height});
        at += down ? -gap_ : size.width + gap_;
    }
}

Widget* ListView::makeSame() const {
    auto* copy = make<ListView>();
    copy->copyScroll(*this);
    copy->gap_ = gap_;
    return copy;
}

}  // namespace eng
