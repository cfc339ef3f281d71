#pragma once
// The season passes. The one of autumn 2021 runs; nothing leads to the two earlier ones any more, but who has them
// keeps them.
#include "daily/ZshBuZuVideoForm.h"
#include "events/pass/SeasonPassForm.h"

/// Autumn 2021. The HUD of the dress room and the news of the pass open it.
class FlowPass_21_3Form : public SeasonPassForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::FlowPass_21_3Form;
    FlowPass_21_3Form();
};

/// Summer 2021
class FlowPass_21_2Form : public SeasonPassForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::FlowPass_21_2Form;
    FlowPass_21_2Form();
};

/// Christmas 2020, when it was just the pass (tongxing)
class TongXingForm : public SeasonPassForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TongXingForm;
    TongXingForm();
};

/// Too few gems for the pass of Christmas
class TipGemNotEnoughForm : public ZshBuZuVideoForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipGemNotEnoughForm;
    TipGemNotEnoughForm() : ZshBuZuVideoForm(ID, "form/NewShengDan/TipGemNotEnough.csb") {}
};
