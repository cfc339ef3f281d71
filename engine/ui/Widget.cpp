/*
 * Handles what widgets share: the look and calls of a press, how well a touch was aimed, and
 * copying. A press shrinks the widget and notes its former scale, and unpress() brings that back
 * whether the touch ends or is lost. clone() lets makeSame() build the right type and then copies
 * the node and its children down the tree.
 */
#include "ui/Widget.h"

#include <algorithm>
#include <cmath>

#include "draw/Sprite.h"
#include "scene/Director.h"
#include "scene/Touches.h"
#include "ui/Widgets.h"

namespace eng {

constexpr float pressedScale = 0.9f;

void Widget::setEnabled(bool on) {
    if (on == enabled_) return;
    enabled_ = on;
    if (!on) Touches::spoil(this);
    lookChanged();
}

void Widget::setTouchEnabled(bool on) {
    if (on == touch_) return;
    touch_ = on;
    if (!on) Touches::spoil(this);
}

void Widget::lock(float seconds) {
    // The later end wins, so a lock of 0.5 s does not cut short one of 2 s.
    lockedUntil_ = std::max(lockedUntil_, Director::time() + seconds);
    Touches::spoil(this);
}

bool Widget::locked() const { return Director::time() < lockedUntil_; }

void Widget::setSwallow(bool on) {
    if (on == swallow_) return;
    swallow_ = on;
    if (on) Touches::swallow(this);
}

bool Widget::isAimedAt() const {
    constexpr float swept = 2.5f * thumb;  // from here on: pages, and what lies behind a window
    const Rect box = worldBounds();
    return isButton() || (hasHandler() && std::min(box.width, box.height) <= swept);
}

// Asked apart from the box because a button's text may reach out over its edge.
static bool isOnItsWords(const Widget& button, Vec2 at) {
    return std::ranges::any_of(button.children(), [at](const auto& part) {
        return part->visible() && dynamic_cast<const Text*>(part.get()) && part->hit(at);
    });
}

float Widget::missedBy(Vec2 inWorld) const {
    if (!takes() || !hasHandler()) return notMeant;
    if (isButton() && isOnItsWords(*this, inWorld)) return 0;
    const Rect box = worldBounds();
    constexpr float ground = 1.25f * thumb;  // needs no aim
    if (!isButton() && std::min(box.width, box.height) > ground) return notMeant;
    // Measured from the middle, 1 being the edge of a box widened to at least a thumb each way. On
    // a button half a thumb wide, a touch 0.4 thumbs to the side gives 0.8 and still counts.
    const Vec2 way = inWorld - box.middle();
    const float missed =
        2 * std::max(std::abs(way.x) / std::max(thumb, box.width), std::abs(way.y) / std::max(thumb, box.height));
    return missed <= 1 ? missed : notMeant;
}

void Widget::unpress() {
    pressed_ = false;
    lookChanged();
    // Without this check a scale set by other code would be overwritten.
    if (!shrunk_) return;
    shrunk_ = false;
    setScale(scaleBefore_.x, scaleBefore_.y);
}

void Widget::onTouchEvent(TouchPhase phase, const Touch& touch) {
    lastTouch_ = touch;
    const bool began = phase == TouchPhase::began, ended = phase == TouchPhase::ended;
    if (began) {
        pressed_ = true;
        lookChanged();
        if (shouldScale_ && hasHandler()) {
            shrunk_ = true;
            scaleBefore_ = {scaleX(), scaleY()};
            setScale(scaleBefore_.x * pressedScale, scaleBefore_.y * pressedScale);
        }
    } else if (phase != TouchPhase::moved) {
        // Comes before the handlers, so that they find the widget at its full scale.
        unpress();
    }
    // The handlers may set others in their place while they run.
    const Vec2 before{scaleX(), scaleY()};
    const TouchCall touched = touchCall_;
    const ClickCall clicked = ended ? clickCall_ : nullptr;
    if (touched) touched(this, phase);
    if (clicked) clicked(this);
    // A handler that set a scale of its own keeps it: unpress() will then not put the old one
    // back.
    if (began && before != Vec2{scaleX(), scaleY()}) shrunk_ = false;
}

void Widget::onTouchLost() { unpress(); }

static void copyNode(const Node& from, Node& to);

static void copyChildren(const Node& from, Node& to) {
    for (const auto& child : from.children()) {
        Node* copy = nullptr;
        // Widgets copy themselves with all below them; copyNode() does the same for sprites and
        // plain nodes.
        if (auto* widget = dynamic_cast<Widget*>(child.get())) {
            copy = widget->clone();
        } else {
            auto* sprite = dynamic_cast<Sprite*>(child.get());
            copy = sprite ? Sprite::create(sprite->frame()) : Node::create();
            copyNode(*child, *copy);
        }
        to.addChild(copy);
    }
}

static void copyNode(const Node& from, Node& to) {
    to.setName(from.name());
    to.setTag(from.tag());
    to.setSize(from.size());
    to.setAnchor(from.anchor());
    to.setPosition(from.position());
    to.setScale(from.scaleX(), from.scaleY());
    to.setRotation(from.rotation());
    to.setZ(from.z());
    to.setOpacity(from.opacity());
    to.setCascadeOpacity(from.cascadeOpacity());
    to.setColor(from.color());
    to.setVisible(from.visible());
    copyChildren(from, to);
}

Widget* Widget::clone() const {
    Widget* copy = makeSame();
    copyNode(*this, *copy);
    // copyNode() took over the shrunk scale of a press, and the copy is not pressed.
    if (shrunk_) copy->setScale(scaleBefore_.x, scaleBefore_.y);
    // Set directly, since the setters would also call Touches, and the look needs only one change
    // at the end.
    copy->enabled_ = enabled_;
    copy->touch_ = touch_;
    copy->swallow_ = swallow_;
    copy->shouldScale_ = shouldScale_;
    copy->lookChanged();
    return copy;
}

}  // namespace eng
