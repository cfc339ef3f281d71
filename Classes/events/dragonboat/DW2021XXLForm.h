#pragma once
// The Dragon Boat Festival's game of pairs (XXL): its cards lie face down, once for the whole event. Two that match pay
// a garment or gems. A card costs a flip; flips come from work in the garden and from videos. The event centre opens
// it.
#include "ui/PopupForm.h"

class DW2021XXLForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DW2021XXLForm;
    static constexpr Place PLACE{Place::lower};
    static constexpr int pairs = 10;
    DW2021XXLForm() : PopupForm(ID) {}
    bool init() override;
    void refreshData() override;

  private:
    void flip(int card);
    void win(int prize);
    void watch();
};
