#pragma once
// The Spring Festival's sign-in: a garment a day, and after nine days the suit is complete. A missed day costs nothing.
#include "ui/PopupForm.h"

class ChunJie2021SignForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ChunJie2021SignForm;
    static constexpr Place PLACE{Place::upper, 100};
    ChunJie2021SignForm() : PopupForm(ID) {}
    bool init() override;
    void refreshData() override;

  private:
    void sign(int day);
    eng::Node* frame_ = nullptr;  // around today's garment
};
