#pragma once
// One of the flying flowers of the summer games. It spins along a straight line out of the middle and can be hit once.
#include <functional>

#include "scene/Node.h"

namespace eng {
class Widget;
}

class XRJ2021_MiniGame_FlowerItem : public eng::Node {
  public:
    /// Gets the label with the flower's points, placed where the flower was, and their number.
    using Hit = std::function<void(eng::Node* label, int points)>;
    static XRJ2021_MiniGame_FlowerItem* create(bool red, int angle, Hit hit);
    using Node::init;
    bool init(bool red, int angle, Hit hit);
    void startRun();
    /// Counts no more; it still flies to its end and goes.
    void onGameEndCall();

  private:
    void onFlowerClicked();
    void onFlightEnd();
    eng::Widget* picture_ = nullptr;
    eng::Node* label_ = nullptr;
    Hit hit_;
    int points_ = 0;
    bool done_ = false, gameEnded_ = false;
};
