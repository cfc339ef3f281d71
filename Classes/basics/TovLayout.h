#pragma once
// Fits what was drawn for 640 x 960 to the device: one side stays, the other grows, and nodes keep their distance from
// one of nine anchor points of the screen.
#include <cstdint>
#include <initializer_list>
#include <string>

#include "base/Geometry.h"

namespace eng {
class ImageView;
class Node;
class SpriteFrame;
}  // namespace eng

extern float TOV_DEFAULT_W, TOV_DEFAULT_H;  ///< the design size
extern float TOV_SCALE_X, TOV_SCALE_Y;      ///< how much larger it is than 640 x 960

enum class TovAlignment : int {
    bottomLeft,
    bottomCentre,
    bottomRight,
    middleLeft,
    centre,
    middleRight,
    topLeft,
    topCentre,
    topRight
};
enum class ETovScale : int { none = 0, x = 1, y = 2, both = 3 };

class TovLayout {
  public:
    static void TovLayoutInit();
    /// Takes over the shape that the window has by now: a tablet was turned, a window drawn larger. For a new scene:
    /// what is there already keeps its places.
    static void fitWindow();
    static float TovGetScaleX();
    static float TovGetScaleY();
    static float TovGetCenterX();
    static float TovGetCenterY();
    static eng::Vec2 TovGetCenterXY();
    /// The screen's point for this distance from the anchor point.
    static eng::Vec2 TovGetScreenPoint(eng::Vec2 offset, TovAlignment alignment);
    static eng::Vec2 TovGetScreenPoint(float x, float y, TovAlignment a) { return TovGetScreenPoint({x, y}, a); }

    static void setRelativePos(eng::Node* node, eng::Vec2 offset, TovAlignment alignment, ETovScale scale);
    /// For a node that stands where the layout put it.
    static void setRelativePos(eng::Node* node, TovAlignment alignment, ETovScale scale = ETovScale::none);

    /// For a picture in the middle of the screen: it grows until it is as high as the screen, and goes on beyond its
    /// sides. Nothing in it is stretched. `beside` takes its place there, when it shows things that stand there once.
    static void fillScreen(eng::ImageView* picture, eng::SpriteFrame* beside = nullptr);
    /// Mirrored copies on both sides, as far as the screen reaches; they share the picture's texture.
    static void continueSideways(eng::ImageView* picture, eng::SpriteFrame* beside = nullptr);
    /// Both for NAME.png, which has such a picture beside it: NAME_beside.png.
    static void fillScreen(eng::ImageView* view, const std::string& picture);
    static void continueSideways(eng::ImageView* view, const std::string& picture);
    static std::string besideOf(const std::string& picture);

    /// Moves them to stand side by side, around `x` as one.
    static void sideBySide(std::initializer_list<eng::Node*> nodes, float x, float gap);

    /// The same local calendar day; false when the first time is 0.
    static bool isSameDay(int64_t first, int64_t second);
};
