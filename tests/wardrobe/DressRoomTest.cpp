// The dress room as it is played: taps, long presses and drags on the garments, what the model wears, her pet, and what
// comes up by itself when the room opens.
#include "wardrobe/DressForm.h"

#include <algorithm>
#include <set>

#include "GameTest.h"
#include "anim/Skeleton.h"
#include "app/HostReports.h"
#include "data/ProfileKeys.h"
#include "data/WardrobeTables.h"
#include "desktop/StandInHost.h"
#include "platform/TovSDK.h"
#include "player/PlayerNotices.h"
#include "store/Files.h"
#include "ui/ScrollView.h"
#include "ui/rewards/TipRewardForm.h"
#include "wardrobe/DressListItem.h"
#include "wardrobe/PersonNode.h"
#include "wardrobe/PetNode.h"

using namespace eng;

namespace {

using W = WINDOW_ID;

// --- windows of others: they open and can be closed, or are refused ---
std::vector<std::string> opened;
// Ids in this set make openPlain answer null. Together with the list of opened windows it is
// shared by all tests here; the fixture clears both for each test, but nothing clears them between
// two starts within one.
std::set<W> refused;

template <W id>
class PlainWindow : public Form {
  public:
    PlainWindow() : Form(id) {}
};

template <W id>
Form* openPlain(std::initializer_list<int> arguments) {
    // A refused window is not written down, so the record holds only what really came up.
    if (refused.count(id)) return nullptr;
    opened.push_back(windowName(id));
    // Name and arguments are joined by spaces, as in "CollectItemInfoForm 2 1001", so one
    // comparison checks the window and what it was asked to show.
    for (int argument : arguments) opened.back() += " " + std::to_string(argument);
    return makeWith<PlainWindow<id>>();
}

// Opens the real dress room with the windows around it replaced by plain ones. The former openers
// are kept and put back at the end, as they are shared with the other tests.
class DressRoomTest : public GameTest {
  protected:
    DressRoomTest() {
        opened.clear();
        refused.clear();
        standIn<DressForm>();
        standInPlain<W::GanEn2021PassInfoForm, W::SignForm, W::WuXingForm, W::NewAddOpenLiBaoForm,
                     W::CollectItemInfoForm, W::TipSuitCompleteForm, W::TipLevelUpForm, W::TipSeedFameLvUpForm>();
        HostCalls::use(host);
        HostReports::listen();
        // Keeps the sign-in from coming up by itself and covering the room; the tests of the start
        // take this back.
        Player::get().setSignChecked(true);
    }
    ~DressRoomTest() override {
        for (const auto& [id, opener] : before_) UIFactory::standIn(id, opener);
        HostCalls::use(nullptr);
    }

    // Always brings up a new dress room: from inside the game by way of the garden, otherwise by
    // entering the game scene. Pointers into the former room are of no use afterwards, and the
    // member is set to the new one.
    DressForm* open() {
        if (scenes().inGameScene()) {
            scenes().onGameGoToGameForm(EGameFormId::garden);
            scenes().onGameGoToGameForm(EGameFormId::dressRoom);
        } else {
            scenes().onStatusChanged(ESceneID::game);
        }
        run(0.1f);
        return room = UIManager::find<DressForm>();
    }
    /// The list of one part, slid in.
    void openPart(int part) {
        tap(button(part));
        run(1.5f);
    }
    Node* button(int part) const { return room->descendant("Btn_0" + std::to_string(part)); }
    std::vector<DressListItem*> cells() const {
        std::vector<DressListItem*> all;
        // A child that is no garment cell would stand as null in the list.
        for (const auto& child : room->find<ScrollView>("ScrollView_dress")->children())
            all.push_back(dynamic_cast<DressListItem*>(static_cast<Node*>(child)));
        return all;
    }
    static Node* icon(const DressListItem* cell) { return cell->descendant("icon"); }
    static void own(std::initializer_list<int> garments) {
        for (int garment : garments) Player::get().setDressHaveGet(garment, true);
    }
    static bool previewed() { return MainForm::current()->getSecondBaseNode()->childCount() > 0; }
    static Player& player() { return Player::get(); }

    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
    DressForm* room = nullptr;

