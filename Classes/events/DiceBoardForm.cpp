/*
 * Runs a board game in which a die moves the player's figure round a ring of 32 tiles that pay
 * prizes. A throw is settled first: throwDie has stopAt store the new step and pay the tile, and
 * only then does the window play it. The animation goes from startPlayTouZi through touziPlayAnim
 * and doRoleMove to onRoleMoveEnd, and the prize popup is held back until then. `board.step` is
 * the saved place and `step_` the one on screen, which lags behind during a throw. The static
 * methods work without a window, since a video may end after it has closed.
 */
#include "events/DiceBoardForm.h"

#include <algorithm>
#include <cstdlib>
#include <utility>

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "data/EventTables.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "events/GreatPrize.h"
#include "events/SuitReport.h"
#include "player/BreedingStock.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/RulesForm.h"
#include "ui/ScrollView.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/rewards/TipRewardForm.h"
#include "wardrobe/PersonNode.h"

using namespace eng;

// The tiles must equal pages times tiles of a page: buildRoad starts a road node at every fourth
// tile, and refreshRoadNodePos indexes eight of them.
static constexpr int kTiles = 32, kPages = 8, kTilesOfAPage = 4;
static constexpr float kModelX = 50, kHop = 20;

bool DiceBoardForm::init() {
    if (!Form::init() || !(values_.sound ? load(values_.layout) : Form::load(values_.layout))) return false;
    DiceBoard& board = values_.board();
    // Must be set before the road is placed. buildRoad has to come next, because the two refresh
    // calls index the `cells_` and `roads_` that it fills.
    step_ = board.step;
    buildRoad();
    refreshRewardItem();
    refreshRoadNodePos();
    text("Text_count_shaizi")->setText(events().getEventTouZiNum());

    die_ = Skeleton::create("res/spine/touzi/shaizi.json", "res/spine/touzi/shaizi.atlas");
    node("Node_touzi")->addChild(die_);
    node("Node_touziAnimBaseNode")->setVisible(false);

    // Busy lasts until the turn is over, so that browsing and throwing do not overlap.
    const auto browse = [this](int by) {
        setBusy(true);
        turnPage(by, 0.3f, 0.1f, [this] { setBusy(false); });
    };
    onClick("Btn_left", [browse] { browse(-1); }, 0);
    onClick("Btn_right", [browse] { browse(1); }, 0);
    onClick("Btn_touzi", [this] { roll(); });
    onClick("Btn_touzi_video", [this] { rollFree(); });
    onClick("Btn_info", [this] { UIFactory::open(values_.rules); });
    onClick("Btn_close", [this] { dismiss(); });
    RulesForm::showOnce(board.rulesShown, values_.rules);
    if (values_.counted) report(moment::diceBoard);
    open();
    return true;
}

void DiceBoardForm::buildRoad() {
    auto* view = node<ScrollView>("ScrollView_road");
    view->setTouchEnabled(false);  // the road moves by itself only
    showInfo(0);
    role_ = node("tag_role", view);
    PersonNode* girl = PersonNode::create();
    girl->personOnDressIds(Player::get().getRoleDressIds());
    girl->setAnimtion("idle", true);
    node("Node_role", role_)->addChild(girl);
    int prize = 0;
    for (int tile = 1; tile <= kTiles; ++tile) {
        // The place within a page: tile 5 gives 1 and opens the second road, tile 8 gives 4.
        const int place = (tile - 1) % kTilesOfAPage + 1;
        if (place == 1) roads_.push_back(node("Node_Road_" + std::to_string(roads_.size() + 1), view));
        // Looked up inside its own road, because the names for places 1 to 4 repeat on each page.
        Text* number = text("Text_roadTag_" + std::to_string(place), roads_.back());
        number->setText(tile);
        ImageView* cell = image("rewardbg", number);
        // Stored before the check for a prize, so that `cells_[tile - 1]` fits tiles without one
        // too.
        cells_.push_back(cell);
        const DiceTileData* row = values_.board().tile(tile);
        if (!row || row->rewardType <= 0) continue;
        // For a garment the count column holds the garment's id. That id goes to GreatPrize below,
        // or 0 if no tile has a garment.
        if (row->rewardType == DiceTileData::garment) prize = row->rewardCount;
        image("tag_reward", cell)->setPicture(row->getRewardIcon());
        cell->setTouchEnabled(true);
        cell->onTouch([this, tile](Widget*, TouchPhase phase) {
            // Moves are ignored, so the bubble stays while the finger slides; any other phase
            // after the start hides it.
            if (phase != TouchPhase::moved) showInfo(phase == TouchPhase::began ? tile : 0);
        });
    }
    GreatPrize::show(root(), prize);
}

void DiceBoardForm::refreshRewardItem() {
    for (int tile = 1; tile <= kTiles; ++tile) cells_[tile - 1]->setVisible(values_.board().pays(tile));
    refreshButtons();
}

void DiceBoardForm::refreshButtons() {
    Tell::insteadOf(node("Btn_touzi_video"), values_.board().allFound() ? msg::allFound : 0);
}

