#pragma once
// One of the three gift packs of the breeding centre (peiyu): 1 seeds, 2 tickets and materials, 3 a suit with more. The
// centre offers them now and then, and so do garden and dress room.
#include "shop/PackForm.h"

class PeiYuOpenLiBaoForm : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::PeiYuOpenLiBaoForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit PeiYuOpenLiBaoForm(int pack)
        : PackForm(ID, {"huodong/newPurchase/peiyu/peiyuOpenLiBao.csb", 0, PackOffer::whenAnswered}), pack_(pack) {}
    bool init() override;

  private:
    int pack_;
};
