#pragma once
// The base of everything that can be touched. A touchable widget swallows the finger unless told otherwise, with or
// without a handler. Two flags switch it off: `enabled` (shows the disabled look) and `touchEnabled` (shows nothing);
// it takes touches only with both. The short `lock` of a pressed button is apart from them and ends by itself, whatever
// happens to the widget's flags and actions meanwhile.
#include <functional>

#include "scene/Node.h"

namespace eng {

class Widget : public Node {
  public:
    static Widget* create();            ///< one without looks
    static constexpr float thumb = 88;  ///< 44 points on a phone that is 320 wide

    using TouchCall = std::function<void(Widget* sender, TouchPhase phase)>;
    using ClickCall = std::function<void(Widget* sender)>;

    void setEnabled(bool on);
    bool enabled() const { return enabled_; }
    void setTouchEnabled(bool on);
    bool touchEnabled() const { return touch_; }
    /// Takes no touches for so long.
    void lock(float seconds);
    /// Can be switched on in mid-touch: from then on nothing below gets the finger.
    void setSwallow(bool on);
    bool swallow() const { return swallow_; }

    /// All four phases. Cancelled carries the last point as ended does.
    void onTouch(TouchCall call) { touchCall_ = std::move(call); }
    /// Lifted on the widget.
    void onClick(ClickCall call) { clickCall_ = std::move(call); }
    bool hasHandler() const { return touchCall_ || clickCall_; }
    /// The finger that it follows, with start and current point.
    const Touch& touch() const { return lastTouch_; }

    /// Makes a button of it, if it has a handler. It shrinks to 0.9 of its scale while it is pressed, and comes back to
    /// exactly that scale however the touch ends; a scale that the handler sets stays.
    void setTouchShouldScale(bool on) { shouldScale_ = on; }

    /// A copy of it with everything below, handlers, actions and schedules left out.
    Widget* clone() const;

    bool takesTouch(Vec2 inWorld) const override { return takes() && hit(inWorld); }
    bool swallowsTouch() const override { return swallow_; }
    bool isButton() const override { return shouldScale_ && hasHandler(); }
    bool isAimedAt() const override;
    float missedBy(Vec2 inWorld) const override;
    void onTouchEvent(TouchPhase phase, const Touch& touch) override;
    void onTouchLost() override;

  protected:
    virtual Widget* makeSame() const = 0;  ///< for `clone`: a new one of its kind with its own looks
    virtual void lookChanged() {}          ///< enabled or pressed changed
    bool pressed_ = false;

  private:
    void unpress();
    bool locked() const;
    bool takes() const { return enabled_ && touch_ && !locked(); }
    bool enabled_ = true, touch_ = false, swallow_ = true, shouldScale_ = false;
    bool shrunk_ = false;
    TouchCall touchCall_;
    ClickCall clickCall_;
    Touch lastTouch_;
    Vec2 scaleBefore_;
    double lockedUntil_ = 0;
};

}  // namespace eng
