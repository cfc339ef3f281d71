#pragma once
// The Christmas suit shop: a suit on each page, worn by three models, for money. A suit that is complete, wherever its
// garments came from, brings red gems once. The HUD opens it.
#include "ui/PopupForm.h"

class PersonNode;
class SwipedPages;
struct ClothShopData;

class SD2021ClothShopForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SD2021ClothShopForm;
    static constexpr Place PLACE{Place::lower};
    SD2021ClothShopForm() : PopupForm(ID) {}
    bool init() override;

  private:
    const ClothShopData* shown() const;
    void refreshSuitShow();
    void refreshBuyAndGetButtonShow();
    void prepareNext();
    void buy();
    void takeRedGems();

    PersonNode* models_[3] = {};
    PersonNode* next_ = nullptr;  ///< unseen, in the next page's suit
    SwipedPages* pages_ = nullptr;
};
