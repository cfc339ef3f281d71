// The check of the game's own tables: every file loads without a complaint, every id leads to its row in the other
// table, and the numbers that code relies on are as it expects them.
#include <gtest/gtest.h>
#include <rapidjson/document.h>

#include <filesystem>
#include <iterator>
#include <regex>
#include <set>
#include <sstream>
#include <tuple>

#include "base/Log.h"
#include "data/EventData.h"
#include "data/GameTables.h"
#include "data/JsonReader.h"
#include "data/MessageId.h"
#include "data/PurchaseId.h"
#include "store/Files.h"

namespace {

constexpr int kFirst = 1001;

// The tables are loaded once and shared by all tests, which only read them. SetUpTestSuite runs
// before the first test object is built, so each object can bind its reference t to tables that
// exist.
class GameRowsTest : public testing::Test {
  protected:
    static void SetUpTestSuite() {
        // Holds the count before loading at first and the difference afterwards, so complaints
        // from other tests in the same process do not matter.
        warnings_ = eng::warningCount();
        tables_ = new GameTables;
        events_ = new EventDataList(ConfigDataCenter::get().EventConfig());
        warnings_ = eng::warningCount() - warnings_;
    }
    static void TearDownTestSuite() {
        delete tables_;
        delete events_;
    }
    const GameTables& t = *tables_;

    template <class Table>
    static void withoutGaps(const Table& table, int first, const char* name) {
        const auto& rows = table.rows();
        // The lines below read the first and the last row, which an empty map does not have.
        ASSERT_FALSE(rows.empty()) << name;
        EXPECT_EQ(static_cast<int>(rows.size()), table.count()) << name << " repeats an id";
        EXPECT_EQ(rows.begin()->first, first) << name;
        EXPECT_EQ(rows.rbegin()->first, first + table.count() - 1) << name;
    }

    void inBothLanguages(const LangText& text, const std::string& where) const {
        EXPECT_FALSE(text.cn.empty()) << where;
        EXPECT_FALSE(text.en.empty()) << where;
    }

    /// Everything that a reward names must exist, and there must be something to give.
    void valid(const RewardData& reward, const std::string& where) const {
        // Failures inside the small helpers below would otherwise not tell which row they came
        // from.
        SCOPED_TRACE(where + ", kind " + std::to_string(reward.type));
        EXPECT_GE(reward.count, 1);
        const auto seed = [&](int id) { EXPECT_TRUE(t.seeds.find(id)) << id; };
        const auto dress = [&](int id) { EXPECT_TRUE(t.dresses.find(id)) << id; };
        const auto suit = [&](int id) { EXPECT_TRUE(t.suits.find(id)) << id; };
        switch (reward.type) {
            case REWARD_SEED: seed(reward.seedId); break;
            case REWARD_SEED_RANGE:
                EXPECT_LE(reward.seedMinId, reward.seedMaxId);
                // Each seed of the range is looked up, as any of them may be drawn.
                for (int id = reward.seedMinId; id <= reward.seedMaxId; ++id) seed(id);
                break;
            case REWARD_DRESS: dress(reward.dressId); break;
            // Only the ends are looked up. Garment ids jump from one suit to the next, as from
            // 10109 to 10201, so not every number between them exists.
            case REWARD_DRESS_RANGE: dress(reward.dressMinId), dress(reward.dressMaxId); break;
            case REWARD_SUIT: suit(reward.suitId); break;
            case REWARD_SUIT_RANGE:
                EXPECT_LE(reward.suitMinId, reward.suitMaxId);
                // The ends are enough here, because IdsHaveNoGaps shows that the suits between
                // them exist.
                suit(reward.suitMinId), suit(reward.suitMaxId);
                break;
            case REWARD_PASS_DRESS: EXPECT_FALSE(passSuitsOfGrade(reward.tongXingDressFame).empty()); break;
            case REWARD_PASS_SEED: EXPECT_FALSE(passSeedsOfGrade(reward.tongXingSeedFame).empty()); break;
            case REWARD_SEED_OF_GRADE: EXPECT_FALSE(t.seeds.getFameSeedIds(reward.fame).empty()); break;
            // Garments are looked up by the grade of their suits, which is the same:
            // SuitsOwnTheirNineGarments compares the two.
            case REWARD_DRESS_OF_GRADE:
            case REWARD_SUIT_OF_GRADE: EXPECT_FALSE(t.suits.getFameSuitIds(reward.fame).empty()); break;
            case REWARD_DRESS_OF_GRADES:
            case REWARD_SUIT_OF_GRADES:
                EXPECT_FALSE(t.suits.getBtweenFameSuitIds(reward.fame, reward.fameMax).empty());
                break;
            default:
                // These kinds name no row, so only the kind itself can be wrong. A number outside
                // the range ends up here and fails.
                EXPECT_TRUE(reward.type >= REWARD_COINS && reward.type <= REWARD_CANDY && reward.type != REWARD_UNUSED);
        }
    }

