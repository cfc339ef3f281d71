/*
 * Describes the Halloween shop to the shared points shop: goods, purses and how a purchase is
 * remembered and reported. Candy is the usual currency; the last good names pumpkins as its own.
 */
#include "events/halloween/WS2021GameShopNode.h"

#include "data/MessageId.h"
#include "data/Moment.h"
#include "events/SuitReport.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"

static const Purse candy{.get = [] { return events().getWS2021CandyCount(); },
                         .set = [](int count) { events().setWS2021CandyCount(count); },
                         .tooFew = msg::candyShort};
static const Purse pumpkins{.get = [] { return events().getWS2021NanGuaGuoShiCount(); },
                            .set = [](int count) { events().setWS2021NanGuaGuoShiCount(count); },
                            .tooFew = msg::pumpkinsShort};

static const PointsShopValues values{
    .goods = {{16501, 10},
              {16502, 10},
              {16509, 10},
              {16506, 10},
              {16505, 10},
              {16504, 20},
              {30, 10},
              {.what = 10, .price = 1, .other = &pumpkins}},
    .purse = candy,
    .taken = [](int place) { return events().getWS2021DuiHuanRewardState(place) != 0; },
    .take =
        [](int place) {
            // Purchases are saved by place in `.goods`, so the six garments must stay in front, at
            // places 0 to 5. The gems at 6 and 7 are never marked as taken and can be bought
            // again.
            constexpr int garments = 6;  // gems don't run out
            if (place < garments) events().setWS2021DuiHuanRewardState(place, 1);
        },
    .reportGarment = [](int garment) { WS2021GameShopNode::reportGarment(garment, moment::halloweenGarmentBought); },
    .offersVideo = false};

WS2021GameShopNode::WS2021GameShopNode(Form* window) : PointsShopPage(window, "Node_shop", values) {}

void WS2021GameShopNode::refreshShowData() {
    text("lab_candyCount")->setText(candy.get());
    PointsShopPage::refreshShowData();
}

void WS2021GameShopNode::reportGarment(int garment, const Moment& from) {
    // A garment owned already reports nothing, which is why this has to run before the garment is
    // given: afterwards it would always stop here.
    if (Player::get().getDressHaveGet(garment)) return;
    report(from);
    if (SuitReport::garment(moment::halloweenRosePiece, garment)) report(moment::halloweenRoseSuit);
}
