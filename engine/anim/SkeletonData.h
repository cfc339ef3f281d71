#pragma once
// What a skeleton's file says, read once and shared by all who show it (see SKELETON.md). Names have become numbers,
// and a bone stands behind its parent.
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "base/Geometry.h"

namespace eng {

/// Values that change in time: x, or x and y.
struct Track {
    enum Way : char { inout, in, out, line, step };
    struct Key {
        float time = 0;
        Vec2 value;
        Way way = inout;  // to the next key
    };
    std::vector<Key> keys;
    Vec2 at(float time, Vec2 absent) const;
};

struct SkeletonData {
    struct Bone {
        std::string name;
        int parent = -1;
        Vec2 at, scale{1, 1};
        float rotate = 0;
    };
    /// One bone's share in a point of a mesh.
    struct Pull {
        int bone;
        float weight;
        Vec2 at;  // the point as this bone sees it
    };
    struct Attachment {
        enum Kind : char { picture, mesh, polygon };
        std::string name, region;  // region: what to ask the sprite frames for, "" for nothing
        Kind kind = picture;
        Affine placing;            // on its bone
        Size size;                 // 0: the picture's own
        std::vector<Vec2> points;  // a polygon's, or a mesh's places in its picture (0…1, y down)
        std::vector<uint16_t> corners;
        std::vector<Pull> pulls;  // a mesh's, the same number for each point
    };
    struct Slot {
        std::string name;
        int bone = 0, show = -1;
        int first = 0, count = 0;  // its attachments
        bool shines = false;
    };
    struct Wave {
        enum What : char { x, y, rotate, scaleX, scaleY };
        What what = x;
        float reach = 0, seconds = 1, start = 0;
        float at(float time) const;
    };
    struct BoneMotion {
        int bone = 0;
        Track move, rotate, scale;
        std::vector<Wave> waves;
    };
    struct SlotMotion {
        int slot = 0;
        std::vector<std::pair<float, int>> show;  // from then on this attachment, -1 for none
        Track alpha;
        int shownAt(float time, int absent) const;
    };
    struct Animation {
        std::string name;
        float length = 0;
        bool loop = true;
        std::vector<BoneMotion> bones;
        std::vector<SlotMotion> slots;
        std::vector<std::pair<float, std::string>> events;
    };

    std::vector<Bone> bones;
    std::vector<Slot> slots;
    std::vector<Attachment> attachments;
    std::vector<Animation> animations;
    std::vector<int> order;  // an armature's clips by index
    Size hit;
    float mix = 0;                    // seconds in which one animation grows out of the one before
    std::vector<std::string> faults;  // with file and place

    /// Read once. Never null: a missing file gives an empty skeleton. All faults go to the log.
    static std::shared_ptr<const SkeletonData> load(const std::string& json, const std::string& atlas);

    const Animation* animation(std::string_view name) const;
    int slot(std::string_view name) const;  ///< or -1, as below
    int attachment(int slot, std::string_view name) const;
};

/// Turned clockwise by degrees, scaled, then moved.
Affine placed(Vec2 at, float rotate, Vec2 scale);

}  // namespace eng
