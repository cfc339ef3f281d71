#pragma once
// Reads layout files (see LAYOUT.md) and plays their timelines. Each load gives a fresh tree; parsing is remembered.
#include <functional>
#include <string>

#include "action/Action.h"
#include "scene/Node.h"

namespace eng {

/// Frames of a layout's nodes, by names. It runs on the loaded root as one of its actions, so that "stop all actions" on
/// that root ends it: `root->run(timeline); timeline->play("openAnim", false);`
class Timeline : public Action {
  public:
    void play(const std::string& range, bool loop);
    void play(int firstFrame, int lastFrame, bool loop) { play(firstFrame, lastFrame, firstFrame, loop); }
    void play(int firstFrame, int lastFrame, int startFrame, bool loop);
    void stop();
    bool playing() const;
    bool has(const std::string& range) const;
    /// At the end of a single run, or of each round of a loop.
    void onLast(std::function<void()> call);

    void start(Node* node) override;
    float step(float dt) override;

  protected:
    friend class Layout;
    Timeline();
    ~Timeline() override;
    struct State;
    std::unique_ptr<State> state_;
};

class Layout {
  public:
    /// The language of texts and pictures given as pairs: "en" or "cn".
    static void setLanguage(const std::string& language);

    /// A node that holds the layout's nodes; a missing or broken file is reported and gives an empty node.
    static Node* load(const std::string& path);
    /// Made apart from the tree; for a layout without one, a timeline that has no ranges.
    static Timeline* timeline(const std::string& path);
    /// Loads, runs the timeline on the root and plays the range; the usual way to an animation.
    static Node* loadPlaying(const std::string& path, const std::string& range, bool loop);
    static bool exists(const std::string& path);
    static void forget();  ///< the remembered files
};

}  // namespace eng
