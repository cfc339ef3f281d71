// How tables read their rows, and what they answer. The rows of the game itself are checked in GameRowsTest.
#include <gtest/gtest.h>
#include <rapidjson/document.h>

#include <algorithm>
#include <set>

#include "base/Log.h"
#include "data/GameTables.h"

namespace {

using Ids = std::vector<int>;

/// A file's rows, written in the test.
class Rows {
  public:
    explicit Rows(const char* json, const char* key = "id") : key_(key) { root_.Parse(json); }
    // The source points into this object. A Rows written as a constructor argument is gone at the
    // end of that statement, so a table must be done with its rows when its constructor returns.
    operator TableSource() const { return {&root_, "test.json", key_}; }

  private:
    rapidjson::Document root_;
    const char* key_;
};

class TablesTest : public testing::Test {
  protected:
    // Edition's values are static and outlast a test, so they are put back here whatever the test
    // has set.
    ~TablesTest() override { Edition::chinese = true, Edition::versionType = Edition::kDrelkNormal; }
};

// Of the four rows two share id 5, and {} reads as id 0. count() takes all 4, rows() keeps the 3
// different ids, and for 5 the price of the first row, 1, holds against the later 3.
TEST_F(TablesTest, FirstRowOfAKeyStaysAndAllCount) {
    const YaoShuiDataList table(Rows(R"([{"id":5,"price":1},{"id":3,"price":2},{"id":5,"price":3},{}])"));
    EXPECT_EQ(table.count(), 4);
    EXPECT_EQ(table.rows().size(), 3u);
    EXPECT_EQ(table.getYaoShuiDataByID(5)->price, 1);
    EXPECT_EQ(table.getYaoShuiDataByID(0)->iconRes, "");
    EXPECT_EQ(table.getYaoShuiDataByID(4), nullptr);
    EXPECT_EQ(table.row(4).price, 0);
}

TEST_F(TablesTest, NoRowsWithoutAnArray) {
    // The last text lacks its closing bracket, so it fails to parse and has to count as no rows,
    // not as the one row before the break.
    for (const char* json : {"{}", "[]", "null", "[{\"id\":1}"}) {
        const LevelDataList table(Rows(json, "level"));
        EXPECT_EQ(table.getLvCount(), 0) << json;
        EXPECT_EQ(table.getFameUnlockLv(1), -1) << json;
    }
    // This table counts one less than its rows: two rows give 1 in PassTracksMayBeEmpty, so none
    // give -1.
    EXPECT_EQ(TongXingDataList(TableSource{}).getLvCount(), -1);
}

TEST_F(TablesTest, AbsurdIdsAndRangesAreRefused) {
    const int before = eng::warningCount();
    const YaoShuiDataList table(Rows(R"([{"id":2147483647},{"id":-5},{"id":1001}])"));
    EXPECT_EQ(table.count(), 1);
    // Four refusals make the four warnings: the two ids above, this range of over two billion ids,
    // and the object in place of an array below.
    EXPECT_TRUE(idsBetween(1001, 2147483647).empty());
    EXPECT_EQ(YaoShuiDataList(Rows("{}")).count(), 0);
    EXPECT_EQ(eng::warningCount(), before + 4);
}

// Six faults make the six warnings: a price and a name of the wrong type, two lists that are too
// short, a list without brackets, and 12 in place of a row. The row 1001 can still be found, and a
// short list keeps what it has: [15,20] becomes 15, 20, 0, 0.
TEST_F(TablesTest, DamagedCellsReadAsTheirDefaultAndAreReported) {
    const int before = eng::warningCount();
    const SeedDataList table(Rows(R"([{"id":1001,"price":"40","name_cn":7,"growTime":"[15,20]","picRevisePos":"[1]",
                                       "rewardCoins":"15,20"}, 12])"));
    const SeedData* seed = table.getSeedDataByID(1001);
    EXPECT_EQ(seed->price, 0);
    EXPECT_EQ(seed->getSeedName(), "");
    EXPECT_EQ(seed->growTime, (std::array{15, 20, 0, 0}));
    EXPECT_EQ(seed->rewardCoins, (std::array{0, 0, 0, 0}));
    EXPECT_EQ(eng::warningCount(), before + 6);
}

