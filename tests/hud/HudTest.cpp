// The HUD over light main forms: which buttons stand where, what opens them, red dots, drawers, coins that fly, and the
// gift boxes.
#include "GameTest.h"
#include "app/HostReports.h"
#include "data/ProfileKeys.h"
#include "data/ProgressTables.h"
#include "desktop/StandInHost.h"
#include "garden/LandForm.h"
#include "hud/ControlMenuForm.h"
#include "platform/TovSDK.h"
#include "player/EventRenWuDays.h"
#include "player/PlayerNotices.h"
#include "ui/Widgets.h"

using namespace eng;

namespace {

using W = WINDOW_ID;

/// Stands in for a window that a button opens.
class PlainWindow : public Form {
  public:
    // The ID of the window behind `Btn_scenebg`, so a search for that window finds this one.
    static constexpr W ID = W::SceneSelForm;
    PlainWindow() : Form(ID) {}
};

// The constructor doesn't open the HUD: a test first sets what the HUD should find in the profile,
// then calls `open`.
class HudTest : public GameTest {
  protected:
    HudTest() {
        HostCalls::use(host);
        HostReports::listen();
    }
    ~HudTest() override { HostCalls::use(nullptr); }

    /// In the dress room, or in the garden.
    ControlMenuForm* open(EGameFormId where = EGameFormId::dressRoom) {
        // The dress room comes first in both cases, and the garden is reached from it. Each call
        // makes a new HUD and points `hud` at it, so nodes got through `at` before belong to the
        // old one.
        enterGame();
        if (where == EGameFormId::garden) scenes().onGameGoToGameForm(where);
        run(0.05f);
        hud = UIFactory::show<ControlMenuForm>(0.0f);
        MainForm::current()->addChild(hud, -1);
        run(1);
        return hud;
    }
    // Needs an `open` before it, as `hud` is null until then.
    Node* at(const std::string& name) const { return hud->descendant(name); }
    bool shown(const std::string& name) const { return at(name)->visible(); }
    bool dotted(const std::string& button) const { return at(button)->descendant("Image_dot")->visible(); }
    static Player& player() { return Player::get(); }

    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
    ControlMenuForm* hud = nullptr;
};

TEST_F(HudTest, EachMainFormHasItsOwnButtons) {
    open();
    for (const char* name : {"Btn_land", "Btn_clothShop", "Btn_manghe", "Btn_niudan", "Btn_xinshourenwu"})
        EXPECT_TRUE(shown(name)) << name;
    for (const char* name : {"Btn_dress", "Btn_lucky", "Btn_plant", "Btn_hecheng", "Btn_peiyu", "Btn_tongxing"})
        EXPECT_FALSE(shown(name)) << name;
    // `Btn_tongxing` is hidden but keeps its place, so it marks the right end of the row. Four
    // buttons stand at thirds, five at quarters: with the ends at 0 and 600, `Btn_busiCent` is at
    // 400 first, and `Btn_niudan` moves from 600 to 450 when the pass comes.
    const float left = at("Btn_clothShop")->x(), right = at("Btn_tongxing")->x();
    EXPECT_FLOAT_EQ(at("Btn_niudan")->x(), right) << "no season pass: the others close up";
    EXPECT_NEAR(at("Btn_busiCent")->x(), left + (right - left) * 2 / 3, 0.01f);
    Clock::set({2021, 11, 22, 0, 0, 1});
    // Posted after the clock is set, so whoever handles it already reads the new date.
    Notices::post(Notice_New_Day);
    EXPECT_TRUE(shown("Btn_tongxing"));
    EXPECT_NEAR(at("Btn_niudan")->x(), left + (right - left) * 3 / 4, 0.01f) << "room for the new pass";

    tap(at("Btn_land"));  // its HUD and its main form go while it is being handled
    run(3.2f);
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::garden);
    // The old HUD went with the dress room, so a new one is needed before `at` is used again.
    open(EGameFormId::garden);
    for (const char* name : {"Btn_dress", "Btn_lucky", "Btn_plant", "Btn_hecheng", "Btn_peiyu"})
        EXPECT_TRUE(shown(name)) << name;
    for (const char* name : {"Btn_land", "Btn_clothShop", "Btn_manghe", "Btn_newDress", "Btn_xinshourenwu"})
        EXPECT_FALSE(shown(name)) << name;
}

