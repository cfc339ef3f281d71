#pragma once
// The Dragon Boat Festival (duanwu): its seeds bring leaves, a leaf turns the wheel, and every 30 turns bring a ticket
// for the exchange. The event centre and a called leaf open it, at the wheel.
#include "ui/PopupForm.h"
#include "ui/TabPages.h"

class DW2021EventForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DW2021EventForm;
    static constexpr Place PLACE{Place::lower, 100};
    enum Page : int { seeds = 1, exchange, wheel };
    explicit DW2021EventForm(Page first = seeds) : PopupForm(ID), first_(first) {}
    bool init() override;
    void turnTo(int page) override { tabs_.turnTo(page); }

  private:
    const Page first_;
    TabPages tabs_{this};
};
