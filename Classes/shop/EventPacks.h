#pragma once
// The gift packs of the seasons that are one suit with coins and gems, each sold once (see `PackForm`). Their openers
// say when. The pack of National Day has two pages: `ShiYiPurchase2021Form`.
#include "data/PurchaseId.h"
#include "shop/PackForm.h"

/// May Day (wuyi)
class WuYiPurchse2021Form : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::WuYiPurchse2021Form;
    WuYiPurchse2021Form() : PackForm(ID, {"huodong/newPurchase/wuyi2021/wuyiPurchase2021.csb", purchase::mayDayPack}) {}
};

/// Dragon Boat Festival (duanwu)
class DWPurchse2021Form : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DWPurchse2021Form;
    DWPurchse2021Form()
        : PackForm(ID, {"huodong/newPurchase/duanwu2021/DWPurchase2021.csb", purchase::dragonBoatPack}) {}
};

/// Summer (xiariji)
class XRJ2021PurchaseForm : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::XRJ2021PurchaseForm;
    XRJ2021PurchaseForm() : PackForm(ID, {"huodong/newPurchase/xrj2021/xrjPurchase2021.csb", purchase::summerPack}) {}
};

/// Christmas (shengdan). It stays after the purchase, without its button.
class SD2021PurchaseForm : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SD2021PurchaseForm;
    SD2021PurchaseForm()
        : PackForm(ID,
                   {"huodong/newPurchase/sd2021/sd2021Purchase.csb", purchase::christmasPack, PackOffer::never, 0}) {}
};
