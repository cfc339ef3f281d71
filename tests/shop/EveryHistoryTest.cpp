// Every history of a few steps between the player, the store and the game, for what is sold as often as she likes,
// once, and once a day. The game hears reports and doesn't know who paid. So the test keeps all truths that fit what it
// heard: the player gets at least what she paid for in each of them, and at most what she paid for in one.
#include <algorithm>
#include <bit>
#include <chrono>
#include <set>

#include "GameTest.h"
#include "basics/GameTime.h"
#include "data/PurchaseId.h"
#include "data/SaveKeys.h"
#include "desktop/StandInHost.h"
#include "shop/Goods.h"
#include "shop/Orders.h"
#include "time/MainQueue.h"

using namespace eng;

namespace {

enum Step { order, refused, silence, killed, nextDay, purchase_, late, owned, code, steps };
constexpr const char* names[] = {"order",    "refused", "silence", "killed", "next day",
                                 "purchase", "late",    "owned",   "code"};

/// Orders are bits.
struct Truth {
    unsigned paid = 0, told = 0;  ///< told: as a purchase, which happens once
    auto operator<=>(const Truth&) const = default;
};

/// What was seen by both, and what may be true.
struct World {
    std::vector<int> ordered;  ///< the day of each
    int asked = -1;            ///< the order that the store is being asked for
    unsigned refused = 0;
    int day = 1;
    std::set<Truth> truths{{}};
    bool news = false;  ///< an order was made since goods came last
    int trusted = 0;    ///< goods that came for a payment which a refusal has disproved since
    int codes = 0;      ///< redeemed; each brings goods, and changes nothing for any order

    std::pair<int, int> paid() const {  ///< at least, and at most
        const auto count = [](const Truth& t) { return std::popcount(t.paid); };
        const auto [least, most] = std::ranges::minmax_element(truths, {}, count);
        return {count(*least), count(*most)};
    }
};

struct Sold {
    const char* name;
    int item, coins, gems;  ///< one of the two tells how often it came
    bool once = false, daily = false;
};

class EveryHistoryTest : public GameTest, public testing::WithParamInterface<std::tuple<Sold, int>> {
  protected:
    EveryHistoryTest() {
        Edition::versionType = edition;
        for (const char* method : {"purchaseItem", "exchange"}) host->answer(method, "never");
        for (const char* method : {"canShowRemoveAd", "shouldShowAdTip"}) host->answer(method, "true");
        host->answer("getPayAmount", "6");  // any first purchase brings a suit
        HostCalls::use(host);
        Orders::stopWaiting();
    }
    ~EveryHistoryTest() override { HostCalls::use(nullptr); }

    // --- what may happen ---

    /// False when it can't.
    bool happens(Step step, World& w) const {
        const unsigned asked = w.asked < 0 ? 0 : 1u << w.asked;
        std::set<Truth> after;
        const auto pays = [&](unsigned orders, bool asPurchase) {
            for (const Truth& truth : w.truths)
                for (std::size_t i = 0; i < w.ordered.size(); ++i) {
                    const unsigned one = 1u << i;
                    if (!(orders & one) || (asPurchase && truth.told & one)) continue;
                    if (sold.once && truth.paid & ~one) continue;
                    after.insert({truth.paid | one, asPurchase ? truth.told | one : truth.told});
                }
        };
        switch (step) {
            case order:
                if (Orders::purchaseRunning() || Goods::isBought(sold.item)) return false;
                w.asked = static_cast<int>(w.ordered.size());
                w.ordered.push_back(w.day);
                w.news = true;
                return true;
            case refused:
                std::ranges::copy_if(w.truths, std::inserter(after, after.end()),
                                     [asked](const Truth& t) { return asked && !(t.paid & asked); });
                w.refused |= asked;
                w.asked = -1;
                break;
            case silence:
            case killed:
                if (!Orders::purchaseRunning()) return false;
                w.asked = -1;
                return true;
            case nextDay: ++w.day; return sold.daily;
            case purchase_: pays(~0u, true); break;
            case late: pays(~w.refused, false); break;
            case owned: pays(~0u, false); break;
            case code: ++w.codes; return true;
            case steps: break;
        }
        w.truths = after;
        return !after.empty();
    }

    void play(Step step) const {
        switch (step) {
            case order:
                ASSERT_TRUE(Orders::place(sold.item));
                Orders::purchaseItem(sold.item);
                break;
            case refused: Orders::NotifyBuyItemResult(false, sold.item); break;
            case silence: Orders::stopWaiting(); break;
            case killed:
                Orders::stopWaiting();
                EntityMgr::get().reload();
                break;
            case nextDay:
                setDay(today + 1);
                Player::get().beginOnLineDay();
                break;
            case purchase_: Orders::NotifyBuyItemResult(true, sold.item); break;
            case late: Orders::onPruchseLouDanCall(); break;
            case owned: Orders::onCheckPayCompleteCall(sold.item); break;
            case code:
                Orders::exchange("SPRING");
                Orders::onExchangeSucCall(sold.item);
                break;
            case steps: break;
        }
    }

    // --- the game between two steps ---

