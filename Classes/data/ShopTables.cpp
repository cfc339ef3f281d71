/*
 * Builds the rows of the money shops from table cells and answers the lookups that need more than
 * an id. Constructors copy the columns once, while picture paths and price texts are put together
 * at each call. The searches walk the rows in table order and return a pointer into the table, or
 * null when nothing fits, so callers must check it.
 */
#include "data/ShopTables.h"

#include <cstdio>
#include <cstdlib>
#include <iterator>

namespace {
// Two editions keep hundredths, the others whole units: 599 becomes "5.99" in the first case, 6
// becomes "6.0" in the second.
std::string priceText(int price, int versionType) {
    const bool hundredths = versionType == Edition::kGooglePlay || versionType == Edition::kAppStore;
    char text[32];
    // Both branches of the last argument become double, which the two formats need; a bare int
    // would not match "%.1f".
    std::snprintf(text, sizeof text, hundredths ? "%.2f" : "%.1f", hundredths ? price / 100.0 : price);
    return text;
}
}  // namespace

StroeData::StroeData(const Cells& row)
    : id(row.number("id")),
      price(row.number("price")),
      AndroidKey(row.text("AndroidKey")),
      IosKey(row.text("IosKey")),
      Price_HKD(row.number("Price_HKD")),
      reward(row),
      name(row.lang("name")),
      info(row.lang("info")) {}

LiBaoData::LiBaoData(const Cells& row)
    : id(row.number("id")),
      Price_HKD(row.number("Price_HKD")),
      Price(row.number("Price")),
      AndroidKey(row.text("AndroidKey")),
      IosKey(row.text("IosKey")),
      rewardDataList(row.text("rewardType"), row.text("rewardPra")),
      titlePicRes1(row.text("titlePicRes1")),
      titlePicRes2(row.text("titlePicRes2")),
      iconRes(row.text("iconRes")),
      iconRes2(row.text("iconRes2")),
      info(row.lang("info")) {
    // The mark is a property of the whole list and not a column, so it is set once the list has
    // been built.
    rewardDataList.setIsShopLiBao(true);
}

std::string LiBaoData::getTitlePicRes1() const { return "res/pic/form/libao/" + titlePicRes1; }
std::string LiBaoData::getTitlePicRes2() const {
    // The folder is chosen at each call, so a change of language shows without reading the table
    // again. The first title picture and the first icon have one folder for both languages.
    return (Edition::chinese ? "res/pic/form/libao/cn/" : "res/pic/form/libao/") + titlePicRes2;
}
std::string LiBaoData::getIconRes() const { return "res/pic/form/libao/" + iconRes; }
std::string LiBaoData::getIconRes2() const {
    return (Edition::chinese ? "res/pic/form/shop/cn/" : "res/pic/form/shop/") + iconRes2;
}

const LiBaoData* LiBaoDataList::getRandomLiBao(const std::function<int()>& drawSuit) const {
    // A position from 0 to 4 in table order, not a pack's id.
    std::size_t place = std::rand() % 5;
    // `drawSuit` runs only when the fifth pack came up. Its answer merely decides between the
    // packs and is not handed on to the caller.
    if (place == 4 && drawSuit() < 1) place = 2;
    // A table with fewer than five rows is allowed for: with three rows, positions 3 and 4 give
    // null instead of running past the end.
    return place < rows().size() ? &std::next(rows().begin(), place)->second : nullptr;
}

PurchaseItemData::PurchaseItemData(const Cells& row)
    : purchaseId(row.number("purchaseId")),
      itemId(row.editionTexts("itemId", "null")),
      itemName_Drelk(row.text("itemName_Drelk")),
      itemDes_Drelk(row.text("itemDes_Drelk")),
      rewardType(row.text("rewardType")),
      rewardPra(row.editionTexts("rewardPra")) {}

const PurchaseItemData* PurchaseItemDataList::getPurchaseItemDataByVersionItemId(int versionType,
                                                                                 const std::string& itemId) const {
    // Items not sold in an edition carry "null" as their id there, so without this check a search
    // for "null" would return the first of them.
    if (itemId.empty() || itemId == "null") return nullptr;
    for (const auto& [id, item] : rows()) {
        if (item.getPurchaseItemIdStr(versionType) == itemId) return &item;
    }
    return nullptr;
}

PurchaseItemPriceData::PurchaseItemPriceData(const Cells& row)
    : priceId(row.number("priceId")),
      purchaseItemId(row.number("purchaseItemId")),
      pirce(row.editionInts("pirce")),
      oldPirce(row.editionInts("oldPirce")) {}

std::string PurchaseItemPriceData::getPurchaseItemPriceStr(int versionType) const {
    return priceText(getPurchaseItemPrice(versionType), versionType);
}
std::string PurchaseItemPriceData::getPurchaseItemOldPriceStr(int versionType) const {
    return priceText(getPurchaseItemOldPrice(versionType), versionType);
}

const PurchaseItemPriceData* PurchaseItemPriceDataList::getPurchaseItemPriceDataByPurchaseItemID(int purchaseId) const {
    for (const auto& [id, price] : rows()) {
        // Compares the item's number, not the key of the price row, so several prices may belong
        // to one item.
        if (price.purchaseItemId == purchaseId) return &price;
    }
    return nullptr;
}

ClothShopData::ClothShopData(const Cells& row)
    : id(row.number("id")),
      suitId(row.number("suitId")),
      purchasePriceId(row.number("purchasePriceId")),
      isOff(row.number("isOff")),
      rewardcount(row.number("rewardcount")) {
    // Columns count from 1 and the array from 0: correct[0] is read from correctPosx_1,
    // correctPosy_1 and correctScale_1. The order in the braces must follow the fields of Correct.
    for (std::size_t i = 0; i < correct.size(); ++i) {
        const std::string preview = std::to_string(i + 1);
        correct[i] = {row.number(("correctPosx_" + preview).c_str()), row.number(("correctPosy_" + preview).c_str()),
                      row.number(("correctScale_" + preview).c_str())};
    }
}

MangHeShopData::MangHeShopData(const Cells& row)
    : id(row.number("id")),
      rewardType(row.number("rewardType")),
      rewardDate(row.number("rewardDate")),
      getRate(row.number("getRate")),
      scaleNum(row.number("scaleNum")),
      posx(row.number("posx")),
      posy(row.number("posy")),
      baoshiCount(row.number("baoshiCount")) {}