TEST_F(HudTest, RedDotsFollowTheProfile) {
    // Keeps the dots of the cases below dark at the start: the free turn was taken this morning
    // and 20 videos are counted. Level 3 is there because achievements are locked below it, and a
    // locked button shows no dot.
    player().setLuckyLastFreeTime("2021:05:01:11:00:00");
    player().setLuckyVideoCount(20);
    player().setPlayerLv(3);
    open(EGameFormId::garden);
    // `begin` gives the button a reason for its dot and `end` takes that reason away. A case must
    // leave its dot dark again.
    struct {
        const char* button;
        std::function<void()> begin, end;
    } const cases[] = {
        {"Btn_dress", [] { player().setDressHaveGet(10104, true); }, [] { player().setDressHaveBeUsed(10104, true); }},
        {"Btn_renwu",
         [] {
             for (int i = 0; i < 30; ++i) player().addRenWuCompletNum(2);
         },
         [] {
             // Sets the whole range of ids, so the case needn't know which of them the thirty
             // steps have completed.
             for (int id = 1001; id < 1020; ++id) player().setRenWuGetState(id, 2);
         }},
        {"Btn_control",
         [] {
             for (int i = 0; i < 50; ++i) player().addAhiveCompleteNum(2);
         },
         [] {
             for (int id = 1001; id < 1100; ++id) player().setAchiveGetState(id, 2);
         }},
        {"Btn_benifit", [] { run(80); },  // the first gift comes after a minute
         [] { player().setOnLineRewardTaken(1001, true); }},
        {"Btn_lucky", [] { player().setLuckyVideoCount(19); }, [] { player().setLuckyVideoCount(20); }},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.button);
        EXPECT_FALSE(dotted(one.button));
        one.begin();
        // Asked for by hand, so the check doesn't hang on whether the change itself tells the HUD.
        hud->refreshDotVisible();
        EXPECT_TRUE(dotted(one.button));
        one.end();
        hud->refreshDotVisible();
        EXPECT_FALSE(dotted(one.button));
    }
}

TEST_F(HudTest, TheSurpriseWaitsForItsDay) {
    // Stores the text and reads it back through a new `EventSignDays`. The text holds whether the
    // day is signed, the number of the day, and then the date and time. The answer is whether one
    // can sign now, and for which day.
    const auto sign = [](const char* text) {
        Store::setText(DataSave_EventRenWuSignDate, text);
        const EventSignDays days;
        return std::pair{days.canSign(), static_cast<int>(days.day)};
    };
    using Answer = std::pair<bool, int>;
    EXPECT_EQ(sign(""), Answer(true, 1));
    EXPECT_EQ(sign("1"), Answer(true, 1)) << "a text that lost its end is a first use";
    EXPECT_EQ(sign("1_3_2021_5_1_9_0_0"), Answer(false, 3));
    // Signed on day 3 and a new date: the count goes on to 4. In the next line day 3 was not
    // signed, so it stays 3 although three dates have passed.
    EXPECT_EQ(sign("1_3_2021_4_30_9_0_0"), Answer(true, 4));
    EXPECT_EQ(sign("0_3_2021_4_28_9_0_0"), Answer(true, 3)) << "a missed day does not count";
    // Reading also writes: the text now carries the present date and time, with the day still
    // unsigned.
    EXPECT_EQ(Store::getText(DataSave_EventRenWuSignDate), "0_3_2021_5_1_12_0_0");
    EXPECT_EQ(sign("1_14_2021_4_30_9_0_0"), Answer(true, 15)) << "the last one";
    EXPECT_EQ(sign("1_15_2021_4_30_9_0_0"), Answer(false, 16)) << "all fifteen are taken";

    // Five marks and a date. Nothing is open only when all five are 1 and the date is today's; an
    // older date, a lost date or a single 0 opens something.
    const auto gems = [](const char* text) {
        Store::setText(DataSave_EventRenWuGemsDate, text);
        return EventGemVideos().anyOpen();
    };
    EXPECT_FALSE(gems("1_1_1_1_1_2021_5_1_9_0_0"));
    EXPECT_TRUE(gems("1_1_1_1_1_2021_4_30_9_0_0"));
    EXPECT_TRUE(gems("1_1_1_1_1"));
    EXPECT_TRUE(gems("1_1_0_1_1_2021_5_1_9_0_0"));

    // Twelve numbers and a date. With 3 in each of the first four and today's date nothing is
    // open; a 2 among those four, an older date or a text that ends early opens something.
    const auto tasks = [](const char* text) {
        Store::setText(DataSave_EventRenWuRenWuDate, text);
        return EventTimedTasks().anyOpen();
    };
    EXPECT_FALSE(tasks("3_3_3_3_0_0_0_0_1_1_1_1_2021_5_1_9_0_0"));
    EXPECT_TRUE(tasks("3_3_2_3_0_0_0_0_1_1_1_1_2021_5_1_9_0_0"));
    EXPECT_TRUE(tasks("3_3_3_3_0_0_0_0_1_1_1_1_2021_4_30_9_0_0"));
    EXPECT_TRUE(tasks("3_3_3_3"));
}

