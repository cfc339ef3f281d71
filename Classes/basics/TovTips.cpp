/*
 * Makes the hand picture and starts an endless motion on it, chosen by the type; `still` and
 * unknown types leave it at rest.
 */
#include "basics/TovTips.h"

#include "action/Action.h"
#include "ui/Widgets.h"

using namespace eng;

namespace tov {

ImageView* TovTips::ShowHandTips(ETipsType type, int distance) {
    ImageView* hand = ImageView::create("ani_tip_shou.png");
    if (type == pulse) {
        hand->setAnchor({0, 1});
        hand->run(act::forever(act::sequence(act::together(act::moveBy(0.25f, {20, 20}), act::scaleTo(0.25f, 1.2f)),
                                             act::together(act::moveBy(0.25f, {-20, -20}), act::scaleTo(0.25f, 1)))));
    } else if (type >= right && type <= down) {
        // Indexed by the enum's own values, so the order must stay right, left, down. A distance
        // of 100 takes 0.2 seconds each way.
        const Vec2 ways[] = {{1, 0}, {-1, 0}, {0, -1}};
        const Vec2 way = ways[type] * static_cast<float>(distance);
        const float seconds = static_cast<float>(distance) * 0.002f;
        hand->run(act::forever(act::sequence(act::moveBy(seconds, way), act::moveBy(seconds, -way))));
    }
    return hand;
}

}  // namespace tov
