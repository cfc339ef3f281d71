/*
 * Decides whether the ad's frame is seen and, half a second later, tells the SDK where on the
 * screen to draw; when the window exits, the ad is hidden too.
 */
#include "ui/NativeAd.h"

#include "basics/TovLayout.h"
#include "platform/TovSDK.h"
#include "ui/Widgets.h"

using namespace eng;

bool NativeAd::show(Node* window, Node* panel, const std::string& slot) {
    Node *frame = panel->descendant("nativeAd_bg"), *area = panel->descendant("Panel_ad"),
         *content = panel->descendant("Node_content");
    area->setVisible(false);
    const bool hasAds = Edition::isAndroidChannel();
    const bool shown = hasAds && TovSDK::get().HaveNativeAd(slot);
    frame->setVisible(shown);
    if (!shown) {
        content->setY(0);
        return false;
    }
    frame->find<ImageView>("Image_1")->setPicture(std::string("res/pic/common/gamelogo/tag_gameLogo_drelk_") +
                                                  Edition::channelArt() + ".png");
    window->after(0.5f, [area, slot] {
        Rect place = area->worldBounds();
        // worldBounds counts from the bottom. With a height of 1000, an area at y 100 that is 200
        // high is passed on with y 700.
        place.y = TOV_DEFAULT_H - place.y - place.height;  // the host counts from the top
        TovSDK::get().showNativeWithRect(slot, place);
    });
    window->setExitCall([] { TovSDK::get().HideNativeAd(); });
    return true;
}
