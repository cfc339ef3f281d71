#pragma once
// When the next frame begins, and how much time it counts. A display shows its pictures at an even pace, whenever they
// were begun: what moves in them trembles if they count the time of the processor instead.

namespace eng {

class Pace {
  public:
    void setDisplay(int refreshesASecond);
    /// The next frame begins no earlier: with each refresh of the display, or each second or third of a fast one, but
    /// no less often than `interval` asks.
    double due(float interval);
    /// Begins it, and gives its length: even while the frames are, and true in their sum.
    float begin(double now);

  private:
    double refresh_ = 1.0 / 60, step_ = refresh_;
    double due_ = 0, began_ = 0;     // the last frame
    double usual_ = step_, at_ = 0;  // length of a frame, and the time that all of them have counted
};

}  // namespace eng
