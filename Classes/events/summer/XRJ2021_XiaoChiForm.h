#pragma once
// The snack street (xiaochi) of the summer festival, a dice board. The event centre opens it.
#include "events/DiceBoardForm.h"

class XRJ2021_XiaoChiForm : public DiceBoardForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::XRJ2021_XiaoChiForm;
    XRJ2021_XiaoChiForm();
};
