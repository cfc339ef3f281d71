// What the game leaves to chance, and how often. Each draw is made once with every number that chance can bring, so the
// shares are exact: they fail when a die has a face too many, or pests come twice as often.
#include <cstdlib>
#include <map>
#include <string>
#include <utility>

#include "GameTest.h"
#include "basics/GameTime.h"
#include "breeding/Greenhouse.h"
#include "breeding/SeedSynthesis.h"
#include "data/EventData.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "data/WardrobeTables.h"
#include "desktop/StandInHost.h"
#include "garden/HarvestDrops.h"
#include "garden/LandPlant.h"
#include "garden/SeedCall.h"
#include "hud/BoxSelectForm.h"
#include "minigames/Fish.h"
#include "player/BreedingStock.h"
#include "player/EventCenterMgr.h"
#include "shop/BlindBox.h"
#include "shop/NiuDanRewardTipForm.h"

static std::vector<int> said;  // what chance says next; the last one again and again. Empty: anything

/// In place of the C library's, for the whole program. `srand` seeds both.
extern "C" int rand() noexcept {
    if (said.empty()) return static_cast<int>(::random());
    // A number is used up unless it is the last: {0, 99} is heard as 0, 99, 99 and so on. A draw
    // that rolls more often than expected therefore hears the last number again.
    const int now = said.front();
    if (said.size() > 1) said.erase(said.begin());
    return now;
}

namespace {

using std::string;
using W = WINDOW_ID;
using Shares = std::map<string, int>;

// Runs the game's own code with chance under control. A test gives `shares` a draw, which prepares
// the game, calls `speak` to load the next number, sets off the roll and returns a name for what
// came of it, often the text from `gained`.
class ChancesTest : public GameTest {
  protected:
    ChancesTest() {
        host_->answer("playRewardAd", "never");  // the tests say when a video ends
        eng::HostCalls::use(host_);
        enterGame();
        // Noted as shown before any window is opened, as a player would have it who has been there
        // before.
        eng::Store::setBool(haveShowLuckyInfo, true);
        events().getDW2021InfoShowTag().set(1);
        events().getXRJ2021XuYuanHaveShowInfo().set(1);
    }
    ~ChancesTest() override {
        // `said` belongs to the whole program, so it would go on speaking in the next test. This
        // body runs before that of GameTest, which then ends the game with ordinary chance and
        // without this host.
        said.clear();
        eng::HostCalls::use(nullptr);
    }
    static Player& player() { return Player::get(); }
    static const SeedData& seed(int id) { return player().getSeedDataList().row(id); }

    /// Draws with 0, 1, … below `numbers`. `before` are said first.
    template <class Draw>
    static Shares shares(int numbers, const Draw& draw, const std::vector<int>& before = {}) {
        // With rolls out of 100 and the numbers 0 to 99, an outcome of 30 percent is counted 30
        // times, and all counts add up to `numbers`. The draw itself decides when to call `speak`,
        // so that rolls made while it prepares do not use up what is meant for the one under test.
        Shares all;
        for (int number = 0; number < numbers; ++number) {
            const auto speak = [&] {
                said = before;
                said.push_back(number);
            };
            ++all[draw(speak)];
            // What the next draw does before it speaks gets ordinary chance again.
            said.clear();
        }
        return all;
    }

    /// What came to the player since the last time, as "5 gems". Garments are taken away again.
    static string gained() {
        // Kept between calls, and even between tests, so a result means something only if an
        // earlier call has just set the starting point. That is why draws call this once and drop
        // the answer before they speak. What became less is left out.
        static std::map<string, int> before;
        std::map<string, int> now{{"coins", player().getPlayerJb()},
                                  {"gems", player().getPlayerZsh()},
                                  {"leaves", events().getDW2021EventRuoYeNum()},
                                  {"points", events().getXRJ2021MiniGameJiFenNum()}};
        for (const auto& [id, row] : player().getSeedDataList().rows()) now["seeds"] += player().getSeedNum(id);
        string all;
        for (const auto& [what, count] : now)
            if (count > before[what]) all += std::to_string(count - before[what]) + " " + what;
        before = now;
        for (const auto& [id, row] : player().getDressDataList().rows()) {
            if (!player().getDressHaveGet(id)) continue;
            // Otherwise the garment would be owned already in the next draw, and would be reported
            // again by each later call.
            player().setDressHaveGet(id, false);
            // The hundreds of the id, less 100, give the suit: 13905 / 100 is 139, which makes
            // "suit 39".
            all += "suit " + std::to_string(id / 100 - 100);
        }
        return all;
    }
    static void clearRoom() {
        for (eng::Node* layer : {MainForm::current()->getSecondBaseNode(), MainForm::current()->getThirdBaseNode()})
            layer->removeAllChildren();
    }
    /// Taps there, with what chance says by then.
    template <class Speak>
    static string tapIn(W window, std::initializer_list<int> page, const char* button, const Speak& speak) {
        // The order matters. Windows of the draw before must be gone, or they could lie over the
        // button. The new one gets 0.6 s to come up, and what the preparation brought is dropped.
        // Chance is set last, so that opening the window cannot use up the number.
        clearRoom();
        Form* form = UIFactory::open(window, page);
        run(0.6f);
        gained();
        speak();
        tap(form->find<eng::Node>(button));
        return gained();
    }

