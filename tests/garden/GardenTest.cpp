// The garden as a whole: calls and what they yield, drops, notices that wait, offers, and a plot that is disturbed.
#include "GameTest.h"
#include "basics/GameTime.h"
#include "basics/TovLayout.h"
#include "data/EventData.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/SaveKeys.h"
#include "data/WardrobeTables.h"
#include "garden/HarvestDrops.h"
#include "garden/LandControlForm.h"
#include "garden/LandForm.h"
#include "garden/LandItem.h"
#include "garden/LandPlantInfoForm.h"
#include "garden/PlantCallDressForm.h"
#include "garden/SeedCall.h"
#include "player/EventCenterMgr.h"
#include "ui/PopupForm.h"
#include "ui/ScrollView.h"
#include "ui/Widgets.h"

namespace {

using W = WINDOW_ID;

// Fixture for tests that drive the garden through its real windows. Seeds, tools and plots are
// best set before open(), since the garden shows what it finds in the player's records when it is
// entered.
class GardenTest : public GameTest {
  protected:
    GardenTest() { standIn<LandControlForm>(); }
    static LandControlForm* open() {
        enterGame();
        scenes().onGameGoToGameForm(EGameFormId::garden);
        run(0.2f);
        return UIManager::find<LandControlForm>();
    }
    static const SeedData& seed(int id) { return *player().getSeedDataList().getSeedDataByID(id); }
    static Player& player() { return Player::get(); }
    // Writes straight into the saved record and keeps the other fields as they were. The reward is
    // marked as taken, so the plant stands there without a payment due.
    static void plant(int plot, int seed, int stage) {
        LandPlantInfoStruct record = player().getLandPlantInfo(plot);
        record.PlantId = seed;
        record.PlantState = stage;
        record.PlantGetReward = true;
        record.UnlockPraNum = 0;
        player().setLandPlantInfo(plot, record);
    }
    /// What the result window shows.
    static std::string called() {
        // Answers "no window" instead of following a null pointer. The window is taken out of the
        // tree directly, without its own way of closing, so the next call starts with a free
        // screen; most tests need only this effect.
        Form* window = UIManager::findForm(W::PlantCallDressForm);
        const std::string words = window ? window->find<eng::Text>("Text_info")->text() : "no window";
        if (window) window->removeFromParent();
        run(0.02f);
        return words;
    }
};

TEST_F(GardenTest, ACallYieldsWhatItsSeedPromises) {
    open();
    SeedCall(seed(1001)).seedCallSuc();
    EXPECT_TRUE(player().getDressHaveGet(10104)) << "the first dress comes first";
    called();
    // Nine calls in all, the first one included, have to complete the suit, in whatever order its
    // remaining parts come.
    for (int i = 0; i < 8; ++i) {
        SeedCall(seed(1001)).seedCallSuc();
        called();
    }
    EXPECT_TRUE(player().isSuitPartAllGet(1001)) << "then what is missing of the starter suit";

    // Owned already: sold.
    const int coins = player().getPlayerJb(), gems = player().getPlayerZsh();
    SeedCall(seed(1001)).seedCallSuc();
    called();
    // Coins and gems are added up because the sale may pay in either of them.
    EXPECT_GT(player().getPlayerJb() + player().getPlayerZsh(), coins + gems);

    SeedCall(seed(1050)).seedCallSuc();
    called();
    EXPECT_EQ(EventCenterMgr::get().getWS2021NanGuaGuoShiCount(), 1);
    SeedCall(seed(1044)).seedCallSuc();
    called();
    // The part found may be any of the three, so the test looks at the sum of the saved counts and
    // not at one of them.
    int lionParts = 0;
    for (int part = 1; part <= 3; ++part)
        lionParts += eng::Store::getInt(savedKey(DataSave_EventShiZiPartNum_CJ2021_, part));
    EXPECT_EQ(lionParts, 1);
}

/// The window of an event that a prize belongs to.
class EventBoard : public PopupForm {
  public:
    // Carries the ID of the real event window, so the factory can build this one in its place and
    // the test finds it under the same ID.
    static constexpr WINDOW_ID ID = W::DW2021EventForm;
    EventBoard() : PopupForm(ID) {}
    void leave() { dismiss(); }
};

TEST_F(GardenTest, AnEventsPrizeLeadsToItsEventAndTheRestWaits) {
    open();
    // Keeps what the factory used for this window until now. It is put back in the last line of
    // the test, as the factory outlives the test.
    const auto before = standIn<EventBoard>();
    // A full key box is the notice that has to wait. Its window may come only when she stays in
    // the garden.
    player().setKeyBoxReady(true);
    events().getEventDataList().getEventDataByID(season::dragonBoat)->setRestartEventTime(GameTime::steady());
    for (const char* way : {"Btn_go", "Btn_later"}) {
        SCOPED_TRACE(way);
        // One side must be a std::string, or two pointers would be compared instead of the
        // letters.
        const bool goes = way == std::string("Btn_go");
        auto* window = UIFactory::open<PlantCallDressForm>(int{PlantCallDressForm::leaves}, false);
        run(3);
        tap(window->descendant(way));
        run(0.5f);
        // Exactly one of the two windows may be there: the event after "Btn_go", the key box after
        // "Btn_later".
        EXPECT_EQ(UIManager::findForm(W::DW2021EventForm) != nullptr, goes);
        EXPECT_EQ(UIManager::findForm(W::JiuGongBoxForm) != nullptr, !goes);
        // The event's window has to be gone before the second round, which checks that it did not
        // open.
        if (auto* board = UIManager::find<EventBoard>()) board->leave();
        run(0.5f);
    }
    UIFactory::standIn(W::DW2021EventForm, before);
}

TEST_F(GardenTest, HarvestsFindKeysAndWhatTheEventsCount) {
    open();
    // Five harvests leave three keys, the most that can be had here, and with the third the box is
    // ready.
    for (int i = 0; i < 5; ++i) HarvestDrops::find(seed(1001), false);
    EXPECT_EQ(player().getKeyBoxKeyCount(), 3);
    EXPECT_TRUE(player().isKeyBoxReady());

    EventCenterMgr& events = EventCenterMgr::get();
    HarvestDrops::find(seed(1049), false);
    EXPECT_EQ(events.getEventTouZiNum(), 0) << "a mere tap finds no dice";
    HarvestDrops::find(seed(1049), true);
    EXPECT_EQ(events.getEventTouZiNum(), 1);
    // One thing an event counts: a day on which the event runs, the number of harvests made on it,
    // and by how much the count must have grown after them.
    struct Case {
        int event;
        eng::DateTime day;
        int harvests;
        std::function<int()> found;
        int expected;
    };
    // The limits show in the numbers. At one flip for every 5th harvest, 30 would bring 6, but 3
    // is the most for a day. Courage comes as 10 for every 2nd harvest, so 10 harvests would bring
    // 50 and the same limit leaves 30.
    const Case cases[] = {
        {1005, {2021, 6, 14, 12, 0, 0}, 30, [&] { return events.getDW2021XXLLastCount(); }, 3},
        {1006, {2021, 7, 20, 12, 0, 0}, 4, [&] { return events.getXRJ2021XuYuanPaperNum(); }, 4},
        {1009, {2021, 10, 2, 12, 0, 0}, 10, [&] { return events.getShiYi2021ShouWeiYongQiCount(); }, 30},
    };
    for (const Case& one : cases) {
        SCOPED_TRACE(one.event);
        // A day on which none of the three events runs. The count is read after this jump and has
        // to stay the same through one harvest.
        eng::Clock::set({2021, 11, 20, 12, 0, 0});
        const int before = one.found();
        HarvestDrops::find(seed(1049), true);  // grade 6 always finds something, but nothing runs
        EXPECT_EQ(one.found(), before);
        eng::Clock::set(one.day);
        for (int i = 0; i < one.harvests; ++i) HarvestDrops::find(seed(1049), true);
        EXPECT_EQ(one.found(), before + one.expected);
    }

    // Of what can bring nothing any more none is found. Dice wait for the other seasons' boards.
    eng::Clock::set({2021, 6, 16, 12, 0, 0});
    // Begins a new day for the events, so that a daily limit reached above cannot be the reason
    // why no flip is found below.
    events.onNewDayCall();
    events.getEventDataList().getEventDataByID(season::mayDayBoard)->setRestartEventTime(GameTime::steady());
    // With all 20 cards matched a further flip has no use, so harvests must stop bringing any,
    // although the event itself runs.
    events.setDW2021XXLItemStateArr(std::vector<int>(20, DW2021State::matched));
    // Makes as many harvests as a flip would need, so a flip that was still given would show.
    // Answers whether a die came instead.
    const auto findsDie = [&] {
        const int dice = events.getEventTouZiNum(), flips = events.getDW2021XXLLastCount();
        for (int i = 0; i < HarvestDrops::callsForFlip; ++i) HarvestDrops::find(seed(1049), true);
        EXPECT_EQ(events.getDW2021XXLLastCount(), flips);
        return events.getEventTouZiNum() > dice;
    };
    // Dice are found as long as one of the three boards still has something to give. Each round
    // checks this first and then marks all 32 rewards of one board as taken; after the third round
    // no die may come any more.
    for (DiceBoard* board : {&events.getWuYi2021Board(), &events.getXRJ2021Board(), &events.getShiYi2021Board()}) {
        EXPECT_TRUE(findsDie());
        board->rewards.set(std::vector<int>(32, 1));
    }
    EXPECT_FALSE(findsDie());
}

TEST_F(GardenTest, ChangedPlantsAreToldOneAfterTheOther) {
    player();
    // The saved text names the seed before and after the change, for the plot at the end of the
    // key.
    eng::Store::setText(savedKey(DataSave_ShowPlantBianYi_, 1001), "1006:9999");  // no such flower: passed over
    eng::Store::setText(savedKey(DataSave_ShowPlantBianYi_, 1005), "1006:1015");
    eng::Store::setText(savedKey(DataSave_ShowPlantBianYi_, 1002), "1003:1012");
    LandControlForm* garden = open();
    // Written for 1005 before 1002, yet told in the order of the plots. Plot 1001 must not open a
    // window or hold up the others.
    for (int plot : {1002, 1005}) {
        Form* window = UIManager::findForm(W::BianYiCongradulateForm);
        ASSERT_NE(window, nullptr) << plot;
        // The note is cleared as soon as its window is there, so the same change isn't told again
        // at the next visit.
        EXPECT_EQ(eng::Store::getText(savedKey(DataSave_ShowPlantBianYi_, plot)), "");
        run(0.6f);
        back();
        run(0.3f);
    }
    EXPECT_TRUE(garden->layersEmpty());
}

TEST_F(GardenTest, ABusyPlotIsLeftAlone) {
    player().setSeedNum(1001, 3);
    player().setYaoShuiNumById(1003, 2);
    plant(1001, 1009, 2);
    LandControlForm* garden = open();
    LandItem* plot = garden->field()->plot(1001);
    const eng::Vec2 at = plot->toWorld({});
    const YaoShuiData& shovel = *player().getYaoShuiDataList().getYaoShuiDataByID(1003);
    // The record is empty at once, although the digging goes on for a while on the screen. That
    // gap is what this test is about.
    garden->field()->onYaoShuiMoveEndCall(shovel, at);
    EXPECT_EQ(player().getLandPlantInfo(1001).PlantId, 0);
    // While it is dug up it takes no seed, and the end of the digging does not take the next plant along.
    garden->field()->onSeedMoveEndCall(seed(1001), at);
    EXPECT_EQ(player().getSeedNum(1001), 3);
    run(1.1f);
    garden->field()->onSeedMoveEndCall(seed(1001), at);
    // The seed has just been put in, so the plot is busy again and must refuse the second shovel.
    // Of the 2 shovels 1 is left, and of the 3 seeds 2.
    garden->field()->onYaoShuiMoveEndCall(shovel, at);
    run(2);
    EXPECT_EQ(player().getLandPlantInfo(1001).PlantId, 1001);
    EXPECT_EQ(player().getYaoShuiNumById(1003), 1);
    EXPECT_EQ(player().getSeedNum(1001), 2);
}

// A flower reaches up over the soil of the plot behind it: the one in front is meant, unless it has no use for it.
TEST_F(GardenTest, AToolOnAFlowersPetalsIsForThatFlower) {
    // Plot 1003 lies in front of plot 1001, and a flower on it covers part of the soil behind. In
    // the table 0 stands for no plot at all.
    enum { behind = 1001, front = 1003 };
    const struct {
        const char* name;
        int tool;
        bool weedsInFront, weedsBehind;
        int usedOn;
    } cases[] = {{"shovel", potion::shovel, false, true, front},
                 {"killer for two", potion::weedKiller, true, true, front},
                 {"killer for the one behind", potion::weedKiller, false, true, behind},
                 {"killer for nobody", potion::weedKiller, false, false, 0}};
    for (const auto& [name, tool, weedsInFront, weedsBehind, usedOn] : cases) {
        SCOPED_TRACE(name);
        for (const auto& [plot, weeds] : {std::pair<int, bool>{behind, weedsBehind}, {front, weedsInFront}}) {
            plant(plot, 1009, 5);
            LandPlantInfoStruct record = player().getLandPlantInfo(plot);
            record.CaoState = weeds;
            player().setLandPlantInfo(plot, record);
        }
        player().setYaoShuiNumById(tool, 2);
        // Leaves the garden first. From the second case on it is open already, and only entering
        // it again brings the changed records to the plots.
        scenes().onGameGoToGameForm(EGameFormId::dressRoom);
        run(0.2f);
        LandForm* field = open()->field();
        // A point 120 above the foot of the front plant. The next line makes sure that the plot
        // behind claims it too; otherwise there would be nothing to decide.
        const eng::Vec2 petals = field->plot(front)->toWorld({0, 120});
        ASSERT_TRUE(field->plot(behind)->covers(petals));
        const YaoShuiData& potion = *player().getYaoShuiDataList().getYaoShuiDataByID(tool);
        // The mark shown while the tool hovers must name the same plot that the drop will use, and
        // no other.
        field->onYaoShuiMoveCall(potion, petals);
        for (int plot : {behind, front})
            EXPECT_EQ(field->plot(plot)->descendant("Image_selectTag")->visible(), plot == usedOn) << plot;
        // What either tool can change on a plot: the shovel its plant, the killer its weeds.
        // Comparing both before and after the drop shows which plot was hit.
        const auto was = [&](int plot) {
            const LandPlant& plant = field->plot(plot)->plant();
            return std::pair{plant.planted(), plant.has(LandTrouble::weeds)};
        };
        const auto whole = std::pair{was(behind), was(front)};
        field->onYaoShuiMoveEndCall(potion, petals);
        EXPECT_EQ(was(behind) != whole.first, usedOn == behind);
        EXPECT_EQ(was(front) != whole.second, usedOn == front);
        if (tool != potion::shovel) continue;
        // The front plot is being dug up now. A second drop on the same spot must not fall through
        // to the flower behind it.
        field->onYaoShuiMoveEndCall(potion, petals);
        EXPECT_TRUE(field->plot(behind)->plant().planted()) << "a second touch of the shovel meant the same flower";
    }
}

TEST_F(GardenTest, AGemSavesHalfAMinuteAndALateVideoTheWholeStage) {
    plant(1001, 1020, 2);
    LandControlForm* garden = open();
    LandItem* plot = garden->field()->plot(1001);
    tap(plot->descendant("Btn_water"));
    run(1.5f);
    plot->showPlant();
    run(0.5f);
    auto* window = UIManager::find<LandPlantInfoForm>();
    // A gem is charged for each half minute begun: 60 seconds make 2 gems, 61 make 3, and a single
    // second still costs 1.
    for (const auto& [seconds, gems] : {std::pair{3600, "120"}, {61, "3"}, {60, "2"}, {1, "1"}}) {
        window->refreshData(seconds);
        EXPECT_EQ(window->find<eng::Text>("Text_cost")->text(), gems) << seconds;
    }
    EXPECT_TRUE(window->descendant("Btn_quick")->seen());
    // Ends the stage from outside while the window is open. The window has to follow by itself and
    // offer the reward instead of the quick finish.
    LandItem::finishPaidStage(1001);
    EXPECT_FALSE(window->descendant("Btn_quick")->seen()) << "it would take gems for nothing";
    EXPECT_TRUE(window->descendant("Btn_reward")->seen());
}

TEST_F(GardenTest, TheShovelDigsWhereItIsPutDownOnly) {
    player().setYaoShuiNumById(1003, 1);
    plant(1001, 1009, 2);
    LandControlForm* garden = open();
    run(1);
    tap(garden->descendant("Btn_plant"));
    run(0.6f);
    tap(garden->descendant("Image_yaoji1"));
    run(0.1f);
    const eng::Vec2 plot = garden->field()->plot(1001)->toWorld({});
    // The cell of the shovel is the last one in the list.
    const eng::Node* shovel = garden->find<eng::ScrollView>("ScrollView_yaoshui")->children().back();
    const eng::Vec2 cell = shovel->descendant("Image_icon")->worldBounds().middle();
    // The ways a drag can end, and the seed that must be in the plot afterwards. The one that
    // really digs has to come last, because it uses up the only shovel and empties the plot for
    // good.
    struct {
        eng::TouchPhase end;
        bool covered;
        int seed;
    } const ways[] = {
        {eng::TouchPhase::cancelled, false, 1009},
        {eng::TouchPhase::ended, true, 1009},  // whoever calls the flower in the window would pay for nothing
        {eng::TouchPhase::ended, false, 0},
    };
    for (const auto& [end, covered, seed] : ways) {
        const auto touch = [](eng::TouchPhase phase, eng::Vec2 at) {
            eng::Director::touch(0, phase, at);
            run(0.02f);
        };
        touch(eng::TouchPhase::began, cell);
        touch(eng::TouchPhase::moved, cell + eng::Vec2{0, 40});
        touch(eng::TouchPhase::moved, plot);
        EXPECT_GT(garden->getSecondBaseNode()->childCount(), 0) << "it follows the finger";
        // Opened in the middle of the drag, so the finger is already down when the window covers
        // the plot.
        Form* window = covered ? UIFactory::open<LandPlantInfoForm>(1001) : nullptr;
        touch(end, plot);
        if (window) window->removeFromParent();
        EXPECT_EQ(player().getLandPlantInfo(1001).PlantId, seed);
        // However the touch ended, the picture that followed the finger must be gone.
        EXPECT_EQ(garden->getSecondBaseNode()->childCount(), 0);
        run(0.6f);  // a quick second tap would count for nothing
    }
}

TEST_F(GardenTest, AButtonHeldUnderABoxThatOpensDoesNothing) {
    plant(1001, 1009, 5);
    open();
    auto* window = UIFactory::open<LandPlantInfoForm>(1001);
    run(0.5f);
    const auto at = [&](const char* name) { return window->find<eng::Widget>(name)->worldBounds().middle(); };
    // A second finger rests on the close button while the tap opens the box. Its release comes
    // when the box lies on top and must no longer count as a click on the window below.
    eng::Director::touch(1, eng::TouchPhase::began, at("Btn_close"));
    tap(window->find<eng::Widget>("btn_call_zsh"));  // no gems: a box asks whether to go to the shop
    ASSERT_NE(UIManager::findForm(W::TipForm), nullptr);
    eng::Director::touch(1, eng::TouchPhase::ended, at("Btn_close"));
    run(0.3f);
    EXPECT_NE(UIManager::findForm(W::LandPlantInfoForm), nullptr);
    tap(UIManager::findForm(W::TipForm)->find<eng::Widget>("Btn_yes"));
    run(0.3f);
    EXPECT_EQ(UIManager::findForm(W::LandPlantInfoForm), nullptr) << "makes room for the shop";
}

/// A phone of the smallest shape, a tall one, a tablet that lies on its side.
class GardenShapeTest : public GardenTest, public testing::WithParamInterface<eng::Size> {
  protected:
    GardenShapeTest() { fit(GetParam()); }
    // The design size is shared by the whole program, so the tests that follow would otherwise run
    // on the last shape set here.
    ~GardenShapeTest() override { fit({640, 960}); }
    static void fit(eng::Size window) {
        eng::Director::setDesignSize(window);
        // The layout is worked out from the design size and so has to be renewed after each change
        // of it.
        TovLayout::TovLayoutInit();
    }
};
INSTANTIATE_TEST_SUITE_P(Screens, GardenShapeTest,
                         testing::Values(eng::Size{640, 960}, eng::Size{640, 1386}, eng::Size{1536, 960}));

// Whatever grows there: no plant is larger than its picture.
TEST_P(GardenShapeTest, SignsCoverNoPlantAndTheTallestStaysBelowTheKeys) {
    const auto [width, height] = GetParam();
    for (int plot = 1001; plot <= 1008; ++plot) plant(plot, 1004, 5);
    LandControlForm* garden = open();
    std::vector<eng::Rect> plants, signs;
    for (int plot = 1001; plot <= 1008; ++plot) {
        LandItem* item = garden->field()->plot(plot);
        eng::Node* root = item->descendant("Node_plant");
        // The room a plant may take: 150 wide and 190 high, measured from its foot. Both corners
        // go through toWorld, so any scale of the plot on this screen is part of the result.
        const eng::Vec2 low = root->toWorld({-75, 0}), high = root->toWorld({75, 190});
        plants.push_back({low, {high.x - low.x, high.y - low.y}});
        for (const char* sign : {"Btn_water", "Btn_jb", "Btn_over", "Btn_pro"})
            signs.push_back(item->descendant(sign)->worldBounds());
    }
    const eng::Rect keys = garden->descendant("Node_HuoDong")->descendant("Panel_touch")->worldBounds();
    for (const eng::Rect& plant : plants) {
        EXPECT_FALSE(plant.meets(keys)) << plant.y + plant.height << " reaches the keys at " << keys.y;
        // Every sign is compared with every plant, not just its own, since a sign can also reach
        // into a neighbouring plot. Signs are measured whether they are shown or not.
        for (const eng::Rect& sign : signs) EXPECT_FALSE(sign.meets(plant)) << sign.x << " is on " << plant.x;
    }
    // Signs must also lie wholly between the left and right edge and below the top of the screen.
    for (const eng::Rect& sign : signs) EXPECT_TRUE(sign.x > 0 && sign.x + sign.width < width && sign.y < height);
}

}  // namespace
