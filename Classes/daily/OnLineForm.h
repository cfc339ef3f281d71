#pragma once
// Six gifts a day for time in the game. The game's clock ticks the window, so that a gift can be taken the second it is
// due. Some editions show an ad above them. The HUD opens it.
#include "data/VideoId.h"
#include "ui/PopupForm.h"
#include "ui/frame/TimeController.h"

struct OnLineData;

class OnLineForm : public PopupForm, public TimeController {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::OnLineForm;
    static constexpr Place PLACE{Place::lower};
    OnLineForm() : PopupForm(ID, ad::onlineGiftsClose) {}
    bool init() override;
    void onEnter() override;
    void onTimeUpdateDo(float) override { refreshData(); }
    void refreshData() override;

  private:
    void addItem(const OnLineData& row);
    void onTimeLineItemGetTouchCall(const OnLineData& row);
    bool adShown_ = false;
};
