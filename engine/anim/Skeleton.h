#pragma once
// Bones that move pictures (see SKELETON.md). The file's data is shared; slots, attachments and their pictures belong
// to one instance, so that several dressed models wear different things at once. Playing is no action: "stop all
// actions" does not stop it, and a hidden skeleton takes a new animation.
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "scene/Node.h"

namespace eng {

struct SkeletonData;

class Skeleton : public Node {
  public:
    /// "res/spine/NAME.json", "res/spine/NAME.atlas"; a missing or broken file is reported and gives an empty skeleton.
    static Skeleton* create(const std::string& json, const std::string& atlas, float scale = 1) {
        return make<Skeleton>(json, atlas, scale);
    }
    Skeleton();
    using Node::init;
    bool init(const std::string& json, const std::string& atlas, float scale = 1);
    /// What does not fit in the files, each with its file and place; for the check of the resources.
    static std::vector<std::string> faults(const std::string& json, const std::string& atlas);

    /// Replaces the playing animation and drops what was queued. False when there is none of that name.
    bool play(const std::string& animation, bool loop);
    /// Begins when the current one, or the current round of a loop, ends.
    bool queue(const std::string& animation, bool loop);
    /// Also after its end, while its last pose stays; "" before the first one.
    const std::string& playing() const;
    bool hasAnimation(const std::string& animation) const;
    std::vector<std::string> animations() const;
    float length(const std::string& animation) const;
    void advance(float seconds);  ///< at once
    /// At the end of an animation, and of each round of a loop. May replace the scene.
    void onEnd(std::function<void()> call);
    void onEvent(std::function<void(const std::string& event)> call);

    /// Lasts through later animations. An unknown slot is ignored.
    void setSlotAlpha(const std::string& slot, float alpha);
    bool hasSlot(const std::string& slot) const;
    /// Puts a picture into one attachment: `fit` stretches it into the attachment's place, turn and size (a mesh keeps
    /// its shape), else it becomes a quad as large as the picture, centred on the slot's bone, unturned. "" empties it.
    void setPicture(const std::string& slot, const std::string& attachment, const std::string& picture, bool fit);
    /// The outline of a polygon attachment in the skeleton's own space, as it stands now.
    std::vector<Vec2> outline(const std::string& slot, const std::string& attachment) const;
    bool hitsOutline(const std::string& slot, const std::string& attachment, Vec2 inNode) const;

    /// Around all that is seen of it now, in its own space. Empty when there is nothing.
    Rect reach() const;

    void onEnter() override;
    void draw(Renderer& renderer) override;

  protected:
    ~Skeleton() override;
    Vec2 origin() const;
    struct State;
    std::unique_ptr<State> state_;
};

/// The mini-games' clips: a skeleton played by index, with a content size as its hit box.
class Armature : public Skeleton {
  public:
    static void load(const std::string& file);  ///< "…/NAME.json"; twice is harmless
    static Armature* create(const std::string& name) { return make<Armature>(name); }
    using Skeleton::init;
    bool init(const std::string& name);
    void playIndex(int index);  ///< once or looping, as the file says
    void playIndex(int index, bool loop);
    /// At the end of a clip that does not loop; stays when another one plays, and may remove the armature.
    void onComplete(std::function<void()> call);
};

}  // namespace eng
