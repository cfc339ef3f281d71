#pragma once
// Here red gems buy a chosen prize of the Christmas blind boxes (manghe), one on each page. Their window opens it.
#include "ui/PopupForm.h"

class PersonNode;
class SwipedPages;

class SD2021MangHeDuiHuanForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SD2021MangHeDuiHuanForm;
    static constexpr Place PLACE{Place::lower};
    SD2021MangHeDuiHuanForm() : PopupForm(ID) {}
    bool init() override;

  private:
    void refreshPageShow();
    void exchange();

    PersonNode* model_ = nullptr;
    SwipedPages* pages_ = nullptr;
};
