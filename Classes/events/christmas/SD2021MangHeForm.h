#pragma once
// Sells the Christmas blind boxes (manghe), one or three at a time. A door opens on them, they pop out, and their
// prizes come up. The HUD opens it.
#include <vector>

#include "shop/BlindBox.h"
#include "ui/PopupForm.h"

class SD2021MangHeForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SD2021MangHeForm;
    static constexpr Place PLACE{Place::lower};
    SD2021MangHeForm() : PopupForm(ID) {}
    bool init() override;

  protected:
    void dismiss() override;

  private:
    void sell(const char* button, int purchaseItemId);
    void openDoor();
    void popOut();
    void showPrizes();
    void showExchange();

    eng::Vec2 doorHome_;
    std::vector<BlindBox::Batch> behindDoor_;
};
