/*
 * Lets the player put two kept harvests into slots and turns them into a prize or a few gems. Each
 * choice changes only `chosen_`; refresh then builds the list anew from what the player holds
 * minus what is chosen, and the pages draw it through showPage. Both ways of paying end in blend,
 * which takes the harvests and books the outcome at once, and returns a function that merely shows
 * it. doHeCheng holds that function back while the effect plays, then clears the slots.
 */
#include "breeding/HeChengForm.h"

#include <algorithm>
#include <string>

#include "action/Action.h"
#include "basics/Figures.h"
#include "breeding/SeedSynthesis.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "scene/Touches.h"
#include "store/Store.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/Spend.h"
#include "ui/SwipedPages.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/UIManager.h"
#include "ui/Video.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

static constexpr int kCells = 6;  // on a page
static constexpr int kPrice = 15;
static std::string cellName(int cell) { return "item_" + std::to_string(cell + 1); }
// Indexed by the places of SeedPair, so there must be a node for each of them.
static const char* const kSlots[] = {"Node_selectedSeed_1", "Node_selectedSeed_2"};

static const SeedData* seedData(int seed) { return Player::get().getSeedDataList().getSeedDataByID(seed); }

static void showBloom(ImageView* picture, const SeedData& seed) {
    // Growth stages count from 1, while growPicIds counts from 0: stage 5 is picture 4, but
    // getPicRevisePos takes the 5 itself.
    constexpr int bloom = 5;
    picture->setPicture(Player::get().getResPathById(seed.growPicIds[bloom - 1]));
    picture->setPosition(seed.getPicRevisePos(bloom));
}

bool HeChengForm::init() {
    if (!Form::init() || !load("huodong/hecheng/hecheng.csb")) return false;
    showTitle(3);
    // Must exist before the first refresh, which calls show on it.
    pages_ = SwipedPages::create({.content = node("Node_seeds"),
                                  .touch = node<Widget>("Panel_seeds"),
                                  .back = node<Widget>("btn_left"),
                                  .on = node<Widget>("btn_right"),
                                  .number = text("Text_page"),
                                  .way = 440},
                                 [this](int page) { showPage(page); });
    addChild(pages_);
    for (int cell = 0; cell < kCells; ++cell)
        onClick(
            node<Widget>("Image_bg", node(cellName(cell))),
            [this, cell] {
                // Pages count from 1: cell 3 on page 2 is harvest 9. The index fits the list as
                // last shown, so every change to the list has to be followed by a new showing.
                chosen_.add(harvests_[(pages_->page() - 1) * kCells + cell].seed);
                refresh();
            },
            0);
    for (std::size_t slot = 0; slot < chosen_.seeds.size(); ++slot)
        onClick(node<Widget>("bg_1", node(kSlots[slot])), [this, slot] {
            // An empty slot answers with a hint; a filled one gives its flower back to the list.
            if (chosen_.seeds[slot] == 0) return Tell::toast(msg::chooseTwoPlants);
            chosen_.seeds[slot] = 0;
            refresh();
        });
    fillIn(content(), {{"price", kPrice}, {"gems", HeChengFailForm::kGems}});
    onClick("Btn_hecheng_zsh", [this] { onHeChengForGems(); });
    onClick("Btn_hecheng_video", [this] { onHeChengForVideo(); });
    onClick("Btn_close", [this] { dismiss(); });

    node("Node_heChengTeXiao")->setVisible(false);
    layOver({node("Node_info")});
    node("Node_info")->setVisible(firstTime(DataSave_HeChengInfoShowState));
    onClick("btn_info", [this] { showOver(node("Node_info")); });
    onClick("Btn_close_1", [this] { hideOver(node("Node_info")); });
    refresh();
    report(moment::synthesisOpened);
    open();
    return true;
}

void HeChengForm::refresh() {
    harvests_.clear();
    for (const auto& [seed, held] : Player::get().getPlantSucSeedMap()) {
        // Chosen flowers are still held but no longer offered: of 2 held with 1 chosen, the list
        // shows "x1", and with both chosen the entry is gone.
        const int count = held - chosen_.count(seed);
        if (count > 0 && (seed != seed::pumpkin || EventCenterMgr::isInWS2021Days() != 0))
            harvests_.push_back({seed, count});
    }
    // An empty list alone is not enough, since the player's last flowers may be lying in the
    // slots.
    const bool nothing = harvests_.empty() && chosen_ == SeedPair{};
    Tell::insteadOf(node("Panel_seeds"), nothing ? msg::keepAFlower : 0);
    // Rounds up to whole pages: 7 harvests need (7 + 5) / 6 = 2, and none give 0.
    pages_->show(pages_->page(), (static_cast<int>(harvests_.size()) + kCells - 1) / kCells);
    refreshSlots();
}

void HeChengForm::refreshSlots() {
    for (std::size_t slot = 0; slot < chosen_.seeds.size(); ++slot) {
        Node* place = node(kSlots[slot]);
        // A null result marks an empty slot, whose picture and name are then hidden.
        const SeedData* seed = seedData(chosen_.seeds[slot]);
        for (const char* part : {"bg_2", "icon_seed", "bg_name"}) node(part, place)->setVisible(seed);
        if (!seed) continue;
        showBloom(image("icon_seed", place), *seed);
        text("Text_name", place)->setText(seed->getFlowerName());
    }
}

