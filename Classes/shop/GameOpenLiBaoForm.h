#pragma once
// One of the shop's first five gift packs, drawn at random, as an offer of its own.
#include "data/VideoId.h"
#include "shop/PackForm.h"

class GameOpenLiBaoForm : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::GameOpenLiBaoForm;
    GameOpenLiBaoForm()
        : PackForm(ID, {"form/shop/GameOpenLiBao.csb", 0, PackOffer::whenAnswered, ad::openingPackCloses}) {}
    bool init() override;

  private:
    bool removesAds(int purchaseItemId);
};
