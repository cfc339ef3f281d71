// The album shows suits whole: no hat, wing or train reaches over its card. And it names no way to one that leads
// nowhere.
#include <algorithm>
#include <iterator>
#include <set>

#include "GameTest.h"
#include "breeding/Recipes.h"
#include "breeding/SeedSynthesis.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/ProgressTables.h"
#include "data/PurchaseId.h"
#include "data/ShopTables.h"
#include "data/WardrobeTables.h"
#include "desktop/StandInHost.h"
#include "events/EventWindows.h"
#include "host/HostCalls.h"
#include "hud/ControlMenuForm.h"
#include "hud/HudButton.h"
#include "player/Arena.h"
#include "player/EventCenterMgr.h"
#include "shop/Goods.h"
#include "shop/NiuDanRewardTipForm.h"
#include "shop/NiuDanShopForm.h"
#include "ui/PopupForm.h"
#include "ui/Widgets.h"
#include "ui/rewards/RewardGiver.h"
#include "wardrobe/Ways.h"

namespace {

using W = WINDOW_ID;

// Checks the album in two ways: by the place a suit takes on its card, and by the ways to a suit
// that the album names. For the first, a suit is looked up in the open window and its bounds are
// compared with those of its card. For the second, WaysTest sets up a day, walks through the rooms
// and event windows and remembers which windows can be reached. The test then gathers what gives
// each suit, from tables, fixed lists and repeated draws, and compares the number of open ways
// with the number of lines in the album's text. The walk has to come first, since a giver counts
// only if its window was reached.
class AlbumTest : public GameTest {
  protected:
    /// The first visible place of a suit that isn't empty.
    static eng::Node* suitIn(eng::Node* node) {
        // A hidden node ends the search for all that lies below it, so a suit on a page that isn't
        // shown is not found.
        if (!node->visible()) return nullptr;
        if (node->name() == "personNode" && !node->children().empty()) return node;
        for (const auto& child : node->children())
            if (eng::Node* found = suitIn(child.get())) return found;
        return nullptr;
    }
};

TEST_F(AlbumTest, SuitsKeepInsideTheirCards) {
    Player::get().setDressHaveGet(10101, true);
    enterGame();
    constexpr int suits = 2;
    for (const W window : {W::CollectionForm, W::CollectItemInfoForm}) {
        SCOPED_TRACE(windowName(window));
        Form* album = UIFactory::open(window, {suits, 1001});
        ASSERT_TRUE(album);
        run(1.5f);
        eng::Node* place = suitIn(album);
        ASSERT_TRUE(place);
        // Both are measured in world coordinates, so the scale and place of the nodes between them
        // are already counted in. Each side must keep 5 units free.
        const eng::Rect suit = place->children()[0]->worldBounds(), card = place->parent()->worldBounds();
        constexpr float border = 5;
        EXPECT_GE(suit.x, card.x + border);
        EXPECT_GE(suit.y, card.y + border);
        EXPECT_LE(suit.x + suit.width, card.x + card.width - border);
        EXPECT_LE(suit.y + suit.height, card.y + card.height - border);
        album->close();
        run(1);
    }
}

/// A day on which she looks.
struct Day {
    const char* name;
    eng::DateTime date;
    int halloween;
    bool pays, videos, festival = false;
};

// The walk is made in the constructor, so the set of reached windows is complete before the test's
// body runs.
class WaysTest : public GameTest, public testing::WithParamInterface<Day> {
  protected:
    WaysTest() {
        // Host, date and edition have to stand before the first room opens, because the buttons
        // and events found there are taken as the state of that day.
        eng::HostCalls::use(host_);
        eng::Clock::set(GetParam().date);
        Edition::halloween = GetParam().halloween;
        Edition::springFestival = GetParam().festival;
        Edition::chinese = false;
        host_->answer("canPayEstimate", GetParam().pays ? "true" : "false");
        host_->answer("canPlayRewardAd", GetParam().videos ? "true" : "false");
        // The dress room comes first and is the one from which the events are opened; in the
        // garden only the buttons are read.
        for (const EGameFormId room : {EGameFormId::dressRoom, EGameFormId::garden}) lookAround(room);
        // These come up by themselves, and lead no further.
        if (GetParam().festival) reached_.insert({W::ChunJie2021TeHuiForm, W::ChunJie2021PinTuForm});
    }
    // The edition's flags are static and would otherwise carry this day over into the tests that
    // follow.
    ~WaysTest() override {
        eng::HostCalls::use(nullptr);
        Edition::halloween = 1;
        Edition::springFestival = false;
        Edition::chinese = true;
    }
    bool leadsTo(W window) const { return reached_.contains(window); }

