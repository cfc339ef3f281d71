#pragma once
// The sign-in: seven gifts in a row, one a day, then from the first again; a missed day costs nothing. It only closes
// by taking today's gift. It comes up by itself (`RoomForm`).
#include <string>

#include "basics/TovUtils.h"
#include "ui/PopupForm.h"

class SignForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SignForm;
    static constexpr Place PLACE{Place::lower};
    SignForm() : PopupForm(ID) {}
    bool init() override;

  protected:
    void dismiss() override;

  private:
    void onBtnGetClicked();
    /// Whose gift it is: when midnight passes meanwhile, the new day has its own.
    const std::string day_ = tov::TovUtils::getcurrTime();
};
