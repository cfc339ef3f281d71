#pragma once
// Curves for `act::ease`: `act::ease(act::moveTo(0.5f, end), curve::backOut)`. "In" starts gently, "out" ends gently.
#include <functional>

namespace eng::curve {

float backIn(float t);
float backOut(float t);
float exponentialIn(float t);
float exponentialOut(float t);
float bounceOut(float t);

using Curve = std::function<float(float)>;
Curve powerIn(float rate);
Curve powerOut(float rate);
Curve powerInOut(float rate);
Curve elasticOut(float period);  ///< of one swing, 0.3 is usual

}  // namespace eng::curve