bool DiceBoardForm::tellIfAllFound() const {
    const bool all = values_.board().allFound();
    if (all) Tell::toast(msg::allFound);
    return all;
}

/// What a tile pays, in a bubble above it; 0 hides the bubble.
void DiceBoardForm::showInfo(int tile) {
    Node* bubble = node("bg_rewardInfo");
    Text* info = text("Text_rewardInfo");
    bubble->setVisible(tile > 0);
    info->setVisible(tile > 0);
    // Tile 0 has no cell, so it has to leave before the index below.
    if (tile == 0) return;
    Node* cell = cells_[tile - 1];
    // The row is used unchecked: buildRoad lets only tiles with a row and a prize answer touches.
    info->setText(values_.board().tile(tile)->getRewardInfo());
    const float half = bubble->size().width / 2, view = node<ScrollView>("ScrollView_road")->size().width;
    // The cell and the bubble have different parents, so the place goes through world coordinates.
    const float x = bubble->parent()->toNode(cell->parent()->toWorld(cell->position())).x;
    // Keeps the bubble inside the view: 200 wide in a view of 640, its centre stays between 100
    // and 540. It must not be wider than the view, or the limits for clamp would cross.
    for (Node* part : {bubble, static_cast<Node*>(info)}) part->setX(std::clamp(x, half, view - half));
}

// --- the road ---

void DiceBoardForm::refreshRoadNodePos() {
    // Lays the eight pages out as a ring around the page in view. Each is placed from its number,
    // `page_` and `step_`, then shifted by whole rings until it lies from three pages left to four
    // pages right of `first`. At step 1 and page 1, the fifth road stands four pages to the right,
    // while the sixth wraps round to three pages to the left.
    const float ring = kPages * page(), first = values_.firstPage;
    for (int i = 0; i < kPages; ++i) {
        roads_[i]->stopActions();
        float x =
            first + page() * static_cast<float>(i + 1 - page_) - values_.tileWidth * static_cast<float>(step_ - 1);
        while (x < first - 3 * page()) x += ring;
        while (x > first + 4 * page()) x -= ring;
        roads_[i]->setPosition(x, 0);
    }
    role_->stopActions();
    // The figure shifts with the browsed page. On page 2 it stands one page to the left; on page 8
    // the added ring puts it one page to the right.
    role_->setPosition(kModelX - page() * static_cast<float>(page_ - 1) + (page_ > kPages / 2 ? ring : 0),
                       values_.modelY);
}

void DiceBoardForm::moveRoad(float by, float seconds) {
    for (Node* road : roads_) {
        road->stopActions();
        road->run(act::moveBy(seconds, {by, 0}));
    }
}

void DiceBoardForm::turnPage(int by, float seconds, float wait, std::function<void()> then) {
    // Adding `kPages` keeps the remainder from going negative: from page 1, a step of -1 gives 8,
    // and from page 8, a step of 1 gives 1.
    page_ = (page_ - 1 + by + kPages) % kPages + 1;
    const float way = page() * static_cast<float>(-by);
    moveRoad(way, seconds);
    role_->stopActions();
    // The figure travels as far as the road and carries the callback for both. Stopping its
    // actions before that drops `then`.
    role_->run(
        act::sequence(act::moveBy(seconds, {way, 0}), act::delay(wait), act::call([this, then = std::move(then)] {
                          const auto last = then;  // placing the road ends this very action
                          refreshRoadNodePos();
                          last();
                      })));
}

// --- a throw ---

void DiceBoardForm::reportRoll(const DiceBoardValues& values, bool free) {
    if (const DiceBoardValues::Counted* counted = values.counted) {
        report(free ? moment::diceFreeRoll : moment::diceRoll);
        if (firstTime(counted->firstRollKey)) report(counted->firstRoll);
    }
    report(free ? values.freeRoll : values.roll);
}

void DiceBoardForm::roll() {
    if (tellIfAllFound()) return;
    const int dice = events().getEventTouZiNum();
    if (dice < 1) return Tell::inform(msg::noDice);
    text("Text_count_shaizi")->setText(dice - 1);
    // Lives to the end of the function, so it spans both the die taken away here and the step and
    // prize that throwDie stores.
    const Store::Together dieForStep;
    events().setEventTouZiNum(dice - 1);
    throwDie(values_, this, std::rand() % 6 + 1);
    reportRoll(values_, false);
}

void DiceBoardForm::rollFree() {
    // Takes the window's id and not `this`, because the window may be gone when the video ends.
    // The values are held by reference and must still exist then.
    const bool started = Video::play(values_.video, this, [&values = values_, id = windowId()] {
        if (values.board().allFound()) return Video::payGems();  // with her dice, meanwhile
        // If no such window is found the cast gives null, and throwDie then pays without an
        // animation.
        throwDie(values, dynamic_cast<DiceBoardForm*>(UIManager::findForm(id)), std::rand() % freeSteps + 1);
        reportRoll(values, true);
    });
    if (!started || !values_.counted) return;
    report(moment::diceRollVideo);
}

