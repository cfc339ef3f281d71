/*
 * Holds the parts of the event states that do more than pass a number on: what a dice board still
 * pays, the move of an older May Day text into today's records, and Halloween's change of day. The
 * three boards share one class and differ in the table that their tile function looks up, where
 * tile 5 is row 1005. Halloween's pumpkins are also kept in the profile, and both numbers must
 * stay equal.
 */
#include "player/EventStates.h"

#include <algorithm>

#include "basics/TovUtils.h"
#include "data/EventTables.h"
#include "data/ItemId.h"
#include "player/Player.h"

using tov::TovUtils;

namespace {
constexpr int kTaskDays = 7;
}  // namespace

// Tiles count from 1 but rewards from 0. A tile without a row, or with nothing on it, never pays
// and so doesn't hold up allFound().
bool DiceBoard::pays(int number) const {
    const DiceTileData* row = tile(number);
    return row && row->rewardType != DiceTileData::nothing && rewards[number - 1] == 0;
}

bool DiceBoard::allFound() const {
    for (int number = 1; number <= rewards.count(); ++number)
        if (pays(number)) return false;
    return true;
}

// --- May Day ---

WuYi2021State::WuYi2021State()
    : board_(DataSave_WuYi2021XHXLDate1,
             [](int number) { return Player::get().getXHXLRewardDataList().find(1000 + number); }) {
    resetWuYi2021XHXLDate();
}

// The first edition of the board kept its dice with it, in a text of another form: "rules-dice-step-…".
void WuYi2021State::resetWuYi2021XHXLDate() {
    const std::string text = eng::Store::getText(DataSave_WuYi2021XHXLDate);
    if (text.empty()) return;
    // One commit for the move and the clearing of the old text: the dice can then be neither lost
    // nor moved in a second time.
    const eng::Store::Together together;
    std::vector<int> old = TovUtils::SplitStringToInt(text, "-");
    // A short text is filled up with zeros: "1-4-7" gives rules shown, 4 dice, step 7 and no tile
    // paid. A missing step 0 becomes 1 below.
    old.resize(3 + 32);
    board_.rulesShown.set(old[0]);
    board_.step.set(std::clamp(old[2], 1, 32));
    board_.rewards.set({old.begin() + 3, old.end()});
    dice_.set(std::max(0, old[1]));
    eng::Store::setText(DataSave_WuYi2021XHXLDate, "");
}

// --- the others ---

bool DW2021State::areAllPairsFound() const {
    return std::ranges::all_of(pairs_.cards.all(), [](int state) { return state == matched; });
}

XRJ2021State::XRJ2021State()
    : snacks_(DataSave_XRJ2021XiaoChiEventDate,
              [](int number) { return Player::get().getXRJ2021XCRewardDataList().find(1000 + number); }) {}

ShiYi2021State::ShiYi2021State()
    : sweets_(
          DataSave_ShiYi2021TianMiDate,
          [](int number) { return Player::get().getShiYi2021SweetRewardDataList().find(1000 + number); }, true) {}

WS2021State::WS2021State(Player& player) : player_(player) {
    // The event's saved number wins at a start and is written over the profile's.
    player_.setPlantSucSeedCount(seed::pumpkin, state_.pumpkins, true);
}

void WS2021State::onWS2021NewDayCall() {
    state_.renewDay([this] {
        const int day = state_.taskDay;
        // The next day opens only when this one's tasks are done or their reward taken: day 3
        // looks at dayRewards[2] and moves to 4 or stays. Day 7 is the last and stays.
        if (state_.dayRewards[day - 1] >= 1 && day < kTaskDays) state_.taskDay.set(day + 1);
        // Set anew each day, so a draw used yesterday waits again, but only while the player owns
        // the demon and has the imp selected.
        state_.freeDraw.set(state_.demon == 1 && player_.getSelectedPetId() == pet::imp);
    });
}

void WS2021State::setWS2021NanGuaGuoShiCount(int pumpkins, bool fromSeed) {
    const eng::Store::Together together;
    state_.pumpkins.set(pumpkins);
    // When the change comes from the seed, the profile sets its own number, and writing it back
    // from here would go in a circle.
    if (!fromSeed) player_.setPlantSucSeedCount(seed::pumpkin, pumpkins, true);
}
