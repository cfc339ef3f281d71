#include "shop/Goods.h"

#include <algorithm>
#include <functional>
#include <iterator>
#include <string>
#include <utility>

#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "data/SaveKeys.h"
#include "data/ShopTables.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "shop/BlindBox.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIManager.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

namespace {

using moment::adjust, moment::um;

/// Made in this game, on this phone.
bool isOrder(OrderReport by) { return by != OrderReport::restored && by != OrderReport::code; }

// --- goods of another kind than rewards ---

/// The earlier passes are the same item, each in a window of its own. Who paid for one that gems or a code have opened
/// meanwhile gets what it costs in gems.
void unlockPass(OrderReport by) {
    Player& player = Player::get();
    const auto openIs = [by](WINDOW_ID pass) { return by == OrderReport::purchase && UIManager::findForm(pass); };
    if (openIs(WINDOW_ID::FlowPass_21_2Form)) {
        player.getFlowPass_21_2().progress.bought.set(1);
    } else if (openIs(WINDOW_ID::TongXingForm)) {
        Store::setBool(DataSave_TXPassRewardBuyState, true);
    } else if (player.getFlowPass_21_3ZhengGetState() == 1) {
        Earn::gems(Player::gemsForPass);
        return Tell::money(REWARD_GEMS, Player::gemsForPass);
    } else {
        player.setFlowPass_21_3ZhengGetState(1);
    }
    Tell::toast(by == OrderReport::purchase ? msg::passPaid : msg::passPaidLate);
}

/// The packet itself has paid the first 8 gems. A code had none, and is worth the same in every edition.
void fillRedPacket(OrderReport by) {
    const bool code = by == OrderReport::code;
    const int whole = Edition::isStore() && !code ? 80 : 40;
    Earn::gems(code ? whole : whole - 8);
    if (by != OrderReport::late) Tell::money(REWARD_GEMS, whole);
}

void addStepCards(OrderReport) {
    constexpr int cards = 5;
    events().setShiYi2021TianMiCardNum(events().getShiYi2021TianMiCardNum() + cards);
    Tell::gain(msg::freeStep, cards);
}

/// It is drawn when the pack is offered; an order of an earlier run has none any more.
void drawSuitOfPack(OrderReport) {
    Player& player = Player::get();
    const int drawn = player.getShopLiBaoSuitRandId2();
    if (drawn == 0 || player.isSuitPartAllGet(drawn)) player.getShopLiBaoSuitRandId1();
}

// --- the items ---

struct Item {
    int id = 0;
    Moment ordered{};  ///< counted for each order that is paid, however late
    Moment bought{};   ///< only when a window waits for it
    /// Saved once it is bought. It isn't sold again, or not before the next day.
    const char* key = nullptr;
    bool daily() const { return std::ranges::count(PlayerDaily::soldDaily, key) > 0; }
    bool (*isBought)() = nullptr;  ///< where something else than a key remembers it
    void (*also)(OrderReport by) = nullptr;
    int blindBoxes = 0;
};

const Item items[] = {
    {purchase::gems1, adjust(1067)},
    {purchase::gems2, adjust(1068)},
    {purchase::gems3, adjust(1069)},
    {purchase::gems4, adjust(1070)},
    {purchase::gems5, adjust(1071)},
    {purchase::gems6, {}, adjust(1130)},
    {purchase::gems7, {}, adjust(1131)},

    {purchase::firstBloom, adjust(1072)},
    {purchase::greenThumb, adjust(1073)},
    {purchase::flowerMarket, adjust(1074)},
    {.id = purchase::luckyWardrobe, .ordered = adjust(1075), .also = drawSuitOfPack},
    {purchase::goldenGarden, adjust(1076)},
    {.id = purchase::gardenersGift, .ordered = {adjust(1048), adjust(1077)}, .key = DataSave_YiYuanBuyState},
    {.id = purchase::stylistsGift, .ordered = {adjust(1049), adjust(1078)}, .key = DataSave_SanYuanBuyState},
    {purchase::noAds1, adjust(1079)},
    {purchase::noAds2, adjust(1080)},
    {purchase::seedBasket, {}, adjust(1138)},
    {purchase::breedingKit, {}, adjust(1139)},
    {purchase::botanist, {}, adjust(1140)},

    {.id = purchase::seasonPass,
     .ordered = adjust(1081),
     .bought = adjust(1025),
     .isBought = [] { return Player::get().getFlowPass_21_3ZhengGetState() == 1; },
     .also = unlockPass},
    {.id = purchase::springSuit1,
     .ordered = adjust(1082),
     .bought = um(1118),
     .isBought = [] { return Player::get().getChunJie2021TeHuiState(1) == 1; },
     .also = [](OrderReport) { Player::get().setChunJie2021TeHuiBought(1); }},
    {.id = purchase::springSuit2,
     .ordered = adjust(1083),
     .bought = um(1119),
     .isBought = [] { return Player::get().getChunJie2021TeHuiState(2) == 1; },
     .also = [](OrderReport) { Player::get().setChunJie2021TeHuiBought(2); }},
    {.id = purchase::redPacket, .ordered = adjust(1084), .bought = um(1113), .also = fillRedPacket},
    {.id = purchase::mayDayPack, .bought = {um(1204), adjust(1181)}, .key = DataSave_WuYi2021ShiZiHaveBuy},
    {.id = purchase::dragonBoatPack, .bought = adjust(1182), .key = DataSave_DW2021BiYeHaveBuy},
    {.id = purchase::summerPack, .bought = adjust(1202), .key = DataSave_XueZheShaoNvHaveBuy},
    {.id = purchase::stepCards, .bought = adjust(1258), .also = addStepCards},
    {.id = purchase::twilightPack, .bought = adjust(1259), .key = DataSave_ShiYi2021MuGuangHaveBuy},
    {.id = purchase::luckyStarPack, .bought = adjust(1260), .key = DataSave_ShiYi2021LuckyHaveBuy},
    {.id = purchase::blindBox, .blindBoxes = 1},
    {.id = purchase::threeBlindBoxes, .blindBoxes = BlindBox::atOnce},
    {.id = purchase::christmasPack, .key = DataSave_SD2021NewDressHaveBuy},
};

/// The suits of the Christmas shop have no more to say than their table.
const Item& find(int id) {
    static const Item plain;
    const Item* item = std::ranges::find(items, id, &Item::id);
    return item == std::end(items) ? plain : *item;
}

/// 0 for what the Christmas shop doesn't sell.
int suitOfShop(int id) {
    for (const auto& [row, suit] : Player::get().getClothShopDataList().rows())
        if (suit.purchaseItemId() == id) return suit.suitId;
    return 0;
}

// --- handing over ---

void giveBlindBoxes(int count, OrderReport by, std::function<void()> then) {
    BlindBox::give(BlindBox::getMangHeRewardIds(count), std::move(then));
    // Their own window opens the boxes before the player's eyes.
    const bool ownWindow = by == OrderReport::purchase && UIManager::findForm(WINDOW_ID::SD2021MangHeForm);
    if (by != OrderReport::late && !ownWindow) BlindBox::show();
}

/// Quietly. Of the Spring Festival's suits no garment is traded that she has already.
void giveLate(int id, const RewardDataList& rewards) {
    RewardDataList others;
    for (const RewardData& reward : rewards) {
        if (reward.type == REWARD_SUIT && (id == purchase::springSuit1 || id == purchase::springSuit2))
            Player::get().giveSuit(reward.suitId);
        else
            others.add(reward);
    }
    Rewards::grant(others);
}

/// The suit for a player's first purchase, given as soon as she has paid enough. What is answered shows it.
std::function<void()> firstPurchase(int id, OrderReport by) {
    const bool whatever = by != OrderReport::purchase || id == purchase::seasonPass;
    const bool enough = whatever || TovSDK::get().getPayAmount() >= static_cast<float>(Goods::sumForBonus());
    const Store::Together together;
    if (!isOrder(by) || !enough || !firstTime(DataSave_XinRenTeHuiState)) return {};
    report(moment::firstPurchaseBonus);
    if (by == OrderReport::late) {
        Player::get().giveSuit(suit::firstPurchase);
        return {};
    }
    RewardGiver given;
    given.give(RewardData(REWARD_SUIT, {suit::firstPurchase, 1}));
    const RewardOffer offer = id == purchase::seasonPass ? RewardOffer::coins : RewardOffer::none;
    return [given, offer] { Rewards::showGiven(given, offer, msg::firstPurchaseBonus); };
}

}  // namespace

