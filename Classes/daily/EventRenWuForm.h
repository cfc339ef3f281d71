#pragma once
// The event tasks (event renwu), open all year: tasks that take time online, a sign-in over fifteen days, and gems for
// videos, each on a page of its own. The HUD's surprise button opens it.
#include "ui/PopupForm.h"
#include "ui/TabPages.h"

class EventRenWuForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::EventRenWuForm;
    static constexpr Place PLACE{Place::lower};
    explicit EventRenWuForm(int page) : PopupForm(ID), page_(page) {}
    bool init() override;
    /// The clock counts the time online, and asks each second.
    void refreshData() override;

  private:
    const int page_;
    TabPages tabs_{this};
    TabPage* onLineTasks_ = nullptr;
};