  private:
    /// Where the buttons of a room lead, the events that stand in the centre, and the buttons in their windows. For a
    /// video she opens those again that are over.
    void lookAround(EGameFormId room) {
        enterGame();
        if (room == EGameFormId::garden) scenes().onGameGoToGameForm(room);
        run(0.05f);
        Form* hud = UIFactory::show<ControlMenuForm>(0.0f);
        MainForm::current()->addChild(hud, -1);
        run(1);
        // A button that shows is enough for its window to count; the window isn't opened here.
        for (const HudButton& button : hudButtons)
            if (hud->descendant(button.name)->visible()) reached_.insert(button.window);
        // These two are asked for by name, beside the table of buttons.
        for (const auto& [button, window] : {std::pair{"Btn_shop", W::ShopForm}, {"Btn_ws2021", W::WS2021GameForm}})
            if (hud->descendant(button)->visible()) reached_.insert(window);
        // Events count only if the button to their centre shows. The garden would merely go
        // through the same ones again.
        if (!leadsTo(W::EventCenterForm) || room == EGameFormId::garden) return;
        std::vector<int> listed = events().getActiveEventArr();
        if (GetParam().videos) std::ranges::copy(events().getEndEventArr(), std::back_inserter(listed));
        for (const int event : listed) {
            EventWindows::showEventForm(event);
            run(0.5f);
            // The buttons are pressed only in the windows that the event itself brought up. The
            // second look then finds those which the presses opened as well, counts them all and
            // closes them, so that the next event starts with none.
            for (Form* window : open()) press(window);
            for (Form* window : open()) {
                reached_.insert(window->windowId());
                window->close();
            }
            run(0.5f);
        }
    }
    static std::vector<Form*> open() {
        std::vector<Form*> all;
        // Goes through every window id. The cast gives null both for an id without a form and for
        // a form that is no popup, so main forms are neither pressed nor closed.
        for (int id = 0; id < WINDOW_COUNT; ++id)
            if (Form* form = UIManager::findForm(static_cast<W>(id)); dynamic_cast<PopupForm*>(form))
                all.push_back(form);
        return all;
    }
    static void press(Form* window) {
        // The buttons are gathered before the first press, as a press may change the tree that is
        // being walked. Holding them keeps a button alive even if an earlier press removed it from
        // its window.
        std::vector<eng::Hold<eng::Widget>> buttons;
        window->eachFromTop([&](eng::Node* node) {
            auto* widget = dynamic_cast<eng::Widget*>(node);
            // Only what has a handler and can be seen is pressed. The close button is left out, or
            // the window would be gone before it is counted.
            if (widget && widget->hasHandler() && widget->seen() && widget->name() != "Btn_close")
                buttons.emplace_back(widget);
        });
        for (const auto& button : buttons) {
            eng::Touch finger;
            finger.start = finger.point = button->worldBounds().middle();
            // The touch goes straight to the button, not through the director, so a window that an
            // earlier press laid over it doesn't catch it.
            for (const auto phase : {eng::TouchPhase::began, eng::TouchPhase::ended})
                button->onTouchEvent(phase, finger);
            run(0.05f);
        }
    }