RewardDataList Goods::rewards(int id) {
    if (id == purchase::welcomeGift)
        return {{REWARD_SUIT, {1064, 1}}, {REWARD_SEED, {1020, 4}}, {REWARD_SEED, {1021, 4}},
                {REWARD_SEED, {1022, 4}}, {REWARD_GEMS, {60}},      {REWARD_COINS, {3000}}};
    if (const int suit = suitOfShop(id)) return RewardData(REWARD_SUIT, {suit, 1});
    const Player& player = Player::get();
    const PurchaseItemData* item = player.getPurchaseItemDataList().getPurchaseItemDataByID(id);
    if (!item) return {};
    if (const RewardDataList own = item->getRewards(Edition::versionType); own.count() > 0) return own;
    // The rows of gems and gift packs name their purchase item by its product id in edition 1.
    const std::string key = item->getPurchaseItemIdStr(Edition::kGooglePlay);
    for (const auto& [row, gems] : player.getStroeDataList().rows())
        if (gems.AndroidKey == key) return gems.reward;
    for (const auto& [row, pack] : player.getLiBaoDataList().rows())
        if (pack.AndroidKey == key) return pack.rewardDataList;
    return {};
}

bool Goods::isBought(int id) {
    const Item& item = find(id);
    return item.isBought ? item.isBought() : item.key && Store::getBool(item.key);
}

bool Goods::isSoldOnce(int id) {
    const Item& item = find(id);
    return item.isBought || (item.key && !item.daily()) || suitOfShop(id);
}

void Goods::deliver(int id, OrderReport by, bool ofToday) {
    const Store::Together together;
    const Item& item = find(id);
    std::function<void()> then = firstPurchase(id, by);
    // Some stores add the payment up a moment later: it is judged once more when the goods were seen.
    if (!then)
        then = [id, by] {
            if (const auto show = firstPurchase(id, by)) show();
        };
    // A gift leaves today's one for sale, and so does an order of yesterday.
    if (item.key && (!item.daily() || (isOrder(by) && ofToday))) Store::setBool(item.key, true);
    // "Buy anything for real money and the ads are gone"
    if (by != OrderReport::code && TovSDK::get().offersNoAds()) Player::get().setHaveBuyNoAD(true);

    if (item.also) item.also(by);
    const RewardDataList list = rewards(id);
    if (item.blindBoxes)
        giveBlindBoxes(item.blindBoxes, by, then);
    else if (list.count() == 0)
        then();
    else if (by == OrderReport::late)
        giveLate(id, list);
    else
        Rewards::showBought(list, then);

    if (by == OrderReport::purchase) report(item.bought);
    if (isOrder(by)) report(item.ordered);
    Store::flush();
    if (Hud* hud = Hud::current()) hud->refreshDotVisible();
}

int Goods::sumForBonus() { return Edition::isAndroidChannel() ? 6 : 0; }
