#pragma once
// The shop's small offers, which come up by themselves: 1 the suit that goes with a first purchase, 2 and 3 the packs
// for one yuan (yiyuan) and for three (sanyuan).
#include "shop/PackForm.h"

class NewAddOpenLiBaoForm : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::NewAddOpenLiBaoForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit NewAddOpenLiBaoForm(int offer)
        : PackForm(ID, {"form/newShopAdd/newAddShopLiBaoForm.csb", 0, PackOffer::whenAnswered}), offer_(offer) {}
    bool init() override;

  private:
    int offer_;
};