TEST_F(HudTest, LevelsAndVideosOpenButtons) {
    // Achievements open from level 3. Scenes open at level 4, or before that with a watched video,
    // as the case at level 2 shows.
    struct {
        int level;
        bool watched, achievements, scenes;
    } const cases[] = {
        {1, false, false, false}, {2, true, false, true}, {3, false, true, false}, {4, false, true, true}};
    open();
    // Done before the loop, so an achievement waits at level 1 already and a missing dot can come
    // only from the lock.
    for (int i = 0; i < 10; ++i) player().addAhiveCompleteNum(AchiveData::plant);
    for (const auto& one : cases) {
        SCOPED_TRACE(one.level);
        player().setPlayerLv(one.level);
        Store::setBool("HavePlayVideoUnlockScene", one.watched);
        hud->refreshBtnShowOnLvUp();
        EXPECT_EQ(static_cast<Widget*>(at("Btn_achive"))->enabled(), one.achievements);
        EXPECT_EQ(dotted("Btn_achive"), one.achievements) << "nothing waits behind a locked button";
        EXPECT_EQ(static_cast<Widget*>(at("Btn_scenebg"))->enabled(), one.scenes);
        EXPECT_EQ(shown("Tag_sceneNew"), one.scenes);
        EXPECT_EQ(shown("Text_sceneVideoOpen"), !one.scenes);
    }

    // The last case left the video flag false, so going back to level 1 locks the scenes again.
    player().setPlayerLv(1);
    hud->refreshBtnShowOnLvUp();
    // Opens the drawer, and the second after it lets the drawer slide out before the next tap.
    tap(at("Btn_busiCent"));
    run(1);
    host->answer("playRewardAd", "skipped");
    tap(at("Text_sceneVideoOpen"));
    run(2);
    EXPECT_FALSE(static_cast<Widget*>(at("Btn_scenebg"))->enabled());
    ASSERT_TRUE(UIManager::findForm(W::TipForm)) << "says that there is no reward";
    // Closes the message, which would otherwise stand over the button for the second try.
    back();
    run(1);
    host->answer("playRewardAd", "watched");
    tap(at("Text_sceneVideoOpen"));
    run(2);
    EXPECT_TRUE(static_cast<Widget*>(at("Btn_scenebg"))->enabled());
}

TEST_F(HudTest, AButtonIsNewUntilItsWindowOpened) {
    player().setPlayerLv(4);
    open();
    tap(at("Btn_busiCent"));
    run(1);
    const UIFactory::Opener before =
        UIFactory::standIn(W::SceneSelForm, {[](std::initializer_list<int>) -> Form* { return nullptr; }});
    tap(at("Btn_scenebg"));  // it does not open
    run(1);
    EXPECT_TRUE(shown("Tag_sceneNew"));
    EXPECT_FLOAT_EQ(at("Btn_scenebg")->rotation(), 0);

    standIn<PlainWindow>();
    tap(at("Btn_scenebg"));
    EXPECT_TRUE(UIManager::findForm(W::SceneSelForm));
    EXPECT_FALSE(shown("Tag_sceneNew"));
    UIFactory::standIn(W::SceneSelForm, before);
}

