/*
 * Plays the keys of a shared plan on a tree of nodes. given() finds the node of each track, play()
 * picks the frames, step() moves the frame on and show() sets the values. play() and given() may
 * come in either order, and the later one shows the first frame. Targets and tracks are paired by
 * index, and a target whose node is missing or gone is passed over.
 */
#include "ui/Timeline.h"

#include <algorithm>
#include <cmath>

#include "base/Log.h"
#include "draw/Sprite.h"
#include "scene/Node.h"
#include "ui/LayoutFile.h"
#include "ui/Widgets.h"

namespace eng {

constexpr float framesPerSecond = 60;

using Plan = TimelinePlan;

struct Timeline::Target {
    Weak<Node> node;
    size_t key = 0;      // the last one that was passed
    bool shown = false;  // its picture or visibility stands already
    Vec2 moved;          // how far "move" has carried the node
};

Timeline::Timeline(std::shared_ptr<const TimelinePlan> plan) : plan_(std::move(plan)) {}
Timeline::~Timeline() = default;

bool Timeline::has(const std::string& range) const { return plan_->ranges.contains(range); }

void Timeline::play(const std::string& range, bool loop) {
    const auto found = plan_->ranges.find(range);
    if (found == plan_->ranges.end())
        return logWarn("%s: its timeline has no range \"%s\"", plan_->file.c_str(), range.c_str());
    play(found->second.first, found->second.second, loop);
}

void Timeline::play(int firstFrame, int lastFrame, int startFrame, bool loop) {
    first_ = firstFrame;
    // A range that ends before it begins becomes a single frame, which also keeps the clamp below
    // valid.
    end_ = std::max(firstFrame, lastFrame);
    frame_ = static_cast<float>(std::clamp(startFrame, first_, end_));
    loop_ = loop;
    playing_ = true;
    // show() only searches forwards, so a new start has to go back to the first key. `moved`
    // stays, since the node still stands where it was carried.
    for (Target& target : targets_) target.key = 0, target.shown = false;
    show();
}

// An empty path means `from` itself; a name that is not found gives null.
static Node* follow(Node* from, const std::vector<std::string>& path) {
    for (const std::string& name : path)
        if (from) from = from->maybe(name);
    return from;
}

void Timeline::given(Node* node) {
    std::vector<Target> before;
    before.swap(targets_);
    targets_.reserve(plan_->tracks.size());
    for (const Plan::Track& track : plan_->tracks) {
        Target target;
        Node* found = follow(node, track.path);
        target.node = found;
        // It may run anew on the same tree, with nodes still under way.
        if (const size_t i = targets_.size(); i < before.size() && before[i].node.get() == found)
            target.moved = before[i].moved;
        // Added even without a node, or the indexes would no longer match the tracks.
        targets_.push_back(std::move(target));
    }
    if (playing_) show();
}

float Timeline::step(float dt) {
    // Also when stopped or over it answers -1, as at the end of step(), so the action stays on its
    // node and can be played again.
    if (!playing_) return -1;
    frame_ += dt * framesPerSecond;
    const auto end = static_cast<float>(end_);
    // Times add up inexactly; a run of one second is over after sixty frames.
    const bool over = frame_ >= end - 0.001f;
    if (over && loop_) {
        const auto length = static_cast<float>(std::max(1, end_ - first_));
        // Carries over what went past the end: in frames 0 to 60, 60.5 becomes 0.5. The tolerance
        // above can let a frame just short of the end through, hence the max with 0; a length of
        // at least 1 keeps fmod from dividing by zero.
        frame_ = static_cast<float>(first_) + std::max(0.f, std::fmod(frame_ - end, length));
        for (Target& target : targets_) target.key = 0;
    } else if (over) {
        frame_ = end;
        playing_ = false;
    }
    show();
    return -1;
}

static float bend(float t, Plan::Curve curve) {
    switch (curve) {
        case Plan::Curve::in: return t * t;
        case Plan::Curve::out: return t * (2 - t);
        case Plan::Curve::inout: return t * t * (3 - 2 * t);
        // Overshoots before it settles: 0 at the start, about 1.09 halfway, 1 at the end.
        case Plan::Curve::back: return 1 + (t - 1) * (t - 1) * (2.7f * (t - 1) + 1.7f);
        case Plan::Curve::step: return t < 1 ? 0.f : 1.f;
        default: return t;
    }
}

void Timeline::show() {
    for (size_t i = 0; i < targets_.size(); ++i) {
        Target& target = targets_[i];
        Node* node = target.node.get();
        if (!node) continue;
        const Plan::Track& track = plan_->tracks[i];
        const auto& keys = track.keys;
        const size_t before = target.key;
        while (target.key + 1 < keys.size() && keys[target.key + 1].frame <= frame_ + 0.001f) ++target.key;
        const Plan::Key& from = keys[target.key];
        // After the last key both are the same one, the length is 0 and its value stays.
        const Plan::Key& to = keys[std::min(target.key + 1, keys.size() - 1)];

        // What jumps is set once a key, so that the code can change it in between.
        if (track.property == Plan::Property::visible || track.property == Plan::Property::picture) {
            if (target.shown && before == target.key) continue;
            target.shown = true;
            if (track.property == Plan::Property::visible) {
                node->setVisible(from.value[0] != 0);
            } else if (auto* view = dynamic_cast<ImageView*>(node)) {
                view->setPicture(from.picture);
            } else if (auto* sprite = dynamic_cast<Sprite*>(node)) {
                sprite->setPicture(from.picture);
            }
            continue;
        }

        const float length = to.frame - from.frame;
        // Ahead of the first key the share is 0, so that key's value holds already. From 0 at
        // frame 10 to 100 at frame 20, frame 15 gives 50 when straight and 25 with `in`.
        const float share = length > 0 ? bend(std::clamp((frame_ - from.frame) / length, 0.f, 1.f), to.curve) : 1;
        const auto value = [&](int part) { return from.value[part] + (to.value[part] - from.value[part]) * share; };
        // The clamp is needed because `back` overshoots: halfway from 0 to 250 it gives about 272,
        // too much for a byte.
        const auto byte = [&](int part) { return static_cast<uint8_t>(std::clamp(value(part), 0.f, 255.f)); };
        switch (track.property) {
            case Plan::Property::at: node->setPosition(value(0), value(1)); break;
            case Plan::Property::move: {
                const Vec2 way{value(0), value(1)};
                // Adds only what is new since the last time, so that other code may move the node
                // too: at a way of 30 with 20 already done it goes 10 further.
                node->setPosition(node->position() + way - target.moved);
                target.moved = way;
                break;
            }
            case Plan::Property::scale: node->setScale(value(0), value(1)); break;
            case Plan::Property::rotate: node->setRotation(value(0)); break;
            case Plan::Property::opacity: node->setOpacity(static_cast<int>(std::lround(value(0)))); break;
            default: node->setColor({byte(0), byte(1), byte(2)}); break;
        }
    }
}

}  // namespace eng
