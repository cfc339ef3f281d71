/*
 * Runs a board of prizes that videos win one at a time. The form draws the board and passes taps
 * on; Carols holds the rules and the saved state. The path is choose() until isReady(), then a
 * video, then Carols::sing(), which wins a place and, with the last one, calls begin() for the
 * next board. Since a video can end after the window has closed or the board has moved on, the
 * board number is taken along when it starts and compared when it ends.
 */
#include "events/christmas/SD2021HuanLeSongForm.h"

#include <algorithm>

#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/RewardData.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/Widgets.h"

using namespace eng;

// The place in this list is the index of the garment on screen and in chosen, so the order must
// stay in step with the layout and the saves. The last garment can't be chosen; begin() puts it on
// the last board.
static constexpr int kGarments[] = {15206, 15208, 15203, 15207, 15201, 15202, 15209, 15205}, kLastGarment = 15204;
static constexpr int kLastBoard = 2;
static constexpr int kCoins[] = {400, 500, 2000}, kGems[] = {10, 20, 40};  // on each board

static std::string itemName(int place) { return "Node_item_" + std::to_string(place + 1); }

bool SD2021HuanLeSongForm::init() {
    if (!Form::init() || !load("huodong/shengdan2021/SD2021_HuanLe.csb")) return false;
    for (int i = 0; i < carols_.chosen.places.count(); ++i)
        onClick(node<Widget>("tag_icon", node(itemName(i), node("selectItemBaseNode"))), [this, i] { choose(i); });
    onClick("Btn_video", [this] { sing(); });
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::SD2021HuanLeSongInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    refreshDataShow();
    showRulesOnce(HaveShowSD2021HuanLeSongInfo, WINDOW_ID::SD2021HuanLeSongInfoForm);
    open();
    return true;
}

// --- what it shows ---

void SD2021HuanLeSongForm::refreshDataShow() {
    // The saved board becomes 3 when all is won, one past the end of the two amount tables, so it
    // is held at 2 here.
    const int board = std::clamp(carols_.board.get(), 0, kLastBoard);
    text("Text_jbNum")->setText("x" + std::to_string(kCoins[board]));
    text("Text_zshNum")->setText("x" + std::to_string(kGems[board]));
    node("Btn_video")->setVisible(carols_.board <= kLastBoard);
    node("Text_allGet")->setVisible(carols_.board > kLastBoard);
    refreshRewardItemsShow();
    refreshSelectItemShow();
}

/// The last board is one row of three.
void SD2021HuanLeSongForm::refreshRewardItemsShow() {
    const bool last = carols_.board >= kLastBoard;
    for (int i = 0; i < carols_.rewards.places.count(); ++i) {
        Node* item = node(itemName(i), node("rewardItemBaseNode"));
        // What lies in a place is either a small code (0 empty, 1 coins, 2 gems) or the id of a
        // garment. The last board holds something in places 0, 2 and 5; the empty ones are hidden
        // there and two of the others are moved to close the row.
        const int what = carols_.rewards.places[i];
        item->setVisible(!last || what != 0);
        if (last && i == 5) item->setPosition(170, 107);
        if (last && i == 2) item->setPosition(0, 107);
        const DressData* garment = Player::get().getDressDataList().getDressDataByID(what);
        if (garment) image("itemicon", item)->setPicture(garment->iconRes);
        node("itemicon", item)->setVisible(what == REWARD_COINS || what == REWARD_GEMS || garment);
        node("Image_empty", item)->setVisible(what == 0);
        node("itemcover", item)->setVisible(what != 0 && carols_.won.places[i] != 0);
    }
}

void SD2021HuanLeSongForm::refreshSelectItemShow() {
    for (int i = 0; i < carols_.chosen.places.count(); ++i) {
        Node* item = node(itemName(i), node("selectItemBaseNode"));
        const bool chosen = carols_.chosen.places[i] != 0;
        node("tag_cover", item)->setVisible(chosen);
        // Carols::choose() doesn't look whether a garment was chosen before, so switching off the
        // touch here is what keeps it from filling two places.
        node<Widget>("tag_icon", item)->setTouchEnabled(!chosen);
    }
}

