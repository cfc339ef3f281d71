#pragma once
// A hand that moves to and fro and draws the player's eye. Its picture is the frame "ani_tip_shou.png" of a loaded
// sheet.

namespace eng {
class ImageView;
}

namespace tov {

class TovTips {
  public:
    enum ETipsType : int { right = 0, left = 1, down = 2, still = 3, pulse = 4 };
    /// For the caller to add. `distance` is the way in points, at 500 a second.
    static eng::ImageView* ShowHandTips(ETipsType type, int distance);
    static eng::ImageView* ShowArrowsTips(ETipsType type, int distance) { return ShowHandTips(type, distance); }
};

}  // namespace tov
