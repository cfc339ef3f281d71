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
#include "ui/Announcer.h"
#include "ui/UIFactory.h"

using namespace eng;

static BlindBox::Batch batch;

Figures BlindBox::chances() {
    const MangHeShopDataList& table = Player::get().getMangHeShopDataList();
    int all = 0, weights[4] = {};  // by kind of prize
    for (int id = 1; id <= table.getAllMangHeCount(); ++id) {
        const MangHeShopData* prize = table.getMangHeShopDataByID(id);
        if (!prize || prize->rewardType < 1 || prize->rewardType > 3) continue;
        all += prize->getRate;
        weights[prize->rewardType] += prize->getRate;
    }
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
    int draw = sum > 0 ? std::rand() % sum : std::rand();
    for (const MangHeShopData* prize : candidates) {
        if (draw < prize->getRate) return prize->id;
        draw -= prize->getRate;
    }
    return 0;
}

std::vector<int> BlindBox::getMangHeRewardIds(int count) {
    std::vector<int> drawn;
    while (count-- > 0)
        if (const int id = getMangHeReward(drawn)) drawn.push_back(id);
    return drawn;
}

const BlindBox::Batch& BlindBox::give(const std::vector<int>& prizes, std::function<void()> then) {
    Player& player = Player::get();
    const Store::Together together;
    batch = {{}, 0, std::move(then)};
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
    return batch;
}

const BlindBox::Batch& BlindBox::last() { return batch; }

void BlindBox::show() {
    std::vector<int> suits;
    for (const Prize& prize : batch.prizes)
        if (prize.row.rewardType == MangHeShopData::suit) suits.push_back(prize.row.rewardDate);
    const auto closed = [suits, then = std::exchange(batch.then, {})] {
        Announcer::showSuits(Announcer::finished(suits), then);
        Notices::post(Notice_SeedNum_Change);
        Notices::post(Notice_Gold_Change);
        Notices::post(Notice_DressClothNumChange);
    };
    if (Form* window = UIFactory::open(WINDOW_ID::SD2021MangHeRewardForm))
        window->setCloseCall(closed);
    else
        closed();
}
