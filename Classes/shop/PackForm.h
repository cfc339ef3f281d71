#pragma once
// A gift pack that is sold for money in a window of its own. A member of the family says what it sells and how it goes
// on; the price, the waiting for the store and the button that goes when the pack was bought come from here. The goods
// come from `Goods`, whoever started the purchase.
//
//     class WuYiPurchse2021Form : public PackForm {
//       public:
//         static constexpr WINDOW_ID ID = WINDOW_ID::WuYiPurchse2021Form;
//         WuYiPurchse2021Form() : PackForm(ID, {"huodong/newPurchase/wuyi2021/wuyiPurchase2021.csb",
//         purchase::mayDayPack}) {}
//     };
//
// Its layout is made from "blocks/pack", or at least has "Btn_close" and a "Btn_buy" with the block of `PriceButton`.
// A window with several packs names no item; its `init` calls `sell` for each part of the layout.
#include "data/VideoId.h"
#include "ui/PopupForm.h"

struct PackOffer {
    enum Closes { whenBought, whenAnswered /* also when it could not be bought */, never };

    const char* layout;
    int item = 0;  ///< the purchase item
    Closes closes = whenBought;
    int ad = ad::eventCloses;  ///< the interstitial that follows its close; 0 for none
};

class PackForm : public PopupForm {
  public:
    PackForm(WINDOW_ID id, const PackOffer& offer) : PopupForm(id, offer.ad), offer_(offer) {}
    bool init() override;
    /// Writes what an item brings into the nodes that are there for it: "Text_coins", "Text_gems", "Image_suit",
    /// "Text_suit", and "Text_info" for the words of its table. For packs in other windows, too.
    static void showGoods(eng::Node* part, int purchaseItemId);
    /// How the suit for a first purchase is earned: "Text_gift" says it for any purchase, "Text_giftForSum" for a sum.
    static void showFirstGift(eng::Node* part);

  protected:
    /// The buttons below `part` sell this item and close the window; "Text_haveBuy" takes the place of the one that
    /// sells. What the item brings is shown, too.
    void sell(eng::Node* part, int purchaseItemId);
    /// After the goods were given. A member with more to do overrides it.
    virtual void bought(int purchaseItemId);

  private:
    void buy(int purchaseItemId);

    PackOffer offer_;
};
