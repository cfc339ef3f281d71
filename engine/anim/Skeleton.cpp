/*
 * Plays keyframed bone animations and draws the pictures that hang on the bones. The file's data
 * is shared and read only; time, queue, alphas and chosen pictures stand in the State of each
 * skeleton. advance moves the time, calls the listeners and marks the pose stale, and State::pose
 * works out the bones when draw, reach or outline asks for them. draw and reach both walk
 * State::each, so they see the same quads and meshes. init has to come first, since it sizes
 * State's lists to the loaded data. Armature adds playing by index and a size taken from the file.
 */
#include "anim/Skeleton.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <map>
#include <set>

#include "anim/SkeletonData.h"
#include "base/Log.h"
#include "draw/Art.h"
#include "draw/Renderer.h"
#include "draw/Texture.h"
#include "store/Files.h"

namespace eng {

using Data = SkeletonData;

namespace {
constexpr float kLongestStart = 0.1f;  // a window that took long to build still shows its animation from the start
}

struct Skeleton::State {
    /// The picture that one attachment shows here.
    struct Look {
        Hold<SpriteFrame> frame;
        bool given = false;  // by the game, or found once by the file's region
        bool loose = false;  // as large as the picture, not as the file says
    };
    struct Next {
        const Data::Animation* animation;
        bool loop;
    };

    // Also keeps the Animation pointers in `animation` and `queue` good, which point into it.
    std::shared_ptr<const Data> data;
    float scale = 1;

    const Data::Animation* animation = nullptr;
    // over: a clip that does not loop has ended with nothing queued, and its last pose stays.
    // fresh: begun, and not yet moved by the schedule in onEnter.
    bool loop = false, over = false, fresh = false;
    float time = 0;
    // The first event not yet called in this round.
    size_t nextEvent = 0;
    unsigned turn = 0;  // counts the animations that began, so that a listener's change is noticed
    std::vector<Next> queue;
    std::function<void()> onEnd;
    std::function<void(const std::string&)> onEvent;

    std::vector<float> alphas;  // by slot, the game's own
    std::vector<Look> looks;    // by attachment

    // The pose at `time`, worked out when somebody looks.
    struct Moved {
        Vec2 at, scale{1, 1};
        float rotate = 0;
    };
    struct Shown {
        int attachment;
        float alpha;
    };
    struct Pose {
        std::vector<Moved> moved;  // by bone
        std::vector<Shown> shown;  // by slot
    };
    bool stale = true;
    Vec2 origin;
    Pose now, before;  // before: what the animation grows out of, empty as soon as it has
    float grown = 1;   // how far, 0 to 1
    std::vector<Affine> bones;

    void begin(const Next& next) {
        if (animation && data->mix > 0) {
            // Freezes the pose as it is seen now, even one that still grows out of an older
            // animation, so that a change in the middle of a mix does not jump. It has to come
            // before `animation` and `time` change, since pose reads both.
            pose(origin);
            before = now;
        }
        animation = next.animation;
        loop = next.loop;
        over = false;
        fresh = stale = true;
        time = 0;
        nextEvent = 0;
        turn++;
    }

