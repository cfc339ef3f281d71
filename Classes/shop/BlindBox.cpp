/*
 * Draws prizes by weight, books them at once and shows them later. give() fills the one static
 * batch `given`, take() empties it, and show() queues batches in `turn`, where a window's closing
 * leads to the next. Only when the last has closed does tellAll() announce the finished suits, run
 * the callbacks and post the notices. The goods are therefore the player's before any window
 * opens.
 */
#include "shop/BlindBox.h"

#include <algorithm>
#include <cstdlib>
#include <utility>

#include "data/WardrobeTables.h"
#include "event/Notices.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/rewards/Announcer.h"

using namespace eng;

static BlindBox::Batch given;

/// The batches that came up together. What they have to say waits for the last one.
static struct {
    std::vector<BlindBox::Batch> batches;
    std::size_t place = 0;
    Weak<Form> window;
} turn;

Figures BlindBox::chances() {
    const MangHeShopDataList& table = Player::get().getMangHeShopDataList();
    int all = 0, weights[4] = {};  // by kind of prize
    for (int id = 1; id <= table.getAllMangHeCount(); ++id) {
        const MangHeShopData* prize = table.getMangHeShopDataByID(id);
        // Kinds outside 1 to 3 would index past `weights` or add to a total that no figure shows.
        if (!prize || prize->rewardType < 1 || prize->rewardType > 3) continue;
        all += prize->getRate;
        weights[prize->rewardType] += prize->getRate;
    }
    // Rounds to the nearest whole percent in integers: a weight of 2 out of 3 gives (400 + 3) / 6
    // = 67. Each kind is rounded by itself, so the three need not add up to 100.
    const auto percent = [&](int kind) { return all > 0 ? (200 * weights[kind] + all) / (2 * all) : 0; };
    return {{"suits", percent(1)}, {"seeds", percent(2)}, {"gems", percent(3)}};
}

int BlindBox::getMangHeReward(const std::vector<int>& excluded) {
    const MangHeShopDataList& table = Player::get().getMangHeShopDataList();
    std::vector<const MangHeShopData*> candidates;
    int sum = 0;
    for (int id = 1; id <= table.getAllMangHeCount(); ++id) {
        const MangHeShopData* prize = table.getMangHeShopDataByID(id);
        if (!prize || std::count(excluded.begin(), excluded.end(), id)) continue;
        candidates.push_back(prize);
        sum += prize->getRate;
    }
    // With nothing left to draw the sum is 0, and a remainder by 0 must not be taken; the loop
    // then finds no prize and 0 is returned.
    int draw = sum > 0 ? std::rand() % sum : std::rand();
    // Walks the weights until the draw falls inside one: with 50, 30 and 20, a draw of 60 passes
    // the first, leaves 10 and takes the second.
    for (const MangHeShopData* prize : candidates) {
        if (draw < prize->getRate) return prize->id;
        draw -= prize->getRate;
    }
    return 0;
}

std::vector<int> BlindBox::getMangHeRewardIds(int count) {
    std::vector<int> drawn;
    // Each id found is excluded from the next draw. The count goes down even when nothing is
    // found, so an exhausted table ends the loop.
    while (count-- > 0)
        if (const int id = getMangHeReward(drawn)) drawn.push_back(id);
    return drawn;
}

const BlindBox::Batch& BlindBox::give(const std::vector<int>& prizes, std::function<void()> then) {
    Player& player = Player::get();
    const Store::Together together;
    Batch batch{{}, 0, std::move(then)};
    for (int id : prizes) {
        const MangHeShopData* row = player.getMangHeShopDataList().getMangHeShopDataByID(id);
        if (!row) continue;
        Prize& prize = batch.prizes.emplace_back(*row);
        if (row->rewardType == MangHeShopData::suit) batch.baoshi += player.giveSuit(row->rewardDate);
        if (row->rewardType == MangHeShopData::seeds) {
            prize.seed = drawId(Player::getStaticFameSeed1(4));
            Earn::seeds(prize.seed, row->rewardDate, false);
        }
        if (row->rewardType == MangHeShopData::gems) Earn::gems(row->rewardDate, false);
    }
    RedGems held;
    held.count.set(Earn::sum(held.count, batch.baoshi));
    // Replaces the batch before, so the returned reference holds the new prizes only until the
    // next give() or take().
    return given = std::move(batch);
}

BlindBox::Batch BlindBox::take() { return std::exchange(given, {}); }

const BlindBox::Batch& BlindBox::shown() {
    static const Batch none;
    return turn.place < turn.batches.size() ? turn.batches[turn.place] : none;
}

static void tellAll(const std::vector<BlindBox::Batch>& batches) {
    std::vector<int> suits;
    for (const BlindBox::Batch& batch : batches)
        for (const BlindBox::Prize& prize : batch.prizes)
            if (prize.row.rewardType == MangHeShopData::suit) suits.push_back(prize.row.rewardDate);
    // The batches are captured by value because `turn` has been emptied by now and the callbacks
    // run later.
    Announcer::showSuits(Announcer::finished(suits), [batches] {
        for (const BlindBox::Batch& batch : batches)
            if (batch.then) batch.then();
    });
    Notices::post(Notice_SeedNum_Change);
    Notices::post(Notice_Gold_Change);
    Notices::post(Notice_DressClothNumChange);
}

static void showNext() {
    const auto closed = [] {
        if (++turn.place < turn.batches.size()) return showNext();
        // The queue is emptied before anything is told, so a show() from one of the callbacks
        // starts a new turn.
        tellAll(std::exchange(turn, {}).batches);
    };
    Form* window = UIFactory::open(WINDOW_ID::SD2021MangHeRewardForm);
    turn.window = window;
    // Without a window nobody would report its closing, so the queue moves on by itself.
    if (window)
        window->setCloseCall(closed);
    else
        closed();
}

void BlindBox::show(Batch batch) {
    Tell::inARoom([batch = std::move(batch)] {
        if (!turn.window.get()) turn = {};  // it went with its scene
        turn.batches.push_back(batch);
        // Only the first batch opens a window; later ones wait in the queue for `closed` to reach
        // them.
        if (turn.batches.size() == 1) showNext();
    });
}
