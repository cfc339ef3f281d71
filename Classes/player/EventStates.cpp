#include "player/EventStates.h"

#include <algorithm>

#include "basics/TovUtils.h"
#include "data/ItemId.h"
#include "player/Player.h"

using tov::TovUtils;

namespace {
constexpr int kTaskDays = 7;
}  // namespace

WuYi2021State::WuYi2021State() { resetWuYi2021XHXLDate(); }

// The first edition of the board kept its dice with it, in a text of another form: "rules-dice-step-…".
void WuYi2021State::resetWuYi2021XHXLDate() {
    const std::string text = eng::Store::getText(DataSave_WuYi2021XHXLDate);
    if (text.empty()) return;
    const eng::Store::Together together;
    std::vector<int> old = TovUtils::SplitStringToInt(text, "-");
    old.resize(3 + 32);
    board_.rulesShown.set(old[0]);
    board_.step.set(std::clamp(old[2], 1, 32));
    board_.rewards.set({old.begin() + 3, old.end()});
    dice_.set(std::max(0, old[1]));
    eng::Store::setText(DataSave_WuYi2021XHXLDate, "");
}

WS2021State::WS2021State(Player& player) : player_(player) {
    player_.setPlantSucSeedCount(seed::pumpkin, state_.pumpkins, true);
}

void WS2021State::onWS2021NewDayCall() {
    state_.renewDay([this] {
        const int day = state_.taskDay;
        if (state_.dayRewards[day - 1] >= 1 && day < kTaskDays) state_.taskDay.set(day + 1);
        state_.freeDraw.set(state_.demon == 1 && player_.getSelectedPetId() == pet::imp);
    });
}

void WS2021State::setWS2021NanGuaGuoShiCount(int pumpkins, bool fromSeed) {
    const eng::Store::Together together;
    state_.pumpkins.set(pumpkins);
    if (!fromSeed) player_.setPlantSucSeedCount(seed::pumpkin, pumpkins, true);
}
