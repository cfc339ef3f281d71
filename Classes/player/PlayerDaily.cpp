#include "player/PlayerDaily.h"

#include <algorithm>
#include <cstdlib>

#include "basics/TovUtils.h"
#include "event/Notices.h"
#include "player/PlayerNotices.h"

using tov::TovUtils;

PlayerDaily::PlayerDaily() {
    signDays_.mend(std::clamp(signDays_.get(), 0, 6));
    initLucky();
    loadKeyBoxes();
}

void PlayerDaily::initLucky() {
    const int days = TovUtils::daysSince(freeSpinTime_);
    if (days > 0) return beginLuckyDay();
    freeSpin_.set(false);
    if (days < 0) freeSpinTime_.set(TovUtils::getcurrTime());  // the clock was set back: a new spin comes tomorrow
}

void PlayerDaily::beginLuckyDay() {
    const eng::Store::Together together;
    freeSpin_.set(true);
    videoSpins_.set(0);
}

void PlayerDaily::beginKeyBoxDay() {
    if (loadKeyBoxes()) eng::Notices::post(Notice_KeyBoxChange);
}

/// True when a new day began.
bool PlayerDaily::loadKeyBoxes() {
    const eng::Store::Together together;
    const bool dayIsOver = keyBox_.load();
    std::vector<int> kinds = keyBox_.rewards.all();
    std::ranges::sort(kinds);
    const bool damaged = kinds != std::vector<int>{1, 2, 3, 4, 5, 6, 7, 8, 9};
    if (dayIsOver || damaged) dealKeyBoxes();
    if (dayIsOver) keyBox_.beginDay();
    return dayIsOver;
}

void PlayerDaily::dealKeyBoxes() {
    std::vector<int> left{1, 2, 3, 4, 5, 6, 7, 8, 9}, dealt;
    while (!left.empty()) {
        const auto drawn = left.begin() + std::rand() % static_cast<int>(left.size());
        dealt.push_back(*drawn);
        left.erase(drawn);
    }
    keyBox_.rewards.set(dealt);
}

void PlayerDaily::setKeyBoxKeyCount(int keys) {
    keyBox_.keys.set(keys);
    eng::Notices::post(Notice_KeyBoxChange);
}

void PlayerDaily::setKeyBoxPlantKeyNum(int keys) {
    keyBox_.found.set(keys);
    eng::Notices::post(Notice_KeyBoxChange);
}

/// Year, month and day are compared one by one, and what a damaged text lacks counts as long ago.
bool PlayerDaily::isSignedToday() const {
    const tov::Date today = tov::TovUtils::now();
    tov::Date last = tov::TovUtils::SplitStringToInt(signTime_, ":");
    last.resize(3);
    return std::equal(last.begin(), last.end(), today.begin(), std::greater_equal<>());
}
