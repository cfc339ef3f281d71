/*
 * Decides what a harvest brings besides its garment and books it at once in Player or the event
 * centre. Dice and wish papers depend on chance and the seed's grade, card flips and courage on a
 * count of harvests, and keys on two limits. Each find first checks whether its event runs or its
 * limit is reached, and announces itself with a toast that is put off until later.
 */
#include "garden/HarvestDrops.h"

#include <algorithm>
#include <cstdlib>
#include <iterator>

#include "basics/Figures.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "ui/Tell.h"

using Drops = HarvestDrops;

static bool runs(int event) { return events().getEventState(event) != EventCenterMgr::over; }
static bool allFound(int event) { return events().allFound(event); }

// --- found by chance, the better the seed the likelier ---

static int chanceOf(int grade) {
    // Grade 3 gives 30: of the values 0 to 99 in lucky(), 0 to 29 win. A grade outside the table
    // gives 0 and so finds nothing.
    constexpr int percent[] = {0, 20, 25, 30, 50, 100, 100};
    return grade >= 0 && grade < static_cast<int>(std::size(percent)) ? percent[grade] : 0;
}

static bool lucky(const SeedData& seed) { return std::rand() % 100 < chanceOf(seed.unlockFame); }

static void findDice(const SeedData& seed) {
    // They are kept for the boards of other seasons.
    if (std::ranges::none_of(season::diceBoards, runs) || std::ranges::all_of(season::diceBoards, allFound)) return;
    // Rolled after the check of the boards: at least one must run, and at least one must still
    // have something to find.
    if (!lucky(seed)) return;
    events().setEventTouZiNum(events().getEventTouZiNum() + 1);
    report(moment::diceFound);
    Tell::toastAfterwards(msg::diceFound);
}

static void findWishPaper(const SeedData& seed) {
    if (!runs(season::summerWishes) || !lucky(seed)) return;
    events().setXRJ2021XuYuanPaperNum(events().getXRJ2021XuYuanPaperNum() + 1);
    report(moment::wishPaperFound);
    Tell::toastAfterwards(msg::wishPaperFound);
}

// --- earned by every so manieth harvest, a few times a day ---

/// One more harvest. True when it is the one that earns; then the count begins anew.
template <class Set>
static bool earns(int before, int every, Set set) {
    // With every = 5, a count of 4 becomes 5, earns and is stored as 0. A count that was already 6
    // earns too and leaves 2, so the surplus isn't lost.
    const bool now = before + 1 >= every;
    set(now ? before + 1 - every : before + 1);
    return now;
}

static void earnCardFlip() {
    // The limits are asked before the harvest is counted, so harvests beyond them don't add to the
    // next flip. The day's times count down here, while those of the courage count up.
    if (!runs(season::dragonBoatPairs) || allFound(season::dragonBoatPairs) || events().getDW2021XXLDayTimes() < 1)
        return;
    if (!earns(events().getDW2021XXLDayPlantNum(), Drops::callsForFlip,
               [&](int n) { events().setDW2021XXLDayPlantNum(n); }))
        return;
    events().setDW2021XXLLastCount(events().getDW2021XXLLastCount() + 1);
    events().setDW2021XXLDayTimes(events().getDW2021XXLDayTimes() - 1);
    report(moment::cardTurnFound);
    Tell::toastAfterwards(msg::cardFlipFound);
}

static void earnCourage() {
    if (!runs(season::guard) || events().getShiYi2021ShouWeiPlantYongQiTimes() >= Drops::couragesADay) return;
    if (!earns(events().getShiYi2021ShouWeiPlantNum(), Drops::callsForCourage,
               [&](int n) { events().setShiYi2021ShouWeiPlantNum(n); }))
        return;
    events().setShiYi2021ShouWeiPlantYongQiTimes(events().getShiYi2021ShouWeiPlantYongQiTimes() + 1);
    // One find adds 10 courage but counts as one of the day's three.
    events().setShiYi2021ShouWeiYongQiCount(events().getShiYi2021ShouWeiYongQiCount() + Drops::courage);
    Tell::toastAfterwards(withFigures(Tell::message(msg::courageFound), {{"courage", Drops::courage}}));
}

static void findKey() {
    constexpr int keysForTheBox = 3;
    Player& player = Player::get();
    const int held = player.getKeyBoxKeyCount(), today = player.getKeyBoxPlantKeyNum();
    // Two limits: no key beyond the three that the box takes, and no more than three a day from
    // plants. Both counts go up together.
    if (held >= keysForTheBox || today >= Drops::keysADay) return;
    player.setKeyBoxKeyCount(held + 1);
    player.setKeyBoxPlantKeyNum(today + 1);
    Tell::toastAfterwards(msg::keyFound);
    // The third key makes the box ready, provided that the player has a closed one.
    if (held + 1 == keysForTheBox) player.setKeyBoxReady(player.hasClosedKeyBox());
}

// One object spans all the finds, so their store writes fall within its life. The key, the flip
// and the courage don't depend on how the plant was harvested.
void HarvestDrops::find(const SeedData& seed, bool called) {
    const eng::Store::Together together;
    findKey();
    if (called) findDice(seed);
    earnCardFlip();
    if (called) findWishPaper(seed);
    earnCourage();
}
