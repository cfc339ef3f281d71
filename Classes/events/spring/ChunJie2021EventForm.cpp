/*
 * Runs the window of the lion event with three pages: a seed shop, an exchange of lion parts and
 * the making of a lion. The pages share the player's stock of parts, numbered 1 to 3: the exchange
 * turns two of one kind into one of another, a video adds a random one, and a lion uses up one of
 * each for a random prize. Parts are won through winLionPart, which adds and announces them.
 */
#include "events/spring/ChunJie2021EventForm.h"

#include <cstdlib>

#include "basics/Figures.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "events/SeedShop.h"
#include "player/DayCount.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

using namespace eng;

// --- the seeds ---

static const DayCount& videos() {
    // The count is saved under a key with the seed's id, next to a key for the day. Being a
    // function's static, it is built at the first call.
    static const DayCount count(savedKey(DataSave_EventSeedVideoNum_CJ2021_, seed::lion),
                                DataSave_EventSeedOpenDay_CJ2021);
    return count;
}

static const SeedShopValues seeds{.seed = seed::lion,
                                  .layout = "huodong/chunjie2021/chunjieEventSeedItem.csb",
                                  .video = video::springSeed,
                                  .watched = [] { return videos().get(); },
                                  .setWatched = [](int count) { videos().set(count); },
                                  .asked = moment::lionSeedVideo};

using ChunJie2021EventSeedNode = SeedShopPage<seeds>;

/// The player gets a part of the dancing lion, and a popup says so.
static void winLionPart(int part) {
    // Part must be 1, 2 or 3, since part - 1 indexes this array.
    static constexpr const char* pictures[] = {"tou", "shen", "wei"};
    Player::get().addShiZiPart(part, 1);
    Rewards::showItem(std::string("res/pic/huodong/chunjie2021/event/tag_") + pictures[part - 1] + ".png",
                      Tell::message(msg::lionPartName(part)), 1);
}

// --- the exchange (duihuan): two parts of one kind for one of another ---

class ChunJie2021EventDuiHuanNode : public TabPage {
  public:
    explicit ChunJie2021EventDuiHuanNode(Form* window) : TabPage(window, "Node_duihuan") {
        struct Trade {
            int get, pay;
        };
        // Each pair of different kinds appears once, in the order of the plates bg_item_1 to
        // bg_item_6. The array is static because the click handlers keep references to its entries
        // after the constructor has returned.
        static constexpr Trade trades[] = {{1, 2}, {1, 3}, {2, 1}, {2, 3}, {3, 1}, {3, 2}};
        for (int i = 1; const Trade& trade : trades) {
            Node* plate = node("bg_item_" + std::to_string(i++));
            fillIn(text("Text_pay", plate), {{"price", price}});
            Form::onClick(node<Widget>("Btn_buy", plate), [&trade] { buyItem(trade.get, trade.pay); });
        }
    }

  private:
    static constexpr int price = ChunJie2021EventForm::partsForPart;
    static void buyItem(int get, int pay) {
        // Checked before anything changes, so a refused trade costs nothing.
        if (Player::get().getShiZiPartNum(pay) < price) return Tell::inform(msg::lionPartsShort);
        const Store::Together together;
        Player::get().addShiZiPart(pay, -price);
        winLionPart(get);
    }
};

// --- the lion (choujiang: the draw) ---

class ChunJie2021EventChouJiangNode : public TabPage {
  public:
    explicit ChunJie2021EventChouJiangNode(Form* window) : TabPage(window, "Node_choujiang") {
        onClick("Btn_zhizuo", [this] { make(); });
        onClick("Btn_video", [this] { watch(); });
    }
    void refreshShowData() override {
        // The places are listed in the order of the part numbers, which part++ counts along.
        for (int part = 1; const char* place : {"Node_tou", "Node_shen", "Node_wei"})
            text("Text_num", node(place))->setText("X " + std::to_string(Player::get().getShiZiPartNum(part++)));
    }

  private:
    void make() {
        // All three kinds are checked before the first is taken, so a lion that can't be finished
        // uses up no parts.
        for (const int part : {1, 2, 3})
            if (Player::get().getShiZiPartNum(part) < 1) return Tell::toast(msg::lionPartsShort);
        // Lives to the end of the method, so the loss of the parts and the prize fall under the
        // same guard.
        const Store::Together together;
        for (const int part : {1, 2, 3}) Player::get().addShiZiPart(part, -1);
        report(moment::lionMade);
        if (firstTime(spring2021LionMakeFirst)) report(moment::firstLion);
        win();
        refreshShowData();
    }

    static void win() {
        // A draw from 0 to 99: 0 to 29 pays 388 coins, 30 to 59 pays 5 gems, and the remaining 40
        // values give one of nine garments, 15601 to 15609.
        const int chance = std::rand() % 100;
        if (chance < 30) return Rewards::showMoney(REWARD_COINS, 388);
        if (chance < 60) return Rewards::showMoney(REWARD_GEMS, 5);
        constexpr int suit = 1056;
        const int garment = 15601 + std::rand() % 9;
        // Asked before the garment is shown as won; otherwise a duplicate drawn with the suit
        // complete could be reported as completing it.
        const bool isNew = !Player::get().getDressHaveGet(garment);
        Rewards::showGarment(garment);
        if (isNew && Player::get().isSuitPartAllGet(suit)) report(moment::lionSuit);
    }

    void watch() {
        report(moment::lionPartVideo);
        // Captures nothing, so paying the part doesn't depend on the page; the counts are redrawn
        // in the other callback.
        const auto pay = [] {
            winLionPart(std::rand() % 3 + 1);
            report(moment::lionPartWatched);
        };
        Video::play(video::lionPart, this, pay, [this] { refreshShowData(); });
    }
};

bool ChunJie2021EventForm::init() {
    if (!Form::init() || !load("huodong/chunjie2021/chunjieEvent.csb")) return false;
    tabs_.add<ChunJie2021EventSeedNode>("Btn_seed");
    tabs_.add<ChunJie2021EventDuiHuanNode>("Btn_duihuan");
    tabs_.add<ChunJie2021EventChouJiangNode>("Btn_choujiang");
    // Pages count from 1 in the order they were added. The handler is set before the first turnTo,
    // so it is in place for the opening page too.
    tabs_.onTurn([](int page) {
        if (page == 1) report(moment::lionSeeds);
        if (page == 3) report(moment::lionDance);
    });
    tabs_.turnTo(first_);
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::ChunJie2021EventInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}
