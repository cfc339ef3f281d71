#pragma once
// What moves a node over time. Actions are made by the functions below and given to `Node::run`:
//
//     node->run(act::sequence(act::delay(0.1f), act::scaleTo(0.15f, 1.05f), act::call([this] { close(); })));
//
// An action waits while its node is outside the running scene. A step starts from the value that the node has when the
// step begins; time left over goes into the next step. All of them are linear unless eased.
#include <functional>
#include <vector>

#include "base/Geometry.h"
#include "scene/ActionBase.h"

namespace eng {

class SpriteFrame;

namespace act {

Action* delay(float seconds);
Action* call(std::function<void()> call);
Action* sequence(std::vector<Action*> steps);
Action* together(std::vector<Action*> steps);
template <class... A>
Action* sequence(Action* first, A*... more) {
    return sequence(std::vector<Action*>{first, more...});
}
template <class... A>
Action* together(Action* first, A*... more) {
    return together(std::vector<Action*>{first, more...});
}
Action* repeat(int times, Action* step);
Action* forever(Action* step);

Action* place(Vec2 at);
Action* moveTo(float seconds, Vec2 at);
Action* moveBy(float seconds, Vec2 way);
Action* jumpTo(float seconds, Vec2 at, float height, int jumps);
Action* jumpBy(float seconds, Vec2 way, float height, int jumps);
Action* scaleTo(float seconds, float scale);
Action* scaleTo(float seconds, float scaleX, float scaleY);
Action* rotateTo(float seconds, float degrees);
Action* rotateBy(float seconds, float degrees);
Action* fadeTo(float seconds, int opacity);
Action* fadeIn(float seconds);
Action* fadeOut(float seconds);
Action* show();
Action* hide();
Action* removeSelf();
/// Shows the frames one after the other on a sprite or image.
Action* animate(std::vector<SpriteFrame*> frames, float secondsEach);

/// Bends the time of a single step (not of a sequence): `curve` maps 0…1 to 0…1 and may swing beyond; see Easing.h.
Action* ease(Action* step, std::function<float(float)> curve);

}  // namespace act
}  // namespace eng
