#pragma once
// The sign-in: seven gifts in a row, one a day, then from the first again; a missed day costs nothing. It only closes
// by taking today's gift. The dress room opens it when it is due.
#include "ui/PopupForm.h"

class SignForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SignForm;
    SignForm() : PopupForm(ID) {}
    bool init() override;

  protected:
    void dismiss() override;

  private:
    void onBtnGetClicked();
};