TEST_F(HudTest, OneDrawerIsOpenAtATime) {
    open();
    // A drawer is out when the middle of its background lies within the drawer's own bounds. A
    // closed one has its background moved beyond them.
    const auto isOut = [this](const char* drawer) {
        return at(drawer)->worldBounds().contains(at(drawer)->descendant("scrolBg")->worldBounds().middle());
    };
    for (const auto& [button, drawer] : {std::pair{"Btn_benifit", "Scrol_benifit"},
                                         {"Btn_busiCent", "Scrol_busiCent"},
                                         {"Btn_control", "Scrol_control"}}) {
        tap(at(button));
        run(0.7f);
        for (const char* each : {"Scrol_benifit", "Scrol_busiCent", "Scrol_control"})
            EXPECT_EQ(isOut(each), std::string(each) == drawer) << each << " after " << button;
    }
    // `Btn_control` came last in the loop, so its drawer is the open one and a second tap closes
    // it.
    tap(at("Btn_control"));
    run(0.7f);
    EXPECT_FALSE(isOut("Scrol_control"));
}

TEST_F(HudTest, CoinsFlyToTheirCounter) {
    open();
    Node* sky = at("addMoneyNode");
    Node* icon = at("Image_tag_jb");
    const Vec2 rest = icon->position();
    // The profile is changed first. `showAddJbForm` only shows the gain: the counter reads 1234
    // and not 1244.
    player().setPlayerJb(1234, false);
    hud->showAddJbForm(10, {100, 200});
    EXPECT_EQ(static_cast<Text*>(at("Text_num_jb"))->text(), "1234") << "at once";
    EXPECT_EQ(sky->childCount(), 5);
    // The coins are placed relative to `addMoneyNode`, so the place is turned into world
    // coordinates before it is compared with the point that was passed.
    const Vec2 start = sky->toWorld(sky->children().front()->position());
    EXPECT_NEAR(start.distance({100, 200}), 0, 0.1f);
    // Long enough for one coin to land and push the icon from its place; after one more second the
    // coins are gone and the icon is back.
    run(0.54f);
    EXPECT_NE(icon->position(), rest) << "the first has landed";
    run(1);
    EXPECT_EQ(sky->childCount(), 0);
    EXPECT_EQ(icon->position(), rest);

    // For this far-off point the gems start at the origin of `addMoneyNode` and not at the point
    // itself.
    hud->showAddZuanShiForm(10, {-10000, -10000});
    EXPECT_EQ(sky->children().front()->position(), Vec2());
    run(0.3f);
    // Nothing is expected after this. The test holds if the second that follows runs through
    // without the HUD that the gems were flying in.
    hud->removeFromParent();  // with what is in the air
    run(1);
}

TEST_F(HudTest, TheNewcomerReachesTheGardenOnly) {
    // Set before `open`, so the HUD is built with its buttons already locked.
    player().setYinDaoRunning(true);
    open();
    const auto usable = [this](const char* name) { return static_cast<Widget*>(at(name))->touchEnabled(); };
    EXPECT_TRUE(usable("Btn_land"));
    for (const char* name : {"Btn_player", "Btn_surprise", "Btn_busiCent", "Btn_add_jb", "Image_bg_jb", "Btn_niudan"})
        EXPECT_FALSE(usable(name)) << name;
    // The flag goes down before the call, so that the HUD finds the newcomer's tour over when it
    // unlocks its buttons.
    player().setYinDaoRunning(false);
    hud->onGuidCompleteCall();
    for (const char* name : {"Btn_player", "Btn_surprise", "Btn_busiCent", "Btn_add_jb", "Image_bg_jb", "Btn_niudan"})
        EXPECT_TRUE(usable(name)) << name;
}

