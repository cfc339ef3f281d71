#pragma once
// The free seed shop: four offers of seeds, each for some videos, which may be watched over many days. The HUD opens
// it.
#include "data/VideoId.h"
#include "ui/PopupForm.h"

class ShopFreeForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ShopFreeForm;
    static constexpr Place PLACE{Place::lower};
    ShopFreeForm() : PopupForm(ID, ad::freeSeedsClose) {}
    bool init() override;
    void refreshData() override;  ///< the videos watched for each offer

  private:
    void onBtnClicked(int offer);
    static void videoSucCall(int offer);
};
