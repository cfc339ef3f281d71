// The season passes: each is climbed from its first level to its top, and every reward of both tracks comes once.
#include "events/pass/SeasonPasses.h"

#include <algorithm>

#include "GameTest.h"
#include "data/WardrobeTables.h"
#include "draw/Texture.h"
#include "ui/Widgets.h"

namespace {

using W = WINDOW_ID;

// Reaches one pass through plain function pointers. The accessors of Player have a different name
// for each season, and lambdas without captures convert to such pointers, so a new season needs
// one more row in the table below and no new test body.
struct Pass {
    W window;
    const PassDataList& (*table)();
    int (*level)();
    void (*setExp)(int);
};

const Pass passes[] = {
    {W::FlowPass_21_3Form, []() -> const PassDataList& { return Player::get().getFlowPass_21_3DataList(); },
     [] { return Player::get().getFlowPass_21_3Lv(); }, [](int exp) { Player::get().setFlowPass_21_3Exp(exp); }},
    {W::FlowPass_21_2Form, []() -> const PassDataList& { return Player::get().getFlowPass_21_2DataList(); },
     [] { return Player::get().getFlowPass_21_2Lv(); }, [](int exp) { Player::get().setFlowPass_21_2Exp(exp); }},
    {W::TongXingForm, []() -> const PassDataList& { return Player::get().getTongXingDataList(); },
     [] { return Player::get().getTongXingLv(); }, [](int exp) { Player::get().setTongXingExp(exp); }},
};

class SeasonPassTest : public GameTest {
  protected:
    /// Takes every reward that can be taken; answers how many there were.
    static int takeAll(eng::Node* node) {
        // A hidden node ends the walk for everything below it as well, so a reward that isn't on
        // offer is neither touched nor counted.
        if (!node->visible()) return 0;
        int taken = 0;
        // A node of this name is one reward on offer. It is taken and counted as 1, and its own
        // children aren't searched.
        if (node->name() == "bg_select") {
            eng::Widget* card = static_cast<eng::Widget*>(node);
            const eng::Vec2 at = card->worldBounds().middle();  // most columns lie outside the view
            for (auto phase : {eng::TouchPhase::began, eng::TouchPhase::ended})
                card->onTouchEvent(phase, {0, at, at, at, false});
            run(0.02f);
            // Taking a reward can open windows on the upper layer, one after the other. Each gets
            // one step back and a second to go; the limit of ten keeps a window that won't close
            // from hanging the test.
            for (int i = 0; i < 10 && !MainForm::current()->layerEmpty(MainForm::upper); ++i) {
                back();
                run(1);
            }
            EXPECT_FALSE(card->visible()) << "taken, and offered again";
            return 1;
        }
        // The list is held apart from the node, because taking a reward further down may change
        // the tree during the loop.
        const auto children = node->children();
        for (const auto& child : children) taken += takeAll(child.get());
        return taken;
    }
    static int rewards(const Pass& pass, bool paid) {
        int count = 0;
        // A level without a reward on the track asked for has a null list there and isn't counted,
        // so the sum can be smaller than the number of levels.
        for (const auto& [id, row] : pass.table().rows())
            if (paid ? row.tongXingRewardDataList : row.normalRewardDataList) ++count;
        return count;
    }
};

TEST_F(SeasonPassTest, EveryRewardOfBothTracksComesOnce) {
    for (const Pass& pass : passes) {
        SCOPED_TRACE(windowName(pass.window));
        enterGame();
        EXPECT_EQ(pass.level(), 0);
        Form* window = UIFactory::open(pass.window);
        ASSERT_TRUE(window);
        run(1);
        EXPECT_EQ(takeAll(window), 1) << "the free reward of level 0";

        // The level is read again after each grant, so the loop needn't know what a level costs.
        // The limit of 100 ends it if the level stops rising before the top.
        for (int more = 0; pass.level() < pass.table().getLvCount() && more < 100; ++more) pass.setExp(4000);
        // The purchase has to use up exactly these 550 gems, as the balance is compared with 0
        // afterwards.
        Player::get().setPlayerZsh(550);
        tap(window->descendant("Btn_diamod"));  // this host sells nothing
        EXPECT_EQ(Player::get().getPlayerZsh(), 0);
        run(1);
        // The free reward of level 0 is gone already, hence the 1 less. With 10 free and 8 paid
        // rewards in a table, 9 + 8 = 17 would be due here.
        EXPECT_EQ(takeAll(window), rewards(pass, false) - 1 + rewards(pass, true));
        EXPECT_EQ(takeAll(window), 0);
        window->close();
        run(1);

        // A window built anew has to know from the player's data, not from its old cards, what was
        // taken and that the pass was paid for.
        window = UIFactory::open(pass.window);
        run(1);
        EXPECT_EQ(takeAll(window), 0) << "after it was closed";
        EXPECT_FALSE(window->descendant("Btn_diamod")->visible());
        window->close();
        run(1);
    }
}

// She pays for what she sees there: "Level 30: a whole suit!"
TEST_F(SeasonPassTest, TheSuitThatItShowsCanBeWon) {
    const SuitDataList& suits = Player::get().getSuitDataList();
    for (const Pass& pass : passes) {
        SCOPED_TRACE(windowName(pass.window));
        // The key asked for is one above the number of levels, and the row found there has to be
        // level 30.
        const PassLevelData* top = pass.table().find(pass.table().getLvCount() + 1);
        ASSERT_TRUE(top);
        EXPECT_EQ(top->level, 30);
        const RewardData& prize = *top->tongXingRewardDataList->getRewardDataByTag(0);
        // Collects every suit the prize can turn out to be. For any other type of prize the list
        // stays empty, and any_of over an empty list is false, so the test fails instead of
        // passing unnoticed.
        std::vector<int> won;
        if (prize.type == REWARD_SUIT_OF_GRADE) won = suits.getFameSuitIds(prize.fame);
        if (prize.type == REWARD_SUIT_OF_GRADES) won = suits.getBtweenFameSuitIds(prize.fame, prize.fameMax);
        if (prize.type == REWARD_SUIT_RANGE)
            for (int id = prize.suitMinId; id <= prize.suitMaxId; ++id) won.push_back(id);

        enterGame();
        Form* window = UIFactory::open(pass.window);
        // Textures are compared by address: the picture in the window and a view made from the
        // suit's own picture must share one texture object.
        const eng::Texture* shown = window->find<eng::ImageView>("Image_suit")->frame()->texture();
        EXPECT_TRUE(std::ranges::any_of(won, [&](int id) {
            return eng::ImageView::create(suits.getSuitDataByID(id)->showPic)->frame()->texture() == shown;
        }));
        run(1);
        window->close();
        run(1);
    }
}

// Whoever has paid for it, in time or late, finds the way there until she has taken what it owes her. What she earns
// after its season brings no further prize, or it would never go.
TEST_F(SeasonPassTest, ItStaysOpenAsLongAsItOwesAPrize) {
    for (const bool season : {true, false})
        for (const bool bought : {false, true})
            for (const int exp : {0, 1000, 4000}) {
                SCOPED_TRACE((season ? "in its season, " : "after it, ") + std::to_string(exp) +
                             (bought ? ", paid" : ""));
                // Each of the twelve cases starts from an empty store. It has to be opened before
                // the reload, or the entities would still come from the case before.
                eng::Store::open(":memory:");
                EntityMgr::get().reload();
                eng::Clock::set({2021, 12, 1, 12, 0, 0});
                Player& player = Player::get();
                // Earned while the season still runs. The clock jumps only afterwards, because
                // what is earned later brings no prize.
                player.setFlowPass_21_3Exp(exp);
                if (!season) eng::Clock::set({2022, 3, 1, 12, 0, 0});
                TimeManager::rememberDay();
                // Paid after the clock has moved, so the cases outside the season are those of a
                // late purchase.
                player.setFlowPass_21_3ZhengGetState(bought);
                // Even with 0 exp a paid pass is open after its season. Only the three unpaid
                // cases after the season end here.
                ASSERT_EQ(player.isPassOpen(), season || bought);
                if (!player.isPassOpen()) continue;
                enterGame();
                Form* window = UIFactory::open(W::FlowPass_21_3Form);
                run(1);
                EXPECT_EQ(window->descendant("Btn_video")->visible(), season);
                takeAll(window);
                // All that was owed has been taken by now. More exp must not open the pass again
                // once the season is over, while in season it stays open in any case.
                player.setFlowPass_21_3Exp(4000);
                EXPECT_EQ(player.isPassOpen(), season);
                window->close();
                run(1);
            }
}

}  // namespace
