// Everything that is sold for money, bought in the window that sells it: whatever the store answers, and in every kind
// of edition, the goods come exactly once and nobody is locked in.
#include <map>
#include <regex>

#include "GameTest.h"
#include "app/HostReports.h"
#include "data/ConfigDataCenter.h"
#include "data/GardenTables.h"
#include "data/SaveKeys.h"
#include "data/ShopTables.h"
#include "data/WardrobeTables.h"
#include "desktop/StandInHost.h"
#include "host/HostCallbacks.h"
#include "platform/TovSDK.h"
#include "player/EventCenterMgr.h"
#include "shop/Goods.h"
#include "shop/Orders.h"
#include "ui/Widgets.h"

using namespace eng;

namespace {

// One way to buy one item: the window, what it is opened with and the node that holds the buy
// button. It is the parameter of ShopTest, so each Sale runs through both TEST_P bodies.
struct Sale {
    int item;
    WINDOW_ID window;
    // Handed to UIFactory::open. For the shop it is the page; for the suit shop it is the row of
    // its table, which openPartOf also needs to complete the suits before it.
    int argument;
    std::string part;              // of the window, where its "Btn_buy" is
    const char* opener = nullptr;  // a button that shows it first
};

using W = WINDOW_ID;
constexpr int gems = 2, packs = 3;
// An item may stand here twice when two windows sell it, as 1011 does, but not twice with the same
// window: window and item together make the name of the test.
const Sale named[] = {
    {1011, W::ShopForm, packs, "pack_1011"},
    {1012, W::ShopForm, packs, "pack_1012"},
    {1021, W::ShopForm, packs, "pack_1021"},
    {1022, W::ShopForm, packs, "pack_1022"},
    {1023, W::ShopForm, packs, "pack_1023"},
    {1011, W::NewAddOpenLiBaoForm, 2, "yiyuanNode"},
    {1012, W::NewAddOpenLiBaoForm, 3, "sanyuanNode"},
    {1021, W::PeiYuOpenLiBaoForm, 1, "seedNode"},
    {1022, W::PeiYuOpenLiBaoForm, 2, "peiyuNode"},
    {1023, W::PeiYuOpenLiBaoForm, 3, "dressNode"},
    {1024, W::WuYiPurchse2021Form, 0, "contentNode"},
    {1025, W::DWPurchse2021Form, 0, "contentNode"},
    {1026, W::XRJ2021PurchaseForm, 0, "contentNode"},
    {1028, W::ShiYiPurchase2021Form, 0, "Node_muguang"},
    {1029, W::ShiYiPurchase2021Form, 0, "Node_lucky", "Btn_NextPage"},
    {1040, W::SD2021PurchaseForm, 0, "contentNode"},
    {1015, W::FlowPass_21_3Form, 0, "contentNode"},
    {1016, W::ChunJie2021TeHuiForm, 1, "Node_Suit_1"},
    {1017, W::ChunJie2021TeHuiForm, 2, "Node_Suit_2"},
    {1027, W::ShiYi2021TianMiForm, 0, "Node_cardBuy", "Btn_renyi"},
};

/// Those, and what else the tables of gems, packs and suits have.
std::vector<Sale> sales() {
    // GoogleTest asks for this list while it registers the tests, before a fixture has entered a
    // game, so the rows are read from ConfigDataCenter and not through Player.
    std::vector<Sale> all(std::begin(named), std::end(named));
    const ConfigDataCenter& tables = ConfigDataCenter::get();
    const PurchaseItemDataList items(tables.PurchaseItemConfig());
    const StroeDataList gemRows(tables.StoreConfig());
    const LiBaoDataList packRows(tables.LiBaoConfig());
    const ClothShopDataList suitRows(tables.ClothShopConfig());
    for (const auto& [id, row] : gemRows.rows())
        all.push_back({items.idOfProduct(row.AndroidKey), W::ShopForm, gems, "libao_Item_" + std::to_string(id)});
    // A pack whose item is named above is skipped, in whatever window it was named. A second shop
    // row for 1011, say, would give two tests the same name.
    for (const auto& [id, row] : packRows.rows())
        if (const int item = items.idOfProduct(row.AndroidKey); !std::ranges::count(named, item, &Sale::item))
            all.push_back({item, W::ShopForm, packs, "pack_" + std::to_string(id)});
    for (const auto& [id, row] : suitRows.rows())
        all.push_back({row.purchaseItemId(), W::SD2021ClothShopForm, id, "contentNode"});
    return all;
}

// What can be counted before and after a purchase. Pieces, suits and magic seeds have no field, so
// they take no part in the comparison.
struct Wealth {
    int coins = 0, gems = 0, seeds = 0, tickets = 0, passes = 0, cards = 0;
    bool operator==(const Wealth&) const = default;
    Wealth operator-(const Wealth& w) const {
        return {coins - w.coins,     gems - w.gems,     seeds - w.seeds,
                tickets - w.tickets, passes - w.passes, cards - w.cards};
    }
    // GoogleTest prints both sides of a failed EXPECT_EQ through this operator.
    friend std::ostream& operator<<(std::ostream& out, const Wealth& w) {
        return out << w.coins << " coins, " << w.gems << " gems, " << w.seeds << " seeds, " << w.tickets << " tickets, "
                   << w.passes << " passes, " << w.cards << " cards";
    }
};

Wealth wealth() {
    const Player& player = Player::get();
    Wealth all{player.getPlayerJb(), player.getPlayerZsh(), 0, Store::getInt(DataSave_PeiYuTicketNum)};
    // Seeds are promised as a number out of a range of kinds, so only the sum over all kinds can
    // be compared.
    for (const auto& [id, seed] : player.getSeedDataList().rows()) all.seeds += player.getSeedNum(id);
    all.passes = player.getFlowPass_21_3ZhengGetState();
    all.cards = EventCenterMgr::get().getShiYi2021TianMiCardNum();
    return all;
}

// The pass of 1015 and the five cards of 1027 go by the item's id and not by its rewards. Rewards
// of one kind add up, and kinds without a field are passed over.
Wealth promised(int item) {
    Wealth all;
    all.passes = item == 1015;
    all.cards = item == 1027 ? 5 : 0;
    for (const RewardData& reward : Goods::rewards(item)) {
        if (reward.type == REWARD_COINS) all.coins += reward.count;
        if (reward.type == REWARD_GEMS) all.gems += reward.count;
        if (reward.type == REWARD_SEED_RANGE) all.seeds += reward.count;
        if (reward.type == REWARD_PEIYU_TICKETS) all.tickets += reward.count;
    }
    return all;
}

/// What came since then. A suit also pays gems when it is whole; then the rest of the pack has to tell.
Wealth gained(int item, const Wealth& before) {
    // Say a pack with a suit promises 10 gems and 60 came because the suit is whole: the 60 is set
    // to 10. If no gems came at all, the 0 stays and the missing 10 still fail the test.
    Wealth all = wealth() - before;
    for (const RewardData& reward : Goods::rewards(item))
        if ((reward.type == REWARD_SUIT || reward.type == REWARD_SUIT_RANGE) && all.gems > 0)
            all.gems = promised(item).gems;
    return all;
}

/// What a purchase brings, and what the window says about it: kinds and numbers.
using Contents = std::map<std::string, int>;

// Builds the same keys that says() reads out of the window, so the two maps can be compared as
// they are. The grade is part of the key: three seeds of grade 2 give "seeds B" = 3.
Contents brings(int item) {
    const Player& player = Player::get();
    // Grade 1 is C, 2 is B, 3 is A and 4 is S. The grade has to be from 1 to 4.
    const auto letter = [](int grade) { return std::string(1, "CBAS"[grade - 1]); };
    Contents all;
    for (const RewardData& reward : Goods::rewards(item)) switch (reward.type) {
            case REWARD_COINS: all["coins"] += reward.count; break;
            case REWARD_GEMS: all["gems"] += reward.count; break;
            // The lowest seed of the range gives the letter, so the whole range has to share one
            // grade.
            case REWARD_SEED_RANGE:
                all["seeds " + letter(player.getSeedDataList().row(reward.seedMinId).grade())] += reward.count;
                break;
            case REWARD_DRESS_RANGE:
                // One piece for each reward row, whatever its count: two rows of grade A make
                // "pieces A" = 2.
                all["pieces " + letter(player.getDressDataList().row(reward.dressMinId).grade())] += 1;
                break;
            case REWARD_SUIT:
            // Set and not added, because the words for a suit carry no number and says() takes
            // them as 1.
            case REWARD_SUIT_RANGE: all["suits"] = 1; break;
            case REWARD_PEIYU_SEED: all["magic seeds"] += reward.count; break;
            case REWARD_PEIYU_TICKETS:
                all["tickets"] += reward.count;
                // Five tickets thus give "tickets" = 5 and "materials" = 10.
                all["materials"] += 2 * reward.count;  // the magic seeds among them
                break;
            // A new kind of reward needs a key here and a pattern in says(). Until then the packs
            // that hold it fail, instead of being compared without it.
            default: ADD_FAILURE() << "kind " << reward.type << " has no words here";
        }
    return all;
}

// Collects what the visible texts of a part promise, in either language. A later text of the same
// kind replaces the number of an earlier one, so what is told twice is not counted twice.
Contents says(Node* part) {
    static const std::pair<const char*, std::regex> words[] = {
        {"coins", std::regex("(\\d+)(?: coins|金币)")},
        {"gems", std::regex("(\\d+)(?: gems|颗钻石)")},
        {"seeds ", std::regex("(\\d+|a)(?: grade |颗)([CBAS])(?: seed|级种子)")},
        {"pieces ", std::regex("(\\d+)(?: grade |件)([CBAS])(?: piece|级服装)")},
        {"suits", std::regex("([Ss]uit\\b|套装|一整套)")},
        {"magic seeds", std::regex("(\\d+)(?: magic seeds|颗魔法种子)")},
        {"tickets", std::regex("(\\d+)(?: tickets|张培育券)")},
        {"materials", std::regex("(?:materials for )?(\\d+)(?: seeds$|份培育材料)")},
    };
    Contents all;
    part->eachFromTop([&](Node* node) {
        const auto* text = dynamic_cast<Text*>(node);
        if (!text || !text->seen()) return;
        std::smatch found;
        // Each pattern is tried on each text, so one sentence may name several kinds. A second
        // group is the grade: "3 grade A seeds" gives "seeds A" = 3. Where the first group is no
        // number, as with "a" or "Suit", atoi gives 0, which is raised to 1.
        for (const auto& [kind, pattern] : words)
            if (std::regex_search(text->text(), found, pattern))
                all[kind + (found.size() > 2 ? found[2].str() : "")] = std::max(1, std::atoi(found[1].str().c_str()));
        // Figures stand beside a picture.
        const std::string figure = text->text().substr(text->text().starts_with("x"));
        // stoi throws on a text that doesn't begin with a number, so it is called just for the
        // nodes whose names mark a figure.
        if (text->name() == "Text_coins") all["coins"] = std::stoi(figure);
        if (text->name() == "Text_gems" || text->name() == "Text_count") all["gems"] = std::stoi(figure);
    });
    return all;
}

// What follows the press: a report from inside the purchase call, one from the host afterwards, a
// refusal, two reports for one press, or silence until the window has gone. The trace shows them
// as 0 to 4 in this order.
enum class Answer { atOnce, late, refused, twice, never };

class ShopTest : public GameTest, public testing::WithParamInterface<Sale> {
  protected:
    ShopTest() {
        // The host has to be in place before enterGame(), so that it answers what the game asks on
        // entering.
        HostCalls::use(host);
        HostReports::listen();
        host->answer("canPayEstimate", "true");
        enterGame();
    }
    // Without this the host of this test would stay in use after it.
    ~ShopTest() override { HostCalls::use(nullptr); }

