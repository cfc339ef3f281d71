#pragma once
// The two gift packs of National Day (shiyi), a page each: twilight (muguang) and lucky star. It stays open after a
// purchase, since there is the other pack.
#include "shop/PackForm.h"

class ShiYiPurchase2021Form : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ShiYiPurchase2021Form;
    ShiYiPurchase2021Form()
        : PackForm(ID, {"huodong/newPurchase/shiyi2021/shiyiPurchase2021.csb", 0, PackOffer::never, 0}) {}
    bool init() override;
    void showPage(int page);  ///< 1 or 2
};
