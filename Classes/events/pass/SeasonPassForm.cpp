/*
 * Draws a season pass as a horizontal strip of level columns, where the player claims rewards,
 * buys the pass or watches videos for exp. The window reads and writes progress through the
 * function pointers of its SeasonPass record, so one code serves passes that are saved in
 * different ways. buildStrip has to run before refreshUIShow, which redraws columns and header
 * from the current progress. A claim goes through PassLevel::take, which marks the level, pays and
 * redraws its own column; purchases and videos come back to refreshUIShow for the whole window.
 */
#include "events/pass/SeasonPassForm.h"

#include <algorithm>

#include "action/Action.h"
#include "basics/Figures.h"
#include "basics/TovActions.h"
#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "player/BreedingStock.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "shop/Orders.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/ScrollView.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

using namespace eng;

static constexpr int kVideoExp = 2000;
// Width of one level's column; the strip's length, the marker and the scroll position are all
// multiples of it.
static constexpr float kColumn = 120;

// --- a level ---

namespace {

// Grades run from 1 to 6, so 1 gives "c" and 6 gives "sp". Anything else, like the 0 passed for
// REWARD_UNUSED, gets the "unknow" tag instead of reading past the array.
std::string seedOfGrade(int grade) {
    static constexpr const char* names[] = {"c", "b", "a", "s", "ss", "sp"};
    const bool known = grade >= 1 && grade <= 6;
    return std::string("res/pic/common/tag_seed_") + (known ? names[grade - 1] : "unknow") + ".png";
}

std::string pictureOf(const RewardData& reward) {
    const Player& player = Player::get();
    switch (reward.type) {
        case REWARD_COINS:
        case REWARD_GEMS: return Player::getRewardIconByType(reward.type);
        case REWARD_SEED: {
            // An id that the table doesn't know gives an empty path instead of a null dereference;
            // garments and suits below do the same.
            const SeedData* seed = player.getSeedDataList().getSeedDataByID(reward.seedId);
            return seed ? seed->iconRes : "";
        }
        case REWARD_DRESS: {
            const DressData* garment = player.getDressDataList().getDressDataByID(reward.dressId);
            return garment ? garment->iconRes : "";
        }
        case REWARD_SUIT: {
            const SuitData* suit = player.getSuitDataList().getSuitDataByID(reward.suitId);
            return suit ? suit->showPic : "";
        }
        // Capped at 4, so a fame of 5 or 6 shows the "s" tag as well.
        case REWARD_PASS_SEED: return seedOfGrade(std::min(reward.tongXingSeedFame, 4));
        case REWARD_SEED_OF_GRADE: return seedOfGrade(reward.fame);
        case REWARD_UNUSED: return seedOfGrade(0);
        case REWARD_PEIYU_SEED: return BreedingStock::picture(BreedingStock::magicSeed);
        case REWARD_PEIYU_MATERIALS: return "res/pic/huodong/FlowPass/21_1/brisle_passport_material.png";
        case REWARD_SUIT_RANGE:
        case REWARD_SUIT_OF_GRADE:
        case REWARD_SUIT_OF_GRADES: return "res/pic/common/tag_suit_rand.png";
        default: return "res/pic/common/tag_dress_rand.png";
    }
}

/// Garments and suits come alone.
bool isCounted(const RewardData& reward) {
    switch (reward.type) {
        case REWARD_COINS:
        case REWARD_GEMS:
        case REWARD_SEED:
        case REWARD_PASS_SEED:
        case REWARD_SEED_OF_GRADE:
        case REWARD_UNUSED:
        case REWARD_PEIYU_SEED:
        case REWARD_PEIYU_MATERIALS: return true;
        default: return false;
    }
}

/// Two above each other, or one in the middle; a single suit has a place of its own.
void showRewards(Node* half, const RewardDataList& rewards) {
    const bool suit = rewards.count() == 1 && rewards.getRewardDataByTag(0)->type == REWARD_SUIT;
    for (int place = 1; place <= 3; ++place) {
        auto* icon = half->find<ImageView>("reward_icon_" + std::to_string(place));
        // A single suit fills place 3 and leaves 1 and 2 empty. Otherwise places 1 and 2 take the
        // entries 0 and 1, and 3 stays empty. A null entry hides its icon.
        const RewardData* reward = suit         ? place == 3 ? rewards.getRewardDataByTag(0) : nullptr
                                   : place == 3 ? nullptr
                                                : rewards.getRewardDataByTag(place - 1);
        icon->setVisible(reward);
        if (!reward) continue;
        icon->setPicture(pictureOf(*reward));
        auto* count = icon->find<Text>("Text_num");
        count->setVisible(isCounted(*reward));
        count->setText(reward->count);
        // With one reward there is nothing above or below it, so the icon moves to the middle
        // line.
        if (rewards.count() == 1) icon->setY(0);
    }
}

const char* nameOf(SeasonPass::Track track) { return track == SeasonPass::free ? "Node_normal" : "Node_tongxing"; }

}  // namespace

