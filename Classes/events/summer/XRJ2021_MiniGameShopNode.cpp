/*
 * Describes the points shop as data: a purse over the saved points, ten goods with their prices,
 * and the functions that read and mark what was taken. The selling is left to PointsShopPage. Only
 * the video that brings 300 points is handled here.
 */
#include "events/summer/XRJ2021_MiniGameShopNode.h"

#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "ui/Tell.h"
#include "ui/Video.h"

static constexpr int kPointsForVideo = 300;

static const Purse points{.get = [] { return events().getXRJ2021MiniGameJiFenNum(); },
                          .set = [](int count) { events().setXRJ2021MiniGameJiFenNum(count); },
                          .tooFew = msg::pointsShort,
                          .inPassing = true};

// The saved states begin with one for the video, which is never used.
static const PointsShopValues values{
    .goods = {{17506, 500, moment::summerGood(1)},
              {17508, 300, moment::summerGood(2)},
              {17503, 350, moment::summerGood(3)},
              {17507, 350, moment::summerGood(4)},
              {17501, 800, moment::summerGood(5)},
              {17502, 800, moment::summerGood(6)},
              {17509, 300, moment::summerGood(7)},
              {17505, 350, moment::summerGood(8)},
              {17504, 1500, moment::summerGood(9)},
              {8, 150, moment::summerGood(10)}},
    .purse = points,
    .taken = [](int place) { return events().getXRJ2021MiniGameShopItemStateArr()[place + 1] == 1; },
    .take =
        [](int place) {
            // This is a copy, so the mark counts only once the whole array is set again. Place 0,
            // the first good, is states[1], and the tenth is states[10].
            auto states = events().getXRJ2021MiniGameShopItemStateArr();
            states[place + 1] = 1;
            events().setXRJ2021MiniGameShopItemStateArr(states);
        },
    .garment = moment::summerGarment};

XRJ2021_MiniGameShopNode::XRJ2021_MiniGameShopNode(Form* window)
    : PointsShopPage(window, "Node_shop", values, "Scrol_dress") {
    onClick("Image_video", [this] { watch(); });
}

void XRJ2021_MiniGameShopNode::watch() {
    // Uses nothing of the page, as the purse is static.
    const auto pay = [] {
        report(moment::summerVideo, 1);
        points.set(Earn::sum(points.get(), kPointsForVideo));
        Tell::toast(Tell::counted(Tell::message(msg::points), kPointsForVideo));
        report(moment::summerPoints);
    };
    // The last function redraws the window's points, of which pay changes only the saved number.
    Video::play(video::summerPoints, this, pay, [this] { window_->refreshData(); });
}