  private:
    template <W... ids>
    void standInPlain() {
        (before_.emplace_back(ids, UIFactory::standIn(ids, {openPlain<ids>})), ...);
    }
    std::vector<std::pair<W, UIFactory::Opener>> before_;
};

TEST_F(DressRoomTest, TapsHoldsAndDragsOnOneCell) {
    // Gives the garments 10104 to 10904, one of each suit. The last two digits name the part, here
    // 4.
    for (int suit = 1; suit <= 9; ++suit) own({10004 + 100 * suit});
    open();
    openPart(4);
    ASSERT_EQ(cells().size(), 9u);
    const DressListItem* first = cells()[0];
    const Vec2 at = icon(first)->worldBounds().middle();
    auto* list = room->find<ScrollView>("ScrollView_dress");
    const Node* inner = list->inner();
    const float top = inner->y();
    const auto touch = [](TouchPhase phase, Vec2 point) {
        Director::touch(0, phase, point);
        run(0.02f);
    };

    // Where the finger goes, how long it rests, and whether that shows the preview or puts the
    // garment on. The 8 units of the shaking finger still pass for a tap, while 60 are a drag, and
    // a drag brings no preview however long it lasts.
    struct Case {
        const char* name;
        float up, held;
        bool previews, wears;
    };
    for (const Case& one :
         {Case{"held still", 0, 0.6f, true, false}, Case{"dragged", 60, 0.1f, false, false},
          Case{"dragged slowly", 60, 0.6f, false, false}, Case{"shaken a little", 8, 0.1f, false, true}}) {
        SCOPED_TRACE(one.name);
        // Each case starts with nothing worn on this part, since a tap on a worn garment opens the
        // window of its suit and doesn't dress her.
        player().changeRoleDressId(4, 0);
        touch(TouchPhase::began, at);
        touch(TouchPhase::moved, at + Vec2{0, one.up});
        run(one.held);
        EXPECT_EQ(previewed(), one.previews);
        if (previewed()) {
            const Rect card = MainForm::current()->getSecondBaseNode()->descendant("Image_bg")->worldBounds();
            // The card hangs over the list beside the model and has to end below her chin.
            EXPECT_LE(card.y + card.height, room->chin() + 0.01f) << "it covers her face";
        }
        touch(TouchPhase::ended, at + Vec2{0, one.up});
        EXPECT_FALSE(previewed());
        EXPECT_EQ(player().getRoleDressIdByPart(4), one.wears ? 10104 : 0);
        EXPECT_EQ(inner->y() > top, one.up > 20) << "it scrolls";
        // Lets the list come to rest and takes it back to the top, so that the same point meets
        // the first cell in the next case.
        run(3);
        list->toTop();
    }

    // The preview holds the list, and goes with a finger that is taken away.
    touch(TouchPhase::began, at);
    run(0.6f);
    const float y = inner->y();
    touch(TouchPhase::moved, at + Vec2{0, 90});
    EXPECT_TRUE(previewed());
    // The finger went 90 units, far more than a drag needs, yet the list stays where it was.
    EXPECT_FLOAT_EQ(inner->y(), y);
    touch(TouchPhase::cancelled, at);
    EXPECT_FALSE(previewed());

    // The worn one tells about its suit.
    EXPECT_EQ(opened, std::vector<std::string>());
    tap(icon(first));
    // The last case of the loop left 10104 on, and so this tap falls on a worn garment.
    EXPECT_EQ(opened, std::vector<std::string>{"CollectItemInfoForm 2 1001"});
}

TEST_F(DressRoomTest, TheBarShowsWhatIsOwnedAndNew) {
    own({10304, 10104, 10107});
    open();
    const auto dotted = [this](int part) { return button(part)->child("Image_dot")->visible(); };
    EXPECT_TRUE(dotted(4) && dotted(7));
    EXPECT_FALSE(dotted(1));

    openPart(4);
    ASSERT_EQ(cells().size(), 2u);
    // The cells are sorted by id and not by the order in which the garments came: 10304 was given
    // first but stands below 10104.
    EXPECT_EQ(cells()[0]->garment().id, 10104);
    EXPECT_GT(cells()[0]->y(), cells()[1]->y());
    EXPECT_FLOAT_EQ(button(4)->scale(), 1.05f);
    tap(icon(cells()[0]));
    EXPECT_FALSE(cells()[0]->descendant("Image_Dot")->visible());
    EXPECT_TRUE(cells()[0]->descendant("tag_select")->visible());
    // The dot on the button stays as long as another garment of the part is new. It goes only with
    // the tap on the second one.
    EXPECT_TRUE(dotted(4));
    tap(icon(cells()[1]));
    EXPECT_FALSE(dotted(4));
    EXPECT_FALSE(cells()[0]->descendant("tag_select")->visible());

    // A gift while a garment is looked at.
    Director::touch(0, TouchPhase::began, icon(cells()[0])->worldBounds().middle());
    run(0.6f);
    EXPECT_TRUE(previewed());
    // The new garment comes while the finger is still down. The list is built anew under it, the
    // preview goes, and 10204 takes its place between 10104 and 10304.
    own({10204});
    EXPECT_FALSE(previewed());
    ASSERT_EQ(cells().size(), 3u);
    EXPECT_EQ(cells()[1]->garment().id, 10204);
    EXPECT_TRUE(dotted(4));
    Director::touch(0, TouchPhase::ended, {});
    run(0.6f);

    const float in = button(4)->worldBounds().x;
    // A tap on the part that is open closes it: the button moves back to the right and loses its
    // larger size.
    tap(button(4));
    run(0.6f);
    EXPECT_GT(button(4)->worldBounds().x, in + 100);
    EXPECT_FLOAT_EQ(button(4)->scale(), 1);
}

// Each costs a phone a while: what a list shows has its size in the rules, and only what is seen is read.
TEST_F(DressRoomTest, AFullWardrobeOpensHardlyAnyFiles) {
    for (const auto& [garment, row] : Player::get().getDressDataList().rows())
        Player::get().setDressHaveGet(garment, true);
    // Owning every garment also finishes suits, and their windows would come up over the list.
    Player::get().setSuitCompleteArr({});
    open();
    for (int part = 1; part <= 9; ++part) {
        const int before = Files::opened();
        openPart(part);
        EXPECT_GT(cells().size(), 80u);
        // The count is taken anew for each part, so more than 80 cells have to do with fewer than
        // 10 files, whatever the parts before have read.
        EXPECT_LT(Files::opened() - before, 10) << "part " << part;
    }
}

TEST_F(DressRoomTest, ItOpensOnTheDressThatWasJustCalled) {
    for (int suit = 1; suit <= 20; ++suit) own({10007 + 100 * suit});
    // Of the garments 10107 to 12007 this is the twelfth, so it is looked for at index 11 below.
    player().setNewDressIdToShow(11207);
    open();
    run(1);
    // The wish is used up on opening, or each later visit would jump to the same dress again.
    EXPECT_EQ(player().getNewDressIdToShow(), 0);
    const Rect view = room->descendant("ScrollView_dress")->worldBounds(), cell = icon(cells()[11])->worldBounds();
    // The list has been scrolled until the called garment stands in the middle, and its part is
    // open without a tap.
    EXPECT_NEAR(cell.middle().y, view.middle().y, 1);
    EXPECT_LT(cell.x + cell.width, 640);
    EXPECT_FLOAT_EQ(button(7)->scale(), 1.05f);
}

TEST_F(DressRoomTest, GarmentsComeWithASparkleThatNeverFlickers) {
    open();
    PersonNode* model = PersonNode::create();
    room->addChild(model);
    const int still = model->childCount();
    int flashes = 0;
    for (int i = 0; i < 20; ++i) {  // two seconds of hasty taps
        // A sparkle hangs on the model as a further child, so a child more after a change means
        // that a new one began.
        const int before = model->childCount();
        model->dressRoomPersonChangePart(0, i % 2 ? 10105 : 10205);
        flashes += model->childCount() > before;
        run(0.1f);
    }
    EXPECT_GT(flashes, 2);
    // Twenty changes in two seconds may bring no more than 6 sparkles, so most changes start none
    // of their own; at least 3 must come, so it isn't left out either.
    EXPECT_LE(flashes, 6);
    run(1.2f);
    // Once the last sparkle has run out, nothing of it stays on the model.
    EXPECT_EQ(model->childCount(), still);
}

TEST_F(DressRoomTest, AWideBagTakesOffAWideCircle) {
    own({10206, 11507});
    open();
    player().changeRoleDressId(7, 11507);
    openPart(6);
    // Only the bag is tapped. The other hand is emptied by the rule between the two garments, not
    // by a tap on it.
    tap(icon(cells()[0]));
    EXPECT_EQ(player().getRoleDressIdByPart(6), 10206);
    EXPECT_EQ(player().getRoleDressIdByPart(7), 0);
}

/// Around all that she wears.
static Rect reach(PersonNode* model) {
    return dynamic_cast<Skeleton*>(static_cast<Node*>(model->children().front()))->reach();
}

// Some clothes have wings or a train behind her, some bags take off what she holds in the other hand.
TEST_F(DressRoomTest, WhoChangesOneByOneLooksLikeOneDressedAnew) {
    open();
    Node* place = room->descendant("personNode");
    // Taken before the second model is added, as the room's own model is the last child only until
    // then.
    auto* changed = dynamic_cast<PersonNode*>(static_cast<Node*>(place->children().back()));
    PersonNode* anew = PersonNode::create();
    place->addChild(anew);
    std::vector<const DressData*> garments;
    for (const auto& [id, row] : player().getDressDataList().rows()) garments.push_back(&row);
    for (int i = 0; i < 400; ++i) {
        // The generator isn't seeded here. The message of a failed check names the garment that
        // was put on last, while the ones before it may matter as much.
        const DressData& garment = *garments[static_cast<std::size_t>(std::rand()) % garments.size()];
        // One model goes on from what it wore, the other is told the whole outfit anew. If a
        // change left a wing or a train behind, or forgot to take a piece off, their bounds would
        // differ.
        room->wear(garment);
        anew->personOnDressIds(player().getRoleDressIds());
        // Both are brought to the still picture first, since two models at different moments of an
        // animation would have different bounds anyway.
        for (PersonNode* model : {changed, anew}) model->showStaticPic();
        const Rect one = reach(changed), other = reach(anew);
        ASSERT_FLOAT_EQ(one.x, other.x) << garment.id;
        ASSERT_FLOAT_EQ(one.y, other.y) << garment.id;
        ASSERT_FLOAT_EQ(one.width, other.width) << garment.id;
        ASSERT_FLOAT_EQ(one.height, other.height) << garment.id;
    }
}

TEST_F(DressRoomTest, ModelsWearDifferentThingsThroughTheirAnimations) {
    Director::replace(Scene::create());
    run(0.05f);
    PersonNode *bare = PersonNode::create(), *hooded = PersonNode::create();
    for (PersonNode* model : {bare, hooded}) {
        Director::running()->addChild(model);
        model->showStaticPic();
    }
    bare->personOnDressIds({});
    hooded->personOnDressSuit(1010);
    const Rect small = reach(bare), large = reach(hooded);
    EXPECT_LT(small.width * small.height, large.width * large.height);
    for (PersonNode* model : {bare, hooded}) {
        model->setAnimtion("changqun", false);
        // The second animation follows the first, so after five seconds both models have gone
        // through a change of animation. Each must then have its own width back and not that of
        // the other.
        model->addAnimtion("idle", true);
        run(5);
        model->showStaticPic();
    }
    EXPECT_FLOAT_EQ(reach(bare).width, small.width);
    EXPECT_FLOAT_EQ(reach(hooded).width, large.width);
    // A list of zeros isn't the same as an empty list: with zeros she gets her own hair and
    // clothes, with none she stays bare.
    bare->personOnDressIds({0, 0, 0, 0});
    EXPECT_GT(reach(bare).width, small.width) << "hair and clothes of her own";
}

TEST_F(DressRoomTest, ThePetTalksWhileItStands) {
    player().setSelectedPetId(1001);
    open();
    run(0.5f);
    auto* touch = room->find<Widget>("Btn_petTouch");
    const Node *bubble = room->descendant("Node_talk"), *holder = room->descendant("Node_Pet");
    const Vec2 at = touch->worldBounds().middle();
    // The bubble must go when the finger is lifted and also when the touch is taken away, or it
    // would stay open.
    for (TouchPhase end : {TouchPhase::ended, TouchPhase::cancelled}) {
        Director::touch(0, TouchPhase::began, at);
        run(0.1f);
        EXPECT_TRUE(bubble->visible());
        Director::touch(0, end, at);
        run(0.1f);
        EXPECT_FALSE(bubble->visible());
    }

    // About ten and a half seconds have passed since the room opened, and the pet has started its
    // walk to the left.
    run(9.5f);
    EXPECT_LT(holder->x(), -100);
    Director::touch(0, TouchPhase::began, at);
    run(0.1f);
    EXPECT_FALSE(bubble->visible()) << "it is on its way";
    Director::touch(0, TouchPhase::ended, at);
    // The change comes in the middle of the walk. It has to stop the old walk and put the pet back
    // at 0, or the new one would be carried off.
    room->onPetChangeCall();
    EXPECT_EQ(holder->x(), 0);
    run(7.5f);
    EXPECT_EQ(holder->x(), 0) << "the old walk is over, the new one not due";

    player().setSelectedPetId(0);
    room->onPetChangeCall();
    // Id 0 stands for no pet, and then the holder is left empty.
    EXPECT_EQ(holder->childCount(), 0);
}

// --- what comes up by itself ---

using Seen = std::vector<std::string>;

// Tests the chain of windows that come up after the room opens. makeAllDue prepares the player's
// state, opening the room starts the chain, and closeOne takes one step and says what it met.
class StartTest : public DressRoomTest {
  protected:
    /// Season pass, arena, sign-in, rating, offer, a finished suit.
    void makeAllDue(const std::string& lastSign = "0") {
        host->answer("canPayEstimate", "true");
        // All dates are set against this morning of 1 December. The arena was last saved on the
        // evening of 29 November, so its reward is due.
        Clock::set({2021, 12, 1, 9, 0, 0});
        Store::setText(DataSave_LastSaveJingJiTime, "2021:11:29:20:00:00");
        Store::setInt(DataSave_JingJiGetHuaNum, 260);
        player().setPlayerLv(2);
        player().setLvUpCount(0);
        player().setHuoDongInfoShown(false);
        player().setSignChecked(false);
        player().setWuXingShown(false);
        player().setSceneVisitCount(4);
        player().setSuitCompleteArr({1001});
        player().setSignLastTime(lastSign);
        opened.clear();
    }
    /// Closes what came up, and goes on at once. Answers what it was, "" for nothing.
    static std::string closeOne(const std::function<void()>& then = [] {}) {
        constexpr W windows[] = {W::GanEn2021PassInfoForm, W::SignForm,       W::WuXingForm,
                                 W::NewAddOpenLiBaoForm,   W::TipLevelUpForm, W::TipSuitCompleteForm,
                                 W::TipSeedFameLvUpForm};
        const auto open = std::ranges::find_if(windows, [](W id) { return UIManager::findForm(id); });
        std::string name;
        // The reward is looked for on its own, because it is the real form and not one of the
        // plain windows, and so it never appears in the record.
        if (UIManager::find<TipRewardForm>()) {
            name = "reward";
            run(1);
            back();
            run(0.2f);
            then();
        } else if (open != std::end(windows)) {
            // Read before the window is closed, because closing may bring up the next one and add
            // it to the record.
            name = opened.back();
            // Stands for signing in: the date is now today's. Without it the sign-in would still
            // be due when the room opens again.
            if (*open == W::SignForm) player().setSignLastTime("2021:12:01:09:00:00");
            // What the player does next is handed to the close itself, so it happens in the middle
            // of the step to the next window.
            UIManager::findForm(*open)->close(then);
        } else {
            // With nothing open the action still runs, so no round leaves it out.
            then();
        }
        run(3);  // what came is told before the next one comes
        return name;
    }
    /// Closes what comes, one after the other, and answers what it was.
    std::vector<std::string> start(const std::string& lastSign = "0") {
        makeAllDue(lastSign);
        open();
        Seen seen;
        // Eight rounds are more than the four windows that can come. Empty rounds are skipped, so
        // a window that came twice would show up in the list.
        for (int i = 0; i < 8; ++i)
            if (const std::string one = closeOne(); !one.empty()) seen.push_back(one);
        EXPECT_TRUE(room->layersEmpty());
        return seen;
    }
};

TEST_F(StartTest, EachStepLeadsOnOnceAlsoWhenItIsRefused) {
    const std::string pass = "GanEn2021PassInfoForm 1", suit = "TipSuitCompleteForm 1001";
    EXPECT_EQ(start(), (Seen{pass, "reward", "SignForm", suit}));
    // Sign-in, rating and offer stand in one line, of which a start shows only the first that
    // opens. Refusing one lets the next take its place, and the suit follows in each case.
    refused = {W::SignForm};
    EXPECT_EQ(start(), (Seen{pass, "reward", "WuXingForm", suit}));
    refused = {W::SignForm, W::WuXingForm};
    EXPECT_EQ(start(), (Seen{pass, "reward", "NewAddOpenLiBaoForm 1", suit}));
    refused = {W::SignForm, W::WuXingForm, W::NewAddOpenLiBaoForm};
    EXPECT_EQ(start(), (Seen{pass, "reward", suit}));
    refused = {W::GanEn2021PassInfoForm, W::SignForm, W::WuXingForm, W::NewAddOpenLiBaoForm, W::TipSuitCompleteForm};
    // The arena's reward is paid out even if every plain window is refused, so it doesn't hang on
    // the pass before it.
    EXPECT_EQ(start(), (Seen{"reward"}));
}

/// Whatever the player does in between, the rest still comes, once, and in its order.
TEST_F(StartTest, WhatWaitsComesInEveryRoom) {
    standIn<PlainMainForm<W::LandControlForm, RoomForm>>();
    const auto toOtherRoom = [] {
        const bool dressing = scenes().curGameFormId == EGameFormId::dressRoom;
        scenes().onGameGoToGameForm(dressing ? EGameFormId::garden : EGameFormId::dressRoom);
    };
    // Barely a frame or two lies between the two changes, so the next window may be asked for
    // while the room is already being left.
    const auto thereAndBack = [&] {
        toOtherRoom();
        run(0.05f);
        toOtherRoom();
    };
    const auto away = [] {
        scenes().onGamePauseCall();
        run(1);
        scenes().onGameResumeCall();
    };
    const auto home = [] {
        scenes().onStatusChanged(ESceneID::home);
        run(0.1f);
        // Set before the loading scene starts, so that it leads back into the game.
        scenes().nextSceneId = ESceneID::game;
        scenes().onStatusChanged(ESceneID::load);
    };
    const std::pair<const char*, std::function<void()>> ways[] = {{"goes on", [] {}},
                                                                  {"changes the room", toOtherRoom},
                                                                  {"comes back", thereAndBack},
                                                                  {"pauses", away},
                                                                  {"goes home", home}};
    const Seen all{"GanEn2021PassInfoForm 1", "reward", "SignForm", "TipLevelUpForm 1 2", "TipSuitCompleteForm 1001",
                   "TipSeedFameLvUpForm 1003"};
    // Five ways after each of six windows make thirty starts, each with everything due again.
    for (const auto& [way, go] : ways)
        for (std::size_t after = 0; after < all.size(); ++after) {
            SCOPED_TRACE(testing::Message() << way << " after " << all[after]);
            makeAllDue();
            // Without payment there is no offer, and the next line takes out the rating, so the
            // sign-in is followed by the level here.
            host->answer("canPayEstimate", "false");
            player().setWuXingDone();
            player().setLvUpCount(1);
            player().setSeedFameLvUpArr({1003});
            open();
            run(0.2f);
            Seen seen;
            // Two rounds more than there are windows: a trip can leave a round with nothing open,
            // and a window that came a second time would be caught here.
            for (std::size_t i = 0; i < all.size() + 2; ++i)
                if (const std::string one = i == after ? closeOne(go) : closeOne(); !one.empty()) seen.push_back(one);
            EXPECT_EQ(seen, all);
        }
}

TEST_F(StartTest, TheArenaPaysOnceADay) {
    start();
    EXPECT_EQ(player().getPlayerJb(), 2000);
    EXPECT_EQ(player().getPlayerZsh(), 20);
    EXPECT_EQ(Store::getInt(DataSave_JingJiRewardTag), 3);
    // The flowers are used up by the payment. Those set afterwards stay untouched when the room
    // opens again on the same day.
    EXPECT_EQ(Store::getInt(DataSave_JingJiGetHuaNum), 0);
    Store::setInt(DataSave_JingJiGetHuaNum, 300);
    open();
    run(1);
    EXPECT_EQ(player().getPlayerJb(), 2000);
    EXPECT_EQ(Store::getInt(DataSave_JingJiGetHuaNum), 300) << "they count for tomorrow";
}

TEST_F(StartTest, SignInIsAskedForOnceADay) {
    // What counts is the calendar day, not 24 hours: one second before midnight is only nine hours
    // ago and still makes it due, while midnight of this day doesn't. A date that breaks off after
    // the month counts as no sign-in.
    for (const auto& [last, due] : {std::pair{"0", true},
                                    {"2021:12", true},
                                    {"2021:11:30:23:59:59", true},
                                    {"2021:12:01:00:00:00", false},
                                    {"", true}}) {
        const Seen seen = start(last);
        // The flag is compared as a number: exactly one sign-in when it is due, none otherwise.
        EXPECT_EQ(std::count(seen.begin(), seen.end(), "SignForm"), due) << last;
    }
}

// The overview has two pages, and the packet is opened: whoever waits goes on once, after the last window.
TEST_F(StartTest, TheSpringFestivalLeadsOnOnce) {
    // Set before the room opens; it is static and has to be taken back at the end for the tests
    // that follow.
    Edition::springFestival = true;
    open();
    run(1);
    for (int day : {27, 28, 28}) {  // before it begins, its first day, and again on that day
        Clock::set({2021, 1, day, 9, 0, 0});
        player().setHuoDongInfoShown(false);
        player().setSignChecked(false);
        opened.clear();
        // Both calls lead to the same overview, so two may be waiting for it to close. The sign-in
        // must still come only once.
        room->greet();
        room->showChunJie2021Info();
        run(1);
        Form* overview = UIManager::findForm(W::ChunJie2021AllInfoForm);
        ASSERT_TRUE(overview);
        tap(overview->descendant("Btn_next"));
        tap(overview->descendant("Btn_close"));
        run(1.5f);
        // The packet comes on the first day only, and once: on the second round of the 28th she
        // already has the 8 from the first.
        const bool due = day == 28 && player().getPlayerZsh() == 0;
        EXPECT_EQ(UIManager::findForm(W::ChunJie2021HongBaoForm) != nullptr, due);
        if (due) {
            tap(UIManager::findForm(W::ChunJie2021HongBaoForm)->descendant("Image_bg"));
            run(1);
            // The packet is open but its reward still shows, and until that is closed the sign-in
            // has to wait.
            EXPECT_EQ(opened, Seen{});
            back();
            run(3);
            EXPECT_EQ(player().getPlayerZsh(), 8);
        }
        EXPECT_EQ(opened, Seen{"SignForm"});
        UIManager::findForm(W::SignForm)->close();
        run(1);
    }
    Edition::springFestival = false;
}

}  // namespace
