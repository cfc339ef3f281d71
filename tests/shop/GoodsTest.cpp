// What a player gets for each purchase item, and the Christmas blind boxes.
#include "GameTest.h"
#include "data/GameTables.h"
#include "data/SaveKeys.h"
#include "player/EventCenterMgr.h"
#include "shop/BlindBox.h"
#include "shop/Goods.h"
#include "shop/NiuDanRewardTipForm.h"
#include "shop/Orders.h"

using eng::Store;

namespace {

// Weighs what a player owns before and after a delivery and compares the two. wealth() gathers the
// possessions into one value that can be compared whole, so goods that nobody expected show up as
// well as missing ones. Deliveries go straight through Goods::deliver or come in by the reports
// that Orders hears, while the tests of blind boxes and capsules look at prizes and popups too.
// Possessions pile up within a test unless it opens a new store, so the snapshot has to be taken
// anew right before each step that is measured.
class GoodsTest : public GameTest {
  protected:
    // Initialized after the base class and before the constructor body;
    // EachBlindBoxShowsItsOwnSeed subtracts it from the later count.
    const int seedsAtFirst = wealth().seeds;
    GoodsTest() { Store::setBool(DataSave_XinRenTeHuiState, true); }  // the gift for a first purchase came before

    struct Wealth {
        int gems, coins, seeds, garments, others;
        std::string breeding;
        bool operator==(const Wealth&) const = default;
    };
    static Wealth wealth() {
        const Player& player = Player::get();
        // The zeros hold the places of seeds and others, which are added up below. The two
        // breeding texts are joined by a slash and compared as text.
        Wealth sum{player.getPlayerZsh(),
                   player.getPlayerJb(),
                   0,
                   player.getNewDressNum(),
                   0,
                   Store::getText(DataSave_PeiYuTicketNum) + "/" + Store::getText(DataSave_PeiYuCaiLiaoNum)};
        for (const auto& [id, seed] : player.getSeedDataList().rows()) sum.seeds += player.getSeedNum(id);
        EventCenterMgr& events = EventCenterMgr::get();
        sum.others = player.getFlowPass_21_3ZhengGetState() + events.getShiYi2021TianMiCardNum() + RedGems().count;
        return sum;
    }
};

TEST_F(GoodsTest, EverythingSoldGivesSomethingEvenAfterACodeForIt) {
    const Player& player = Player::get();
    for (int edition = 1; edition <= 6; ++edition) {
        Edition::versionType = edition;
        for (const auto& [id, item] : player.getPurchaseItemDataList().rows()) {
            if (item.getPurchaseItemIdStr(edition) == "null" || id == 1013 || id == 1014)
                continue;  // no window sells these
            // The code goes first, so the late delivery meets a player who already has what the
            // code brought, and must still change something.
            for (const OrderReport by : {OrderReport::code, OrderReport::late}) {
                const Wealth before = wealth();
                Goods::deliver(id, by);
                EXPECT_FALSE(wealth() == before) << id << " in edition " << edition;
            }
        }
    }
}

// An order that a killed game left behind: whatever the store says of it first, the goods come then, and only then.
TEST_F(GoodsTest, EachReportBringsEverythingThatIsSold) {
    using Report = void (*)(int item);
    // Lambdas without captures turn into plain function pointers, which gives the three reports
    // one signature. The second drops the item, because that call names none and has to find the
    // order by itself.
    constexpr Report reports[] = {[](int item) { Orders::NotifyBuyItemResult(true, item); },
                                  [](int) { Orders::onPruchseLouDanCall(); }, Orders::onCheckPayCompleteCall};
    // A table of the test's own, so that the loop over its rows doesn't depend on what
    // EntityMgr::reload() does to the player's data.
    const PurchaseItemDataList items(ConfigDataCenter::get().PurchaseItemConfig());
    for (int edition : {Edition::kGooglePlay, Edition::kDrelkNormal, Edition::kDrelkIos})
        for (const auto& [id, item] : items.rows()) {
            Edition::versionType = edition;
            if (item.getPurchaseItemIdStr(edition) == "null") continue;
            for (const Report first : reports) {
                SCOPED_TRACE(std::to_string(id) + " in edition " + std::to_string(edition));
                // Each pairing of item and first report starts from a new store in memory, and the
                // reload makes the game read it. Without this, goods from the previous round would
                // blur the comparison.
                Store::open(":memory:");
                EntityMgr::get().reload();
                ASSERT_TRUE(Orders::place(id));
                // Taken after the order is placed, so that the report alone accounts for the
                // difference.
                const Wealth before = wealth();
                first(id);
                const Wealth after = wealth();
                EXPECT_FALSE(after == before);
                // Two rounds of three reports make six further calls, among them the kind that
                // came first. None may add anything, whichever order they come in.
                for (int i = 0; i < 2; ++i)
                    for (const Report other : reports) other(id);
                EXPECT_TRUE(wealth() == after);
            }
        }
}

// The game was killed after a payment, and its report has its turn while the next start still loads.
TEST_F(GoodsTest, WhatComesBeforeThereIsARoomIsToldThere) {
    const PurchaseItemDataList items(ConfigDataCenter::get().PurchaseItemConfig());
    for (const auto& [id, item] : items.rows()) {
        if (item.getPurchaseItemIdStr(2) == "null") continue;
        // Reported before enterGame(), so there is no room yet that could show a popup. What it
        // has to tell must wait, and is looked for once the room has run for a moment.
        Orders::NotifyBuyItemResult(true, id);
        const MainForm* room = enterGame();
        run(0.2f);
        EXPECT_TRUE(!room->layersEmpty() || Tell::toasting()) << id;
        // Leaves the room again, so that the next item is also reported without one.
        scenes().onStatusChanged(ESceneID::home);
        run(0.2f);
    }
}

/// Gems, packs and suits have tables that say what is shown, and name the item that is ordered for it.
TEST_F(GoodsTest, EachRowOfTheShopsBringsWhatItShows) {
    const Player& player = Player::get();
    const PurchaseItemDataList& items = player.getPurchaseItemDataList();
    for (const auto& [id, row] : player.getStroeDataList().rows()) {
        // The expected wealth is the present one plus what the row shows. Comparing all of it
        // fails on a surplus of another kind, too.
        Wealth more = wealth();
        more.gems += row.reward.count;
        Goods::deliver(items.idOfProduct(row.AndroidKey), OrderReport::late);
        EXPECT_TRUE(wealth() == more) << "gems " << id;
    }
    for (const auto& [id, row] : player.getClothShopDataList().rows()) {
        const SuitData& suit = *player.getSuitDataList().getSuitDataByID(row.suitId);
        Wealth more = wealth();
        // Counts every garment of the suit as new, so this holds only while the player owns none
        // of them before the delivery.
        more.garments += static_cast<int>(suit.dressIds.size());
        more.gems += Player::gemsForSuit(suit.fame);
        Goods::deliver(row.purchaseItemId(), OrderReport::late);
        EXPECT_TRUE(wealth() == more && player.isSuitPartAllGet(suit.id)) << "page " << id << " of the suit shop";
    }
    for (const auto& [id, row] : player.getLiBaoDataList().rows()) {
        const RewardDataList brought = Goods::rewards(items.idOfProduct(row.AndroidKey));
        // Only type and count are compared, in the order of the lists. With both ends given,
        // std::equal also fails when one list is longer.
        const auto same = [](const RewardData& a, const RewardData& b) {
            return a.type == b.type && a.count == b.count;
        };
        EXPECT_TRUE(
            std::equal(brought.begin(), brought.end(), row.rewardDataList.begin(), row.rewardDataList.end(), same))
            << "pack " << id;
    }
}

TEST_F(GoodsTest, GivesWhatWasPromised) {
    // One garment each of two suits is owned beforehand, so 1016 and 1017 have to complete a suit
    // that was begun.
    for (const int suit : {1059, 1060})
        Player::get().setDressHaveGet(Player::get().getSuitDataList().getSuitDataByID(suit)->dressIds[0], true);
    ASSERT_GT(Player::get().getShopLiBaoSuitRandId1(), 0);
    // The gems leave out those for a completed suit, which the loop adds. A suit of 0 means that
    // none is expected, and a null flag that isBought isn't checked.
    const struct {
        int edition, id, gems, coins, suit;
        const char* bought;
    } cases[] = {
        {2, 1001, 60, 0, 0, nullptr},
        {2, 1020, 10900, 0, 0, nullptr},
        {2, 1011, 30, 3000, 0, DataSave_YiYuanBuyState},
        {1, 1011, 60, 3000, 0, DataSave_YiYuanBuyState},
        {2, 1016, 550, 20000, 1059, nullptr},  // the garment that was owned is not sold
        {2, 1017, 200, 10000, 1060, nullptr},
        {2, 1018, 32, 0, 0, nullptr},
        {6, 1018, 72, 0, 0, nullptr},
        {2, 1023, 185, 0, 1064, nullptr},  // not the suit that was drawn for another pack
        {2, 1024, 550, 20000, 1068, DataSave_WuYi2021ShiZiHaveBuy},
        {2, 1040, 550, 20000, 1085, DataSave_SD2021NewDressHaveBuy},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.id);
        Edition::versionType = one.edition;
        const Wealth before = wealth();
        // 1011 is listed twice, for two editions. Clearing its flag makes the check below depend
        // on this delivery and not on the one before.
        if (one.bought) Store::setBool(one.bought, false);
        Goods::deliver(one.id, OrderReport::late);
        const SuitData* suit = Player::get().getSuitDataList().getSuitDataByID(one.suit);
        // For 1016 this is 550 plus the gems for the fame of suit 1059; for 1001 no suit is found,
        // and it stays at 60.
        EXPECT_EQ(wealth().gems - before.gems, one.gems + (suit ? Player::gemsForSuit(suit->fame) : 0));
        EXPECT_EQ(wealth().coins - before.coins, one.coins);
        EXPECT_TRUE(!one.suit || Player::get().isSuitPartAllGet(one.suit));
        EXPECT_TRUE(!one.bought || Goods::isBought(one.id));
    }
    EXPECT_EQ(Player::get().getPinTuSuiPianNum(), 24);  // 1016 fills the jigsaw as well