    /// Nothing bought before, and no garment that would be traded for money.
    static void forgetPurchases() {
        const Store::Together together;
        // True means that the gift for a first purchase is spent, so it can't come on top of the
        // goods that are counted.
        Store::setBool(DataSave_XinRenTeHuiState, true);
        // The same item is bought in round after round, so no order or delivery of the round
        // before may be left in the books.
        for (const char* book : {OrderedItems, DeliveredItemIds}) Store::setText(book, "");
        for (const char* bought :
             {DataSave_YiYuanBuyState, DataSave_SanYuanBuyState, DataSave_WuYi2021ShiZiHaveBuy,
              DataSave_DW2021BiYeHaveBuy, DataSave_XueZheShaoNvHaveBuy, DataSave_ShiYi2021MuGuangHaveBuy,
              DataSave_ShiYi2021LuckyHaveBuy, DataSave_SD2021NewDressHaveBuy})
            Store::setBool(bought, false);
        Player& player = Player::get();
        for (const auto& [id, garment] : player.getDressDataList().rows())
            if (player.getDressHaveGet(id)) player.setDressHaveGet(id, false);
        player.setSuitCompleteArr({});
        player.setFlowPass_21_3ZhengGetState(0);
        player.setChunJie2021TeHuiStateArr({0, 0});
        EventCenterMgr::get().setShiYi2021TianMiCardNum(0);
    }
    /// The suit shop opens on the first page whose suit is missing.
    static void completeSuitsBefore(int page) {
        const Store::Together together;
        Player& player = Player::get();
        // For page 3 the suits of rows 1 and 2 are completed, for page 1 none. The ids of the rows
        // have to run from 1 without a gap.
        for (int row = 1; row < page; ++row) {
            const int suit = player.getClothShopDataList().getClothShopDataByID(row)->suitId;
            for (int garment : player.getSuitDataList().getSuitDataByID(suit)->dressIds)
                player.setDressHaveGet(garment, true);
        }
    }
    /// Also where it would have to be scrolled to.
    static void press(Widget* button) {
        // The events go straight to the button and not through the Director, so it needn't be on
        // the screen. Start and point are the same, which makes this a tap and not a drag.
        Touch finger;
        finger.start = finger.point = button->worldBounds().middle();
        button->onTouchEvent(TouchPhase::began, finger);
        button->onTouchEvent(TouchPhase::ended, finger);
    }
    static void report(int item) {
        const PurchaseItemData* row = Player::get().getPurchaseItemDataList().getPurchaseItemDataByID(item);
        HostCallbacks::call("purchaseItemComplete", {0, row->getPurchaseItemIdStr(Edition::versionType)});
    }
    static Node* openPartOf(const Sale& sale) {
        // This comes before the opening, because the suit shop chooses its page as it opens.
        if (sale.window == W::SD2021ClothShopForm) completeSuitsBefore(sale.argument);
        Form* window = UIFactory::open(sale.window, {sale.argument});
        run(1);
        // Null when the window didn't open or has no such part; the tests assert on it.
        Node* part = window ? window->descendant(sale.part) : nullptr;
        if (part && sale.opener) press(window->find<Widget>(sale.opener));
        return part;
    }
    void buy(const Sale& sale, Answer answer) {
        // For "twice" the host keeps silent too, because both reports are made by hand below.
        host->answer("purchaseItem", answer == Answer::late ? "paid" : answer == Answer::refused ? "refused" : "never");
        // This report arrives before press() has returned, while the window is still busy with the
        // click. The answer keeps a reference to the sale and stays with the host after buy()
        // ends, so the sale has to live on, as a test's parameter does.
        if (answer == Answer::atOnce)
            host->answer("purchaseItem", [&sale](const StandInHost::Arguments&) -> HostValue {
                report(sale.item);
                return {};
            });
        Node* part = openPartOf(sale);
        ASSERT_NE(part, nullptr);
        auto* button = part->find<Button>(sale.window == W::SD2021ClothShopForm ? "Btn_Buy" : "Btn_buy");
        ASSERT_NE(button, nullptr);
        press(button);
        // Both reports belong to one press, so the second one must bring nothing.
        if (answer == Answer::twice)
            for (int i = 0; i < 2; ++i) report(sale.item);
        // Without an answer 31 seconds pass before anybody tries to leave the window.
        run(answer == Answer::never ? 31 : 1);
    }
    /// Whatever is open can be left with the back key.
    static void leave(WINDOW_ID window) {
        // The reward box may lie over the window, so the key is pressed until both are gone. After
        // twelve rounds it gives up, and a window that can't be left fails below instead of
        // looping for ever.
        for (int i = 0; i < 12 && (UIManager::findForm(window) || UIManager::findForm(W::TipRewardForm)); ++i) {
            back();
            run(2.5f);
        }
        EXPECT_EQ(UIManager::findForm(window), nullptr);
    }
    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
};

// Three editions and five answers make fifteen rounds for each sale. The gain is checked twice:
// while the window is open, and again after it was left, which shows both a report that came too
// late and goods that came a second time.
TEST_P(ShopTest, TheGoodsComeExactlyOnce) {
    const Sale& sale = GetParam();
    for (int edition : {Edition::kGooglePlay, Edition::kDrelkNormal, Edition::kDrelkIos}) {
        Edition::versionType = edition;
        for (Answer answer : {Answer::atOnce, Answer::late, Answer::refused, Answer::twice, Answer::never}) {
            SCOPED_TRACE("edition " + std::to_string(edition) + ", answer " + std::to_string(static_cast<int>(answer)));
            forgetPurchases();
            const Wealth before = wealth();
            buy(sale, answer);
            const bool paid = answer != Answer::refused && answer != Answer::never;
            EXPECT_EQ(gained(sale.item, before), paid ? promised(sale.item) : Wealth{});
            leave(sale.window);
            if (answer == Answer::never) report(sale.item);  // after all, when the window has gone
            run(1);
            EXPECT_EQ(gained(sale.item, before), answer == Answer::refused ? Wealth{} : promised(sale.item));
            // A report made after the window had gone may have opened a reward box, which must not
            // lie over the next round.
            leave(W::TipRewardForm);
        }
    }
}

/// In words or in figures, with the price of before crossed out where it was higher; and no price once it can't be
/// bought again.
TEST_P(ShopTest, ItsWindowSaysWhatItBringsAndForHowMuch) {
    const Sale& sale = GetParam();
    const auto* price =
        Player::get().getPurchaseItemPriceDataList().getPurchaseItemPriceDataByPurchaseItemID(sale.item);
    for (int edition = Edition::kGooglePlay; edition <= Edition::kAppStore; ++edition) {
        Edition::versionType = edition;
        // Odd editions are shown in Chinese and even ones in English, so says() meets both kinds
        // of wording. The last line of the test puts Chinese back for those that follow.
        Edition::chinese = edition % 2;
        SCOPED_TRACE("edition " + std::to_string(edition));
        forgetPurchases();
        Node* part = openPartOf(sale);
        ASSERT_NE(part, nullptr);
        if (const Contents goods = brings(sale.item); !goods.empty()) {
            EXPECT_EQ(says(part), goods);
        }

        bool crossedOut = false, priced = false;
        // Used before and after the purchase, so both flags are cleared first.
        const auto look = [&] {
            crossedOut = priced = false;
            part->eachFromTop([&](Node* node) {
                if (!node->seen()) return;
                crossedOut |= node->name() == "Text_money_Old";
                // A label counts as a price only if it has a digit; a mere word in its place does
                // not.
                priced |= node->name() == "Text_money" &&
                          static_cast<Text*>(node)->text().find_first_of("0123456789") != std::string::npos;
            });
        };
        look();
        EXPECT_TRUE(priced);
        const bool reduced = price->getPurchaseItemOldPrice(edition) > price->getPurchaseItemPrice(edition);
        // The store's own words, if a test before has asked for them, name no earlier price.
        EXPECT_TRUE(crossedOut == reduced || (Edition::isStore() && TovSDK::get().isHaveGetGooglePrice()));
        // The order is completed here without the window's button, so the open window has to
        // notice by itself that the item is bought.
        Orders::place(sale.item);
        Orders::onPruchseLouDanCall();
        run(0.5f);
        look();
        // What can be bought again may keep its price.
        EXPECT_FALSE(priced && (Goods::isBought(sale.item) || Goods::isSoldOnce(sale.item)));
        leave(sale.window);
    }
    Edition::chinese = true;
}
// This gives names such as "ShopForm1011". GoogleTest wants each name only once.
INSTANTIATE_TEST_SUITE_P(Sales, ShopTest, testing::ValuesIn(sales()), [](const auto& info) {
    return std::string(windowName(info.param.window)) + std::to_string(info.param.item);
});

// A new row in the purchase table fails here until it is named above, comes in through one of the
// three other tables, or is listed as an exception.
TEST(ShopTables, EverythingThatIsSoldIsTried) {
    std::set<int> tried{1013, 1014,         // not for sale
                        1018, 1038, 1039};  // the red packet and the blind boxes: see tests/play
    for (const Sale& sale : sales()) tried.insert(sale.item);
    const PurchaseItemDataList items(ConfigDataCenter::get().PurchaseItemConfig());
    for (const auto& [id, item] : items.rows()) EXPECT_TRUE(tried.contains(id)) << "who sells " << id << "?";
}

// --- the offers that renew, and the gift for a first purchase ---

class ShopVisitTest : public GameTest {
  protected:
    ShopVisitTest() {
        HostCalls::use(host);
        HostReports::listen();
        for (const char* method : {"isIncludeAd", "canPlayRewardAd", "canPlayVideo"}) host->answer(method, "true");
        enterGame();
    }
    ~ShopVisitTest() override { HostCalls::use(nullptr); }

