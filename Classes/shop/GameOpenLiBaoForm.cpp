/*
 * Offers one randomly drawn gift pack for sale, with its own pictures and a tag that tells whether
 * buying it also removes the ads.
 */
#include "shop/GameOpenLiBaoForm.h"

#include "action/Action.h"
#include "data/ShopTables.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "shop/Orders.h"

using namespace eng;

bool GameOpenLiBaoForm::init() {
    Player& player = Player::get();
    const LiBaoData* pack =
        player.getLiBaoDataList().getRandomLiBao([&player] { return player.getShopLiBaoSuitRandId1(); });
    // The pack knows only its product key, so the purchase item is looked up by it; without a pack
    // or an item the window does not open.
    const int item = pack ? player.getPurchaseItemDataList().idOfProduct(pack->AndroidKey) : 0;
    if (!item || !PackForm::init()) return false;
    sell(content(), item);
    image("Image_icon")->setPicture(pack->getTitlePicRes1());
    image("title")->setPicture(pack->getTitlePicRes2());
    Node* noAds = node("Tag_RemoveAd");
    const auto refresh = [this, noAds, item] { noAds->setVisible(removesAds(item)); };
    refresh();
    // Delivered goods may have changed the ads offer, so the tag is judged again.
    Orders::afterGoods(noAds, refresh);
    node("Image_guang")->run(act::forever(act::rotateBy(36, 360)));
    content()->after(0.5f, [this] { widgetRunPiaoFuAnim(content(), 15, 6); });
    return true;
}

bool GameOpenLiBaoForm::removesAds(int item) {
    TovSDK& sdk = TovSDK::get();
    if (!sdk.offersNoAds()) return false;
    if (Edition::isStore()) return true;
    const auto* row = Player::get().getPurchaseItemPriceDataList().getPurchaseItemPriceDataByPurchaseItemID(item);
    const float enough = Edition::versionType == Edition::kDrelkIos ? 18 : sdk.getAdAmount();
    // Outside the store editions the price has to reach the threshold; an item without a price row
    // gets no tag.
    return row && row->getPurchaseItemPrice(Edition::versionType) >= enough;
}
