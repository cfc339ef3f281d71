/*
 * Builds the rows of gift packs from layouts and hands each card to initBuyButton(), which ties
 * its button to one purchase item. The large row starts from an id of the pack table and finds its
 * item through the product key; the small cards are given their items directly.
 */
#include "shop/ShopPackRows.h"

#include <string>

#include "action/Action.h"
#include "basics/TovActions.h"
#include "basics/TovUtils.h"
#include "data/MessageId.h"
#include "data/PurchaseId.h"
#include "data/ShopTables.h"
#include "event/Notices.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "shop/Goods.h"
#include "shop/Orders.h"
#include "shop/PackForm.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "ui/Layout.h"
#include "ui/Tell.h"

using namespace eng;

static void initBuyButton(Node* card, int item) {
    auto* buy = card->find<Button>("Btn_buy");
    const auto show = [buy, item] { PriceButton::show(buy, item); };
    show();
    // What the button says depends on whether the item was bought, so it is drawn again when goods
    // have come and when a day begins.
    Orders::afterGoods(buy, show);
    Notices::observe(buy, Notice_New_Day, [show](const std::string&) { show(); });  // some are sold once a day
    Form::onClick(buy, [buy, item] {
        // Asked at the press and answered here, since Purchase::buy() has no message of its own
        // for it.
        if (Goods::isBought(item)) return Tell::inform(msg::newcomerPackBought);
        // `paid` is empty because the button already follows the goods through afterGoods().
        Purchase::buy(item, buy, {});
    });
}

static Node* loadInto(Panel* row, const std::string& layout) {
    Node* root = Layout::load("res/ui/" + layout);
    row->addChild(root);
    // Without this the row would keep the size of an empty Panel instead of its layout's.
    row->setSize(root->size());
    return root;
}

bool ShopLiBaoItem::init(int id) {
    const Player& player = Player::get();
    const LiBaoData* pack = player.getLiBaoDataList().getLiBaoDataByID(id);
    // An id without a row fails before anything is built.
    if (!pack || !Panel::init()) return false;
    const int item = player.getPurchaseItemDataList().idOfProduct(pack->AndroidKey);
    Node* root = loadInto(this, "form/shop/ShopLiBaoItem.csb");
    setName("pack_" + std::to_string(id));
    const bool cheap = id <= 2;
    root->find<ImageView>("Image_bg")
        ->setPicture(cheap ? "res/pic/form/shop/libao_tag_bg_01.png" : "res/pic/form/shop/libao_tag_bg_02.png");
    root->find<ImageView>("Image_icon")->setPicture(pack->getIconRes());
    root->find<ImageView>("Image_title")->setPicture(pack->getIconRes2());
    root->find<Text>("Text_info")->setText(pack->getLiBaoInfo());
    root->find<Node>("Image_light")->run(act::forever(act::rotateBy(36, 360)));
    swingNowAndThen(root->find<Node>("Image_title"));

    const std::string badge = item == purchase::luckyWardrobe ? "tag_cuxiao2.png" : "tag_cuxiao1.png";
    auto* sale = root->find<ImageView>("Tag_Dazhe");
    // Two items go without the sale badge; the lucky wardrobe has a picture of its own.
    sale->setVisible(item != purchase::firstBloom && item != purchase::goldenGarden);
    sale->setPicture((Edition::chinese ? "res/pic/form/shop/cn/" : "res/pic/form/shop/") + badge);
    initBuyButton(root, item);
    return true;
}

// The order of `items` decides the places: the second goes into "item_2". The layout needs at
// least as many such nodes as there are items.
bool ShopPackCards::init(const char* layout, std::initializer_list<int> items) {
    if (!Panel::init()) return false;
    Node* root = loadInto(this, layout);
    int place = 0;
    for (int item : items) {
        auto* card = root->find<Node>("item_" + std::to_string(++place));
        card->setName("pack_" + std::to_string(item));
        PackForm::showGoods(card, item);
        initBuyButton(card, item);
    }
    return true;
}

Widget* NewAddShopLiBaoItem::create() {
    // Named and typed, since a template such as make() can't deduce a type from bare braces.
    const std::initializer_list<int> packs = {purchase::gardenersGift, purchase::stylistsGift};
    return make<ShopPackCards>("form/newShopAdd/newAddShopLiBaoItem.csb", packs);
}

Widget* PeiYuShopLiBaoItem::create() {
    const std::initializer_list<int> packs = {purchase::seedBasket, purchase::breedingKit, purchase::botanist};
    return make<ShopPackCards>("huodong/newPurchase/peiyu/peiyuLiBaoItem.csb", packs);
}

void swingNowAndThen(Node* badge) {
    // Drawn once for each badge, so that neighbours fall out of step: a 7 gives a wait of 2.2
    // seconds. The swing takes 0.6 and ends upright, so the next round starts without a jump.
    const float wait = 1.5f + 0.1f * static_cast<float>(tov::TovUtils::idleChance(15));
    badge->run(act::forever(act::sequence(act::delay(wait), act::rotateTo(0.1f, -6), act::rotateTo(0.2f, 6),
                                          act::rotateTo(0.2f, -6), act::rotateTo(0.1f, 0), act::delay(0.5f))));
}
