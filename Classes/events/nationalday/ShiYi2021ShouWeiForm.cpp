/*
 * Runs the garden's window with two tabs, one to chase pests and one to spend the points. A tap on
 * a pest takes one courage and adds points, and every tenth hit opens a video offer for more. Both
 * tabs work on the same points in EventCenterMgr, which the shop and the window's own counter
 * reach through the purse. The pages change the numbers first and then have the counters drawn
 * again.
 */
#include "events/nationalday/ShiYi2021ShouWeiForm.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "action/Action.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "events/PointsShop.h"
#include "events/nationalday/ShiYi2021ShouWeiDoubleJiFenForm.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "store/Store.h"
#include "ui/RulesForm.h"
#include "ui/Tell.h"
#include "ui/TipMoveUpForm.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

using namespace eng;

namespace {

// These are node names and also the keys for placeFor, which treats a name it does not know as the
// last one.
constexpr const char* kPests[] = {"chongzi", "laoshu", "woniu"};

/// Three pests roam the garden. One that was tapped is back after a second, elsewhere.
class GuardPage : public TabPage {
  public:
    explicit GuardPage(Form* window) : TabPage(window, "Node_shouhu") {}
    bool init() override {
        for (const char* pest : kPests) {
            // Pests later in the list still stand where the layout put them, and are avoided
            // there.
            refreshHaiChongPos(pest);
            onClick(pest, [this, pest] { hit(pest); });
        }
        onClick("Image_video", [this] { watch(); });
        return true;
    }
    void refreshShowData() override { text("yongqi_count")->setText(events().getShiYi2021ShouWeiYongQiCount()); }

