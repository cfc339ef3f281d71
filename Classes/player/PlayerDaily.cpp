/*
 * Brings the daily features to a new day and keeps their saved values usable. Loading repairs what
 * is out of range, and the begin calls then compare saved days with today.
 */
#include "player/PlayerDaily.h"

#include <algorithm>
#include <cstdlib>

#include "event/Notices.h"
#include "player/PlayerNotices.h"

PlayerDaily::PlayerDaily() {
    signDays_.mend(std::clamp(signDays_.get(), 0, 6));
    std::vector<int> kinds = keyBox_.rewards.all();
    // Sorted in a copy, so any order passes, but a missing or doubled kind makes a new deal.
    std::ranges::sort(kinds);
    if (kinds != std::vector<int>{1, 2, 3, 4, 5, 6, 7, 8, 9}) dealKeyBoxes();  // damaged
}

void PlayerDaily::beginOnLineDay() {
    const eng::Store::Together together;
    for (int gift = 1001; gift <= 1006; ++gift) setOnLineRewardTaken(gift, false);
    for (const char* pack : soldDaily) eng::Store::setBool(pack, false);
}

void PlayerDaily::beginLuckyDay() {
    const eng::Store::Together together;
    const bool spunToday = freeSpinTime_.isToday();
    // Follows the time of the last free spin, so a restart on the same day does not give a second
    // one.
    freeSpin_.set(!spunToday);
    if (!spunToday) videoSpins_.set(0);
}

void PlayerDaily::beginKeyBoxDay() {
    keyBox_.renewDay([this] { dealKeyBoxes(); });
}

void PlayerDaily::dealKeyBoxes() {
    std::vector<int> left{1, 2, 3, 4, 5, 6, 7, 8, 9}, dealt;
    // Draws without putting back, so each kind lands in exactly one box, as the constructor
    // demands.
    while (!left.empty()) {
        const auto drawn = left.begin() + std::rand() % static_cast<int>(left.size());
        dealt.push_back(*drawn);
        left.erase(drawn);
    }
    keyBox_.rewards.set(dealt);
}

bool PlayerDaily::hasClosedKeyBox() const { return std::ranges::count(keyBox_.boxes.all(), 0) > 0; }

void PlayerDaily::setKeyBoxKeyCount(int keys) {
    keyBox_.keys.set(keys);
    eng::Notices::post(Notice_KeyBoxChange);
}

void PlayerDaily::setKeyBoxPlantKeyNum(int keys) {
    keyBox_.found.set(keys);
    eng::Notices::post(Notice_KeyBoxChange);
}
