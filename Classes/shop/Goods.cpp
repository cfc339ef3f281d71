#include "shop/Goods.h"

#include <functional>
#include <optional>
#include <string>
#include <utility>

#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/ShopTables.h"
#include "events/christmas/BlindBox.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Announcer.h"
#include "ui/Hud.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIManager.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

namespace {

/// Goods that no table of the shop lists. Without types: goods of another kind.
struct Item {
    int id;
    const char *types, *pras;
    const char* bought;  // saved once it is bought
    int adjust, um;      // reported when a purchase brought it
};

const Item items[] = {
    {101, "[8,4,4,4,2,1]", "[[1064,1],[1020,4],[1021,4],[1022,4],[60],[3000]]", nullptr, 0, 0},  // redeem codes only
    {1011, "[1,2,5]", "[[3000],[30],[1019,1026,3]]", DataSave_YiYuanBuyState, 1048, 0},
    {1012, "[1,2,7]", "[[6000],[100],[12701,13609,1]]", DataSave_SanYuanBuyState, 1049, 0},
    {1015, "", "", nullptr, 1025, 0},  // the season pass
    {1016, "[8,2,1]", "[[1059,1],[550],[20000]]", nullptr, 0, 1118},
    {1017, "[8,2,1]", "[[1060,1],[200],[10000]]", nullptr, 0, 1119},
    {1018, "", "", nullptr, 0, 1113},  // the red packet's larger half
    {1024, "[8,1,2]", "[[1068,1],[20000],[550]]", DataSave_WuYi2021ShiZiHaveBuy, 0, 1204},
    {1025, "[8,1,2]", "[[1071,1],[10000],[200]]", DataSave_DW2021BiYeHaveBuy, 0, 0},
    {1026, "[8,1,2]", "[[1079,1],[10000],[200]]", DataSave_XueZheShaoNvHaveBuy, 0, 0},
    {1027, "", "", nullptr, 0, 0},  // cards of the sweet board
    {1028, "[8,1,2]", "[[1082,1],[10000],[200]]", DataSave_ShiYi2021MuGuangHaveBuy, 0, 0},
    {1029, "[8,1,2]", "[[1044,1],[5000],[100]]", DataSave_ShiYi2021LuckyHaveBuy, 0, 0},
    {1038, "", "", nullptr, 0, 0},  // one blind box
    {1039, "", "", nullptr, 0, 0},  // three
    {1040, "[8,1,2]", "[[1085,1],[20000],[550]]", DataSave_SD2021NewDressHaveBuy, 0, 0},
};

const Item* find(int id) {
    for (const Item& item : items)
        if (item.id == id) return &item;
    return nullptr;
}

/// The rows of gems and gift packs name their purchase item by its product id in edition 1.
RewardDataList fromShop(int id) {
    const Player& player = Player::get();
    const PurchaseItemData* item = player.getPurchaseItemDataList().getPurchaseItemDataByID(id);
    if (!item) return {};
    const std::string key = item->getPurchaseItemIdStr(Edition::kGooglePlay);
    for (const auto& [row, gems] : player.getStroeDataList().rows())
        if (gems.AndroidKey == key) return gems.reward;
    for (const auto& [row, pack] : player.getLiBaoDataList().rows())
        if (pack.AndroidKey == key) return pack.rewardDataList;
    return {};
}

/// Made in this game, on this phone.
bool isOrder(OrderReport by) { return by == OrderReport::purchase || by == OrderReport::late; }

bool isSpringPack(int id) { return id == 1016 || id == 1017; }

/// The packet itself has paid the first 8 gems. A code had none, and is worth the same in every edition.
void giveRedPacket(OrderReport by) {
    const bool code = by == OrderReport::code;
    const int whole = Edition::isStore() && !code ? 80 : 40;
    Earn::gems(code ? whole : whole - 8);
    if (by == OrderReport::late) return;
    Tell::money(REWARD_GEMS, whole);
}

void giveBlindBoxes(int count, OrderReport by, std::function<void()> then) {
    BlindBox::give(BlindBox::getMangHeRewardIds(count), std::move(then));
    // Their own window opens the boxes before the player's eyes.
    const bool ownWindow = by == OrderReport::purchase && UIManager::findForm(WINDOW_ID::SD2021MangHeForm);
    if (by != OrderReport::late && !ownWindow) BlindBox::show();
}

/// The suit of the shop's suit pack is drawn when the pack is offered; an order of an earlier run has none any more.
void drawSuitOfPack() {
    Player& player = Player::get();
    const int drawn = player.getShopLiBaoSuitRandId2();
    if (drawn == 0 || player.isSuitPartAllGet(drawn)) player.getShopLiBaoSuitRandId1();
}

/// The festival's suits and the gift for a first purchase, when they come late, turn no garment into money that the
/// player has already.
void giveUnsold(const RewardDataList& rewards) {
    for (const RewardData& reward : rewards) {
        if (reward.type == REWARD_SUIT)
            Player::get().giveSuit(reward.suitId);
        else
            RewardGiver().give(reward, true, true);
    }
}

void giveList(int id, const RewardDataList& rewards, OrderReport by, std::function<void()> then) {
    if (by == OrderReport::late) return isSpringPack(id) ? giveUnsold(rewards) : Rewards::grant(rewards);
    Rewards::showBought(rewards, std::move(then));
}

// --- the suit for a player's first purchase ---

bool bonusDue(int id, OrderReport by) {
    if (!isOrder(by) || Store::getBool(DataSave_XinRenTeHuiState)) return false;
    const bool bySum = Edition::isChannel() && Edition::versionType != Edition::kDrelkIos;
    return by == OrderReport::late || id == 1015 || !bySum || TovSDK::get().getPayAmount() >= 6;
}

std::optional<RewardGiver> giveBonus(int id, OrderReport by) {
    if (!bonusDue(id, by)) return {};
    const Store::Together once;
    report(moment::firstPurchaseBonus);
    Store::setBool(DataSave_XinRenTeHuiState, true);
    const RewardDataList suit("[8]", "[[1048,1]]");
    std::optional<RewardGiver> given;
    if (by == OrderReport::late)
        giveUnsold(suit);
    else
        given.emplace().give(suit, true, false);
    return given;
}

/// It comes with the goods. What is answered shows it, after them.
std::function<void()> bonusAfter(int id, OrderReport by) {
    return [id, by, given = giveBonus(id, by)]() mutable {
        if (!given) given = giveBonus(id, by);  // a host may add to the sum only after it has told us
        const RewardOffer offer = id == 1015 ? RewardOffer::coins : RewardOffer::none;
        if (given) Rewards::showGiven(std::move(*given), offer, msg::firstPurchaseBonus);
    };
}

void report(const Item& item, OrderReport by) {
    const bool newcomerPack = item.id == 1011 || item.id == 1012;  // counted however they come in
    if (item.adjust && (by == OrderReport::purchase || (by == OrderReport::late && newcomerPack)))
        TovSDK::get().StatisticsCustomEventADJust(item.adjust);
    if (item.um && by == OrderReport::purchase) TovSDK::get().ShowUmEvent(item.um);
}

}  // namespace

