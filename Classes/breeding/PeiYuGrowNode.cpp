/*
 * Lets the player lay four goods into their places, turns them into a sowing, and shortens the
 * wait for gems or a video. What is laid in lives only in isIn_ until grow() takes it from the
 * stock and starts the Greenhouse, which belongs to the PeiYuCenterForm and knows whether
 * something is growing. Laying in and sowing redraw the page through refreshShowData(); the two
 * quick ways go through the centre's onGrowthChanged() while it is open.
 */
#include "breeding/PeiYuGrowNode.h"

#include <algorithm>

#include "basics/Figures.h"
#include "basics/TovUtils.h"
#include "breeding/PeiYuCenterForm.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "player/BreedingStock.h"
#include "store/Store.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/UIManager.h"
#include "ui/Video.h"

using namespace eng;

// The index in this table is also the index in isIn_, so both must keep the same length of four.
static constexpr struct {
    BreedingStock::Good good;
    const char* place;
} kSlots[] = {{BreedingStock::dew, "Node_cailiao_1"},
              {BreedingStock::sunDust, "Node_cailiao_2"},
              {BreedingStock::moonstone, "Node_cailiao_3"},
              {BreedingStock::magicSeed, "Node_seed"}};

static constexpr int kGemsToFinish = 30;

// The cast is unchecked, so this page works only in a PeiYuCenterForm.
static auto* centre(Form* window) { return static_cast<PeiYuCenterForm*>(window); }

Greenhouse& PeiYuGrowNode::greenhouse() { return centre(window_)->greenhouse(); }

bool PeiYuGrowNode::init() {
    for (std::size_t i = 0; i < std::size(kSlots); ++i) {
        Node* place = node(kSlots[i].place);
        Form::onClick(node<Widget>("Btn_PutIn", place), [this, i] { putIn(i); });
        if (auto* icon = place->maybe<Widget>("icon")) Form::onClick(icon, [this, i] { putIn(i); });
    }
    onClick("Btn_Grow", [this] { grow(); });
    fillIn(text("Text_price", node("Btn_QuickGrow_zsh")), {{"price", kGemsToFinish}});
    onClick("Btn_QuickGrow_zsh", [this] { growForGems(); });
    onClick("Btn_QuickGrow_video", [this] { growForVideo(); });
    return true;
}

void PeiYuGrowNode::refreshShowData() {
    const bool growing = greenhouse().isGrowing();
    for (std::size_t i = 0; i < std::size(kSlots); ++i) {
        Node* place = node(kSlots[i].place);
        // isIn_ counts as 0 or 1: with 3 dew and one laid in, the label says x2. After grow() the
        // stock is 2 and the flag is cleared, so it still says x2.
        text("Text_haveNum_2", place)->setText("x" + std::to_string(BreedingStock::count(kSlots[i].good) - isIn_[i]));
        const bool in = growing || isIn_[i];
        node("Node_in", place)->setVisible(in);
        node("Btn_PutIn", place)->setVisible(!in);
    }
    node("Node_seedNum")->setVisible(!growing);
    node("Node_seedTime")->setVisible(growing);
    setGrowTimeLab(greenhouse().secondsToGrow());

    const bool all = std::ranges::all_of(isIn_, std::identity{});
    for (const auto& [name, on] :
         {std::pair{"Btn_Grow", !growing && all}, {"Btn_QuickGrow_zsh", growing}, {"Btn_QuickGrow_video", growing}}) {
        auto* button = node<Widget>(name);
        button->setEnabled(on);
        node("Text_normalTitle", button)->setVisible(on);
        node("Text_grayTitle", button)->setVisible(!on);
    }
}

void PeiYuGrowNode::setGrowTimeLab(int seconds) {
    text("Text_time", node("Node_seedTime"))->setText(tov::TovUtils::countdown(seconds));
}

void PeiYuGrowNode::putIn(std::size_t slot) {
    const bool seed = kSlots[slot].good == BreedingStock::magicSeed;
    if (greenhouse().isGrowing()) return;
    // Reached by a tap on the icon, since refreshShowData() hides Btn_PutIn once the place is
    // filled.
    if (isIn_[slot]) return Tell::toast(seed ? msg::magicSeedIsIn : msg::materialIsIn);
    if (BreedingStock::count(kSlots[slot].good) < 1)
        return Tell::toast(seed ? msg::magicSeedShort : msg::materialShort);
    isIn_[slot] = true;
    refreshShowData();
}

void PeiYuGrowNode::grow() {
    {
        // Taking the goods and sowing go into one group, so that the store does not keep the one
        // without the other.
        const Store::Together together;
        for (const auto& slot : kSlots) BreedingStock::add(slot.good, -1);
        greenhouse().sow();
    }
    isIn_ = {};
    refreshShowData();
    report(moment::breedingBegun);
}

void PeiYuGrowNode::growForGems() {
    if (Video::comes(video::breedFaster)) return;
    const bool paid = Spend::quietly(REWARD_GEMS, kGemsToFinish, [this] {
        greenhouse().ripen();
        centre(window_)->onGrowthChanged();
    });
    if (!paid) return Tell::toast(msg::gemsShort);
    report(moment::breedingFinishedForGems);
}

void PeiYuGrowNode::growForVideo() {
    report(moment::breedFasterVideo);
    // The callback captures nothing, because the window may be gone when the video ends. If one is
    // open, its own greenhouse has to be changed, or the page would go on showing the old state;
    // otherwise a fresh Greenhouse takes the halving.
    Video::play(video::breedFaster, this, [] {
        report(moment::breedFasterWatched);
        const auto halve = [](Greenhouse& greenhouse) {
            using enum Greenhouse::Paid;
            const Greenhouse::Paid paid = greenhouse.halvePaid();
            if (paid == nextTime) return Tell::toast(msg::nextSeedInHalfTheTime);  // it ripened during the video
            report(paid == ripe ? moment::breedingFinishedForVideo : moment::breedingHalved);
        };
        if (auto* open = UIManager::find<PeiYuCenterForm>()) {
            halve(open->greenhouse());
            return open->onGrowthChanged();
        }
        Greenhouse asItWasLeft;
        halve(asItWasLeft);
    });
}
