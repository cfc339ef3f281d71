/*
 * Books rewards for the player and collects what a popup needs to show them. give() chooses a
 * helper by the reward's type; the helper looks up the row, adds lines and cells, and passes the
 * goods on to Earn, Player or BreedingStock. Results add up over several calls, so one giver
 * serves one popup. The lists of drawn ids are shared by fixed and random rewards and are handed
 * to each draw.
 */
#include "ui/rewards/RewardGiver.h"

#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "data/RewardData.h"
#include "data/RewardDataList.h"
#include "data/WardrobeTables.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Tell.h"

using eng::Store;
using std::string;

namespace {

string message(int id) { return Tell::message(id); }

// An empty draw becomes id 0. seed(), garment() and suit() give nothing for an id without a row.
int first(const std::vector<int>& drawn) { return drawn.empty() ? 0 : drawn.front(); }

}  // namespace

void RewardGiver::give(const RewardDataList& rewards) {
    const Store::Together together;
    // Must be set before the loop, because the scale of a REWARD_SUIT picture depends on it. A
    // single reward given to a fresh object leaves it at 0.
    listSize_ = rewards.count();
    for (const RewardData& reward : rewards) give(reward);
}

void RewardGiver::give(const RewardData& r) {
    const Store::Together together;
    Player& player = Player::get();
    const SeedDataList& seeds = player.getSeedDataList();
    const DressDataList& garments = player.getDressDataList();
    const SuitDataList& allSuits = player.getSuitDataList();
    const auto garmentOf = [&](const std::vector<int>& ids) {
        return first(garments.getRandDressIds(1, ids, garmentsDrawn_));
    };
    const auto suitOf = [&](const std::vector<int>& ids) {
        return first(allSuits.getRandSuitIds(1, ids, suitsDrawn_));
    };

    switch (r.type) {
        case REWARD_COINS:
        case REWARD_GEMS:
            // goods() only records the line and the picture; money() does the booking.
            goods(r.type == REWARD_COINS ? msg::coins : msg::gems, Player::getRewardIconByType(r.type), r.count);
            money(r.type, r.count);
            break;
        case REWARD_EXP:
            // Experience gets a line but no cell, and the same amount goes to the player's level
            // and to the pass.
            lines.push_back(Tell::counted(message(msg::exp), r.count));
            player.setPlayerExp(player.getPlayerExp() + r.count);
            player.setFlowPass_21_3Exp(player.getFlowPass_21_3Exp() + r.count);
            break;

        case REWARD_SEED: seed(r.seedId, r.count); break;
        case REWARD_SEED_RANGE: seed(r.getSeedRewardSeedId(seedsDrawn_), r.count); break;
        case REWARD_PASS_SEED: seed(r.getTongXingFameSeedRewardSeedId(seedsDrawn_), r.count); break;
        case REWARD_SEED_OF_GRADE:
            seed(first(seeds.getRandSeedIds(1, seeds.getFameSeedIds(r.fame), seedsDrawn_)), r.count);
            break;

        // Title 0 leaves an earlier trade title in place, while the range and pass kinds below set
        // their own.
        case REWARD_DRESS: garment(r.dressId, 0); break;
        case REWARD_DRESS_RANGE: garment(r.getDressRewardDressId(garmentsDrawn_), msg::garmentTraded); break;
        case REWARD_PASS_DRESS: garment(r.getTongXingFameDressRewardDressId(garmentsDrawn_), msg::garmentTraded); break;
        case REWARD_DRESS_OF_GRADE: garment(garmentOf(garments.getFameDressIds(r.fame)), 0); break;
        case REWARD_DRESS_OF_GRADES: garment(garmentOf(garments.getBtweenFameDressIds(r.fame, r.fameMax)), 0); break;

        // From four rewards in the list on, the suit's picture is drawn smaller.
        case REWARD_SUIT: suit(r.suitId, listSize_ >= 4 ? 0.5f : 0.8f); break;
        case REWARD_SUIT_RANGE:
            suit(r.isShopLiBao ? player.getShopLiBaoSuitRandId2() : r.getSuitRewardDressId(suitsDrawn_), 0.8f);
            break;
        case REWARD_SUIT_OF_GRADE: suit(suitOf(allSuits.getFameSuitIds(r.fame)), 0.8f); break;
        case REWARD_SUIT_OF_GRADES: suit(suitOf(allSuits.getBtweenFameSuitIds(r.fame, r.fameMax)), 0.8f); break;

        case REWARD_PEIYU_SEED: breedingGoods(BreedingStock::magicSeed, r.count, 0.8f); break;
        case REWARD_PEIYU_MATERIALS: materials(r.count, 0.8f); break;
        // A ticket reward brings extras: a count of 3 gives 3 tickets, 6 magic seeds and 6 of each
        // of the three materials.
        case REWARD_PEIYU_TICKETS:
            breedingGoods(BreedingStock::ticket, r.count, 0.5f);
            breedingGoods(BreedingStock::magicSeed, 2 * r.count, 0.6f);
            materials(2 * r.count, 0.6f);
            break;
        case REWARD_CANDY:
            goods(msg::candy, "res/pic/huodong/ws2021/tangguo.png", r.count, 1);
            // The candy is booked here, since goods() does not touch the player's stock.
            events().setWS2021CandyCount(events().getWS2021CandyCount() + r.count);
            break;
        case REWARD_NONE:
        case REWARD_UNUSED: break;
    }
}

