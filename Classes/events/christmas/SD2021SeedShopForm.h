#pragma once
// Sells the seed of the Christmas tree. The HUD's tree opens it, and its rules with their "go".
#include "events/SeasonForm.h"

class SeedShop;

class SD2021SeedShopForm : public SeasonForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SD2021SeedShopForm;
    explicit SD2021SeedShopForm(bool fromNews = false) : SeasonForm(ID, fromNews) {}
    bool init() override;
    void refreshData() override;

  private:
    SeedShop* shop_ = nullptr;
};
