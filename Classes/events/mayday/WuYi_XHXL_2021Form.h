#pragma once
// May Day's Flower Trail (xun hua xun lü), the dice board. The event centre opens it.
#include "events/DiceBoardForm.h"

class WuYi_XHXL_2021Form : public DiceBoardForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::WuYi_XHXL_2021Form;
    WuYi_XHXL_2021Form();
};
