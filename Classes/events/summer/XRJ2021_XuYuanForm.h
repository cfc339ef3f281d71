#pragma once
// The wish flower (xuyuan) of the summer festival. A wish paper brings gems, and one of a few a garment until their
// suit is complete. Papers come from the garden and for videos. The event centre opens it.
#include "ui/PopupForm.h"

class XRJ2021_XuYuanForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::XRJ2021_XuYuanForm;
    static constexpr Place PLACE{Place::lower};
    static constexpr int papersForGarment = 2;
    XRJ2021_XuYuanForm() : PopupForm(ID) {}
    bool init() override;
    void refreshData() override;

  private:
    void wish();
    /// False when its dialog can't come.
    static bool getReward(int garment);
    void watch();
};
