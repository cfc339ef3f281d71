/*
 * Lets the player pick two seeds from a row of cells and blends them into one. The choice sits in
 * chosen_ and takes nothing from the stock until doHeCheng() runs; till then refreshStock() merely
 * subtracts it from the numbers shown. A tap on a seed or on a filled place changes chosen_ and
 * redraws both the places and the row.
 */
#include "breeding/PeiYuHeChengNode.h"

#include <algorithm>
#include <string>

#include "breeding/Recipes.h"
#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/ScrollView.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"

using namespace eng;

static const SeedDataList& seeds() { return Player::get().getSeedDataList(); }

bool PeiYuHeChengNode::init() {
    auto* list = node<ScrollView>("ScrollView_seed");
    // Makes a cell for each of these seeds, owned or not; refreshStock() later only shows, hides
    // and moves them.
    for (const int seed : seeds().getBtweenFameSeedIds(1, 9)) {
        const SeedData& row = *seeds().getSeedDataByID(seed);
        Node* cell = Layout::load("res/ui/huodong/peiyu/PeiYuHeChengSeedItem.csb");
        cell->setName("seed_" + std::to_string(seed));
        list->addChild(cell);
        image("Image_icon", cell)->setPicture(row.iconRes);
        text("Text_name", cell)->setText(row.getSeedName());
        Form::onClick(
            node<Widget>("Image_icon", cell),
            [this, seed] {
                chosen_.add(seed);
                refreshShowData();
            },
            0);
        stock_.push_back({seed, cell});
    }
    for (std::size_t slot = 0; slot < chosen_.seeds.size(); ++slot)
        onClick("icon_seed_" + std::to_string(slot + 1), [this, slot] {
            chosen_.seeds[slot] = 0;
            refreshShowData();
        });
    onClick("Btn_hecheng", [this] { doHeCheng(); });
    onClick("Btn_PeiFang", [] {
        if (UIFactory::open(WINDOW_ID::PeiYuPeiFangForm)) report(moment::recipesOpened);
    });
    return true;
}

void PeiYuHeChengNode::refreshShowData() {
    refreshSlots();
    refreshStock();
}

void PeiYuHeChengNode::refreshSlots() {
    for (std::size_t slot = 0; slot < chosen_.seeds.size(); ++slot) {
        const std::string place = std::to_string(slot + 1);
        // An empty place holds 0, for which this lookup has to come back null.
        const SeedData* seed = seeds().getSeedDataByID(chosen_.seeds[slot]);
        node("icon_seed_" + place)->setVisible(seed);
        node("name_seed_" + place)->setVisible(seed);
        if (!seed) continue;
        image("icon_seed_" + place)->setPicture(seed->iconRes);
        text("name_seed_" + place)->setText(seed->getSeedName());
    }
}

/// Side by side what is left beside the chosen ones.
void PeiYuHeChengNode::refreshStock() {
    constexpr float width = 130;
    auto* list = node<ScrollView>("ScrollView_seed");
    float x = 0;
    for (const Cell& cell : stock_) {
        // Owning 3 of a seed that fills both places leaves 1, shown as X1. At 0 the cell vanishes,
        // so a tap cannot choose more than the player owns.
        const int left = Player::get().getSeedNum(cell.seed) - chosen_.count(cell.seed);
        cell.node->setVisible(left > 0);
        if (left <= 0) continue;
        text("Text_Num", cell.node)->setText("X" + std::to_string(left));
        cell.node->setPosition(x + width / 2, 75);
        x += width;
    }
    list->setInnerSize({x, list->size().height});
    // A row emptied by the choice itself gets no message.
    Tell::insteadOf(list, x > 0 || chosen_ != SeedPair{} ? 0 : msg::noSeeds);
}

// A recipe goes before luck, in either order of the two: 1009 with 1001 gives 1047. Otherwise the
// grades bound the draw, so 6 and 3 ask for seeds from 3 to 6.
int PeiYuHeChengNode::blend(int a, int b) {
    const auto recipe = std::ranges::find_if(recipes, [&](const Recipe& one) { return one.makes(a, b); });
    if (recipe != std::end(recipes)) return recipe->result;
    // The braces make std::minmax return values; with two plain arguments it would return
    // references, which could outlive temporaries.
    const auto [low, high] = std::minmax({seeds().row(a).grade(), seeds().row(b).grade()});
    return drawId(seeds().getBtweenFameSeedIds(low, high));
}

void PeiYuHeChengNode::doHeCheng() {
    if (!chosen_.full()) return Tell::toast(msg::chooseTwoSeeds);
    report(moment::seedsBlended);
    const int result = blend(chosen_.seeds[0], chosen_.seeds[1]);
    const Store::Together together;
    Player& player = Player::get();
    // The number is read anew in each pass, so the same seed in both places goes from 5 to 4 to 3.
    for (const int seed : chosen_.seeds) player.setSeedNum(seed, player.getSeedNum(seed) - 1);
    chosen_.clear();
    refreshShowData();
    const SeedData* row = seeds().getSeedDataByID(result);
    if (!row) return Tell::toast(msg::combiningFailed);
    constexpr int rareGrade = 5;
    report(row->grade() == rareGrade ? moment::blendedWell : moment::blended);
    Rewards::show(RewardData(REWARD_SEED, {result, 1}), whileHere([this] { refreshShowData(); }));
}