TEST_F(TablesTest, TextsAndPicturesFollowTheLanguage) {
    const SuitDataList suits(Rows(R"([{"id":1001,"nameCN":"玫瑰套装","nameEN":"Rose"}])"));
    const LiBaoDataList packs(Rows(R"([{"id":1,"titlePicRes2":"a.png","iconRes":"b.png"}])"));
    EXPECT_EQ(suits.getSuitDataByID(1001)->getSuitName(), "玫瑰套装");
    EXPECT_EQ(packs.getLiBaoDataByID(1)->getTitlePicRes2(), "res/pic/form/libao/cn/a.png");
    // The switch comes after the tables were read, so the getters have to look at the language
    // when they are called.
    Edition::chinese = false;
    EXPECT_EQ(suits.getSuitDataByID(1001)->getSuitName(), "Rose");
    EXPECT_EQ(packs.getLiBaoDataByID(1)->getTitlePicRes2(), "res/pic/form/libao/a.png");
    EXPECT_EQ(packs.getLiBaoDataByID(1)->getIconRes(), "res/pic/form/libao/b.png");
}

TEST_F(TablesTest, CoinCallsAreHarderInTwoEditions) {
    for (int edition = 1; edition <= 6; ++edition) {
        Edition::versionType = edition;
        // The table is read anew once the edition is set. In editions 3 and 4 a rate of 70 becomes
        // 50 while 60 stays 60, so 50 is not simply a ceiling.
        const SeedDataList table(Rows(R"([{"id":1,"callCoinsRate":70},{"id":2,"callCoinsRate":60}])"));
        EXPECT_EQ(table.getSeedDataByID(1)->callCoinsRate, edition == 3 || edition == 4 ? 50 : 70);
        EXPECT_EQ(table.getSeedDataByID(2)->callCoinsRate, 60);
    }
}

TEST_F(TablesTest, GarmentsOfTwoFilesAreListedByGrade) {
    DressDataList table(Rows(R"([{"id":10101,"fame":1,"slotName":"q24,q19","slotRes":"a.png,b.png","themeStyle":"1,3"},
                                 {"id":10201,"fame":10},{"id":10301,"fame":7}])"));
    // Id 10101 comes again with grade 2. The lookup by id keeps the first row, but the grade lists
    // take both, so it stands under grade 1 and under grade 2.
    table.addSecondDressData(Rows(R"([{"id":10401,"fame":2},{"id":10402,"fame":1},{"id":10101,"fame":2}])"));
    EXPECT_EQ(table.getDressDataByID(10101)->slotRes,
              (std::vector<std::string>{"res/pic/dress/dressPic/a.png", "res/pic/dress/dressPic/b.png"}));
    EXPECT_EQ(table.getDressDataByID(10101)->getThemeStyle(), (Ids{1, 3}));
    EXPECT_EQ(table.getFameDressIds(1), (Ids{10101, 10402}));
    // Grades go upwards and keep the order of reading within one: 10101 and 10402, then 10401 and
    // 10101, then 10201. Grade 7 lists nothing, so 10301 is left out here as well.
    EXPECT_EQ(table.getBtweenFameDressIds(1, 10), (Ids{10101, 10402, 10401, 10101, 10201}));
    EXPECT_EQ(table.getFameDressIds(7), Ids{});
    EXPECT_EQ(table.getBtweenFameDressIds(3, 2), Ids{});
}

TEST_F(TablesTest, DrawsAreDistinctAndNeverExcludedWhileOthersAreLeft) {
    // When fewer ids are left than asked for, chance plays no part: they are taken in order and
    // begun again, so 3 of {1,2} give 1, 2, 1. An exclusion that leaves nothing is dropped, which
    // is why 1 of {1,2} with both excluded still gives 1.
    const struct {
        int count;
        Ids candidates, excluded, expected;
    } fixed[] = {{3, {1, 2}, {}, {1, 2, 1}}, {1, {1, 2}, {1, 2}, {1}}, {2, {1, 2}, {1}, {2, 2}},
                 {0, {1, 2}, {}, {}},        {2, {}, {}, {}},          {3, {4, 4, 4}, {}, {4, 4, 4}}};
    for (const auto& c : fixed) EXPECT_EQ(drawIds(c.count, c.candidates, c.excluded), c.expected);

    std::set<Ids> seen;
    // Exactly as many are left as are asked for, 1 and 3, and now their order is random; a hundred
    // draws let both orders turn up.
    for (int i = 0; i < 100; ++i) seen.insert(drawIds(2, {1, 2, 3}, {2}));
    EXPECT_EQ(seen, (std::set<Ids>{{1, 3}, {3, 1}}));
    EXPECT_EQ(drawId({}), 0);
}