    std::shared_ptr<StandInHost> host_ = std::make_shared<StandInHost>();
    std::set<W> reached_;
};

/// A window that gives a suit, or sells it.
struct Giver {
    int suit;
    W window;
    // Such a giver counts only on a day on which she can pay.
    bool forMoney = false;
};

/// What draws is asked often: the suits of which she has a piece then.
template <class Draw>
std::set<int> drawnBy(Draw draw) {
    Player& player = Player::get();
    // Takes all garments away: before the draws, so that only drawn pieces count, and after them,
    // so that the next caller finds an empty wardrobe.
    const auto forget = [&player] {
        for (const auto& [id, garment] : player.getDressDataList().rows()) player.setDressHaveGet(id, false);
    };
    forget();
    for (int i = 0; i < 250; ++i) draw();
    std::set<int> suits;
    // One piece is enough for a suit to count as drawn, and the set names it once however often it
    // came.
    for (const auto& [id, suit] : player.getSuitDataList().rows())
        if (player.getSuitPartGetNum(id) > 0) suits.insert(id);
    forget();
    return suits;
}

/// What comes to her as a gift, or of blending: of any suit of a grade.
std::set<int> inGifts() {
    return drawnBy([] {
        const Player& player = Player::get();
        RewardGiver given;
        for (const auto& [id, day] : player.getSignDataList().rows()) given.give(day.reward);
        for (const auto& [id, gift] : player.getOnLineDataList().rows()) given.give(gift.reward);
        for (const auto& [id, prize] : player.getLuckyDataList().rows()) given.give(prize.reward);
        // 250 rounds with 10 times 4 blendings are 10000; at one in twenty that is about 500
        // garments, enough to meet the suits that can come this way.
        for (int often = 0; often < 10; ++often)  // one in twenty is a garment
            for (const int seed : {1001, 1010, 1019, 1027}) given.give(SeedSynthesis::draw(seed, seed));
    });
}

// Puts together the fixed givers and those that can be read from the tables. Each entry is one
// way, so a suit that two windows give stands here twice and is expected to have two lines in the
// album.
std::vector<Giver> givers() {
    std::vector<Giver> all = {
        {1039, W::DW2021EventForm},      {1042, W::XinShouRenWuForm},    {1045, W::EventRenWuForm},
        {1047, W::WS2021GameForm},       {1065, W::WS2021GameForm},      {1052, W::SD2021HuanLeSongForm},
        {1056, W::ChunJie2021EventForm}, {1057, W::ChunJie2021SignForm}, {1058, W::ChunJie2021PinTuForm},
        {1069, W::WuYi_XHXL_2021Form},   {1070, W::WuYi_WXMJ_2021Form},  {1072, W::DW2021XXLForm},
        {1073, W::XRJ2021_XuYuanForm},   {1074, W::XRJ2021_XiaoChiForm}, {1075, W::XRJ2021_MiniGameForm},
        {1076, W::XRJ2021_MiniGameForm}, {1080, W::ShiYi2021TianMiForm}, {1081, W::ShiYi2021ShouWeiForm},
        {1048, W::ShopForm, true}};
    constexpr std::pair<int, W> packs[] = {{purchase::botanist, W::ShopForm},
                                           {purchase::springSuit1, W::ChunJie2021TeHuiForm},
                                           {purchase::springSuit2, W::ChunJie2021TeHuiForm},
                                           {purchase::mayDayPack, W::WuYiPurchse2021Form},
                                           {purchase::dragonBoatPack, W::DWPurchse2021Form},
                                           {purchase::summerPack, W::XRJ2021PurchaseForm},
                                           {purchase::twilightPack, W::ShiYiPurchase2021Form},
                                           {purchase::luckyStarPack, W::ShiYiPurchase2021Form},
                                           {purchase::christmasPack, W::SD2021PurchaseForm}};
    // The capsules are drawn as the game draws them, and what came out is listed, so a changed set
    // of prizes needs no change here.
    for (const int suit : drawnBy([] { eng::make<NiuDanRewardTipForm>()->setRewardCount(NiuDanShopForm::atOnce); }))
        all.push_back({suit, W::NiuDanShopForm});
    // The arena's prize is a single garment, and the way leads to the suit it belongs to. Without
    // a garment for the current tag there is no entry.
    if (const DressData* prize = Player::get().getDressDataList().getDressDataByID(Arena::getJingJiBigRewardTag()))
        all.push_back({prize->suitId, W::JingJiChangShowForm});
    // What a pack holds is asked of the goods themselves; only the window that sells it is written
    // down above.
    for (const auto& [item, window] : packs)
        for (const RewardData& reward : Goods::rewards(item))
            if (reward.type == REWARD_SUIT) all.push_back({reward.suitId, window, true});
    for (const auto& [id, offer] : Player::get().getClothShopDataList().rows())
        all.push_back({offer.suitId, W::SD2021ClothShopForm, true});
    // For a prize of this type rewardDate holds the id of the suit; other types would put a number
    // of another kind here.
    for (const auto& [id, prize] : Player::get().getMangHeShopDataList().rows())
        if (prize.rewardType == MangHeShopData::suit) all.push_back({prize.rewardDate, W::SD2021MangHeForm, true});
    return all;
}

TEST_P(WaysTest, EachThatTheAlbumNamesLeadsToTheSuit) {
    const Player& player = Player::get();
    const std::string none = Tell::message(msg::notToBeHad);
    std::set<int> seeds = {1045, 1046};  // grown in the greenhouse
    // A seed on sale counts together with its variant, since growing it may bring either.
    for (const int seed : player.getSeedDataList().getBtweenFameSeedIds(1, 4))
        seeds.insert({seed, player.getSeedDataList().row(seed).variateId});
    for (const Recipe& recipe : recipes) seeds.insert(recipe.result);
    // This seed has a shop of its own and can be had only while that shop is reached.
    if (leadsTo(W::SD2021SeedShopForm)) seeds.insert(seed::christmasTree);

    // Gathering the givers and gifts leaves her without a garment, so the ways below are asked for
    // with nothing owned.
    const std::vector<Giver> all = givers();
    const std::set<int> gifts = inGifts();
    for (const auto& [id, suit] : player.getSuitDataList().rows()) {
        if (id == suit::secret) continue;
        const auto open = std::ranges::count_if(all, [&, id = id](const Giver& one) {
            return one.suit == id && leadsTo(one.window) && (GetParam().pays || !one.forMoney);
        });
        const std::string said = Ways::today(suit);
        // The text has one line for each way, so the ways are its line breaks and one more. The
        // message that there is none counts as 0.
        const auto named = said == none ? 0 : 1 + std::ranges::count(said, '\n');
        // Growing and gifts add one line each, however many seeds or gifts there are. A suit with
        // one open window that is also grown and given needs three lines, which is two line
        // breaks.
        EXPECT_EQ(named, open + (suit.seedId && seeds.contains(suit.seedId)) + gifts.contains(id))
            << suit.name.en << ": " << said;
    }
    for (const auto& [id, pet] : player.getPetDataList().rows()) {
        // A pet that asks for no known suit gives null here and passes; for the others the suit
        // asked for must be within reach.
        const SuitData* asked = player.getSuitDataList().getSuitDataByID(pet.conditionSuitId);
        EXPECT_TRUE(!asked || Ways::today(*asked) != none) << pet.petName.en;
    }

    for (const auto& [id, scene] : player.getSceneSelDataList().rows())
        EXPECT_EQ(Ways::today(scene) != none, scene.unlockType == 0 || GetParam().videos) << scene.name.en;

    // This comes last, because a kept seed opens a way that the counts above don't know of. It
    // must show on each of the days, also when the seed's shop is closed.
    Player::get().setSeedNum(seed::christmasTree, 1);
    EXPECT_NE(Ways::today(player.getSuitDataList().row(1043)), none) << "she has kept a seed";
}
// The last three days share one date, so paying and videos are the only things that differ between
// them.
INSTANTIATE_TEST_SUITE_P(Days, WaysTest,
                         testing::Values(Day{"MayDay", {2021, 5, 1, 12, 0, 0}, 1, true, true},
                                         Day{"Halloween", {2021, 10, 31, 12, 0, 0}, 0, true, true},
                                         Day{"Christmas", {2021, 12, 25, 12, 0, 0}, 1, true, true},
                                         Day{"SpringFestival", {2022, 2, 1, 12, 0, 0}, 1, true, true, true},
                                         Day{"YearsLater", {2026, 12, 24, 12, 0, 0}, 1, true, true},
                                         Day{"NothingForSale", {2026, 12, 24, 12, 0, 0}, 1, false, true},
                                         Day{"NoVideos", {2026, 12, 24, 12, 0, 0}, 1, true, false}),
                         [](const auto& day) { return day.param.name; });

}  // namespace
