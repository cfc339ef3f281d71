#pragma once
// The Spring Festival's dancing lion: its seeds, the exchange of its parts, and the lion that is made of three of them.
// A lion part from the garden opens it at the last page.
#include "ui/PopupForm.h"
#include "ui/TabPages.h"

class ChunJie2021EventForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ChunJie2021EventForm;
    static constexpr Place PLACE{Place::upper, 100};
    static constexpr int partsForPart = 2;  ///< of one kind for one of another
    explicit ChunJie2021EventForm(int page = 1) : PopupForm(ID), first_(page) {}
    bool init() override;
    void turnTo(int page) override { tabs_.turnTo(page); }

  private:
    const int first_;
    TabPages tabs_{this};
};