  private:
    std::shared_ptr<StandInHost> host_ = std::make_shared<StandInHost>();
};

TEST_F(ChancesTest, ADieHasSixFacesAndAFreeOneThree) {
    const struct {
        W window;
        DiceBoard& (*board)();
    } boards[] = {{W::WuYi_XHXL_2021Form, []() -> DiceBoard& { return events().getWuYi2021Board(); }},
                  {W::XRJ2021_XiaoChiForm, []() -> DiceBoard& { return events().getXRJ2021Board(); }},
                  {W::ShiYi2021TianMiForm, []() -> DiceBoard& { return events().getShiYi2021Board(); }}};
    for (const auto& [window, board] : boards) {
        const auto points = [&](const char* button) {
            return shares(6, [&](const auto& speak) {
                // Each throw starts from step 1 with one die in hand, so the distance from there
                // is the number of points thrown.
                board().step.set(1);
                board().rulesShown.set(1);
                events().setEventTouZiNum(1);
                tapIn(window, {}, button, speak);
                // The host never answers for a video, so its end is told here; the draw does this
                // after either button.
                Video::ended(true, "");
                return std::to_string(board().step - 1);
            });
        };
        EXPECT_EQ(points("Btn_touzi"), (Shares{{"1", 1}, {"2", 1}, {"3", 1}, {"4", 1}, {"5", 1}, {"6", 1}}));
        // Six numbers on three faces bring each face twice.
        EXPECT_EQ(points("Btn_touzi_video"), (Shares{{"1", 2}, {"2", 2}, {"3", 2}}));
    }
}

TEST_F(ChancesTest, PlantsAreTroubledAndMutateAsOftenAsTheyShould) {
    // Puts a plant of this kind and stage on land 1001, loads it from there as the game would, and
    // waters it. The plant is handed back so that its record can be looked at.
    const auto watered = [](int id, int stage) {
        LandPlantInfoStruct record;
        record.PlantId = id;
        record.PlantState = stage;
        record.PlantGetReward = true;
        record.UnlockPraNum = 0;
        player().setLandPlantInfo(1001, record);
        LandPlant plant(1001);
        plant.load();
        plant.water();
        return plant;
    };
    // The index is the stage less one: in stage 4, weeds come to 10 of 100 plants and pests to 30.
    // The number stays the same during one watering, so both rolls hear it, but they are counted
    // apart.
    const int weeds[] = {0, 10, 12, 10}, pests[] = {0, 0, 0, 30};  // in percent
    for (int stage = 1; stage <= 4; ++stage) {
        int weedy = 0, wormy = 0;
        shares(100, [&](const auto& speak) {
            speak();
            const LandPlant plant = watered(1010, stage);
            weedy += !plant.record().TimeCao.empty();
            wormy += !plant.record().TimeChong.empty();
            return "";
        });
        EXPECT_EQ(weedy, weeds[stage - 1]) << stage;
        EXPECT_EQ(wormy, pests[stage - 1]) << stage;
    }
    // Trouble that comes does so within the stage.
    for (int stage = 2; stage <= 4; ++stage)
        for (const int base = seed(1010).growTime[stage - 1]; const int late : {base - 1, base}) {
            // The 0 lets weeds come and the second number says when. If the stage lasts 600
            // seconds, 599 has to give 599, while 600 has to give 1, so that weeds come neither at
            // once nor after the stage.
            said = {0, late};
            const tov::Date comes = tov::TovUtils::SplitStringToInt(watered(1010, stage).record().TimeCao, ":");
            EXPECT_EQ(tov::TovUtils::secondsBetween(GameTime::steady(), comes), late < base ? late : 1) << stage;
        }
    said.clear();
    for (const auto& [id, row] : player().getSeedDataList().rows()) {
        const Shares all = shares(100, [&, id = id](const auto& speak) {
            // Watering rolls too, so it is done before the number is set; only the end of the
            // stage hears it.
            LandPlant plant = watered(id, 2);
            speak();
            return plant.finishStage().mutated ? "mutates" : "stays";
        });
        // A kind that did not mutate once has no entry, which counts as 0. That is also what a
        // kind must show that cannot mutate, whatever rate stands in its row.
        const auto mutated = all.find("mutates");
        EXPECT_EQ(mutated == all.end() ? 0 : mutated->second, row.canVariate ? row.variateRate : 0) << id;
    }
}

TEST_F(ChancesTest, ACallIsAsLuckyAsItsSeedItsFameAndItsWeedsSay) {
    using By = SeedCall::By;
    const SeedData& row = seed(1010);
    // The penalty is taken off calls for coins, not off those for gems. Fame of 500 adds nothing
    // and 2000 adds 10. The last row has both: 15 more in spite of a penalty of 5, so fame of 5000
    // is worth 20.
    const struct {
        const char* what;
        By by;
        int fame, penalty, percent;
    } calls[] = {{"for coins", By::coins, 0, 0, row.callCoinsRate},
                 {"for gems", By::gems, 0, 0, row.callGemsRate},
                 {"with weeds and pests", By::coins, 0, 10, row.callCoinsRate - 10},
                 {"they don't mind gems", By::gems, 0, 10, row.callGemsRate},
                 {"of some fame", By::coins, 500, 0, row.callCoinsRate},
                 {"famous", By::coins, 2000, 0, row.callCoinsRate + 10},
                 {"a master's", By::coins, 5000, 5, row.callCoinsRate + 15}};
    for (const auto& call : calls) {
        player().setSeedShengWangNum(1010, call.fame);
        const Shares all = shares(100, [&](const auto& speak) {
            clearRoom();
            gained();
            speak();
            SeedCall(seed(1010)).call(call.by, call.penalty);
            return gained().empty() ? "nothing" : "a garment";
        });
        EXPECT_EQ(all, (Shares{{"a garment", call.percent}, {"nothing", 100 - call.percent}})) << call.what;
    }

    player().setSeedShengWangNum(1010, 0);
    const Shares again = shares(100, [&](const auto& speak) {
        clearRoom();
        // The highest number of 0 to 99 makes the first call fail, which leads to the form that
        // offers another try. It has three seconds to come up before the real number is set.
        said = {99};
        SeedCall(seed(1010)).call(By::coins, 10);
        run(3);
        gained();
        speak();
        tap(UIManager::findForm(W::PlantCallDressForm)->find<eng::Node>("Node_continue")->descendant("Btn_video"));
        Video::ended(true, "");
        return gained().empty() ? "nothing" : "a garment";
    });
    // The second try has its own chance: 90 is expected whatever the seed's row says.
    EXPECT_EQ(again, (Shares{{"a garment", 90}, {"nothing", 10}})) << "once more, for a video";
}

TEST_F(ChancesTest, BetterSeedsBringDiceAndWishesMoreOften) {
    // Both events begin at the very moment at which GameTest stops the clock, so they are on while
    // the flowers are harvested.
    for (const int event : {season::diceBoards[0], season::summerWishes})
        events().getEventDataList().getEventDataByID(event)->setRestartEventTime({2021, 5, 1, 12, 0, 0});
    // The index is the grade. The last entry asks for a grade above those that bring something,
    // and expects nothing.
    const int percent[] = {0, 20, 25, 30, 50, 100, 100, 0};
    for (int grade = 0; grade < 8; ++grade) {
        // A copy, so that the grade can be changed without touching the player's table.
        SeedData flower = seed(1010);
        flower.unlockFame = grade;
        events().setEventTouZiNum(0);
        events().setXRJ2021XuYuanPaperNum(0);
        shares(100, [&](const auto& speak) {
            speak();
            HarvestDrops::find(flower, true);
            return "";
        });
        // The counts were set to 0 before the hundred harvests and not in between, so their sum is
        // the percentage: 25 at grade 2.
        EXPECT_EQ(events().getEventTouZiNum(), percent[grade]) << grade;
        EXPECT_EQ(events().getXRJ2021XuYuanPaperNum(), percent[grade]) << grade;
    }
}

TEST_F(ChancesTest, PrizesComeAsOftenAsTheirTableSays) {
    Shares wheel;
    for (const auto& [id, row] : player().getLuckyDataList().rows()) {
        const RewardData& prize = *row.getRewardData();
        const char* what = prize.type == REWARD_COINS ? " coins" : prize.type == REWARD_GEMS ? " gems" : " seeds";
        // Added up, because several fields of the wheel may hold the same prize and could not be
        // told apart by what the player gained.
        wheel[std::to_string(prize.count) + what] += row.rate;
    }
    const struct {
        const char* what;
        // The draws are made while this table is being filled; the loop at the end only compares.
        // Each draw first gives the player what one try costs, since the draw before may have
        // spent it.
        Shares drawn, expected;
    } cases[] = {
        {"the wheel",
         shares(100,
                [](const auto& speak) {
                    player().setLuckyFreeState(true);
                    return tapIn(W::LuckyForm, {}, "Image_cover", speak);
                }),
         wheel},
        {"the leaf wheel",
         shares(100,
                [](const auto& speak) {
                    events().setDW2021EventRuoYeNum(1);
                    return tapIn(W::DW2021EventForm, {3}, "Btn_start", speak);
                }),
         {{"suit 39", 65}, {"200 coins", 15}, {"5 gems", 10}, {"1 leaves", 10}}},
        {"the summer's cards",
         shares(100,
                [](const auto& speak) {
                    events().setXRJ2021MiniGamePokerNum(1);
                    return tapIn(W::XRJ2021_MiniGameForm, {4}, "bg_poker_1", speak);
                }),
         {{"50 points", 50}, {"100 points", 15}, {"5 gems", 10}, {"1000 coins", 15}, {"suit 76", 10}}},
        {"the lion",
         shares(100,
                [](const auto& speak) {
                    // The lion takes one of each of its three parts.
                    for (const int part : {1, 2, 3}) player().addShiZiPart(part, 1);
                    return tapIn(W::ChunJie2021EventForm, {3}, "Btn_zhizuo", speak);
                }),
         {{"388 coins", 30}, {"5 gems", 30}, {"suit 56", 40}}},
        {"a wish",
         shares(3,
                [](const auto& speak) {
                    events().setXRJ2021XuYuanPaperNum(1);
                    events().setXRJ2021XuYuanPaperUseNum(0);
                    return tapIn(W::XRJ2021_XuYuanForm, {}, "Image_get", speak);
                }),
         {{"1 gems", 1}, {"2 gems", 1}, {"3 gems", 1}}},
    };
    for (const auto& one : cases) EXPECT_EQ(one.drawn, one.expected) << one.what;
}

TEST_F(ChancesTest, CapsulesAndBoxesHoldWhatTheySay) {
    // A thousand numbers, because the rarest prize comes 5 times in 1000 and would not show as a
    // whole number in 100.
    const Shares capsules = shares(1000, [](const auto& speak) {
        // The imp is taken back first. Otherwise, once won, it would be reported for each capsule
        // after it.
        player().setPetGetState(pet::imp, false);
        gained();
        speak();
        eng::makeWith<NiuDanRewardTipForm>()->setRewardCount(1);
        if (player().isPetHaveGet(pet::imp)) return string("the imp");
        const string prize = gained();
        // "suit 45" is read from its sixth letter on and gives 45; coins and gems give 0 and keep
        // their own text. Suits up to 18 are the usual ones, 45 and 49 the rarest.
        const int suit = prize.starts_with("suit") ? std::atoi(prize.c_str() + 5) : 0;
        return suit == 0 ? prize : string(suit <= 18 ? "usual" : suit == 45 || suit == 49 ? "rarest" : "rare");
    });
    EXPECT_EQ(
        capsules,
        (Shares{{"usual", 300}, {"388 coins", 300}, {"5 gems", 300}, {"rare", 70}, {"rarest", 25}, {"the imp", 5}}));

    // What their pages tell.
    const auto told = [](const Figures& figures) { return Shares(figures.begin(), figures.end()); };
    // The page puts the three rarest kinds together: 70, 25 and 5 of 1000 are its 10 percent.
    EXPECT_EQ(told(NiuDanRewardTipForm::chances()), (Shares{{"good", 30}, {"coins", 30}, {"gems", 30}, {"rare", 10}}));
    EXPECT_EQ(told(BlindBox::chances()), (Shares{{"suits", 11}, {"seeds", 37}, {"gems", 52}}));

    const MangHeShopDataList& prizes = player().getMangHeShopDataList();
    // The rates are weights, so as many numbers are drawn as they add up to, and each box must
    // come as often as its own rate. Ids count from 1.
    int sum = 0;
    Shares boxes;
    for (int id = 1; id <= prizes.getAllMangHeCount(); ++id)
        sum += boxes[std::to_string(id)] = prizes.getMangHeShopDataByID(id)->getRate;
    EXPECT_EQ(shares(sum,
                     [](const auto& speak) {
                         speak();
                         return std::to_string(BlindBox::getMangHeReward({}));
                     }),
              boxes);

    EXPECT_EQ(shares(4,
                     [](const auto& speak) {
                         speak();
                         return std::to_string(eng::makeWith<BoxSelectItem>(0.0f)->showOpenAnim());
                     }),
              (Shares{{"2", 1}, {"3", 1}, {"4", 1}, {"5", 1}}));
}

TEST_F(ChancesTest, TheSeedOnSaleCosts60To89PercentOfItsPrice) {
    const Shares prices = shares(30, [](const auto& speak) {
        clearRoom();
        // With no seed noted as the one on sale, the shop has to choose a seed and a price anew.
        eng::Store::setInt(DataSave_ShopCheepSeedId, 0);
        speak();
        UIFactory::open(W::ShopForm, {static_cast<int>(EUIShopType::seeds)});
        const int price = seed(eng::Store::getInt(DataSave_ShopCheepSeedId)).price;
        // Rounded up, to undo the rounding down of the price: 67 percent of 250 is 167.5, kept as
        // 167. Plain division would make 66 of that; this way it is 67 again.
        return std::to_string((eng::Store::getInt(DataSave_ShopCheepSeedPrice) * 100 + price - 1) / price);
    });
    // The keys are sorted as text, which for numbers of two digits is also their order by size.
    EXPECT_EQ(std::pair(prices.begin()->first, prices.rbegin()->first), std::pair(string("60"), string("89")));
}

TEST_F(ChancesTest, BreedingSucceedsAsOftenAsItShould) {
    EXPECT_EQ(shares(100,
                     [](const auto& speak) {
                         speak();
                         Greenhouse house;
                         house.sow();
                         return std::to_string(house.secondsToGrow());
                     }),
              (Shares{{"3600", 50}, {"7200", 50}}));

    SeedSynthesis::draw(1010, 1011);  // the first one always succeeds
    // Names what came out: the grade for a seed, "a garment" for other rewards, "nothing" when
    // there is no first reward because the breeding failed.
    const auto kind = [](const RewardDataList& all) {
        const RewardData* reward = all.getRewardDataByTag(0);
        if (!reward) return string("nothing");
        return reward->type == REWARD_SEED ? std::to_string(seed(reward->seedId).grade()) : "a garment";
    };
    const auto blend = [&](const auto& speak) {
        player().setHeChengRate(50);
        speak();
        return kind(SeedSynthesis::draw(1010, 1011));
    };
    // Only the failures are compared here. The roll for the kind hears the same number as the roll
    // for success, so the kinds would come out lopsided.
    EXPECT_EQ(shares(100, blend)["nothing"], 50);
    // The 0 said first makes the breeding succeed, and the hundred numbers then go to the choice
    // of the kind alone.
    EXPECT_EQ(shares(100, blend, {0}), (Shares{{"2", 80}, {"4", 10}, {"a garment", 10}}));
}

TEST_F(ChancesTest, TheSeaHoldsWhatItShould) {
    // The percentages add up to 100. The first and third fish are worth the same but have
    // different pictures, so they stay two entries.
    const struct {
        int percent;
        FishKind kind;
        int value;  ///< points or seconds
    } all[] = {{10, FishKind::points, 2},      {20, FishKind::points, 1},      {10, FishKind::points, 2},
               {10, FishKind::timePenalty, 5}, {5, FishKind::timePenalty, 10}, {15, FishKind::timeBonus, 5},
               {10, FishKind::timeBonus, 10},  {15, FishKind::points, 3},      {5, FishKind::points, 7}};
    Shares expected;
    // The place in the table gives the number in the picture's name, so the order of the rows
    // matters. Picture, kind and value together make the key.
    for (int number = 1; const auto& fish : all)
        expected["fishing_ani_fiah_0" + std::to_string(number++) + ".png: " + std::to_string(int(fish.kind)) + ", " +
                 std::to_string(fish.value)] = fish.percent;
    const Shares drawn = shares(100, [](const auto& speak) {
        speak();
        const FishLevelData& fish = Fish::createRandom()->data();
        return string(fish.frameName) + ": " + std::to_string(int(fish.fishKind)) + ", " +
               std::to_string(fish.fishValue);
    });
    EXPECT_EQ(drawn, expected);
}

}  // namespace