void DiceBoardForm::throwDie(const DiceBoardValues& values, DiceBoardForm* window, int points) {
    // Paid and saved before anything moves, so closing the window midway loses nothing. The step
    // wraps round: from 30, five points lead to (29 + 5) % 32 + 1 = 3.
    const Hold<TipRewardForm> present = stopAt(values, (values.board().step - 1 + points) % kTiles + 1);
    const auto reveal = [present] {
        if (present) present->showTip();
    };
    // With no window free to play the throw, the popup shows at once. That includes a window still
    // busy with an earlier throw.
    if (!window || window->closing() || window->inSuspense()) return reveal();
    window->beginSuspense(reveal);
    window->startPlayTouZi(points);
}

// The road returns to the model by the shorter way round.
void DiceBoardForm::startPlayTouZi(int points) {
    setBusy(true);
    // The throw starts only once the figure's own page is in view. Until then each turn calls this
    // method again: page 3 goes back over 2, page 7 goes on over 8.
    if (page_ == 1) return touziPlayAnim(points);
    turnPage(page_ > kPages / 2 ? 1 : -1, 0.2f, 0.05f, [this, points] { startPlayTouZi(points); });
}

void DiceBoardForm::touziPlayAnim(int points) {
    Node* stage = node("Node_touziAnimBaseNode");
    stage->setVisible(true);
    die_->play("zhishaizi", false);
    die_->queue(std::to_string(points), false);
    // The stage hides after a fixed two seconds, whatever the length of the die's clips, and the
    // walk starts then.
    stage->run(act::sequence(act::delay(2), act::hide(), act::call([this, points] { doRoleMove(points); })));
}

void DiceBoardForm::doRoleMove(int steps) {
    if (steps < 1) return onRoleMoveEnd();
    // Counted before the move, so that refreshRoadNodePos afterwards finds the tile just reached.
    // After 32 comes 1.
    step_ = step_ % kTiles + 1;
    // The road slides one tile to the left while the figure hops on the spot; both take 0.2
    // seconds.
    moveRoad(-values_.tileWidth, 0.2f);
    const Vec2 ground{kModelX, values_.modelY};
    role_->stopActions();
    role_->run(act::sequence(act::moveTo(0.1f, {ground.x, ground.y + kHop}), act::moveTo(0.1f, ground),
                             act::delay(0.05f), act::call([this, steps] {
                                 refreshRoadNodePos();
                                 doRoleMove(steps - 1);
                             })));
}

void DiceBoardForm::onRoleMoveEnd() {
    // Taken from the saved board, since another throw may have been settled while this one was
    // playing.
    step_ = values_.board().step;
    refreshRoadNodePos();
    refreshRewardItem();
    setBusy(false);
    // Comes last, when the road, the cells and the buttons already show the new state.
    endSuspense();
}

/// Saved, and what lies there is the player's. Comes back as the popup that is to show it.
TipRewardForm* DiceBoardForm::stopAt(const DiceBoardValues& values, int tile) {
    const Store::Together paidOnce;
    DiceBoard& board = values.board();
    // Asked before the tile is marked, since the mark may change the answer.
    const bool due = board.pays(tile);
    board.rewards.set(tile - 1, 1);
    board.step.set(tile);
    return due ? payTile(values, tile) : nullptr;
}

TipRewardForm* DiceBoardForm::payTile(const DiceBoardValues& values, int tile) {
    using enum DiceTileData::Type;
    const DiceTileData* row = values.board().tile(tile);
    // Kinds outside the range from coins to garment pay nothing and have no popup. The row itself
    // must exist, so call this only for a tile that pays.
    if (row->rewardType < coins || row->rewardType > garment) return nullptr;
    const int count = row->rewardCount;
    const auto told = [&](int kind) {
        if (values.counted) report(values.counted->prize(kind));
    };
    const auto popup = [](const RewardData& reward) { return Rewards::popup(reward, RewardOffer::coins); };
    switch (row->rewardType) {
        case coins: told(0); return popup({REWARD_COINS, {count}});
        case gems: told(1); return popup({REWARD_GEMS, {count}});
        case insecticide:
        case weedKiller: {
            told(2);
            const int potion = row->rewardType == weedKiller ? potion::weedKiller : potion::insecticide;
            // Credited here, because the popup below gets just a picture, a name and a count.
            Earn::potions(potion, count);
            const YaoShuiData* named = Player::get().getYaoShuiDataList().getYaoShuiDataByID(potion);
            return Rewards::popup(row->getRewardIcon(), named ? named->name.text() : "", count);
        }
        case seed: told(3); return popup({REWARD_PEIYU_SEED, {count}});
        case ticket:
            told(4);  // the ticket alone: the reward of that kind has its materials with it
            BreedingStock::add(BreedingStock::ticket, count);
            return Rewards::popup(row->getRewardIcon(), Tell::message(msg::breedingTicket), count);
        default:
            // After the range check above, only a garment is left. Its `count` is the garment's
            // id, so the reward names that id with a 1 beside it.
            told(5);
            SuitReport::garment(values.garment, count);
            return popup({REWARD_DRESS, {count, 1}});
    }
}
