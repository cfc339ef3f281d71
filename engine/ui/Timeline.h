#pragma once
// Moves the named nodes of a layout over time (LAYOUT.md, "Timeline"). It runs on the loaded root as one of its
// actions, so that "stop all actions" on that root ends it: `root->run(timeline); timeline->play("openAnim", false);`
#include <memory>
#include <string>
#include <vector>

#include "action/Action.h"

namespace eng {

struct TimelinePlan;

class Timeline : public Action {
  public:
    /// Starts over when it plays already. The first frame shows at once.
    void play(const std::string& range, bool loop);
    void play(int firstFrame, int lastFrame, bool loop) { play(firstFrame, lastFrame, firstFrame, loop); }
    void play(int firstFrame, int lastFrame, int startFrame, bool loop);
    void stop() { playing_ = false; }  ///< everything stays as it is now
    bool playing() const { return playing_; }
    bool has(const std::string& range) const;

    void given(Node* node) override;
    float step(float dt) override;

  protected:
    friend class Layout;
    explicit Timeline(std::shared_ptr<const TimelinePlan> plan);
    ~Timeline() override;

  private:
    struct Target;
    void show();
    std::shared_ptr<const TimelinePlan> plan_;
    std::vector<Target> targets_;  // one a track
    float frame_ = 0;
    int first_ = 0, end_ = 0;
    bool playing_ = false, loop_ = false;
};

}  // namespace eng
