// What the player is given: every kind of reward, the popups that show it one after the other, and what is sold beside.
#include "ui/Rewards.h"

#include <set>

#include "GameTest.h"
#include "app/HostReports.h"
#include "data/GardenTables.h"
#include "data/ProgressTables.h"
#include "data/WardrobeTables.h"
#include "desktop/StandInHost.h"
#include "host/HostCalls.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/PlayerNotices.h"
#include "ui/RoomForm.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/TipForm.h"
#include "ui/rewards/TipJBBuyForm.h"
#include "ui/rewards/TipLevelUpForm.h"
#include "ui/rewards/TipRewardForm.h"
#include "ui/rewards/TipSeedFameLvUpForm.h"
#include "ui/rewards/TipSuitCompleteForm.h"
#include "ui/rewards/TipVideoGetYaoShuiForm.h"
#include "ui/rewards/TipYaoShuiBuyForm.h"

using W = WINDOW_ID;

namespace {

using Room = PlainMainForm<W::DressForm, RoomForm>;

class RewardsTest : public GameTest {
  protected:
    RewardsTest() {
        // The answer is the opener that was registered until now; the destructor hands it back.
        before_ = standIn<Room>();
        eng::HostCalls::use(host);
        HostReports::listen();
        enterGame();
    }
    ~RewardsTest() override {
        eng::HostCalls::use(nullptr);
        UIFactory::standIn(W::DressForm, before_);
    }

    static Player& player() { return Player::get(); }
    static bool screenFree() { return MainForm::current()->layersEmpty(); }
    /// Closes what is there until nothing is left; answers what there was: windows, and what they say.
    static std::vector<std::string> seeAll() {
        std::vector<std::string> seen;
        // At most 40 rounds, so a popup that refuses to close makes the test fail or end instead
        // of hanging it.
        for (int i = 0; i < 40 && !screenFree(); ++i) {
            run(0.6f);
            // Guide bubbles are tapped away and not noted down; they may come between the popups a
            // test asks about.
            if (auto* bubble = UIManager::findForm(W::GuideDialogForm)) {
                run(1);
                tap(bubble->descendant("Panel_touch"));
                run(0.6f);
                continue;
            }
            // One entry a round, for the first kind that is found. Other windows are closed by the
            // back key below without leaving an entry, so an empty answer does not mean that
            // nothing was open.
            if (auto* suit = UIManager::find<TipSuitCompleteForm>()) {
                seen.push_back(suit->find<eng::Text>("Text_tipword")->text());
            } else if (auto* level = UIManager::find<TipLevelUpForm>()) {
                seen.push_back("Level " + level->find<eng::Text>("Text_newLv")->text());
            } else if (UIManager::find<TipRewardForm>()) {
                seen.emplace_back("Rewards");
            } else if (UIManager::find<TipSeedFameLvUpForm>()) {
                seen.emplace_back("Fame");
            } else if (auto* tip = UIManager::find<TipForm>()) {
                seen.push_back(tip->find<eng::Text>("Text_noTitleContent")->text());
            }
            back();
            run(5);  // what came is told before the next one comes
        }
        return seen;
    }

    // The fixture keeps its own share of the host, so a test can change an answer after the game
    // has begun.
    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();