// The kind decides what the numbers mean. For coins the first is the count and the 7 is ignored, a
// seed's single number is its id and leaves the count at 0, and a suit of grades has lowest,
// highest and count. Text without brackets or an unknown kind ends with a count of 0.
TEST_F(TablesTest, RewardsTakeTheirParametersByKind) {
    EXPECT_EQ(RewardData(REWARD_COINS, "[50,7]").count, 50);
    const RewardData seed(REWARD_SEED, "[1005]");
    EXPECT_EQ(seed.seedId, 1005);
    EXPECT_EQ(seed.count, 0);
    const RewardData suits(REWARD_SUIT_OF_GRADES, "[2,4,1]");
    EXPECT_EQ(suits.fame, 2);
    EXPECT_EQ(suits.fameMax, 4);
    EXPECT_EQ(suits.count, 1);
    for (const auto& damaged : {RewardData(REWARD_GEMS, "5"), RewardData(0, "[5]"), RewardData(99, "[5]")}) {
        EXPECT_EQ(damaged.count, 0);
    }
}

TEST_F(TablesTest, RewardListsPairKindsWithParameters) {
    RewardDataList list("[1,2,7]", "[[6000],[200],[12701,13609,1]]");
    ASSERT_EQ(list.count(), 3);
    EXPECT_EQ(list.getRewardDataByTag(2)->dressMaxId, 13609);
    EXPECT_EQ(list.getRewardDataByTag(3), nullptr);
    EXPECT_EQ(list.getRewardDataByTag(-1), nullptr);
    list.setIsShopLiBao(true);
    EXPECT_TRUE(std::all_of(list.begin(), list.end(), [](const RewardData& r) { return r.isShopLiBao; }));
    // Lists of unequal length are cut to the shorter one, whichever of the two it is.
    EXPECT_EQ(RewardDataList("[1,2]", "[[1],[2],[3]]").count(), 2);
    EXPECT_EQ(RewardDataList("[1,2,3]", "[[1]]").count(), 1);
    EXPECT_EQ(RewardDataList("", "[[1]]").count(), 0);
}

TEST_F(TablesTest, RandomRewardsAlwaysEnd) {
    const RewardData seeds(REWARD_SEED_RANGE, "[1019,1026,1]");
    // Seven of the eight seeds are excluded, so 1026 must come. With all eight excluded the answer
    // is 0, unlike drawIds, which falls back on excluded ids. A range written backwards gives 0
    // too.
    EXPECT_EQ(seeds.getSeedRewardSeedId({1019, 1020, 1021, 1022, 1023, 1024, 1025}), 1026);
    EXPECT_EQ(seeds.getSeedRewardSeedId(idsBetween(1019, 1026)), 0);
    EXPECT_EQ(RewardData(REWARD_SEED_RANGE, "[1026,1019,1]").getSeedRewardSeedId({}), 0);
    EXPECT_EQ(RewardData(REWARD_PASS_DRESS, "[7,1]").getTongXingFameDressRewardDressId({}), 0);

    std::set<int> garments;
    for (int i = 0; i < 500; ++i) {
        garments.insert(RewardData(REWARD_DRESS_RANGE, "[12701,12809,1]").getDressRewardDressId({12701}));
    }
    // The range spans 109 numbers but only 17 may turn up, so numbers that are no garment have to
    // be skipped.
    EXPECT_EQ(garments.size(), 17u);  // two suits but for the one that is excluded
    EXPECT_EQ(*garments.begin(), 12702);
    EXPECT_EQ(*garments.rbegin(), 12809);
}

TEST_F(TablesTest, ProductIdsLeadToTheirItem) {
    const PurchaseItemDataList items(Rows(R"([{"purchaseId":1001,"itemId_Gp":"gems","itemId_Drelk_Normal":0},
        {"purchaseId":1002,"itemId_Drelk_Normal":1002}])",
                                          "purchaseId"));
    EXPECT_EQ(items.getPurchaseItemDataByVersionItemId(1, "gems")->purchaseId, 1001);
    EXPECT_EQ(items.getPurchaseItemDataByVersionItemId(2, "1002")->purchaseId, 1002);
    EXPECT_EQ(items.getPurchaseItemDataByID(1001)->getPurchaseItemIdStr(2), "null");
    EXPECT_EQ(items.getPurchaseItemDataByID(1001)->getPurchaseItemIdStr(7), "null");
    // An item without an id in an edition answers "null", as 1001 does in edition 2. Searching for
    // that very text must not find it, or an unknown product would lead to the first such item.
    for (int edition = 0; edition <= 7; ++edition) {
        EXPECT_EQ(items.getPurchaseItemDataByVersionItemId(edition, "null"), nullptr);
        EXPECT_EQ(items.getPurchaseItemDataByVersionItemId(edition, ""), nullptr);
    }
}

