/*
 * Keeps the stock in two places: tickets under a key of their own, the four other goods together
 * in one record. Reading and adding both branch on the ticket first, and sums go through
 * Earn::sum(), so a stock stays between 0 and the store's largest number.
 */
#include "player/BreedingStock.h"

#include "data/Edition.h"
#include "data/MessageId.h"
#include "data/ProfileKeys.h"
#include "player/Earn.h"
#include "player/SavedRecord.h"
#include "player/SavedValue.h"
#include "store/Store.h"

using eng::Store;

namespace {

/// All but the tickets, the magic seeds last.
struct Materials : SavedRecord {
    Materials() : SavedRecord(DataSave_PeiYuCaiLiaoNum, ':') {}
    Numbers counts{this, 4};
};

// The record's order differs from the enum's: dew, sunDust and moonstone are 0 to 2, magicSeed is
// 3. A ticket has no place here and must be handled before the call.
int placeOf(BreedingStock::Good good) { return good == BreedingStock::magicSeed ? 3 : good - BreedingStock::dew; }

}  // namespace

int BreedingStock::count(Good good) {
    return good == ticket ? saved::read(DataSave_PeiYuTicketNum) : Materials().counts[placeOf(good)];
}

void BreedingStock::add(Good good, int more) {
    const int sum = Earn::sum(count(good), more);
    if (good != ticket) return Materials().counts.set(placeOf(good), sum);
    Store::setInt(DataSave_PeiYuTicketNum, sum);
    Store::flush();
}

int BreedingStock::name(Good good) {
    // In the order of Good, which is the index; the pictures below follow it too.
    constexpr int names[] = {msg::breedingTicket, msg::magicSeed, msg::dew, msg::sunDust, msg::moonstone};
    return names[good];
}

std::string BreedingStock::picture(Good good) {
    const int pictures[] = {6, Edition::chinese ? 1 : 2, 5, 4, 3};
    return "res/pic/huodong/peiyu/common/brisle_synthesize_icon" + std::to_string(pictures[good]) + ".png";
}