    Edition::versionType = 6;
    const int before = wealth().gems;
    // Delivered late, 1018 gave 72 gems in this same edition; by code it gives 40.
    Goods::deliver(1018, OrderReport::code);
    EXPECT_EQ(wealth().gems - before, 40);  // no packet was opened before, and codes are the same everywhere
}

TEST_F(GoodsTest, EachWardrobePackBringsASuitThatIsNew) {
    for (int i = 0; i < 2; ++i) {
        const int before = wealth().garments;
        Goods::deliver(1009, OrderReport::late);
        EXPECT_GT(wealth().garments, before);
    }
}

TEST_F(GoodsTest, BlindBoxesAreFollowedByTheirSuitsAndThenByTheRest) {
    enterGame();
    bool over = false;
    // The callback writes to a local variable, and must not run before both popups are closed:
    // first the prizes, then the suit that they completed.
    BlindBox::give({1}, [&] { over = true; });
    BlindBox::show();
    run(1);
    EXPECT_NE(UIManager::findForm(WINDOW_ID::SD2021MangHeRewardForm), nullptr);
    back();
    run(1);
    EXPECT_NE(UIManager::findForm(WINDOW_ID::TipSuitCompleteForm), nullptr);
    EXPECT_FALSE(over);
    back();
    run(1);
    EXPECT_TRUE(over);
}