    // Does nothing while neither the time, the animation nor the origin has changed. Otherwise it
    // lays the tracks and then the waves over the resting values, mixes the result with `before`,
    // and last multiplies the bones down from their parents.
    void pose(Vec2 at) {
        if (!stale && at == origin) return;
        stale = false;
        origin = at;
        std::vector<Moved>& moved = now.moved;
        std::vector<Shown>& shown = now.shown;
        moved.assign(data->bones.size(), Moved());
        // A slot that the animation does not mention falls back to the file's picture at full
        // alpha, instead of keeping what the last animation left there.
        for (size_t i = 0; i < shown.size(); i++) shown[i] = {data->slots[i].show, 1};
        if (animation) {
            for (const Data::BoneMotion& motion : animation->bones) {
                Moved& bone = moved[static_cast<size_t>(motion.bone)];
                // Tracks hold differences from the bone's own values, so a missing one means no
                // move, no turn and a scale of 1.
                bone.at = motion.move.at(time, {});
                bone.rotate = motion.rotate.at(time, {}).x;
                bone.scale = motion.scale.at(time, {1, 1});
                for (const Data::Wave& wave : motion.waves) {
                    const float by = wave.at(time);
                    switch (wave.what) {
                        case Data::Wave::x: bone.at.x += by; break;
                        case Data::Wave::y: bone.at.y += by; break;
                        case Data::Wave::rotate: bone.rotate += by; break;
                        // Swings around the track's scale: a reach of 0.1 runs between 0.9 and 1.1
                        // times it.
                        case Data::Wave::scaleX: bone.scale.x *= 1 + by; break;
                        case Data::Wave::scaleY: bone.scale.y *= 1 + by; break;
                    }
                }
            }
            for (const Data::SlotMotion& motion : animation->slots) {
                Shown& slot = shown[static_cast<size_t>(motion.slot)];
                slot.attachment = motion.shownAt(time, slot.attachment);
                slot.alpha = motion.alpha.at(time, {1, 1}).x;
            }
        }
        mix();
        // The parent of the bones that have none. Scale and origin come in here once and reach the
        // other bones through their parents.
        const Affine whole{scale, 0, 0, scale, at.x, at.y};
        for (size_t i = 0; i < bones.size(); i++) {
            const Data::Bone& bone = data->bones[i];
            const Moved& by = moved[i];
            // The reader puts parents before their children, so the parent's matrix is already the
            // one of this pose.
            const Affine& parent = bone.parent < 0 ? whole : bones[static_cast<size_t>(bone.parent)];
            bones[i] = parent * placed(bone.at + by.at, bone.rotate + by.rotate,
                                       {bone.scale.x * by.scale.x, bone.scale.y * by.scale.y});
        }
    }

    // Blends the bones only; pictures change at once, and each() fades the old ones out. `before`
    // is filled only when the mix time is above 0, so the division holds. With a mix of 0.2 s, a
    // time of 0.05 gives a part of 0.25 and `grown` 0.15625.
    void mix() {
        if (before.moved.empty()) return;
        const float part = std::clamp(time / data->mix, 0.f, 1.f);
        grown = part * part * (3 - 2 * part);
        for (size_t i = 0; i < now.moved.size(); i++) {
            const Moved& from = before.moved[i];
            Moved& to = now.moved[i];
            to.at = from.at + (to.at - from.at) * grown;
            to.scale = from.scale + (to.scale - from.scale) * grown;
            // Plain degrees, with no shorter way round: from 350 to 10 the bone passes 180.
            to.rotate = from.rotate + (to.rotate - from.rotate) * grown;
        }
    }

    // Null for an index outside the list, and for a listed name that had no animation and was
    // stored as -1.
    const Data::Animation* clip(int index) const {
        const bool known = index >= 0 && index < static_cast<int>(data->order.size());
        const int found = known ? data->order[static_cast<size_t>(index)] : -1;
        return found < 0 ? nullptr : &data->animations[static_cast<size_t>(found)];
    }

    SpriteFrame* frame(size_t attachment) {
        Look& look = looks[attachment];
        if (!look.given) {
            // Set even when there is no region, so the search happens once at most and never
            // replaces what setPicture chose.
            look.given = true;
            const std::string& region = data->attachments[attachment].region;
            if (!region.empty()) look.frame = SpriteFrame::get(region);
        }
        return look.frame;
    }

    /// Calls `show(slot, texture, points, corners)` for all that is seen, from back to front.
    template <class Show>
    void each(Color tint, Show show) {
        for (size_t i = 0; i < now.shown.size(); i++) {
            const Shown& to = now.shown[i];
            one(i, to, tint, show);
            // During a mix, a slot whose picture changed also draws the old one over the new. It
            // is gone half way: at `grown` 0.25 it has half its alpha, and from 0.5 on one() skips
            // it.
            if (before.shown.empty() || before.shown[i].attachment == to.attachment) continue;
            one(i, {before.shown[i].attachment, before.shown[i].alpha * (1 - 2 * grown)}, tint, show);
        }
    }

