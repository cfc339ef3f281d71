/*
 * Sets up the three pages of the event window and the tables that drive two of them, the seed shop
 * and the exchange. Tickets are kept in `events()`: the wheel adds them there, and the purse of
 * the exchange reads and spends them. The window starts at the page it was made with.
 */
#include "events/dragonboat/DW2021EventForm.h"

#include "basics/Figures.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "events/PointsShop.h"
#include "events/SeedShop.h"
#include "events/dragonboat/DW2021EventLuckyNode.h"
#include "player/EventCenterMgr.h"
#include "ui/RulesForm.h"
#include "ui/UIFactory.h"

using namespace eng;

// --- the seeds ---

static const SeedShopValues leaves{.seed = seed::bambooLeaf,
                                   .layout = "huodong/duanwu2021/DW2021EventSeedItem.csb",
                                   .video = video::leavesSeed,
                                   .watched = [] { return events().getDW2021RuoZhuVideoNum(); },
                                   .setWatched = [](int videos) { events().setDW2021RuoZhuVideoNum(videos); },
                                   .bought = moment::leavesSeedBought,
                                   .videoWatched = moment::leavesSeedWatched};

using DW2021EventSeedNode = SeedShopPage<leaves>;

// --- the exchange ---

static const Purse purse{.get = [] { return events().getDW2021TicketNum(); },
                         .set = [](int tickets) { events().setDW2021TicketNum(tickets); },
                         .tooFew = msg::ticketsShort};

// The first number is what is sold, the second its price in tickets: 13904 costs two, the others
// one. The 100 is an amount of gems and not a garment's id.
static const PointsShopValues goods{.goods = {{13906, 1},
                                              {13908, 1},
                                              {13903, 1},
                                              {13907, 1},
                                              {13901, 1, moment::leavesPiece1},
                                              {13902, 1, moment::leavesPiece2},
                                              {13909, 1},
                                              {13905, 1},
                                              {13904, 2, moment::leavesPiece4},
                                              {100, 1, moment::leavesGems}},
                                    .purse = purse,
                                    .garment = moment::leavesGarment};

class DW2021EventDressNode : public PointsShopPage {
  public:
    explicit DW2021EventDressNode(Form* window) : PointsShopPage(window, "Node_dress", goods, "ScrollView_dress") {}
    void refreshShowData() override {
        // Read afresh, since a ticket may have been taken at the wheel after this page was last
        // shown.
        text("Text_ticektNum")->setText(events().getDW2021TicketNum());
        PointsShopPage::refreshShowData();  // the wheel brings the same garments
    }
};

bool DW2021EventForm::init() {
    if (!Form::init() || !load("huodong/duanwu2021/DW2021Event.csb")) return false;
    // The text takes the number from the wheel's own constant, so the words can't differ from the
    // rule.
    fillIn(text("Text_info"), {{"spins", DW2021EventLuckyNode::spinsForTicket}});
    // The pages must be added in the order of `Page`, which counts from 1, and before turnTo: the
    // wheel sends a player without leaves to `seeds`, and that has to be the first tab.
    tabs_.add<DW2021EventSeedNode>("Btn_seed");
    tabs_.add<DW2021EventDressNode>("Btn_dress");
    tabs_.add<DW2021EventLuckyNode>("Btn_lunpan");
    tabs_.turnTo(first_);
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::DW2021EventInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    RulesForm::showOnce(events().getDW2021InfoShowTag(), WINDOW_ID::DW2021EventInfoForm);
    open();
    return true;
}