    // The clock is set first, since the countdowns are worked out from it when the shop opens. The
    // day is fixed, so visits differ only in their time.
    static Form* openAt(int hour, int minute, int second) {
        Clock::set({2021, 5, 2, hour, minute, second});
        return UIFactory::open(W::ShopForm, {static_cast<int>(EUIShopType::seeds)});
    }
    static void leave(Form* shop) {
        shop->close();
        run(0.5f);
    }
    static std::string left(Form* shop, const char* offer) {
        return shop->descendant(offer)->find<Text>("Text_time")->text();
    }
    static bool open(Form* shop, const char* offer) {
        return shop->descendant(offer)->find<Widget>("Image_offer")->enabled();
    }
    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
};
constexpr char seedOffer[] = "Node_cheepSeed", gemOffer[] = "Node_videoZsh", toolOffer[] = "Node_videoTool";

TEST_F(ShopVisitTest, WhatIsTakenComesBackByTheClock) {
    // The countdowns run to round times of the clock: from 10:07:30 they end at 10:30, 10:10 and
    // 10:15.
    Form* shop = openAt(10, 7, 30);
    EXPECT_EQ(left(shop, seedOffer), "00:22:30");
    EXPECT_EQ(left(shop, gemOffer), "00:02:30");
    EXPECT_EQ(left(shop, toolOffer), "00:07:30");
    // Setting the flag stands for taking the offer.
    Store::setBool(DataSave_ShopVideoZshGetState, true);
    leave(shop);

    // One second is left until 10:10.
    shop = openAt(10, 9, 59);
    EXPECT_FALSE(open(shop, gemOffer));
    leave(shop);
    shop = openAt(10, 25, 0);
    EXPECT_TRUE(open(shop, gemOffer)) << "its countdown has ended while the shop was closed";
    Store::setBool(DataSave_ShopVideoZshGetState, true);
    leave(shop);
    shop = openAt(10, 25, 0);
    EXPECT_EQ(left(shop, gemOffer), "00:05:00");
    // From 10:25:00 the countdown runs to 10:30. After 299 seconds one is left, and the next three
    // go past the end.
    run(299);
    EXPECT_FALSE(open(shop, gemOffer));
    run(3);
    EXPECT_TRUE(open(shop, gemOffer));
    Store::setBool(DataSave_ShopVideoZshGetState, true);
    // The clock jumps with no frames in between, so the shop has to go by the time and not by the
    // frames it has counted.
    Clock::move(601);  // the phone slept with the shop open
    run(1);
    EXPECT_TRUE(open(shop, gemOffer));
    for (const char* taken :
         {DataSave_ShopVideoZshGetState, DataSave_ShopVideoToolGetState, DataSave_ShopCheepSeedGetState})
        Store::setBool(taken, true);
    leave(shop);

    shop = openAt(11, 2, 0);
    for (const char* offer : {seedOffer, gemOffer, toolOffer}) EXPECT_TRUE(open(shop, offer)) << offer;
    leave(shop);
}

TEST_F(ShopVisitTest, DamagedOffersAreMadeAnew) {
    // A first visit stores proper offers, which are then damaged in several ways.
    leave(openAt(10, 0, 5));
    Store::setBool(DataSave_ShopCheepSeedGetState, true);
    for (const char* time : {"", "0", "2021", "rubbish:10", "2021:5:1:9:59:59"}) {
        Store::setText(DataSave_ShopVideoSeedRefreshTime, time);
        Store::setInt(DataSave_ShopCheepSeedId, 77);  // a seed that no longer exists
        Form* shop = openAt(10, 1, 0);
        EXPECT_TRUE(open(shop, seedOffer)) << time;
        // No seed has the id 77, so the shop must have chosen another one and stored it.
        EXPECT_NE(Player::get().getSeedDataList().getSeedDataByID(Store::getInt(DataSave_ShopCheepSeedId)), nullptr);
        leave(shop);
    }
}

TEST_F(ShopVisitTest, AFirstPurchaseBringsASuitOnce) {
    // In edition 2 item 1001 brings the gift from an amount of 6 on, so 5.99 is not enough. In the
    // other editions here, and for item 1015, it is due even at 0.
    const struct {
        int edition, item;
        const char* paid;
        bool due;
    } cases[] = {{1, 1001, "0", true}, {2, 1001, "5.99", false}, {2, 1001, "6", true},
                 {5, 1001, "0", true}, {6, 1001, "0", true},     {2, 1015, "0", true}};
    Player& player = Player::get();
    for (const auto& one : cases) {
        SCOPED_TRACE(std::to_string(one.edition) + ", " + one.paid);
        Edition::versionType = one.edition;
        host->answer("getPayAmount", one.paid);
        Store::setBool(DataSave_XinRenTeHuiState, false);
        player.setDressHaveGet(14801, false);
        Goods::deliver(one.item, OrderReport::purchase);
        EXPECT_EQ(player.getDressHaveGet(14801), one.due);
        // The garment is taken away again, so that a second gift would show.
        player.setDressHaveGet(14801, false);
        Goods::deliver(one.item, OrderReport::purchase);
        EXPECT_FALSE(one.due && player.getDressHaveGet(14801)) << "a second one";
    }
}

TEST_F(ShopVisitTest, AStoreMayAddThePaymentUpWhileSheLooksAtTheGoods) {
    Goods::deliver(1001, OrderReport::purchase);
    EXPECT_FALSE(Player::get().getDressHaveGet(14801));
    // The amount reaches 6 only after the delivery, so it has to be asked for again by the time
    // she has gone back from the goods.
    host->answer("getPayAmount", "6");
    run(1);
    back();
    run(1);
    EXPECT_TRUE(Player::get().getDressHaveGet(14801));
}

TEST_F(ShopVisitTest, WhatASlowCodeBringsIsSoldNoMore) {
    Orders::exchange("SPRING");
    Form* window = UIFactory::open(W::WuYiPurchse2021Form);
    EXPECT_TRUE(window->descendant("Btn_buy")->visible());
    // 1024 is the item this window sells. The button must go at once, as no frame runs before the
    // check.
    Orders::onExchangeSucCall(1024);
    EXPECT_FALSE(window->descendant("Btn_buy")->visible());
}

TEST_F(ShopVisitTest, NoWindowPromisesWhatALateOrderHasBrought) {
    Edition::versionType = Edition::kGooglePlay;  // any purchase removes the ads and brings the first suit
    for (const char* method : {"canPayEstimate", "canShowRemoveAd"}) host->answer(method, "true");
    const struct {
        W window;
        int argument;
        const char* promise;
    } cases[] = {{W::ShopForm, gems, "Node_Tip_AD"},
                 {W::ShopForm, packs, "Btn_xinshou"},
                 {W::GameOpenLiBaoForm, 0, "Tag_RemoveAd"},
                 {W::NewAddOpenLiBaoForm, 1, "Btn_go"}};
    for (const auto& one : cases) {
        SCOPED_TRACE(one.promise);
        // The order completed in the round before has used up both promises, so each round makes
        // them anew.
        Player::get().setHaveBuyNoAD(false);
        Store::setBool(DataSave_XinRenTeHuiState, false);
        Orders::place(1002);
        // The window is looked up each time, because it may have closed itself meanwhile. No
        // window counts as no promise.
        const auto promised = [&] {
            const Form* window = UIManager::findForm(one.window);
            const Node* node = window ? window->descendant(one.promise) : nullptr;
            return node && node->seen();
        };
        Form* window = UIFactory::open(one.window, {one.argument});
        run(0.5f);
        EXPECT_TRUE(promised());
        Orders::onPruchseLouDanCall();
        run(0.5f);
        EXPECT_FALSE(promised());
        if (UIManager::findForm(one.window)) leave(window);
    }
    EXPECT_EQ(UIFactory::open(W::NewAddOpenLiBaoForm, {1}), nullptr);
}

// One item stands for two passes, and the open window decides: with the earlier pass's window open
// the purchase goes there, and once it is closed the same item buys the later one.
TEST_F(ShopVisitTest, AnEarlierPassIsBoughtInItsOwnWindow) {
    const Player& player = Player::get();
    Form* summer = UIFactory::open(W::FlowPass_21_2Form);
    Goods::deliver(1015, OrderReport::purchase);
    EXPECT_EQ(Store::getText(DataSave_FlowPass_21_2Data), "0:0:1");
    EXPECT_EQ(player.getFlowPass_21_3ZhengGetState(), 0);
    leave(summer);
    Goods::deliver(1015, OrderReport::purchase);
    EXPECT_EQ(player.getFlowPass_21_3ZhengGetState(), 1);
}

}  // namespace