TEST_F(GoodsTest, BlindBoxesTurnOwnedGarmentsIntoRedGems) {
    // Five red gems to start with. The two gifts below add 2 and then one for each garment of the
    // suit, so a suit of five would end at 12_1; the part after the underscore has to survive.
    Store::setText(DataSave_ClothShopBaoShiCountAndInfoHaveShow, "5_1");
    Player& player = Player::get();
    const auto& garments = player.getSuitDataList().getSuitDataByID(1040)->dressIds;  // prize 1
    player.setDressHaveGet(garments[0], true);
    player.setDressHaveGet(garments[1], true);
    EXPECT_EQ(BlindBox::give({1}).baoshi, 2);
    EXPECT_TRUE(player.isSuitPartAllGet(1040));
    EXPECT_EQ(player.getSuitCompleteArr(), std::vector<int>{1040});
    EXPECT_EQ(BlindBox::give({1}).baoshi, static_cast<int>(garments.size()));
    EXPECT_EQ(player.getSuitCompleteArr(), std::vector<int>{1040});  // its gems are paid once
    EXPECT_EQ(Store::getText(DataSave_ClothShopBaoShiCountAndInfoHaveShow), std::to_string(7 + garments.size()) + "_1");

    for (int i = 0; i < 50; ++i) {
        std::vector<int> drawn = BlindBox::getMangHeRewardIds(3);
        // std::unique drops only neighbours that are equal, so the ids are sorted first. Three
        // must remain of three drawn.
        std::sort(drawn.begin(), drawn.end());
        EXPECT_EQ(std::unique(drawn.begin(), drawn.end()) - drawn.begin(), 3);
    }
    const int prizes = player.getMangHeShopDataList().getAllMangHeCount();
    // Asking for more than there are yields each count once, not an endless search or a repeat.
    EXPECT_EQ(BlindBox::getMangHeRewardIds(prizes + 5).size(), static_cast<std::size_t>(prizes));
}

