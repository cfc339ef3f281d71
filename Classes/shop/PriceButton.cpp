/*
 * Writes an item's price, or the reason why it isn't sold, on a buy button and makes the button
 * fit the text. `show` picks the words, from the store or from the price table, then `fitAround`
 * sets the width, and the struck-out old price is placed last, because it takes its size and
 * position from the result. It may be called again for the same button, since the first size is
 * kept in a hidden mark.
 */
#include "shop/PriceButton.h"

#include <algorithm>
#include <cmath>
#include <string>

#include "data/MessageId.h"
#include "data/PurchaseId.h"
#include "data/ShopTables.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "shop/Goods.h"
#include "shop/Purchase.h"
#include "ui/Widgets.h"

using namespace eng;

/// Its size in the layout, however long the prices were that it has shown since.
static Size laidOutSize(Button* button) {
    constexpr char name[] = "Node_laidOut";
    Node* mark = button->maybeChild(name);
    // The first call must come before anything else resizes the button: the size it finds then
    // counts as the layout's from there on.
    if (!mark) {
        mark = Node::create();
        mark->setName(name);
        mark->setSize(button->size());
        button->addChild(mark);
    }
    return mark->size();
}

/// The text stays in the middle, or right of a picture that is there, while the button grows around it.
static void fitAround(Button* button, Text* price, float height) {
    constexpr float margin = 16, mostGrowth = 1.4f;
    const Size laidOut = laidOutSize(button);
    const float y = laidOut.height * height;
    float left = margin;
    // Only a picture that reaches into the left third at the height of the text pushes the text
    // aside, with a gap of 4.
    for (const auto& other : button->children())
        if (const Rect place = other->bounds();
            dynamic_cast<ImageView*>(other.get()) && place.meets({0, y, laidOut.width / 3, 0}))
            left = std::max(left, place.x + place.width + 4);

    float widest = laidOut.width * mostGrowth;
    // Keeps the grown button inside its card, measured from the nearer edge. A button 200 wide at
    // x 120 in a card of 400 could grow to 280, but gets 2 * 120 - 16 = 224. It never falls below
    // the laid out width, which the `clamp` below relies on.
    if (const float card = button->parent() ? button->parent()->size().width : 0; card > laidOut.width)
        widest = std::min(widest, std::max(laidOut.width, 2 * std::min(button->x(), card - button->x()) - margin));
    price->setFit(widest - left - margin);
    const float length = price->size().width, width = std::clamp(left + length + margin, laidOut.width, widest);
    button->setSize({width, laidOut.height});
    // Centred unless that would run into the picture: with `left` 60, a text of 100 and a width of
    // 200 it stands at 110, not 100.
    price->setPosition(std::max(width / 2, left + length / 2), y);
}

/// The App Store's edition has them for the packs of May Day, National Day and Christmas and for the red packet.
static bool hasStoresWords(int item) {
    constexpr int inAppStore[] = {purchase::mayDayPack, purchase::twilightPack, purchase::luckyStarPack,
                                  purchase::christmasPack, purchase::redPacket};
    return TovSDK::get().isHaveGetGooglePrice() &&
           (Edition::versionType == Edition::kGooglePlay ||
            (Edition::versionType == Edition::kAppStore && std::ranges::count(inAppStore, item)));
}

void PriceButton::show(Button* button, int purchaseItemId, bool withOld) {
    auto* price = button->find<Text>("Text_money");
    const auto* row =
        Player::get().getPurchaseItemPriceDataList().getPurchaseItemPriceDataByPurchaseItemID(purchaseItemId);
    // Without a row in the price table the button stays as the layout has it.
    if (!row) return;
    const int edition = Edition::versionType;
    const bool bought = Goods::isBought(purchaseItemId), sold = Purchase::possible() && !bought;
    const bool storesWords = hasStoresWords(purchaseItemId);
    const std::string sign = Edition::isStore() ? "$" : "¥";
    price->setText(!sold         ? Player::get().getMessageById(bought ? msg::bought : msg::notForSale)
                   : storesWords ? TovSDK::get().getGooglePriceStrByPurchaseItemId(purchaseItemId)
                                 : sign + row->getPurchaseItemPriceStr(edition));

    auto* old = button->find<Text>("Text_money_Old");
    // A price in the store's words can't be compared with the table's numbers, so no old one is
    // shown beside it.
    const bool reduced =
        sold && withOld && !storesWords && row->getPurchaseItemOldPrice(edition) > row->getPurchaseItemPrice(edition);
    fitAround(button, price, reduced ? 0.4f : 0.54f);
    old->setVisible(reduced);
    old->setFontSize(std::round(price->fontSize() * 2 / 3));
    old->setText(sign + row->getPurchaseItemOldPriceStr(edition));
    old->setPosition(price->x(), button->size().height * 0.74f);
    if (Node* line = old->maybeChild("Tag_old_line")) {
        line->setPosition(old->size().width / 2, old->size().height / 2);
        // Stretches the line to the old price's width: 1.5 for a text of 90 and a line of 60. The
        // text must be set before.
        line->setScale(old->size().width / line->size().width, 1);
    }
}