TEST_F(HudTest, TheGiftBoxComesByAndPaysForAVideo) {
    open(EGameFormId::garden);
    Form* field = UIFactory::show<LandForm>();
    MainForm::current()->addChild(field, -2);
    Node* box = at("Panel_Box");
    // One visit of the box, from dropping in to the video. It needs the counter at 50. A failed
    // ASSERT leaves only this lambda, not the test.
    const auto accept = [&] {
        hud->showBoxSelectBtn();
        ASSERT_TRUE(box->visible());
        EXPECT_FALSE(static_cast<Widget*>(box)->touchEnabled()) << "it still drops in";
        run(2);
        tap(box);
        run(1);
        Form* offer = UIManager::findForm(W::TipForm);
        ASSERT_TRUE(offer);
        tap(offer->descendant("Btn_video_ok"));
        run(2);
        EXPECT_FALSE(box->visible());
    };
    // 49 is one short of what the box needs; with 50 it comes.
    scenes().getTimeManager()->boxTimeUpdateNum = 49;
    hud->showBoxSelectBtn();
    EXPECT_FALSE(box->visible());

    scenes().getTimeManager()->boxTimeUpdateNum = 50;
    host->answer("playRewardAd", "skipped");
    accept();
    // A skipped video takes the box away just as a watched one does, but pays nothing.
    EXPECT_EQ(player().getPlayerZsh(), 0);
    back();
    run(1);
    scenes().getTimeManager()->boxTimeUpdateNum = 50;
    host->answer("playRewardAd", "watched");
    accept();
    EXPECT_EQ(player().getPlayerZsh(), 5);
    EXPECT_TRUE(UIManager::findForm(W::TipDoubleVideoForm));
    // The counter began anew with the box, so it has to be set to 50 again for the next one. The
    // bound is 10 and not 0 as time has run on since.
    EXPECT_LT(scenes().getTimeManager()->boxTimeUpdateNum, 10);
    back();

    scenes().getTimeManager()->boxTimeUpdateNum = 50;
    hud->showBoxSelectBtn();
    // An untouched box leaves within 21 seconds, and it is back ten seconds later without another
    // call.
    run(21);
    EXPECT_FALSE(box->visible()) << "nobody wanted it";
    run(10);
    EXPECT_TRUE(box->visible());

    // Without a video it can be won in a mini-game.
    host->answer("hasRewardAd", "false");
    hud->showBoxSelectBtn();
    run(2);
    tap(box);
    run(1);
    ASSERT_TRUE(UIManager::findForm(W::TipForm));
    EXPECT_TRUE(UIManager::findForm(W::TipForm)->descendant("Btn_mini_ok")->seen());
}

TEST_F(HudTest, OneOfThreeGiftBoxesIsPaid) {
    open();
    // A box won earlier. The choice uses it up, which is why the count is 0 further down.
    Store::setInt(DataSave_GiftBoxesWon, 1);
    UIFactory::open(W::BoxSelectForm);
    run(2.5f);
    Form* window = UIManager::findForm(W::BoxSelectForm);
    ASSERT_TRUE(window);
    Node* box = window->descendant("Node_reward_2")->descendant("Image_box_1");
    tap(box);
    // Read right after the tap: the gems are paid at once, not when the window closes. They are
    // kept to show that a second box adds none.
    const int gems = player().getPlayerZsh();
    EXPECT_GE(gems, 2);
    EXPECT_LE(gems, 5);
    EXPECT_EQ(Store::getInt(DataSave_GiftBoxesWon), 0);
    tap(window->descendant("Node_reward_1")->descendant("Image_box_1"));
    run(1.5f);
    EXPECT_EQ(player().getPlayerZsh(), gems);
    // The boxes that weren't chosen show what they held as well, so all three texts are filled.
    for (const char* name : {"Node_reward_1", "Node_reward_2", "Node_reward_3"})
        EXPECT_FALSE(static_cast<Text*>(window->descendant(name)->descendant("Text_gold"))->text().empty()) << name;
    run(1);
    EXPECT_FALSE(UIManager::findForm(W::BoxSelectForm));
    EXPECT_TRUE(UIManager::findForm(W::TipRewardForm));
}

TEST_F(HudTest, RatingPaysInTheChannels) {
    for (const auto& [edition, coins] : {std::pair{Edition::kGooglePlay, 0}, {Edition::kDrelkNormal, 300}}) {
        Edition::versionType = edition;
        // Opened once only. The second edition meets the same HUD, so the edition must count when
        // the notice comes, not when the HUD is built.
        if (!hud) open();
        // The first pass leaves this true; without clearing it the check below would prove nothing
        // in the second.
        Store::setBool(DataSave_HaveShowWuXing, false);
        Notices::post(Notice_WuXing_Result_Suc);
        EXPECT_EQ(player().getPlayerJb(), coins);
        EXPECT_TRUE(Store::getBool(DataSave_HaveShowWuXing));
    }
}

}  // namespace