TEST_F(TablesTest, PricesAreShownAsTheEditionWritesThem) {
    const PurchaseItemPriceDataList prices(
        Rows(R"([{"priceId":2005,"purchaseItemId":1010},{"priceId":2001,"purchaseItemId":1010,"pirce_Gp":599,
                  "pirce_Drelk_Normal":6}])",
             "priceId"));
    const PurchaseItemPriceData* price = prices.getPurchaseItemPriceDataByPurchaseItemID(1010);
    // Both rows belong to item 1010, and 2001 is expected although 2005 stands first in the file.
    ASSERT_EQ(price->priceId, 2001);
    // Edition 1 counts in hundredths, so 599 is 5.99, while edition 2 counts in whole units, so 6
    // is 6.0.
    EXPECT_EQ(price->getPurchaseItemPriceStr(1), "5.99");
    EXPECT_EQ(price->getPurchaseItemPriceStr(2), "6.0");
    EXPECT_EQ(price->getPurchaseItemPriceStr(0), "0.0");
    EXPECT_EQ(price->getPurchaseItemOldPriceStr(6), "0.00");
    EXPECT_EQ(price->getPurchaseItemPrice(8), 0);
}

TEST_F(TablesTest, TheSuitPackIsOfferedWhileThereAreSuits) {
    const LiBaoDataList packs(Rows(R"([{"id":1},{"id":2},{"id":3},{"id":4},{"id":5},{"id":6}])"));
    std::set<int> with, without;
    for (int i = 0; i < 200; ++i) {
        // The function passed in is asked for a suit, and its answer of 0 takes pack 5 out of the
        // draw. Pack 6 is not drawn in either case.
        with.insert(packs.getRandomLiBao([] { return 1001; })->id);
        without.insert(packs.getRandomLiBao([] { return 0; })->id);
    }
    EXPECT_EQ(with, (std::set<int>{1, 2, 3, 4, 5}));
    EXPECT_EQ(without, (std::set<int>{1, 2, 3, 4}));
    EXPECT_EQ(LiBaoDataList(Rows("[]")).getRandomLiBao([] { return 1; }), nullptr);
}

TEST_F(TablesTest, PassTracksMayBeEmpty) {
    const TongXingDataList pass(
        Rows(R"([{"id":1,"normalReward":"null","tongXingReward":"[1]","tongXingRewardPra":"[[5]]"},
                                         {"id":2}])"));
    EXPECT_EQ(pass.getLvCount(), 1);
    // The text "null" leaves this pointer empty, so it has to be tested before the rewards are
    // used.
    EXPECT_FALSE(pass.getTongXingDataByID(1)->normalRewardDataList);
    EXPECT_EQ(pass.getTongXingDataByID(1)->tongXingRewardDataList->getRewardDataByTag(0)->count, 5);
}

TEST_F(TablesTest, ReportsComeInPieces) {
    const UmTokenDataList tokens(
        Rows(R"([{"umId":1,"umToken_Drelk_Normal":"a,b,c","umToken_Drelk_TF_QV":"null"}])", "umId"));
    const UmTokenData* token = tokens.getUmTokenDataByID(1);
    // The column umToken_Drelk_Normal is read through a getter with TF in its name. Both "null"
    // and an absent column give an empty list.
    EXPECT_EQ(token->getMap_Drelk_TF_Normal(), (std::vector<std::string>{"a", "b", "c"}));
    EXPECT_TRUE(token->getMap_Drelk_TF_QV().empty());
    EXPECT_TRUE(token->getMap_Drelk_Ios().empty());
}

TEST_F(TablesTest, TitlesBeginAtTheirFirstLevel) {
    const LevelDataList levels(Rows(R"([{"level":1,"fame":1},{"level":10,"fame":2},{"level":20,"fame":2}])", "level"));
    // Title 2 has levels 10 and 20, and the first one counts. Title 3 has no row and gives -1,
    // while 0 and 4 give 1 without a row of their own.
    const int expected[] = {1, 1, 10, -1, 1};
    for (int title = 0; title <= 4; ++title) EXPECT_EQ(levels.getFameUnlockLv(title), expected[title]) << title;
}

}  // namespace