TEST_F(GoodsTest, EachBlindBoxShowsItsOwnSeed) {
    const Player& player = Player::get();
    std::vector<int> seedBoxes;
    for (const auto& [id, prize] : player.getMangHeShopDataList().rows())
        if (prize.rewardType == MangHeShopData::seeds) seedBoxes.push_back(id);
    ASSERT_GE(seedBoxes.size(), 2u);
    std::set<int> kinds;
    for (int i = 0; i < 10; ++i)
        for (const BlindBox::Prize& prize : BlindBox::give(seedBoxes).prizes) {
            // At least, not exactly: the same kind of seed can be drawn for several boxes and in
            // several rounds.
            EXPECT_GE(player.getSeedNum(prize.seed), prize.row.rewardDate);
            kinds.insert(prize.seed);
        }
    int shown = 0;
    // The set holds a kind once however often it was drawn, and its whole stock is added. The sum
    // matches the growth only if the drawn kinds stood at zero at first.
    for (int seed : kinds) shown += player.getSeedNum(seed);
    EXPECT_EQ(shown, wealth().seeds - seedsAtFirst) << "some came that no box showed";
}

TEST_F(GoodsTest, FiveCapsulesDontSpeakOfOneTrade) {
    enterGame();
    Player& player = Player::get();
    // With every garment owned, whichever one a capsule holds is a duplicate.
    for (const auto& [id, garment] : player.getDressDataList().rows()) player.setDressHaveGet(id, true);
    for (int capsules : {1, 5}) {
        NiuDanRewardTipForm* popup = nullptr;
        do {  // until there is a garment among them
            popup = eng::make<NiuDanRewardTipForm>();
            popup->setRewardCount(capsules);
        } while (popup->given().suits.empty());
        popup->showTip();
        EXPECT_EQ(popup->descendant("Node_haveGetSuit")->visible(), capsules == 1);
        popup->removeFromParent();
        run(0.1f);
    }
}

}  // namespace
