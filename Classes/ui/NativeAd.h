#pragma once
// Room in a window for an ad that the host draws there. In the layout "nativeAd_bg", with the edition's logo as
// "Image_1", frames the area "Panel_ad", and "Node_content" leaves them the upper part.
#include <string>

namespace eng {
class Node;
}

class NativeAd {
  public:
    /// Shows it once the window has opened, until it goes. False: this edition has none or none is ready; then the
    /// frame is hidden and the content stands in the middle. `panel` holds the three nodes.
    static bool show(eng::Node* window, eng::Node* panel, const std::string& slot);
};