    void valid(const RewardDataList& rewards, const std::string& where) const {
        // The loop alone would let an empty list pass.
        EXPECT_GT(rewards.count(), 0) << where;
        for (const RewardData& reward : rewards) valid(reward, where);
    }

    static inline int warnings_ = 0;
    static inline GameTables* tables_ = nullptr;
    static inline EventDataList* events_ = nullptr;
};

std::string row(const char* table, int id) { return std::string(table) + " " + std::to_string(id); }

TEST_F(GameRowsTest, EveryFileLoadsWithoutAComplaint) {
    // This is the difference taken in SetUpTestSuite, not the count of the whole process.
    EXPECT_EQ(warnings_, 0);
    EXPECT_TRUE(ConfigDataCenter::get().FlowPass_21_1Config().rows);
}

TEST_F(GameRowsTest, EveryColumnIsWanted) {
    // Collects each column that is read while the tables are built, and then looks in the files
    // for columns that nobody asked for. A misspelt name in the code shows up because the real
    // column is left over.
    std::set<std::string> asked;
    Cells::noteColumns(&asked);
    // The tables have to be built again, as those of the fixture were loaded before the columns
    // were noted.
    const GameTables all;
    const EventDataList events(ConfigDataCenter::get().EventConfig());
    // The set is a local one, so the noting has to end before it goes.
    Cells::noteColumns(nullptr);
    const std::set<std::string> remarks = {
        "ResPath.json textureType", "ResPath.json name",
        "Message.json name",        "XRJ2021XCReward.json XRJ2021XCTag",
        "XHXLReward.json XHXLTag",  "ShiYi2021SweetReward.json XHXLTag"};  // for people
    std::set<std::string> unwanted;
    for (const std::string& column : asked) {
        // The blank stays at the end, so a cell's name can be put straight behind it:
        // "ResPath.json " and "name" give "ResPath.json name". It is cut off again for the path.
        const std::string file = column.substr(0, column.find(' ') + 1);
        for (const Json& row : JsonReader::get().open("res/config/" + file.substr(0, file.size() - 1))->GetArray())
            for (const auto& cell : row.GetObject())
                if (const std::string name = file + cell.name.GetString(); !asked.contains(name)) unwanted.insert(name);
    }
    // Equality works both ways: a new unread column fails, and so does a remark that has gone or
    // is now read.
    EXPECT_EQ(unwanted, remarks) << "a misspelt column reads as 0";
}

TEST_F(GameRowsTest, IdsHaveNoGaps) {
    // Some tables count from 1001 and others from 1, so each call names its own start.
    withoutGaps(t.seeds, kFirst, "seed");
    withoutGaps(t.lands, kFirst, "land");
    withoutGaps(t.yaoshuis, kFirst, "yaoshui");
    withoutGaps(t.suits, kFirst, "suit");
    withoutGaps(t.personSpines, kFirst, "personSpine");
    withoutGaps(t.scenes, kFirst, "sceneSel");
    withoutGaps(t.pets, kFirst, "pet");
    withoutGaps(t.levels, 1, "level");
    withoutGaps(t.achives, kFirst, "achive");
    withoutGaps(t.renwus, kFirst, "renwu");
    withoutGaps(t.luckys, kFirst, "lucky");
    withoutGaps(t.onLines, kFirst, "onLine");
    withoutGaps(t.signs, 1, "sign");
    withoutGaps(t.stroes, 1, "store");
    withoutGaps(t.libaos, 1, "libao");
    withoutGaps(t.purchaseItems, kFirst, "purchaseItem");
    withoutGaps(t.clothShops, 1, "clothShop");
    withoutGaps(t.mangHeShops, 1, "mangHeShop");
    withoutGaps(t.tongXings, 1, "tongXingReward");
    withoutGaps(t.flowPass_21_2s, 1, "FlowPass_21_2Reward");
    withoutGaps(t.flowPass_21_3s, 1, "FlowPass_21_3Reward");
    withoutGaps(t.xhxlRewards, kFirst, "XHXLReward");
    withoutGaps(t.xrj2021XCRewards, kFirst, "XRJ2021XCReward");
    withoutGaps(t.shiYi2021SweetRewards, kFirst, "ShiYi2021SweetReward");
    withoutGaps(t.rewardVideos, kFirst, "rewardVedioType");
    withoutGaps(t.popAds, kFirst, "popAdType");
    withoutGaps(*events_, kFirst, "events");
}

TEST_F(GameRowsTest, FlowersPayAndLeadToSuitsPicturesAndMutations) {
    const std::set<int> others{1037, 1040, 1042, 1044, 1050};  // these give no suit of their own
    for (const auto& [id, seed] : t.seeds.rows()) {
        SCOPED_TRACE(row("seed", id));
        inBothLanguages(seed.name, "name");
        inBothLanguages(seed.colInfo, "colInfo");
        inBothLanguages(seed.showInfo, "showInfo");
        for (int picture : seed.growPicIds) EXPECT_TRUE(t.resPaths.find(picture)) << picture;
        // Sums up what all four stages pay. It is set against callCoins, and against the price as
        // well if that is paid in coins, buyType 1. The comparison works both ways: seeds of grade
        // 4 must not earn more than they cost, and all others must.
        int coins = 0;
        constexpr int toFinishNow = 20;  // seconds that it takes to open the plot's window and ask for a video
        for (int stage = 0; stage < 4; ++stage) {
            EXPECT_GT(seed.growTime[stage], toFinishNow);
            EXPECT_GT(seed.jiasuPrice[stage], 0);
            coins += seed.rewardCoins[stage];
        }
        // Whoever plants earns; only the rarest seeds of the shop are what all the coins are for.
        EXPECT_EQ(coins > seed.callCoins + (seed.buyType == 1 ? seed.price : 0), seed.unlockFame != 4);
        EXPECT_GT(seed.price, 0);
        // variateId is looked up only if the seed can change at all.
        if (seed.canVariate > 0) {
            EXPECT_TRUE(t.seeds.find(seed.variateId));
        }

        const SuitData* suit = t.suits.getSuitDataByID(seed.suitId);
        // Ends the test if the suit is missing, as the lines below read from it.
        ASSERT_TRUE(suit);
        if (!others.contains(id)) {
            EXPECT_EQ(suit->fame, seed.unlockFame);
            // Seed and suit have to name each other, not just exist.
            EXPECT_EQ(suit->seedId, id);
        }
    }
    // The first flower is for the tutorial: soon ripe, and a level-up must not come in between.
    const SeedData* first = t.seeds.getSeedDataByID(1001);
    // All four stages together may take two minutes at most.
    EXPECT_LE(first->growTime[0] + first->growTime[1] + first->growTime[2] + first->growTime[3], 120);
    EXPECT_LT(first->rewardExps[0] + first->rewardExps[1] + first->rewardExps[2] + first->rewardExps[3],
              t.levels.getLevelDataByID(1)->exp);
}

TEST_F(GameRowsTest, SuitsOwnTheirNineGarments) {
    // Nine per suit in total. As each suit is shown below to have its own nine, no garment is left
    // without a suit.
    EXPECT_EQ(t.dresses.rows().size(), 9 * t.suits.rows().size());
    std::set<std::string> slots, cuts;
    for (const auto& [id, slot] : t.personSpines.rows()) {
        // The insertion fails for a name that is there already, so each slot may stand only once.
        EXPECT_TRUE(slots.insert(slot.slotName).second) << slot.slotName;
        EXPECT_EQ(slot.attachName, "p_" + slot.slotName);
    }
    for (const char* base : {"toufa01", "toufa11", "q19", "q24", "q26"}) EXPECT_TRUE(slots.contains(base)) << base;

    for (const auto& [id, suit] : t.suits.rows()) {
        SCOPED_TRACE(row("suit", id));
        inBothLanguages(suit.name, "name");
        inBothLanguages(suit.getpath, "getpath");
        EXPECT_TRUE(suit.seedId == 0 || t.seeds.find(suit.seedId));
        // Stops here if the number is wrong, since the loop reads nine places.
        ASSERT_EQ(suit.dressIds.size(), 9u);
        for (int part = 1; part <= 9; ++part) {
            // The id follows from the suit and the part: suit 1001 has the garments 10101 to
            // 10109, and suit 1069 begins with 16901.
            const int expected = 10000 + 100 * (id - 1000) + part;
            const DressData* dress = t.dresses.getDressDataByID(suit.dressIds[part - 1]);
            ASSERT_TRUE(dress) << expected;
            SCOPED_TRACE(row("garment", dress->id));
            EXPECT_EQ(dress->id, expected);
            EXPECT_EQ(dress->suitId, id);
            EXPECT_EQ(dress->partTag, part);
            EXPECT_EQ(dress->fame, suit.fame);
            // All garments of a suit are sold in the same way as its first one.
            EXPECT_EQ(dress->sellType, t.dresses.getDressDataByID(suit.dressIds[0])->sellType);
            EXPECT_GT(dress->sellPrice, 0);
            inBothLanguages(dress->name, "name");
            EXPECT_FALSE(dress->slotName.empty());
            // slotName and slotRes belong together by position.
            for (std::size_t i = 0; i < dress->slotName.size(); ++i) {
                EXPECT_TRUE(slots.contains(dress->slotName[i])) << dress->slotName[i];
                // The folder alone means that the file's name was empty in the table.
                EXPECT_NE(dress->slotRes[i], "res/pic/dress/dressPic/");
            }
            EXPECT_EQ(dress->themeStyle.size(), 2u);
            // Styles are small numbers in the garment's row, and their models stand at 10000 plus
            // the style.
            for (int style : dress->themeStyle) EXPECT_TRUE(t.themeModels.find(10000 + style)) << style;
            if (part == 4) cuts.insert(std::to_string(dress->aniType));
        }
    }
    // All three cuts are in use, and no other.
    EXPECT_EQ(cuts, (std::set<std::string>{"1", "2", "3"}));
    // The lists for the passes are written apart from the tables, so each suit and seed in them
    // has to have the grade it is listed under.
    for (int grade : {1, 2, 3, 4, 10}) {
        for (int suit : passSuitsOfGrade(grade)) EXPECT_EQ(t.suits.getSuitDataByID(suit)->fame, grade) << suit;
        for (int seed : passSeedsOfGrade(grade)) EXPECT_EQ(t.seeds.getSeedDataByID(seed)->unlockFame, grade) << seed;
    }
}

/// The tables join them from the suit's name and the cut's, and would say "Rose Rose Hat". The longest still fit a
/// card.
TEST_F(GameRowsTest, GarmentsSayEachWordOnce) {
    std::set<std::string> names;
    for (const auto& [id, dress] : t.dresses.rows()) {
        SCOPED_TRACE(row("garment", id));
        const auto& [cn, en] = std::tie(dress.name.cn, dress.name.en);
        EXPECT_TRUE(names.insert(cn).second) << cn;
        EXPECT_TRUE(names.insert(en).second) << en;
        // A Chinese character takes three bytes in UTF-8, so this allows ten of them.
        EXPECT_LE(cn.size(), 3 * 10u) << cn;
        EXPECT_LE(en.size(), 26u) << en;
        std::istringstream words(en);
        std::set<std::string> said;
        // Words are split at blanks and compared as they are written, so a capital letter makes a
        // difference.
        for (std::string word; words >> word;) EXPECT_TRUE(said.insert(word).second) << en;
        // Takes two characters, six bytes, and looks for the same two behind them. Four characters
        // such as ABAB are the shortest text where this can happen, hence the 12 bytes. Steps of
        // three keep to the beginnings of characters. A single character may come twice.
        for (std::size_t at = 0; at + 12 <= cn.size(); at += 3)
            EXPECT_EQ(cn.find(cn.substr(at, 6), at + 6), std::string::npos) << cn;
    }
}

TEST_F(GameRowsTest, PlotsScenesAndPetsCanBeHad) {
    // The first four plots are free from the start.
    for (int plot = 1001; plot <= 1004; ++plot) EXPECT_EQ(t.lands.getLandDataByID(plot)->unlocknumber, 0) << plot;
    for (const auto& [id, land] : t.lands.rows()) {
        EXPECT_TRUE(land.unlocktype == 2 || land.unlocktype == 3) << id;
        if (land.unlockfame > 0) {
            // A plot that asks for a grade must not ask for one that no level reaches.
            EXPECT_GT(t.levels.getFameUnlockLv(land.unlockfame), 0) << id;
        }
    }
    // Collecting the values and comparing the sets shows two things at once: no unknown value
    // occurs, and each known one is used.
    std::set<int> currencies, unlocks;
    for (const auto& [id, potion] : t.yaoshuis.rows()) currencies.insert(potion.buyType);
    EXPECT_EQ(currencies, (std::set<int>{1, 2}));
    for (const auto& [id, scene] : t.scenes.rows()) {
        EXPECT_EQ(scene.sceneType, id <= 1004 ? 1 : 2) << id;
        // Both or neither: a price without a kind of payment, or a kind without a price, fails.
        EXPECT_EQ(scene.unlockNum > 0, scene.unlockType > 0) << id;
        unlocks.insert(scene.unlockType);
    }
    EXPECT_EQ(unlocks, (std::set<int>{0, 1, 2}));
    for (const auto& [id, pet] : t.pets.rows()) {
        // Pet 1003 alone asks for no suit.
        EXPECT_EQ(pet.conditionSuitId == 0, id == 1003);
        EXPECT_TRUE(id == 1003 || t.suits.find(pet.conditionSuitId)) << id;
        EXPECT_FALSE(pet.petActiveAnim4.empty()) << id;
    }
}

TEST_F(GameRowsTest, ProgressIsRewarded) {
    for (const auto& [level, data] : t.levels.rows()) {
        EXPECT_GT(data.exp, 0) << level;
        EXPECT_TRUE(data.reward.type == REWARD_COINS || data.reward.type == REWARD_GEMS) << level;
        valid(data.reward, row("level", level));
        // The message of a grade is found at 102000 plus the grade, so each grade that a level has
        // needs its text.
        EXPECT_TRUE(t.messages.find(102000 + data.fame)) << level;
    }
    EXPECT_EQ(t.levels.getFameUnlockLv(1), 1);

    std::set<int> kinds;
    for (const auto& [id, data] : t.achives.rows()) {
        kinds.insert(data.achievetype);
        EXPECT_GT(data.achievenumber, 0) << id;
        inBothLanguages(data.info, row("achive", id));
    }
    EXPECT_EQ(kinds.size(), 11u);
    // Eleven different whole numbers from 1 to 11 have to be all of them.
    EXPECT_TRUE(*kinds.begin() == 1 && *kinds.rbegin() == 11);

    for (const auto& [id, data] : t.renwus.rows()) {
        EXPECT_NE(data.type, 3) << id;  // nobody counts it
        // Holds in both directions: 1012 has type 6 and no other row has it.
        EXPECT_EQ(data.type == 6, id == 1012) << id;
        EXPECT_LE(data.reward.type, REWARD_EXP) << id;
        valid(data.reward, row("renwu", id));
    }
    EXPECT_EQ(t.renwus.getRenWuDataByID(1012)->num, 11);

    // The rates are shares of a hundred and have to add up exactly.
    int chance = 0;
    for (const auto& [id, data] : t.luckys.rows()) {
        chance += data.rate;
        EXPECT_TRUE(data.reward.type == REWARD_COINS || data.reward.type == REWARD_GEMS ||
                    data.reward.type == REWARD_SEED_RANGE)
            << id;
        valid(data.reward, row("lucky", id));
    }
    EXPECT_EQ(chance, 100);

    int time = 0;
    // The map goes by id, so each time has to be later than that of the row before, and the first
    // one greater than 0.
    for (const auto& [id, data] : t.onLines.rows()) {
        EXPECT_GT(data.time, time) << id;
        time = data.time;
        EXPECT_EQ(data.reward.type == REWARD_COINS, id == 1001) << id;
        EXPECT_EQ(data.reward.type == REWARD_GEMS, id == 1002 || id == 1004) << id;
        valid(data.reward, row("onLine", id));
    }
    for (const auto& [id, data] : t.signs.rows()) {
        // The id is the day itself, so the rows can be found by day.
        EXPECT_EQ(data.day, id);
        EXPECT_EQ(data.reward.type == REWARD_COINS, id == 4) << id;
        EXPECT_EQ(data.reward.type == REWARD_GEMS, id == 2 || id == 5) << id;
        valid(data.reward, row("sign", id));
    }
}

TEST_F(GameRowsTest, PassLevelsRewardInOrder) {
    const std::set<int> shown{1, 2, 4, 6, 8, 9, 10, 11, 12, 14, 15, 16, 17, 18, 19};  // kinds with a picture there
    // The three tables are of different types, and a list in a loop needs a single one; hence the
    // casts to their common base.
    for (const PassDataList* pass :
         {static_cast<const PassDataList*>(&t.tongXings), static_cast<const PassDataList*>(&t.flowPass_21_2s),
          static_cast<const PassDataList*>(&t.flowPass_21_3s)}) {
        for (const auto& [id, data] : pass->rows()) {
            // Ids begin with 1, levels with 0.
            EXPECT_EQ(data.level, id - 1);
            EXPECT_GT(data.exp, 0);
            for (const auto& track : {data.normalRewardDataList, data.tongXingRewardDataList}) {
                // A level may leave one of the two tracks without a reward. A list that is there
                // must not be empty, though, as valid() demands.
                if (!track) continue;
                valid(*track, row("pass level", data.level));
                EXPECT_LE(track->count(), 2);
                for (const RewardData& reward : *track) EXPECT_TRUE(shown.contains(reward.type)) << reward.type;
            }
        }
    }
}

TEST_F(GameRowsTest, WhatIsSoldHasAPriceAndOneKindOfGoods) {
    std::set<std::string> products;
    for (const auto& [id, item] : t.purchaseItems.rows()) {
        // Two items with one product id could not be told apart after a purchase.
        EXPECT_TRUE(products.insert(item.getPurchaseItemIdStr(1)).second) << id;
        const PurchaseItemPriceData* price = t.purchaseItemPrices.getPurchaseItemPriceDataByPurchaseItemID(id);
        ASSERT_TRUE(price) << id;
        // Price, goods and old price may differ from edition to edition, so each of the six is
        // checked by itself.
        for (int edition = 1; edition <= 6; ++edition) {
            EXPECT_GT(price->getPurchaseItemPrice(edition), 0) << id;
            for (const RewardData& reward : item.getRewards(edition)) valid(reward, row("purchaseItem", id));
            // The old price may equal the new one but must not be lower, or an offer would look
            // like a rise.
            EXPECT_GE(price->getPurchaseItemOldPrice(edition), price->getPurchaseItemPrice(edition)) << id;
        }
        // The word "null" marks an item without a product of the second kind. Only 1013 and 1014
        // have none.
        EXPECT_EQ(item.getPurchaseItemIdStr(2) == "null", id == 1013 || id == 1014) << id;
    }

    for (const auto& [id, goods] : t.stroes.rows()) {
        EXPECT_EQ(goods.reward.type, REWARD_GEMS);
        valid(goods.reward, row("store", id));
    }
    for (const auto& [id, pack] : t.libaos.rows()) {
        valid(pack.rewardDataList, row("libao", id));
        inBothLanguages(pack.info, row("libao", id));
    }
    // Pack 5 is tied to a purchase that the code knows by name, and its first reward has to be the
    // range of suits. Moving the rows or the rewards would break that link.
    const LiBaoData& withSuit = *t.libaos.getLiBaoDataByID(5);
    EXPECT_EQ(t.purchaseItems.idOfProduct(withSuit.AndroidKey), purchase::luckyWardrobe);
    EXPECT_EQ(withSuit.rewardDataList.getRewardDataByTag(0)->type, REWARD_SUIT_RANGE);

    for (const auto& [id, offer] : t.clothShops.rows()) {
        EXPECT_TRUE(t.suits.find(offer.suitId)) << id;
        // This looks for the price's own id, not for the item's as above.
        EXPECT_TRUE(t.purchaseItemPrices.getPurchaseItemPriceDataByID(offer.purchasePriceId)) << id;
        for (const auto& preview : offer.correct) EXPECT_GT(preview.scale, 0) << id;
    }
    std::set<int> prizes;
    for (const auto& [id, prize] : t.mangHeShops.rows()) {
        prizes.insert(prize.rewardType);
        EXPECT_GT(prize.getRate, 0) << id;
        EXPECT_GT(prize.baoshiCount, 0) << id;
        // rewardDate is the id of a suit only for prizes of the first kind.
        if (prize.rewardType == 1) {
            EXPECT_TRUE(t.suits.find(prize.rewardDate)) << id;
        }
    }
    EXPECT_EQ(prizes, (std::set<int>{1, 2, 3}));
}

/// In the yuan of the channels and the cents of the stores alike.
TEST_F(GameRowsTest, WhoPaysMoreGetsMore) {
    for (int edition = 1; edition <= 6; ++edition) {
        SCOPED_TRACE("edition " + std::to_string(edition));
        // Goes from the key to the item and from there to its price in this edition. The price is
        // made a double so that gems per price is not cut to a whole number.
        const auto priceOf = [&](const std::string& key) {
            const int item = t.purchaseItems.getPurchaseItemDataByVersionItemId(1, key)->purchaseId;
            return double(
                t.purchaseItemPrices.getPurchaseItemPriceDataByPurchaseItemID(item)->getPurchaseItemPrice(edition));
        };
        // Sorted by price, so the last entry is the dearest offer so far. If one offer gives 60
        // gems for 6, which is 10 for one, the next row has to cost more than 6 and give more than
        // 10 for one.
        std::map<double, double> gemsForOne;  // by price
        for (const auto& [id, goods] : t.stroes.rows()) {
            const double price = priceOf(goods.AndroidKey), gems = goods.reward.count / price;
            if (!gemsForOne.empty()) {
                EXPECT_GT(price, gemsForOne.rbegin()->first) << id;
                EXPECT_GT(gems, gemsForOne.rbegin()->second) << id;
            }
            gemsForOne[price] = gems;
        }
        // A pack is worth its price in gems, and its presents come on top; but who wants gems finds the best value
        // there.
        for (const auto& [id, pack] : t.libaos.rows()) {
            if (id == 6 || id == 7) continue;  // the newcomer's packs are nearly gifts
            const double price = priceOf(pack.AndroidKey);
            double gems = 0;
            // Only gems are counted; seeds, garments and the like are the presents.
            for (const RewardData& reward : pack.rewardDataList) gems += reward.type == REWARD_GEMS ? reward.count : 0;
            // The cheapest offer has the worst rate and the dearest the best. A pack has to reach
            // the first and stay below the second.
            EXPECT_GE(gems, price * gemsForOne.begin()->second) << row("libao", id);
            EXPECT_LT(gems, price * gemsForOne.rbegin()->second) << row("libao", id);
            EXPECT_GT(pack.rewardDataList.count(), 1) << row("libao", id);
        }
    }
}

TEST_F(GameRowsTest, DiceBoardsHoldAWholeSuit) {
    const auto check = [&](const std::map<int, DiceTileData>& tiles, int firstGarment) {
        std::set<int> kinds, garments;
        for (const auto& [id, tile] : tiles) {
            kinds.insert(tile.rewardType);
            // A tile of kind 0 holds nothing, so its other columns are not looked at. It still
            // counts as one of the eight kinds.
            if (tile.rewardType == 0) continue;
            EXPECT_GT(tile.rewardCount, 0) << id;
            inBothLanguages(tile.rewardInfo, row("tile", id));
            inBothLanguages(tile.rewardIcon, row("tile", id));
            // For kind 7 rewardCount is not a number of things but the id of a garment.
            if (tile.rewardType == 7) garments.insert(tile.rewardCount);
        }
        EXPECT_EQ(kinds.size(), 8u);
        // Nine different ids, of which the lowest is the suit's first garment and the highest its
        // ninth, are the whole suit.
        EXPECT_EQ(garments.size(), 9u);
        EXPECT_EQ(*garments.begin(), firstGarment);
        EXPECT_EQ(*garments.rbegin(), firstGarment + 8);
    };
    // By the rule for garment ids, these three boards hold the suits 1069, 1074 and 1080.
    check(t.xhxlRewards.rows(), 16901);
    check(t.xrj2021XCRewards.rows(), 17401);
    check(t.shiYi2021SweetRewards.rows(), 18001);
}

/// Whoever names a message finds its text, and each text has somebody who may name it.
TEST_F(GameRowsTest, EachMessageHasItsName) {
    std::set<int> named;
    // Some names are functions that reckon the id from a number, so no pattern finds them in the
    // header. They are called here with each number that has a message; not all of them begin or
    // end at the same one.
    for (int i = 1; i <= 4; ++i) {
        named.insert({msg::fameLevel(i), msg::arenaPlace(i)});
        if (i > 1) named.insert(msg::fameBrings(i));
        if (i < 4) named.insert({msg::titleName(i), msg::lionPartName(i), msg::pumpkinCalled(i - 2)});
    }
    // The header is read as text, because constants cannot be listed while the program runs. The
    // path counts from the working directory, which has to be the project's root.
    const std::string names = eng::Files::readText("Classes/data/MessageId.h");
    const std::regex number("= (\\d{6});");
    for (std::sregex_iterator found(names.begin(), names.end(), number), end; found != end; ++found)
        named.insert(std::stoi((*found)[1]));
    std::set<int> rows;
    for (const auto& [id, message] : t.messages.rows()) rows.insert(id);
    // A name without a text and a text without a name both make the sets differ.
    EXPECT_EQ(named, rows);
}

/// A toast is gone after two seconds: nobody reads more than five words by then.
TEST_F(GameRowsTest, ToastsAreShort) {
    std::set<std::string> said;
    // Puts what the first group of the pattern catches into the set; names found twice stay one.
    const auto collect = [](const std::string& text, const char* pattern, std::set<std::string>& found) {
        const std::regex part(pattern);
        for (std::sregex_iterator it(text.begin(), text.end(), part), end; it != end; ++it) found.insert((*it)[1]);
    };
    for (const auto& file : std::filesystem::recursive_directory_iterator("Classes")) {
        if (file.path().extension() != ".cpp") continue;
        const std::string code = eng::Files::readText(file.path());
        collect(code, R"(\.tooFew = msg::(\w+))", said);
        std::set<std::string> calls;
        // The whole call up to its semicolon is taken first and then searched for names, so a call
        // that chooses between two messages yields both, also when it runs over several lines.
        collect(code, R"(Tell::toast(?:Afterwards)?\(([^;]*);)", calls);
        for (const std::string& call : calls) collect(call, R"(msg::(\w+))", said);
    }
    // These names reach a toast by other ways than the patterns know, so they are given by hand. A
    // new one of that sort has to be added here.
    for (const char* byName : {"noVideo", "videoBrokenOff", "netsShort", "shootingGamesShort", "cardsShort"})
        said.insert(byName);
    // If the calls came to be written differently, the patterns would find nothing and the test
    // would pass without checking; this number prevents that.
    EXPECT_GE(said.size(), 40u);
    const std::string names = eng::Files::readText("Classes/data/MessageId.h");
    for (const std::string& name : said) {
        std::smatch id;
        // A name without a six-digit number of its own belongs to a function, so there is no
        // single text to measure.
        if (!std::regex_search(names, id, std::regex(" " + name + " = (\\d{6});"))) continue;  // one of several
        const LangText& text = t.messages.rows().at(std::stoi(id[1])).info;
        std::istringstream words(text.en);
        // Counts what stands between blanks; the empty braces are the end of the stream.
        const auto count = std::distance(std::istream_iterator<std::string>(words), {});
        EXPECT_LE(count, 5) << name << ": " << text.en;
        // Fifteen characters of three bytes each.
        EXPECT_LE(text.cn.size(), 3 * 15u) << name << ": " << text.cn;
    }
}

TEST_F(GameRowsTest, MessagesStandInBothLanguages) {
    for (const auto& [id, message] : t.messages.rows()) inBothLanguages(message.info, row("message", id));
    EXPECT_GE(t.messages.count(), 170);
    // All rows are of the one kind, so none is left that this list would miss.
    EXPECT_EQ(t.loads.getLoadTypeIdsByType(LOAD_BACKGROUND).size(), t.loads.rows().size());
}

TEST_F(GameRowsTest, SomeEventsRunAndOneIsNew) {
    int running = 0, fresh = 0;
    for (const auto& [id, event] : events_->rows()) {
        // Each condition adds 1 if it holds. Events with a purchase are not counted as running.
        running += event.isStatic == 1 && event.isPurchase != 1;
        fresh += event.isNew == 1;
        // Event 1003 has to be one with a purchase.
        EXPECT_TRUE(event.isPurchase == 1 || id != 1003);
        EXPECT_LE(event.startTime, event.endTime) << id;
    }
    EXPECT_GE(running, 2);
    EXPECT_EQ(fresh, 1) << "one alone is listed first";
}

}  // namespace
