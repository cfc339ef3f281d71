#pragma once
// Ready-made movements for nodes: slide in and out, pop up, pulse, swing, press, fade, bulge, jump. Without a node
// nothing happens. `then` is an action that runs after the movement.
#include <functional>

#include "base/Geometry.h"

namespace eng {
class Action;
class Node;
}  // namespace eng

namespace tov {

class TovActions {
  public:
    // --- sliding ---
    static void MoveTo(eng::Node* node, eng::Vec2 to, float seconds);
    static void MoveTo2(eng::Node* node, eng::Vec2 to, float delay);
    static void NodeIn(eng::Node* node, eng::Vec2 from, eng::Vec2 to, float delay);
    static void NodeOut(eng::Node* node, eng::Vec2 to);
    /// How HUD and bars come in: a little beyond their place, then swinging until they rest.
    static eng::Action* swingIn(eng::Vec2 from, eng::Vec2 place, float seconds, float eachSwing);

    // --- popping up and away, like rubber; these two end all other actions of the node ---
    static void NodeElasticAppear(eng::Node* node, std::function<void()> then, float delay);
    static void NodeElasticDisAppear(eng::Node* node, std::function<void()> then, float delay);
    static eng::Action* genBounceShowAction();
    static eng::Action* genBounceDisappearAction();

    // --- calling for attention ---
    static void PulseNode(eng::Node* node, float a, float b, float seconds, bool forever, bool stopOthers);
    /// Swings three times between the angles, then rests for 2 s.
    static void RoteNode(eng::Node* node, float a, float b, float seconds, bool forever, bool stopOthers);
    static void JeteNode3(eng::Node* node, float height, float seconds, bool forever, float delay);
    static void JeteNode3Scale(eng::Node* node, float a, float b, float seconds, bool forever, float delay);

    /// Stars burst out where something was opened or turned over.
    static void Sparkle(eng::Node* parent, eng::Vec2 at);

    // --- being pressed; these end all other actions ---
    static void ButtonAction(eng::Node* node);
    static void ButtonActionyuan(eng::Node* node);  ///< about its own scale

    // --- fading and growing ---
    static void FadeInNode(eng::Node* node, float seconds, bool fromZero, eng::Action* then = nullptr);
    static void FadeOutNode(eng::Node* node, float seconds, eng::Action* then = nullptr);
    static void BulgeNode(eng::Node* node, float from, float to, eng::Action* then = nullptr);
    static void BulgeNode(eng::Node* node, eng::Vec2 from, eng::Vec2 to, eng::Action* then = nullptr);
    static void BulgeNodeReverse(eng::Node* node, float to, float from, eng::Action* then = nullptr);
};

}  // namespace tov