void RewardGiver::money(int currency, int amount) {
    // Passes false because the notices are left to the caller. Whatever is not REWARD_COINS is
    // added to gems, so just these two currencies may come in.
    Earn::money(currency, amount, false);
    (currency == REWARD_COINS ? coins : gems) += amount;
}

void RewardGiver::goods(int name, const string& picture, int count, float scale) {
    lines.push_back(Tell::counted(message(name), count));
    cells.push_back({picture, count, scale});
}

void RewardGiver::breedingGoods(BreedingStock::Good good, int count, float scale) {
    goods(BreedingStock::name(good), BreedingStock::picture(good), count, scale);
    BreedingStock::add(good, count);
}

void RewardGiver::materials(int count, float scale) {
    for (const auto good : {BreedingStock::dew, BreedingStock::sunDust, BreedingStock::moonstone})
        breedingGoods(good, count, scale);
}

void RewardGiver::seed(int id, int count) {
    Player& player = Player::get();
    const SeedData* row = player.getSeedDataList().getSeedDataByID(id);
    if (!row) return;
    // Fixed seeds are noted as well, so that a later random draw from this giver knows about them.
    seedsDrawn_.push_back(id);
    lines.push_back(Tell::counted(row->getSeedName(), count));
    cells.push_back({row->iconRes, count, 0.8f});
    Earn::seeds(id, count, false);
    seedsChanged = true;
}

void RewardGiver::garment(int id, int title) {
    const DressData* row = Player::get().getDressDataList().getDressDataByID(id);
    if (!row) return;
    garmentsDrawn_.push_back(id);
    // Noted even if the garment was already owned and is traded below.
    suits.push_back(row->suitId);
    lines.push_back(row->getDressName());
    // giveDress() answers what an owned garment is worth, and trade() ignores 0. The garment's
    // name therefore always gets its line first, and the trade a second one.
    trade(row->sellType, Player::get().giveDress(*row), title, row->getDressName() + message(msg::tradedFor));
    cells.push_back({row->iconRes, 0, 1});
}

// Gives the parts one by one but trades the owned ones in a single sum: two owned parts worth 30
// and 50 coins make one line and one trade of 80. The suit has one cell, however many parts it
// holds.
void RewardGiver::suit(int id, float scale) {
    const SuitData* row = Player::get().getSuitDataList().getSuitDataByID(id);
    if (!row) return;
    suitsDrawn_.push_back(id);
    suits.push_back(id);
    int currency = REWARD_COINS, sum = 0;
    for (int part : row->dressIds) {
        const DressData* garment = Player::get().getDressDataList().getDressDataByID(part);
        // A part without a row is worth 0 and is left out, without stopping the rest.
        const int worth = garment ? Player::get().giveDress(*garment) : 0;
        if (worth > 0) currency = garment->sellType;  // the last one decides
        sum += worth;
    }
    lines.push_back(row->getFullName());
    // No name is passed, so the line holds just the money; the title says that some pieces were
    // traded.
    trade(currency, sum, msg::somePiecesTraded, "");
    cells.push_back({row->showPic, 0, scale});
}

void RewardGiver::trade(int currency, int amount, int title, const string& what) {
    // Other currencies are turned away here because money() would count them as gems.
    if (amount <= 0 || (currency != REWARD_COINS && currency != REWARD_GEMS)) return;
    money(currency, amount);
    lines.push_back(what + Tell::counted(message(currency == REWARD_COINS ? msg::coins : msg::gems), amount));
    // Holds the last trade alone, while coins and gems hold the totals: trades of 50 and then 30
    // coins leave an amount of 30 here and add 80 to coins.
    traded = {currency, amount, title ? title : traded.title};
}
