#pragma once
// The pet house: buys pets, calls one to the player's side and sends it home again. The HUD opens it.
#include <vector>

#include "ui/PopupForm.h"

struct PetData;

class PetShopItem : public eng::Node {
  public:
    PetShopItem(const PetData* row, class PetShopForm* shop) : row_(row), shop_(shop) {}
    bool init() override;
    void refreshData();
    bool forSale() const;
    int pet() const;
    bool inReach() const;  ///< for sale, and she has the money

  private:
    void buy();
    /// 0 sends it home.
    void summon(int pet);

    const PetData* row_;
    PetShopForm* shop_;
};

class PetShopForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::PetShopForm;
    static constexpr Place PLACE{Place::upper, 100};
    /// `pet`: the one to open the list at; without it, the next one that she can have.
    explicit PetShopForm(int pet = 0) : PopupForm(ID), shown_(pet) {}
    bool init() override;
    void refreshData() override;
    void buyPetSucCall(int pet);

  private:
    int shown_;
    std::vector<PetShopItem*> pets_;
};