void HeChengForm::showPage(int page) {
    for (int cell = 0; cell < kCells; ++cell) {
        const std::size_t place = static_cast<std::size_t>((page - 1) * kCells + cell);
        Node* item = node(cellName(cell));
        item->setVisible(place < harvests_.size());
        if (place >= harvests_.size()) continue;
        // Relies on each listed seed having an entry in the seed table.
        const SeedData& seed = *seedData(harvests_[place].seed);
        showBloom(image("Image_icon", item), seed);
        text("lab_name", item)->setText(seed.getFlowerName());
        text("Text_growNum", item)->setText("x" + std::to_string(harvests_[place].count));
        image("Image_fame", item)->setPicture(Player::getFameResByFame(seed.grade()));
    }
}

// --- the synthesis ---

/// Two harvests become something else, or some gems as a comfort. It is the player's at once; what comes back shows it.
static std::function<void()> blend(const SeedPair& pair) {
    Player& player = Player::get();
    const Store::Together together;
    // Asked again here, because time may have passed since the choice. If something is missing,
    // nothing is taken and `won` stays empty, which leads to the comfort gems below.
    const bool held = std::ranges::all_of(
        pair.seeds, [&](int seed) { return player.getPlantSucSeedCount(seed) >= pair.count(seed); });
    RewardDataList won;
    if (held) {  // a slow video may come when they are gone
        // The count is read afresh for each seed, so a pair of the same flower goes from 3 to 2 to
        // 1.
        for (const int seed : pair.seeds) player.setPlantSucSeedCount(seed, player.getPlantSucSeedCount(seed) - 1);
        won = SeedSynthesis::draw(pair.seeds[0], pair.seeds[1]);
    }
    if (won.count() > 0)
        return [popup = Hold<TipRewardForm>(Rewards::popup(won, RewardOffer::coins))] { popup->showTip(); };
    Earn::gems(HeChengFailForm::kGems, false);
    return [] { UIFactory::open<HeChengFailForm>(); };
}

// Shared by both buttons, so that the question whether a video comes and the playing of it concern
// the same wish.
static Video::Wish combining(const SeedPair& pair) { return {video::combine, 1, {pair.seeds[0], pair.seeds[1]}}; }

void HeChengForm::onHeChengForGems() {
    if (!chosen_.full()) return Tell::toast(msg::chooseTwoPlants);
    // Asked before the gems are counted: when a video comes instead, nothing is spent and no
    // shortage is told.
    if (Video::comes(combining(chosen_))) return;
    if (Player::get().getPlayerZsh() < kPrice) return Tell::toast(msg::gemsShort);
    report(moment::synthesisForGems);
    // The draw happens inside the callback, so the harvests are touched only once Spend calls it.
    Spend::quietly(REWARD_GEMS, kPrice, [this] { doHeCheng(blend(chosen_)); });
}

void HeChengForm::onHeChengForVideo() {
    if (!chosen_.full()) return Tell::toast(msg::chooseTwoPlants);
    report(moment::synthesisVideo);
    // The pair is copied, since the choice may change or the window be closed before the video
    // ends.
    Video::play(combining(chosen_), this, [pair = chosen_] {
        report(moment::synthesisWatched);
        // Comes before the search for the window: the outcome is booked even if the window is gone
        // or busy with another reveal, and is then shown through Tell.
        const auto reveal = blend(pair);
        auto* window = UIManager::find<HeChengForm>();
        window && !window->inSuspense() ? window->doHeCheng(reveal) : Tell::inARoom(reveal);
    });
}

void HeChengForm::doHeCheng(std::function<void()> reveal) {
    beginSuspense(std::move(reveal));
    Node* stage = node("Node_heChengTeXiao");  // covers the window, too
    stage->setVisible(true);
    Touches::hidden(content());
    Node* effect = Layout::loadPlaying("res/ui/item/PlantCallDressTeXiao.csb", "callAnim", false);
    // Removes the effect of an earlier synthesis, which would otherwise stay beneath the new one.
    node("Node_texiao", stage)->removeAllChildren();
    node("Node_texiao", stage)->addChild(effect);
    stage->run(act::sequence(act::delay(1.5f), act::call([this] {
                                 // Has to come before refresh. blend has already lowered the
                                 // counts, so flowers still chosen would be subtracted twice: 1
                                 // left with 1 chosen would vanish from the list.
                                 chosen_.clear();
                                 endSuspense();
                                 refresh();
                             }),
                             act::delay(1), act::call([stage] { stage->setVisible(false); })));
}

// --- nothing came of it ---

bool HeChengFailForm::init() {
    if (!Form::init() || !load("huodong/hecheng/hechengFail.csb")) return false;
    fillIn(text("Text_info"), {{"gems", kGems}});
    text("Text_num")->setText("x" + std::to_string(kGems));
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}

void HeChengFailForm::dismiss() {
    // Only tells of the gems once the window closes; blend booked them before it opened, so adding
    // them here would pay twice.
    close([] { Tell::money(REWARD_GEMS, kGems); });
}