  private:
    void refreshHaiChongPos(std::string_view pest);
    void hit(std::string_view pest);
    void watch();
};

// A strip to stand on: x runs from `from` to from + width - 1, and y is fixed. The width must be
// above 0, as it divides the random number.
struct Row {
    int from, width, y;
};
// The first strip gives x from -50 to 22 at height 140.
constexpr Row kCaterpillar[] = {{-50, 73, 140}, {90, 45, 110}};
constexpr Row kMouse[] = {{-200, 55, 90}, {-125, 55, 55}, {-40, 25, 75}};
constexpr Row kSnail[] = {{120, 65, 55}};

// The number of strips comes from the array itself, so a strip can be added without a change here.
template <std::size_t rows>
Vec2 somewhere(const Row (&places)[rows]) {
    const Row& row = places[static_cast<std::size_t>(std::rand()) % rows];
    return {static_cast<float>(row.from + std::rand() % row.width), static_cast<float>(row.y)};
}

Vec2 placeFor(std::string_view pest) {
    return pest == "chongzi" ? somewhere(kCaterpillar) : pest == "laoshu" ? somewhere(kMouse) : somewhere(kSnail);
}

/// Beside the others.
void GuardPage::refreshHaiChongPos(std::string_view pest) {
    constexpr float widest = 84;
    constexpr int tries = 50;
    const auto isTaken = [&](Vec2 at) {
        // Compares x alone, since the strips differ little in height. A hidden pest counts too,
        // because it already has its new place.
        return std::ranges::any_of(kPests, [&](std::string_view other) {
            return other != pest && std::abs(node(other)->x() - at.x) < widest;
        });
    };
    Vec2 at = placeFor(pest);
    // After 50 further draws the last one is taken even if it overlaps, so a crowded garden cannot
    // hold up the game.
    for (int i = 0; i < tries && isTaken(at); ++i) at = placeFor(pest);
    node(pest)->setPosition(at);
}

void GuardPage::hit(std::string_view pest) {
    constexpr int hitsForOffer = 10;
    const int courage = events().getShiYi2021ShouWeiYongQiCount();
    if (courage <= 0) return Tell::toast(msg::courageShort);
    // Saved modulo 10: after nine hits 9 is stored, the next makes hits 10 here, stores 0 and
    // brings the offer.
    const int hits = events().getShiYi2021ShouWeiGetJiFenCount() + 1;
    {
        // The courage spent, the points and the hit count are stored under one Together.
        const Store::Together together;
        events().setShiYi2021ShouWeiYongQiCount(courage - 1);
        events().setShiYi2021ShouWeiJiFenCount(
            Earn::sum(events().getShiYi2021ShouWeiJiFenCount(), ShiYi2021ShouWeiForm::pointsOfAPest));
        events().setShiYi2021ShouWeiGetJiFenCount(hits % hitsForOffer);
    }
    if (auto* toasts = UIManager::find<TipMoveUpForm>()) toasts->showShiYi2021Tip();
    refreshShowData();
    window_->refreshData();

    Node* gone = node(pest);
    // Hidden before it is moved, so the jump is not seen; it appears at the new place after a
    // second.
    gone->setVisible(false);
    refreshHaiChongPos(pest);
    gone->run(act::sequence(act::delay(1), act::show()));
    report(moment::guarded);
    // Tests the local number, which is 10 on the tenth hit when the stored one is already 0.
    if (hits < hitsForOffer) return;
    if (auto* offer = UIFactory::open<ShiYi2021ShouWeiDoubleJiFenForm>())
        offer->setBtnClickLisner(whileHere([this] { window_->refreshData(); }));
}

void GuardPage::watch() {
    // Captures nothing of the page, so the courage is paid without it; drawing the new count is
    // left to the separate callback.
    const auto pay = [] {
        constexpr int courage = ShiYi2021ShouWeiForm::courageForVideo;
        events().setShiYi2021ShouWeiYongQiCount(Earn::sum(events().getShiYi2021ShouWeiYongQiCount(), courage));
        Tell::toast(Tell::message(msg::courage) + "+" + std::to_string(courage));
        report(moment::guardWatched);
    };
    Video::play(video::courage, this, pay, [this] { refreshShowData(); }, {}, {.notReady = Video::Say::toast});
}

// Stands before goods, which is initialised from it.
const Purse points{.get = [] { return events().getShiYi2021ShouWeiJiFenCount(); },
                   .set = [](int count) { events().setShiYi2021ShouWeiJiFenCount(count); },
                   .tooFew = msg::energyShort,
                   .inPassing = true};

// A saved state belongs to a place in this list and not to an article, so a changed order would
// mark other goods as taken.
const PointsShopValues goods{
    .goods = {{18106, 800},
              {18108, 300},
              {18103, 50},
              {18107, 900},
              {18101, 1000},
              {18104, 1500},
              {18109, 600},
              {18105, 700},
              {18102, 1200},
              {.what = 1000, .price = 100, .coins = true},
              {5, 100}},
    .purse = points,
    .taken = [](int place) { return events().getShiYi2021ShouWeiRewardStateByIndex(place) != 0; },
    .take = [](int place) { events().setShiYi2021ShouWeiRewardStateByIndex(place, 1); },
    .garment = moment::guardGarment};

class ShopPage : public PointsShopPage {
  public:
    explicit ShopPage(Form* window) : PointsShopPage(window, "Node_shop", goods, "Scrol_dress") {}
};

}  // namespace

bool ShiYi2021ShouWeiForm::init() {
    if (!Form::init() || !load("huodong/shiyi2021/ShiYi2021_ShowWei.csb")) return false;
    // Added in the order of Page, because turnTo gets a number from it.
    tabs_.add<GuardPage>("Btn_shouhu");
    tabs_.add<ShopPage>("Btn_shop");
    tabs_.turnTo(first_);
    refreshData();
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::ShiYi2021ShouWeiInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    RulesForm::showOnce(events().getShiYi2021ShouWeiHaveShowInfo(), WINDOW_ID::ShiYi2021ShouWeiInfoForm);
    open();
    return true;
}

// Reads through the purse, so the counter shows the sum that the shop charges.
void ShiYi2021ShouWeiForm::refreshData() { text("enegy_count")->setText(points.get()); }
