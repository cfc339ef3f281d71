#include "events/christmas/SD2021HuanLeSongForm.h"

#include <algorithm>

#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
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

static constexpr int kGarments[] = {15206, 15208, 15203, 15207, 15201, 15202, 15209, 15205}, kLastGarment = 15204;
static constexpr int kLastBoard = 2;
static constexpr int kCoins[] = {400, 500, 2000}, kGems[] = {10, 20, 40};  // on each board

static std::string itemName(int place) { return "Node_item_" + std::to_string(place + 1); }

bool SD2021HuanLeSongForm::init() {
    if (!Form::init() || !load("huodong/shengdan2021/SD2021_HuanLe.csb")) return false;
    for (int i = 0; i < chosen_.places.count(); ++i)
        onClick(node<Widget>("tag_icon", node(itemName(i), node("selectItemBaseNode"))), [this, i] { choose(i); });
    onClick("Btn_video", [this] { sing(); });
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::SD2021HuanLeSongInfoForm); });
    bindClose();
    refreshDataShow();
    showRulesOnce(HaveShowSD2021HuanLeSongInfo, WINDOW_ID::SD2021HuanLeSongInfoForm);
    open();
    return true;
}

// --- what it shows ---

void SD2021HuanLeSongForm::refreshDataShow() {
    const int board = std::clamp(board_.get(), 0, kLastBoard);
    text("Text_jbNum")->setText("x" + std::to_string(kCoins[board]));
    text("Text_zshNum")->setText("x" + std::to_string(kGems[board]));
    node("Btn_video")->setVisible(board_ <= kLastBoard);
    node("Text_allGet")->setVisible(board_ > kLastBoard);
    refreshRewardItemsShow();
    refreshSelectItemShow();
}

/// The last board is one row of three.
void SD2021HuanLeSongForm::refreshRewardItemsShow() {
    const bool last = board_ >= kLastBoard;
    for (int i = 0; i < rewards_.places.count(); ++i) {
        Node* item = node(itemName(i), node("rewardItemBaseNode"));
        const int what = rewards_.places[i];
        item->setVisible(!last || what != 0);
        if (last && i == 5) item->setPosition(170, 107);
        if (last && i == 2) item->setPosition(0, 107);
        const DressData* garment = Player::get().getDressDataList().getDressDataByID(what);
        if (garment) image("itemicon", item)->setPicture(garment->iconRes);
        node("itemicon", item)->setVisible(what == REWARD_COINS || what == REWARD_GEMS || garment);
        node("Image_empty", item)->setVisible(what == 0);
        node("itemcover", item)->setVisible(what != 0 && won_.places[i] != 0);
    }
}

void SD2021HuanLeSongForm::refreshSelectItemShow() {
    for (int i = 0; i < chosen_.places.count(); ++i) {
        Node* item = node(itemName(i), node("selectItemBaseNode"));
        const bool chosen = chosen_.places[i] != 0;
        node("tag_cover", item)->setVisible(chosen);
        node<Widget>("tag_icon", item)->setTouchEnabled(!chosen);
    }
}

// --- the game ---

/// Every place has something, or nothing is left to choose.
bool SD2021HuanLeSongForm::isReady() const {
    return board_ >= kLastBoard || !std::ranges::count(rewards_.places.all(), 0) ||
           !std::ranges::count(chosen_.places.all(), 0);
}

void SD2021HuanLeSongForm::choose(int garment) {
    if (isReady()) return Tell::toast(msg::carolPlacesTaken);
    const std::vector<int> rewards = rewards_.places.all();
    const Store::Together together;
    chosen_.places.set(garment, 1);
    rewards_.places.set(static_cast<int>(std::ranges::find(rewards, 0) - rewards.begin()), kGarments[garment]);
    refreshRewardItemsShow();
    refreshSelectItemShow();
}

void SD2021HuanLeSongForm::sing() {
    if (!isReady()) return Tell::toast(msg::carolPlacesEmpty);
    Video::play(video::carol, this, [this] {
        report(moment::carolWatched);
        videoSucGetReward();
        constexpr int watchVideos = 7;
        Player::get().addRenWuCompletNum(watchVideos);  // a carol counts twice for the daily task
    });
}

void SD2021HuanLeSongForm::videoSucGetReward() {
    std::vector<int> open;
    for (int i = 0; i < rewards_.places.count(); ++i)
        if (rewards_.places[i] != 0 && won_.places[i] == 0) open.push_back(i);
    if (open.empty()) return;
    const int place = drawId(open), what = rewards_.places[place];
    const Store::Together wonOnce;
    won_.places.set(place, 1);
    getReward(what);
    report(moment::carolPiece, what);
    if (open.size() == 1) {
        report(moment::carolPiece, 10);
        beginBoard(board_ + 1);
    }
    refreshDataShow();
}

/// A garment that the player has already is worth nothing here.
void SD2021HuanLeSongForm::getReward(int what) {
    const int board = std::clamp(board_.get(), 0, kLastBoard);
    if (what == REWARD_COINS) return Rewards::showMoney(what, kCoins[board]);
    if (what == REWARD_GEMS) return Rewards::showMoney(what, kGems[board]);
    const DressData* garment = Player::get().getDressDataList().getDressDataByID(what);
    if (!garment) return;
    Player::get().setDressHaveGet(what, true);
    Rewards::showItem(garment->iconRes, garment->getDressName(), 0);
}

/// After the last one everything stays as it was won.
void SD2021HuanLeSongForm::beginBoard(int board) {
    board_.set(board);
    if (board > kLastBoard) return;
    rewards_.places.set({board == kLastBoard ? kLastGarment : 0, 0, REWARD_COINS, 0, 0, REWARD_GEMS});
    won_.places.set(std::vector<int>(6, 0));
}
