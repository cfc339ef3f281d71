#pragma once
// What a buy button says: the price of a purchase item in this edition, or the store's own words for it once they came.
// It names no price where nothing can be sold, nor for what is sold once and was bought. The button grows with a long
// one, up to a limit; nobody else decides how wide. Its layout takes the block for it:
//
//     {"block": "blocks/s_yellow", "name": "Btn_buy", "at": [0, -60], "children": [{"block": "blocks/price"}]}
//
//     PriceButton::show(node<eng::Button>("Btn_buy"), purchase::firstBloom);
//
// An earlier price that was higher stands above it in smaller letters, crossed out.
namespace eng {
class Button;
}

class PriceButton {
  public:
    /// `withOld` false: no earlier price this time, whatever the table says.
    static void show(eng::Button* button, int purchaseItemId, bool withOld = true);
};