RewardDataList Goods::rewards(int id) {
    const Item* item = find(id);
    if (Edition::isStore() && id == 1011) return {item->types, "[[3000],[60],[1019,1026,3]]"};
    if (Edition::isStore() && id == 1012) return {item->types, "[[6000],[200],[12701,13609,1]]"};
    if (item) return {item->types, item->pras};
    if (const ClothShopData* cloth = Player::get().getClothShopDataList().getClothShopDataByID(id - 1029))
        return {"[8]", "[[" + std::to_string(cloth->suitId) + ",1]]"};
    return fromShop(id);
}

bool Goods::isBought(int id) {
    if (id == 1015) return Player::get().getFlowPass_21_3ZhengGetState() == 1;
    if (isSpringPack(id)) return Player::get().getChunJie2021TeHuiState(id - 1015) == 1;
    const Item* item = find(id);
    return item && item->bought && Store::getBool(item->bought);
}

void Goods::deliver(int id, OrderReport by) {
    const Store::Together together;
    const Announcer::Hold popupsComeAfterwards;
    const std::function<void()> then = bonusAfter(id, by);
    if (const Item* item = find(id)) {
        const bool daily = id == 1011 || id == 1012;  // a gift leaves today's one for sale
        if (item->bought && (!daily || isOrder(by))) Store::setBool(item->bought, true);
        report(*item, by);
    }
    // "Any purchase removes the ads"
    if (by != OrderReport::code && TovSDK::get().offersNoAds()) Player::get().setHaveBuyNoAD(true);
    switch (id) {
        case 1009: drawSuitOfPack(); break;
        case 1015:
            Player::get().setFlowPass_21_3ZhengGetState(1);
            Tell::toast(by == OrderReport::purchase ? msg::passPaid : msg::passPaidLate);
            break;
        case 1016:
        case 1017: Player::get().setChunJie2021TeHuiBought(id - 1015); break;
        case 1018: giveRedPacket(by); break;
        case 1027: {
            EventCenterMgr& events = EventCenterMgr::get();
            events.setShiYi2021TianMiCardNum(events.getShiYi2021TianMiCardNum() + 5);
            break;
        }
        case 1038: giveBlindBoxes(1, by, then); break;
        case 1039: giveBlindBoxes(3, by, then); break;
        default: break;
    }
    const RewardDataList list = rewards(id);
    if (list.count() > 0)
        giveList(id, list, by, then);
    else if (id != 1038 && id != 1039)  // after blind boxes it waits for their result
        then();
    Store::flush();
    if (Hud* hud = Hud::current()) hud->refreshDotVisible();
}
