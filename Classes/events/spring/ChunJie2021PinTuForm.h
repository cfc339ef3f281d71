#pragma once
// The Spring Festival's jigsaw (pintu): a suit behind 24 covers. Each piece that the player found lifts one, and the
// last cover brings the suit. Pieces come from the garden, from videos and all at once with an offer.
#include "ui/PopupForm.h"

class ChunJie2021PinTuForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ChunJie2021PinTuForm;
    static constexpr Place PLACE{Place::upper, 100};
    ChunJie2021PinTuForm() : PopupForm(ID) {}
    bool init() override;
    void refreshData() override;

  private:
    void lift(int cover);
    void watch();
    void openOffers();
};
