/*
 * Changes nodes over time through steps that share one protocol: `start` ties a step to a node and
 * resets its progress, then `step` is called with the seconds passed and returns -1 while
 * unfinished, or the unused seconds once done. Timed steps turn their seconds into a share from 0
 * to 1 and hand it to `at`. Steps made of others drive their children by the same two calls, and
 * pass on leftover time so that a chain does not lag behind the frames. The `act` functions build
 * these objects and return them autoreleased, while a containing step holds its children.
 */
#include "action/Action.h"

#include <algorithm>
#include <cmath>

#include "action/Steps.h"
#include "base/Log.h"
#include "draw/Texture.h"
#include "scene/Node.h"
#include "scene/Tasks.h"

namespace eng {

// --- steps that take time ---

void Interval::start(Node* node) {
    // The base comes first because `begin` already reads from the node. Resetting the clock lets a
    // Repeat run the same object again.
    Action::start(node);
    passed_ = 0;
    begin();
}

// With a length of 0.1 and 0.09 passed, a dt of 0.03 calls at(1) and returns 0.02. A length of 0
// ends on the first call, before any division by it, and gives back the whole dt.
float Interval::step(float dt) {
    passed_ += dt;
    const double slack = 1e-6;  // thirty frames of 1/60 s are half a second
    if (passed_ + slack < length_) {
        at(static_cast<float>(passed_ / length_));
        return -1;
    }
    at(1);
    // An end reached within the slack can lie just short of the length; the negative rest would be
    // taken for "still running", hence the floor at 0.
    return static_cast<float>(std::max(0.0, passed_ - length_));
}

namespace {

// The new object lives on only if something takes hold of it before the autorelease falls due.
template <class T>
T* given(T* action) {
    action->autorelease();
    return action;
}

class Delay : public Interval {
  public:
    using Interval::Interval;
    void at(float) override {}
};

/// To a value: exactly there at the end.
template <class Value, class Read, class Write>
class To : public Interval {
  public:
    To(float seconds, Value target, Read read, Write write)
        : Interval(seconds), target_(target), read_(read), write_(write) {}
    void begin() override { from_ = read_(node_); }
    // The target is written as it is at 1, since the sum could miss it by a rounding error. Beyond
    // 1 the line simply goes on: from 10 to 20, a t of 1.1 gives 21.
    void at(float t) override { write_(node_, t == 1 ? target_ : from_ + (target_ - from_) * t); }

  private:
    Value from_{}, target_;
    Read read_;
    Write write_;
};

/// By a distance. What the game or another action moves meanwhile is added to it, not undone.
template <class Value, class Read, class Write>
class By : public Interval {
  public:
    By(float seconds, std::function<Value(float)> way, Read read, Write write)
        : Interval(seconds), way_(std::move(way)), read_(read), write_(write) {}
    void begin() override { last_ = from_ = read_(node_); }
    // Compares the node with what was written last and moves the origin by the difference. Going
    // 100 from 0, it writes 50 halfway; if something else then adds 7, it reads 57, the origin
    // becomes 7 and the end is 107.
    void at(float t) override {
        const Value now = read_(node_);
        if (!(now == last_)) from_ = from_ + (now - last_);
        last_ = from_ + way_(t);
        write_(node_, last_);
    }

  private:
    Value from_{}, last_{};
    std::function<Value(float)> way_;
    Read read_;
    Write write_;
};

Vec2 readPlace(Node* node) { return node->position(); }
void writePlace(Node* node, Vec2 at) { node->setPosition(at); }
Vec2 readScale(Node* node) { return {node->scaleX(), node->scaleY()}; }
void writeScale(Node* node, Vec2 scale) { node->setScale(scale.x, scale.y); }
void writeRotation(Node* node, float degrees) { node->setRotation(degrees); }
float readRotation(Node* node) { return node->rotation(); }
float readOpacity(Node* node) { return static_cast<float>(node->opacity()); }
// Rounding does not build up over a fade, because To reads the opacity once in `begin` and reckons
// from that.
void writeOpacity(Node* node, float opacity) { node->setOpacity(static_cast<int>(std::lround(opacity))); }

/// A picture that turns for hours: whole turns are taken off, or its angle loses its fine steps.
float readTurning(Node* node) {
    // At 5770 degrees the node is set back to 10. By sees the jump of -5760 and shifts its origin
    // to match, so the turn goes on without a jerk.
    const float most = 360 * 16;
    if (std::abs(node->rotation()) > most) node->setRotation(std::fmod(node->rotation(), 360.0f));
    return node->rotation();
}

template <class Value, class Read, class Write>
Action* to(float seconds, Value target, Read read, Write write) {
    return given(new To<Value, Read, Write>(seconds, target, read, write));
}

// Callers name Value themselves, as in by<Vec2>, because it cannot be deduced from a lambda.
template <class Value, class Read, class Write>
Action* by(float seconds, std::function<Value(float)> way, Read read, Write write) {
    return given(new By<Value, Read, Write>(seconds, std::move(way), read, write));
}

/// Along the ground it goes evenly, and up and down once for each jump.
Vec2 jump(Vec2 way, float height, int jumps, float t) {
    const float part = t == 1 ? 0 : std::fmod(t * static_cast<float>(jumps), 1.0f);
    // 4 * part * (1 - part) is 0 at both ends of a jump and 1 in its middle. With two jumps of
    // height 40, t = 0.25 is 40 up and t = 0.5 is back on the ground.
    return {way.x * t, way.y * t + height * 4 * part * (1 - part)};
}

class JumpTo : public Interval {
  public:
    JumpTo(float seconds, Vec2 target, float height, int jumps)
        : Interval(seconds), target_(target), height_(height), jumps_(jumps) {}
    void begin() override { from_ = node_->position(); }
    void at(float t) override {
        // Reckons from the fixed start, so a move made by others meanwhile is overwritten, unlike
        // in By.
        node_->setPosition(t == 1 ? target_ : from_ + jump(target_ - from_, height_, jumps_, t));
    }

