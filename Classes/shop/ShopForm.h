#pragma once
// The shop: seeds, gems for money, gift packs, coins for gems. Garden and dress room open it for everybody
// (`MainForm::showShopForm`). Where nothing can be paid, it has seeds and coins only. Its pages stand in ShopPages.h.
#include "data/VideoId.h"
#include "ui/MainForm.h"
#include "ui/PopupForm.h"
#include "ui/TabPages.h"

class ShopSeedsPage;

class ShopForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ShopForm;
    static constexpr Place PLACE{Place::lower};
    /// `seed`: opens on the shelf's page that has it.
    explicit ShopForm(EUIShopType page, int seed = 0)
        : PopupForm(ID, ad::shopCloses), firstPage_(page), firstSeed_(seed) {}
    bool init() override;
    void turnTo(int page) override;
    void onGameResumeCall() override;

  protected:
    ~ShopForm() override;

  private:
    EUIShopType firstPage_;
    int firstSeed_;
    TabPages tabs_{this, TabPages::pressed};
    ShopSeedsPage* seeds_ = nullptr;
};