// The optional is empty where a level pays nothing on that track, so test it before dereferencing.
const std::optional<RewardDataList>& PassLevel::rewards(SeasonPass::Track track) const {
    return track == SeasonPass::free ? row_->normalRewardDataList : row_->tongXingRewardDataList;
}

// Keeps the addresses of pass and row rather than copies, so both must outlive the node.
bool PassLevel::init(const SeasonPass& pass, const PassLevelData& row) {
    if (!Node::init()) return false;
    pass_ = &pass;
    row_ = &row;
    layout_ = Layout::load(std::string("res/ui/") + pass.levelLayout);
    addChild(layout_);
    for (const SeasonPass::Track track : {SeasonPass::free, SeasonPass::paid}) {
        auto* half = layout_->find<Node>(nameOf(track));
        // A half without rewards is hidden together with its bg_select button. This matters
        // because take dereferences the optional without a test of its own.
        half->setVisible(rewards(track).has_value());
        if (rewards(track)) showRewards(half, *rewards(track));
        Form::onClick(half->find<Widget>("bg_select"), [this, track] { take(track); });
    }
    for (const char* badge : {"bg_lv_1", "bg_lv_2"})
        layout_->find<Node>(badge)->find<Text>("Text_lv")->setText(row.level);
    refreshItemShow();
    return true;
}

// Works out each half anew from the pass: the claim button needs the level reached, the track open
// and the reward not yet taken. The paid track opens when the pass is bought, so levels reached
// earlier become claimable then too.
void PassLevel::refreshItemShow() {
    const bool reached = row_->level <= pass_->level();
    for (const SeasonPass::Track track : {SeasonPass::free, SeasonPass::paid}) {
        const bool taken = reached && pass_->taken(track, row_->level);
        const bool open = track == SeasonPass::free || pass_->bought();
        auto* half = layout_->find<Node>(nameOf(track));
        half->find<Node>("bg_select")->setVisible(reached && open && !taken);
        half->find<Node>("tag_get")->setVisible(taken);
    }
    layout_->find<Node>("bg_lv_1")->setVisible(!reached);
    layout_->find<Node>("bg_lv_2")->setVisible(reached);
    layout_->find<Node>("tag_unlock")->setVisible(reached);
}

void PassLevel::take(SeasonPass::Track track) {
    // A second tap that arrives before the button is hidden must not pay again.
    if (pass_->taken(track, row_->level)) return;
    {
        // The block bounds the life of paidOnce: the mark and the reward fall within it, the
        // redraw and the reports come after. The mark is set before the reward is handed out.
        const Store::Together paidOnce;
        pass_->take(track, row_->level);
        Rewards::show(*rewards(track));
    }
    refreshItemShow();
    if (Hud* hud = Hud::current()) hud->refreshData();  // after the season the last prize takes the button with it
    if (pass_->reported) report(track == SeasonPass::free ? moment::passFreeTaken : moment::passPaidTaken);
}

// --- the window ---

static bool isOver(const SeasonPass& pass) { return pass.current && Player::isSeasonOver(); }

// The layout has to be loaded before any node is looked up, and the strip built before
// refreshUIShow, which uses view_ and levels_.
bool SeasonPassForm::init() {
    if (!Form::init() || !load(pass_.layout)) return false;
    buildStrip();
    auto* buy = node<Button>("Btn_buy");
    PriceButton::show(buy, purchase::seasonPass);
    onClick("Btn_buy", [this] {
        // The first callback just redraws; the second goes through refreshData, which may close
        // the window if the pass is no longer open.
        Purchase::buy(purchase::seasonPass, this, [this] { refreshUIShow(); }, [this] { refreshData(); });
    });
    fillIn(text("Text_zsh"), {{"price", Player::gemsForPass}});
    onClick("Btn_diamod", [this] { buyForGems(); });
    onClick("Btn_video", [this] { watchForExp(); });
    onClick("Btn_close", [this] { dismiss(); });
    if (pass_.current) onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::GanEn2021PassInfoForm); });
    for (const char* name : {"Btn_buy", "Btn_diamod"})
        tov::TovActions::PulseNode(node(name), 1.05f, 0.95f, 0.5f, true, false);
    refreshUIShow();
    if (pass_.current) showLevel(0);
    report(moment::passOpened);
    open();
    return true;
}