  private:
    Vec2 from_, target_;
    float height_;
    int jumps_;
};

class Animate : public Interval {
  public:
    Animate(const std::vector<SpriteFrame*>& frames, float each)
        : Interval(each * static_cast<float>(frames.size())), frames_(frames.begin(), frames.end()) {}
    void begin() override { shown_ = -1; }
    void at(float t) override {
        const int last = static_cast<int>(frames_.size()) - 1;
        // The small addition keeps a product such as 1.99999 from showing the earlier picture. At
        // 1 the index would be one too far, hence the min; without frames it is -1 and nothing is
        // shown.
        const int now = std::min(last, static_cast<int>(t * static_cast<float>(frames_.size()) + 1e-4f));
        if (now == shown_ || now < 0) return;
        shown_ = now;
        node_->setFrame(frames_[now]);
    }

  private:
    std::vector<Hold<SpriteFrame>> frames_;
    int shown_ = -1;
};

// Keeps the time itself and uses the inner step only through `start` and `at`, so that one's own
// clock stands still. The end is passed on as exactly 1 whatever the curve gives, which lets the
// inner step land on its target.
class Eased : public Interval {
  public:
    Eased(Interval* step, std::function<float(float)> curve)
        : Interval(step->length()), step_(step), curve_(std::move(curve)) {}
    void begin() override { step_->start(node_); }
    void at(float t) override { step_->at(t == 1 ? 1 : curve_(t)); }

  private:
    Hold<Interval> step_;
    std::function<float(float)> curve_;
};

// --- steps without length ---

class Call : public Action {
  public:
    explicit Call(std::function<void()> call) : call_(std::move(call)) {}
    float step(float dt) override {
        const Tasks::Due due(dt);
        if (call_) call_();
        // Nothing was used up, so the next step in a sequence gets the whole dt in the same frame.
        return dt;
    }

  private:
    std::function<void()> call_;
};

class Instant : public Action {
  public:
    explicit Instant(std::function<void(Node*)> change) : change_(std::move(change)) {}
    float step(float dt) override {
        change_(node_);
        return dt;
    }

  private:
    std::function<void(Node*)> change_;
};

// --- steps made of others ---

class Sequence : public Action {
  public:
    // Null steps are left out, so a caller may pass one for "nothing here".
    explicit Sequence(const std::vector<Action*>& steps) {
        for (Action* step : steps)
            if (step) steps_.emplace_back(step);
    }
    void start(Node* node) override {
        Action::start(node);
        now_ = 0;
        begun_ = false;
    }
    float step(float dt) override {
        while (now_ < steps_.size()) {
            Action* step = steps_[now_];
            // Started only when its turn comes, so that it reads the values the step before has
            // left.
            if (!std::exchange(begun_, true)) step->start(node_);
            dt = step->step(dt);
            if (dt < 0) return dt;
            // Moves on before the check for an interruption; otherwise the finished step would run
            // again on the next call.
            ++now_;
            begun_ = false;
            if (Tasks::interrupted() && now_ < steps_.size()) return -1;
        }
        return dt;
    }

  private:
    std::vector<Hold<Action>> steps_;
    size_t now_ = 0;
    bool begun_ = false;
};

class Together : public Action {
  public:
    explicit Together(const std::vector<Action*>& steps) {
        for (Action* step : steps)
            if (step) steps_.push_back({step, false});
    }
    // All parts start before any is stepped, so none reads a value already changed by another's
    // first step.
    void start(Node* node) override {
        Action::start(node);
        for (Part& part : steps_) {
            part.over = false;
            part.step->start(node);
        }
    }
    float step(float dt) override {
        float left = dt;
        bool all = true;
        for (Part& part : steps_) {
            if (part.over) continue;
            const float rest = part.step->step(dt);
            part.over = rest >= 0;
            if (part.over) {
                // The part that ends last decides: lengths of 0.1 and 0.25 in a frame of 0.3 leave
                // 0.2 and 0.05, so 0.05 is passed on.
                left = std::min(left, rest);
            } else {
                all = false;
            }
            if (Tasks::interrupted()) return -1;
        }
        return all ? left : -1;
    }

