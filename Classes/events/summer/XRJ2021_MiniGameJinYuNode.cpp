/*
 * Turns a tap on the pond into 50 or 100 points. cast checks for a play, draws the size of the
 * fish, opens the paying dialog and only then spends the net; the base page keeps the count and
 * offers the video.
 */
#include "events/summer/XRJ2021_MiniGameJinYuNode.h"

#include <cstdlib>

#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "store/Store.h"

using namespace eng;

static const SummerPlays nets{&XRJ2021State::getXRJ2021MiniGameYuWangNum,
                              &XRJ2021State::setXRJ2021MiniGameYuWangNum,
                              video::nets,
                              msg::nets,
                              msg::netsShort,
                              "2"};

XRJ2021_MiniGameJinYuNode::XRJ2021_MiniGameJinYuNode(Form* window) : XRJ2021_MiniGamePage(window, "Node_jinyu", nets) {}

bool XRJ2021_MiniGameJinYuNode::init() {
    onClick("yuchi", [this] { cast(); })->setTouchShouldScale(false);
    return XRJ2021_MiniGamePage::init();
}

void XRJ2021_MiniGameJinYuNode::refreshShowData() {
    XRJ2021_MiniGamePage::refreshShowData();
    showPlays(plays(), "tag_yuwang_", "yuwang_2", "yuwang_1");
}

void XRJ2021_MiniGameJinYuNode::cast() {
    if (!hasPlay()) return;
    const Store::Together paidOnce;
    // Rolls 0 to 29 are a big fish and 30 to 99 a small one, so a net brings 65 points on average.
    const bool big = std::rand() % 100 < 30;
    // Without the dialog nothing was paid, so the net is kept.
    if (!pay(big ? 100 : 50, big ? DoubleJiFenForm::bigFish : DoubleJiFenForm::smallFish, video::catchAgain)) return;
    usePlay();
    report(moment::netCast);
}
