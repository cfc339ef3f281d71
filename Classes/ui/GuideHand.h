#pragma once
// The hand of the newcomer's guide taps where the player is to tap, or drags something from here to there. It also
// comes for whoever taps what wants to be dragged. There is one at a time; it belongs to the main form that is up and
// goes with it.
namespace eng {
class Node;
struct Vec2;
}  // namespace eng

class GuideHand {
  public:
    /// A point on the screen.
    static void tap(eng::Vec2 at);
    static void tap(const eng::Node* button);
    static void drag(const eng::Node* from, const eng::Node* to);
    static void dragOnce(const eng::Node* from, const eng::Node* to);  ///< then it goes by itself
    static void hide();
};