void SeasonPassForm::buildStrip() {
    view_ = node<ScrollView>("ScrollView_reward");
    const Size view = view_->size();
    // One column longer than the number of levels: 50 levels make a strip of 51 * 120 = 6120.
    view_->setInnerSize({kColumn * static_cast<float>(topLevel() + 1), view.height});
    for (const auto& [id, row] : pass_.table().rows()) {
        PassLevel* level = PassLevel::create(pass_, row);
        // levels_ doesn't hold this column yet, so its size is the column's index: the centres lie
        // at 60, 180, 300 and so on. The columns follow the order in which the table yields its
        // rows.
        level->setPosition(kColumn * (static_cast<float>(levels_.size()) + 0.5f), view.height / 2);
        node("Node_reward")->addChild(level);
        levels_.push_back(level);
    }
}

void SeasonPassForm::refreshUIShow() {
    for (PassLevel* level : levels_) level->refreshItemShow();
    const int level = pass_.level();
    const PassLevelData* row = pass_.table().find(level + 1);
    // At the top level there is no next row, and needed falls back to 1. It also keeps the
    // division for the bar away from zero. With 500 exp of 2000 the bar stands at 25 percent.
    const int needed = std::max(1, row ? row->exp : 1);
    text("Text_lv")->setText(level);
    text("Text_exp")->setText(pass_.exp());
    text("Text_exp_aid")->setText("/" + std::to_string(needed));
    node<LoadingBar>("LoadingBar_lv")->setPercent(static_cast<float>(pass_.exp()) * 100 / static_cast<float>(needed));
    text("Text_lastTime")->setText(std::max(0, Player::get().getTongXingLastTime()));

    // This marker belongs to the strip; each column's layout has a tag_unlock of its own. At level
    // 4 it stands at x = 120 * 5 = 600, and at the top level it is hidden.
    Node* marker = node("tag_unlock", view_->inner());
    marker->setVisible(level < topLevel());
    marker->setX(kColumn * static_cast<float>(level + 1));

    // Until the pass is bought exactly one of the two buttons shows: money where purchases are
    // possible, gems elsewhere. Afterwards both are gone.
    node("Btn_buy")->setVisible(!pass_.bought() && Purchase::possible());
    node("Btn_diamod")->setVisible(!pass_.bought() && !Purchase::possible());
    const bool over = isOver(pass_);
    for (const char* name : {"Image_bar", "Text_exp", "Text_exp_aid", "Btn_video", "Image_left", "Image_top"})
        node(name)->setVisible(!over);
    node("Text_over")->setVisible(over);
}

/// The strip brings the border of what is reached into the middle.
void SeasonPassForm::showLevel(float seconds) {
    // In a view 600 wide, level 4 gives 300 - 600 = -300. Level 0 would give 180 and is held at 0,
    // so no gap opens on the left; the lower bound does the same at the right end. std::clamp
    // needs that bound to be no more than 0, so the strip must be at least as wide as the view.
    const float width = view_->size().width;
    const float x =
        std::clamp(width / 2 - kColumn * static_cast<float>(pass_.level() + 1), width - view_->innerSize().width, 0.0f);
    Node* strip = view_->inner();
    // Touch stays off until the move ends, so a drag can't fight with it. The last step of the
    // sequence has to turn it on again.
    view_->setTouchEnabled(false);
    strip->run(
        act::sequence(act::moveTo(seconds, {x, strip->y()}), act::call([this] { view_->setTouchEnabled(true); })));
}

/// Whoever pays for it over the last midnight still finds here what she pays for.
void SeasonPassForm::refreshData() {
    if (pass_.current && !Player::get().isPassOpen() && !Orders::purchaseRunning()) return dismiss();
    refreshUIShow();
}

void SeasonPassForm::buyForGems() {
    // The pass is granted inside the callback, so it is tied to the payment. When that fails, the
    // record's own window for too few gems opens and nothing here is redrawn.
    const bool paid = Spend::quietly(REWARD_GEMS, Player::gemsForPass, [this] { pass_.buy(); });
    if (!paid) {
        UIFactory::open(pass_.gemsShort);
        return;
    }
    Tell::toast(msg::passPaid);
    refreshUIShow();
}

void SeasonPassForm::watchForExp() {
    if (pass_.level() >= topLevel()) return Tell::toast(msg::passAtTop);
    report(moment::passExpVideo);
    // Captures the pass record and the top level but not the window, so the payment doesn't depend
    // on the window's members. The redraw, which does, is in the separate callback below.
    const auto pay = [&pass = pass_, top = topLevel()] {
        // Level and season are checked again because both may have changed while the video ran;
        // the viewer then gets gems instead of exp that would be of no use.
        if (pass.level() >= top || isOver(pass)) return Video::payGems();  // climbed or over by now
        pass.setExp(pass.exp() + kVideoExp);
        Tell::toast(Tell::message(msg::passExp) + "+" + std::to_string(kVideoExp));
        report(moment::passExpWatched);
        if (pass.reported) report(moment::passExpTaken);
    };
    Video::play(video::passExp, this, pay, [this] {
        refreshUIShow();
        if (pass_.current) showLevel(0.2f);
    });
}
