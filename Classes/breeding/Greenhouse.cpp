/*
 * Keeps one growing seed and one open hour, and works out from saved moments what happened while
 * nobody counted. The save holds when the ticket was used, and the seconds of growth left together
 * with the moment they were written; the constructor hands these to GreenhouseTime::at. After
 * that, pass counts down in memory only, and settle ends what has run out: first the growth, then
 * the hour. A ripe seed moves to a record of its own, where giveRipeSeed fetches it.
 */
#include "breeding/Greenhouse.h"

#include <algorithm>
#include <cstdlib>

#include "basics/GameTime.h"
#include "data/GardenTables.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "player/BreedingStock.h"
#include "player/Player.h"
#include "player/SavedValue.h"
#include "store/Store.h"
#include "ui/Rewards.h"

using eng::Store;
using tov::Date;
using tov::TovUtils;

// --- the arithmetic ---

GreenhouseTime GreenhouseTime::at(const Date& now, const Date& opened, const Date& saved, int growth) {
    if (opened.empty()) return {.growth = growth};
    const int passed = TovUtils::secondsBetween(opened, now);
    if (passed < 0) return {kHour, growth, true};
    // A growth may have begun, or been halved, in the middle of the hour.
    const int before = std::max(0, TovUtils::secondsBetween(opened, saved));
    const int open = std::max(0, kHour - passed);
    // kHour - open is the open time used so far; what passed before the save is already taken off
    // `growth`. Opened at 10:00, saved at 10:20 with 3600 left: at 10:50 it is 3600 - (3000 -
    // 1200) = 1800, and from 11:00 on it stays at 1200.
    return {open, std::max(0, growth - std::max(0, kHour - open - before))};
}

void GreenhouseTime::pass(int seconds) {
    // Cut to the open time first, so that a closed greenhouse lets nothing grow: 30 seconds with
    // 10 open and 50 to grow leave 0 and 40.
    seconds = std::clamp(seconds, 0, open);
    open -= seconds;
    growth = std::max(0, growth - seconds);
}

// --- the player's ---

static constexpr const char* kNone = "0";

Greenhouse::Greenhouse() {
    const std::string opened = Store::getText(DataSave_PeiYuLastTicketTime, kNone);
    // When it was saved, the seconds it had left then, and the seed: "2021:05:01:10:00:00+3600+1045".
    std::vector<std::string> growth = TovUtils::SplitString(Store::getText(DataSave_PeiYuLastGrowState), "+");
    // A short or empty text gets empty parts, which atoi reads as 0.
    growth.resize(3);
    const int seed = std::atoi(growth[2].c_str());
    if (growth[0] != kNone && Player::get().getSeedDataList().getSeedDataByID(seed)) seed_ = seed;

    constexpr int longest = slowHours * GreenhouseTime::kHour;
    const int left = isGrowing() ? std::clamp(std::atoi(growth[1].c_str()), 0, longest) : 0;
    time_ = GreenhouseTime::at(GameTime::steady(), opened == kNone ? Date{} : TovUtils::SplitStringToInt(opened, ":"),
                               TovUtils::SplitStringToInt(growth[0], ":"), left);
    // Both moments are written anew; otherwise the next start would measure from the old ones
    // again.
    if (time_.setBack) {
        const Store::Together together;
        Store::setText(DataSave_PeiYuLastTicketTime, GameTime::steadyText());
        saveGrowth();
    }
    settle();
}

void Greenhouse::saveGrowth() const {
    // Seconds left and the moment of writing belong together, since `at` subtracts only the open
    // time after that moment.
    Store::setText(DataSave_PeiYuLastGrowState,
                   isGrowing()
                       ? GameTime::steadyText() + "+" + std::to_string(time_.growth) + "+" + std::to_string(seed_)
                       : "0+0+0");
    Store::flush();
}

void Greenhouse::useTicket() {
    const Store::Together together;
    // Does not ask whether there is a ticket; the caller must.
    BreedingStock::add(BreedingStock::ticket, -1);
    time_.open = GreenhouseTime::kHour;
    Store::setText(DataSave_PeiYuLastTicketTime, GameTime::steadyText());
    saveGrowth();
}

void Greenhouse::sow() {
    const bool quick = std::rand() % 100 < 50;
    seed_ = quick ? 1045 : 1046;
    time_.growth = (quick ? quickHours : slowHours) * GreenhouseTime::kHour;
    const Store::Together together;
    const int paid = saved::read(DataSave_PeiYuPaidHalves);
    // One paid halving is used up for each sowing: a slow seed then starts with 3600 seconds
    // instead of 7200.
    if (paid > 0) {
        Store::setInt(DataSave_PeiYuPaidHalves, paid - 1);
        time_.growth /= 2;
    }
    saveGrowth();
}

void Greenhouse::ripen() {
    if (!isGrowing()) return;
    const Store::Together together;
    // Must come before seed_ is cleared, or the ripe seed would be lost.
    Store::setInt(DataSave_PeiYuGrowSucSeedId, seed_);
    seed_ = time_.growth = 0;
    saveGrowth();
}

bool Greenhouse::halve() {
    constexpr int quarterOfAnHour = 900;
    // 901 seconds become 450, but 900 are ripe at once. With nothing growing this would also
    // answer true, so halvePaid asks isGrowing first.
    if (time_.growth <= quarterOfAnHour) {
        ripen();
        return true;
    }
    time_.growth /= 2;
    saveGrowth();
    return false;
}

Greenhouse::Paid Greenhouse::halvePaid() {
    if (isGrowing()) return halve() ? Paid::ripe : Paid::halved;
    Store::setInt(DataSave_PeiYuPaidHalves, saved::read(DataSave_PeiYuPaidHalves) + 1);
    Store::flush();
    return Paid::nextTime;
}

void Greenhouse::pass(int seconds) {
    time_.pass(seconds);
    settle();
}

/// What has come to its end.
void Greenhouse::settle() {
    const Store::Together together;
    if (isGrowing() && time_.growth == 0) ripen();
    // Once the ticket is cleared, the remaining growth is saved and stands still until the next
    // one.
    if (isOpen() || Store::getText(DataSave_PeiYuLastTicketTime, kNone) == kNone) return;
    Store::setText(DataSave_PeiYuLastTicketTime, kNone);
    saveGrowth();
}

int Greenhouse::ripeSeed() { return saved::read(DataSave_PeiYuGrowSucSeedId); }

void Greenhouse::giveRipeSeed() {
    const int seed = ripeSeed();
    if (seed < 1) return;
    const Store::Together givenOnce;
    // Cleared before the reward is shown, so a second call finds nothing to give.
    Store::setInt(DataSave_PeiYuGrowSucSeedId, 0);
    Rewards::show(RewardData(REWARD_SEED, {seed, 1}));
    report(moment::seedBred);
}
