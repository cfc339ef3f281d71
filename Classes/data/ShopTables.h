#pragma once
// What is sold for money: gems (store), gift packs (libao), the purchase items behind them with their prices in each
// edition, and the two Christmas shops.
#include <functional>

#include "data/DataTable.h"
#include "data/RewardDataList.h"

/// Gems for money, rows 1 to 7. (The class has always been spelled so.)
struct StroeData {
    explicit StroeData(const Cells& row);
    const RewardData* getRewardData() const { return &reward; }
    const std::string& getShopName() const { return name.text(); }
    const std::string& getShopInfo() const { return info.text(); }

    int id, price;
    std::string AndroidKey, IosKey;  ///< `AndroidKey` is the item's product id in edition 1
    int Price_HKD;
    RewardData reward;
    LangText name, info;
};

class StroeDataList : public DataTable<StroeData> {
  public:
    using DataTable::DataTable;
    const StroeData* getStroeDataByID(int id) const { return find(id); }
};

struct LiBaoData {
    explicit LiBaoData(const Cells& row);
    const std::string& getLiBaoInfo() const { return info.text(); }
    // Pictures with their folder, for the language of this moment.
    std::string getTitlePicRes1() const;
    std::string getTitlePicRes2() const;
    std::string getIconRes() const;
    std::string getIconRes2() const;

    int id, Price_HKD, Price;
    std::string AndroidKey, IosKey;
    RewardDataList rewardDataList;  ///< marked as a pack of the shop
    std::string titlePicRes1, titlePicRes2, iconRes, iconRes2;
    LangText info;
};

class LiBaoDataList : public DataTable<LiBaoData> {
  public:
    using DataTable::DataTable;
    const LiBaoData* getLiBaoDataByID(int id) const { return find(id); }
    /// One of the first five packs. The fifth gives a suit: `drawSuit` (the profile's `getShopLiBaoSuitRandId1`) is
    /// asked for it, and when it has none left (below 1) the third pack comes instead.
    const LiBaoData* getRandomLiBao(const std::function<int()>& drawSuit) const;
};

/// An item sold for money, from 1001, with its product id in each store.
struct PurchaseItemData {
    explicit PurchaseItemData(const Cells& row);
    /// "null": not sold in that edition.
    std::string getPurchaseItemIdStr(int versionType) const { return itemId.of(versionType); }
    /// What it brings in that edition; nothing where another table has it, or a rule.
    RewardDataList getRewards(int versionType) const { return {rewardType, rewardPra.of(versionType)}; }

    int purchaseId;
    EditionText itemId;
    std::string itemName_Drelk, itemDes_Drelk;  ///< for the channel's payment service
    std::string rewardType;
    EditionText rewardPra;
};

class PurchaseItemDataList : public DataTable<PurchaseItemData> {
  public:
    using DataTable::DataTable;
    const PurchaseItemData* getPurchaseItemDataByID(int id) const { return find(id); }
    /// By the product id that a store reports. Nothing is found for "" and "null": they name no product.
    const PurchaseItemData* getPurchaseItemDataByVersionItemId(int versionType, const std::string& itemId) const;
    /// By the "AndroidKey" of a row of gems or gift packs; 0 for none.
    int idOfProduct(const std::string& androidKey) const {
        const PurchaseItemData* item = getPurchaseItemDataByVersionItemId(Edition::kGooglePlay, androidKey);
        return item ? item->purchaseId : 0;
    }
};

struct PurchaseItemPriceData {
    explicit PurchaseItemPriceData(const Cells& row);
    int getPurchaseItemPrice(int versionType) const { return pirce.of(versionType); }
    int getPurchaseItemOldPrice(int versionType) const { return oldPirce.of(versionType); }
    /// As shown, without a currency: "5.99", "6.0".
    std::string getPurchaseItemPriceStr(int versionType) const;
    std::string getPurchaseItemOldPriceStr(int versionType) const;

    int priceId, purchaseItemId;
    EditionInt pirce, oldPirce;  ///< hundredths in editions 1 and 6, else whole
};

class PurchaseItemPriceDataList : public DataTable<PurchaseItemPriceData> {
  public:
    using DataTable::DataTable;
    const PurchaseItemPriceData* getPurchaseItemPriceDataByID(int priceId) const { return find(priceId); }
    /// The first price of the item.
    const PurchaseItemPriceData* getPurchaseItemPriceDataByPurchaseItemID(int purchaseId) const;
};

/// A suit of the Christmas suit shop, from 1.
struct ClothShopData {
    explicit ClothShopData(const Cells& row);
    int purchaseItemId() const { return purchasePriceId; }

    int id, suitId;
    int purchasePriceId;  ///< prices have the numbers of their items
    int isOff;            ///< 1: the old price is shown as well
    int rewardcount;      ///< red gems for the whole suit
    struct Correct {
        int posx, posy, scale;  ///< scale in percent
    };
    std::array<Correct, 3> correct;  ///< how the three previews are moved for this suit
};

class ClothShopDataList : public DataTable<ClothShopData> {
  public:
    using DataTable::DataTable;
    const ClothShopData* getClothShopDataByID(int id) const { return find(id); }
    int getAllClothCount() const { return count(); }
};

/// A prize of the Christmas blind boxes (manghe), from 1.
struct MangHeShopData {
    explicit MangHeShopData(const Cells& row);

    int id;
    enum : int { suit = 1, seeds, gems };
    int rewardType, rewardDate;  ///< the suit's id, or how many seeds or gems
    int getRate;                 ///< weight in the draw
    int scaleNum, posx, posy;    ///< its icon in the result window; scale in percent
    int baoshiCount;             ///< price in red gems
};

class MangHeShopDataList : public DataTable<MangHeShopData> {
  public:
    using DataTable::DataTable;
    const MangHeShopData* getMangHeShopDataByID(int id) const { return find(id); }
    int getAllMangHeCount() const { return count(); }
};