// --- the game ---

void SD2021HuanLeSongForm::choose(int garment) {
    if (!carols_.choose(garment)) return Tell::toast(msg::carolPlacesTaken);
    refreshRewardItemsShow();
    refreshSelectItemShow();
}

void SD2021HuanLeSongForm::sing() {
    if (!carols_.isReady()) return Tell::toast(msg::carolPlacesEmpty);
    const int promised = carols_.board;
    // The callback captures the board number and not the window, which may be gone by then. In
    // that case a fresh Carols reads the saved state and wins the prize there; otherwise the
    // window's own carols_ does it and the screen is refreshed.
    Video::play({video::carol, carols_.open(), {promised}}, this, [promised] {
        report(moment::carolWatched);
        Player::get().addRenWuCompletNum(RenWuData::watchVideos);  // a carol counts twice for the daily task
        auto* board = UIManager::find<SD2021HuanLeSongForm>();
        if (!board) return Carols().sing(promised);
        board->carols_.sing(promised);
        board->refreshDataShow();
    });
}

/// Every place has something, or nothing is left to choose.
bool Carols::isReady() const {
    // The last board counts as ready although two of its places stay 0, because nothing is chosen
    // for it.
    return board >= kLastBoard || !std::ranges::count(rewards.places.all(), 0) ||
           !std::ranges::count(chosen.places.all(), 0);
}

bool Carols::choose(int garment) {
    if (isReady()) return false;
    // One copy, so that the place found and begin() belong to the same vector. The first 0 is
    // filled: on {0, 0, 1, 0, 0, 2} garment 3 puts 15207 in place 0, and the next choices go to
    // places 1, 3 and 4. Two boards with four such places use up the eight garments.
    const std::vector<int> places = rewards.places.all();
    const Store::Together together;
    chosen.places.set(garment, 1);
    rewards.places.set(static_cast<int>(std::ranges::find(places, 0) - places.begin()), kGarments[garment]);
    return true;
}

std::vector<int> Carols::openPlaces() const {
    std::vector<int> open;
    for (int i = 0; i < rewards.places.count(); ++i)
        if (rewards.places[i] != 0 && won.places[i] == 0) open.push_back(i);
    return open;
}

/// Nothing may be left of the board for which the video was asked; the next one is not the player's yet.
void Carols::sing(int promised) {
    const std::vector<int> open = openPlaces();
    // A video that ends too late still pays, by the board it was started for: started on board 0
    // and ended on board 1, it brings 10 gems.
    if (promised != board || open.empty()) return Video::payGems(kGems[std::clamp(promised, 0, kLastBoard)]);
    const int place = drawId(open), what = rewards.places[place];
    const Store::Together wonOnce;
    won.places.set(place, 1);
    // This has to come before begin(), because give() reads the amount from the current board: the
    // coins of board 0 are 400, but would be 500 once board 1 has begun.
    give(what);
    report(moment::carolPiece, what);
    // The list was made before this win, so a size of 1 means that the place just won was the
    // last.
    if (open.size() > 1) return;
    report(moment::carolPiece, 10);
    begin(board + 1);
}

void Carols::give(int what) const {
    const int now = std::clamp(board.get(), 0, kLastBoard);
    if (what == REWARD_COINS) return Rewards::showMoney(what, kCoins[now]);
    if (what == REWARD_GEMS) return Rewards::showMoney(what, kGems[now]);
    Rewards::showGarment(what);
}

/// After the last one everything stays as it was won.
void Carols::begin(int next) {
    board.set(next);
    if (next > kLastBoard) return;
    // The garments chosen so far are not reset along with the board, so the second board offers
    // those that the first one left.
    rewards.places.set({next == kLastBoard ? kLastGarment : 0, 0, REWARD_COINS, 0, 0, REWARD_GEMS});
    won.places.set(std::vector<int>(gifts, 0));
}