  private:
    UIFactory::Opener before_;
};
using Seen = std::vector<std::string>;

TEST_F(RewardsTest, EverythingIsSeenOnceInOrderAndPaidOnce) {
    int closed = 0;
    // The fame step is passed before the rewards are even shown, yet its popup has to come last.
    player().setSeedShengWangNum(1003, 499);
    player().setSeedShengWangNum(1003, 500);
    // Kinds and parameters are paired by position: 3 takes [235], and the three 8s take the suits
    // 1001, 1002 and 1001 again.
    Rewards::show({"[3,8,8,8]", "[[235],[1001,1],[1002,1],[1001,1]]"}, [&] {
        ++closed;
        // When the callback runs, the list of completed suits is already empty, while three
        // level-ups, from 1 to 4, still wait their turn.
        EXPECT_EQ(player().getSuitCompleteArr(), std::vector<int>()) << "suits come first";
        EXPECT_EQ(player().getLvUpCount(), 3) << "levels come afterwards";
    });
    const std::string complete = Tell::message(101085);
    EXPECT_EQ(seeAll(),
              (Seen{"Rewards", "玫瑰套装" + complete, "雏菊套装" + complete, "Level 2", "Level 3", "Level 4", "Fame"}));
    EXPECT_EQ(closed, 1);
    // The second copy of suit 1001 completes nothing: each of its garments is turned into its
    // selling price, which is added up here from the tables.
    int sold = 0;  // the first suit, given twice
    for (int garment : player().getSuitDataList().getSuitDataByID(1001)->dressIds)
        sold += player().getDressDataList().getDressDataByID(garment)->sellPrice;
    EXPECT_EQ(player().getPlayerJb(), 150 + 250 + sold);
    EXPECT_EQ(player().getPlayerZsh(), 5 + 10 + 10);
    EXPECT_EQ(player().getPlayerLv(), 4);
    run(0.5f);
    EXPECT_TRUE(screenFree());
}

TEST_F(RewardsTest, ARefusedSuitPopupWaitsAndHoldsNobodyUp) {
    // An opener that answers null, as if the popup could not be opened now. The level popup behind
    // it must still come, and the callback must still run.
    const auto refuse = [](std::initializer_list<int>) -> Form* { return nullptr; };
    const auto opener = UIFactory::standIn(W::TipSuitCompleteForm, {refuse});
    bool closed = false;
    Rewards::show({"[8,3]", "[[1001,1],[40]]"}, [&] { closed = true; });
    EXPECT_EQ(seeAll(), (Seen{"Rewards", "Level 2"}));
    EXPECT_TRUE(closed);
    UIFactory::standIn(W::TipSuitCompleteForm, opener);
    // Nothing is given again: the suit that was left waiting opens by itself once the real opener
    // is back. The gems were paid once, not once for each attempt.
    run(0.2f);
    EXPECT_EQ(seeAll().size(), 1u);
    EXPECT_EQ(player().getPlayerZsh(), 10);
}

TEST_F(RewardsTest, GivesEachKind) {
    // Makes the first garment case below a duplicate: 10101 is turned into 30 coins and has two
    // lines, while the new 10102 has one.
    player().setDressHaveGet(10101, true);
    // Six numbers in the same order as the column "more" below. Garments are counted by whether
    // the player has them, so a duplicate adds nothing there.
    const auto state = [] {
        const Player& p = Player::get();
        int seeds = 0, garments = 0;
        for (const auto& [id, row] : p.getSeedDataList().rows()) seeds += p.getSeedNum(id);
        for (const auto& [id, row] : p.getDressDataList().rows()) garments += p.getDressHaveGet(id);
        return std::vector<int>{p.getPlayerJb(), p.getPlayerZsh(), p.getPlayerExp(),
                                seeds,           garments,         EventCenterMgr::get().getWS2021CandyCount()};
    };
    const struct {
        int kind;
        const char* parameters;
        // What the numbers must grow by, not what they must be. Suit 1004, for example, adds 10
        // gems and 9 garments but only one line and one picture.
        std::vector<int> more;  // coins, gems, exp, seeds, garments, candy
        int lines, pictures;
    } cases[] = {
        {REWARD_COINS, "[50]", {50, 0, 0, 0, 0, 0}, 1, 1},
        {REWARD_GEMS, "[5]", {0, 5, 0, 0, 0, 0}, 1, 1},
        {REWARD_EXP, "[7]", {0, 0, 7, 0, 0, 0}, 1, 0},
        {REWARD_SEED, "[1005,2]", {0, 0, 0, 2, 0, 0}, 1, 1},
        {REWARD_SEED_RANGE, "[1001,1003,2]", {0, 0, 0, 2, 0, 0}, 1, 1},
        {REWARD_DRESS, "[10101,1]", {30, 0, 0, 0, 0, 0}, 2, 1},  // sold: the player has it
        {REWARD_DRESS, "[10102,1]", {0, 0, 0, 0, 1, 0}, 1, 1},
        {REWARD_DRESS_RANGE, "[10301,10309,1]", {0, 0, 0, 0, 1, 0}, 1, 1},
        {REWARD_SUIT, "[1004,1]", {0, 10, 0, 0, 9, 0}, 1, 1},
        {REWARD_SUIT_RANGE, "[1005,1006,1]", {0, 10, 0, 0, 9, 0}, 1, 1},
        {REWARD_PASS_SEED, "[1,1]", {0, 0, 0, 1, 0, 0}, 1, 1},
        {REWARD_SEED_OF_GRADE, "[2,3]", {0, 0, 0, 3, 0, 0}, 1, 1},
        {REWARD_UNUSED, "[1,2,1]", {0, 0, 0, 0, 0, 0}, 0, 0},
        {REWARD_CANDY, "[4]", {0, 0, 0, 0, 0, 4}, 1, 1},
        {REWARD_SEED, "[999,2]", {0, 0, 0, 0, 0, 0}, 0, 0},
        {99, "[1]", {0, 0, 0, 0, 0, 0}, 0, 0},
    };
    // All cases share one player and add up, so the state is read again before each. The order
    // matters where garments are concerned: what an earlier case gave would be a duplicate later.
    for (const auto& one : cases) {
        SCOPED_TRACE(std::to_string(one.kind) + one.parameters);
        std::vector<int> expected = state();
        for (std::size_t i = 0; i < expected.size(); ++i) expected[i] += one.more[i];
        RewardGiver giver;
        giver.give(RewardData(one.kind, one.parameters));
        EXPECT_EQ(static_cast<int>(giver.lines.size()), one.lines);
        EXPECT_EQ(static_cast<int>(giver.cells.size()), one.pictures);
        // The first line has the word for seeds exactly when the giver marks seeds as changed; the
        // two must agree for every kind, also for those that give nothing.
        const bool seeds = !giver.lines.empty() && giver.lines.front().find("种子") != std::string::npos;
        EXPECT_EQ(seeds, giver.seedsChanged);
        EXPECT_EQ(state(), expected);
    }
    // Of the other random kinds, all that is known is that something comes.
    for (int kind : {REWARD_PASS_DRESS, REWARD_DRESS_OF_GRADE, REWARD_DRESS_OF_GRADES, REWARD_SUIT_OF_GRADE,
                     REWARD_SUIT_OF_GRADES}) {
        RewardGiver giver;
        giver.give(RewardData(kind, "[1,2,1]"));
        EXPECT_FALSE(giver.lines.empty()) << kind;
    }
}

// "Pumpkin x10" would be looked for among the pumpkins.
TEST_F(RewardsTest, WhatIsASeedIsCalledASeed) {
    for (const bool chinese : {false, true})
        for (const auto& [id, row] : player().getSeedDataList().rows()) {
            // Set before the giver runs, as the line is worded while the reward is given.
            Edition::chinese = chinese;
            RewardGiver giver;
            giver.give(RewardData(REWARD_SEED, {id, 10}));
            EXPECT_EQ(giver.lines.front(), row.getFlowerName() + (chinese ? "种子x10" : " seed x10"));
        }
}

TEST_F(RewardsTest, RandomOnesDifferWhileThereAreOthers) {
    RewardGiver giver;
    // Three draws from a range of just three seeds, by one giver: each has to come once. A repeat
    // would leave one seed at 2 and another at 0.
    giver.give({"[5,5,5]", "[[1001,1003,1],[1001,1003,1],[1001,1003,1]]"});
    for (int seed = 1001; seed <= 1003; ++seed) EXPECT_EQ(player().getSeedNum(seed), 1);
}

// What she wins there would be worth nothing to who has it already.
TEST_F(RewardsTest, DailyGiftsLeaveTheSeasonsTheirPrizes) {
    constexpr int ofEvents = 10;
    // Every gift from the three daily tables: online time, signing in and the lucky draw.
    std::vector<RewardData> gifts;
    for (const auto& [id, row] : player().getOnLineDataList().rows()) gifts.push_back(row.reward);
    for (const auto& [id, row] : player().getSignDataList().rows()) gifts.push_back(row.reward);
    for (const auto& [id, row] : player().getLuckyDataList().rows()) gifts.push_back(row.reward);
    std::set<int> given;
    for (const RewardData& gift : gifts)
        for (int i = 0; i < 200; ++i) {
            // The gifts may be random, so each is drawn 200 times, with a new giver that remembers
            // nothing of the draws before.
            RewardGiver giver;
            giver.give(gift);
            given.insert(giver.suits.begin(), giver.suits.end());
        }
    // Makes sure that the draws really brought many different suits; with none, the check below
    // would pass without testing anything.
    EXPECT_GT(given.size(), 30u);
    for (const int suit : given) EXPECT_NE(player().getSuitDataList().getSuitDataByID(suit)->fame, ofEvents) << suit;
}

TEST_F(RewardsTest, StocksTheBreedingCentre) {
    eng::Store::setText(DataSave_PeiYuCaiLiaoNum, "1:2:3:4");
    // Kind 20 with a 2 adds 4 to each of the four numbers, so 1:2:3:4 becomes 5:6:7:8, and leaves
    // 2 tickets.
    Rewards::grant({"[20]", "[[2]]"});
    EXPECT_EQ(eng::Store::getText(DataSave_PeiYuCaiLiaoNum), "5:6:7:8");
    EXPECT_EQ(eng::Store::getInt(DataSave_PeiYuTicketNum), 2);
    // The stored text may hold fewer than four numbers; after the next rewards it must have all
    // four.
    eng::Store::setText(DataSave_PeiYuCaiLiaoNum, "1");
    Rewards::grant({"[18,19]", "[[1],[2]]"});
    EXPECT_EQ(eng::Store::getText(DataSave_PeiYuCaiLiaoNum), "3:2:2:1");
}

TEST_F(RewardsTest, TellsOfSeedsOnceAndOfMoneyWhenThePopupCloses) {
    int seeds = 0, money = 0;
    // Counts the notices themselves, not the amounts: two kinds of seeds are given below, but one
    // notice has to do for both.
    eng::Notices::observe(MainForm::current(), Notice_SeedNum_Change, [&](const std::string&) { ++seeds; });
    eng::Notices::observe(MainForm::current(), Notice_Gold_Change, [&](const std::string&) { ++money; });
    Rewards::show({"[4,4,1]", "[[1001,1],[1002,1],[50]]"});
    run(1);
    // Neither counter ever goes down, so a sum of zero means that nothing at all was told while
    // the popup was open.
    EXPECT_EQ(seeds + money, 0);
    seeAll();
    EXPECT_EQ(seeds, 1);
    EXPECT_EQ(money, 1);
}

TEST_F(RewardsTest, TheNextPopupLeavesTimeToReadWhatCame) {
    Rewards::showBought({"[3,1]", "[[40],[5]]"});
    run(0.6f);
    back();
    // The level popup is already due, but a second after the first popup was closed the screen is
    // still free. It has to be there by 2.3 seconds.
    run(1);
    EXPECT_TRUE(screenFree());
    run(1.3f);
    EXPECT_TRUE(UIManager::find<TipLevelUpForm>());
}

// --- the popup ---

TEST_F(RewardsTest, ATapClosesAfterTwoSecondsTheBackKeyAtOnce) {
    const auto tapAnywhere = [] {
        // A whole touch sent through the director at a spot on the screen, not a press on a named
        // button.
        eng::Director::touch(0, eng::TouchPhase::began, {320, 60});
        eng::Director::touch(0, eng::TouchPhase::ended, {320, 60});
        run(0.3f);
    };
    Rewards::show({"[1]", "[[50]]"});
    run(1.5f);
    tapAnywhere();
    EXPECT_FALSE(screenFree()) << "too early: a video is offered";
    // 1.5 seconds, 0.3 within the first tap and 0.6 here make 2.4, past the two seconds.
    run(0.6f);
    tapAnywhere();
    EXPECT_TRUE(screenFree());
    Rewards::showBought({"[1]", "[[50]]"});
    run(0.6f);
    tapAnywhere();
    EXPECT_TRUE(screenFree()) << "nothing is offered";
    Rewards::show({"[1]", "[[50]]"});
    // Well before the two seconds are over: the wait holds for taps and not for the back key.
    run(0.2f);
    back();
    run(0.2f);
    EXPECT_TRUE(screenFree());
}

TEST_F(RewardsTest, AVideoBringsCoinsOrTheCallersBonus) {
    int closed = 0, bonus = 0;
    // A popup that is made and kept alive but never shown. It must not collect the video's coins
    // as well: 50 from the reward and 100 from one video make 150.
    TipRewardForm* unseen = TipRewardForm::create(RewardOffer::coins);
    const eng::Hold<TipRewardForm> kept(unseen);
    Rewards::show({"[1]", "[[50]]"}, [&] { ++closed; });
    run(1);
    tap(UIManager::find<TipRewardForm>()->getOkBtn());
    run(1);
    EXPECT_EQ(player().getPlayerJb(), 150) << "one popup was seen";
    EXPECT_EQ(closed, 1);
    EXPECT_TRUE(UIManager::findForm(WINDOW_ID::SecondVideoGoldForm)) << "there is more to win";
    back();
    run(0.3f);

    const struct {
        const char* host;
        int bonus;
        Seen seen;
    } cases[] = {{"watched", 1, {}}, {"skipped", 0, {Tell::message(101009)}}};
    for (const auto& one : cases) {
        // The host's answer has to be set before the tap, which starts the video.
        host->answer("playRewardAd", one.host);
        TipRewardForm* popup = Rewards::popup({"[1]", "[[50]]"}, RewardOffer::bonus);
        popup->setVideoClickLisner([&] { ++bonus; });
        popup->showTip();
        run(1);
        tap(popup->descendant("Btn_video"));
        run(1);
        // Reads the count and sets it back to zero for the next case. Only a video watched to its
        // end calls the listener; a skipped one leaves a message instead.
        EXPECT_EQ(std::exchange(bonus, 0), one.bonus) << one.host;
        EXPECT_EQ(seeAll(), one.seen);
    }
}

TEST_F(RewardsTest, WithoutAScreenEverythingIsGivenAllTheSame) {
    scenes().onStatusChanged(ESceneID::home);
    run(0.1f);
    int closed = 0;
    Rewards::show({"[1,8]", "[[50],[1001,1]]"}, [&] { ++closed; });
    // No time is run after show, so with no popup to wait for, the callback must have come before
    // it returned.
    EXPECT_EQ(closed, 1);
    EXPECT_EQ(player().getPlayerJb(), 50);
}

// --- levels ---

TEST_F(RewardsTest, AVideoBringsGemsWithTheLevel) {
    // 40 points are enough for level 2, and its popup opens without any call to Rewards.
    player().setPlayerExp(40);
    run(1);
    auto* popup = UIManager::find<TipLevelUpForm>();
    ASSERT_NE(popup, nullptr);
    // The notice of a finished video carries a number that tells whose it was; this one is not the
    // level popup's and must pay nothing.
    eng::Notices::post("Notice_PlayVideo_Suc", "1022");
    EXPECT_EQ(player().getPlayerZsh(), 0) << "somebody else's video";
    tap(popup->descendant("Btn_ok"));
    run(1);
    EXPECT_EQ(player().getPlayerZsh(), 15);
    // The button goes once the gems are paid, so they cannot be taken twice.
    EXPECT_FALSE(popup->descendant("Btn_ok")->visible());
    EXPECT_EQ(seeAll(), Seen{"Level 2"});
}

// --- spending ---

TEST_F(RewardsTest, SpentGemsCountForTheNewcomersBoard) {
    // Exactly what the purchases below take: 4, 4 and 3 gems. One more gem is then refused.
    player().setPlayerZsh(11);
    player().setPlayerJb(20);
    const auto task = [] { return player().getXinShouRenWuItemState(8); };
    int bought = 0;
    const auto goods = [&] { ++bought; };
    // A refused purchase takes nothing and does not hand over the goods.
    EXPECT_FALSE(Spend::quietly(1, 21, goods));
    EXPECT_TRUE(Spend::quietly(1, 20, goods));
    EXPECT_EQ(player().getPlayerJb(), 0);
    EXPECT_TRUE(Spend::gems(4, nullptr, goods) && Spend::gems(4, nullptr, goods));
    EXPECT_EQ(eng::Store::getInt("haveCostZshNum"), 8);
    // 8 gems spent are not yet enough for the task; the next 3 bring the sum to 11 and the state
    // to 1.
    EXPECT_EQ(task(), 0);
    EXPECT_TRUE(Spend::gems(3, nullptr, goods));
    EXPECT_EQ(task(), 1);
    EXPECT_FALSE(Spend::gems(1, nullptr, goods));
    // One purchase with coins and three with gems; the two refused ones are not counted.
    EXPECT_EQ(bought, 4);
    // The one message belongs to the refused gems. The refused coins went through quietly and said
    // nothing.
    EXPECT_EQ(seeAll(), Seen{Tell::message(101003) + Tell::message(101093)});
}

TEST_F(RewardsTest, TheCounterShowsThePriceAndNotYetTheGoods) {
    player().setPlayerJb(50);
    int shown = -1;
    eng::Notices::observe(MainForm::current(), Notice_Gold_Change,
                          [&](const std::string&) { shown = player().getPlayerJb(); });
    // The notice has to go out after the price is taken and before the goods come: 50 less 40
    // shows 10, although the purse holds 80 when the call returns. A later notice would have left
    // 80 in shown.
    EXPECT_TRUE(Spend::coins(40, nullptr, [] { Earn::coins(70, false); }));
    EXPECT_EQ(shown, 10);
    EXPECT_EQ(player().getPlayerJb(), 80);
}

TEST_F(RewardsTest, AsksBeforeItSpends) {
    const struct {
        const char* button;
        int price;
        std::string answer;
        int left;
    } cases[] = {{"Btn_no", 30, "", 50}, {"Btn_yes", 60, "short", 50}, {"Btn_yes", 50, "paid", 0}};
    // Set once for all three cases: the first two must leave the 50 coins alone, or the last could
    // not pay.
    player().setPlayerJb(50);
    for (const auto& one : cases) {
        std::string answer;
        auto* popup = UIFactory::show<TipJBBuyForm>();
        popup->setCostTypeAndNum(1, one.price);
        // Answers are strung together, so a listener called twice would show as "paidpaid". Saying
        // no does not call it at all.
        popup->setBtnClickLisner([&](bool paid) { answer += paid ? "paid" : "short"; });
        popup->showTip();
        run(0.5f);
        tap(popup->descendant(one.button));
        run(0.3f);
        EXPECT_EQ(answer, one.answer);
        EXPECT_EQ(player().getPlayerJb(), one.left);
        EXPECT_TRUE(screenFree());
    }
}

TEST_F(RewardsTest, SellsPotionsByTheDozen) {
    player().setPlayerJb(120);
    int bought = 0;
    auto* popup = UIFactory::show<TipYaoShuiBuyForm>(1001);  // 60 coins each
    // A failed purchase becomes -1, to be told apart from 0, which means the listener was never
    // called.
    popup->setBtnClickLisner([&](YaoShuiBuyResultStruct result) { bought = result.success ? result.quantity : -1; });
    popup->showTip();
    run(0.5f);
    EXPECT_FALSE(popup->descendant("Btn_reduce")->seen()) << "there are no fewer than one";
    // The quantity goes from 1 to 2, 3 and back to 2; then 2 potions at 60 take all 120 coins.
    for (const char* button : {"Btn_add", "Btn_add", "Btn_reduce", "Btn_yes"}) tap(popup->descendant(button));
    run(0.3f);
    EXPECT_EQ(bought, 2);
    EXPECT_EQ(player().getPlayerJb(), 0);
    // An unknown potion opens no popup, and show answers null.
    EXPECT_EQ(UIFactory::show<TipYaoShuiBuyForm>(999), nullptr);
}

TEST_F(RewardsTest, AVideoThatNeverComesDoesNotLockThePotionPopup) {
    const struct {
        const char* host;
        int potions;
        Seen after;
    } cases[] = {{"watched", 1, {}}, {"skipped", 0, {Tell::message(101009)}}, {"never", 0, {}}};
    for (const auto& one : cases) {
        SCOPED_TRACE(one.host);
        host->answer("playRewardAd", one.host);
        int potions = 0;
        auto* popup = UIFactory::show<TipVideoGetYaoShuiForm>(1003);
        popup->setBtnClickLisner([&] { ++potions; });
        popup->showTip();
        run(0.5f);
        tap(popup->descendant("Btn_yes"));
        // Pressed between the tap and the host's answer: the popup has to stay, whichever answer
        // is coming.
        back();  // the video is about to cover the screen
        EXPECT_EQ(UIManager::find<TipVideoGetYaoShuiForm>(), popup);
        // Long enough for the wait to end by itself when the host never answers. Only the watched
        // video may bring a potion, and only the skipped one a message.
        run(5.1f);
        EXPECT_EQ(seeAll(), one.after);
        EXPECT_EQ(potions, one.potions);
    }
}

}  // namespace
