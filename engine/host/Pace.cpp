#include "host/Pace.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace eng {

void Pace::setDisplay(int refreshesASecond) { refresh_ = 1.0 / (refreshesASecond > 0 ? refreshesASecond : 60); }

double Pace::due(float interval) {
    const double refreshes = std::max(1.0, std::floor(interval / refresh_ + 0.1));
    if (std::exchange(step_, refreshes * refresh_) != step_) usual_ = step_;
    // The display itself holds up who draws faster, and knows its pace best. Every second picture is up to us.
    const bool ours = refreshes > 1 && began_ - due_ < refresh_;
    due_ = ours ? due_ + step_ : began_ + 0.9 * step_;
    return due_;
}

float Pace::begin(double now) {
    const double measured = now - std::exchange(began_, now);
    double length = now - at_;
    if (std::abs(measured - usual_) < usual_ / 2 && std::abs(length - usual_) < usual_ / 2) {
        usual_ += (measured - usual_) / 32;
        length = usual_ + (length - usual_) / 16;
    }
    at_ += length;
    return static_cast<float>(length);
}

}  // namespace eng