    // Turns one attachment into triangles for `show`. Returns without a call when the slot is
    // empty, invisible or without a picture, and for polygons, which serve outline() alone.
    template <class Show>
    void one(size_t i, const Shown& shown, Color tint, Show show) {
        // One buffer for all calls, filled anew each time: `show` must be done with the span
        // before it returns.
        static std::vector<Vertex> points;
        const float alpha = std::clamp(shown.alpha * alphas[i], 0.f, 1.f);
        if (shown.attachment < 0 || alpha <= 0) return;
        const auto which = static_cast<size_t>(shown.attachment);
        const Data::Attachment& attachment = data->attachments[which];
        if (attachment.kind == Data::Attachment::polygon) return;
        const SpriteFrame* frame = this->frame(which);
        if (!frame) return;

        const Data::Slot& slot = data->slots[i];
        Color color = tint;
        color.a = static_cast<uint8_t>(std::lround(alpha * 255));
        const Size all = frame->texture()->size();
        const Rect& part = frame->part();
        // The picture's place in its texture as fractions: a part at x 100, 50 wide, in a texture
        // of 200 maps u 0.5 to 0.5 + 0.5 * 0.25 = 0.625.
        const Vec2 from(part.x / all.width, part.y / all.height), by(part.width / all.width, part.height / all.height);
        const auto inTexture = [&](Vec2 uv) { return Vec2(from.x + uv.x * by.x, from.y + uv.y * by.y); };
        points.clear();
        // A mesh whose grid was refused has neither points nor corners. It goes on as a quad, and
        // the division below never meets 0.
        if (attachment.kind == Data::Attachment::mesh && !attachment.corners.empty()) {
            // Every point has the same number of pulls, stored point after point, so a single
            // pointer can run through them all.
            const size_t pulls = attachment.pulls.size() / attachment.points.size();
            const Data::Pull* pull = attachment.pulls.data();
            for (const Vec2 uv : attachment.points) {
                Vec2 at;
                for (size_t k = 0; k < pulls; k++, pull++) {
                    if (pull->weight != 0) {
                        at += bones[static_cast<size_t>(pull->bone)].apply(pull->at) * pull->weight;
                    }
                }
                points.push_back({at, inTexture(uv), color});
            }
            show(slot, frame->texture(), points, std::span<const uint16_t>(attachment.corners));
            return;
        }
        const bool loose = looks[which].loose;
        const Affine& bone = bones[static_cast<size_t>(slot.bone)];
        const Affine at = loose ? bone : bone * attachment.placing;
        const Size size = loose || attachment.size == Size() ? frame->size() : attachment.size;
        // v runs against y: a picture of 100 by 40 starts with the corner (-50, -20) at uv (0, 1).
        // The order goes round the quad, as `corners` expects.
        for (const Vec2 uv : {Vec2(0, 1), Vec2(1, 1), Vec2(1, 0), Vec2(0, 0)}) {
            const Vec2 corner((uv.x - 0.5f) * size.width, (0.5f - uv.y) * size.height);
            points.push_back({at.apply(corner), inTexture(uv), color});
        }
        static constexpr uint16_t corners[] = {0, 1, 2, 0, 2, 3};
        show(slot, frame->texture(), points, std::span<const uint16_t>(corners));
    }
};

// Empty data, so that a search by name before init finds nothing instead of meeting a null
// pointer.
Skeleton::Skeleton() : state_(std::make_unique<State>()) { state_->data = std::make_shared<SkeletonData>(); }
Skeleton::~Skeleton() = default;

bool Skeleton::init(const std::string& json, const std::string& atlas, float scale) {
    State& s = *state_;
    // Never null: a file that cannot be read gives data without bones and slots, and all lists
    // below become empty.
    s.data = Data::load(json, atlas);
    s.scale = scale;
    s.alphas.assign(s.data->slots.size(), 1);
    s.looks.resize(s.data->attachments.size());
    s.bones.resize(s.data->bones.size());
    s.now.shown.resize(s.data->slots.size());
    return Node::init();
}

std::vector<std::string> Skeleton::faults(const std::string& json, const std::string& atlas) {
    const std::shared_ptr<const Data> data = Data::load(json, atlas);
    std::vector<std::string> faults = data->faults;
    std::set<std::string> pictures;
    for (const Data::Attachment& each : data->attachments) {
        // Without an atlas no picture is checked. The set names a picture once, however many
        // attachments use it.
        if (!atlas.empty() && !each.region.empty()) pictures.insert(each.region);
    }
    for (const std::string& picture : pictures) {
        if (!Art::get().exists(picture)) faults.push_back(json + ": the picture " + picture + " is missing");
    }
    return faults;
}

bool Skeleton::play(const std::string& animation, bool loop) {
    const Data::Animation* found = state_->data->animation(animation);
    // An unknown name leaves the queue and the playing animation as they are.
    if (!found) return false;
    state_->queue.clear();
    state_->begin({found, loop});
    return true;
}

bool Skeleton::queue(const std::string& animation, bool loop) {
    State& s = *state_;
    const Data::Animation* found = s.data->animation(animation);
    if (!found) return false;
    // Nothing will come to an end any more that could start it, so it begins at once.
    if (!s.animation || s.over) {
        s.begin({found, loop});
    } else {
        s.queue.push_back({found, loop});
    }
    return true;
}

const std::string& Skeleton::playing() const {
    static const std::string none;
    return state_->animation ? state_->animation->name : none;
}

bool Skeleton::hasAnimation(const std::string& animation) const { return state_->data->animation(animation); }

std::vector<std::string> Skeleton::animations() const {
    std::vector<std::string> names;
    for (const Data::Animation& each : state_->data->animations) names.push_back(each.name);
    return names;
}

float Skeleton::length(const std::string& animation) const {
    const Data::Animation* found = state_->data->animation(animation);
    return found ? found->length : 0;
}

void Skeleton::onEnd(std::function<void()> call) { state_->onEnd = std::move(call); }
void Skeleton::onEvent(std::function<void(const std::string&)> call) { state_->onEvent = std::move(call); }

void Skeleton::advance(float seconds) {
    const Hold<Skeleton> alive(this);  // a listener may drop the last owner
    State& s = *state_;
    const bool wasRunning = isRunning();
    while (s.animation && !s.over) {
        const Data::Animation& now = *s.animation;
        const unsigned turn = s.turn;
        // True when a listener began another animation or stopped this node; the rest of the step
        // is then dropped. `wasRunning` lets a skeleton that was not running before be advanced by
        // hand all the same.
        const auto left = [&] { return s.turn != turn || (wasRunning && !isRunning()); };
        const float to = s.time + std::max(seconds, 0.f);
        // A rest of exactly 0 ends nothing; it only calls the events that are due at the present
        // time.
        const bool ends = to >= now.length && seconds > 0;
        s.time = std::min(to, now.length);
        s.stale = true;
        // The mix is over. An end clears it too, or the next round, back at time 0, would grow out
        // of the old pose again.
        if (ends || s.time >= s.data->mix) s.before = {};
        while (s.nextEvent < now.events.size() && now.events[s.nextEvent].first <= s.time) {
            const std::string& event = now.events[s.nextEvent++].second;
            // A copy, so that a listener may set another one while it runs.
            if (const auto call = s.onEvent) call(event);
            if (left()) return;
        }
        if (!ends) return;
        seconds = to - now.length;
        // Set before the call, so that queue() inside the listener begins its animation at once
        // instead of leaving it waiting.
        s.over = !s.loop && s.queue.empty();
        if (const auto call = s.onEnd) call();
        if (left() || s.over) return;
        if (!s.queue.empty()) {
            const State::Next next = s.queue.front();
            s.queue.erase(s.queue.begin());
            s.begin(next);
        } else {
            s.time = 0;
            s.nextEvent = 0;
            if (now.length <= 0) return;  // one round a frame, or it would never end
        }
    }
}

void Skeleton::setSlotAlpha(const std::string& slot, float alpha) {
    // Multiplied in when drawing, so the pose need not be worked out again.
    if (const int found = state_->data->slot(slot); found >= 0) state_->alphas[static_cast<size_t>(found)] = alpha;
}

bool Skeleton::hasSlot(const std::string& slot) const { return state_->data->slot(slot) >= 0; }

void Skeleton::setPicture(const std::string& slot, const std::string& attachment, const std::string& picture,
                          bool fit) {
    const int inSlot = state_->data->slot(slot);
    const int found = inSlot < 0 ? -1 : state_->data->attachment(inSlot, attachment);
    if (found < 0) return;
    State::Look& look = state_->looks[static_cast<size_t>(found)];
    look.frame = picture.empty() ? nullptr : SpriteFrame::get(picture);
    // Also for an empty picture, or frame() would bring the file's own region back.
    look.given = true;
    look.loose = !fit;
}

std::vector<Vec2> Skeleton::outline(const std::string& slot, const std::string& attachment) const {
    State& s = *state_;
    const int inSlot = s.data->slot(slot);
    const int found = inSlot < 0 ? -1 : s.data->attachment(inSlot, attachment);
    if (found < 0) return {};
    const Data::Attachment& polygon = s.data->attachments[static_cast<size_t>(found)];
    if (polygon.kind != Data::Attachment::polygon) return {};
    s.pose(origin());
    // The reader has already applied the attachment's placing, so only the bone is left.
    std::vector<Vec2> points = polygon.points;
    const Affine& bone = s.bones[static_cast<size_t>(s.data->slots[static_cast<size_t>(inSlot)].bone)];
    for (Vec2& point : points) point = bone.apply(point);
    return points;
}

bool Skeleton::hitsOutline(const std::string& slot, const std::string& attachment, Vec2 inNode) const {
    const std::vector<Vec2> points = outline(slot, attachment);
    bool inside = false;  // a ray to the right crosses an odd number of edges
    // With no points the start of `before` wraps round, but the loop is never entered and the
    // answer is false.
    for (size_t i = 0, before = points.size() - 1; i < points.size(); before = i++) {
        const Vec2 a = points[i], b = points[before];
        // Counting one end and not the other makes a corner on the ray count once. It also skips
        // level edges, which would divide by 0 below.
        if ((a.y > inNode.y) == (b.y > inNode.y)) continue;
        if (inNode.x < a.x + (b.x - a.x) * (inNode.y - a.y) / (b.y - a.y)) inside = !inside;
    }
    return inside;
}

void Skeleton::onEnter() {
    // A schedule, so that it pauses with its node and waits below another scene, and no action.
    every(0, "skeleton", [this](float dt) {
        // begin sets it again for every animation, also for a queued one that advance starts by
        // itself.
        const bool first = state_->fresh;
        state_->fresh = false;
        advance(first ? std::min(dt, kLongestStart) : dt);
    });
}

void Skeleton::draw(Renderer& renderer) {
    state_->pose(origin());
    bool shining = false;
    state_->each(color(), [&](const Data::Slot& slot, Texture* texture, std::span<const Vertex> points,
                              std::span<const uint16_t> corners) {
        // Changes the blend only between slots that differ; the next thing drawn finds the normal
        // one again.
        if (slot.shines != shining) renderer.setBlend(slot.shines ? Blend::add() : Blend::normal());
        shining = slot.shines;
        renderer.triangles(texture, points, corners);
    });
    if (shining) renderer.setBlend(Blend::normal());
}

Rect Skeleton::reach() const {
    state_->pose(origin());
    Vec2 least(1e9f, 1e9f), most(-1e9f, -1e9f);
    state_->each({}, [&](const Data::Slot&, Texture*, std::span<const Vertex> points, std::span<const uint16_t>) {
        for (const Vertex& point : points) {
            least = {std::min(least.x, point.at.x), std::min(least.y, point.at.y)};
            most = {std::max(most.x, point.at.x), std::max(most.y, point.at.y)};
        }
    });
    // Nothing was shown, so both still hold their starting values.
    return least.x > most.x ? Rect() : Rect(least, Size(most.x - least.x, most.y - least.y));
}

// The root stands at the anchor: a plain skeleton has no size, an armature's hit box lies around its root.
Vec2 Skeleton::origin() const { return {anchor().x * size().width, anchor().y * size().height}; }

// --- armatures ---

namespace {
std::map<std::string, std::string>& armatures() {
    static std::map<std::string, std::string> files;  // by name
    return files;
}
}  // namespace

// The key is the file name without folder and ending, so a later file of the same name takes the
// place of the earlier one.
void Armature::load(const std::string& file) { armatures()[std::filesystem::path(file).stem().string()] = file; }

bool Armature::init(const std::string& name) {
    const auto file = armatures().find(name);
    if (file == armatures().end()) logWarn("armature %s: was never loaded", name.c_str());
    // An unknown name is tried as the path itself, and Skeleton::init then reports it if there is
    // no such file.
    const std::string json = file == armatures().end() ? name : file->second;
    std::string atlas = std::filesystem::path(json).replace_extension("atlas").string();
    // With no atlas beside it, the regions in the file count as picture names themselves, and no
    // missing atlas is reported.
    if (Files::find(atlas).empty()) atlas.clear();
    if (!Skeleton::init(json, atlas)) return false;
    setAnchor({0.5f, 0.5f});
    setSize(state_->data->hit);
    return true;
}

// Counts in the file's "order" list, not in the order of its animations. An index without a clip
// changes nothing.
void Armature::playIndex(int index) {
    if (const Data::Animation* clip = state_->clip(index)) play(clip->name, clip->loop);
}

void Armature::playIndex(int index, bool loop) {
    if (const Data::Animation* clip = state_->clip(index)) play(clip->name, loop);
}

void Armature::onComplete(std::function<void()> call) {
    if (!call) return onEnd(nullptr);
    // Takes the place of any onEnd listener. Whether the clip loops is asked at each end, so the
    // call serves clips that are played later too.
    onEnd([this, call = std::move(call)] {
        if (!state_->loop) call();
    });
}

}  // namespace eng