    struct Moment {
        std::string orders, come;
        int last, day;
        bool asking, bought, suit, noAds;
    };
    Moment look() const {
        return {Store::getText(OrderedItems),
                Store::getText(DeliveredItemIds),
                Store::getInt(LastBuyItemId),
                today,
                Orders::purchaseRunning(),
                Goods::isBought(sold.item),
                Store::getBool(DataSave_XinRenTeHuiState),
                Player::get().getHaveBuyNoAD()};
    }
    void goBackTo(const Moment& m) const {
        Store::setText(OrderedItems, m.orders);
        Store::setText(DeliveredItemIds, m.come);
        Store::setInt(LastBuyItemId, m.last);
        setDay(m.day);
        Orders::stopWaiting();
        if (m.asking) Orders::purchaseItem(sold.item);
        for (const char* key : {DataSave_YiYuanBuyState, DataSave_SD2021NewDressHaveBuy}) Store::setBool(key, m.bought);
        Store::setBool(DataSave_XinRenTeHuiState, m.suit);
        Player::get().setHaveBuyNoAD(m.noAds);
    }
    static void setDay(int day) {
        today = day;
        Clock::set({2021, 5, day, 12, 0, 0});
        Store::remove(DataSave_TimeSeen);  // the game has not seen a later day
    }

    /// How often it came since the last time. What owned garments are worth is small change.
    int came() const {
        Player& player = Player::get();
        const int got = sold.gems ? player.getPlayerZsh() : player.getPlayerJb(), one = sold.gems + sold.coins;
        player.setPlayerZsh(0, false);
        player.setPlayerJb(0, false);
        host->takeCalls();
        MainQueue::clear();  // the popups that wait for a room
        ReleasePool::drain();
        return (got + one / 4) / one;
    }

    // --- all of them ---

    /// False when the first one has gone wrong.
    bool playAll(const World& before, int goods, int left) {
        if (left == 0) return true;
        const Moment moment = look();
        for (int i = 0; i < steps; ++i) {
            World world = before;
            const Step step = static_cast<Step>(i);
            if (!happens(step, world)) continue;
            history.push_back(step);
            const bool unclear = step != owned || world.news;  // what came is owned, too
            play(step);
            const int all = goods + came() - (step == code);
            const auto [least, most] = world.paid();
            if (step == refused) world.trusted = std::max(world.trusted, all - most);
            const int right = unclear ? most : least;
            if (all > goods) world.news = false;
            if (!isRight(world, all, std::max(goods, right + world.trusted)) || !playAll(world, all, left - 1))
                return false;
            goBackTo(moment);
            history.pop_back();
        }
        return true;
    }
    bool isRight(const World& world, int goods, int most) {
        ++played;
        std::string text;
        for (Step step : history) text += std::string(text.empty() ? "" : ", ") + names[step];
        EXPECT_GE(goods, world.paid().first) << "she paid for it: " << text;
        EXPECT_LE(goods, most) << "nobody paid for it: " << text;
        EXPECT_EQ(Store::getBool(DataSave_XinRenTeHuiState), goods > 0) << "the suit for a first purchase: " << text;
        if (keepsNoAds) {
            EXPECT_EQ(Player::get().getHaveBuyNoAD(), goods > 0) << "no ads any more: " << text;
        }
        const auto ofToday = std::ranges::count(world.ordered, world.day);
        if (sold.once || (sold.daily && ofToday == std::ssize(world.ordered))) {
            EXPECT_EQ(Goods::isBought(sold.item), goods > 0 || (sold.once && world.codes > 0))
                << "it is sold once: " << text;
        }
        if (sold.daily && ofToday == 0) {
            EXPECT_FALSE(Goods::isBought(sold.item)) << "today's is for sale: " << text;
        }
        return !HasFailure();
    }

    const Sold sold = std::get<0>(GetParam());
    const int edition = std::get<1>(GetParam());
    /// The channels for Android ask their store, or show ads to everybody.
    const bool keepsNoAds = edition < Edition::kDrelkNormal || edition > Edition::kDrelkZk;
    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
    std::vector<Step> history;
    int played = 0;
    static inline int today = 1;
};

TEST_P(EveryHistoryTest, APaymentBringsItsGoodsOnce) {
    using Clock = std::chrono::steady_clock;
    const std::chrono::milliseconds enough(edition == Edition::kGooglePlay ? 3000 : 300);
    came();
    int length = 0;
    for (Clock::duration last{}; length < 5 || last * 5 < enough;) {
        const Clock::time_point start = Clock::now();
        setDay(1);
        if (!playAll({}, 0, ++length)) return;
        last = Clock::now() - start;
    }
    std::printf("%s: %d steps, %d in all\n", sold.name, length, played);
}
INSTANTIATE_TEST_SUITE_P(
    Sales, EveryHistoryTest,
    testing::Combine(testing::Values(Sold{.name = "gems", .item = purchase::gems7, .coins = 0, .gems = 10900},
                                     Sold{"once", purchase::christmasPack, 20000, 0, true},
                                     Sold{"daily", purchase::gardenersGift, 3000, 0, false, true}),
                     testing::Range(1, 7)),
    [](const auto& info) { return std::get<0>(info.param).name + std::to_string(std::get<1>(info.param)); });

}  // namespace