  private:
    struct Part {
        Hold<Action> step;
        bool over;
    };
    std::vector<Part> steps_;
};

/// So many rounds, or for ever if negative.
class Repeat : public Action {
  public:
    Repeat(int times, Action* step) : step_(step), times_(times) {}
    void start(Node* node) override {
        Action::start(node);
        rounds_ = 0;
        begun_ = false;
    }
    // Several rounds fit in one call: with a length of 0.2, a dt of 0.5 ends two rounds and puts
    // 0.1 into the third. Zero rounds give back dt at once.
    float step(float dt) override {
        while (times_ < 0 || rounds_ < times_) {
            if (!std::exchange(begun_, true)) step_->start(node_);
            const float left = step_->step(dt);
            if (left < 0) return -1;
            begun_ = false;
            if (times_ >= 0) ++rounds_;
            // An endless repeat has rounds_ at 0 and times_ at -1, so it always stops here for the
            // frame. After the last counted round it falls through and reports its end.
            if (Tasks::interrupted() && rounds_ != times_) return -1;
            // A round without length comes once a frame, else an endless one would never let go.
            if (times_ < 0 && left >= dt) return -1;
            dt = left;
        }
        return dt;
    }

  private:
    Hold<Action> step_;
    int times_, rounds_ = 0;
    bool begun_ = false;
};

}  // namespace

namespace act {

Action* delay(float seconds) { return given(new Delay(seconds)); }
Action* call(std::function<void()> call) { return given(new Call(std::move(call))); }
Action* sequence(std::vector<Action*> steps) { return given(new Sequence(steps)); }
Action* together(std::vector<Action*> steps) { return given(new Together(steps)); }
// Negative counts become 0 here, because Repeat takes them to mean for ever.
Action* repeat(int times, Action* step) { return given(new Repeat(std::max(0, times), step)); }
Action* forever(Action* step) { return given(new Repeat(-1, step)); }

Action* place(Vec2 at) {
    return given(new Instant([at](Node* node) { node->setPosition(at); }));
}
Action* moveTo(float seconds, Vec2 at) { return to(seconds, at, readPlace, writePlace); }
Action* moveBy(float seconds, Vec2 way) {
    return by<Vec2>(seconds, [way](float t) { return way * t; }, readPlace, writePlace);
}
Action* jumpTo(float seconds, Vec2 at, float height, int jumps) {
    return given(new JumpTo(seconds, at, height, jumps));
}
Action* jumpBy(float seconds, Vec2 way, float height, int jumps) {
    return by<Vec2>(seconds, [=](float t) { return jump(way, height, jumps, t); }, readPlace, writePlace);
}
Action* scaleTo(float seconds, float scale) { return scaleTo(seconds, scale, scale); }
Action* scaleTo(float seconds, float scaleX, float scaleY) {
    return to(seconds, Vec2{scaleX, scaleY}, readScale, writeScale);
}
// Follows the plain numbers, not the shorter way round: from 350 to 10 it turns back by 340
// degrees.
Action* rotateTo(float seconds, float degrees) { return to(seconds, degrees, readRotation, writeRotation); }
Action* rotateBy(float seconds, float degrees) {
    return by<float>(seconds, [degrees](float t) { return degrees * t; }, readTurning, writeRotation);
}
Action* fadeTo(float seconds, int opacity) {
    return to(seconds, static_cast<float>(opacity), readOpacity, writeOpacity);
}
// Starts from the opacity the node has, so one that is already at 255 shows no change.
Action* fadeIn(float seconds) { return fadeTo(seconds, 255); }
Action* fadeOut(float seconds) { return fadeTo(seconds, 0); }
Action* show() {
    return given(new Instant([](Node* node) { node->setVisible(true); }));
}
Action* hide() {
    return given(new Instant([](Node* node) { node->setVisible(false); }));
}
Action* removeSelf() {
    return given(new Instant([](Node* node) { node->removeFromParent(); }));
}
Action* animate(std::vector<SpriteFrame*> frames, float secondsEach) { return given(new Animate(frames, secondsEach)); }

// An eased step is itself an Interval and can be eased again. Anything else, null included, comes
// back unchanged with a warning.
Action* ease(Action* step, std::function<float(float)> curve) {
    if (auto* interval = dynamic_cast<Interval*>(step)) return given(new Eased(interval, std::move(curve)));
    logWarn("only a single step that takes time can be eased");
    return step;
}

}  // namespace act
}  // namespace eng
