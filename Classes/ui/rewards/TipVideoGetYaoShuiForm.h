#pragma once
// Gives one potion (yaoshui) for a video. The garden's potion bar opens it and puts the potion into stock.
#include "ui/PopupForm.h"

struct YaoShuiData;

class TipVideoGetYaoShuiForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipVideoGetYaoShuiForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit TipVideoGetYaoShuiForm(int potion);
    bool init() override;
    /// Only when the video was watched. This window may have gone by then.
    void setBtnClickLisner(std::function<void()> call) { earned_ = std::move(call); }
    void showTip();

  private:
    void watch();

    const YaoShuiData* potion_;
    std::function<void()> earned_;
};
